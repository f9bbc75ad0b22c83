import { TimelineTraceRoute } from "../../../../shell/links/timeline-routes";

export default TimelineTraceRoute;
