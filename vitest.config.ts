import { defineConfig } from "vitest/config";

export default defineConfig({
  test: {
    projects: [
      {
        // Rules are tried on a course that is whole.
        define: { WRITTEN_LESSONS: '"block1-89 vocab1-109 convo1-78 verb1-204"' },
        test: {
          name: "rules",
          include: ["{app,build,course,server}/**/*.test.{ts,tsx}"],
          // Only a hang takes this long, also on a machine with much else to do.
          testTimeout: 120_000,
          hookTimeout: 120_000,
          env: { QUIET_VOICES: "1" },
        },
      },
      {
        // Real browser runs against a running server, shared by all of them.
        test: {
          name: "journeys",
          // A busy machine may swallow a tap or a change of page; a real fault fails every time.
          retry: 2,
          include: ["journeys/**/*.test.ts"],
          globalSetup: "journeys/server.ts",
          testTimeout: 300_000,
          hookTimeout: 120_000,
        },
      },
    ],
  },
});
