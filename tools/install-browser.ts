import { type SpawnSyncOptions, spawnSync } from "node:child_process";
import { existsSync, mkdirSync, rmSync, writeFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { chromium } from "playwright-core";
import {
  downloadedBrowserFile,
  findChromium,
  onPath,
  windowlessBrowser,
} from "../desktop/installed-browser.ts";

// Runs before tests that need a browser. If the machine has no Chromium, tries these methods to install one
// until the browser starts.

interface InstallMethod {
  message: string;
  isAvailable: boolean;
  install(): string | undefined;
}

const isLinux = process.platform === "linux";

const methods: readonly InstallMethod[] = [
  {
    message: "Installing Chromium with the system's packages ...",
    isAvailable: isLinux && process.getuid!() === 0 && onPath("apt-get") !== "",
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
      run(process.execPath, ["node_modules/playwright-core/cli.js", "install", "--no-shell", "chromium"]);
      return chromium.executablePath();
    },
  },
  {
    message: "Taking a Chromium from npm: it has no windows, and the tests of these are left out ...",
    isAvailable: isLinux && process.arch === "x64",
    install: installWindowless,
  },
];

if (!findChromium() && !(await installBrowser())) {
  console.error(`The tests need Chromium, which could not be set up here.
Install it, or name it in the setting CHROMIUM=/path/to/chromium.`);
  process.exitCode = 1;
}

async function installBrowser(): Promise<boolean> {
  for (const { message, install } of methods.filter(({ isAvailable }) => isAvailable)) {
    console.log(message);
    const program = install();
    if (!program || !(await canStart(program))) continue;
    writeFileSync(downloadedBrowserFile, program);
    return true;
  }
  return false;
}

/** An installed program may still lack libraries of the system, so try to start it. */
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
  spawnSync(program, options, { stdio: "ignore", ...settings, env });
}

/**
 * This Chromium is packaged for cloud functions, which have no system libraries. With these settings it
 * believes it runs in one, and unpacks the libraries, too.
 */
function installWindowless(): string | undefined {
  const folder = dirname(windowlessBrowser);
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder, { recursive: true });
  run("npm", ["install", "--prefix", folder, "--no-save", "@sparticuz/chromium@158.0.1"]);
  const unpack = 'import("@sparticuz/chromium").then(({ default: chromium }) => chromium.executablePath())';
  const onServer = { TMPDIR: folder, AWS_EXECUTION_ENV: "AWS_Lambda_nodejs22.x" };
  run(process.execPath, ["-e", unpack], { cwd: folder, env: onServer });
  if (!existsSync(join(folder, "fonts"))) return;
  writeFileSync(join(folder, "fonts/fonts.conf"), `<fontconfig><dir>${folder}/fonts</dir></fontconfig>`);
  const start = `#!/bin/sh
here=$(dirname "$0")
export LD_LIBRARY_PATH="$here/al2023/lib" FONTCONFIG_PATH="$here/fonts"
exec "$here/chromium" "$@"
`;
  writeFileSync(windowlessBrowser, start, { mode: 0o755 });
  return windowlessBrowser;
}
