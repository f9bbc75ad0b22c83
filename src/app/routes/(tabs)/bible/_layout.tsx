import { BibleTabLayout } from "../../../../reader/bible-tab/bible-tab-layout";

export default BibleTabLayout;
