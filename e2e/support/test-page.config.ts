import { defineConfig } from "vite";

export default defineConfig({
  root: import.meta.dirname,
  resolve: { alias: { "/test-page-script": process.env.TEST_PAGE ?? "" } },
  worker: { format: "es" },
  build: { target: "es2023" },
});
