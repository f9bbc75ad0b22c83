import { TimelineYearRoute } from "../../../../shell/links/timeline-routes";

export default TimelineYearRoute;
