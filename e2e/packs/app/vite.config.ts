import { mergeConfig } from "vite";
import app from "../../../vite.config.ts";

export default mergeConfig(app, {
  build: { rollupOptions: { input: { hook: "e2e/packs/app/hook.ts" } } },
});
