import { redirectSystemPath } from "../../shell/links/system-link";

export default redirectSystemPath;
