import { articles } from "../../../course/articles.ts";
import type { PhrasesContent, Translated } from "../../../course/records.ts";
import { config } from "../../config.ts";

// Finds a text among everything that the course translates.

export interface Found {
  /** Words and phrases that are just the text. */
  words: readonly Translated[];
  /** Sentences that hold it, the short ones first. */
  sentences: readonly Translated[];
  /** Of a text that stands nowhere as a whole: those of its words that do. */
  parts: readonly Translated[];
}

export type Side = "foreign" | "english";

const sideOf = { foreign: 0, english: 1 } as const;
const mostShown = 4;
const mostParts = 12;
const mostWords = 8;

export function lookUp(phrases: PhrasesContent, typed: string, side: Side): Found {
  const found = find(phrases, typed, side);
  const texts = found.words.length ? [] : typed.trim().split(/\s+/).slice(0, mostParts);
  const parts = texts.flatMap((text) => find(phrases, text, side).words.slice(0, 1));
  return { ...found, parts: [...new Set(parts)] };
}

function find({ words, sentences }: PhrasesContent, typed: string, side: Side): Omit<Found, "parts"> {
  const place = sideOf[side];
  const asTyped = patternOf(typed, false);
  if (!asTyped) return { words: [], sentences: [] };
  const within = (pattern: string) => {
    const expression = new RegExp(`(?<!\\p{L})${pattern}(?!\\p{L})`, "iu");
    return (phrase: Translated) => expression.test(phrase[place]);
  };
  // "Papa" is not "papá". But who types "nino", which is no word, means "niño".
  const isWord = words.some(within(asTyped)) || sentences.some(within(asTyped));
  const pattern = isWord ? asTyped : patternOf(typed, true);
  const whole = (text: string, before: string, marks = ".?!…") => {
    const word = patternOf(text, !isWord);
    const expression = new RegExp(`(?:^| / )[¿¡]?(?:${before})?${word}[${marks}]*(?: \\(| / |$)`, "iu");
    return words.filter((phrase) => expression.test(phrase[place]));
  };
  const before = beginnings[side];
  const plain = typed.trim().replace(new RegExp(`^(?:${before})(?=.)`, "i"), "");
  // Who looks for "take" means "to take" rather than "take!".
  const tries = [
    () => whole(typed, before, ".?…"),
    () => whole(plain, before, ".?…"),
    () => whole(plain, before),
    () => (side === "english" ? whole(plain, subjects) : []),
  ];
  let same: Translated[] = [];
  for (const find of tries) if (!same.length) same = find();
  return {
    words: same.slice(0, mostWords),
    sentences: sentences
      .filter(within(pattern))
      .sort((one, other) => one[place].length - other[place].length)
      .slice(0, mostShown),
  };
}

/** What stands before a word without being looked for. */
const beginnings = {
  foreign: articles[config.lessonLanguage].join("|"),
  english: "the |an? |to ",
};
/** "Went" alone is what anybody did. */
const subjects = "I |you |he/she/it |we |they ";

/** Letters that may be typed without their accents. */
const accented: Record<string, string> = {
  a: "[aàáâãä]",
  c: "[cç]",
  e: "[eèéêë]",
  i: "[iìíîï]",
  n: "[nñ]",
  o: "[oòóôõö]",
  u: "[uùúûü]",
};

/** Finds the words of a text, whatever stands between them. Empty when there are none. */
function patternOf(typed: string, withAccents: boolean): string {
  const [first = "", ...words] = typed.toLowerCase().match(/[\p{L}\p{N}]+/gu) ?? [];
  const isSomeone = words.length > 0 && /^(?:he|she|it)$/.test(first);
  const all = [isSomeone ? `(?:he/she/it|${first})` : lettersOf(first), ...words.map(lettersOf)];
  return all.join("[^\\p{L}\\p{N}]+");

  function lettersOf(word: string): string {
    return withAccents ? word.replace(/[aceinou]/g, (letter) => accented[letter]!) : word;
  }
}

/** What the words say in the other language, each thing once: "limpia" adds nothing to "Limpio / Limpia". */
export function translationsOf(words: readonly Translated[], side: Side): string[] {
  const other = side === "foreign" ? "english" : "foreign";
  const texts = words.map((word) => word[sideOf[other]]);
  const beginning = new RegExp(`^(?:${beginnings[other]})(?=.)`, "i");
  const told = new Set<string>();
  return (other === "english" ? meaningsOf(texts) : texts)
    .filter((text) => {
      const forms = text.split(" / ").map((form) => form.toLowerCase().replace(beginning, ""));
      const isNew = forms.some((form) => !told.has(form));
      for (const form of forms) told.add(form);
      return isNew;
    })
    .slice(0, mostShown);
}

/** The first of each word, then the second ones: another verb says more than another person. */
function meaningsOf(texts: readonly string[]): string[] {
  const lists = texts.map((text) => text.split(" / "));
  const longest = Math.max(0, ...lists.map((list) => list.length));
  return Array.from({ length: longest }, (_, place) => lists.flatMap((list) => list[place] ?? [])).flat();
}
