import { expect, onTestFinished, test, vi } from "vitest";
import { createWakeLockSwitch, deletesDataAfterAWeek } from "./device-services.ts";

const safari = "(KHTML, like Gecko) Version/18.5 Mobile/15E148 Safari/604.1";
const iPhone = "Mozilla/5.0 (iPhone; CPU iPhone OS 18_5 like Mac OS X) AppleWebKit/605.1.15";
const mac =
  "Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) AppleWebKit/605.1.15 (KHTML, like Gecko) Version/18.5 Safari/605.1.15";

test.each<[string, string, touchPoints: number, standalone: boolean | undefined, boolean]>([
  ["an iPhone", `${iPhone} ${safari}`, 5, false, true],
  ["an iPad, which passes for a Mac", mac, 5, false, true],
  ["a Mac", mac, 0, undefined, false],
  ["the home screen", `${iPhone} ${safari}`, 5, true, false],
  ["another browser", `${iPhone} ${safari.replace("Version/18.5", "CriOS/138.0.1")}`, 5, false, false],
  ["the shell of a phone app", `${iPhone} (KHTML, like Gecko) Mobile/15E148`, 5, false, false],
])(
  "whether %s deletes the app's data after a week without a visit",
  (_, userAgent, maxTouchPoints, standalone, forgets) => {
    expect(deletesDataAfterAWeek({ userAgent, maxTouchPoints, standalone })).toBe(forgets);
  },
);

test("the display is kept on again after the learner has looked at another tab", async () => {
  const held = new Set<EventTarget>();
  const page = Object.assign(new EventTarget(), { hidden: false });
  const request = async () => {
    const lock = Object.assign(new EventTarget(), { release: async () => void held.delete(lock) });
    held.add(lock);
    return lock;
  };
  vi.stubGlobal("document", page);
  vi.stubGlobal("navigator", { wakeLock: { request } });
  onTestFinished(() => void vi.unstubAllGlobals());
  const locksAfter = async (step: () => void) => {
    step();
    await new Promise(setImmediate);
    return held.size;
  };
  const look = (isAway: boolean) => () => {
    page.hidden = isAway;
    if (isAway) for (const lock of held) lock.dispatchEvent(new Event("release"));
    if (isAway) held.clear();
    page.dispatchEvent(new Event("visibilitychange"));
  };
  const keepAwake = createWakeLockSwitch();
  expect(await locksAfter(() => keepAwake(true))).toBe(1);
  expect(await locksAfter(look(true))).toBe(0);
  expect(await locksAfter(look(false))).toBe(1);
  expect(await locksAfter(() => keepAwake(false))).toBe(0);
  await locksAfter(look(true));
  expect(await locksAfter(look(false))).toBe(0);
});
