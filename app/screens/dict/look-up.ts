import { language } from "../../../course/config.ts";
import { withAnyAccent } from "../../../course/plain-letters.ts";
import type { PhrasesContent, Translated } from "../../../course/records.ts";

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
/** Nothing that the course says is as long, and browsers refuse an expression made of a whole page. */
const longestText = 500;

function lookUp(phrases: PhrasesContent, typed: string, side: Side): Found {
  const words = wordsThatAre(phrases, typed, side);
  const texts = words.length ? [] : typed.trim().split(/\s+/).slice(0, mostParts);
  const parts = texts.flatMap((text) => wordsThatAre(phrases, text, side).slice(0, 1));
  return { words, sentences: sentencesWith(phrases, typed, side), parts: [...new Set(parts)] };
}

/** On the side that somebody chose, or on the other where only that one knows the text. */
export function lookUpEither(
  phrases: PhrasesContent,
  typed: string,
  chosen: Side,
): { fromLessons: Found; typedIn: Side } {
  const found = lookUp(phrases, typed, chosen);
  const other = chosen === "foreign" ? "english" : "foreign";
  const there = known(found) < Infinity && lookUp(phrases, typed, other);
  return there && known(there) > known(found)
    ? { fromLessons: there, typedIn: other }
    : { fromLessons: found, typedIn: chosen };
}

const known = ({ words, sentences, parts }: Found) =>
  words.length || sentences.length ? Infinity : parts.length;

/** What stands before a word without being looked for. */
const beginnings = {
  foreign: [...language.articles, ...(language.subjects ?? [])].join("|"),
  english: "the |an? |to be |to ",
};
const persons = "I |you |he/she/it |he |she |we |they ";

function wordsThatAre(phrases: PhrasesContent, typed: string, side: Side): Translated[] {
  const pattern = patternIn(phrases, side);
  const whole = (text: string, before: string, marks = ".?!…", between = " / ") => {
    const word = pattern(text);
    const expression = new RegExp(
      `(?:^|${between})[¿¡]?(?:${before})?${word}[${marks}]*(?: \\(|${between}|$)`,
      "iu",
    );
    return word ? phrases.words.filter((phrase) => expression.test(phrase[sideOf[side]])) : [];
  };
  const before = beginnings[side];
  const plain = typed.trim().replace(new RegExp(`^(?:${before})(?=.)`, "i"), "");
  const tries = [
    // Who looks for "take" means "to take" rather than "take!".
    () => whole(typed, before, ".?…"),
    () => whole(plain, before, ".?…"),
    () => whole(plain, before),
    // "Lemon, lime"
    () => whole(plain, before, ".?!…", " / |, "),
    // "Went" alone is what anybody did.
    () => (side === "english" ? whole(plain, persons) : []),
  ];
  for (const find of tries) {
    const found = find();
    if (found.length) return found.slice(0, mostWords);
  }
  return [];
}

function sentencesWith(phrases: PhrasesContent, typed: string, side: Side): Translated[] {
  const place = sideOf[side];
  const pattern = patternIn(phrases, side)(typed);
  return phrases.sentences
    .filter(holding(pattern, place))
    .sort((one, other) => one[place].length - other[place].length)
    .slice(0, mostShown);
}

function holding(pattern: string, place: 0 | 1): (phrase: Translated) => boolean {
  const expression = new RegExp(`(?<!\\p{L})${pattern}(?!\\p{L})`, "iu");
  return (phrase) => pattern !== "" && expression.test(phrase[place]);
}

/** "Papa" is not "papá". But who types "nino", which stands nowhere, means "niño". */
function patternIn({ words, sentences }: PhrasesContent, side: Side): (text: string) => string {
  return (text) => {
    const asTyped = patternOf(text, false);
    const isThere = holding(asTyped, sideOf[side]);
    return words.some(isThere) || sentences.some(isThere) ? asTyped : patternOf(text, true);
  };
}

/** Who types "I am hungry" finds "I'm hungry", and the other way around. */
const verbs = ["am m", "are re", "is s", "will ll", "have ve"].map((forms) => forms.split(" "));
/** After these. "Grandma's" is hardly "Grandma is". */
const shortened = /^(?:i|you|he|she|it|we|they|that|there|here|what|who|where|how)$/;

/** Finds the words of a text, whatever stands between them. Empty when there are none, or too many. */
function patternOf(text: string, withAccents: boolean): string {
  if (text.length > longestText) return "";
  const words = text.toLowerCase().match(/[\p{L}\p{N}]+/gu) ?? [];
  const patterns = words.map((word, place) => {
    // "She went" stands there as "he/she/it went".
    if (!place && words.length > 1 && /^(?:he|she|it)$/.test(word)) return `(?:he/she(?:/it)?|${word})`;
    const verb = shortened.test(words[place - 1] ?? "") && verbs.find((forms) => forms.includes(word));
    if (verb) return `(?:${verb.join("|")})`;
    return withAccents ? withAnyAccent(word) : word;
  });
  return patterns.join("[^\\p{L}\\p{N}]+");
}

/** What the words say in the other language, each thing once: "limpia" adds nothing to "Limpio / Limpia". */
export function translationsOf(words: readonly Translated[], side: Side): string[] {
  const other = side === "foreign" ? "english" : "foreign";
  const told = words.filter(
    (word, place) => side === "foreign" || !words.slice(0, place).some((one) => isFormOf(word, one)),
  );
  const texts = told.map((word) => word[sideOf[other]]);
  const beginning = new RegExp(`^(?:${beginnings[other]})(?=.)`, "i");
  const known = new Set<string>();
  return (other === "english" ? meaningsOf(texts) : texts)
    .filter((text) => {
      const forms = text.split(/ \/ |, /).map((form) => form.toLowerCase().replace(beginning, ""));
      const isNew = forms.some((form) => !known.has(form));
      for (const form of forms) known.add(form);
      return isNew;
    })
    .slice(0, mostShown);
}

/** Who looks for "red" wants "rojo", not "rojos" as well. */
const isFormOf = ([form, meaning]: Translated, [word, english]: Translated) =>
  meaning.toLowerCase() === english.toLowerCase() &&
  !/^(?:I|you|he|she|it|we|they)\b/i.test(meaning) &&
  form.toLowerCase().startsWith(word.split(" / ")[0]!.toLowerCase().slice(0, -1));

/** The first of each word, then the second ones: another verb says more than another person. */
function meaningsOf(texts: readonly string[]): string[] {
  const lists = texts.map((text) => text.split(" / "));
  const longest = Math.max(0, ...lists.map((list) => list.length));
  return Array.from({ length: longest }, (_, place) => lists.flatMap((list) => list[place] ?? [])).flat();
}
