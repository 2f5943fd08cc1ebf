/*
 * Checks a vocabulary lesson in two independent steps, both adding to the Complaints they are
 * given. The first needs only the source and looks at language, marks, pictures and answers. The
 * second compares source and compiled content with the lesson's plan. Marks are counted in the
 * source entries, while layout, exercise settings and fixed texts are read from the compiled
 * items.
 */
import type { VocabularyLesson } from "../../course/forms.ts";
import type { VocabItem, VocabLessonContent } from "../../course/records.ts";
import type { VocabularyPlan } from "../../course/vocab/catalogue.ts";
import { answeringEntry, entriesOf } from "../compile/vocab.ts";
import { type Complaints, shown } from "./complaints.ts";
import { checkEnglish, checkSpanish } from "./texts.ts";

/** Holds a vocabulary lesson to the general rules of the course. */
export function checkVocabularyTexts(complaints: Complaints, lesson: VocabularyLesson): void {
  const entries = entriesOf(lesson);
  // From picture line to the number of the last entry that has it. Numbers start at 1, so a found
  // entry is never taken for a missing one.
  const pictures = new Map<string, number>();
  for (const [index, entry] of entries.entries()) {
    const place = `entry ${index + 1}`;
    checkSpanish(complaints, place, entry.foreign);
    checkEnglish(complaints, place, entry.english);
    // An entry without a picture is an example sentence. It needs the taught word marked in both
    // languages and must directly follow an entry with a picture, so it cannot come first or after
    // another example.
    if (entry.picture === undefined) {
      if (!entry.foreign.includes("*")) complaints.add(place, "mark the taught word of the sentence: *...*");
      if (!entry.english.includes("*")) complaints.add(place, "mark the English of the taught word: *...*");
      if (index === 0 || entries[index - 1]!.picture === undefined) {
        complaints.add(place, "give it a picture line; only the example sentence after a word has none");
      }
    } else {
      const twin = pictures.get(entry.picture);
      // An entry that no exercise asks may repeat a picture, but it is still remembered below, so
      // a later entry that is asked gets the complaint.
      if (twin && entry.options.asked !== false)
        complaints.add(place, `has the same picture as entry ${twin}; show what tells them apart`);
      pictures.set(entry.picture, index + 1);
    }
  }
  for (const [index, { question, answer }] of (lesson.questions ?? []).entries()) {
    const place = `question ${index + 1}`;
    // A gap has no question, only an answer, so empty strings stand in for the missing pair.
    for (const text of [question?.[0] ?? "", answer[0]]) checkSpanish(complaints, place, text);
    for (const text of [question?.[1] ?? "", answer[1]]) checkEnglish(complaints, place, text);
    if (answeringEntry(answer[0], entries) < 0) {
      complaints.add(place, `mark a word of the lesson in its answer: "${answer[0]}"`);
    }
  }
}

/** Holds a vocabulary lesson to its place in the catalogue. */
export function checkVocabularyPlan(
  complaints: Complaints,
  lesson: VocabularyLesson,
  content: VocabLessonContent,
  plan: VocabularyPlan,
): void {
  const { items, fillIns } = content;
  const entries = entriesOf(lesson);
  const marked = (mark: string) => entries.filter((entry) => entry.mark === mark).length;
  // Gives the places of the chosen items counted from 1, as the plan does: a match at indexes 1
  // and 4 becomes [2, 5].
  const numbersOf = (chosen: (item: VocabItem) => boolean) =>
    items.flatMap((item, index) => (chosen(item) ? [index + 1] : []));
  complaints.expect("", "number of entries, the heading among them,", items.length, plan.entries);
  if (plan.title) complaints.expect("", "title", lesson.title, plan.title);
  complaints.expect("", "layout", layoutOf(items), plan.layout ?? "normal");
  complaints.expect("", "number of feminine entries", marked("*"), plan.feminine);
  complaints.expect("", 'number of entries with the mark "/"', marked("/"), plan.neutral);
  complaints.expect(
    "",
    "entries that no exercise asks ({ asked: false })",
    numbersOf(({ asked }) => asked === false),
    plan.notAsked ?? [],
  );
  // Sentences are left out of this list even if their offered is false, so the plan names only
  // other kinds of items.
  complaints.expect(
    "",
    "entries that are no wrong choice ({ offered: false })",
    numbersOf(({ kind, offered }) => kind !== "sentence" && offered === false),
    plan.notOffered ?? [],
  );
  const answers = fillIns.map(({ answer }) => answer);
  complaints.expect("questions", "the entries that answer them", answers, plan.answers ?? []);
  for (const [index, { question }] of (lesson.questions ?? []).entries()) {
    complaints.expect(`question ${index + 1}`, "form", question ? "question" : "gap", plan.questionForm);
  }
  // The keys are places among the compiled items, from 1. A place past the end compares undefined
  // with the fixed Spanish, and the English is compared only where the plan gives one.
  for (const [key, [foreign, english]] of Object.entries(plan.fixed ?? {})) {
    const item = items[Number(key) - 1];
    complaints.expect(`entry ${key}`, "Spanish", item?.foreign, foreign);
    if (english) complaints.expect(`entry ${key}`, "English", item?.english, english);
  }
  // Each text starts with the entry's mark, so it is matched against mark and Spanish together.
  // The complaint drops that first character and shows the rest.
  for (const text of plan.holds ?? []) {
    const isThere = entries.some(({ mark, foreign }) => mark + foreign === text);
    if (!isThere) complaints.add("", `one entry must be ${shown(text.slice(1))}`);
  }
}

function layoutOf(items: readonly VocabItem[]): VocabularyPlan["layout"] {
  // An empty list also counts as "normal", so there is a first item whenever the next line is
  // reached.
  if (items.every(({ kind }) => kind !== "sentence")) return "normal";
  return items[0]!.kind === "title" ? "sentenceTitle" : "sentence";
}
