import { execFileSync } from "node:child_process";
import { cpSync, existsSync, mkdtempSync, readFileSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join, resolve } from "node:path";
import { expect, inject, test } from "vitest";
import { courseBasePath } from "../course/course-language.ts";
import { startLesson } from "./lesson-page.ts";
import { newDevice, phoneViewport } from "./test-browser.ts";
import { logInToHome, newLearner } from "./test-learner.ts";
import { startServerProgram, stopProcess } from "./test-server.ts";

const accountServer = "https://accounts.example.org";

/** Copies what a school's server gets: some of the files, and the packages of a production installation. */
function copyForServing(folder: string): void {
  const excluded = ["node_modules", "data", "dist", "release", ".git", "tools"].map((part) => resolve(part));
  cpSync(".", folder, { recursive: true, filter: (path) => !excluded.includes(resolve(path)) });
  const { packages } = JSON.parse(readFileSync("package-lock.json", "utf8"));
  for (const [path, { dev }] of Object.entries<{ dev?: true }>(packages))
    if (path && !dev && existsSync(path)) cpSync(path, join(folder, path), { recursive: true });
}

test("a school's server serves the built files, and the app still opens when the server has stopped", async () => {
  const title = "convo/audio/title1.mp3";
  while ((await fetch(inject("address") + title)).status === 202);
  const folder = mkdtempSync(join(tmpdir(), "release-"));
  copyForServing(folder);
  const release = join(folder, "release");
  execFileSync(
    process.execPath,
    ["--import", "tsx", "tools/build/write-release.ts", inject("app").builtApp, release],
    // QUIET_VOICES makes the tool use the silent recordings of the tests' server.
    { env: { ...process.env, QUIET_VOICES: "1", TAVLO_ACCOUNT_SERVER: accountServer } },
  );
  // The release must contain this file. Our own server could generate it, but other web servers can't.
  expect(existsSync(join(release, courseBasePath, "block/12/content.json"))).toBe(true);

  // The server must also start without the settings that the app was built with.
  const dataDir = join(folder, "data");
  const { server, printed } = await startServerProgram(
    ["server/serve.ts"],
    { PORT: "0", DATA_DIR: dataDir },
    folder,
  );
  const device = await newDevice(phoneViewport, { baseURL: printed.address, withServiceWorker: true });
  const page = await device.newPage();
  await logInToHome(page, await newLearner(dataDir));
  await page.evaluate(() => navigator.serviceWorker.ready);
  await page.goto("block/12/index");
  await startLesson(page);
  await page.waitForSelector(".tavloContent");

  await page.goto("audio/index?convo=1");
  const heard = page.waitForResponse(`**/${title}?*`);
  await page.click("#beginBtn");
  const recording = await heard;
  expect(recording.ok()).toBe(true);
  const policy = (await fetch(printed.address)).headers.get("content-security-policy");
  expect(policy).toContain(accountServer);
  const answerTo = (address: string) =>
    fetch(address).then(({ status, headers }) => [status, headers.get("cache-control")]);
  // The address contains a hash of the file, so browsers may cache it for good.
  expect(await answerTo(recording.url())).toEqual([200, expect.stringContaining("immutable")]);
  expect(await answerTo(recording.url().replace(/\?.*/, "?000000"))).toEqual([404, "no-cache"]);
  expect(await answerTo(printed.address + title)).toEqual([200, expect.stringContaining("max-age=300")]);

  await stopProcess(server, "SIGTERM");
  await page.goto("search/index");
  await page.fill("#searchSp", "biblioteca");
  await page.press("#searchSp", "Enter");
  await page.waitForSelector(".uLesson");
  await page.goto("block/12/index");
  await page.waitForSelector("text=/(START|RESTART) LESSON/");
  await device.close();
  rmSync(folder, { recursive: true });
});
