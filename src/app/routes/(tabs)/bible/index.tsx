import { BibleIndexRoute } from "../../../../reader/bible-tab/bible-index";

export default BibleIndexRoute;
