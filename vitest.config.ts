import { defineConfig } from "vitest/config";

export default defineConfig({
  test: {
    include: ["src/**/*.test.{ts,tsx}", "content/**/*.test.ts", "scripts/**/*.test.ts"],
    environment: "node",
    // Only against a hang: no test may fail because the machine is busy.
    testTimeout: 60_000,
    hookTimeout: 60_000,
    env: { TZ: "UTC", LANG: "en_US.UTF-8" },
  },
});
