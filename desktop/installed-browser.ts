import { execFileSync } from "node:child_process";
import { existsSync, readFileSync } from "node:fs";
import { fileURLToPath } from "node:url";

const linuxCommands = ["chromium", "chromium-browser", "google-chrome", "microsoft-edge", "brave-browser"];
const macAndWindowsPaths = [
  "/Applications/Google Chrome.app/Contents/MacOS/Google Chrome",
  "/Applications/Chromium.app/Contents/MacOS/Chromium",
  "/Applications/Microsoft Edge.app/Contents/MacOS/Microsoft Edge",
  `${process.env.PROGRAMFILES}\\Google\\Chrome\\Application\\chrome.exe`,
  `${process.env["PROGRAMFILES(X86)"]}\\Microsoft\\Edge\\Application\\msedge.exe`,
];

const packages = fileURLToPath(new URL("../node_modules/", import.meta.url));
/** This file holds the path of the browser that the tests downloaded. */
export const browserPathFile = `${packages}.browser`;
export const headlessBrowserStartScript = `${packages}.windowless/start`;

/**
 * Looks for the browser in the setting CHROMIUM, then for an installed one, then for the one that the tests
 * downloaded.
 */
export function findChromium(): string | undefined {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  const installed =
    process.platform === "linux"
      ? linuxCommands.map(findInstalledProgram).find(Boolean)
      : macAndWindowsPaths.find(existsSync);
  if (installed || !existsSync(browserPathFile)) return installed;
  return [readFileSync(browserPathFile, "utf8")].find(existsSync);
}

export const isChromiumHeadless = (): boolean => findChromium() === headlessBrowserStartScript;

export function findChromiumOrThrow({ mayBeHeadless = true } = {}): string {
  const found = findChromium();
  if (found && (mayBeHeadless || !isChromiumHeadless())) return found;
  throw new Error("No Chromium found: install it, or name it in the setting CHROMIUM.");
}

export function findInstalledProgram(name: string): string {
  try {
    return execFileSync("which", [name], { encoding: "utf8", stdio: ["ignore", "pipe", "ignore"] }).trim();
  } catch {
    return "";
  }
}
