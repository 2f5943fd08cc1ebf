/*
 * Checks the compiled lessons of the course itself, along with their media recipes and the files
 * that cover the whole course. Most tests load a lesson by module and number and compare chosen
 * parts with literal text from the course, so an edit of those lessons can require new
 * expectations here. Others go through all lessons, and compare the addresses and numbers found
 * there with what can be made.
 */
import { expect, test } from "vitest";
import type { BlockExercisePage, BlockLessonContent, VocabLessonContent } from "../course/lesson-content.ts";
import { vocabularyLessonsWithSentences } from "../course/map/lesson-numbers.ts";
import type { ModuleKey } from "../course/modules.ts";
import { compilableLessons, lessonNumbersWithSource } from "./compilable-lessons.ts";
import { compiledLesson } from "./compiled-lessons.ts";
import { audioCourse, languagePracticeSentences } from "./course-wide-files.ts";
import { allMediaRecipes, lessonContent, mediaRecipeAt } from "./lesson-content-and-media.ts";
import { sampleSearchResults } from "./sample-searches.ts";

test("grammar lessons are numbered under the title of their category, whose exercises close it", async () => {
  const pages = [7, 8, 10, 13, 17, 25, 29, 30, 82, 86, 88].map(async (number) => {
    const content = (await lessonContent("block", number)) as BlockLessonContent;
    // Lessons without an exercise page yield empty strings, which `trim` removes: lesson 8 becomes
    // just number and title. Lesson 7 adds the page, 8, and that page's category.
    const { page = "", category = "" } = typeof content.exercises === "object" ? content.exercises : {};
    return [number, content.lessonTitle, page, category].join(" ").trim();
  });
  expect(await Promise.all(pages)).toEqual([
    "7 Conectores básicos IV (Basic connection words) 8 basic connection words (part\u00a01)",
    "8 Conectores básicos I (Basic connection words)",
    "10 Conectores básicos VI (Basic connection words) 13 basic connection words (part\u00a02)",
    "13 Conectores básicos II (Basic connection words)",
    "17 Conectores intermedios I (Intermediate connection words)",
    "25 Conectores complejos (Complex connection words)",
    "29 Los pronombres personales IV (Subject personal pronouns) 30 subject personal pronouns",
    "30 Los pronombres personales (Subject personal pronouns)",
    "82 Otras palabras importantes I (More Important Words - Part 1) 85 more important words - part 1",
    "86 Otras palabras importantes IV (More Important Words - Part 2) 88 more important words - part 2",
    "88 Otras palabras importantes (More Important Words - Part 2)",
  ]);
});

test.each(["block8", "block0", "verb1", "verb170", "verb0"])(
  "%s is made once, as long as its lessons stay the same",
  async (key) => {
    // Skips the whole match and takes the groups: "verb170" gives "verb" and "170". Number 0
    // stands for a module's combined practice.
    const [, module, number] = /^([a-z]+)(\d+)$/.exec(key)!;
    const compiled = () => compiledLesson(module as ModuleKey, Number(number));
    // `toBe` demands the same object, not an equal one. `cachedBySources` compares its sources
    // this way, so a fresh copy at each call would make it build everything again.
    expect(await compiled()).toBe(await compiled());
  },
);

test("a grammar lesson marks the taught words, and notes stand beside their sentence", async () => {
  const content = (await lessonContent("block", 10)) as BlockLessonContent;
  expect(content).toMatchObject({
    lessonNumber: 10,
    exercises: { page: 13, category: "basic connection words (part\u00a02)" },
  });
  // One digit per sentence: 16 sentences, in four sections of four.
  expect(content.items.map(({ section }) => section).join("")).toBe("0000111122223333");
  // The third sentence of section 2. Only "después de" is marked, so the mark ends inside the
  // contraction "del", which the note explains.
  expect(content.items[10]).toMatchObject({
    foreign: expect.stringContaining("<strong>después de</strong>l "),
    english: expect.stringContaining("<em>after</em>"),
    note: "De + El = Del",
  });
});

test.each([
  [1, 1, "Masculino", "O, OR, AJE, EL, EMA"],
  [40, 0, "Mi\u00a0<em>(singular)</em> / Mis\u00a0<em>(plural)</em>", "My"],
  [43, 0, "El\u00a0mío / La\u00a0mía<br>Los\u00a0míos / Las\u00a0mías", "Mine"],
])("grammar lesson %i breaks a heading between its forms only", async (lesson, section, foreign, english) => {
  const { sections } = (await lessonContent("block", lesson)) as BlockLessonContent;
  expect(sections[section]!.heading).toMatchObject({ foreign, english });
});

test.each([
  [4, ["Porque, por eso", "Because, therefore"]],
  [80, undefined],
])(
  "grammar lesson %d brings the name from the menu where its title says something else",
  async (lesson, name) => {
    // Undefined means that the title needs no addition.
    expect(((await lessonContent("block", lesson)) as BlockLessonContent).menuName).toEqual(name);
  },
);

test("a borrowed sentence that ends with its section's hint has no second one", async () => {
  const { borrowed } = (await lessonContent("block", 30)) as BlockExercisePage;
  const ending = borrowed.filter(({ english }) => english.endsWith("(informal)"));
  // Also checks that exactly one such sentence exists. With none, the list would be empty and the
  // test would fail instead of passing unnoticed.
  expect(ending.map(({ hint }) => hint)).toEqual([undefined]);
});

test("an exercise page asks the lessons' sentences, and keeps them as their cards", async () => {
  const { items } = (await lessonContent("block", 13)) as BlockExercisePage;
  const ofLesson = items.filter(({ card }) => card?.lesson === 10);
  // All 16 sentences of lesson 10 form the second section of the page, as sections count from 0.
  expect(ofLesson.map(({ section }) => section)).toEqual(Array(16).fill(1));
  // Cards count their items from 1, so the sentence at index 14 has item 15.
  expect(ofLesson[14]).toMatchObject({
    exercise: { foreign: expect.stringContaining("<strong>detrás de</strong>l ") },
    card: { item: 15, category: "a" },
  });
});

test("every media address of a lesson tells what it holds", async () => {
  const media = (await compiledLesson("block", 10))!.media;
  // Replaces only the first number in a file name, so the 3 in "mp3" stays: "sound21.mp3" becomes
  // "sound#.mp3".
  const names = [...media.keys()].map((path) => path.split("/").at(-1)!.replace(/\d+/, "#"));
  const counts = Object.fromEntries(
    [...new Set(names)].map((name) => [name, names.filter((other) => other === name).length]),
  );
  // There are two recordings for each of the 16 sentences, which makes 32. The odd number is the
  // fast one and the even number the slow one: 21 and 22 belong together.
  expect(counts).toEqual({
    "background.png": 1,
    "block#.jpg": 1,
    "pic#.jpg": 16,
    "sound#.mp3": 32,
    "title#.mp3": 9,
    "narra#.mp3": 4,
  });
  expect(await mediaRecipeAt("block/10/sounds/sound21.mp3")).toMatchObject({
    kind: "speech",
    speed: "fast",
    language: "es",
  });
  expect(await mediaRecipeAt("block/10/sounds/sound22.mp3")).toMatchObject({ speed: "slow" });
  expect(await mediaRecipeAt("block/10/sounds/narra1.mp3")).toMatchObject({
    language: "en",
    text: "[Antes de] means before.",
  });
  expect(await mediaRecipeAt("screens/block10.jpg")).toMatchObject({ kind: "picture", use: "thumbnail" });
  // One past the last of the 32 recordings, a lesson that doesn't exist, a picture without a
  // lesson number, and a text that isn't an address at all.
  for (const unknown of [
    "block/10/sounds/sound33.mp3",
    "block/99/images/pic1.jpg",
    "screens/other.jpg",
    "x",
  ]) {
    expect(await mediaRecipeAt(unknown)).toBeNull();
  }
  expect((await allMediaRecipes()).get("vocab/10/sounds/femsound3.mp3")).toMatchObject({ text: "La cena" });
});

test("adjectives are shown in both forms and asked in one", async () => {
  const content = (await lessonContent("vocab", 7)) as VocabLessonContent;
  expect(content.lessonTitle).toBe("Los colores (Colors)");
  // The card shows both forms, while the exercise asks only for "Rojo". It therefore has a picture
  // and a recording of its own, marked with a B or b.
  expect(content.items[1]).toMatchObject({
    foreign: "Rojo<em> / </em><strong>Roja</strong>",
    exercise: { foreign: "Rojo", picture: "/vocab/7/images/pic2b.jpg", fast: "/vocab/7/sounds/soundB3.mp3" },
  });
  // The gap follows the noun: "manzana" needs the feminine "roja", although the exercise above
  // asks for "Rojo".
  expect(content.fillIns[0]).toMatchObject({
    question: { foreign: "Quiero la manzana ________." },
    solution: { foreign: "Quiero la manzana roja." },
  });
  expect(await mediaRecipeAt("vocab/7/sounds/sound3.mp3")).toMatchObject({ text: "Rojo, Roja" });
  expect(await mediaRecipeAt("vocab/7/sounds/soundB3.mp3")).toMatchObject({ text: "Rojo" });
  expect(await mediaRecipeAt("vocab/7/images/pic2b.jpg")).toMatchObject({ line: "colour:red" });
  expect(await mediaRecipeAt("vocab/7/images/quiz14.jpg")).not.toBeNull();
});

test("every picture and recording that a lesson names can be made", async () => {
  const media = await allMediaRecipes();
  for (const [module, number] of compilableLessons()) {
    const content = JSON.stringify(await lessonContent(module, number));
    // Finds addresses as complete JSON strings. The group leaves out the leading slash, because
    // the recipes are listed without it.
    const missing = [...content.matchAll(/"\/([^"]+\.(?:jpg|png|mp3))"/g)].filter(
      ([, path]) => !media.has(path!),
    );
    // `path` is the whole match here, including its opening quote, which is why the prefix begins
    // with one. Files under "/common/" are not checked.
    expect(missing.map(([path]) => path).filter((path) => !path.startsWith('"/common/'))).toEqual([]);
  }
});

test("the audio course goes through the conversations, and finds their English recordings", async () => {
  const conversations = await audioCourse();
  // Object keys are strings, so they become numbers before the comparison.
  expect(Object.keys(conversations).map(Number)).toEqual(lessonNumbersWithSource("convo"));
  const { title, titleRecording, lines } = conversations[2]!;
  expect([title, titleRecording]).toEqual(["Meeting a friend", "/convo/audio/title2.mp3"]);
  // Tries the first and the last line of the conversation. `slice` removes the leading slash,
  // which `mediaRecipeAt` doesn't expect.
  for (const { inEnglish } of [lines[0]!, lines.at(-1)!])
    expect(await mediaRecipeAt(inEnglish.slice(1))).toMatchObject({ kind: "speech", language: "en" });
});

test("the language practice draws from all lessons that say sentences of their own", async () => {
  const { block, vocab, verb } = await languagePracticeSentences();
  expect(Object.keys(vocab!).map(Number)).toEqual(vocabularyLessonsWithSentences);
  // These lessons have no sentences of their own, so they must be absent instead of bringing an
  // empty list.
  expect([block![1], block![8], verb![117], verb![170]]).toEqual(Array(4).fill(undefined));
});

test("nearly all searches that learners try show a right lesson, most of them first", () => {
  // The share of samples with this property: 95 of 100 would give 0.95, enough for "isFirst" but
  // not for "isShown".
  const share = (are: "isShown" | "isFirst") =>
    sampleSearchResults.filter((search) => search[are]).length / sampleSearchResults.length;
  // With only a few samples, a single search would move the shares too much for the limits below.
  expect(sampleSearchResults.length).toBeGreaterThan(100);
  expect(share("isShown")).toBeGreaterThan(0.97);
  expect(share("isFirst")).toBeGreaterThan(0.9);
});
