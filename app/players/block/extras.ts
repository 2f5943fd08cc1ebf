import { type Signal, signal } from "@preact/signals";
import type { Learner } from "../../account/learner.ts";
import type { Platform } from "../../platform/platform.ts";

/**
 * Whether lessons and exercises bring extra examples. One switch per learner, whatever the course: its key
 * stands outside the learner's other keys.
 */
export function extraExamples({ store }: Platform, { userEmail }: Learner): Signal<boolean> {
  const key = `${userEmail}extraExamples`;
  const isOn = signal(store.get(key) !== "OFF");
  isOn.subscribe((on) => {
    if (on !== (store.get(key) !== "OFF")) store.set(key, on ? "ON" : "OFF");
  });
  return isOn;
}
