// Installs a Chromium for the tests that need a browser, if the machine has none. Tries one method after the
// other until a browser starts.

import { type SpawnSyncOptions, spawnSync } from "node:child_process";
import { existsSync, mkdirSync, rmSync, writeFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { chromium } from "playwright-core";
import {
  browserPathFile,
  findChromium,
  findInstalledProgram,
  headlessBrowserStartScript,
} from "../desktop/installed-browser.ts";

/**
 * `install` returns the path where the browser should be, or undefined if there is none. A path
 * doesn't prove success, as `installBrowser` still tries to start it.
 */
interface InstallMethod {
  message: string;
  isAvailable: boolean;
  install(): string | undefined;
}

const isLinux = process.platform === "linux";

/**
 * The order counts: the first method whose browser starts is the last one tried.
 */
const methods: readonly InstallMethod[] = [
  {
    message: "Installing Chromium with the system's packages ...",
    isAvailable: isLinux && process.getuid!() === 0 && findInstalledProgram("apt-get") !== "",
    install() {
      run("apt-get", ["update"]);
      run("apt-get", ["install", "-y", "chromium"]);
      return findChromium();
    },
  },
  {
    message: "Downloading Chromium ...",
    isAvailable: true,
    install() {
      // Uses the same Node.js that runs this script. The path is relative, so the script must be
      // started in the project's main folder.
      run(process.execPath, ["node_modules/playwright-core/cli.js", "install", "--no-shell", "chromium"]);
      // Names the expected place even if the download failed.
      return chromium.executablePath();
    },
  },
  {
    message: "Installing a Chromium without windows from npm. Tests that need windows are skipped ...",
    isAvailable: isLinux && process.arch === "x64",
    install: installHeadless,
  },
];

if (!findChromium() && !(await installBrowser())) {
  console.error(`The tests need Chromium, which could not be set up here.
Install it, or name it in the setting CHROMIUM=/path/to/chromium.`);
  // Sets the code without ending the process at once, so that the message is still written
  // completely.
  process.exitCode = 1;
}

async function installBrowser(): Promise<boolean> {
  for (const { message, install } of methods.filter(({ isAvailable }) => isAvailable)) {
    console.log(message);
    const program = install();
    if (!program || !(await canStart(program))) continue;
    // Written only after a successful start, so the file never names a browser from here that
    // didn't work.
    writeFileSync(browserPathFile, program);
    return true;
  }
  return false;
}

/** Starts the browser, because an installed one may still lack libraries of the system. */
async function canStart(program: string): Promise<boolean> {
  try {
    await (await chromium.launch({ executablePath: program })).close();
    return true;
  } catch {
    return false;
  }
}

function run(program: string, options: string[], settings: SpawnSyncOptions = {}): void {
  const env = { ...process.env, DEBIAN_FRONTEND: "noninteractive", ...settings.env };
  // Neither errors nor exit codes are looked at. A failed command shows later, when the browser is
  // missing or doesn't start. `env` comes last, because `settings` may contain an `env` that would
  // replace the merged one.
  spawnSync(program, options, { stdio: "ignore", ...settings, env });
}

/**
 * Installs a Chromium that brings its own system libraries. It unpacks these only in a cloud function, so the settings
 * below imitate one.
 */
function installHeadless(): string | undefined {
  const folder = dirname(headlessBrowserStartScript);
  // Leftovers of an earlier attempt could make a failed unpacking look complete in the check for
  // fonts below.
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder, { recursive: true });
  run("npm", ["install", "--prefix", folder, "--no-save", "@sparticuz/chromium@158.0.1"]);
  const unpack = 'import("@sparticuz/chromium").then(({ default: chromium }) => chromium.executablePath())';
  // `TMPDIR` makes the package unpack into this folder instead of the system's temporary one.
  const onServer = { TMPDIR: folder, AWS_EXECUTION_ENV: "AWS_Lambda_nodejs22.x" };
  run(process.execPath, ["-e", unpack], { cwd: folder, env: onServer });
  if (!existsSync(join(folder, "fonts"))) return;
  writeFileSync(join(folder, "fonts/fonts.conf"), `<fontconfig><dir>${folder}/fonts</dir></fontconfig>`);
  // Finds its files relative to itself. `exec` replaces the shell, so signals meant for the
  // browser reach it directly.
  const start = `#!/bin/sh
here=$(dirname "$0")
export LD_LIBRARY_PATH="$here/al2023/lib" FONTCONFIG_PATH="$here/fonts"
exec "$here/chromium" "$@"
`;
  // The mode applies only to new files, which this is, since the folder was emptied above.
  writeFileSync(headlessBrowserStartScript, start, { mode: 0o755 });
  return headlessBrowserStartScript;
}
