import { TimelineLayout } from "../../../shell/links/timeline-routes";

export default TimelineLayout;
