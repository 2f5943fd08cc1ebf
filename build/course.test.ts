/*
 * Checks the compiled course against the course's own lessons, so the expected texts, counts and
 * file names are tied to particular lesson numbers. Most tests take a record from lessonContent
 * and compare a few of its fields. The media tests start from compiledLesson or allMedia and ask
 * wishOf what single addresses hold. Each test fetches what it needs itself, so none relies on
 * another having run first.
 */
import { expect, test } from "vitest";
import type { ModuleKey } from "../course/modules.ts";
import type {
  BlockExercisePage,
  BlockPresentation,
  ConvoLessonContent,
  ConvoLine,
  VocabLessonContent,
} from "../course/records.ts";
import { blockPages, blockTitle } from "./compile/block-pages.ts";
import { allMedia, audioCourse, compiledLesson, lessonContent, wishOf } from "./course.ts";
import { triedSearches } from "./tried-searches.ts";
import { writtenLessons } from "./written.ts";

test("titles and exercise pages follow from a lesson's number", () => {
  // Lessons and quiz pages share one row of numbers, but their numerals run apart: page 7 is
  // lesson IV, page 8 is quiz I, and page 10 is already lesson VI. A lesson points ahead to the
  // quiz page that asks it, as 10 does to 13, while a quiz, a "both" and a "noQuiz" page name
  // themselves.
  const pages = [1, 7, 8, 10, 13, 17, 20, 21, 25, 29, 30, 56].map((number) => {
    const page = blockPages.get(number)!;
    return `${number} ${page.kind} ${page.exercisePage} ${blockTitle(page)}`;
  });
  expect(pages).toEqual([
    "1 both 1 El género (The gender)",
    "7 lesson 8 Conectores básicos IV (Basic connection words)",
    "8 quiz 8 Conectores básicos I (Basic connection words)",
    "10 lesson 13 Conectores básicos VI (Basic connection words)",
    "13 quiz 13 Conectores básicos II (Basic connection words)",
    "17 quiz 17 Conectores intermedios I (Intermediate connection words)",
    "20 lesson 21 Conectores intermedios VI (Intermediate connection words)",
    "21 quiz 21 Conectores intermedios II (Intermediate connection words)",
    "25 quiz 25 Conectores complejos (Complex connection words)",
    "29 lesson 30 Los pronombres personales IV (Subject personal pronouns)",
    "30 quiz 30 Los pronombres personales (Subject personal pronouns)",
    "56 noQuiz 56 La pregunta sí/no (The yes/no question)",
  ]);
});

// The keys with number 0 are the combined practices, which have to be kept between calls just like
// single lessons.
test.each(["block8", "block0", "verb1", "verb170", "verb0"])(
  "%s is made once, as long as its lessons stay the same",
  async (key) => {
    const [, module, number] = /^([a-z]+)(\d+)$/.exec(key)!;
    const compiled = () => compiledLesson(module as ModuleKey, Number(number));
    // toBe compares identity, so a second compilation fails here even when its result is equal in
    // content.
    expect(await compiled()).toBe(await compiled());
  },
);

test("a grammar lesson marks the taught words, and notes stand beside their sentence", async () => {
  const content = (await lessonContent("block", 10)) as BlockPresentation;
  expect(content).toMatchObject({
    lessonNumber: 10,
    exercises: { page: 13, category: "basic connection words (part\u00a02)" },
  });
  // One digit per sentence: sixteen sentences, four to a section, with the sections in order.
  expect(content.items.map(({ section }) => section).join("")).toBe("0000111122223333");
  // The mark closes before the "l" of "del", so the contraction stays readable while only the
  // taught words stand out.
  expect(content.items[10]).toMatchObject({
    foreign: expect.stringContaining("<strong>después de</strong>l "),
    english: expect.stringContaining("<em>after</em>"),
    note: "De + El = Del",
  });
});

// Non-breaking spaces hold a form together, and the plain spaces around the slash are where a line
// may break. "El mío / La mía" can therefore part at the slash, but not between "El" and "mío".
test.each([
  [1, 1, "Masculino", "O, OR, AJE, EL, EMA"],
  [40, 0, "Mi\u00a0<em>(singular)</em> / Mis\u00a0<em>(plural)</em>", "My"],
  [43, 0, "El\u00a0mío / La\u00a0mía<br>Los\u00a0míos / Las\u00a0mías", "Mine"],
])("grammar lesson %i breaks a heading between its forms only", async (lesson, section, foreign, english) => {
  const { sections } = (await lessonContent("block", lesson)) as BlockPresentation;
  expect(sections[section]!.heading).toMatchObject({ foreign, english });
});

test("an exercise page asks the lessons' sentences, and keeps them as their cards", async () => {
  const { items } = (await lessonContent("block", 13)) as BlockExercisePage;
  // A sentence without a card belongs to no lesson and drops out here.
  const ofLesson = items.filter(({ card }) => card?.lesson === 10);
  // On the exercise page a whole lesson makes up one section: the sections 0 to 3 that lesson 10
  // has on its own page all become 1.
  expect(ofLesson.map(({ section }) => section)).toEqual(Array(16).fill(1));
  // The card counts items from 1, so index 14 is item 15.
  expect(ofLesson[14]).toMatchObject({
    exercise: { foreign: expect.stringContaining("<strong>detrás de</strong>l ") },
    card: { item: 15, category: "a" },
  });
});

test("every media address of a lesson tells what it holds", async () => {
  const media = (await compiledLesson("block", 10))!.media;
  // Keeps the file name and replaces its first run of digits, so that "sound21.mp3" and
  // "sound22.mp3" both count as "sound#.mp3".
  const names = [...media.keys()].map((path) => path.split("/").at(-1)!.replace(/\d+/, "#"));
  const counts = Object.fromEntries(
    [...new Set(names)].map((name) => [name, names.filter((other) => other === name).length]),
  );
  // Sixteen sentences have a picture each and two recordings each, which gives 32. The odd number
  // is the fast one and the even number after it the slow one, as sound21 and sound22 show below.
  expect(counts).toEqual({
    "background.png": 1,
    "block#.jpg": 1,
    "pic#.jpg": 16,
    "sound#.mp3": 32,
    "title#.mp3": 9,
    "narra#.mp3": 4,
  });
  expect(await wishOf("block/10/sounds/sound21.mp3")).toMatchObject({
    kind: "speech",
    speed: "fast",
    language: "es",
  });
  expect(await wishOf("block/10/sounds/sound22.mp3")).toMatchObject({ speed: "slow" });
  expect(await wishOf("block/10/sounds/narra1.mp3")).toMatchObject({
    language: "en",
    text: "[Antes de] means before.",
  });
  expect(await wishOf("screens/block10.jpg")).toMatchObject({ kind: "picture", use: "thumbnail" });
  // An address past the last recording, a lesson that does not exist and names without a lesson
  // number must all end in null, not in an error.
  for (const unknown of [
    "block/10/sounds/sound33.mp3",
    "block/99/images/pic1.jpg",
    "screens/other.jpg",
    "x",
  ]) {
    expect(await wishOf(unknown)).toBeNull();
  }
  expect((await allMedia()).get("vocab/10/sounds/femsound3.mp3")).toMatchObject({ text: "La cena" });
});

test("adjectives are shown in both forms and asked in one", async () => {
  const content = (await lessonContent("vocab", 7)) as VocabLessonContent;
  expect(content.lessonTitle).toBe("Los colores (Colors)");
  // The second word has picture 2 and fast recording 2 × 2 − 1 = 3. The exercise asks for one form
  // only, so it has files of its own, pic2b and soundB3, beside those that present both forms.
  expect(content.items[1]).toMatchObject({
    foreign: "Rojo<em> / </em><strong>Roja</strong>",
    exercise: { foreign: "Rojo", picture: "/vocab/7/images/pic2b.jpg", fast: "/vocab/7/sounds/soundB3.mp3" },
  });
  // The solution takes the form that fits the noun of the sentence, here the feminine, although
  // the exercise above asks for "Rojo".
  expect(content.fillIns[0]).toMatchObject({
    question: { foreign: "Quiero la manzana ________." },
    solution: { foreign: "Quiero la manzana roja." },
  });
  expect(await wishOf("vocab/7/sounds/sound3.mp3")).toMatchObject({ text: "Rojo, Roja" });
  expect(await wishOf("vocab/7/sounds/soundB3.mp3")).toMatchObject({ text: "Rojo" });
  expect(await wishOf("vocab/7/images/pic2b.jpg")).toMatchObject({ line: "colour:red" });
  expect(await wishOf("vocab/7/images/quiz14.jpg")).not.toBeNull();
});

test("a conversation tells its exercises what to ask, and gives each speaker a voice", async () => {
  const content = (await lessonContent("convo", 1)) as ConvoLessonContent;
  expect(content.lessonTitle).toBe("Conocer a alguien (Meeting Someone)");
  // Gives the numbers of the chosen lines, counted from 1.
  const linesOf = (isChosen: (line: ConvoLine) => boolean | undefined) =>
    content.items.flatMap((line, index) => (isChosen(line) ? [index + 1] : []));
  // Only an explicit false takes a line out. An unset flag leaves it offered, and the same holds
  // for asked below, whereas wantsReply and isReply have to be set to count.
  expect(linesOf(({ offered }) => offered === false)).toEqual([1, 4, 6, 7, 13, 24]);
  expect(linesOf(({ asked }) => asked !== false)).toHaveLength(20);
  expect(linesOf(({ wantsReply }) => wantsReply)).toEqual([3, 4, 6, 8, 10, 11, 17, 19]);
  // The greeting that opens the conversation is no reply.
  const replies = linesOf(({ isReply }) => isReply);
  expect([replies.length, replies.includes(1)]).toEqual([17, false]);
  expect(await wishOf("convo/1/sounds/1slow2.mp3")).toMatchObject({
    text: "Gracias. ¿Cómo te llamas?",
    voice: "emma",
    speed: "slow",
  });
  // The number that opens the file name is the speaker's: 2fast13 is spoken by ana, and person2
  // shows her.
  expect(await wishOf("convo/1/sounds/2fast13.mp3")).toMatchObject({ voice: "ana" });
  expect(await wishOf("convo/1/images/person2.png")).toMatchObject({ line: "ana", use: "speaker2" });
});

test("every picture and recording that a record names can be made", async () => {
  const media = await allMedia();
  for (const [module, number] of writtenLessons()) {
    // As JSON the record can be searched for addresses at any depth, without knowing the shape of
    // each module's content.
    const record = JSON.stringify(await lessonContent(module, number));
    // The group leaves out the leading slash, because the keys of allMedia have none.
    const missing = [...record.matchAll(/"\/([^"]+\.(?:jpg|png|mp3))"/g)].filter(
      ([, path]) => !media.has(path!),
    );
    // Here path is the whole match, with its opening quote and slash, which is why the prefix
    // begins with a quote. Comparing with an empty list makes a failure print the missing
    // addresses.
    expect(missing.map(([path]) => path).filter((path) => !path.startsWith('"/common/'))).toEqual([]);
  }
});

test("the audio course goes through the conversations in their order", async () => {
  const conversations = await audioCourse();
  expect(Object.keys(conversations).slice(0, 12)).toEqual(
    Array.from({ length: 12 }, (_, i) => String(i + 1)),
  );
  // The index is the number of the conversation, not a place in a list. The Spanish recordings are
  // those of the lesson itself, while the English one lies in a folder shared by the
  // conversations, where wishOf finds its lesson through conversationHeardIn.
  expect(conversations[2]!.lines[0]).toEqual({
    inEnglish: "/convo/audio/engA14.mp3",
    fast: "/convo/2/sounds/1fast1.mp3",
    slow: "/convo/2/sounds/1slow1.mp3",
  });
});

test("of a hundred searches that learners try, ninety show a right lesson and sixty show it first", () => {
  // With exactly a hundred searches the counts below are percentages. They are lower bounds, so a
  // change in ranking may move single searches as long as enough of them still succeed.
  expect(triedSearches).toHaveLength(100);
  expect(triedSearches.filter(({ isShown }) => isShown).length).toBeGreaterThanOrEqual(90);
  expect(triedSearches.filter(({ isFirst }) => isFirst).length).toBeGreaterThanOrEqual(60);
});
