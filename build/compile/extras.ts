import { posix } from "node:path";
import type { SectionPlan } from "../../course/block/catalogue.ts";
import type {
  Conversation,
  GrammarLesson,
  Loan,
  Section,
  VerbLesson,
  VocabularyLesson,
} from "../../course/forms.ts";
import {
  blockExampleMedia,
  convoLineMedia,
  type ItemMedia,
  linePicture,
  speakerOfLine,
  verbEntryMedia,
  vocabEntryMedia,
} from "../../course/media-names.ts";
import type { ExtraExamples } from "../../course/records.ts";
import { englishMarkup, foreignMarkup, plain } from "./text.ts";
import { compileVocabularyLesson, entriesOf } from "./vocab.ts";

// A section of a grammar lesson is followed by sentences of other lessons that hold the word it teaches.

export interface Sentence {
  /** The lesson that records it: "block/9". */
  lesson: string;
  /** Its place there, from 1, as authors count. */
  position: number;
  /** Only an author who chose it by hand borrows it. */
  byHand: boolean;
  foreign: string;
  english: string;
  /** From the root of the course. */
  media: ItemMedia;
}

export interface Extra {
  foreign: string;
  english: string;
  /** From the root of the course. */
  media: ItemMedia;
}

/** So that extras come from all over the course. */
const mostFromOneLesson = 2;
/** Shorter lines of a conversation only answer the one before: "Sí, con dos." */
const tellingLength = 20;

/** Other Spanish for an English word that sections teach: "on Mondays" is "los lunes", and "on" is not "en" there. */
const alsoSaid: Record<string, string> = {
  for: "para|por|durante|desde",
  on: "(?:el|los) (?:lunes|martes|miércoles|jueves|viernes|sábados?|domingos?)",
  her: "sus?",
  "to her": "a sus?",
  // "Te gusta" is "you like", where "you" is no object
  you: "gustan?",
  // "Eso es todo" and "¿Quién es ese señor?" have a word of their own for "that"
  "that's": "es[eao]",
  "is that": "es[eao]",
  // "no hay" is taught by itself
  "there's": "no",
};

const prepositionBefore =
  /(?<!\p{L})(a|con|contra|de|desde|en|entre|hacia|para|por|según|sin|sobre) <strong>/iu;

/** The extras of each section, for the sections in `plans` that have any. No sentence follows two sections. */
export function findExtras(sections: Section[], plans: SectionPlan[], sentences: Sentence[]): Extra[][] {
  const taken = new Set<Sentence>();
  const taught = taughtPairs(sections);
  return sections.map((section, index) => {
    const { extras: most = 0, extraHint, afterPreposition } = plans[index] ?? {};
    const pairs = most || section.borrows ? taught.filter((pair) => pair.section === section) : [];
    const withHint = (marked: { foreign: string; english: string }, sentence: Sentence): Extra => {
      const form = /<strong>(.*?)<\/strong>/.exec(marked.foreign)?.[1]?.toLowerCase() ?? "";
      const hintText = typeof extraHint === "string" ? extraHint : extraHint?.[form];
      const hint = hintText ? ` <i class='qhint'>(${hintText})</i>` : "";
      return { ...marked, english: marked.english + hint, media: sentence.media };
    };
    if (section.borrows) {
      return section.borrows.map((loan) => {
        const { sentence, ...marked } = borrowed(loan, pairs, sentences);
        return withHint(marked, sentence);
      });
    }
    const found: Extra[] = [];
    const fromLesson = new Map<string, number>();
    for (const sentence of sentences) {
      if (found.length === most) break;
      const fromThere = fromLesson.get(sentence.lesson) ?? 0;
      if (sentence.byHand || taken.has(sentence) || fromThere === mostFromOneLesson) continue;
      const marked = pairs.flatMap((pair) => markedAs(pair, sentence))[0];
      if (!marked) continue;
      if (afterPreposition !== undefined && prepositionBefore.test(marked.foreign) !== afterPreposition)
        continue;
      found.push(withHint(marked, sentence));
      fromLesson.set(sentence.lesson, fromThere + 1);
      taken.add(sentence);
    }
    return found;
  });
}

/** The sentence that an author chose, with the taught words marked. */
function borrowed(loan: Loan, pairs: Pair[], sentences: Sentence[]) {
  const [place, ...words] = typeof loan === "string" ? [loan] : loan;
  const sentence = sentences.find(({ lesson, position }) => `${lesson}/${position}` === place);
  if (!sentence) throw new Error(`There is no sentence ${place} to borrow.`);
  const [foreign, english] = words;
  const choices =
    foreign && english ? [{ foreign: wholeWords(foreign), english: wholeWords(english) }] : pairs;
  for (const choice of choices) {
    const marked = [
      withFirstMarked(sentence.foreign, choice.foreign),
      withFirstMarked(sentence.english, choice.english),
    ];
    if (marked[0] && marked[1]) {
      return { sentence, foreign: foreignMarkup(marked[0]), english: englishMarkup(marked[1]) };
    }
  }
  throw new Error(
    `"${sentence.foreign}" (${place}) does not hold the taught words; name those that it has: ["${place}", "...", "..."]`,
  );
}

interface Pair {
  section: Section;
  /** The Spanish words as text: most sentences do not hold them, and this finds out fast. */
  words: string;
  foreign: RegExp;
  english: RegExp;
  /** All words for this English one, those of the lesson first: "el", "la", "los" and "las" for "the". */
  sameMeaning: RegExp;
}

const wholeWords = (words: string) => new RegExp(`(?<!\\p{L})(${words})(?!\\p{L})`, "giu");

/** What the examples of each section mark, once each: "después de" and "after". */
function taughtPairs(sections: Section[]): Pair[] {
  const lastMarked = (text: string) => [...text.matchAll(/\*([^*]+)\*/g)].at(-1)?.[1]?.toLowerCase();
  const wordsFor = new Map<string, Set<string>>();
  const marked = sections.flatMap((section) => {
    const pairs = new Map<string, { section: Section; foreign: string; english: string }>();
    for (const example of section.examples) {
      const [foreign, english] = [lastMarked(example[0]), lastMarked(example[1])];
      if (!foreign || !english) continue;
      pairs.set(`${foreign}=${english}`, { section, foreign, english });
      wordsFor.set(english, (wordsFor.get(english) ?? new Set()).add(foreign));
    }
    return [...pairs.values()];
  });
  return marked.map(({ section, foreign, english }) => ({
    section,
    words: foreign,
    foreign: wholeWords(foreign),
    english: wholeWords(english),
    sameMeaning: wholeWords(
      [[...wordsFor.get(english)!].join("|").replace(/\bel\b/, "el|del|al"), alsoSaid[english] ?? []]
        .flat()
        .join("|"),
    ),
  }));
}

/** The sentence with the pair marked, if it holds both words just once: only then does one mean the other. */
function markedAs(pair: Pair, sentence: Sentence) {
  if (!sentence.foreign.toLowerCase().includes(pair.words)) return [];
  if (sentence.foreign.match(pair.sameMeaning)?.length !== 1) return [];
  const foreign = withOneMark(sentence.foreign, pair.foreign);
  const english = foreign && withOneMark(sentence.english, pair.english);
  return english && clauseOfMark(foreign) === clauseOfMark(english)
    ? [{ foreign: foreignMarkup(foreign), english: englishMarkup(english) }]
    : [];
}

/** "Gracias. ¿Cómo te llamas?" has no "te" for the "you" of "Thank you. What's your name?" */
const clauseOfMark = (text: string) => text.slice(0, text.indexOf("*")).split(/[.!?]\s/).length;

const withFirstMarked = (text: string, words: RegExp) => {
  const at = text.search(words);
  return at < 0 ? null : text.slice(0, at) + text.slice(at).replace(new RegExp(words.source, "iu"), "*$&*");
};

const withOneMark = (text: string, words: RegExp) =>
  text.match(words)?.length === 1 ? text.replace(words, "*$&*") : null;

/** The five lists of a record for its set number `set`; none when there are no extras. */
export function extraLists(set: number, extras: Extra[]): ExtraExamples {
  if (!extras.length) return {};
  return {
    [`forExtra${set}`]: extras.map(({ foreign }) => foreign),
    [`engExtra${set}`]: extras.map(({ english }) => english),
    [`imageExtra${set}`]: extras.map(({ media }) => `../../${media.picture}`),
    [`fastExtra${set}`]: extras.map(({ media }) => `../../${media.fast}`),
    [`slowExtra${set}`]: extras.map(({ media }) => `../../${media.slow}`),
  };
}

/** The sentences of a grammar lesson that others may borrow: whole ones, without notes and second forms. */
export function grammarSentences(number: number, lesson: GrammarLesson): Sentence[] {
  const examples = lesson.sections.flatMap((section) => section.examples);
  return examples.flatMap(([foreign, english, , options], index) =>
    sentence(`block/${number}`, index + 1, foreign, english, blockExampleMedia(index + 1), !options?.note),
  );
}

/** The example sentences of a vocabulary lesson. */
export function vocabularySentences(number: number, lesson: VocabularyLesson): Sentence[] {
  const media = vocabEntryMedia(compileVocabularyLesson(number, lesson).content);
  const sentences = entriesOf(lesson).flatMap(({ foreign, english, picture }, index) =>
    picture === undefined ? [{ foreign, english, media: media[index]! }] : [],
  );
  return sentences.flatMap(({ foreign, english, media }, index) =>
    sentence(`vocab/${number}`, index + 1, foreign, english, media),
  );
}

/** The sentences of a verb lesson. */
export const verbSentences = (number: number, { sentences }: VerbLesson): Sentence[] =>
  sentences.flatMap(([foreign, english], index) =>
    sentence(`verb/${number}`, index + 1, foreign, english, verbEntryMedia(2 * (index + 1)), false),
  );

/** The lines of a conversation; the search takes those that say something without it. */
export function conversationSentences(number: number, { lines }: Conversation): Sentence[] {
  return lines.flatMap(([foreign, english], index) => {
    const picture = `../${linePicture(number, speakerOfLine(index + 1))}`;
    const media = { picture, ...convoLineMedia(index + 1) };
    const isTelling = foreign.length >= tellingLength;
    return sentence(`convo/${number}`, index + 1, foreign, english, media, isTelling);
  });
}

function sentence(
  lesson: string,
  position: number,
  foreign: string,
  english: string,
  { picture, fast, slow }: ItemMedia,
  mayBeFound = true,
): Sentence[] {
  if (!/[.!?]$/.test(foreign) || /[(/]/.test(foreign + english)) return [];
  const fromRoot = (name: string) => posix.join(lesson, name);
  const media = { picture: fromRoot(picture), fast: fromRoot(fast), slow: fromRoot(slow) };
  return [{ lesson, position, byHand: !mayBeFound, foreign: plain(foreign), english: plain(english), media }];
}
