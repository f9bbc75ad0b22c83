import { TimelinePlaceRoute } from "../../../../shell/links/timeline-routes";

export default TimelinePlaceRoute;
