import { type Browser, type BrowserContext, chromium, type Page } from "playwright-core";
import { afterAll, inject } from "vitest";
import { chromiumPath } from "../desktop/installed-browser.ts";
import { newLearner, openHome } from "./test-learner.ts";

export const phone = { width: 390, height: 844 };
export const desktop = { width: 1280, height: 800 };

/** A busy machine takes its time; only a fault takes this long. */
export const timeoutMs = 60_000;

let browser: Promise<Browser> | undefined;

/**
 * A fresh device: nothing stored, nobody logged in. Without files on board, journeys can tell the network what to
 * answer.
 */
export async function newDevice(
  viewport = phone,
  { baseURL = inject("address"), precachedFiles = false, userAgent = "" } = {},
): Promise<BrowserContext> {
  browser ??= chromium.launch({
    executablePath: chromiumPath(),
    args: [
      "--autoplay-policy=no-user-gesture-required",
      "--disable-background-networking",
      // A microphone that hears beeps, and may be used.
      "--use-fake-device-for-media-stream",
      "--use-fake-ui-for-media-stream",
    ],
  });
  const serviceWorkers = precachedFiles ? "allow" : "block";
  const device = await (await browser).newContext({
    viewport,
    baseURL,
    serviceWorkers,
    hasTouch: viewport === phone,
    ...(userAgent && { userAgent }),
  });
  device.setDefaultTimeout(timeoutMs);
  return device;
}

export async function newPage(viewport = phone): Promise<Page> {
  return (await newDevice(viewport)).newPage();
}

/** Logs a learner in who has no past, so that journeys side by side don't meet in one record. */
export async function logIn(page: Page): Promise<void> {
  await openHome(page, await newLearner(inject("app").dataDir));
}

afterAll(async () => {
  await (await browser)?.close();
  browser = undefined;
});
