import { expect, it } from "vitest";
import { FakeClock } from "./fake-platform.ts";
import { TimerScope } from "./timers.ts";

it("calls steps in order, only the newest of each name, and none after the scope has ended", () => {
  const clock = new FakeClock();
  const screen = new TimerScope(clock);
  const lesson = screen.child();
  const log: string[] = [];
  screen.after("late", 300, () => log.push("late"));
  lesson.after("next", 100, () => log.push("replaced"));
  lesson.after("next", 200, () => log.push("next"));
  lesson.after("never", 250, () => log.push("never"));
  lesson.onEnd(() => log.push("ended"));
  clock.advance(220);
  lesson.end();
  lesson.after("after the end", 0, () => log.push("after the end"));
  clock.advance(1000);
  expect(log).toEqual(["next", "ended", "late"]);
});
