import { defineConfig } from "vite";

export default defineConfig({
  root: process.env.TEST_PAGE ?? "",
  worker: { format: "es" },
  build: { target: "es2023" },
});
