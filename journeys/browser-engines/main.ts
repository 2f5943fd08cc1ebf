// Tests a learner's first minutes in real browser engines. `npm run browsers` uses all that are installed, `npm run
// browsers -- firefox` only Firefox.
import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { courseWideFiles } from "../../course/course-wide-file-paths.ts";
import { newLearner } from "../test-learner.ts";
import { type AppUnderTest, startApp, stopProcess } from "../test-server.ts";
import { engines } from "./engines.ts";
import {
  listenToLesson,
  logIn,
  openLessonOffline,
  practiceWithLateRecordings,
  takeExercise,
  testBackButton,
} from "./journey-steps.ts";
import { SimulatedUser } from "./simulated-user.ts";

const [engine = ""] = process.argv.slice(2);
const folder = mkdtempSync(join(tmpdir(), "browsers-"));
/**
 * The first start fills this, and later engines hand the same app to startApp instead of
 * undefined.
 */
let built: AppUnderTest | undefined;

for (const { name, debianPackages, neededPrograms, find, openWindow } of engines) {
  if (!name.toLowerCase().includes(engine.toLowerCase())) continue;
  console.log(name);
  const program = find();
  // A missing engine is only reported. It leaves the exit code alone, so a run with few browsers
  // installed can still succeed.
  if (!program) {
    console.log("  is not installed.");
    console.log(`  On Debian and Ubuntu: apt-get install ${debianPackages}`);
    console.log(`  Elsewhere: ${neededPrograms}`);
    continue;
  }
  const { server, app } = await startApp(folder, built);
  built = app;
  // Waits until the new server has compiled the texts of the whole course. Before that, it replies to no other request.
  await fetch(new URL(courseWideFiles.keywords, app.address));
  const window = await openWindow(program);
  const learner = {
    user: new SimulatedUser(window),
    address: app.address,
    email: await newLearner(app.dataDir),
  };
  // The order counts: the steps share one learner and one window, and the last step stops the
  // server before it opens the lesson. A step that needs the server must come earlier.
  const steps: [string, () => Promise<void>][] = [
    ["logs in", () => logIn(learner)],
    ["hears a lesson", () => listenToLesson(learner)],
    ["types an exercise to its result", () => takeExercise(learner)],
    ["misses voices that come late or never", () => practiceWithLateRecordings(learner)],
    ["goes back with the browser's Back button", () => testBackButton(learner)],
    [
      "opens the app without a connection",
      () => stopProcess(server, "SIGTERM").then(() => openLessonOffline(learner)),
    ],
  ];
  try {
    for (const [step, take] of steps) {
      const begun = Date.now();
      await take();
      console.log(`  ok  ${step} (${Math.round((Date.now() - begun) / 1000)} s)`);
    }
  } catch (error) {
    console.log(`  FAILED: ${(error as Error).message}`);
    // Sets the exit code without exiting, so that the window and server of this engine are closed,
    // the next engines get their turn and the folder is removed.
    process.exitCode = 1;
  }
  await window.close();
  // After a full run the server has already stopped. This call matters when a step failed before
  // the last one.
  server.kill();
}
rmSync(folder, { recursive: true, force: true });
