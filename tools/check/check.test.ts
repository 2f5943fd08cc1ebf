/*
 * Runs the checks of the course in two ways. Some tests apply them to all the written material and
 * expect an empty list, so that a failure prints the faults themselves. Others feed a check small
 * or deliberately spoiled input and expect a certain message, which proves that the check notices
 * the mistake. Several tests rely on the present wording of real lessons, so editing those lessons
 * can make them fail.
 */
import { describe, expect, test } from "vitest";
import grammarLesson from "../../course/block/10.ts";
import { itemForTests } from "../../course/item-for-tests.ts";
import type { ConversationLine, Story } from "../../course/lesson-format.ts";
import type { ModuleKey } from "../../course/modules.ts";
import { conjugate } from "../../course/spanish/conjugate.ts";
import { verbLessonOutlines } from "../../course/verb/lesson-outlines.ts";
import vocabularyLesson from "../../course/vocab/10.ts";
import { allLessonsAndStories, compilableLessons } from "../compilable-lessons.ts";
import { collectDictionaryMaterial } from "../course-wide-files.ts";
import { lessonContent } from "../lesson-content-and-media.ts";
import { answersToReview, undecidedSynonyms } from "./answers-to-review.ts";
import { changedPositionFault } from "./changed-sentence-positions.ts";
import { misspelledForms } from "./dictionary-entries.ts";
import { languagePracticeShortages } from "./language-practice-shortages.ts";
import { conversationFaults, grammarFaults, lessonFaults, storyFaults, vocabularyFaults } from "./lesson.ts";
import { LearnedWords, newWordsBySentence } from "./new-words.ts";
import { borrowedSentenceFault } from "./sentences-borrowed-from-other-lessons.ts";
import { misspelledSpanishWords } from "./spanish-spelling.ts";

test("every written lesson and story is right", async () => {
  const faults = await Promise.all(allLessonsAndStories().map((lesson) => lessonFaults(...lesson)));
  expect(faults.flat()).toEqual([]);
});

test("every form of every verb that a lesson teaches is a Spanish word", () => {
  // The infinitives come from the outlines of the verb lessons, so a verb is covered as soon as a
  // lesson uses it in a sentence.
  const infinitives = [...verbLessonOutlines.values()].flatMap(({ sentences }) =>
    sentences.map(({ infinitive }) => infinitive),
  );
  // The set makes sure that a verb which many sentences use is conjugated and checked just once.
  const wrong = [...new Set(infinitives)].flatMap((infinitive) => {
    // The imperative is taken out here, so the spelling check sees the forms of the other tenses
    // only.
    const { imperative, ...tenses } = conjugate(infinitive);
    return misspelledSpanishWords(Object.values(tenses).flat().join(" "));
  });
  expect(wrong).toEqual([]);
});

test("a word is new once, whatever its ending; names never are", () => {
  const known = new LearnedWords();
  known.add("Yo hablo inglés con mi hermano.");
  // "Habla" and "hablan" count as known from "hablo", and "hermanas" from "hermano". "Ana" is a
  // name. "Tus" remains, and is listed once although it occurs twice, the second time with a
  // capital.
  expect(known.newWordsIn("¿Ana habla con tus hermanas? Tus hermanas hablan inglés.")).toEqual(["tus"]);
});

test("a lesson of the path builds on those before it", async () => {
  // Keyed by the text of the sentence. Both sentences below must stay in the lesson word for word,
  // or the lookup gives undefined and the test fails.
  const said = Object.fromEntries(
    (await newWordsBySentence("block", 27)).map(({ text, words }) => [text, words]),
  );
  expect(said["Disculpe, ¿usted habla inglés?"]).toEqual([]);
  expect(said["¿Ustedes son hermanos?"]).toEqual(["son"]);
});

describe("a fault is reported with its place", () => {
  // Spoils the copy of the lesson in place and returns nothing.
  type Change = (lesson: typeof grammarLesson) => void;
  const mistakes: [mistake: string, change: Change, line: RegExp][] = [
    [
      "a misspelled word",
      (lesson) => {
        // Examples are numbered through all sections. The first of the second section is number 5,
        // because the first section has four.
        lesson.sections[1]!.examples[0]![0] = "El autobus para *enfrente de* mi casa.";
      },
      /^block\/10, example 5: "autobus" .*autobús/,
    ],
    [
      "Spanish left in the English",
      (lesson) => {
        // "Sofía" and "mañana" bring í and ñ into the English text, as if the author had forgotten
        // to translate a word.
        lesson.sections[0]!.examples[1]![1] = "Sofía, call me *before* las ocho, mañana.";
      },
      /^block\/10, example 2: the English text holds Spanish letters/,
    ],
    [
      "a picture of an unknown thing",
      (lesson) => {
        // The third element of an example is its picture. "bus" and "street" stay, so that the
        // message must single out the unknown word.
        lesson.sections[1]!.examples[0]![2] = "bus unicornio | street";
      },
      /^block\/10, example 5, picture .*"unicornio"/,
    ],
    [
      "an English sign",
      (lesson) => {
        lesson.sections[1]!.examples[0]![2] = "bus sign:'BUS STOP'";
      },
      /^block\/10, example 5, picture: signs .*"STOP"/,
    ],
    [
      "a sentence twice",
      (lesson) => {
        // Copies the first Spanish text of the section over its fourth. The first is example 13,
        // so the copy is 16, and the fault is reported at the later one.
        lesson.sections[3]!.examples[3]![0] = lesson.sections[3]!.examples[0]![0];
      },
      /^block\/10, example 16: has the same Spanish as example 13/,
    ],
    [
      "an answer that exercises cannot ask",
      (lesson) => {
        // The sentence is correct Spanish, but has no asterisks around the taught part, so an
        // exercise wouldn't know what to ask for.
        lesson.sections[0]!.examples[1]![0] = "Llámame antes de las ocho.";
      },
      /^block\/10, example 2: mark the taught part/,
    ],
  ];
  test.each(mistakes)("%s", (_, change, line) => {
    // The imported lesson is shared by all tests of this file. Without a copy, one mistake would
    // stay in it and spoil the following cases.
    const lesson = structuredClone(grammarLesson);
    change(lesson);
    // Looks for one matching fault among all, because a change may cause others as well.
    expect(grammarFaults(10, lesson)).toContainEqual(expect.stringMatching(line));
  });

  test("a borrowed sentence that does not hold the taught word", async () => {
    // Takes the first and the third section. The loan belongs to the third.
    const [before, , after] = grammarLesson.sections;
    const borrowed = after!.borrows![0]!;
    // The loan is fine where it was chosen. This shows that the complaint below comes from the
    // section, not from the sentence.
    expect(await borrowedSentenceFault({ lesson: 10, sectionNumber: 3, section: after!, borrowed })).toBe(
      null,
    );
    // The same sentence is now held against the first section, which teaches "antes de". The
    // section number is given from 1 and appears in the message.
    expect(await borrowedSentenceFault({ lesson: 10, sectionNumber: 1, section: before!, borrowed })).toMatch(
      /^block\/10, section 1: borrows \S+, which does not hold "antes de" and "before": "/,
    );
  });

  test("a picture shown twice, and sentences that the map knows nothing of", () => {
    const lesson = structuredClone(vocabularyLesson);
    // The first new entry reuses the picture of an existing word, which causes the first fault.
    // The sentence added after it belongs to the second, about the row on the map.
    lesson.words.push(
      ["La torta", "Cake", lesson.words[0]![2]!],
      ["La *torta* es rica.", "The *cake* is good."],
    );
    // Compares the whole list, so that any further fault would fail the test. The number of the
    // new entry is left open, because it changes when the lesson grows.
    expect(vocabularyFaults(10, lesson)).toEqual([
      expect.stringMatching(
        /^vocab\/10, entry \d+: has the same picture as entry 2; show what tells them apart$/,
      ),
      expect.stringMatching(/^vocab\/10: write rowWithSentences\(...\)/),
    ]);
  });

  test("a story that is too long and wrongly quoted", () => {
    // Kept in a variable of its own, because the story refers to the same array. Lines pushed
    // later become part of the story.
    const lines: [string, string][] = [
      ["«¿Tienes hambre a esta hora?», pregunta Carmen.", "“Are you hungry at this hour?” asks Carmen..."],
    ];
    const story: Story = {
      title: ["La cuchara", "The Spoon"],
      length: "Short",
      picture: "spoon | kitchen",
      lines,
    };
    // The first line shows the right quotation marks for both languages and must pass. Otherwise
    // the faults below might not come from the added lines.
    expect(storyFaults(1, story)).toEqual([]);
    // The second line has straight quotes in the Spanish, and a dash and an unclosed quotation in
    // the English. The third repeats three characters 31 times, which makes 93, just over the
    // limit of 90.
    lines.push(['"Sí", dice Ramón.', "“Yes, says Ramón — it's me."], ["Sí.".repeat(31), "Yes."]);
    expect(storyFaults(1, story)).toEqual([
      expect.stringMatching(/^story\/1, line 2: no " in the Spanish/),
      expect.stringMatching(/^story\/1, line 2: no — in the English/),
      expect.stringMatching(/^story\/1, line 2: “ and ” must come in pairs/),
      expect.stringMatching(/^story\/1, line 3: must have 90 characters at most, not 93/),
    ]);
  });

  test("a conversation that its exercises can't use", () => {
    const lines: ConversationLine[] = [
      ["¿Cómo está usted?", "How are you?", { alsoAnsweredBy: [3] }],
      ["Muy bien.", "Very well."],
      ["Gracias.", "Thank you."],
      ["De nada.", "You're welcome."],
      ["Gracias.", "Thanks (a lot)."],
      ["Adiós.", "Goodbye."],
    ];
    // There is no title at all, and the picture holds an unknown thing. The order of the faults is
    // part of the expectation, so moving a check within conversationFaults changes this list.
    expect(conversationFaults(1, { speakers: ["man", "ana"], picture: "unicornio | park", lines })).toEqual([
      expect.stringMatching(/^convo\/1, picture "unicornio \| park": /),
      'convo/1, speaker at the left: "man" looks different in every picture; take one of the cast or somebody with a job',
      "convo/1, title: give it a Spanish one",
      'convo/1, line 5: is the same as line 3: "Gracias."',
      "convo/1, line 1: alsoAnsweredBy names what is not offered there: 3",
      "convo/1, line 1: only 2 of 3 wrong replies are left: write more lines, or see offeredAsReply and alsoAnsweredBy",
    ]);
  });
});

test("a file that the map has no row for is named, and keeps nothing else from working", async () => {
  // Checking a lesson without a row gives a message rather than an exception, so that a run over
  // many lessons can go on.
  expect(await lessonFaults("vocab", 999)).toEqual([
    "vocab/999: give it a place in course/map/vocab-menu-rows.ts, then check it again",
  ]);
  expect(await lessonContent("vocab", 999)).toBe(null);
});

// Each row holds the old texts, the new ones and the expected message, or null. Adding at the end
// and correcting a text are allowed. In the last row, removing "uva" is no fault in itself, but it
// moves "pera" from second to first place.
test.each([
  [["uva", "pera"], ["uva", "pera", "kiwi"], null],
  [["uva", "pera"], ["uvas", "pera"], null],
  [["uva", "uva"], ["uva", "uva"], null],
  [["uva", "pera"], ["uva", "kiwi", "pera"], 'entry 2: "pera" must stay'],
  [["uva", "pera"], ["pera"], 'entry 2: "pera" must stay'],
])("of %j an author may make %j, unless a text moves", (before, now, told) => {
  // For null, the expression is null itself, so the result must be exactly null. Otherwise the
  // message need only contain the given part.
  expect(changedPositionFault(before, now)).toEqual(told && expect.stringContaining(told));
});

test("lengths of which there are too few sentences to practice are named", () => {
  const sentence = (characters: number) => ({ ...itemForTests("a".repeat(characters)) });
  // Alternates the two lengths, which gives 150 sentences of 11 characters and 150 of 55.
  const many = Array.from({ length: 300 }, (_, index) => sentence(index % 2 ? 11 : 55));
  const told = languagePracticeShortages({ block: { 2: many }, convo: { 1: Array(150).fill(sentence(29)) } });
  // Keeps only the count and the name of the length from each message, so that the rest can be
  // reworded freely.
  expect(told.map((line) => line.match(/\d+ \w+/)![0])).toEqual(["150 medium", "0 long"]);
});

test("the dictionary makes no form that is misspelled", async () => {
  expect(misspelledForms(await collectDictionaryMaterial())).toEqual([]);
});

test("no answer of a lesson passes as a near miss of another", async () => {
  // A small choice from three modules. The order matters, because the result of the last one is
  // looked up by its index below.
  const lessons = ["vocab/5", "verb/34", "verb/141", "verb/182", "block/3", "block/59"];
  const told = await Promise.all(
    lessons.map((lesson) => answersToReview(lesson.split("/")[0] as ModuleKey, Number(lesson.split("/")[1]))),
  );
  // "nearly" is part of the label that reportLines puts before near misses. Answers that pass
  // fully are allowed here.
  expect(told.flat().filter((line) => line.includes("nearly"))).toEqual([]);
  // Index 5 is "block/59". "Dónde" is accepted there for "Adónde", and the report must say so.
  expect(told[5]).toContainEqual(expect.stringMatching(/\[Adónde\] passes: Dónde$/));
});

test("what the course teaches for the same English is right, or somebody decided that it isn't", async () => {
  // The answer is "terminó". "Acabar" has the same English, but is refused on purpose: "acabó con la guitarra" would
  // mean that he destroyed the guitar.
  expect(await answersToReview("verb", 46)).toEqual([
    expect.stringMatching(/\[terminó\] fits, too\?: acabar$/),
  ]);
  // Unlike the report above, this leaves out decided synonyms. When a lesson adds a word with the
  // same English as another, this fails until the word is accepted or listed as no synonym.
  const undecided = await Promise.all(compilableLessons().map((lesson) => undecidedSynonyms(...lesson)));
  expect(undecided.flat()).toEqual([]);
});
