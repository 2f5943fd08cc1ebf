import { defineConfig } from "vitest/config";
import { writtenLessonRanges } from "./tools/written-lessons.ts";

export default defineConfig({
  test: {
    projects: [
      {
        define: { WRITTEN_LESSONS: JSON.stringify(writtenLessonRanges()) },
        test: {
          name: "rules",
          include: ["{app,course,server,tools}/**/*.test.{ts,tsx}"],
          // Only a hang takes this long, also on a machine with much else to do.
          testTimeout: 120_000,
          hookTimeout: 120_000,
          expect: { poll: { timeout: 60_000 } },
          env: { QUIET_VOICES: "1" },
        },
      },
      {
        // Real browser runs against a running server, shared by all of them.
        test: {
          name: "journeys",
          // Each keeps a browser busy, and learners on a crowded machine read of a missing connection.
          maxWorkers: "50%",
          // After the rules, which take every processor.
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
