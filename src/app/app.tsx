import type { ReactNode } from "react";
import { RouterRoot } from "../platform/router/router-root";
import "./fonts.css";
import { routeTree } from "./route-context";
import redirectSystemPath from "./routes/+native-intent";
import { connectServices } from "./services";

connectServices();

export function App(): ReactNode {
  return <RouterRoot tree={routeTree} linkFilter={redirectSystemPath} />;
}
