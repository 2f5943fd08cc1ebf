/*
 * Runs the search screen against a fake platform whose files form a tiny search index, while the
 * lesson titles come from the real course. Each test gets a new platform and screen, submits text
 * and reads the screen's signals, mostly as lesson keys. Later tests cover scrolling and the
 * opening of a lesson, with a fake clock, navigation and session store. Expected keys therefore
 * depend on both the course menus and the small index below.
 */
import { beforeEach, describe, expect, it, vi } from "vitest";
import { lessons } from "../../../course/lessons.ts";
import { buildSpecificFunctions } from "../../account/build-specific-functions.ts";
import { buildFeatures } from "../../config.ts";
import { fakePlatform, waitForPromises } from "../../platform/fake-platform.ts";
import { groupedLessons } from "./grouped-lessons.ts";
import { SearchScreen } from "./search-screen.ts";

/** Makes a list of the search index in which only one lesson has a text. */
const entry = (lesson: number, text: string) => [...Array<string>(lesson - 1).fill(""), text];

/**
 * A text's place in its list is its lesson number. `entry(17, …)` puts 16 empty texts before its
 * own, and `entry(8, " ")` fills eight places, so "mi perro duerme" belongs to block9. The blanks
 * around the texts let a query match at the edges of words.
 */
const files = {
  "/search/scripts/Spanish/block.json": { spBlockBlue: [...entry(8, " "), " mi perro duerme "] },
  "/search/scripts/Spanish/vocab.json": {
    spVocabRed: entry(17, " Las mascotas Pets El gato Cat "),
    spVocabBlue: entry(87, " el perro corre "),
  },
  "/search/scripts/Spanish/verb.json": {
    spVerbRed: entry(169, " yo había ellos habían I had "),
    spVerbBlue: entry(40, " un perro lindo "),
  },
  "/search/scripts/Spanish/convo.json": {
    spConvo: [" tiene perro ", " perros si "],
    spConvoTitles: entry(70, " ¿Cómo estuvo tu viaje? "),
  },
  "/search/scripts/Spanish/keywords.json": {
    grammar: [["(?:i|you) was \\w+ing", "block73"]],
    untaught: "la lavadora,washing machine",
    lessons: {
      vocab17: { called: "", taught: "los gatos,puppies", also: "" },
      vocab31: { called: "", taught: "phone", also: "" },
      verb99: { called: "", taught: "spoken", also: "hablando" },
    },
  },
};

let platform: ReturnType<typeof fakePlatform>;
let screen: SearchScreen;

// The files go in before the screen is made, so that they are there even for a load that starts
// with the screen.
beforeEach(() => {
  platform = fakePlatform();
  Object.assign(platform.requests.files, files);
  screen = new SearchScreen(platform);
});

/**
 * Gives the keys of the listed lessons in the order shown. For the other kind of outcome it gives
 * the kind itself, which is why some rows below expect "loose matches".
 */
const titlesFound = () => {
  const shown = screen.shown.value;
  if (shown.kind !== "lessons") return shown.kind;
  const rows = shown.groups.flatMap((group) => group.rows);
  return rows.flatMap(({ items }) => items.map(({ lesson }) => lesson.key)).join(" ");
};

/**
 * Gives conversations first, then other lessons, each as one string of keys; an empty string means
 * no hits.
 */
const contentsFound = () => {
  const shown = screen.shown.value;
  if (shown.kind !== "loose matches") return shown.kind;
  const keys = (hits: "conversations" | "otherLessons") =>
    shown.found[hits].map(({ lesson }) => lesson.key).join(" ");
  return [keys("conversations"), keys("otherLessons")];
};

// Sorting removes the difference between menu order and course order. A lesson that is missing
// from the menus or listed twice still makes the arrays differ.
it("lists every lesson of the course once", () => {
  const listed = groupedLessons.flatMap(({ rows }) =>
    rows.flatMap(({ items }) => items.map(({ lesson }) => lesson.key)),
  );
  expect(listed.sort()).toEqual(lessons.map(({ key }) => key).sort());
});

describe("a search", () => {
  // The whole list is compared, so one lesson too many also fails. In the first two rows, block8
  // is the exercise page: it isn't found by its own text, but stays because block4 in its row was
  // found.
  it.each([
    ["a title with the exercises of its category", "porque, por eso", "block4 block8"],
    ["the same without the comma", "porque por eso", "block4 block8"],
    ["a taught word without its accents", "habian", "verb169"],
    ["accents that are separate characters", "habían".normalize("NFD"), "verb169"],
    ["the beginning of a word", "mascot", "vocab17"],
    ["a word after which the keyboard added a space", "Puppies ", "vocab17"],
    ["words behind an opening mark", "como estuvo", "convo70"],
    ["an infinitive", "comer", "verb42"],
    ["nothing for a number that is in no title", "777", "loose matches"],
    ["nothing for punctuation", "?!", "loose matches"],
  ])("finds %s", async (_, typed, found) => {
    await screen.submit(typed);
    expect(titlesFound()).toBe(found);
  });

  // Only the first key counts here. For "phone", a match among the taught words rates 1 + 9 - 4 =
  // 6, while a match of the whole name rates up to 10, so convo4 can pass vocab31.
  it.each([
    ["the lesson of that name", "conditional", "block77"],
    ["the lesson that teaches exactly this word", "gatos", "vocab17"],
    ["a name without its beginning", "restaurant", "vocab41"],
    ["a whole word", "ir", "verb10"],
    ["a lesson of that name before one that teaches the word", "phone", "convo4"],
    ["a title in the singular for a plural", "neighbors", "convo43"],
  ])("shows first %s", async (_, typed, first) => {
    await screen.submit(typed);
    expect(titlesFound().split(" ")[0]).toBe(first);
  });

  // The phrases must match exactly and in order, but the lesson in the third column only has to be
  // somewhere in the result. "Past imperfect" is not a typed word: it is the caption of block73,
  // which the grammar pattern in the index finds.
  it.each<[typed: string, searchedPhrases: string[], first: string]>([
    ["How do I say good moring?", ["good", "Morning"], "convo41"],
    ["restaraunt", ["Restaurant"], "vocab41"],
    ["when to use aquel", ["aquel"], "block46"],
    ["habian xyzzy puppies", ["habian", "puppies"], "vocab17"],
    ["ablando", ["hablando"], "verb99"],
    ["pup pies", ["puppies"], "vocab17"],
    ["rent a car", ["Renting a car"], "convo25"],
    ["I was xyzzying", ["Past imperfect"], "block73"],
    ["something about puppies", ["puppies"], "vocab17"],
    ["no puppies", ["puppies"], "vocab17"],
  ])("finds the words that are meant by %s", async (typed, searchedPhrases, first) => {
    await screen.submit(typed);
    const lessons = expect.arrayContaining([first]);
    expect(screen.shown.value).toMatchObject({ fuzzyResult: { searchedPhrases, lessons } });
  });

  // The phrase stands in the `untaught` list of the index, and no grammar pattern matches it, so
  // the null of the fuzzy search is passed on unchanged.
  it("guesses nothing for words that only the dictionary knows", async () => {
    await screen.submit("Washing Machine");
    expect(screen.shown.value).toMatchObject({ kind: "loose matches", fuzzyResult: null });
  });

  // "Perro" also finds the beginning of "perros" and so lists convo2, while the plural can't match
  // "tiene perro" in convo1. The other lessons follow the order of the menus: blocks, vocabulary,
  // verbs.
  it.each([
    ["Perro", ["convo1 convo2", "block9 vocab87 verb40"]],
    ["perro duerme", ["", "block9"]],
    ["¡perros!", ["convo2", ""]],
  ])("finds lessons that contain %s, but don't teach it", async (typed, found) => {
    await screen.submit(typed);
    expect(contentsFound()).toEqual(found);
  });

  // The same text is submitted twice on purpose: a repeated search must also hide the revealed
  // list again.
  it("resets the results with each search, and shows all lessons for an empty text", async () => {
    await screen.submit("perro");
    screen.reveal("otherLessons");
    expect(screen.shown.value).toMatchObject({ revealed: ["otherLessons"] });
    await screen.submit("perro");
    expect(screen.shown.value).toMatchObject({ revealed: [] });
    await screen.submit("mascotas");
    expect(screen.openGroups.value).toEqual(["Vocabulary"]);
    await screen.submit(" ");
    expect(screen.openGroups.value).toEqual([]);
    expect(screen.shown.value).toMatchObject({ groups: groupedLessons });
  });

  // The text has 160,000 characters, and its many repeats must end up as a single searched phrase.
  it("searches only for the beginning of a long pasted text", async () => {
    await screen.submit("puppies ".repeat(20_000));
    expect(screen.shown.value).toMatchObject({ fuzzyResult: { searchedPhrases: ["puppies"] } });
  });

  it("finds sentences once the connection is back", async () => {
    // Without files, this new screen can't load its index.
    platform.requests.files = {};
    screen = new SearchScreen(platform);
    await new Promise(setImmediate);
    platform.requests.files = files;
    // The result of this first search isn't checked. Only the second one, after pending promises
    // have had their turn, must find the sentences.
    await screen.submit("perro");
    await new Promise(setImmediate);
    await screen.submit("perro");
    expect(contentsFound()).toEqual(["convo1 convo2", "block9 vocab87 verb40"]);
  });

  it.each([
    ["greetings", true],
    ["", false],
  ])("for %j waits until the index has loaded: %s", async (typed, waits) => {
    // Not awaited yet, because the waiting state can only be seen while the search is still
    // running. Empty text needs no index and must not wait.
    const search = screen.submit(typed);
    expect(screen.isWaitingForIndex.value).toBe(waits);
    await search;
    expect(screen.isWaitingForIndex.value).toBe(false);
  });

  it("still finds titles when the index can't be loaded", async () => {
    // This platform has no index files, so "greetings" can only come from the captions in the
    // menus.
    screen = new SearchScreen(fakePlatform());
    await screen.submit("greetings");
    expect(titlesFound()).toBe("vocab2");
    await screen.submit("zzz");
    expect(screen.shown.value).toMatchObject({
      fuzzyResult: null,
      found: { conversations: [], otherLessons: [] },
    });
  });
});

// Opening the second group at 900 stores that position, and closing it at 2000 goes back there.
// The 40 from the first group must not be used, and that group stays open.
it("scrolls back to where a group was last opened when one is closed", () => {
  const scroller = { scrollTop: 40 };
  screen.scroller = scroller;
  const [blocks, vocabulary] = groupedLessons;
  screen.toggleGroup(blocks!);
  scroller.scrollTop = 900;
  screen.toggleGroup(vocabulary!);
  scroller.scrollTop = 2000;
  screen.toggleGroup(vocabulary!);
  expect([scroller.scrollTop, screen.openGroups.value]).toEqual([900, ["Building Blocks"]]);
});

const itemOf = (key: string) =>
  groupedLessons
    .flatMap(({ rows }) => rows.flatMap((row) => row.items))
    .find(({ lesson }) => lesson.key === key)!;

it.each([
  ["block8", "blockSection", "block/8/index"],
  ["verb40", "verbSection1", "verb/40/index"],
  ["verb167", "verbSection2", "verb/167/index"],
  ["verb120", "verbSection4", "verb/120/index"],
  ["verb204", "verbSection5", "verb/204/index"],
  ["convo70", "convoSection", "convo/70/index"],
])("opens %s in place of the search, and stores the menu to return to", (key, menu, address) => {
  // `isLeaving` is read before the clock moves, so `openLesson` has to set it at once and not in a
  // timer.
  screen.openLesson(itemOf(key));
  expect(screen.isLeaving.value).toBe(true);
  platform.clock.advance(100);
  expect(platform.navigation.opened).toEqual([`around: ${address}`]);
  expect(platform.session.get("menuType")).toBe(menu);
});

it("stays in the learner's menu if the lesson isn't available offline", async () => {
  platform.session.set("menuType", "guidedSection");
  platform.session.set("offlineSession", "true");
  // Only the next check answers that the page is missing; later calls run the real function again.
  vi.spyOn(buildSpecificFunctions, "checkPageIsAvailable").mockResolvedValueOnce(false);
  buildFeatures.canDownloadLessons = true;
  screen.openLesson(itemOf("convo70"));
  platform.clock.advance(100);
  // The flag sits in an object that other tests share, so it is switched back here.
  buildFeatures.canDownloadLessons = false;
  // The answer of the check arrives in a promise, so the menu and `isLeaving` are read only after
  // it has settled.
  await waitForPromises();
  expect([platform.session.get("menuType"), screen.isLeaving.value]).toEqual(["guidedSection", false]);
});
