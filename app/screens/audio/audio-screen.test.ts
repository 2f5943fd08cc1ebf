import { describe, expect, it, test } from "vitest";
import type { AudioCourseContent } from "../../../course/lesson-content.ts";
import { audioCourse } from "../../../tools/course-wide-files.ts";
import { fakePlatform, waitForPromises } from "../../platform/fake-platform.ts";
import { FakeLockScreenPlayer } from "../../platform/sound/lock-screen-player.ts";
import { activityCalendar } from "../../progress/activity-calendar.ts";
import { fakeLearner } from "../../progress/learner.ts";
import { readStored } from "../../progress/stored-list.ts";
import { SecondaryScreenContext } from "../secondary-screen-startup.tsx";
import type { AudioOptions } from "./audio-options.ts";
import { AudioScreen } from "./audio-screen.ts";
import { passagesOf } from "./conversation-passages.ts";

const wholeCourse = await audioCourse();
const all = Object.keys(wholeCourse).map(Number);
const last = all.at(-1)!;

const recordingsOf = (conversations: number[]): AudioCourseContent =>
  Object.fromEntries(conversations.map((number) => [number, wholeCourse[number]!]));

const frame = 144;

/**
 * Creates a fake recording, built like a real one. Its second frame contains its name, by which the test
 * recognizes it.
 */
function recording(path: string): Uint8Array {
  const bytes = new Uint8Array(2 * frame);
  bytes.set(new TextEncoder().encode("Info"), 13);
  bytes.set(new TextEncoder().encode(path.replace(/^\/(convo|common)\/|\.mp3$/g, "")), frame + 13);
  return bytes;
}

/** Returns the names of a sound's recordings, and the milliseconds of silence between them. */
function contentsOf(sound: readonly Uint8Array[]): (string | number)[] {
  return sound
    .filter(({ length }) => length > 0)
    .map((piece) => {
      const name = new TextDecoder().decode(piece.subarray(13, frame)).replaceAll("\0", "");
      return name || (piece.length / frame) * 24;
    });
}

const namesIn = (sound: readonly Uint8Array[]) =>
  contentsOf(sound).filter((piece) => typeof piece === "string");

async function openScreen(convo?: string, options: Partial<AudioOptions> = {}, recorded = all) {
  const platform = fakePlatform({ screen: "audio" }, convo ? { convo } : {});
  const learner = fakeLearner(platform.store);
  for (const [name, value] of Object.entries(options)) learner.storedTexts.set(name, value);
  const { files } = platform.requests;
  const conversations = recordingsOf(recorded);
  files["/audio/english.json"] = conversations;
  const recordings = recorded
    .map((number) => conversations[number]!)
    .flatMap(({ titleRecording, lines }) => [
      titleRecording,
      ...lines.flatMap(({ inEnglish, fast, slow }) => [inEnglish, fast, slow]),
    ]);
  for (const path of [...recordings, "/common/endSound.mp3"]) files[path] = recording(path);
  const player = new FakeLockScreenPlayer();
  const screen = new AudioScreen(new SecondaryScreenContext(platform, learner), player);
  await waitForPromises();
  const heard = async () => {
    await waitForPromises();
    return namesIn(player.sound);
  };
  return { screen, platform, learner, player, files, heard };
}

test("a conversation that has played can be heard again without a connection", async () => {
  const { screen, platform } = await openScreen("3");
  expect(platform.device.downloadedLessons).toEqual([]);
  screen.startAudio();
  expect(platform.device.downloadedLessons).toEqual(["convo3"]);
});

test.each<[AudioOptions["playback"], AudioOptions["english"], string]>([
  ["Fast first", "Play before", "english 500, fast 3000, slow 3000"],
  ["Slow first", "Do not play", "slow 3000, fast 3000"],
  ["Fast only", "Play after", "fast 3000, english 1000"],
  ["Slow only", "Do not play", "slow 3000"],
  ["Fast twice", "Play before", "english 500, fast 3000, fast 3000"],
  ["Fast 2x + Slow", "Play after", "fast 3000, fast 3000, slow 3000, english 1000"],
])("a line with %s, %s: %s", (playback, english, heard) => {
  const conversation = {
    title: "",
    titleRecording: "title",
    lines: [{ fast: "fast", slow: "slow", inEnglish: "english" }],
  };
  const options = { interval: "3 seconds", playback, english, whenDone: "Stop" } as const;
  const [, line] = passagesOf(conversation, options);
  expect(line!.map(({ path, pauseMs }) => `${path} ${pauseMs}`).join(", ")).toBe(heard);
});

describe("a conversation", () => {
  it("is played as one sound that contains all pauses", async () => {
    const { screen, player } = await openScreen("2", { interval: "1 second" });
    screen.startAudio();
    await waitForPromises();
    const before = 504;
    expect(contentsOf(player.sound).slice(0, 9)).toEqual([
      ...[before, "audio/title2", 1512],
      ...[before, "audio/engA14", before],
      ...[before, "2/sounds/1fast1", 1008],
    ]);
    expect(contentsOf(player.sound).slice(-2)).toEqual([before, "endSound"]);
    expect(namesIn(player.sound)).toHaveLength(1 + 25 * 3 + 1);
  });

  it("resumes with the line that was playing", async () => {
    const { screen, player, heard, platform, learner } = await openScreen("2", { interval: "1 second" });
    screen.startAudio();
    expect(platform.device.awake).toBe(true);
    expect(readStored(learner, activityCalendar)).toMatchObject([{ courseUsed: true }]);
    await waitForPromises();
    // Jumps just past the title, which takes 2.04 seconds, and the first line, which takes 4.608 seconds.
    player.reach(2.04 + 4.608 + 0.1);
    expect(screen.heardShare.value).toBe(1 / 25);
    screen.stopAtLine();
    expect([await heard(), platform.device.awake]).toEqual([[], false]);
    screen.startAudio();
    expect((await heard())[0]).toBe("audio/engB14");
  });

  it.each([
    [4.9, "1/sounds/2fast1"],
    [5.1, "1/sounds/1fast2"],
  ])(
    "resumes with the next line if a line and its translation were heard: %f seconds",
    async (seconds, next) => {
      const { screen, player, heard } = await openScreen("1", {
        playback: "Fast only",
        english: "Play after",
      });
      screen.startAudio();
      await waitForPromises();
      // Jumps into the second line, which begins after the title and the first line.
      player.reach(2.04 + 6.072 + seconds);
      screen.stopAtLine();
      screen.startAudio();
      expect((await heard())[0]).toBe(next);
    },
  );

  test.each<[AudioOptions["whenDone"], string]>([
    ["Play again", `audio/title${last}`],
    ["Play next", "audio/title1"],
  ])("at its end, with %s: %s", async (whenDone, next) => {
    const { screen, player, heard } = await openScreen(`${last}`, { whenDone });
    screen.startAudio();
    screen.jumpToLine(0.99, false);
    expect((await heard()).at(-1)).toBe("endSound");
    player.end();
    expect((await heard())[0]).toBe(next);
  });

  it("stops at its end if the learner chose so, and then starts from the beginning", async () => {
    const { screen, player, heard } = await openScreen("3", { whenDone: "Stop" });
    screen.startAudio();
    screen.jumpToLine(1.02, false);
    expect([screen.heardShare.value, await heard()]).toEqual([1, ["endSound"]]);
    player.end();
    expect(screen.isPlaying.value).toBe(false);
    screen.startAudio();
    expect((await heard())[0]).toBe("audio/title3");
  });

  it("jumps only after a double tap on a touch screen", async () => {
    const { screen, heard, platform } = await openScreen("10");
    screen.startAudio();
    const taps = [0, 1100, 500].map((ms) => {
      platform.clock.advance(ms);
      screen.jumpToLine(0.5, true);
      return screen.heardShare.value;
    });
    expect(taps).toEqual([0, 0, 7 / 15]);
    expect((await heard())[0]).toBe("audio/engB103");
  });

  it("starts with the recordings that have loaded, and then plays the rest", async () => {
    const { screen, player, heard, platform } = await openScreen("2");
    const making = new Map<string, () => void>();
    const { readBytes } = platform.requests;
    platform.requests.readBytes = async (path) => {
      if (/title3|3.sounds.1slow2/.test(path)) await new Promise<void>((done) => making.set(path, done));
      return readBytes.call(platform.requests, path);
    };
    screen.nextConversation();
    screen.startAudio();
    expect([await heard(), screen.playback.isLoading.value]).toEqual([[], true]);
    making.get("/convo/audio/title3.mp3")!();
    await waitForPromises();
    platform.clock.advance(1000);
    const first = await heard();
    expect([first[0], first.at(-1), screen.playback.isLoading.value]).toEqual([
      "audio/title3",
      "3/sounds/2slow1",
      false,
    ]);
    making.get("/convo/3/sounds/1slow2.mp3")!();
    await waitForPromises();
    player.end();
    const second = await heard();
    expect([second[0], second.at(-1)]).toEqual(["audio/engA28", "endSound"]);
  });

  it.each([
    ["without a connection", "offline"],
    ["while nothing more can be loaded", "not loaded"],
  ] as const)("%s plays what was loaded in advance, then says why it stops", async (_, why) => {
    const { screen, player, heard, files, platform } = await openScreen("2", { whenDone: "Play next" });
    platform.device.online = why !== "offline";
    screen.startAudio();
    await waitForPromises();
    for (const path of Object.keys(files)) if (path.endsWith(".mp3")) delete files[path];
    for (const next of [3, 4, 5]) {
      player.end();
      expect((await heard())[0]).toBe(`audio/title${next}`);
    }
    player.end();
    await waitForPromises();
    const { isPlaying, stopReason, conversationNumber } = screen;
    expect([isPlaying.value, stopReason.value, conversationNumber.value]).toEqual([false, why, 6]);
  });

  it("shows its title on a locked phone, whose buttons change the line or the conversation", async () => {
    const { screen, player, heard } = await openScreen("2", { interval: "1 second" });
    screen.startAudio();
    await waitForPromises();
    player.reach(2.04 + 4.608 + 0.1);
    player.buttons!.seekbackward();
    expect([player.title, (await heard())[0]]).toEqual(["Meeting a friend", "audio/engA14"]);
    player.buttons!.nexttrack();
    expect([player.title, (await heard())[0]]).toEqual(["Having a friend over", "audio/title3"]);
    player.buttons!.previoustrack();
    expect((await heard())[0]).toBe("audio/title2");
  });
});

describe("the screen", () => {
  it("is saved as the page to resume, and opens the lesson of the current conversation", async () => {
    const { screen, platform, learner } = await openScreen("12");
    platform.clock.advance(3000);
    expect(learner.storedTexts.get("saved")).toBe("audio/index.html?convo=12");
    expect(learner.sent).toEqual([["leftoff", expect.stringMatching(/:audio\/index.html\?convo=12$/)]]);
    screen.nextConversation();
    screen.backToLesson();
    platform.clock.advance(100);
    expect(platform.navigation.opened.at(-1)).toBe("convo/13/index");
  });

  it("begins with the first conversation if none was chosen, and goes back to the home screen", async () => {
    const { screen, platform, learner } = await openScreen();
    expect([screen.conversationNumber.value, screen.adjacentConversations.value]).toEqual([
      1,
      { previous: last, next: 2 },
    ]);
    screen.backToLesson();
    platform.clock.advance(5000);
    expect([platform.navigation.opened, learner.storedTexts.get("saved"), learner.sent]).toEqual([
      ["home"],
      null,
      [],
    ]);
  });

  it("skips conversations without recordings", async () => {
    const { screen } = await openScreen("4", {}, [1, 2, 5]);
    expect([screen.conversationNumber.value, screen.adjacentConversations.value]).toEqual([
      1,
      { previous: 5, next: 2 },
    ]);
  });

  it("stores a changed option, and shows the last choice before the first", async () => {
    const { screen, learner } = await openScreen("1", { interval: "1 second" });
    expect(screen.options.value).toMatchObject({ playback: "Fast first", whenDone: "Play again" });
    screen.changeOption("interval", -1);
    expect(learner.storedTexts.get("interval")).toBe("9 seconds");
    screen.changeOption("interval", 1);
    expect([learner.storedTexts.get("interval"), learner.storedTexts.get("playback")]).toEqual([
      "1 second",
      null,
    ]);
  });
});
