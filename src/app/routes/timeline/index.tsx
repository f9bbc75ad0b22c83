import { TimelineIndexRoute } from "../../../shell/links/timeline-routes";

export default TimelineIndexRoute;
