import { execFileSync } from "node:child_process";

/** The installed browser, or the one that the setting CHROMIUM names. */
export function chromiumPath(): string {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  for (const name of ["chromium", "chromium-browser", "google-chrome"]) {
    try {
      return execFileSync("which", [name], { encoding: "utf8", stdio: ["ignore", "pipe", "ignore"] }).trim();
    } catch {}
  }
  throw new Error("No Chromium found: install it, or name it in the setting CHROMIUM.");
}
