import { describe, expect, onTestFinished, test, vi } from "vitest";
import { multipleChoiceScoreSlotsOfGroup } from "../../course/modules.ts";
import { buildFeatures } from "../config.ts";
import { fakePlatform } from "../platform/fake-platform.ts";
import { fakeLearner } from "../progress/learner.ts";
import { settingValues, switchMusicOnOrOff } from "../progress/module-settings.ts";
import { handleAppEvents } from "./app-event-handlers.ts";
import { gradeAndSaveResult } from "./grade-and-save-result.ts";
import type { ExerciseGrade, ExerciseResult, LessonDefinition, Step } from "./lesson-definition.ts";
import { LessonPageState } from "./lesson-page-state.ts";
import { WelcomeExercise } from "./start/welcome-exercise.ts";

const item = (number: number, more: Partial<Step> = {}): Step => ({
  item: number,
  fast: `fast${number}`,
  slow: `slow${number}`,
  ...more,
});

const title: Step = {
  item: null,
  fast: "title",
  waitMs: 0,
  isSkipped: ({ direction }) => direction === "previous",
};

const hidden = (number: number) => item(number, { isSkipped: () => true });

interface Setting {
  lesson?: Partial<LessonDefinition>;
  storedTexts?: Record<string, string>;
  menu?: string;
}

function openLesson({ lesson, storedTexts = {}, menu }: Setting = {}) {
  const platform = fakePlatform({ module: "block", lesson: 12 });
  if (menu) platform.session.set("menuType", menu);
  const learner = fakeLearner(platform.store);
  platform.session.set("userEmailSTORE", learner.userEmail);
  for (const [key, value] of Object.entries({ intervalSTOREblock: "2", ...storedTexts }))
    learner.storedTexts.set(key, value);
  const page = new LessonPageState(platform, learner, {
    module: "block",
    lessonNumber: 12,
    lessonTitle: "Uno (One)",
    accentColor: "green",
    introTips: [],
    recordingDelayMs: 500,
    steps: [title, item(0), item(1), item(2), item(3)],
    LessonView: () => null,
    ...lesson,
  });
  page.onPageReady();
  const { clock, sound } = platform;
  const { speech } = sound;
  const hear = () => {
    clock.advance(1000);
    speech.end();
  };
  return { page, platform, learner, clock, speech, hear, sent: learner.sent };
}

const fieldsOf = (sent: [string, string][]) => sent.map(([field]) => field);

describe("playback", () => {
  test.each(settingValues.playback)("plays from the title to the end in the order %s", (mode) => {
    const recordings = {
      fastFirst: ["fast", "slow"],
      slowFirst: ["slow", "fast"],
      fastOnly: ["fast"],
      slowOnly: ["slow"],
      fastTwice: ["fast", "fast"],
      fastTwicePlus: ["fast", "fast", "slow"],
      fastSlowFast: ["fast", "slow", "fast"],
    }[mode];
    const { page, clock, speech, hear } = openLesson({ storedTexts: { playbackSTOREblock: mode } });
    page.startLesson();
    hear();
    for (let count = 4 * recordings.length; count > 0; count--) {
      clock.advance(500);
      speech.end();
      clock.advance(1999);
      expect(speech.playing).toBe(false);
      clock.advance(1);
    }
    expect(page.view.value).toBe("end");
    hear();
    clock.advance(60_000);
    const played = [0, 1, 2, 3].flatMap((number) => recordings.map((speed) => speed + number));
    expect(speech.played).toEqual(["title", ...played, "/common/endSound.mp3"]);
  });

  test("the wait after a recording begins when its animation has ended", () => {
    const steps = [item(0, { slow: undefined, animationAfterMs: 700 }), item(1)];
    const { page, clock, speech, hear } = openLesson({ lesson: { steps } });
    page.startLesson();
    hear();
    clock.advance(2699 + 500);
    expect(speech.played).toEqual(["fast0"]);
    clock.advance(1);
    expect(speech.played).toEqual(["fast0", "fast1"]);
  });

  test("restartWait keeps the step for learners who are still reading", () => {
    const { page, clock, speech, hear } = openLesson({
      lesson: { steps: [item(0, { slow: undefined }), item(1)] },
    });
    page.startLesson();
    page.restartWait();
    hear();
    for (let touches = 0; touches < 5; touches++) {
      clock.advance(1900);
      page.restartWait();
    }
    clock.advance(2499);
    expect(speech.played).toEqual(["fast0"]);
    clock.advance(1);
    expect(speech.played).toEqual(["fast0", "fast1"]);
  });

  test.each<[string, Partial<Step>, number, string[]]>([
    ["before a recording started", {}, 499, ["fast1"]],
    ["in a recording", {}, 600, ["fast1", "fast1"]],
  ])("paused %s, it resumes with that recording", (_, more, pauseAfterMs, played) => {
    const { page, clock, speech } = openLesson({ lesson: { steps: [item(0), item(1, more), item(2)] } });
    page.startLesson();
    page.jumpTo(1);
    speech.played.length = 0;
    clock.advance(pauseAfterMs);
    page.togglePause();
    clock.advance(60_000);
    expect(speech.playing).toBe(false);
    page.togglePause();
    expect([speech.playing, speech.played]).toEqual([true, played]);
  });

  test("the pause ends when the learner steps on or hears a sentence again", () => {
    const { page, clock } = openLesson();
    page.startLesson();
    for (const goOn of [page.nextStep, page.repeatSlow, () => page.jumpTo(3)]) {
      clock.advance(1000);
      page.togglePause();
      expect(page.panels.openPanel.value).toBe("pause");
      goOn();
      expect([page.panels.openPanel.value, page.paused.value]).toEqual(["none", false]);
    }
  });

  test("paused in the first second of a lesson, it plays the first sound after the pause", () => {
    const { page, clock, speech } = openLesson();
    page.startLesson();
    clock.advance(300);
    page.togglePause();
    clock.advance(5000);
    expect(speech.played).toEqual([]);
    page.togglePause();
    expect(speech.played).toEqual(["title"]);
  });

  test.each<[string, Partial<Step>, number]>([
    ["goes on at once with the recording that was due", {}, 500],
    ["waits again in full where an item has one recording", { playsOnce: true }, 2500],
  ])("paused in a wait, it %s", (_, more, silentMs) => {
    const { page, clock, speech, hear } = openLesson({
      storedTexts: { playbackSTOREblock: "fastTwice" },
      lesson: { steps: [item(0, more), item(1)] },
    });
    page.startLesson();
    hear();
    clock.advance(1500);
    page.togglePause();
    clock.advance(60_000);
    page.togglePause();
    clock.advance(silentMs - 1);
    expect(speech.playing).toBe(false);
    clock.advance(1);
    expect(speech.played).toEqual(["fast0", more.playsOnce ? "fast1" : "fast0"]);
  });

  test("after a pause, uses the playback order that the learner has just chosen", () => {
    const { page, clock, speech, hear } = openLesson({ lesson: { steps: [item(0), item(1)] } });
    page.startLesson();
    hear();
    page.panels.toggleSettings();
    page.changeSetting("playback", "fastOnly");
    page.panels.toggleSettings();
    clock.advance(500);
    expect(speech.played).toEqual(["fast0", "fast1"]);
  });

  test.each([
    ["no connection", () => Promise.reject(new Error("no connection")), true],
    ["the learner was told why", () => Promise.resolve(null), false],
  ])("resumes the lesson if the exercises can't be opened: %s", async (_why, exercises, isSaid) => {
    vi.spyOn(console, "error").mockImplementation(() => {});
    const { page, clock, speech } = openLesson({ lesson: { exercises } });
    page.startLesson();
    page.jumpTo(2);
    page.openExercises();
    page.openExercises();
    expect(speech.playing).toBe(false);
    await Promise.resolve();
    clock.advance(500);
    expect([page.view.value, speech.address, speech.playing]).toEqual(["lesson", "fast1", true]);
    expect(page.exercisesFailed.value).toBe(isSaid);
  });

  test("doesn't open a practice that has too few questions", () => {
    const exercises = vi.fn();
    const { page } = openLesson({ lesson: { refusal: "Please take more exercises.", exercises } });
    page.openExercises();
    expect([page.view.value, exercises.mock.calls]).toEqual(["cover", []]);
  });

  test("steps back and forth between its first and its last item", () => {
    const { page, clock } = openLesson({
      lesson: {
        steps: [title, item(0), item(1, { isSkipped: ({ direction }) => direction === "next" }), item(2)],
      },
    });
    page.startLesson();
    const seen = [];
    for (const move of [page.nextStep, page.nextStep, page.previousStep, page.previousStep]) {
      move();
      clock.advance(800);
      seen.push([page.step.value, page.arrows.value]);
    }
    expect(seen).toEqual([
      [1, { previous: false, next: true }],
      [3, { previous: true, next: false }],
      [2, { previous: true, next: true }],
      [1, { previous: false, next: true }],
    ]);
  });

  test("ignores steps, but not jumps, while a picture slides in", () => {
    const steps = [0, 1, 2, 3].map((number) => item(number, { picture: `${number}.jpg` }));
    const { page, clock } = openLesson({ lesson: { steps } });
    page.startLesson();
    page.nextStep();
    page.nextStep();
    expect(page.step.value).toBe(1);
    clock.advance(800);
    page.nextStep();
    page.jumpTo(0);
    expect(page.step.value).toBe(0);
  });
});

describe("a lesson left in the middle", () => {
  const left = { storedTexts: { leftOff: "o12|2:c40|7" } };

  test("resumes there, unless the learner has restarted it", () => {
    const { page, learner } = openLesson(left);
    page.startLesson();
    expect(page.lesson.steps[page.step.value]?.item).toBe(2);
    page.restartLesson();
    expect(page.step.value).toBe(0);
    page.jumpTo(2);
    expect(learner.storedTexts.get("leftOff")).toBe("o12|1:c40|7");
    page.startLesson();
    expect(page.step.value).toBe(0);
  });

  test("resumes at the step before, if all others are skipped now", () => {
    const { page } = openLesson({
      ...left,
      lesson: { steps: [title, item(0), item(1), hidden(2), hidden(3)] },
    });
    page.startLesson();
    expect(page.lesson.steps[page.step.value]?.item).toBe(1);
  });

  test.each([
    ["block", "o12|2", 2],
    ["vocab", "c12|2", null],
  ] as const)("a tap on the title of a %s lesson left at %s leads to item %j", (module, leftOff, item) => {
    const { page } = openLesson({ storedTexts: { leftOff }, lesson: { module } });
    page.startLesson();
    expect(page.lesson.steps[page.step.value]!.item).toBe(2);
    page.startLesson();
    expect(page.lesson.steps[page.step.value]!.item).toBe(item);
  });

  test("sends its position once after several steps, or when the app is closed", () => {
    const { page, platform, clock, sent, learner } = openLesson();
    page.startLesson();
    for (const step of [2, 3, 2]) {
      clock.advance(1000);
      page.jumpTo(step);
    }
    sent.length = 0;
    clock.advance(2999);
    page.panels.pause();
    expect(fieldsOf(sent)).toEqual([]);
    clock.advance(1);
    expect(sent).toEqual([["leftoff", "o12|1:0|0|0|0|0|0|0|0|0|0|0:block/12/index.html"]]);
    page.jumpTo(4);
    expect(learner.storedTexts.get("leftOff")).toBeNull();
    sent.length = 0;
    platform.appEvents.raise("pause");
    expect(fieldsOf(sent)).toEqual(["leftoff"]);
  });
});

test.each<[string, Partial<LessonDefinition>, number]>([
  ["its last item", {}, 4],
  ["the item from which on there is nothing to continue", { lastItem: 2 }, 3],
  ["its last item before those that are passed over", { steps: [item(0), item(1), hidden(2)] }, 1],
])("a lesson counts as taken once the learner has heard %s", (_, lesson, last) => {
  const { page, learner, clock, speech, hear } = openLesson({ lesson });
  page.startLesson();
  page.jumpTo(last);
  clock.advance(1000);
  // Ends the recording as if it had failed to load. The lesson wasn't heard to its end.
  speech.end(false);
  expect(learner.storedTexts.get("scoreSTOREblock")).toBeNull();
  clock.advance(2000);
  hear();
  page.navigation.nextLesson();
  expect(learner.storedTexts.get("scoreSTOREblock")).toBe(`${"0:".repeat(11)}0|0|0|0`);
  expect(learner.storedTexts.get("leftOff")).toBeNull();
});

test("after a login that led directly to the lesson, the next lesson is the next one on the path", () => {
  const storedTexts = {
    saved: "block/12/index.html",
    savedMenu: "guidedSection",
    recommendPath2020: "block12|vocab7",
  };
  const { page, platform, clock } = openLesson({ storedTexts });
  page.startLesson();
  page.navigation.nextLesson();
  clock.advance(100);
  expect(platform.navigation.opened).toEqual(["vocab/7/index"]);
});

describe("panels", () => {
  test("a panel opened under an overlay keeps the lesson paused after the overlay has closed", () => {
    const { page } = openLesson();
    page.startLesson();
    const uncover = page.panels.addOverlay();
    page.panels.toggleMenu();
    uncover();
    expect(page.paused.value).toBe(true);
    page.panels.close();
    expect(page.paused.value).toBe(false);
  });

  test("a lesson resumes when all overlays have closed, unless the learner had paused it", () => {
    const { page, speech, platform } = openLesson();
    page.startLesson();
    page.jumpTo(1);
    platform.clock.advance(500);
    const uncover = [page.panels.addOverlay(), page.panels.addOverlay()];
    expect(speech.playing).toBe(false);
    uncover[0]!();
    expect(speech.playing).toBe(false);
    uncover[1]!();
    expect(speech.playing).toBe(true);

    page.togglePause();
    page.panels.addOverlay()();
    expect([page.panels.openPanel.value, page.paused.value]).toEqual(["pause", true]);
  });

  test("a lesson started or resumed under an overlay waits until the overlay has closed", () => {
    const { page, speech, clock, platform } = openLesson({ lesson: { steps: [item(0)] } });
    handleAppEvents(page, () => {});
    let uncover = page.panels.addOverlay();
    page.startLesson();
    clock.advance(60_000);
    expect(speech.playing).toBe(false);
    uncover();
    expect(speech.playing).toBe(true);

    platform.appEvents.raise("pause");
    uncover = page.panels.addOverlay();
    platform.appEvents.raise("resume");
    expect(speech.playing).toBe(false);
    uncover();
    expect(speech.playing).toBe(true);
  });

  test.each<[string, (page: LessonPageState) => () => void]>([
    ["an overlay closes by itself", (page) => page.panels.addOverlay()],
    ["the exercises turn out to be out of reach", (page) => page.openExercises],
    ["the lesson starts, because another screen has asked for it", (page) => page.startLesson],
  ])("a hidden phone app stays silent when %s", async (_, prepare) => {
    const { page, speech, clock, platform } = openLesson({ lesson: { exercises: async () => null } });
    handleAppEvents(page, () => {});
    page.startLesson();
    clock.advance(1000);
    const happen = prepare(page);
    platform.appEvents.raise("pause");
    happen();
    await Promise.resolve();
    clock.advance(60_000);
    expect(speech.playing).toBe(false);
    platform.appEvents.raise("resume");
    expect(speech.playing).toBe(true);
  });

  test("pause the lesson, and replace each other", () => {
    const { page, speech, platform } = openLesson();
    page.startLesson();
    page.jumpTo(1);
    platform.clock.advance(500);
    page.panels.toggleSettings();
    expect([page.panels.openPanel.value, speech.playing, platform.sound.music.volume]).toEqual([
      "settings",
      false,
      0,
    ]);
    page.panels.toggleMenu();
    expect([page.panels.openPanel.value, speech.playing]).toEqual(["menu", false]);
    page.panels.toggleMenu();
    expect(page.panels.openPanel.value).toBe("menu");
    platform.clock.advance(200);
    page.panels.toggleMenu();
    expect([page.panels.openPanel.value, speech.playing, platform.sound.music.volume]).toEqual([
      "none",
      true,
      0.4,
    ]);
  });

  test("play nothing when they close over the start cover or the end screen", () => {
    const { page, speech, clock } = openLesson({ lesson: { steps: [item(0)] } });
    page.panels.toggleSettings();
    page.panels.toggleSettings();
    expect([page.view.value, speech.played]).toEqual(["cover", []]);
    page.startLesson();
    page.nextStep("clock");
    clock.advance(500);
    speech.end();
    page.panels.toggleDictionary();
    page.panels.close();
    clock.advance(60_000);
    expect([page.view.value, speech.played]).toEqual(["end", ["/common/endSound.mp3"]]);
  });

  test.each<[string, (page: LessonPageState) => void]>([
    ["the play button", (page) => page.togglePause()],
    ["a tap on the sentence", (page) => page.repeatFast()],
  ])("after its button closed the dictionary, the lesson stays paused until %s", (_, resume) => {
    const { page, platform } = openLesson();
    const { music } = platform.sound;
    page.startLesson();
    page.panels.toggleDictionary();
    page.panels.toggleDictionary();
    expect([page.panels.openPanel.value, page.paused.value, music.volume]).toEqual(["none", true, 0]);
    resume(page);
    expect([page.panels.openPanel.value, page.paused.value, music.volume]).toEqual(["none", false, 0.4]);
  });

  test("a word opens the dictionary, and another word closes it", () => {
    const { page } = openLesson();
    page.startLesson();
    page.panels.forSearch("");
    expect([page.panels.openPanel.value, page.paused.value]).toEqual(["none", false]);
    page.panels.engSearch("dog");
    expect([page.panels.openPanel.value, page.panels.dictionaryQuery.value]).toEqual([
      "dictionary",
      { word: "dog", translate: "engTrans" },
    ]);
    page.panels.forSearch("perro");
    expect([page.panels.openPanel.value, page.paused.value]).toEqual(["none", true]);
    page.panels.toggleDictionary();
    expect([page.panels.openPanel.value, page.panels.dictionaryQuery.value]).toEqual(["dictionary", null]);
  });
});

test("music is muted during a pause, until the learner switches it on", () => {
  const { page, platform } = openLesson({ storedTexts: { musicSTOREblock: "off" } });
  const { music } = platform.sound;
  page.startLesson();
  page.panels.toggleSettings();
  expect([music.playing, music.volume]).toEqual([false, 0]);
  page.changeSetting("music", "on");
  expect([music.playing, music.volume]).toEqual([true, 0.4]);
});

test("switching the music sends the settings of all modules", () => {
  const { page, sent } = openLesson();
  expect(sent).toEqual([["blockOptions", "on:fastFirst:2:both"]]);
  sent.length = 0;
  page.changeSetting("music", "off");
  expect(sent).toEqual([
    ["blockOptions", "off:null:2:null"],
    ["vocabOptions", "off:null:null:null"],
    ["convoOptions", "off:null:null:null"],
    ["verbOptions", "off:null:null:null"],
  ]);
});

test("a lesson starts with the music setting that another window has stored meanwhile", () => {
  const { page, platform, learner } = openLesson();
  switchMusicOnOrOff(learner, "off");
  page.startLesson();
  expect(platform.sound.music.playing).toBe(false);
  expect(["musicSTOREblock", "musicSTOREverb"].map(learner.storedTexts.get)).toEqual(["off", "off"]);
});

test("after the app was in the background, music that another window has switched off stays off", () => {
  const { page, platform, learner } = openLesson();
  handleAppEvents(page, () => {});
  page.startLesson();
  platform.appEvents.raise("pause");
  switchMusicOnOrOff(learner, "off");
  platform.appEvents.raise("resume");
  expect(platform.sound.music.playing).toBe(false);
});

test("music switched off stays off on a full device", () => {
  const { page, platform } = openLesson();
  platform.store.set = () => false;
  page.changeSetting("music", "off");
  page.startLesson();
  expect(platform.sound.music.playing).toBe(false);
});

test("the knowledge level chosen in a lesson is stored, but a combined practice has none", () => {
  const { page, sent } = openLesson({ lesson: { lessonNumber: 2 } });
  page.settings.setKnowledgeLevel(3);
  expect(sent.at(-1)).toEqual(["blockStars", "0:3"]);
  const practice = openLesson({ lesson: { lessonNumber: 0 } });
  practice.page.settings.setKnowledgeLevel(3);
  expect(fieldsOf(practice.sent)).not.toContain("blockStars");
});

test("a changed setting is sent together with settings changed in another window", () => {
  const { page, learner, sent } = openLesson();
  learner.storedTexts.set("playbackSTOREblock", "slowFirst");
  page.changeSetting("interval", "3");
  expect(sent.at(-1)).toEqual(["blockOptions", "on:slowFirst:3:both"]);
});

test("shows the intro tips before the first lesson of a module, and sends them as seen after the last", () => {
  const { page, sent, learner } = openLesson({ lesson: { introTips: [10, 11] } });
  page.startLesson();
  expect([page.view.value, page.tips.current.value]).toEqual(["tips", 10]);
  page.tips.confirm();
  expect([page.tips.current.value, fieldsOf(sent).includes("slides")]).toEqual([11, false]);
  page.tips.confirm();
  expect([page.view.value, sent.filter(([field]) => field === "slides")]).toEqual([
    "lesson",
    [["slides", `${"0:".repeat(9)}1:1${":0".repeat(9)}`]],
  ]);
  expect(learner.storedTexts.get("slideInfo")).toContain("1:1");
});

test.each(["confirm", "skip"] as const)(
  "shows a tip only once if the device's storage is full: %s",
  (way) => {
    const { page, platform } = openLesson({ lesson: { introTips: [10, 11] } });
    platform.store.set = () => false;
    page.startLesson();
    page.tips[way]();
    if (way === "confirm") page.tips.confirm();
    expect(page.view.value).toBe("lesson");
  },
);

test("a tip whose recording can't be played stays until the learner confirms it", () => {
  const word = { foreign: "Por favor", english: "Please", fast: "please" };
  const { page, clock, speech } = openLesson({
    lesson: { introTips: [1, 2], createWelcomeExercise: (around) => new WelcomeExercise(word, word, around) },
  });
  page.startLesson();
  clock.advance(1000);
  speech.end(false);
  expect([page.tips.current.value, page.tips.welcomeExercise.value]).toEqual([1, null]);
});

test("unplugged headphones pause a tip, which then goes on", () => {
  const { page, clock, speech } = openLesson({ lesson: { introTips: [10] } });
  page.startLesson();
  clock.advance(1000);
  speech.interrupt();
  expect([page.panels.openPanel.value, page.tips.heard.value]).toEqual(["pause", 0]);
  page.togglePause();
  expect([page.view.value, speech.playing]).toEqual(["tips", true]);
});

test("after the first tip, the learner hears a word, says it and picks it", () => {
  const word = { foreign: "Por favor", english: "Please", fast: "please" };
  const other = { foreign: "Gracias", english: "Thank you", fast: "thanks" };
  const { page, hear, clock, speech } = openLesson({
    lesson: {
      introTips: [1, 2],
      createWelcomeExercise: (around) => new WelcomeExercise(word, other, around),
    },
  });
  page.startLesson();
  expect(page.tips.welcomeExercise.value).toBeNull();
  hear();
  const exercise = page.tips.welcomeExercise.value!;
  expect(exercise.choices).toHaveLength(2);
  hear();
  expect([speech.played.at(-1), exercise.phase.value]).toEqual(["please", "say"]);
  page.panels.toggleSettings();
  page.panels.toggleSettings();
  clock.advance(4000);
  expect(exercise.phase.value).toBe("choose");
  exercise.choose(other);
  expect(exercise.phase.value).toBe("choose");
  exercise.choose(word);
  expect(exercise.phase.value).toBe("known");
  // Only the first tip has a welcome exercise.
  page.tips.confirm();
  hear();
  expect([page.tips.current.value, page.tips.welcomeExercise.value]).toEqual([2, null]);
});

test("only the second and further taps within a second switch the progress bar", () => {
  const { page, clock, learner } = openLesson();
  const tap = () => {
    page.settings.tapProgressBar();
    return page.settings.isProgressShown.value;
  };
  expect([tap(), tap(), tap()]).toEqual([true, false, true]);
  clock.advance(1000);
  expect([tap(), learner.storedTexts.get("progTimer")]).toEqual([true, "on"]);
});

describe("the result of an exercise", () => {
  const result: ExerciseResult = {
    slot: 2,
    score: 0,
    maxScore: 1170,
    errors: 1,
    missed: [4],
    lostPointsToTime: false,
    isRevision: false,
  };
  const best = { storedTexts: { scoreSTOREblock: `${"0:".repeat(11)}60|70|50|0` } };

  test.each<[Partial<ExerciseResult>, number, string | null, string | null]>([
    [{ score: 1100 }, 94, "gold", "94|94|50|0"],
    [{ score: 1170, slot: 3 }, 100, "fluency", "100|100|100|0"],
    [{ score: 895, maxScore: 1000 }, 90, "gold", "90|90|50|0"],
    [{ score: 819 }, 70, "bronze", null],
    [{ score: -25, maxScore: 1000 }, -2, null, null],
    [{ score: 1170, isRevision: true }, 100, "fluency", null],
  ])("%o is %i percent, medal %s, best scores %s", (more, percent, medal, stored) => {
    const { page, learner, sent } = openLesson(best);
    expect(gradeAndSaveResult(learner, page.lesson, { ...result, ...more })).toMatchObject({
      percent,
      medal,
      isBest: stored !== null,
    });
    const scores = sent.filter(([field]) => field === "blockScores").map(([, value]) => value);
    expect(scores).toEqual(stored ? [`${"0:".repeat(11)}${stored}`] : []);
  });

  test("is no new best score on a device that has no room to store it", () => {
    const { page, platform, learner } = openLesson(best);
    platform.store.set = () => false;
    const grade = gradeAndSaveResult(learner, page.lesson, { ...result, score: 1170 });
    expect(grade).toMatchObject({ medal: "fluency", isBest: false });
  });

  test.each<[string, Partial<ExerciseResult>, Partial<ExerciseGrade>]>([
    ["60|70|0|0", { slot: 3, score: 80 }, { isBest: true, raisesEasier: true }],
    ["90|50|0|0", { slot: 2, score: 80 }, { isBest: true, raisesEasier: false }],
    ["60|50|0|0", { slot: 2, score: 69 }, { isBest: false, raisesEasier: false }],
  ])("after the best scores %s, %o is graded %o", (before, more, grade) => {
    const { page, learner } = openLesson({
      lesson: { exerciseGroup: "Block" },
      storedTexts: { scoreSTOREblock: `${"0:".repeat(11)}${before}` },
    });
    expect(gradeAndSaveResult(learner, page.lesson, { ...result, maxScore: 100, ...more })).toMatchObject(
      grade,
    );
  });
});

test.each<[string, Partial<LessonDefinition>, "cover" | "end", "lesson" | "cover" | "end"]>([
  ["starts a lesson on its cover", {}, "cover", "lesson"],
  ["does nothing on the cover of a practice", { steps: [], lessonNumber: 0 }, "cover", "cover"],
  ["does nothing at the end of a lesson", {}, "end", "end"],
])("the pause key %s", (_, lesson, before, after) => {
  const { page } = openLesson({ lesson });
  page.view.value = before;
  page.togglePause();
  expect(page.view.value).toBe(after);
});

describe("the way back", () => {
  test.each([
    ["the lesson", [], "lesson"],
    ["the tips before it", [10], "tips"],
  ])("leads from %s to the start cover", (_, introTips, view) => {
    const { page, platform, clock } = openLesson({ lesson: { introTips } });
    page.startLesson();
    expect(page.view.value).toBe(view);
    page.goBack();
    clock.advance(100);
    expect(platform.navigation.opened).toEqual(["block/12/index"]);
  });

  test.each([
    ["that it was opened from", "verbSection", "block/12/index.html", "verbSection"],
    ["that it was opened from before the last login", undefined, "block/12/index.html", "vocabSection"],
    ["of tiles where another page was kept", undefined, "vocab/3/index.html", "home"],
  ])("leads from the start cover to the menu %s", (_, left, saved, menu) => {
    const { page, platform, learner, clock } = openLesson({
      storedTexts: { saved, savedMenu: "vocabSection" },
      menu: left,
    });
    page.goBack();
    clock.advance(100);
    expect(platform.navigation.opened).toEqual(["home"]);
    expect([platform.session.get("menuType"), learner.storedTexts.get("saved")]).toEqual([menu, null]);
  });

  test("only closes the dictionary if it is open", () => {
    const { page, platform, clock } = openLesson();
    page.startLesson();
    page.panels.toggleDictionary();
    page.goBack();
    clock.advance(100);
    expect([page.panels.openPanel.value, page.paused.value, platform.navigation.opened]).toEqual([
      "none",
      true,
      [],
    ]);
  });
});

describe("after the app was in the background", () => {
  const minute = 60_000;

  function comeBackAfter(
    minutes: number,
    { pausedBefore = false, loggedIn = true, inExercises = false } = {},
  ) {
    const { page, platform, clock } = openLesson({ lesson: { exercises: async () => null } });
    let startedAgain = false;
    handleAppEvents(page, () => {
      startedAgain = true;
    });
    page.startLesson();
    if (pausedBefore) page.togglePause();
    if (inExercises) page.openExercises();
    platform.appEvents.raise("pause");
    const isSilent = page.paused.value;
    clock.advance(minutes * minute);
    if (!loggedIn) platform.session.clear();
    platform.appEvents.raise("resume");
    return {
      isSilent,
      startedAgain,
      goesOn: !page.paused.value,
      hiddenSince: platform.store.get("SpanishtimeClosed"),
    };
  }

  test("on a computer, only exercises pause in the background, and the session never times out", () => {
    buildFeatures.pausesInBackground = false;
    onTestFinished(() => {
      buildFeatures.pausesInBackground = true;
    });
    expect(comeBackAfter(61)).toMatchObject({ isSilent: false, startedAgain: false, goesOn: true });
    expect(comeBackAfter(61, { inExercises: true })).toMatchObject({ isSilent: true, goesOn: true });
  });

  test.each([
    ["a lesson goes on", comeBackAfter(59), { startedAgain: false, goesOn: true }],
    ["the learner's own pause stays", comeBackAfter(1, { pausedBefore: true }), { goesOn: false }],
    ["for over an hour, the app starts again", comeBackAfter(61), { startedAgain: true, goesOn: false }],
    ["without a learner, it starts again", comeBackAfter(1, { loggedIn: false }), { startedAgain: true }],
  ])("%s", (_, found, expected) => {
    expect(found).toMatchObject({ isSilent: true, hiddenSince: null, ...expected });
  });
});

test("at the end of a lesson, the next one on the learning path is downloaded for times without a connection", () => {
  const { page, platform, learner, hear } = openLesson({ lesson: { steps: [item(0, { slow: undefined })] } });
  platform.session.set("menuType", "guidedSection");
  learner.storedTexts.set("recommendPath2020", "block12|vocab3");
  page.startLesson();
  expect(platform.device.downloadedLessons).toEqual(["block12"]);
  hear();
  expect(platform.device.downloadedLessons).toEqual(["block12", "vocab3"]);
});

test("recommends the exercises until all with multiple choice are done, then the next lesson", () => {
  const { page, platform, learner } = openLesson({ lesson: { module: "vocab", exerciseGroup: "Vocab" } });
  platform.session.set("menuType", "guidedSection");
  learner.storedTexts.set("recommendPath2020", "vocab12|vocab13");
  const result = {
    score: 8,
    maxScore: 10,
    errors: 0,
    missed: [],
    lostPointsToTime: false,
    isRevision: false,
  };
  expect(page.areExercisesDue).toBe(false);
  for (const slot of multipleChoiceScoreSlotsOfGroup("Vocab")) {
    expect(page.recommendedNext).toBe("exercises");
    page.endExercise();
    expect(page.areExercisesDue).toBe(true);
    gradeAndSaveResult(learner, page.lesson, { ...result, slot });
  }
  expect([page.recommendedNext, page.areExercisesDue]).toEqual(["next", false]);
  expect(learner.storedTexts.get("placeSTORE")).toBe("vocab12");
});

test.each([
  [13, "0", "", "exercises"],
  [13, "80|0|0|0", "", "next"],
  [14, "0", "", "next"],
  [13, "0", "block12|block13|vocab3", "exercises"],
  [13, "0", "block12|vocab3", "next"],
])(
  "with the category's exercises on page %i, the scores %s there, and the plan '%s', recommends %s after lesson 12",
  (exercisePage, best, teacherPath, recommendedNext) => {
    const storedTexts = { scoreSTOREblock: `${"0:".repeat(exercisePage - 1)}${best}`, teacherPath };
    const { page } = openLesson({ lesson: { exercisePage }, storedTexts, menu: "guidedSection" });
    expect(page.recommendedNext).toBe(recommendedNext);
  },
);

test.each([
  ["Indi", true],
  ["Key", false],
] as const)(
  "in the verb lessons '%s', a good written exercise raises an easier one: %s",
  (exerciseGroup, raisesEasier) => {
    // Only individual verbs have the exercise whose best score is missing here.
    const { page, learner } = openLesson({
      lesson: { module: "verb", lessonNumber: 1, exerciseGroup },
      storedTexts: { scoreSTOREverb: "100|100|0|0" },
    });
    const result = { slot: 4, score: 8, maxScore: 10, errors: 0, missed: [] } as unknown as ExerciseResult;
    expect(gradeAndSaveResult(learner, page.lesson, result).raisesEasier).toBe(raisesEasier);
  },
);
