import { WebKitPage } from "../../../web/page/web-kit-page";

export default WebKitPage;
