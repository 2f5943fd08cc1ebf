import { expect, test } from "vitest";
import type { Conversation, GrammarLesson, Loan } from "../../course/forms.ts";
import { conversationSentences, extraLists, findExtras, grammarSentences } from "./extras.ts";

const lesson = (...examples: [string, string][]): GrammarLesson => ({
  sections: [{ title: ["", ""], examples: examples.map(([foreign, english]) => [foreign, english, "cat"]) }],
});
const teachingWithout = lesson(["Salí *sin* dinero.", "I left *without* money."]).sections;

test("a section borrows sentences that hold its word and the English of it just once", () => {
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
    grammarSentences(9, source),
  );
  expect(extraLists(1, extras!)).toEqual({
    forExtra1: ["No salgas <strong>sin</strong> paraguas.", "¿Puedes vivir <strong>sin</strong> música?"],
    engExtra1: [
      "Don't go out <em>without</em> an umbrella. <i class='qhint'>(here)</i>",
      "Can you live <em>without</em> music? <i class='qhint'>(here)</i>",
    ],
    imageExtra1: ["../../block/9/images/pic1.jpg", "../../block/9/images/pic5.jpg"],
    fastExtra1: ["../../block/9/sounds/sound1", "../../block/9/sounds/sound9"],
    slowExtra1: ["../../block/9/sounds/sound2", "../../block/9/sounds/sound10"],
  });
});

test("a word is left alone beside another that may be the English one", () => {
  const articles = lesson(["*El* pan", "*The* bread"], ["*Las* uvas", "*The* grapes"]).sections;
  const source = lesson(
    ["El tren sale a las *seis*.", "The train leaves at *six*."],
    ["Le di las gracias al *chofer*.", "I said thank you to the *driver*."],
    ["Lava las *uvas*.", "Wash the *grapes*."],
  );
  const [extras] = findExtras(articles, [{ examples: 2, extras: 5 }], grammarSentences(9, source));
  expect(extras!.map(({ foreign }) => foreign)).toEqual(["Lava <strong>las</strong> uvas."]);
});

test("a word is left alone where English says the same for another reason", () => {
  const lastingFor = lesson(["Salgo *por* una hora.", "I'm going out *for* an hour."]).sections;
  const source = lesson(
    ["Una mesa para *cuatro*, por favor.", "A table for *four*, please."],
    ["Cierra los ojos por un *momento*.", "Close your eyes for a *moment*."],
  );
  const [extras] = findExtras(lastingFor, [{ examples: 1, extras: 5 }], grammarSentences(9, source));
  expect(extras!.map(({ foreign }) => foreign)).toEqual(["Cierra los ojos <strong>por</strong> un momento."]);
});

test("of several sentences both words stand in the same one", () => {
  const source: Conversation = {
    speakers: ["ana", "luis"],
    picture: "",
    lines: [
      ["Gracias. ¿Cómo te llamas?", "Thank you. What's your name?"],
      ["Son las seis. Te espero aquí.", "It's six. I'll wait for you here."],
    ],
  };
  const teachingYou = lesson(["*Te* veo.", "I see *you*."]).sections;
  const [extras] = findExtras(teachingYou, [{ examples: 1, extras: 5 }], conversationSentences(2, source));
  expect(extraLists(1, extras!)).toMatchObject({
    forExtra1: ["Son las seis. <strong>Te</strong> espero aquí."],
    imageExtra1: ["../../convo/images/convo2B.jpg"],
    fastExtra1: ["../../convo/2/sounds/2fast1"],
  });
});

test("no more extras than planned, and none twice", () => {
  const source = grammarSentences(
    9,
    lesson(["Pan sin *sal*.", "Bread without *salt*."], ["Té sin *leche*.", "Tea without *milk*."]),
  );
  const plans = [{ examples: 1, extras: 1 }, { examples: 1, extras: 3 }, { examples: 1 }];
  const sections = [0, 1, 2].flatMap(() => teachingWithout);
  const texts = findExtras(sections, plans, source).map((extras) => extras.map(({ foreign }) => foreign));
  expect(texts).toEqual([["Pan <strong>sin</strong> sal."], ["Té <strong>sin</strong> leche."], []]);
});

test("what an author chose is borrowed in that order, with the words marked that are meant", () => {
  const source = lesson(
    ["No salgas sin *paraguas*.", "Don't go out without an *umbrella*."],
    ["Sin *ti* no voy, y sin tu perro tampoco.", "I'm not going without *you*, or without your dog."],
    ["Me quedé sin *dinero*.", "I ran out of *money*."],
  );
  const borrowing = (borrows: Loan[]) =>
    findExtras([{ ...teachingWithout[0]!, borrows }], [], grammarSentences(9, source));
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
