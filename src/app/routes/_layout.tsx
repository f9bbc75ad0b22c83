import { RootLayout } from "../root-layout";

export default RootLayout;
