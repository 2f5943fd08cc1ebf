import { expect, it, test } from "vitest";
import { fakePlatform, waitForPromises } from "../../platform/fake-platform.ts";
import { fakeLearner } from "../../progress/learner.ts";
import { SecondaryScreenContext } from "../secondary-screen-startup.tsx";
import { PronunScreen } from "./pronun-screen.ts";
import {
  entryAfter,
  labelEntryOf,
  learnerRecordingMs,
  positionInSound,
  soundNumberOf,
} from "./sound-entries.ts";

function openScreen(starSTOREpronun?: string) {
  const platform = fakePlatform({ screen: "pronun" });
  const learner = fakeLearner(platform.store);
  if (starSTOREpronun) learner.storedTexts.set("starSTOREpronun", starSTOREpronun);
  const screen = new PronunScreen(new SecondaryScreenContext(platform, learner));
  const { speech } = platform.sound;
  const hear = (count: number) => {
    for (let heard = 0; heard < count; heard++) speech.end();
    return speech.played.splice(0).map((path) => path.replace(/^\/pronun\/sounds\/|\.mp3$/g, ""));
  };
  return { screen, platform, learner, hear };
}

test.each([
  [1, 1, 0],
  [12, 2, 5],
  [13, 3, 0],
  [283, 48, 0],
  [288, 48, 5],
])("entry %i belongs to sound %i, at position %i", (entry, sound, position) => {
  expect([soundNumberOf(entry), positionInSound(entry), labelEntryOf(sound)]).toEqual([
    sound,
    position,
    entry - position,
  ]);
});

test("after the last entry comes the first, and short words are recorded for two seconds", () => {
  expect([entryAfter(1, -1), entryAfter(288, 1)]).toEqual([288, 1]);
  expect([1000, 1300, 1301, 2000].map(learnerRecordingMs)).toEqual([2000, 2000, 1301 * 1.3, 2600]);
});

it("plays the name of a sound and its first word in both voices, then waits for the learner", () => {
  const { screen, hear } = openScreen();
  screen.openSound(2);
  expect(hear(3)).toEqual(["pronun7", "fpronun7", "pronun8", "fpronun8"]);
  expect([screen.recorderState.value, screen.stage.value]).toEqual(["female", "unheard"]);
  hear(1);
  expect([screen.recorderState.value, screen.stage.value]).toEqual(["idle", "heard"]);
  screen.stepWords(-1);
  screen.stepWords(-1);
  expect([screen.sound.value, screen.currentEntry.value, screen.stage.value]).toEqual([1, 6, "unheard"]);
});

it("records a word, then plays the learner and the native speakers", async () => {
  const { screen, platform, hear } = openScreen("2");
  screen.openEntry(2);
  hear(1);
  const recording = screen.recordSound();
  expect(screen.stage.value).toBe("unheard");
  await recording;
  expect([screen.recorderState.value, screen.timerBar.value?.ms]).toEqual(["recording", 2000]);
  platform.clock.advance(2000);
  await waitForPromises();
  expect(screen.recorderState.value).toBe("you");
  expect(hear(2)).toEqual(["recording1", "fpronun2"]);
  expect([screen.recorderState.value, screen.stage.value]).toEqual(["idle", "compared"]);
  screen.playAgain();
  expect([hear(2), screen.stage.value]).toEqual([["recording1", "fpronun2"], "compared"]);
});

it.each<[string, (screen: PronunScreen) => void]>([
  ["another word", (screen) => screen.stepWords(1)],
  ["the menu", (screen) => screen.toggleMenu()],
  ["a pause", (screen) => screen.stop()],
])("cancels a recording when it is interrupted by %s", async (_, interrupt) => {
  const { screen, platform, hear } = openScreen("1");
  screen.openEntry(2);
  hear(1);
  await screen.recordSound();
  interrupt(screen);
  platform.clock.advance(5000);
  await waitForPromises();
  expect([platform.microphone.recordings, screen.recorderState.value === "you"]).toEqual([
    ["dropped"],
    false,
  ]);

  // Interrupts the app while the browser asks for permission to use the microphone.
  const asked = screen.recordSound();
  interrupt(screen);
  await asked;
  expect(platform.microphone.recordings).toEqual(["dropped", "dropped"]);
});

it.each(["noMicrophone", "refused", "empty"] as const)(
  "shows a recording error, and allows another try: %s",
  async (fault) => {
    const { screen, platform, hear } = openScreen("1");
    if (fault === "empty") platform.microphone.isEmpty = true;
    else platform.microphone.error = fault;
    screen.openEntry(2);
    hear(1);
    await screen.recordSound();
    platform.clock.advance(2000);
    await waitForPromises();
    expect([screen.recorderState.value, screen.stage.value]).toEqual([fault, "heard"]);
    platform.microphone.error = null;
    await screen.recordSound();
    expect(screen.recorderState.value).toBe("recording");
  },
);

it("stores and sends completed sounds and the chosen voice, and changes nothing else", () => {
  const { screen, platform, learner } = openScreen("1:1");
  screen.toggleCompleted(5);
  screen.switchVoice();
  screen.switchVoice();
  screen.toggleCompleted(1);
  const lists = ["1:1::::1", "2:1::::1", "0:1::::1", "0:0::::1"];
  expect(learner.sent.filter(([field]) => field === "pronun").map(([, list]) => list)).toEqual(lists);
  expect(learner.storedTexts.get("starSTOREpronun")).toBe(lists.at(-1));

  platform.clock.advance(3000);
  expect(learner.storedTexts.get("saved")).toBe("pronun/index.html");
  expect(learner.sent.map(([field]) => field)).toEqual(["goals", ...lists.map(() => "pronun"), "leftoff"]);
});
