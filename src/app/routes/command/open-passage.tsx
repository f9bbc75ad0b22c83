import { OpenPassageCommandRoute } from "../../../shell/links/open-passage";

export default OpenPassageCommandRoute;
