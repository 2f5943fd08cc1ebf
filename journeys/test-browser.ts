import { type Browser, type BrowserContext, chromium, type Page } from "playwright-core";
import { afterAll, inject } from "vitest";
import { chromiumPath } from "../desktop/installed-browser.ts";
import { newLearner, openHome } from "./test-learner.ts";

export const phone = { width: 390, height: 844 };
export const desktop = { width: 1280, height: 800 };

/** Long enough for a busy machine. Only a real failure takes longer. */
export const timeoutMs = 60_000;

let browser: Promise<Browser> | undefined;

/**
 * A new device without stored data. Without `withServiceWorker`, journeys can intercept requests.
 */
export async function newDevice(
  viewport = phone,
  { baseURL = inject("address"), withServiceWorker = false, userAgent = "" } = {},
): Promise<BrowserContext> {
  browser ??= chromium.launch({
    executablePath: chromiumPath(),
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
    hasTouch: viewport === phone,
    ...(userAgent && { userAgent }),
  });
  device.setDefaultTimeout(timeoutMs);
  return device;
}

export async function newPage(viewport = phone): Promise<Page> {
  return (await newDevice(viewport)).newPage();
}

/** Logs in a new learner, so that parallel journeys don't share an account. */
export async function logIn(page: Page): Promise<void> {
  await openHome(page, await newLearner(inject("app").dataDir));
}

afterAll(async () => {
  await (await browser)?.close();
  browser = undefined;
});
