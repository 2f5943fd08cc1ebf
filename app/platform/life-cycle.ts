import { phoneShell } from "./phone-shell.ts";

export interface LifeCycle {
  onReady(step: () => void): void;
  on(event: LifeCycleEvent, step: () => void): () => void;
  leaveApp(): void;
}

type LifeCycleEvent = "pause" | "resume" | "backbutton" | "menubutton" | "offline" | "online";

export const browserLifeCycle: LifeCycle = {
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
  leaveApp: () => (phoneShell.leaveApp ? phoneShell.leaveApp() : window.close()),
};

export class FakeLifeCycle implements LifeCycle {
  left = false;
  private readonly listeners = new Map<LifeCycleEvent, Set<() => void>>();

  onReady(step: () => void): void {
    step();
  }
  on(event: LifeCycleEvent, step: () => void): () => void {
    const steps = this.listeners.get(event) ?? new Set();
    this.listeners.set(event, steps.add(step));
    return () => steps.delete(step);
  }
  raise(event: LifeCycleEvent): void {
    for (const step of [...(this.listeners.get(event) ?? [])]) step();
  }
  leaveApp(): void {
    this.left = true;
  }
}
