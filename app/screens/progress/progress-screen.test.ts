import { expect, it } from "vitest";
import { fakePlatform } from "../../platform/fake-platform.ts";
import { fakeLearner } from "../../progress/learner.ts";
import { SecondaryScreenContext } from "../secondary-screen-startup.tsx";
import { ProgressScreen } from "./progress-screen.ts";

const today = new Date(2027, 0, 1, 12);

function openScreen(goalsSTORE = "0") {
  const platform = fakePlatform({ screen: "goals" });
  platform.clock.advance(today.getTime() - platform.clock.now());
  const learner = fakeLearner(platform.store);
  learner.storedTexts.set("goalsSTORE", goalsSTORE);
  return { screen: new ProgressScreen(new SecondaryScreenContext(platform, learner)), platform, learner };
}

it("records the day of use, and each activity when it is ticked", () => {
  const { screen, learner } = openScreen("5December2026:0:0:0:0:0:1");
  const before = "5December2026:0:0:0:0:0:1:1January2027:0:0:0:0:0:1";
  const december6 = new Date(2026, 11, 6);
  screen.panel.value = december6;
  screen.closePanel();
  expect(learner.sent).toEqual([["goals", before]]);

  screen.toggleActivity(december6, "reading");
  expect(learner.storedTexts.get("goalsSTORE")).toBe(`${before}:6December2026:0:1:0:0:0:0`);
  expect(screen.results.value.days).toMatchObject({ active: 3, longestStreak: 2 });
  screen.toggleActivity(december6, "reading");
  expect(learner.sent.slice(1).map(([, list]) => list)).toEqual([
    `${before}:6December2026:0:1:0:0:0:0`,
    `${before}:6December2026:0:0:0:0:0:0`,
  ]);
});

it("keeps activities that were ticked in another window meanwhile", () => {
  const { screen, learner } = openScreen();
  learner.storedTexts.set("goalsSTORE", "1January2027:1:0:0:0:0:1");
  screen.toggleActivity(today, "speaking");
  expect(learner.storedTexts.get("goalsSTORE")).toBe("1January2027:1:0:0:0:1:1");
});

it.each([
  ["the next day", 1, new Date(2027, 0, 2)],
  ["the next month", 31, new Date(2027, 1, 1)],
])("marks today as soon as the computer wakes up on %s", (_, days, date) => {
  const { screen, platform } = openScreen();
  platform.clock.sleep(days * 24 * 60 * 60 * 1000);
  platform.clock.advance(1000);
  const marked = screen.calendar.value.weeks.flat().find((day) => day?.state === "today");
  expect(marked?.date).toEqual(date);
});

it("goes back step by step, and finally to the home screen", () => {
  const { screen, platform } = openScreen();
  screen.open("progress");
  screen.open("calendar");
  screen.panel.value = "explanation";
  const steps = Array.from({ length: 4 }, () => {
    screen.goBack();
    return `${screen.openViews.value.at(-1)} ${screen.panel.value}`;
  });
  expect(steps).toEqual(["calendar none", "progress none", "choices none", "choices none"]);
  platform.clock.advance(100);
  expect([platform.session.get("menuType"), platform.navigation.opened]).toEqual(["home", ["home"]]);
});

it("returns from any view to the start of the progress screen", () => {
  const { screen, platform } = openScreen();
  screen.open("trophies");
  screen.leaveView();
  expect(platform.navigation.opened).toEqual(["goals/index"]);
});
