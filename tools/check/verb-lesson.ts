/*
 * Compares a written verb lesson with its outline, and also puts that outline into words for
 * whoever writes the lesson. The check adds faults on the number of sentences, the picture,
 * required notes, repeated sentences and the verb form in each sentence. The requirements come
 * back as lines of text. Both look up the same tables by lesson number and get the verb form from
 * requiredVerbForm, so what is asked for and what is checked change together.
 */
import type { VerbLesson, VerbSentence } from "../../course/lesson-format.ts";
import { expressVerbLessons, requiredSentenceNotes } from "../../course/verb/express-verb-lessons.ts";
import { individualVerbLessons } from "../../course/verb/individual-verb-lessons.ts";
import {
  isGustarVerb,
  requiredVerbForm,
  type SentenceOutline,
  type VerbLessonOutline,
  verbLessonOutlines,
} from "../../course/verb/lesson-outlines.ts";
import { moreExamplesLessons } from "../../course/verb/more-examples-lessons.ts";
import { withoutMarks } from "../compile/source-markup.ts";
import type { Faults } from "./faults.ts";
import { checkEnglish, checkSpanish } from "./text-rules.ts";

export function checkVerbLesson(faults: Faults, number: number, lesson: VerbLesson): void {
  const outline = verbLessonOutlines.get(number);
  // Nothing below can be compared without an outline, so this is the one fault reported.
  if (!outline) {
    faults.add("", "no verb lesson with sentences of its own has this number; remove the file");
    return;
  }
  const { sentences, more = [], puzzle } = lesson;
  faults.expect("", "number of sentences", sentences.length, outline.sentences.length);
  faults.expect("more", "number of sentences", more.length, outline.more.length);
  // Works both ways: an express lesson with a picture is a fault, and so is any other lesson
  // without one.
  faults.expect("puzzle", "a picture", puzzle !== undefined, outline.kind !== "express");
  for (const [index, [, , , options]] of sentences.entries()) {
    // The notes are keyed by the number of the sentence, counted from 1, hence the index plus one.
    const about = requiredSentenceNotes[number]?.[index + 1];
    if (about && !options?.note) faults.add(`sentence ${index + 1}`, `explain in a note: ${about}`);
  }
  // Shared by both lists, so that a sentence under "more" can't repeat one of the main sentences
  // either.
  const seen = new Map<string, string>();
  const check = (name: string, list: VerbSentence[], outlines: SentenceOutline[]) => {
    for (const [index, sentence] of list.entries()) {
      const where = `${name} ${index + 1}`;
      // A surplus sentence has no outline. Its language is still checked, but not its verb form;
      // the wrong number of sentences is reported above.
      checkSentence(faults, where, sentence, outlines[index]);
      // Compares without marks, so marking another word doesn't make a sentence new.
      const text = withoutMarks(sentence[0]);
      const twin = seen.get(text);
      if (twin) faults.add(where, `has the same Spanish as ${twin}; write another sentence`);
      // Stored even for a repeated sentence, so a third copy is reported as the twin of the
      // second.
      seen.set(text, where);
    }
  };
  check("sentence", sentences, outline.sentences);
  check("more", more, outline.more);
}

function checkSentence(
  faults: Faults,
  where: string,
  [foreign, english]: VerbSentence,
  outline: SentenceOutline | undefined,
): void {
  checkSpanish(faults, where, foreign);
  checkEnglish(faults, where, english);
  if (!/\*[^*]+\*/.test(english)) faults.add(where, "mark the English of the verb: *...*");
  if (!outline) return;
  // Takes the last word of the last marked part, in lower case. From "*he comido*" it takes
  // "comido", so the auxiliary isn't compared, nor is a pronoun marked earlier in the sentence.
  const lastWord = [...foreign.matchAll(/\*([^*]+)\*/g)].at(-1)?.[1]?.split(" ").at(-1)?.toLowerCase();
  const form = requiredVerbForm(outline);
  // Without any marked part there is no last word, and the message says "nothing".
  if (!lastWord || !allowedLastWords(outline, form).includes(lastWord)) {
    faults.add(where, `the last marked part must end in "${form}", not in "${lastWord ?? "nothing"}"`);
  }
}

/**
 * Besides the required form, allows another pronoun or none ("ponerme" for "ponerse"), and a plural ("gustan" for
 * "gusta").
 */
function allowedLastWords(outline: SentenceOutline, form: string): string[] {
  // The required form may have several words. It is cut to its last one, like the word from the
  // sentence that it is compared with.
  const last = form.split(" ").at(-1)!;
  if (outline.tense === "infinitive") {
    // For "ponerse" this gives "poner", and the list allows "ponerse", "poner", "ponerme",
    // "ponerte" and "ponernos". An infinitive without "se" stays as it is and may take the same
    // three pronouns.
    const bare = last.replace(/se$/, "");
    return [last, bare, ...["me", "te", "nos"].map((pronoun) => bare + pronoun)];
  }
  if (!isGustarVerb(outline.infinitive)) return [last];
  // Covers two ways to form the plural: "gustó" becomes "gustaron", while "gusta" and "gustaba"
  // take an "n". If the form doesn't end in "ó", the replacement changes nothing.
  return [last, last.replace(/ó$/, "aron"), `${last}n`];
}

export function verbLessonRequirements(number: number): string[] {
  // Looked up first, because these lessons are put together from others and need no file, so there
  // is no outline to describe.
  const moreExamples = moreExamplesLessons[number];
  if (moreExamples)
    return [`${moreExamples.title}: made from lessons ${moreExamples.lessons.join(", ")}; write no file`];
  const outline = verbLessonOutlines.get(number);
  if (!outline) return ["No verb lesson with sentences of its own has this number."];
  return [
    outline.title,
    ...outline.sentences.map((sentence, index) => `sentence ${index + 1}: ${describe(sentence, outline)}`),
    ...outline.more.map((sentence, index) => `more ${index + 1}: ${describe(sentence, outline)}`),
    ...(outline.kind === "express" ? [] : ["puzzle: a picture line"]),
    ...specialRules(number, outline),
  ];
}

/**
 * Names the verb only in express lessons. An infinitive has no person, so the required form alone
 * describes it.
 */
function describe(sentence: SentenceOutline, { kind }: VerbLessonOutline): string {
  const verb = kind === "express" ? `${sentence.infinitive}, ` : "";
  if (sentence.tense === "infinitive") return `"${requiredVerbForm(sentence)}"`;
  return `${verb}${sentence.tense}, ${sentence.person.toLowerCase()}: "${requiredVerbForm(sentence)}"`;
}

/**
 * The first rule that applies wins. What calls for the subjunctive is listed together with the
 * notes, but if there are notes without it, the rules on rare infinitives and on "haber" aren't
 * reached.
 */
function specialRules(number: number, { sentences }: VerbLessonOutline): string[] {
  const notes = Object.entries(requiredSentenceNotes[number] ?? {}).map(
    ([sentence, about]) => `sentence ${sentence} has a note: ${about}`,
  );
  const trigger = expressVerbLessons[number]?.trigger;
  if (trigger) return [`in green, in both languages, what calls for the subjunctive: ${trigger}`, ...notes];
  if (notes.length) return notes;
  if (individualVerbLessons[number]?.rareInfinitive)
    return ["sentence 1 tells that this infinitive is rarely used; it is never asked in writing"];
  // Looks at the first sentence alone and compares the exact spelling with its capital, as the
  // outlines write it.
  if (sentences[0]!.infinitive !== "Haber") return [];
  return [
    "each form of haber is followed by a past participle in green, in both languages: *Yo he* _comido_",
  ];
}
