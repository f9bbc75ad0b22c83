import { TimelineEventRoute } from "../../../../shell/links/timeline-routes";

export default TimelineEventRoute;
