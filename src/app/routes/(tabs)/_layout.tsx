import { RootTabsLayout } from "../../../shell/tabs/root-tabs-layout";

export default RootTabsLayout;
