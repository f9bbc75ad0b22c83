import { HostedVisualPackTestRoute } from "../../../labs/visual-pack";

export default HostedVisualPackTestRoute;
