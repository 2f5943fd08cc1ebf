import { computed } from "@preact/signals";
import { expect, it, vi } from "vitest";
import { lessonWithKey } from "../../../course/lessons.ts";
import { lessonsOfPath, recommendedPath, verbPath } from "../../../course/map/recommended-paths.ts";
import { scoreSlotsOfModule } from "../../../course/modules.ts";
import { buildSpecificFunctions } from "../../account/build-specific-functions.ts";
import { beginSession } from "../../account/session.ts";
import { buildFeatures, config } from "../../config.ts";
import { fakePlatform, waitForPromises } from "../../platform/fake-platform.ts";
import { closeOnBack } from "../../platform/navigation/back-button.ts";
import { fakeLearner } from "../../progress/learner.ts";
import { recordLessonTaken } from "../../progress/learning-path-position.ts";
import { lessonKnowledgeLevels, withKnowledgeLevel } from "../../progress/lesson-knowledge-levels.ts";
import { storedMedalTotals } from "../../progress/medal-and-star-totals.ts";
import { storedRecommendedPath } from "../../progress/stored-learning-paths.ts";
import { changeAndSend, changeStored, readStored } from "../../progress/stored-list.ts";
import { findSyncedField } from "../../progress/synced-fields.ts";
import { handleAppEvents } from "./app-event-handlers.ts";
import { HomeState } from "./home-state.ts";
import { homeTiles } from "./home-tiles.ts";
import { lessonMenus } from "./lesson-menus/lesson-menus.ts";

function openHome(options: { session?: Record<string, string>; storedTexts?: Record<string, string> } = {}) {
  const platform = fakePlatform({ screen: "home" });
  const learner = fakeLearner(platform.store);
  platform.session.set("userEmailSTORE", learner.userEmail);
  for (const [key, value] of Object.entries(options.session ?? {})) platform.session.set(key, value);
  for (const [key, value] of Object.entries(options.storedTexts ?? {})) learner.storedTexts.set(key, value);
  const home = new HomeState(platform, learner);
  home.restoreView();
  return { home, platform, learner };
}

it("starts the music when the learner taps the logo, if no menu was opened yet", () => {
  const { home, platform } = openHome();
  expect(platform.sound.music.playing).toBe(false);
  home.homeMenu();
  expect(platform.sound.music.playing).toBe(true);
});

const scrolledTo = (scrollTop: number) => ({ scrollTop, scrollHeight: 4400, clientHeight: 800 });

it.each([
  ["the tiles after a login", { wasInit: "true" }, "tiles"],
  ["the tiles", { menuType: "home" }, "tiles"],
  ["the menu that was left", { menuType: "verbSection4" }, "verbSection4"],
  ["the start view for an unknown menu", { menuType: "constructor" }, "start"],
  ["the start view if no menu was opened yet", {}, "start"],
])("shows %s", (_, session, view) => {
  expect(openHome({ session }).home.view.value).toBe(view);
});

it("restores the scroll position from which a lesson was opened", () => {
  const { home, platform, learner } = openHome({ session: { menuType: "home" } });
  home.open("vocabSection");
  home.scroll.scroller = scrolledTo(1200);
  home.opener.openLesson(lessonWithKey("vocab37"));
  platform.clock.advance(100);
  expect(platform.navigation.opened).toEqual(["vocab/37/index"]);
  expect(learner.storedTexts.get("scrollPercent")).toBe("0|0.333|0|0|0|0|0|0|0|0|0");

  const again = new HomeState(platform, learner);
  again.restoreView();
  expect(again.view.value).toBe("vocabSection");
  expect(again.scroll.menuTop(lessonMenus.vocabSection, () => 4400)).toBe(1200);
  again.open("blockSection");
  const aThirdOfHeight = 1000 * 0.333 * 0.94;
  expect(again.scroll.menuTop(lessonMenus.vocabSection, () => 1000)).toBeCloseTo(aThirdOfHeight, 0);
  expect(again.scroll.menuTop(lessonMenus.blockSection, () => 1000)).toBe(0);
});

it.each([
  ["a lesson", { menuType: "home" }, 900],
  ["a login", { wasInit: "true", menuType: "home" }, 0],
])("shows the tiles at the right scroll position after %s", (_, session, top) => {
  const { home } = openHome({ session: { menuType: "home" } });
  home.scroll.scroller = scrolledTo(900);
  home.opener.openLesson(lessonWithKey("vocab37"));
  for (const [key, value] of Object.entries(session)) home.platform.session.set(key, value);
  const again = new HomeState(home.platform, home.learner);
  again.restoreView();
  expect(again.scroll.tilesTop).toBe(top);
});

it("forgets the scroll position after a lesson that the search found in another menu", () => {
  const { home, platform, learner } = openHome({ session: { menuType: "vocabSection" } });
  home.scroll.scroller = scrolledTo(1200);
  home.opener.openLesson(lessonWithKey("vocab37"));
  const back = new HomeState(platform, learner);
  back.restoreView();
  back.openSearch();
  platform.session.set("menuType", "blockSection");
  const again = new HomeState(platform, learner);
  again.restoreView();
  expect(again.scroll.menuTop(again.menu!, () => 1000)).toBe(0);
});

it("goes back from a verb menu to the verb tiles, then to all tiles", () => {
  const { home } = openHome({ session: { menuType: "verbSection4" } });
  home.goBack();
  expect(home.view.value).toBe("verbs");
  home.goBack();
  expect(home.view.value).toBe("tiles");
  home.open("guidedSection");
  home.goBack();
  expect(home.view.value).toBe("tiles");
});

it.each([
  ["computer", ["/common/transition.mp3"]],
  ["phone", []],
] as const)("on a %s, opens the verb tiles with the sounds %j", (deviceKind, sounds) => {
  const { home, platform } = openHome();
  const { deviceKind: before } = config;
  config.deviceKind = deviceKind;
  home.verbMenu();
  config.deviceKind = before;
  expect(platform.sound.effects.played).toEqual(sounds);
});

it("on Back, closes a panel first, then the menu, and leaves the app from the tiles", () => {
  const { home, platform } = openHome({ session: { menuType: "vocabSection" } });
  handleAppEvents(home);
  const press = () => platform.appEvents.raise("backbutton");
  const gone = closeOnBack(() => gone());
  press();
  expect([home.view.value, platform.appEvents.left]).toEqual(["vocabSection", false]);
  press();
  expect([home.view.value, platform.appEvents.left]).toEqual(["tiles", false]);
  press();
  expect(platform.appEvents.left).toBe(true);
});

it("opens no lesson if the learner goes back while the app checks whether it is available offline", async () => {
  const { home, platform } = openHome({ session: { menuType: "vocabSection", offlineSession: "true" } });
  let finishCheck = (_: boolean) => {};
  const checkedPage = new Promise<boolean>((done) => {
    finishCheck = done;
  });
  vi.spyOn(buildSpecificFunctions, "checkPageIsAvailable").mockReturnValueOnce(checkedPage);
  buildFeatures.canDownloadLessons = true;
  home.opener.openLesson(lessonWithKey("vocab37"));
  platform.clock.advance(100);
  buildFeatures.canDownloadLessons = false;
  home.homeMenu();
  finishCheck(true);
  await checkedPage;
  await Promise.resolve();
  expect(platform.navigation.opened).toEqual([]);
});

it("clears a lesson's knowledge level if the same one is chosen again", () => {
  const { home, learner } = openHome();
  home.progress.changeKnowledgeLevel(lessonWithKey("verb3"), 3);
  expect(learner.sent.at(-1)).toEqual(["verbStars", "0:0:3"]);
  expect(learner.storedTexts.get("starGoalSTORE")).toContain(":Key:3:100:3:");
  home.progress.changeKnowledgeLevel(lessonWithKey("verb3"), 3);
  expect(learner.sent.at(-1)).toEqual(["verbStars", "0:0:0"]);
  // Another window stores the level meanwhile, and this one still shows no stars.
  changeStored(learner, lessonKnowledgeLevels("verb"), (levels) => withKnowledgeLevel(levels, 3, 2));
  home.progress.changeKnowledgeLevel(lessonWithKey("verb3"), 2);
  expect(learner.storedTexts.get("starSTOREverb")).toBe("0:0:2");
});

it("stores both paths of the current course version, and announces new conversations", () => {
  const fresh = openHome();
  const path = fresh.learner.storedTexts.get("recommendPath2020")!.split("|");
  expect(path).toEqual(lessonsOfPath(recommendedPath));
  expect(fresh.learner.storedTexts.get("recommendVerb2020")!.split("|")).toEqual(lessonsOfPath(verbPath));
  expect(fresh.home.paths.notice.value).toBeNull();

  for (const [added, notice] of [
    ["convo67", "new lessons"],
    ["vocab16", null],
  ]) {
    const before = path.filter((lesson) => lesson !== added).join("|");
    const storedTexts = {
      recommendPath2020: before,
      recommendVerb2020: "verb1",
      scoreSTOREvocab: "0|0|0|0",
    };
    const { home, learner } = openHome({ storedTexts });
    expect(learner.storedTexts.get("recommendPath2020")).toBe(path.join("|"));
    expect(learner.storedTexts.get("recommendVerb2020")).toBe(lessonsOfPath(verbPath).join("|"));
    expect(home.paths.notice.value).toBe(notice);
    expect([...home.paths.progressOn("guidedSection")!.taken]).toEqual(["vocab1"]);
  }
});

it("shows a teacher's plan until the learner chooses otherwise", () => {
  const storedTexts = { teacherSTORE: "Plan for the spring|!w1" };
  const { home, platform, learner } = openHome({ storedTexts });
  expect(home.paths.showsTeacherPlan).toBe(true);
  expect(home.paths.progressOn("guidedSection")).toMatchObject({ next: "block1", hasBegun: false });
  expect(learner.storedTexts.get("teacherPath")).toBe("block1");
  home.paths.choosePath("tavlo");
  expect(home.paths.showsTeacherPlan).toBe(false);
  expect(home.paths.progressOn("guidedSection")).toMatchObject({ next: "vocab1" });
  expect(learner.storedTexts.get("teacherPath")).toBeNull();
  const again = new HomeState(platform, learner);
  again.restoreView();
  expect(again.paths.showsTeacherPlan).toBe(false);
  again.paths.choosePath("teach");
  expect(learner.storedTexts.get("tOverwrite")).toBeNull();
  expect(again.paths.progressOn("guidedSection")).toMatchObject({ next: "block1" });
  // The teacher changes the plan while the home screen is open.
  learner.storedTexts.set("teacherSTORE", "Plan for the summer|!w2");
  again.paths.loadTeacherPlan();
  expect(again.paths.progressOn("guidedSection")).toMatchObject({ next: "block2" });
});

it("changes a setting for one module, but music for all", () => {
  const { home, learner } = openHome({
    storedTexts: { playbackSTOREblock: "slowFirst", intervalSTOREvocab: "0" },
  });
  home.open("blockSection");
  home.openSettings(home.menu!);
  home.settings.change("interval", "7");
  expect(learner.sent).toEqual([["blockOptions", "on:slowFirst:7:both"]]);
  home.open("vocabSection");
  home.openSettings(home.menu!);
  expect(home.settings.moduleSettings.value).toMatchObject({ playback: "fastFirst", interval: "4" });

  home.settings.change("music", "off");
  expect(learner.sent.slice(1)).toEqual([
    ["blockOptions", "off:slowFirst:7:both"],
    ["vocabOptions", "off:fastFirst:4:both"],
    ["convoOptions", "off:fastFirst:4:both"],
    ["verbOptions", "off:fastFirst:4:both"],
  ]);
  expect(learner.storedTexts.get("intervalSTOREblock")).toBe("7");
  expect([home.music.isOn.value, learner.storedTexts.get("musicSTOREprogram")]).toEqual([false, "OFF"]);

  home.music.toggle();
  home.openSettings();
  expect(home.settings.moduleSettings.value).toMatchObject({ music: "on", interval: "4" });
});

it.each([
  ["continues after an hour in the background", 3_600_000, []],
  ["returns to the login after more than an hour in the background", 3_600_001, ["index"]],
])("%s", async (_, absence, opened) => {
  const { home, platform } = openHome({ session: { menuType: "home" } });
  handleAppEvents(home);
  platform.appEvents.raise("pause");
  expect(platform.sound.music.playing).toBe(false);
  platform.sound.music.position = 12;
  platform.clock.advance(absence);
  platform.appEvents.raise("resume");
  platform.clock.advance(100);
  await platform.credentials.settled();
  await Promise.resolve();
  expect(platform.navigation.opened).toEqual(opened);
  expect(platform.sound.music.playing).toBe(opened.length === 0);
  expect(platform.sound.music.position).toBe(opened.length === 0 ? 12 : 0);
});

it("shows progress from another window when the learner comes back", () => {
  const { home, platform, learner } = openHome();
  handleAppEvents(home);
  const known = () => [
    home.progress.knowledgeLevelOf(lessonWithKey("vocab2")),
    home.paths.progressOn("guidedSection")?.taken.size,
  ];
  expect(known()).toEqual([0, 0]);
  changeAndSend(learner, lessonKnowledgeLevels("vocab"), (levels) => withKnowledgeLevel(levels, 2, 4));
  recordLessonTaken(learner, { module: "vocab", lesson: 1 }, storedRecommendedPath);
  platform.appEvents.raise("resume");
  expect(known()).toEqual([4, 1]);
});

it("opens the progress screen with medals that another window has won meanwhile", () => {
  const { home, learner } = openHome();
  learner.storedTexts.set("scoreSTOREconvo", "100|70|0|0");
  homeTiles.find(({ id }) => id === "userSectionB")!.open(home);
  expect(readStored(learner, storedMedalTotals).Convo).toMatchObject({ bronze: 2, perfect: 1 });
});

const syncedByLogin = { metAccountAt: String(fakePlatform().clock.now()) };

it.each<[string, session: Record<string, string>, Record<string, string>, minutesOpen: number]>([
  ["when the server can be reached again", syncedByLogin, { wasOfflineSTORE: "true" }, 0],
  ["when the learner comes back after ten minutes", syncedByLogin, {}, 10],
  ["when the clock was set back meanwhile", syncedByLogin, {}, -10],
  ["after a login on a lesson page", {}, {}, 0],
])("loads progress from other devices %s", async (_, session, storedTexts, minutesOpen) => {
  const { home, platform, learner } = openHome({
    session,
    storedTexts: { starSTOREvocab: "3", ...storedTexts },
  });
  beginSession(platform, { userEmail: learner.userEmail, scrambledPassword: "x" });
  const record = Array<string>(28).fill("");
  record[findSyncedField("vocabStars")!.position] = `0:4${":0".repeat(250)}`;
  record[findSyncedField("vocabScores")!.position] = scoreSlotsOfModule("vocab")
    .map(() => 100)
    .join("|");
  record[findSyncedField("vocabOptions")!.position] = "off:fastFirst:4:both";
  platform.requests.respond = () => record.join(",");
  const percentage = computed(() => home.progress.averageScoreOf(lessonWithKey("vocab1")));
  const known = () => [
    home.progress.knowledgeLevelOf(lessonWithKey("vocab2")),
    home.progress.starTotals.value.Vocab.sum,
    percentage.value,
    home.paths.progressOn("guidedSection")?.next,
    home.music.isOn.value,
  ];
  expect(known()).toEqual([0, 3, 0, "vocab1", true]);
  handleAppEvents(home);
  platform.clock.advance(minutesOpen * 60_000);
  platform.appEvents.raise("resume");
  await expect.poll(known).toEqual([4, 7, 100, "vocab2", false]);
});

it("loads progress from other devices when the connection returns shortly after the learner", async () => {
  const { home, platform, learner } = openHome({ session: syncedByLogin });
  beginSession(platform, { userEmail: learner.userEmail, scrambledPassword: "x" });
  handleAppEvents(home);
  platform.clock.advance(10 * 60_000);
  platform.device.online = false;
  platform.requests.respond = () => ({ kind: "unsendable" });
  platform.appEvents.raise("resume");
  await expect.poll(() => platform.requests.sent.length).toBe(1);
  await waitForPromises();
  platform.clock.advance(2000);
  platform.device.online = true;
  platform.appEvents.raise("online");
  await expect.poll(() => platform.requests.sent.length, { timeout: 2000 }).toBe(2);
});

it("asks for the new password after it was changed on another device", async () => {
  const { home, platform, learner } = openHome({ storedTexts: { wasOfflineSTORE: "true" } });
  beginSession(platform, { userEmail: learner.userEmail, scrambledPassword: "old" });
  platform.requests.respond = (_, { email }) => (email === learner.userEmail ? "false" : "7".repeat(501));
  handleAppEvents(home);
  await expect.poll(() => home.opener.isLeaving.value).toBe(true);
  platform.clock.advance(100);
  await expect.poll(() => platform.navigation.opened).toEqual(["index"]);
});
