/*
 * Tests the borrowing of sentences through the real compilers: small lessons and a conversation
 * are compiled, turned into sentences and handed to findExtras. Asterisks in the teaching sections
 * decide which pair of words is taught. Those in the sources mark other words, so the expected
 * texts also show that a source's own marks are gone and the taught words are marked instead.
 */
import { expect, test } from "vitest";
import type { Conversation, GrammarLesson, Loan } from "../../course/forms.ts";
import { compileBlockLesson } from "./block.ts";
import { blockPages } from "./block-pages.ts";
import { compileConversation } from "./convo.ts";
import { findExtras, sentencesOf } from "./extras.ts";

const lesson = (...examples: [string, string][]): GrammarLesson => ({
  sections: [{ title: ["", ""], examples: examples.map(([foreign, english]) => [foreign, english, "cat"]) }],
});
const grammarSentences = (lesson: GrammarLesson) =>
  sentencesOf("block", 9, compileBlockLesson(9, blockPages.get(9)!, lesson).content.items);
const teachingWithout = lesson(["Salí *sin* dinero.", "I left *without* money."]).sections;

test("a section borrows sentences that hold its word and the English of it just once", () => {
  // Refused here: the second has no "without", the third has "sin" twice, and the fourth holds it
  // just inside a longer word and doesn't end like a sentence.
  const source = lesson(
    ["*No* salgas sin paraguas.", "*Don't* go out without an umbrella."],
    ["Sin ti, nada es *igual*.", "Nothing is the *same* if you are gone."],
    ["Sin pan y sin *queso*.", "Without bread and without *cheese*."],
    ["El *sinfín*", "The endless *screw*"],
    ["¿Puedes vivir sin *música*?", "Can you live without *music*?"],
  );
  const [extras] = findExtras(
    teachingWithout,
    [{ examples: 1, extras: 5, extraHint: "here" }],
    grammarSentences(source),
  );
  // Sounds come in pairs, fast then slow: sentence 1 starts with sound1, and sentence 5 has
  // sound10 as its slow one.
  expect(extras).toMatchObject([
    {
      foreign: "No salgas <strong>sin</strong> paraguas.",
      english: "Don't go out <em>without</em> an umbrella.",
      hint: "here",
      picture: "/block/9/images/pic1.jpg",
      fast: "/block/9/sounds/sound1.mp3",
    },
    { foreign: "¿Puedes vivir <strong>sin</strong> música?", slow: "/block/9/sounds/sound10.mp3" },
  ]);
});

test("a word is left alone beside another that may be the English one", () => {
  const articles = lesson(["*El* pan", "*The* bread"], ["*Las* uvas", "*The* grapes"]).sections;
  // "The" is taught as "el" and "las", and "al" counts as a form of "el". The first sentence has
  // "El" and "las", the second "las" and "al", so either could be the one meant; the third has
  // "las" alone.
  const source = lesson(
    ["El tren sale a las *seis*.", "The train leaves at *six*."],
    ["Le di las gracias al *chofer*.", "I said thank you to the *driver*."],
    ["Lava las *uvas*.", "Wash the *grapes*."],
  );
  const [extras] = findExtras(articles, [{ examples: 2, extras: 5 }], grammarSentences(source));
  expect(extras!.map(({ foreign }) => foreign)).toEqual(["Lava <strong>las</strong> uvas."]);
});

test("a word is left alone where English says the same for another reason", () => {
  const lastingFor = lesson(["Salgo *por* una hora.", "I'm going out *for* an hour."]).sections;
  // "para" and "por" both count as Spanish for "for", so the first sentence has two candidates and
  // the second has one.
  const source = lesson(
    ["Una mesa para *cuatro*, por favor.", "A table for *four*, please."],
    ["Cierra los ojos por un *momento*.", "Close your eyes for a *moment*."],
  );
  const [extras] = findExtras(lastingFor, [{ examples: 1, extras: 5 }], grammarSentences(source));
  expect(extras!.map(({ foreign }) => foreign)).toEqual(["Cierra los ojos <strong>por</strong> un momento."]);
});

test("of several sentences both words stand in the same one", () => {
  // In the first line "you" is in the first sentence and "te" in the second, so they don't belong
  // together. In the other line both come after one full stop.
  const source: Conversation = {
    speakers: ["ana", "luis"],
    picture: "",
    lines: [
      ["Gracias. ¿Cómo te llamas?", "Thank you. What's your name?"],
      ["Son las seis. Te espero aquí.", "It's six. I'll wait for you here."],
    ],
  };
  const teachingYou = lesson(["*Te* veo.", "I see *you*."]).sections;
  const [extras] = findExtras(
    teachingYou,
    [{ examples: 1, extras: 5 }],
    sentencesOf("convo", 2, compileConversation(2, source).content.items),
  );
  // A borrowed line shows the shared scene of its speaker, here B for the second, instead of the
  // background.
  expect(extras).toMatchObject([
    {
      foreign: "Son las seis. <strong>Te</strong> espero aquí.",
      picture: "/convo/images/convo2B.jpg",
      fast: "/convo/2/sounds/2fast1.mp3",
    },
  ]);
});

test("no more extras than planned, and none twice", () => {
  const source = grammarSentences(
    lesson(["Pan sin *sal*.", "Bread without *salt*."], ["Té sin *leche*.", "Tea without *milk*."]),
  );
  // The first section uses up one of the two sentences, the second gets the one that is left
  // although it may have three, and the third has no number planned and gets none.
  const plans = [{ examples: 1, extras: 1 }, { examples: 1, extras: 3 }, { examples: 1 }];
  const sections = [0, 1, 2].flatMap(() => teachingWithout);
  const texts = findExtras(sections, plans, source).map((extras) => extras.map(({ foreign }) => foreign));
  expect(texts).toEqual([["Pan <strong>sin</strong> sal."], ["Té <strong>sin</strong> leche."], []]);
});

test("what an author chose is borrowed in that order, with the words marked that are meant", () => {
  // "sin" stands twice in the second sentence, which the search would refuse; a loan marks the
  // first one. The third has no "without", so its loan has to name "out of".
  const source = lesson(
    ["No salgas sin *paraguas*.", "Don't go out without an *umbrella*."],
    ["Sin *ti* no voy, y sin tu perro tampoco.", "I'm not going without *you*, or without your dog."],
    ["Me quedé sin *dinero*.", "I ran out of *money*."],
  );
  const borrowing = (borrows: Loan[]) =>
    findExtras([{ ...teachingWithout[0]!, borrows }], [], grammarSentences(source));
  const [extras] = borrowing(["block/9/2", ["block/9/3", "sin", "out of"]]);
  expect(extras!.map(({ foreign, english }) => [foreign, english])).toEqual([
    [
      "<strong>Sin</strong> ti no voy, y sin tu perro tampoco.",
      "I'm not going <em>without</em> you, or without your dog.",
    ],
    ["Me quedé <strong>sin</strong> dinero.", "I ran <em>out of</em> money."],
  ]);
  expect(() => borrowing(["block/9/3"])).toThrow("does not hold the taught words");
  expect(() => borrowing(["block/9/4"])).toThrow("no sentence block/9/4");
});
