import { type Browser, type BrowserContext, chromium, type Page } from "playwright-core";
import { afterAll, inject } from "vitest";
import { findChromiumOrThrow } from "../desktop/installed-browser.ts";
import { logInToHome, newLearner } from "./test-learner.ts";

export const phoneViewport = { width: 390, height: 844 };
export const computerViewport = { width: 1280, height: 800 };

/** Long enough for a busy machine, so only a real failure exceeds it. */
export const timeoutMs = 60_000;

let browser: Promise<Browser> | undefined;

/** Opens a separate browser profile. Service workers are off by default, because they hide requests from tests. */
export async function newDevice(
  viewport = phoneViewport,
  { baseURL = inject("address"), withServiceWorker = false, userAgent = "" } = {},
): Promise<BrowserContext> {
  browser ??= chromium.launch({
    executablePath: findChromiumOrThrow(),
    args: [
      "--autoplay-policy=no-user-gesture-required",
      "--disable-background-networking",
      // A fake microphone, which the page may use without asking.
      "--use-fake-device-for-media-stream",
      "--use-fake-ui-for-media-stream",
    ],
  });
  const serviceWorkers = withServiceWorker ? "allow" : "block";
  const device = await (await browser).newContext({
    viewport,
    baseURL,
    serviceWorkers,
    hasTouch: viewport === phoneViewport,
    ...(userAgent && { userAgent }),
  });
  device.setDefaultTimeout(timeoutMs);
  return device;
}

export async function newPage(viewport = phoneViewport): Promise<Page> {
  return (await newDevice(viewport)).newPage();
}

/** Logs in as a learner who is used only by this test, because tests run in parallel. */
export async function logInAsNewLearner(page: Page): Promise<void> {
  await logInToHome(page, await newLearner(inject("app").dataDir));
}

afterAll(async () => {
  await (await browser)?.close();
  browser = undefined;
});
