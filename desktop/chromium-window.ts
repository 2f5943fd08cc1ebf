import { spawn } from "node:child_process";
import { existsSync, mkdirSync, writeFileSync } from "node:fs";
import { dirname, join } from "node:path";
import type { Readable, Writable } from "node:stream";
import type { WindowCommand } from "../app/platform/window-commands.ts";
import { DevTools, type DevToolsMessage } from "./devtools-connection.ts";
import { findChromiumOrThrow } from "./installed-browser.ts";
import { listenForLaterStarts } from "./single-instance.ts";

/** Turns off the browser's password manager, because the app itself can keep learners logged in. */
const preferences = { credentials_enable_service: false };

function preparePreferences(profile: string): void {
  const file = join(profile, "Default", "Preferences");
  if (existsSync(file)) return;
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, JSON.stringify(preferences));
}

export async function showWindowUntilClosed(
  address: string,
  profile: string,
  switches: string[] = [],
): Promise<void> {
  preparePreferences(profile);
  const browser = spawn(
    findChromiumOrThrow({ mayBeHeadless: false }),
    [
      `--app=${address}`,
      `--user-data-dir=${profile}`,
      "--remote-debugging-pipe",
      "--no-first-run",
      "--no-default-browser-check",
      "--autoplay-policy=no-user-gesture-required",
      ...switches,
      // Browsers refuse to start with a sandbox for the user root.
      ...(process.getuid?.() === 0 ? ["--no-sandbox"] : []),
    ],
    // The last two entries are pipes, through which this program controls the browser.
    { stdio: ["ignore", "ignore", "ignore", "pipe", "pipe"] },
  );
  const [, , , toBrowser, fromBrowser] = browser.stdio as unknown as [null, null, null, Writable, Readable];
  const report = (error: Error) => console.error(error.message);
  const devTools = new DevTools(toBrowser, fromBrowser, (event) => void handleEvent(event).catch(report));
  /** The page that shows the app. Only this page may control the window. */
  let page: { targetId: string; sessionId: string } | null = null;

  const handleEvent = async ({ method, params, sessionId }: DevToolsMessage) => {
    if (method === "Target.attachedToTarget" && !page) {
      const { targetInfo, sessionId } = params as {
        sessionId: string;
        targetInfo: { targetId: string; type: string };
      };
      if (targetInfo.type !== "page") return;
      page = { targetId: targetInfo.targetId, sessionId };
      await devTools.send("Runtime.enable", {}, sessionId);
      await devTools.send("Runtime.addBinding", { name: "tavloDesktop" }, sessionId);
    } else if (method === "Target.detachedFromTarget" && params!.sessionId === page?.sessionId) {
      // Ends the browser, which would keep running without a window.
      await devTools.send("Browser.close");
    } else if (method === "Runtime.bindingCalled" && page && sessionId === page.sessionId) {
      await runWindowCommand(JSON.parse(String(params!.payload)), devTools, page.targetId);
    }
  };

  const { origin } = new URL(address);
  const permission = { name: "clipboard-read" };
  devTools.send("Browser.setPermission", { permission, setting: "granted", origin }).catch(report);
  const attach = { autoAttach: true, waitForDebuggerOnStart: false, flatten: true };
  devTools.send("Target.setAutoAttach", attach).catch(report);
  const show = async () => {
    if (page) await bringToFront(devTools, page.targetId).catch(report);
  };
  const listening = listenForLaterStarts(profile, show);
  return new Promise((closed, failed) => {
    browser.once("exit", (code) => {
      void listening.then((end) => end());
      if (code) failed(new Error(`The browser shows no window: it ended with ${code}. Is there a display?`));
      else closed();
    });
    browser.once("error", ({ message }) => failed(new Error(`Is the setting CHROMIUM right? ${message}`)));
  });
}

async function runWindowCommand(command: WindowCommand, devTools: DevTools, targetId: string): Promise<void> {
  const { windowId } = await devTools.send("Browser.getWindowForTarget", { targetId });
  const setBounds = (bounds: object) => devTools.send("Browser.setWindowBounds", { windowId, bounds });
  if (command === "minimize") await setBounds({ windowState: "minimized" });
  else if (command === "full screen") await setBounds({ windowState: "fullscreen" });
  else if (command === "close") await devTools.send("Browser.close");
  else if (command === "developer tools") await toggleDeveloperTools(devTools, targetId);
  else {
    await setBounds({ windowState: "normal" });
    await setBounds(command);
  }
}

async function bringToFront(devTools: DevTools, targetId: string): Promise<void> {
  const { windowId, bounds } = await devTools.send("Browser.getWindowForTarget", { targetId });
  if ((bounds as { windowState: string }).windowState === "minimized")
    await devTools.send("Browser.setWindowBounds", { windowId, bounds: { windowState: "normal" } });
  await devTools.send("Target.activateTarget", { targetId });
}

async function toggleDeveloperTools(devTools: DevTools, targetId: string): Promise<void> {
  const { targetInfos } = await devTools.send("Target.getTargets", { filter: [{}] });
  const opened = (targetInfos as { targetId: string; url: string }[]).find(({ url }) =>
    url.startsWith("devtools://"),
  );
  if (opened) await devTools.send("Target.closeTarget", { targetId: opened.targetId });
  else await devTools.send("Target.openDevTools", { targetId });
}
