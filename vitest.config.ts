import { defineConfig } from "vitest/config";
import { compilableLessonRanges } from "./tools/compilable-lessons.ts";

export default defineConfig({
  test: {
    projects: [
      {
        define: { AVAILABLE_LESSONS: JSON.stringify(compilableLessonRanges()) },
        test: {
          name: "rules",
          include: ["{app,course,server,tools}/**/*.test.{ts,tsx}"],
          // Long, so that only a test that hangs fails on a busy machine.
          testTimeout: 120_000,
          hookTimeout: 120_000,
          expect: { poll: { timeout: 60_000 } },
          env: { QUIET_VOICES: "1" },
        },
      },
      {
        test: {
          name: "journeys",
          // With more browsers at once, requests time out and the app reports a missing connection.
          maxWorkers: "50%",
          sequence: { groupOrder: 1 },
          include: ["journeys/**/*.test.ts"],
          globalSetup: "journeys/test-server.ts",
          testTimeout: 300_000,
          hookTimeout: 120_000,
          expect: { poll: { timeout: 60_000 } },
        },
      },
    ],
  },
});
