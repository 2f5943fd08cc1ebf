import type { ModuleKey } from "../../app/addresses.ts";
import type {
  BlockLessonContent,
  ConvoLessonContent,
  LessonContent,
  SearchIndexContent,
  VerbEndingLessonContent,
  VerbLessonContent,
  VocabLessonContent,
} from "../../course/records.ts";
import { strip } from "../../course/search-text.ts";

// The search index, made from the compiled lessons. A lesson that is not written yet has empty entries: the search
// finds it by what the menus call it.

/** The lessons of a module by their numbers. */
export type Lessons<Content> = ReadonlyMap<number, Content>;

/** One past the last grammar lesson; the verb lessons after 169 only repeat sentences of others. */
const lengths = { block: 90, convo: 78, vocab: 109, verb: 169 } as const satisfies Record<ModuleKey, number>;

const makers: {
  [Module in ModuleKey]: (lessons: Lessons<LessonContent[Module]>) => SearchIndexContent[Module];
} = {
  block: (lessons) => ({ spBlockBlue: entries(lengths.block, lessons, blockBlue) }),
  convo: (lessons) => ({
    spConvo: entries(lengths.convo, lessons, convoWords),
    spConvoTitles: entries(lengths.convo, lessons, convoTitle),
  }),
  verb: (lessons) => ({
    spVerbRed: entries(lengths.verb, lessons, verbRed),
    spVerbBlue: entries(lengths.verb, lessons, verbBlue),
  }),
  vocab: (lessons) => ({
    spVocabRed: entries(lengths.vocab, lessons, vocabRed),
    spVocabBlue: entries(lengths.vocab, lessons, vocabBlue),
  }),
};

export function compileSearchIndex<Module extends ModuleKey>(
  module: Module,
  lessons: Lessons<LessonContent[Module]>,
): SearchIndexContent[Module] {
  return makers[module](lessons);
}

function entries<Content, Lesson extends Content>(
  length: number,
  lessons: Lessons<Content>,
  entryOf: (lesson: Lesson) => string,
): string[] {
  return Array.from({ length }, (_, index) => {
    const lesson = lessons.get(index + 1);
    return lesson ? entryOf(lesson as Lesson) : "";
  });
}

function blockBlue(lesson: BlockLessonContent): string {
  if (lesson.quizLessonBoth === "quiz") return " ";
  // The first lesson shows pairs of words for their endings: what is left of them are no words.
  if (lesson.lessonNumber === 1) return "";
  return onlyWords([without("strong", lesson.forExamples.join(" "))], "+");
}

/** Each word once, in the order in which the conversation brings it in. */
function convoWords({ forExamples }: ConvoLessonContent): string {
  const words = onlyWords(forExamples).trim().split(" ");
  return spaced([...new Set(words)]);
}

/** The Spanish title. The travel story has English ones, which stay whole. */
function convoTitle({ lessonTitle }: ConvoLessonContent): string {
  return spaced([lessonTitle.startsWith("Travel Story:") ? lessonTitle : lessonTitle.split(" (")[0]!]);
}

export type VerbLesson = VerbLessonContent | VerbEndingLessonContent;

export const teachesEndings = (lesson: VerbLesson): lesson is VerbEndingLessonContent =>
  "replaceText" in lesson;

/** The conjugation tables in both languages; express lessons name their verbs first. */
function verbRed(lesson: VerbLesson): string {
  if (teachesEndings(lesson)) return " ";
  const { expressVerb, forExamples, engExamples } = lesson;
  const infinitives = expressVerb ? [...shortForms(forExamples), ...shortForms(engExamples)] : [];
  const foreign = tables.flatMap((table) => lesson[`forConj${table}`] ?? []);
  const english = tables.flatMap((table) => lesson[`engConj${table}`] ?? []);
  return spaced([
    ...infinitives.map(withoutTags),
    ...foreign.filter(isFilled).map(foreignRow),
    ...english.filter(isFilled).map(englishRow),
  ]);
}

export const tables = [0, 1, 2, 3, 4, 5] as const;

// Examples of verbs come in pairs: a short form, then its sentence.
export const shortForms = <Example>(examples: Example[]) => examples.filter((_, index) => index % 2 === 0);
export const sentences = <Example>(examples: Example[]) => examples.filter((_, index) => index % 2 === 1);

const isFilled = (row: string) => row !== "-";

const foreignRow = (row: string) =>
  withoutTags(row)
    .replace(/(él|ellos)\/ellas?/, "$1")
    .replace(/[()]/g, "")
    .replaceAll(" / ", " ");

const englishRow = (row: string) =>
  withoutTags(row)
    .replace(/he\/she(?:\/it)?/, "he")
    .replace(/\((?:in)?formal\)|\(plural\)/g, "")
    .replace(/[()]/g, "")
    .replaceAll(" / ", " ");

function verbBlue(lesson: VerbLesson): string {
  if (teachesEndings(lesson)) return "";
  return onlyWords(sentences(lesson.forExamples).map((sentence) => without("strong", withoutNote(sentence))));
}

const forms = "<em> / </em>";

/** The words and phrases of the lesson as it writes them, each before its English. Sentences are no words. */
function vocabRed({ forExamples, engExamples }: VocabLessonContent): string {
  const parts = forExamples.flatMap((foreign, index) => {
    const english = engExamples[index]!;
    if (!english) return [];
    const isWord = foreign.includes(forms) || !foreign.includes("<strong>");
    return [
      isWord ? foreign.replace(/^[*/]/, "").replace(forms, " ") : "",
      english.includes("<em>") ? "" : english,
    ];
  });
  return spaced(parts.map((part) => withoutTags(part).replace(/[/,]/g, " ").trim()).filter(Boolean));
}

function vocabBlue({ forExamples, engExamples }: VocabLessonContent): string {
  const marked = forExamples.flatMap((foreign, index) => {
    const english = engExamples[index]!;
    const isMarked = english && foreign.includes("<strong>") && !foreign.includes(forms);
    return isMarked ? [without("strong", foreign), without("em", english)] : [];
  });
  return onlyWords(marked);
}

/** A text without its marked parts. */
const without = (mark: "strong" | "em", text: string) =>
  text.replace(new RegExp(`<${mark}\\b[^>]*>.*?</${mark}>`, "g"), " ");

/** A note stands before its sentence, between two percent signs. */
export const withoutNote = (text: string) => text.replace(/^%[^%]*%/, "");

export const withoutTags = (text: string) => text.replace(/<br>/g, " ").replace(/<[^>]+>/g, "");

/** Words as the search compares them. Of all other characters only the `admitted` ones stay. */
function onlyWords(texts: string[], admitted = ""): string {
  const words = strip(withoutTags(texts.join(" "))).replace(new RegExp(`[^a-z${admitted} ]`, "g"), " ");
  return spaced([words]);
}

/** With a blank before each word and after the last: that is how the search tells words apart. */
const spaced = (parts: string[]) => ` ${parts.join(" ")} `.replace(/\s+/g, " ");
