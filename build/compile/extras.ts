import type { ModuleKey } from "../../app/addresses.ts";
import type { SectionPlan } from "../../course/block/catalogue.ts";
import type { Loan, Section } from "../../course/forms.ts";
import type { ConvoLine, Item, Texts } from "../../course/records.ts";
import { scenePicture } from "./convo.ts";
import { withoutTags } from "./search.ts";
import { englishMarkup, foreignMarkup } from "./text.ts";

// A section of a grammar lesson is followed by sentences of other lessons that hold the word it teaches.

/** A sentence that grammar lessons may borrow, in plain texts. */
export interface Sentence extends Texts {
  /** The lesson that records it: "block/9". */
  lesson: string;
  /** Its place there, from 1, as authors count. */
  position: number;
  /** Only an author who chose it by hand borrows it. */
  byHand: boolean;
  media: Pick<Item, "picture" | "fast" | "slow">;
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
export function findExtras(sections: Section[], plans: SectionPlan[], sentences: Sentence[]): Item[][] {
  const taken = new Set<Sentence>();
  const taught = taughtPairs(sections);
  return sections.map((section, index) => {
    const { extras: most = 0, extraHint, afterPreposition } = plans[index] ?? {};
    const pairs = most || section.borrows ? taught.filter((pair) => pair.section === section) : [];
    const withHint = (marked: Texts, { media }: Sentence): Item => {
      const form = /<strong>(.*?)<\/strong>/.exec(marked.foreign)?.[1]?.toLowerCase() ?? "";
      const hint = typeof extraHint === "string" ? extraHint : extraHint?.[form];
      return { kind: "sentence", ...marked, ...media, ...(hint && { hint }) };
    };
    if (section.borrows) {
      return section.borrows.map((loan) => {
        const { sentence, ...marked } = borrowed(loan, pairs, sentences);
        return withHint(marked, sentence);
      });
    }
    const found: Item[] = [];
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

/** What a lesson has to lend. Words, remarks in parentheses and second forms make no sentence. */
export function sentencesOf(module: ModuleKey, lesson: number, items: readonly Item[]): Sentence[] {
  const sentences = items.filter(({ kind }) => kind === "sentence");
  return sentences.flatMap((item, index) => {
    const { picture, fast, slow } = item;
    const [foreign, english] = [withoutTags(item.foreign), withoutTags(item.english)];
    if (!/[.!?]$/.test(foreign) || /[(/]/.test(foreign + english)) return [];
    const isAnswer = module === "convo" && foreign.length < tellingLength;
    const scene = module === "convo" && `/${scenePicture(lesson, (item as ConvoLine).speaker)}`;
    return {
      lesson: `${module}/${lesson}`,
      position: index + 1,
      byHand: module === "verb" || item.note !== undefined || isAnswer,
      foreign,
      english,
      media: { picture: scene || picture, fast, slow },
    };
  });
}
