import { expect, it } from "vitest";
import { itemForTests } from "../../../course/item-for-tests.ts";
import { fakePlatform, waitForPromises } from "../../platform/fake-platform.ts";
import { fakeLearner } from "../../progress/learner.ts";
import { readStored } from "../../progress/stored-list.ts";
import type { PageParameters } from "../../screen-addresses.ts";
import { SecondaryScreenContext } from "../secondary-screen-startup.tsx";
import { storedChosenLessons } from "./flash-card-options.ts";
import { FlashScreen } from "./flash-screen.ts";

const lesson = { items: [itemForTests("El pan", "Bread"), itemForTests("La sopa", "Soup")] };

async function openScreen(
  cardsSTORE: string,
  options: Record<string, string> = {},
  parameters: PageParameters = {},
) {
  const platform = fakePlatform({ screen: "flash" }, parameters);
  platform.random = () => 0.99;
  platform.requests.files["/vocab/16/content.json"] = lesson;
  platform.requests.files["/block/10/content.json"] = lesson;
  const learner = fakeLearner(platform.store);
  for (const [key, value] of Object.entries({ flashInstruct: "ON", ...options, cardsSTORE })) {
    learner.storedTexts.set(key, value);
  }
  const screen = new FlashScreen(new SecondaryScreenContext(platform, learner));
  await waitForPromises();
  return { screen, platform, learner };
}

const english = ({ shown }: FlashScreen) => shown.value?.sides.english.text;

it("shows a card more or less often, removes it with its last copy, and sends each change", async () => {
  const { screen, platform, learner } = await openScreen("16|1|c|2:99|1|a");
  const answer = async (act: () => void) => {
    act();
    // A second answer to the same card has no effect.
    act();
    platform.clock.advance(1000);
    // An answer while the next card loads has no effect.
    act();
    await waitForPromises();
    return learner.sent.filter(([field]) => field === "cards").at(-1)![1];
  };
  expect(await answer(screen.showMore)).toBe("16|1|c|3:99|1|a");
  expect(await answer(screen.showLess)).toBe("16|1|c|2:99|1|a");
  expect(await answer(screen.showLess)).toBe("16|1|c:99|1|a");
  expect(english(screen)).toBe("Bread");
  expect(await answer(screen.showLess)).toBe("99|1|a");
  expect([screen.shown.value, screen.emptyReason.value]).toEqual([null, "unreadable"]);
});

it("keeps a card that the learner wants to see more often, although another tab has removed it", async () => {
  const { screen, learner } = await openScreen("16|1|c");
  learner.storedTexts.set("cardsSTORE", "");
  screen.showMore();
  expect([screen.notice.value, learner.storedTexts.get("cardsSTORE")]).toEqual([null, "16|1|c"]);
});

it("says that a known card comes less often, although another tab has made it come more often", async () => {
  const { screen, learner } = await openScreen("16|1|c");
  learner.storedTexts.set("cardsSTORE", "16|1|c|4");
  screen.showLess();
  expect([screen.notice.value, screen.copies.value, screen.deck.value.length]).toEqual(["shown less", 3, 1]);
});

it("keeps the next card back until the learner returns to the app", async () => {
  const { screen, platform } = await openScreen("16|1|c:16|2|c");
  platform.clock.advance(500);
  const { played } = platform.sound.speech;
  screen.showMore();
  platform.appEvents.raise("pause");
  platform.clock.advance(60_000);
  await waitForPromises();
  platform.clock.advance(500);
  expect(played).toHaveLength(1);
  platform.appEvents.raise("resume");
  await waitForPromises();
  platform.clock.advance(500);
  expect(played).toHaveLength(2);
});

it("closes the instructions when the learner deletes all cards", async () => {
  const { screen } = await openScreen("16|1|c", { flashInstruct: "" });
  screen.deleteCards("all");
  await waitForPromises();
  expect([screen.showsInstructions.value, screen.emptyReason.value]).toEqual([false, "no cards"]);
});

it("doesn't claim a change that the full device can't store", async () => {
  const { screen, platform, learner } = await openScreen("16|1|c|3:16|2|c|3");
  platform.store.set = () => false;
  for (const answer of [screen.showMore, screen.showLess, screen.removeCard]) {
    answer();
    expect([screen.notice.value, screen.copies.value]).toEqual([null, 3]);
    platform.clock.advance(1000);
    await waitForPromises();
  }
  expect(learner.sent.filter(([field]) => field === "cards")).toEqual([]);
});

it("loads a lesson once, skips cards whose lesson can't be loaded, and plays the recording with the foreign side", async () => {
  const { screen, platform } = await openScreen("99|1|a:16|9|c:16|2|c:16|1|c", { flashLang: "english" });
  const { speech } = platform.sound;
  const seen = [english(screen)];
  // Simulates a lost connection. The current lesson is still cached.
  platform.requests.files = {};
  screen.nextCard();
  await waitForPromises();
  expect([...seen, english(screen)].sort()).toEqual(["Bread", "Soup"]);
  platform.clock.advance(500);
  expect(speech.played).toEqual([]);
  screen.flipCard();
  platform.clock.advance(500);
  expect(speech.played).toEqual([screen.shown.value!.sides.recording]);
  screen.flipCard();
  expect(speech.playing).toBe(true);
  screen.nextCard();
  await waitForPromises();
  expect(speech.playing).toBe(false);
});

it("skips the cards of a lesson that doesn't load on a dead connection, however often the learner asks", async () => {
  const { screen, platform } = await openScreen("16|1|c:10|1|a:16|2|c");
  platform.requests.read = (_, timeoutMs = 30_000) =>
    new Promise((done) => platform.clock.set(() => done(null), timeoutMs));
  const seen = [];
  for (let press = 1; press <= 3; press++) {
    screen.nextCard();
    await waitForPromises();
    seen.push(english(screen));
    platform.clock.advance(3000);
    await waitForPromises();
  }
  expect(seen).toEqual(["Bread", "Bread", "Soup"]);
});

it("filters cards by module or chosen lessons, and deletes those of a module or all", async () => {
  const { screen, learner } = await openScreen("16|1|c:16|2|c:10|1|a", { flashCate: "convo" });
  expect(screen.emptyReason.value).toBe("none in category");
  screen.switchFilter();
  await waitForPromises();
  expect([screen.filter.value, screen.visibleCards.value, screen.emptyReason.value]).toEqual([
    "custom",
    3,
    null,
  ]);
  screen.panel.value = "lessons";
  screen.chooseLessons(["a10", "c16"], false);
  screen.closePanel();
  await waitForPromises();
  expect(screen.emptyReason.value).toBe("none of chosen lessons");
  expect(readStored(learner, storedChosenLessons)).toEqual([]);
  screen.chooseLessons(["a10"], true);
  expect([screen.visibleCards.value, learner.storedTexts.get("enabledCards")]).toEqual([1, "a10"]);
  screen.deleteCards("category");
  expect(learner.storedTexts.get("cardsSTORE")).toBe("10|1|a");
  screen.deleteCards("all");
  await waitForPromises();
  expect([screen.emptyReason.value, learner.sent.at(-1)]).toEqual(["no cards", ["cards", ""]]);
});

it("records a day of use, but not if the learner has no cards", async () => {
  for (const [deck, days] of [
    ["16|1|c", ["1January2027:0:0:0:0:0:1"]],
    ["", []],
  ] as const) {
    const { learner } = await openScreen(deck);
    expect(learner.sent.filter(([field]) => field === "goals").map(([, value]) => value)).toEqual(days);
  }
});

it("goes back to the screen that opened it, and opens the exercises", async () => {
  const vocabulary = await openScreen("16|1|c");
  vocabulary.screen.goBack();
  vocabulary.platform.clock.advance(100);
  vocabulary.screen.takeExercises();
  vocabulary.platform.clock.advance(100);
  expect(vocabulary.platform.navigation.opened).toEqual(["home", "vocab/0/index?flash=on"]);
  const verbs = await openScreen("16|1|c", { flashCate: "verb" }, { extra: "true" });
  verbs.screen.goBack();
  verbs.platform.clock.advance(100);
  verbs.screen.takeExercises();
  verbs.platform.clock.advance(100);
  expect(verbs.platform.navigation.opened).toEqual(["extra/index", "verb/0/index?flash=on"]);
  expect(verbs.learner.storedTexts.get("saved")).toBe("flash/index?extra=true");
});
