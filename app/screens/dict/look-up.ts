import type { PhrasesContent, Translated } from "../../../course/records.ts";
import { strip } from "../../../course/search-text.ts";

// Finds a text among everything that the lessons translate.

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
const mostParts = 8;

export function lookUp(phrases: PhrasesContent, typed: string, side: Side): Found {
  const found = find(phrases, typed, side);
  const texts = found.words.length || found.sentences.length ? [] : typed.split(/\s+/).slice(0, mostParts);
  const parts = texts.flatMap((text) => find(phrases, text, side).words.slice(0, 1));
  return { ...found, parts: [...new Set(parts)] };
}

function find({ words, sentences }: PhrasesContent, typed: string, side: Side): Omit<Found, "parts"> {
  const place = sideOf[side];
  const query = comparable(typed, side);
  if (!query) return { words: [], sentences: [] };
  const isSame = (text: string) => text.split(" / ").some((form) => comparable(form, side) === query);
  const holdsIt = (text: string) => `${strip(text)} `.includes(` ${query} `);
  const matching = (phrases: readonly Translated[], matches: (text: string) => boolean) =>
    asTyped(
      phrases.filter((phrase) => matches(phrase[place])),
      typed,
      place,
    );
  return {
    words: matching(words, isSame).slice(0, mostShown),
    sentences: matching(sentences, holdsIt)
      .sort((one, other) => one[place].length - other[place].length)
      .slice(0, mostShown),
  };
}

/** What the words say in the other language, each thing once: "limpia" adds nothing to "Limpio / Limpia". */
export function translationsOf(words: readonly Translated[], side: Side): string[] {
  const other = side === "foreign" ? "english" : "foreign";
  const told = new Set<string>();
  return words
    .map((word) => word[sideOf[other]])
    .filter((text) => {
      const forms = text.split(" / ").map((form) => comparable(form, other));
      const isNew = forms.some((form) => !told.has(form));
      for (const form of forms) told.add(form);
      return isNew;
    });
}

const beginnings = {
  foreign: /^(?:el|la|los|las|un|una|unos|unas) (?=.)/,
  english: /^(?:the|a|an|to) (?=.)/,
};

/** "The dog", "dog" and "Dog!" are one word; what stands in parentheses only explains. */
const comparable = (text: string, side: Side) =>
  strip(text.replace(/\([^)]*\)/g, ""))
    .trim()
    .replace(beginnings[side], "");

/** "Sí" is not "si": when a text stands there with the typed accents, the others don't count. */
function asTyped(found: Translated[], typed: string, place: 0 | 1): Translated[] {
  const exact = found.filter((phrase) => phrase[place].toLowerCase().includes(typed.trim().toLowerCase()));
  return exact.length ? exact : found;
}
