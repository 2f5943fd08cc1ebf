import { phoneAppBridge } from "./phone-app-bridge.ts";

export interface AppEvents {
  onReady(step: () => void): void;
  on(event: AppEvent, step: () => void): () => void;
  leaveApp(): void;
}

type AppEvent = "pause" | "resume" | "backbutton" | "menubutton" | "offline" | "online";

export const browserAppEvents: AppEvents = {
  onReady(step) {
    if (document.readyState === "complete") queueMicrotask(step);
    else addEventListener("load", () => step(), { once: true });
  },
  on(event, step) {
    if (event === "pause" || event === "resume") {
      const hidden = event === "pause";
      const listener = () => document.hidden === hidden && step();
      document.addEventListener("visibilitychange", listener);
      return () => document.removeEventListener("visibilitychange", listener);
    }
    const target = event === "offline" || event === "online" ? window : document;
    target.addEventListener(event, step);
    return () => target.removeEventListener(event, step);
  },
  leaveApp: () => (phoneAppBridge.leaveApp ? phoneAppBridge.leaveApp() : window.close()),
};

export class FakeAppEvents implements AppEvents {
  left = false;
  private readonly listeners = new Map<AppEvent, Set<() => void>>();

  onReady(step: () => void): void {
    step();
  }
  on(event: AppEvent, step: () => void): () => void {
    const steps = this.listeners.get(event) ?? new Set();
    this.listeners.set(event, steps.add(step));
    return () => steps.delete(step);
  }
  raise(event: AppEvent): void {
    for (const step of [...(this.listeners.get(event) ?? [])]) step();
  }
  leaveApp(): void {
    this.left = true;
  }
}
