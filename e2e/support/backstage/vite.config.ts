import { mergeConfig } from "vite";
import app from "../../../vite.config.ts";

export default mergeConfig(app, {
  build: { rollupOptions: { input: { backstage: "e2e/support/backstage/entry.ts" } } },
});
