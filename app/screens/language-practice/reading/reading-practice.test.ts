import { expect, it } from "vitest";
import type { StoryContent, StoryListEntry } from "../../../../course/lesson-content.ts";
import { fakePlatform } from "../../../platform/fake-platform.ts";
import { activityCalendar } from "../../../progress/activity-calendar.ts";
import { languagePracticeScores } from "../../../progress/language-practice-scores.ts";
import { fakeLearner } from "../../../progress/learner.ts";
import { readStored } from "../../../progress/stored-list.ts";
import { findSyncedField, mergeFieldValues } from "../../../progress/synced-fields.ts";
import { SecondaryScreenContext } from "../../secondary-screen-startup.tsx";
import { timeParts } from "./reading-clock.ts";
import { ReadingPractice } from "./reading-practice.ts";

const story: StoryContent = [
  ["Uno", "One."],
  ["Dos.", "Two."],
  ["Tres.", "Three."],
];
const entry = (number: number, level: 1 | 2): StoryListEntry => ({
  ...{ number, level, title: `Story ${number}`, length: "Short", teaser: "...", steps: story.length },
});

async function openReading(steps: Record<number, number> = {}, mode = 0, seconds = 0) {
  const platform = fakePlatform({ screen: "extra" });
  Object.assign(platform.requests.files, {
    "/extra/stories.json": [entry(1, 1), entry(2, 1), entry(21, 2)],
    "/extra/story/1.json": story,
    "/extra/story/21.json": story,
  });
  const learner = fakeLearner(platform.store);
  const storySteps = Array.from({ length: 60 }, (_, index) => steps[index + 1] ?? 0);
  learner.storedTexts.set(
    "extraScoresSTORE",
    [...Array(15).fill(0), seconds, storySteps.join("|"), mode].join(":"),
  );
  const reading = new ReadingPractice(new SecondaryScreenContext(platform, learner));
  await reading.chooseLevel(1);
  await reading.openStory(reading.stories.value[0]!);
  const open = reading.currentStory.value!;
  /** Returns the visible text, the stored step, and "<" and ">" for visible arrows. */
  const seen = () => {
    const { foreign, english } = open.lines.value;
    const { hasPrevious, hasNext } = open.position.value;
    const storedStep = readStored(learner, languagePracticeScores).storySteps[0];
    return `${hasPrevious ? "<" : ""}${[english, foreign].filter(Boolean).join(" ")}${hasNext ? ">" : ""} ${storedStep}`;
  };
  const sent = () => learner.sent.filter(([field]) => field === "extraScores").length;
  return { reading, open, seen, sent, platform, learner };
}

type Move = "next" | "previous" | "start" | "changeMode";

it.each<[string, number, number, [Move, string][]]>([
  [
    "both languages",
    0,
    0,
    [
      ["next", "<Two. Dos.> 2"],
      ["next", "<Three. Tres.> 3"],
      ["next", "<The End Fin 3"],
      ["next", "<The End Fin 3"],
      ["previous", "<Three. Tres.> 3"],
      ["start", "One. Uno> 3"],
    ],
  ],
  [
    "alternating",
    1,
    0,
    [
      ["next", "<Uno> 0"],
      ["next", "<Two.> 2"],
      ["next", "<Dos.> 2"],
      ["next", "<Three.> 3"],
      ["next", "<Tres.> 3"],
      ["next", "<The End> 3"],
      ["next", "<Fin 3"],
      ["previous", "<The End> 3"],
      ["previous", "<Tres.> 3"],
      ["previous", "<Three.> 3"],
      ["previous", "<Dos.> 3"],
      ["start", "One.> 3"],
    ],
  ],
  ["the course language only", 2, 0, [["next", "<Dos.> 2"]]],
  [
    "a story that was read, and modes in turn",
    0,
    3,
    [
      ["changeMode", "<Three. 3"],
      ["changeMode", "<Tres. 3"],
    ],
  ],
  ["a step beyond the end and an unknown mode", 7, 55, [["previous", "<Two. Dos.> 3"]]],
])("reads %s", async (_, mode, left, moves) => {
  const { open, seen, sent } = await openReading({ 1: left }, mode);
  expect(sent()).toBe(0);
  for (const [move, after] of moves) {
    open[move]();
    expect(seen(), move).toBe(after);
  }
});

it("resumes a finished story that is being read again, and still counts it as read", async () => {
  const { reading, open, learner } = await openReading({ 1: 3 });
  open.start();
  open.next();
  reading.goBack();
  await reading.openStory(reading.stories.value[0]!);
  expect(reading.currentStory.value!.position.value).toMatchObject({ step: 2, hasNext: true });
  expect(readStored(learner, languagePracticeScores).storySteps[0]).toBe(3);
});

it("opens a story at its start if the learner went back there, even after a login has merged the furthest step", async () => {
  const { reading, open, learner } = await openReading({ 1: 2 });
  const onServer = learner.storedTexts.get("extraScoresSTORE")!;
  open.start();
  reading.goBack();
  const onDevice = learner.storedTexts.get("extraScoresSTORE")!;
  const merged = mergeFieldValues(findSyncedField("extraScores")!, onDevice, onServer, null);
  learner.storedTexts.set("extraScoresSTORE", merged);
  await reading.openStory(reading.stories.value[0]!);
  expect(reading.currentStory.value!.position.value.step).toBe(1);
  reading.currentStory.value!.next();
  reading.currentStory.value!.next();
  await reading.openStory(reading.stories.value[0]!);
  expect(reading.currentStory.value!.position.value.step).toBe(3);
});

it("opens a new story at its start if the device stores a damaged position", async () => {
  const { reading, learner } = await openReading();
  learner.storedTexts.set("storyAgain1", "undefined");
  await reading.openStory(reading.stories.value[0]!);
  expect(reading.currentStory.value!.lines.value.english).toBe("One.");
});

it("counts at most 239 seconds for a page, none while the app is paused, and stores them when the page is turned", async () => {
  const { reading, open, platform, learner } = await openReading({}, 0, 3600);
  const shown = () =>
    timeParts(reading.clock.totalSeconds.value)
      .map(([, part]) => part)
      .join(":");
  platform.clock.advance(10_000);
  platform.appEvents.raise("pause");
  platform.clock.advance(60_000);
  platform.appEvents.raise("resume");
  platform.clock.advance(229_000);
  expect([shown(), reading.clock.isIdle.value]).toEqual(["1:03:59", false]);
  platform.clock.advance(50_000);
  open.changeMode();
  expect([reading.clock.totalSeconds.value, reading.clock.isIdle.value]).toEqual([3839, true]);
  open.next();
  platform.clock.advance(1000);
  expect([reading.clock.totalSeconds.value, reading.clock.isIdle.value]).toEqual([3840, false]);
  open.next();
  expect(readStored(learner, languagePracticeScores).readingSeconds).toBe(3840);
  platform.clock.advance(7000);
  reading.goBack();
  platform.clock.advance(5000);
  expect([
    reading.clock.totalSeconds.value,
    readStored(learner, languagePracticeScores).readingSeconds,
  ]).toEqual([3847, 3847]);
});

it("opens the story that was chosen last, even if an earlier one loads later", async () => {
  const { reading, platform } = await openReading();
  const { read } = platform.requests;
  let comes = () => {};
  platform.requests.read = async <Content>(address: string) => {
    if (address.endsWith("/1.json")) await new Promise<void>((done) => (comes = done));
    return read.call(platform.requests, address) as Promise<Content | null>;
  };
  const first = reading.openStory(entry(1, 1));
  await reading.openStory(entry(21, 2));
  comes();
  await first;
  expect(reading.currentStory.value?.entry.number).toBe(21);
});

it("keeps a story open that was tapped twice, when its first request ends late", async () => {
  const { reading, platform } = await openReading();
  reading.goBack();
  const { requests } = platform;
  const { read } = requests;
  const [row] = reading.storiesOfLevel();
  for (const content of [story, null]) {
    let end = () => {};
    requests.read = <Content>() =>
      new Promise<Content | null>((done) => (end = () => done(content as Content)));
    const first = reading.openStory(row!);
    requests.read = read;
    await reading.openStory(row!);
    const open = reading.currentStory.value;
    end();
    await first;
    expect([reading.currentStory.value === open, reading.retry.value]).toEqual([true, null]);
  }
});

it.each([1, 2] as const)(
  "keeps the stories of level %i when an earlier request fails late",
  async (level) => {
    const { reading, platform } = await openReading();
    reading.leave();
    reading.stories.value = [];
    const { requests } = platform;
    let fails = () => {};
    const { read } = requests;
    requests.read = () => new Promise((done) => (fails = () => done(null)));
    const first = reading.chooseLevel(1);
    reading.goBack();
    requests.read = read;
    await reading.chooseLevel(level);
    fails();
    await first;
    expect([reading.storiesOfLevel().map(({ number }) => number), reading.retry.value]).toEqual([
      level === 1 ? [1, 2] : [21],
      null,
    ]);
  },
);

it("shows the hidden English while the picture is held", async () => {
  const { open, platform } = await openReading({}, 2);
  open.hold();
  platform.clock.advance(99);
  expect(open.lines.value.held).toBeNull();
  platform.clock.advance(1);
  expect(open.lines.value.held).toBe("One.");
  open.release();
  expect(open.lines.value.held).toBeNull();
});

it("records a day of use when a story is opened", async () => {
  const { learner } = await openReading();
  expect(readStored(learner, activityCalendar)).toMatchObject([{ courseUsed: true }]);
});

it("lists the stories of a level with their progress, and leads to the next story and back", async () => {
  const { reading, open } = await openReading({ 1: 2, 2: 3 });
  open.next();
  expect(reading.nextStory()?.number).toBe(2);
  open.start();
  reading.goBack();
  expect(reading.storiesOfLevel().map(({ number, percent, isRead }) => [number, percent, isRead])).toEqual([
    [1, 100, true],
    [2, 100, true],
  ]);

  await reading.openStory(reading.stories.value[1]!);
  expect(reading.retry.value).toBeTruthy();
  reading.goBack();
  expect([reading.retry.value, reading.level.value]).toEqual([null, 1]);
  await reading.openStory(reading.stories.value[2]!);
  expect([reading.level.value, reading.nextStory()]).toEqual([2, undefined]);
  expect([reading.goBack(), reading.goBack(), reading.goBack()]).toEqual([true, true, false]);
});

it.each<[string, Record<number, number>, number | undefined]>([
  ["nothing", {}, undefined],
  ["the first story", { 1: 3 }, 2],
  ["only a later story", { 2: 3 }, undefined],
  ["all stories", { 1: 3, 2: 3 }, undefined],
])("scrolls the list to the next story on the day after the learner has read %s", async (_, steps, next) => {
  const { platform, learner } = await openReading(steps);
  const reading = new ReadingPractice(new SecondaryScreenContext(platform, learner));
  await reading.chooseLevel(1);
  expect(reading.storyToScrollTo(reading.storiesOfLevel())?.number).toBe(next);
});
