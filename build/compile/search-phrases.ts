import type { ModuleKey } from "../../app/addresses.ts";
import { individualVerbs } from "../../course/map/verb.ts";
import type {
  BlockLessonContent,
  LessonContent,
  PhrasesContent,
  Translated,
  VocabLessonContent,
} from "../../course/records.ts";
import { strip } from "../../course/search-text.ts";
import {
  sentences,
  shortForms,
  tables,
  teachesEndings,
  type VerbLesson,
  withoutNote,
  withoutTags,
} from "./search.ts";

// What the dictionary answers from when no translation service does: every word and sentence that the lessons
// translate.

const nothing: PhrasesContent = { words: [], sentences: [] };

const phrasesOf: { [Module in ModuleKey]: (lesson: LessonContent[Module]) => PhrasesContent } = {
  block: (lesson) => {
    const page = lesson as BlockLessonContent;
    if (page.quizLessonBoth === "quiz") return nothing;
    const examples = pairs(page.forExamples, page.engExamples);
    return { words: examples.flatMap(taughtWord), sentences: examples };
  },
  convo: (lesson) => ({ words: [], sentences: pairs(lesson.forExamples, lesson.engExamples) }),
  vocab: (lesson) => {
    const { forExamples, engExamples } = lesson as VocabLessonContent;
    const examples = pairs(forExamples, engExamples);
    const isSentence = ([, english]: Translated) => english.includes("<em>");
    return {
      words: [
        ...examples.filter((example) => !isSentence(example)),
        ...examples.filter(isSentence).flatMap(taughtWord),
      ],
      sentences: examples.filter(isSentence),
    };
  },
  verb: (content) => {
    const lesson = content as VerbLesson;
    if (teachesEndings(lesson)) return nothing;
    const examples = pairs(lesson.forExamples, lesson.engExamples);
    const forms = tables.flatMap((table) =>
      pairs(lesson[`forConj${table}`] ?? [], lesson[`engConj${table}`] ?? []),
    );
    // The other short forms have a person: the tables hold them too.
    const infinitives = shortForms(examples).filter(([foreign]) => !foreign.startsWith("("));
    return { words: [...infinitives, ...forms.map(withoutPerson)], sentences: sentences(examples) };
  },
};

const pairs = (foreign: string[], english: string[]) =>
  foreign.map((text, index): Translated => [text, english[index] ?? ""]);

/** The one marked part of a sentence and its one counterpart translate each other. */
function taughtWord([foreign, english]: Translated): Translated[] {
  const [word, ...others] = foreign.match(/(?<=<strong>).*?(?=<\/strong>)/g) ?? [];
  const [counterpart, ...more] = english.match(/(?<=<em>).*?(?=<\/em>)/g) ?? [];
  return word && counterpart && !others.length && !more.length ? [[word, counterpart]] : [];
}

/** Nobody looks for "(yo) estoy". */
const withoutPerson = ([foreign, english]: Translated): Translated => [
  foreign.replace(/\([^)]*\) /, ""),
  english,
];

/** The menus name these verbs, whether or not their lessons are written. */
const infinitives = individualVerbs.verbs.map(([foreign, english]): Translated => [foreign, `to ${english}`]);

/** `lessons` come module by module. */
export function compilePhrases(
  lessons: { [Module in ModuleKey]: Iterable<LessonContent[Module]> },
): PhrasesContent {
  const phrases = [
    ...Array.from(lessons.vocab, phrasesOf.vocab),
    ...Array.from(lessons.verb, phrasesOf.verb),
    ...Array.from(lessons.block, phrasesOf.block),
    ...Array.from(lessons.convo, phrasesOf.convo),
  ];
  return {
    words: once([...infinitives, ...phrases.flatMap(({ words }) => words)]),
    sentences: once(phrases.flatMap(({ sentences }) => sentences)),
  };
}

/** Without the lesson's marks; an adjective with one form for both genders stands there once. */
const plainForeign = (text: string) =>
  withoutTags(withoutNote(text))
    .replace(/^[*/]/, "")
    .replace(/^(.+) \/ \1$/, "$1");

/** As plain texts, and of those that differ only in their marks and capitals the first. */
function once(phrases: Translated[]): Translated[] {
  const found = new Map<string, Translated>();
  for (const [foreign, english] of phrases) {
    const plain: Translated = [plainForeign(foreign), withoutTags(english)];
    const key = plain.map(strip).join("=");
    const isLetter = plain.every((text) => text.length === 1 && text === plain[0]);
    const isFilled = plain.every((text) => text && text !== "-");
    if (isFilled && !isLetter && !found.has(key)) found.set(key, plain);
  }
  return [...found.values()];
}
