import { defineConfig } from "vitest/config";

export default defineConfig({
  test: {
    include: ["src/**/*.test.{ts,tsx}", "content/**/*.test.ts", "scripts/**/*.test.ts"],
    environment: "node",
    env: { TZ: "UTC", LANG: "en_US.UTF-8" },
  },
});
