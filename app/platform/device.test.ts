import { expect, test } from "vitest";
import { forgetsInAWeek } from "./device.ts";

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
])("what a week away leaves on %s", (_, userAgent, maxTouchPoints, standalone, forgets) => {
  expect(forgetsInAWeek({ userAgent, maxTouchPoints, standalone })).toBe(forgets);
});
