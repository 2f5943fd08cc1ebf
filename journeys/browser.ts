import { execFileSync } from "node:child_process";
import { type Browser, type BrowserContext, chromium, type Page } from "playwright-core";
import { afterAll, inject } from "vitest";
import type { RunningApp } from "./server.ts";

export const phone = { width: 390, height: 844 };
export const desktop = { width: 1280, height: 800 };

let browser: Browser | undefined;

/**
 * A fresh device: nothing stored, nobody logged in. Without files on board, journeys can tell the network what to
 * answer.
 */
export async function newDevice(
  viewport = phone,
  { baseURL = inject("address"), filesOnBoard = false } = {},
): Promise<BrowserContext> {
  browser ??= await chromium.launch({
    executablePath: process.env.CHROMIUM ?? installedChromium(),
    args: ["--autoplay-policy=no-user-gesture-required", "--disable-background-networking"],
  });
  const serviceWorkers = filesOnBoard ? "allow" : "block";
  return browser.newContext({ viewport, baseURL, serviceWorkers, hasTouch: viewport === phone });
}

export async function newPage(viewport = phone): Promise<Page> {
  return (await newDevice(viewport)).newPage();
}

/** On the login screen, as a learner would. Prompts after the login are left as they are. */
export async function logIn(
  page: Page,
  { email, password }: Pick<RunningApp, "email" | "password"> = inject("app"),
): Promise<void> {
  await page.goto("init");
  await page.fill("#emailField", email);
  await page.fill("#passwordField", password);
  await page.press("#passwordField", "Enter");
  await page.waitForFunction(() => sessionStorage.getItem("userEmailSTORE"));
}

afterAll(async () => {
  await browser?.close();
  browser = undefined;
});

function installedChromium(): string {
  for (const name of ["chromium", "chromium-browser", "google-chrome"]) {
    try {
      return execFileSync("which", [name], { encoding: "utf8", stdio: ["ignore", "pipe", "ignore"] }).trim();
    } catch {}
  }
  throw new Error("No Chromium found: install it, or name it in the setting CHROMIUM.");
}
