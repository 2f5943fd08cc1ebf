import { describe, expect, it, test } from "vitest";
import { englishPrompts } from "../../../course/convo/prompts.ts";
import type { AudioCourseContent } from "../../../course/records.ts";
import { fakeLearner } from "../../account/learner.ts";
import { fakePlatform } from "../../platform/fake.ts";
import { SideScreen } from "../side-screen.ts";
import { AudioCourse } from "./audio-course.ts";
import { lineSteps } from "./line-steps.ts";
import type { AudioOptions } from "./options.ts";

const all = Array.from({ length: 78 }, (_, index) => index + 1);

const recordingsOf = (conversations: number[]): AudioCourseContent =>
  Object.fromEntries(
    conversations.map((number) => [
      number,
      {
        title: `/convo/audio/title${number}.mp3`,
        lines: englishPrompts[number]!.map((prompt, index) => {
          const [speaker, turn] = [(index % 2) + 1, Math.floor(index / 2) + 1];
          return {
            inEnglish: `/convo/audio/${prompt}.mp3`,
            fast: `/convo/${number}/sounds/${speaker}fast${turn}.mp3`,
            slow: `/convo/${number}/sounds/${speaker}slow${turn}.mp3`,
          };
        }),
      },
    ]),
  );

async function openCourse(convo?: string, options: Partial<AudioOptions> = {}, recorded = all) {
  const platform = fakePlatform({ screen: "audio" }, convo ? { convo } : {});
  const learner = fakeLearner(platform.store);
  for (const [name, value] of Object.entries(options)) learner.kept.set(name, value);
  platform.requests.files["/audio/english.json"] = recordingsOf(recorded);
  const course = new AudioCourse(new SideScreen(platform, learner));
  await Promise.resolve();
  const { speech } = platform.sound;
  /** Lets recordings play to their end, each after the pause before it, and names them. */
  const hear = (count: number) => {
    const from = speech.played.length;
    while (speech.played.length < from + count || speech.playing) {
      if (speech.playing) speech.end();
      else platform.clock.advance(100);
    }
    return speech.played.slice(from).map((path) => path.replace(/^\/(convo|common)\/|\.mp3$/g, ""));
  };
  return { course, platform, learner, speech, hear };
}

test.each<[AudioOptions["playback"], AudioOptions["english"], string]>([
  ["Fast first", "Play before", "english 500, fast 3000, slow 3000"],
  ["Slow first", "Do not play", "slow 3000, fast 3000"],
  ["Fast only", "Play after", "fast 3000, english 1000"],
  ["Slow only", "Do not play", "slow 3000"],
  ["Fast twice", "Play before", "english 500, fast 3000, fast 3000"],
  ["Fast 2x + Slow", "Play after", "fast 3000, fast 3000, slow 3000, english 1000"],
])("a line with %s, %s: %s", (playback, english, heard) => {
  const steps = lineSteps({ interval: "3 seconds", playback, english });
  expect(
    steps
      .map(({ recording, pauseMs }) => `${recording} ${pauseMs}`)
      .join(", ")
      .replace("inEnglish", "english"),
  ).toBe(heard);
});

describe("a conversation", () => {
  it("begins with its title and goes on after a stop with the line that was playing", async () => {
    const { course, hear, speech, platform } = await openCourse("2");
    course.startAudio();
    expect(hear(5)).toEqual([
      "audio/title2",
      "audio/engA14",
      "2/sounds/1fast1",
      "2/sounds/1slow1",
      "audio/engB14",
    ]);
    course.backAudio();
    platform.clock.advance(60_000);
    expect([speech.playing, platform.sound.music.playing, platform.device.awake]).toEqual([
      false,
      false,
      false,
    ]);
    course.startAudio();
    expect(hear(2)).toEqual(["audio/engB14", "2/sounds/2fast1"]);
  });

  it("stays silent when it is stopped just before a recording starts", async () => {
    const { course, platform, speech } = await openCourse("2");
    course.startAudio();
    platform.clock.advance(400);
    course.backAudio();
    platform.clock.advance(10_000);
    expect(speech.played).toEqual([]);
  });

  it("is over with a line once its English was heard after it", async () => {
    const { course, hear } = await openCourse("1", { playback: "Fast only", english: "Play after" });
    course.startAudio();
    expect(hear(3)).toEqual(["audio/title1", "1/sounds/1fast1", "audio/engA1"]);
    course.backAudio();
    course.startAudio();
    expect(hear(1)).toEqual(["1/sounds/2fast1"]);
  });

  test.each<[AudioOptions["whenDone"], string[]]>([
    ["Play again", ["endSound", "audio/title78", "78/sounds/1fast1"]],
    ["Play next", ["endSound", "audio/title1", "1/sounds/1fast1"]],
  ])("at its end, with %s: %j", async (whenDone, heard) => {
    const { course, hear } = await openCourse("78", {
      playback: "Fast only",
      english: "Do not play",
      whenDone,
    });
    course.startAudio();
    course.jumpToLine(0.99, false);
    expect(hear(4)).toEqual(["78/sounds/1fast17", ...heard]);
  });

  it("stops at its end when that is wanted, and begins anew at the next start", async () => {
    const { course, hear } = await openCourse("3", { whenDone: "Stop" });
    course.startAudio();
    course.jumpToLine(1.02, false);
    expect([course.heard.value, hear(1), course.isPlaying.value]).toEqual([1, ["endSound"], false]);
    course.startAudio();
    expect(hear(1)).toEqual(["audio/title3"]);
  });

  it("jumps at the second tap of a finger", async () => {
    const { course, hear, platform } = await openCourse("10");
    course.startAudio();
    const taps = [0, 1100, 500].map((ms) => {
      platform.clock.advance(ms);
      course.jumpToLine(0.5, true);
      return course.heard.value;
    });
    expect(taps).toEqual([0, 0, 7 / 15]);
    expect(hear(1)).toEqual(["audio/engB103"]);
  });
});

describe("the screen", () => {
  it("is one to come back to, and leads to the lesson that shows", async () => {
    const { course, platform, learner } = await openCourse("12");
    platform.clock.advance(3000);
    expect(learner.kept.get("saved")).toBe("audio/index.html?convo=12");
    expect(learner.sent).toEqual([["leftoff", expect.stringMatching(/:audio\/index.html\?convo=12$/)]]);
    course.nextPres();
    course.backToLesson();
    platform.clock.advance(100);
    expect(platform.pages.opened.at(-1)).toBe("convo/13/index");
  });

  it("begins with the first conversation when it is opened by itself, and leads home", async () => {
    const { course, platform, learner } = await openCourse();
    expect([course.conversationNumber.value, course.neighbours.value]).toEqual([
      1,
      { previous: 78, next: 2 },
    ]);
    course.backToLesson();
    platform.clock.advance(5000);
    expect([platform.pages.opened, learner.kept.get("saved"), learner.sent]).toEqual([["home"], null, []]);
  });

  it("passes over conversations without recordings", async () => {
    const { course } = await openCourse("4", {}, [1, 2, 5]);
    expect([course.conversationNumber.value, course.neighbours.value]).toEqual([1, { previous: 5, next: 2 }]);
  });

  it("keeps an option when it is changed, in a circle both ways", async () => {
    const { course, learner } = await openCourse("1", { interval: "1 second" });
    expect(course.options.value).toMatchObject({ playback: "Fast first", whenDone: "Play again" });
    course.changeOption("interval", -1);
    expect(learner.kept.get("interval")).toBe("9 seconds");
    course.changeOption("interval", 1);
    expect([learner.kept.get("interval"), learner.kept.get("playback")]).toEqual(["1 second", null]);
  });
});
