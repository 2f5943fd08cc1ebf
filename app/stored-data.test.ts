// Every new version must be able to read what older versions have stored on devices. Renaming a key would log
// learners out or lose their progress.

import { expect, test } from "vitest";
import { continueSession } from "./account/logged-in-learner.ts";
import {
  hasOfflineProfile,
  passwordFitsOfflineProfile,
  rememberedAccount,
  staysLoggedIn,
} from "./account/remembered-login.ts";
import { accountInSession } from "./account/session.ts";
import { hidesOfflineNotice, wasUsedOffline } from "./account/sync/offline-state.ts";
import { fakePlatform } from "./platform/fake-platform.ts";
import { fakeStore } from "./platform/storage/text-store.ts";
import { activityCalendar } from "./progress/activity-calendar.ts";
import { flashCards } from "./progress/flash-cards.ts";
import { languagePracticeScores } from "./progress/language-practice-scores.ts";
import { lastMenu, menuOfSavedPage } from "./progress/last-menu.ts";
import { updateLearningPathChoice } from "./progress/learning-path-choice.ts";
import { pathPositions } from "./progress/learning-path-position.ts";
import { lessonKnowledgeLevels } from "./progress/lesson-knowledge-levels.ts";
import { readModuleSettings } from "./progress/module-settings.ts";
import { isSoundCompleted, pronunciationProgress } from "./progress/pronunciation-progress.ts";
import { menuScrollFractions, resumePositions, savedPageAddress } from "./progress/resume-state.ts";
import { moduleScores } from "./progress/scores.ts";
import { seenIntroTips } from "./progress/seen-intro-tips.ts";
import {
  storedRecommendedPath,
  storedTeachersPath,
  storedVerbPath,
} from "./progress/stored-learning-paths.ts";
import { readStored } from "./progress/stored-list.ts";
import { HomeState } from "./screens/home/home-state.ts";

const ana = { userEmail: "Ana@example.org", scrambledPassword: "GektlyhA" };

async function deviceOfToday(ofLearner: Record<string, string>) {
  const platform = {
    ...fakePlatform({ screen: "home" }),
    store: fakeStore({
      STAYLOGGEDIN: "true",
      userEmailSTORE: "Ana@example.org",
      "SPAna@example.orgactivationSTORE": "activated",
      menuTavloPos2: "310",
      SPeS_4: "120",
      ...Object.fromEntries(
        Object.entries(ofLearner).map(([key, text]) => [`SPAna@example.org${key}`, text]),
      ),
    }),
    session: fakeStore({
      LOGGEDIN: "User logged in",
      userEmailSTORE: "Ana@example.org",
      menuType: "vocabSection",
    }),
  };
  platform.credentials.set("device", "passwordSTORE", "GektlyhA");
  platform.credentials.set("session", "passwordSTORE", "GektlyhA");
  platform.credentials.setHash("SPAna@example.orgpasswordSTORE", "GektlyhA");
  return { platform, learner: continueSession(platform)! };
}

test("learners stay logged in, also after a restart and without a connection", async () => {
  const { platform } = await deviceOfToday({});
  expect([staysLoggedIn(platform), accountInSession(platform), rememberedAccount(platform)]).toEqual([
    true,
    ana,
    ana,
  ]);
  expect([hasOfflineProfile(platform, ana), await passwordFitsOfflineProfile(platform, ana)]).toEqual([
    true,
    true,
  ]);
});

test("a learner's progress can be read", async () => {
  const { learner } = await deviceOfToday({
    scoreSTOREblock: "0:90|80|0",
    scoreSTOREvocab: "70|0|0|0",
    scoreSTOREconvo: "60|50",
    scoreSTOREverb: "40|0|0|0",
    starSTOREblock: "0:4",
    starSTOREvocab: "3",
    starSTOREconvo: "2",
    starSTOREverb: "1",
    starSTOREpronun: "0:1:0",
    cardsSTORE: "12|3|a:4|1|c|2",
    goalsSTORE: "1May2027:1:0:0:0:0:1",
    extraScoresSTORE: "7:0:0:0:0:0:0:0:0:0:0:0:0:0:0:600:3|12:1:500000",
    placeSTORE: "vocab12:verb3:block2",
    slideInfo: "1:0:1",
    leftOff: "o12|5",
  });
  const scoresOf = (["block", "vocab", "convo", "verb"] as const).map((module) =>
    readStored(learner, moduleScores(module)).flat().find(Boolean),
  );
  const starsOf = (["block", "vocab", "convo", "verb"] as const).map((module) =>
    readStored(learner, lessonKnowledgeLevels(module)).find(Boolean),
  );
  expect([scoresOf, starsOf]).toEqual([
    [90, 70, 60, 40],
    [4, 3, 2, 1],
  ]);
  expect(isSoundCompleted(readStored(learner, pronunciationProgress), 1)).toBe(true);
  expect(readStored(learner, flashCards)).toHaveLength(2);
  expect(readStored(learner, activityCalendar)).toMatchObject([{ key: "1May2027", courseUsed: true }]);
  expect(readStored(learner, languagePracticeScores)).toMatchObject({ readingSeconds: 600, storyMode: 1 });
  expect(readStored(learner, pathPositions)).toEqual(["vocab12", "verb3", "block2"]);
  expect(readStored(learner, seenIntroTips).filter(Boolean)).toHaveLength(2);
  expect(readStored(learner, resumePositions)).toEqual([{ module: "block", lesson: 12, item: 5 }]);
});

test("settings, scroll positions and learning paths can be read", async () => {
  const { platform, learner } = await deviceOfToday({
    musicSTOREblock: "off",
    playbackSTOREblock: "slowOnly",
    intervalSTOREblock: "7",
    textSTOREblock: "english",
    filterSTORE: "3star",
    offlineCheckSTORE: "true",
    wasOfflineSTORE: "true",
    saved: "convo/12/index.html",
    savedMenu: "guidedSection",
    scrollPercent: "0.5|0|0|0|0|0|0|0|0|0|0",
    teacherSTORE: "Plan for the summer|!w2|!b1",
    teacherPath: "block2|vocab1",
    recommendPath2020: "vocab1|block1",
    recommendVerb2020: "verb3",
  });
  expect(readModuleSettings(learner, "block")).toEqual({
    music: "off",
    playback: "slowOnly",
    interval: "7",
    text: "english",
  });
  expect([hidesOfflineNotice(learner.storedTexts), wasUsedOffline(learner.storedTexts)]).toEqual([
    true,
    true,
  ]);
  expect([savedPageAddress(learner), menuOfSavedPage(learner), lastMenu(platform)]).toEqual([
    "convo/12/index.html",
    "guidedSection",
    "vocabSection",
  ]);
  expect(readStored(learner, menuScrollFractions)[0]).toBe(0.5);
  expect(
    [storedTeachersPath, storedRecommendedPath, storedVerbPath].map((path) => readStored(learner, path)),
  ).toEqual([["block2", "vocab1"], ["vocab1", "block1"], ["verb3"]]);

  const home = new HomeState(platform, learner);
  expect([home.filter.choice.value, home.scroll.tilesTop, home.scroll.rowScrollLeft(4)]).toEqual([
    "3star",
    310,
    120,
  ]);
  expect(updateLearningPathChoice(learner)).toBe("teach");
  learner.storedTexts.set("tOverwrite", "true");
  learner.storedTexts.set("filterSTORE2", "tavlo");
  expect(updateLearningPathChoice(learner)).toBe("tavlo");
});
