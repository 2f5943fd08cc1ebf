/*
 * Finds and starts three browser engines, and hands out each as the same kind of `BrowserWindow`,
 * so that one set of steps can run in all of them. `find` returns the path of a program or
 * undefined, and `openWindow` expects that path. Chromium is controlled through Playwright, the
 * other two through the connections from webdriver.ts. Closing a window also ends the programs
 * that were started for it.
 */
import { type ChildProcess, type SpawnOptions, spawn } from "node:child_process";
import { once } from "node:events";
import { existsSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { type AddressInfo, createServer } from "node:net";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { setTimeout } from "node:timers/promises";
import { chromium, type Page } from "playwright-core";
import { findChromium, findInstalledProgram } from "../../desktop/installed-browser.ts";
import { stopProcess } from "../test-server.ts";
import { type BrowserWindow, connectToDriver, connectToFirefox, webDriverWindow } from "./webdriver.ts";

interface Engine {
  name: string;
  debianPackages: string;
  neededPrograms: string;
  find(): string | undefined;
  openWindow(program: string): Promise<BrowserWindow>;
}

export const engines: readonly Engine[] = [
  {
    name: "Chromium (Chrome, Edge, Android)",
    debianPackages: "chromium",
    neededPrograms: "Chromium, Chrome or Edge",
    find: findChromium,
    async openWindow(executablePath) {
      const browser = await chromium.launch({ executablePath });
      return playwrightWindow(await browser.newPage(), () => browser.close());
    },
  },
  {
    name: "Firefox",
    debianPackages: "firefox-esr",
    neededPrograms: "Firefox",
    find: () => findInstalledProgram("firefox-esr") || findInstalledProgram("firefox"),
    async openWindow(program) {
      const profile = mkdtempSync(join(tmpdir(), "firefox-"));
      // Port 0 lets Firefox choose a free port, which it writes into its profile.
      writeFileSync(join(profile, "user.js"), 'user_pref("marionette.port", 0);\n');
      const firefox = startProgram(program, ["--headless", "--marionette", "--profile", profile]);
      const portFile = join(profile, "MarionetteActivePort");
      // Firefox creates the file a moment before it writes the port.
      while (!existsSync(portFile) || !readFileSync(portFile, "utf8")) await setTimeout(50);
      const send = await connectToFirefox(Number(readFileSync(portFile, "utf8")));
      return webDriverWindow(send, async () => {
        // Firefox must have ended before its profile is deleted, because it writes there while it
        // runs.
        await stopProcess(firefox, "SIGTERM");
        rmSync(profile, { recursive: true, force: true });
      });
    },
  },
  {
    name: "WebKit (Safari, iPhone, iPad)",
    debianPackages: "webkit2gtk-driver gstreamer1.0-plugins-good gstreamer1.0-libav xvfb",
    neededPrograms: "WebKitGTK with WebKitWebDriver and MiniBrowser, the plugins of GStreamer, Xvfb",
    // Returns the path of MiniBrowser, because the driver needs it to start the browser. The other
    // two programs are started by name, and only have to exist.
    find: () =>
      findInstalledProgram("WebKitWebDriver") && findInstalledProgram("Xvfb") ? miniBrowser() : undefined,
    async openWindow(binary) {
      // Starts a virtual display, because WebKit doesn't run without one.
      const screen = startProgram("Xvfb", ["-displayfd", "1", "-screen", "0", "1280x1024x24"]);
      const [display] = await once(screen.stdout!, "data");
      const port = await freePort();
      const driver = startProgram("WebKitWebDriver", [`--port=${port}`], {
        // WebKit's sandbox doesn't work in containers. None is needed, because only this app is opened.
        env: { ...process.env, DISPLAY: `:${display}`.trim(), WEBKIT_DISABLE_SANDBOX_THIS_IS_DANGEROUS: "1" },
      });
      const address = `http://127.0.0.1:${port}`;
      // `fetch` fails until the driver listens. Any answer ends the loop, whatever its status.
      while (!(await fetch(`${address}/status`).catch(() => null))) await setTimeout(50);
      const browser = { binary, args: ["--automation"] };
      const send = await connectToDriver(address, { "webkitgtk:browserOptions": browser });
      return webDriverWindow(send, async () => {
        // Stops the driver before the display on which its browser draws.
        await stopProcess(driver, "SIGTERM");
        await stopProcess(screen, "SIGTERM");
      });
    },
  },
];

export function playwrightWindow(page: Page, close: () => Promise<void>): BrowserWindow {
  return {
    open: async (address) => void (await page.goto(address)),
    // The function around the script allows it to use `return`, and keeps its constants from
    // clashing with those of an earlier script.
    run: (script) => page.evaluate(`(() => { ${script} })()`),
    click: (x, y) => page.mouse.click(x, y),
    back: async () => void (await page.goBack()),
    type: (text) => page.keyboard.type(text),
    close,
  };
}

/**
 * WebKit's small test browser is installed beside the engine's library, not in the search path. Prefers version 4.1,
 * because 6.0 refuses simulated clicks.
 */
function miniBrowser(): string | undefined {
  const folders = ["/usr/libexec", ...readdirSync("/usr/lib").map((name) => `/usr/lib/${name}`)];
  // Tries all folders for 4.1 before the first one for 6.0, so the preferred version wins wherever
  // it is installed.
  return ["webkit2gtk-4.1", "webkitgtk-6.0"]
    .flatMap((version) => folders.map((folder) => `${folder}/${version}`))
    .map((folder) => `${folder}/MiniBrowser`)
    .find(existsSync);
}

function startProgram(program: string, options: string[], more: SpawnOptions = {}): ChildProcess {
  // The output is piped because the number of the display is read from it. Options in `more`
  // replace these defaults.
  const running = spawn(program, options, { stdio: ["ignore", "pipe", "ignore"], ...more });
  // Ends the program even if a test stops before it closes its window.
  process.once("exit", () => running.kill());
  return running;
}

/**
 * Port 0 makes the system choose a free port. The server must be closed again before the driver
 * can listen there.
 */
async function freePort(): Promise<number> {
  const server = createServer().listen(0, "127.0.0.1");
  await once(server, "listening");
  const { port } = server.address() as AddressInfo;
  server.close();
  await once(server, "close");
  return port;
}
