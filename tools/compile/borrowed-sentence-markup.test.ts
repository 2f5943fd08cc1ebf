import { expect, test } from "vitest";
import type { BorrowedSentence, Conversation, GrammarSection } from "../../course/lesson-format.ts";
import {
  attachedPronounNote,
  borrowableSentences,
  withTaughtWordMarked,
} from "./borrowed-sentence-markup.ts";
import { compileConversation } from "./conversation.ts";

const section = (...examples: [string, string][]): GrammarSection => ({
  title: ["", ""],
  examples: examples.map(([foreign, english]) => [foreign, english, "cat"]),
});
const without = section(["Salí *sin* dinero.", "I left *without* money."]);
const theOnes = section(["*Los* perros", "*The* dogs"], ["*Las* uvas", "*The* grapes"]);

test.each<
  [
    what: string,
    GrammarSection,
    BorrowedSentence,
    foreign: string,
    english: string,
    marked: [string, string] | null,
  ]
>([
  [
    "the taught word and its English are marked once",
    without,
    "verb/1/1",
    "Sin ti no voy, y sin tu perro tampoco.",
    "I'm not going without you, or without your dog.",
    [
      "<strong>Sin</strong> ti no voy, y sin tu perro tampoco.",
      "I'm not going <em>without</em> you, or without your dog.",
    ],
  ],
  [
    "any form that the section teaches will do",
    theOnes,
    "verb/1/1",
    "Lava las uvas.",
    "Wash the grapes.",
    ["Lava <strong>las</strong> uvas.", "Wash <em>the</em> grapes."],
  ],
  [
    "the author names words that the section does not mark",
    without,
    ["verb/1/1", "sin", "out of"],
    "Me quedé sin dinero.",
    "I ran out of money.",
    ["Me quedé <strong>sin</strong> dinero.", "I ran <em>out of</em> money."],
  ],
  [
    "a pronoun that ends a verb is marked alone",
    without,
    ["verb/1/1", "-la", "it"],
    "¿Me la da para pesarla?",
    "Can I have it?",
    ["¿Me la da para pesar<strong>la</strong>?", "Can I have <em>it</em>?"],
  ],
  [
    "several words are marked each for themselves, and one can be a clue",
    without,
    ["verb/1/1", "_no_ ... nada", "-n't ... anything"],
    "Con nadar no pierdes nada.",
    "Nothing but anything: you don't lose anything by swimming.",
    [
      "Con nadar <em>no</em> pierdes <strong>nada</strong>.",
      "Nothing but anything: you do<em>n't</em> lose <em>anything</em> by swimming.",
    ],
  ],
  [
    "the author tells what a pronoun stands for",
    without,
    { sentence: ["verb/1/1", "lo", "it"], standsFor: "el taxi" },
    "¿Lo quiere ahora?",
    "Would you like it now?",
    ["¿<strong>Lo</strong> quiere ahora?", "Would you like <em>it</em> (el taxi) now?"],
  ],
  ["part of a word is no word", without, "verb/1/1", "El sinfín me marea.", "I get dizzy without end.", null],
  [
    "the English must be there, too",
    without,
    "verb/1/1",
    "Me quedé sin dinero.",
    "I ran out of money.",
    null,
  ],
])("%s", (_, section, borrowed, foreign, english, marked) => {
  const found = withTaughtWordMarked(section, borrowed, { foreign, english });
  expect(found).toEqual(marked && { foreign: marked[0], english: marked[1] });
});

test.each([
  ["Quiero ver<strong>te</strong>.", "<strong>verte</strong>"],
  ["¿Subis<strong>te</strong> al techo?", undefined],
  ["<strong>Te</strong> espero.", undefined],
])("%s explains a pronoun after an infinitive: %s", (foreign, explained) => {
  expect(attachedPronounNote({ foreign, english: "" }).note?.split(": ")[1]).toBe(
    explained && `${explained}.`,
  );
});

test("a line of a conversation comes with the picture of who says it", () => {
  const source: Conversation = {
    speakers: ["ana", "luis"],
    picture: "",
    lines: [
      ["Gracias.", "Thank you."],
      ["Te espero aquí.", "I'll wait for you here."],
    ],
  };
  const { items } = compileConversation(2, source, ["engA14", "engB14"]).content;
  expect(borrowableSentences("convo", 2, items)[1]).toEqual({
    foreign: "Te espero aquí.",
    english: "I'll wait for you here.",
    picture: "/convo/images/convo2B.jpg",
    fast: "/convo/2/sounds/2fast1.mp3",
    slow: "/convo/2/sounds/2slow1.mp3",
  });
});
