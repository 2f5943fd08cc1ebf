import { type SpawnSyncOptions, spawnSync } from "node:child_process";
import { existsSync, mkdirSync, rmSync, writeFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { chromium } from "playwright-core";
import { broughtBrowser, findChromium, onPath, windowlessBrowser } from "../desktop/installed-browser.ts";

// Runs before tests in a browser: a machine without one gets it, in the first way that works there.

interface Way {
  says: string;
  isOpen: boolean;
  /** Names the program. */
  bring(): string | undefined;
}

const isLinux = process.platform === "linux";

const ways: readonly Way[] = [
  {
    says: "Installing Chromium with the system's packages ...",
    isOpen: isLinux && process.getuid!() === 0 && onPath("apt-get") !== "",
    bring() {
      run("apt-get", ["update"]);
      run("apt-get", ["install", "-y", "chromium"]);
      return findChromium();
    },
  },
  {
    says: "Downloading Chromium ...",
    isOpen: true,
    bring() {
      run(process.execPath, ["node_modules/playwright-core/cli.js", "install", "--no-shell", "chromium"]);
      return chromium.executablePath();
    },
  },
  {
    says: "Taking a Chromium from npm: it has no windows, and the tests of these are left out ...",
    isOpen: isLinux && process.arch === "x64",
    bring: bringWindowless,
  },
];

if (!findChromium() && !(await bringBrowser())) {
  console.error(`The tests need Chromium, which could not be set up here.
Install it, or name it in the setting CHROMIUM=/path/to/chromium.`);
  process.exitCode = 1;
}

async function bringBrowser(): Promise<boolean> {
  for (const { says, bring } of ways.filter(({ isOpen }) => isOpen)) {
    console.log(says);
    const program = bring();
    if (!program || !(await starts(program))) continue;
    writeFileSync(broughtBrowser, program);
    return true;
  }
  return false;
}

/** A program that is there may still lack what it needs of the system. */
async function starts(program: string): Promise<boolean> {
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

/** Its package is made for servers that have nothing: told to be on one, it unpacks the system's part too. */
function bringWindowless(): string | undefined {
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
