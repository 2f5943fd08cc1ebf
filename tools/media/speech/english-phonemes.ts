// Looks up American English words in a pronouncing dictionary, and adds endings such as -s and -ing by rule.

import { readFileSync } from "node:fs";
import { spanishWordPhonemes } from "./spanish-phonemes.ts";

/**
 * Some words have several pronunciations. `NOUN` is used after words such as "an": "an excuse". `None` is for the last
 * word of a phrase, where short words are stressed, too: "Yes, I can."
 */
type Pronunciation = string | { DEFAULT: string; NOUN?: string; None?: string };

let dictionary: Record<string, Pronunciation> | undefined;

/** Words that the dictionary lacks, or whose `DEFAULT` is wrong in the course: "I live here." */
const irregularWords = new Map(
  Object.entries({
    afterward: "ˈæftəɹwəɹd",
    brr: "bˈɜɹ",
    brrr: "bˈɜɹ",
    drawing: "dɹˈɔɪŋ",
    id: "ˌIdˈi",
    ing: "ˈɪŋ",
    live: "lˈɪv",
    lives: "lˈɪvz",
    mailmen: "mˈAlmˌɛn",
    ms: "mˈɪz",
    torres: "tˈɔɹəs",
    tv: "tˌivˈi",
  }),
);

function lookUp(word: string, { before, isLast }: Partial<Neighbors> = {}): string | undefined {
  dictionary ??= JSON.parse(readFileSync(new URL("model/english-words.json", import.meta.url), "utf8"));
  const lower = word.toLowerCase();
  const added = irregularWords.get(lower);
  if (added) return added;
  const forms = [word, lower, lower.slice(0, 1).toUpperCase() + lower.slice(1)];
  const entry = forms.map((form) => dictionary![form]).find(Boolean);
  if (typeof entry !== "object") return entry;
  return (wordBeforeNoun.test(before ?? "") && entry.NOUN) || (isLast && entry.None) || entry.DEFAULT;
}

const wordBeforeNoun = /^(?:an?|any|my|no|the|your)$/i;

const vowels = "AIOWYaeiouæɑɔəɛɜɪʊʌᵻɐ";
const voiced = `${vowels}bdɡvðzʒʤmnŋlɹɾᵊ`;

/** The words before and after a word. They are empty where punctuation stands in between. */
interface Neighbors {
  before: string;
  after: string;
  isLast: boolean;
}

export function englishWordPhonemes(written: string, neighbors: Neighbors): string {
  const word = written.replaceAll("’", "'");
  const lower = word.toLowerCase();
  const { before, after } = neighbors;
  const isBeforeVowel = vowels.includes((lookUp(after) ?? "").replace(/[ˈˌ]/g, "").slice(0, 1) || "-");
  if (lower === "the") return isBeforeVowel ? "ði" : "ðə";
  if (lower === "a") return isLetterName(word, neighbors) ? "ˈA" : "ɐ";
  if (lower === "to" && after) return isBeforeVowel ? "tʊ" : "tə";
  if (word === "I") return "ˌI";
  if (lower === "close" && !/^(very|too|so)$/i.test(before)) return "klˈOz";
  if (lower === "used" && after === "to") return "jˈust";
  // "I read it" is a past tense. The present would be "I'm reading it".
  if (lower === "read" && before === "I" && after === "it") return "ɹˈɛd";
  // Read an unknown word as a Spanish name.
  return lookUp(word, neighbors) ?? phonemesFromStem(lower) ?? spanishWordPhonemes(lower);
}

/** Whether "a" is the letter and not the article: "the letter a", "ends in a." */
const isLetterName = (word: string, { before, isLast }: Neighbors) =>
  isLast || /^(letter|vowel)$/.test(before) || (word === "A" && before !== "");

function phonemesFromStem(word: string): string | undefined {
  const owner = word.replace(/'s?$/, "");
  if (owner !== word) return withEnding(owner, "s") ?? `${spanishWordPhonemes(owner)}z`;
  for (const ending of ["s", "ed", "ing", "est", "er"]) {
    if (!word.endsWith(ending)) continue;
    const stem = word.slice(0, -ending.length);
    // Spellings of the stem, for words such as nicest, asked, cities, boxes and bigger.
    const stems = ending === "s" ? [stem] : [`${stem}e`, stem];
    stems.push(stem.replace(/ie?$/, "y"), stem.replace(/e$/, ""), stem.replace(/(.)\1$/, "$1"));
    const phonemes = stems.map((form) => withEnding(form, ending)).find(Boolean);
    if (phonemes) return phonemes;
  }
  return undefined;
}

/** Adds the phonemes of an ending. Those of "s" and "ed" depend on the last phoneme of the stem. */
function withEnding(stem: string, ending: string): string | undefined {
  const phonemes = lookUp(stem);
  if (!phonemes) return undefined;
  const last = phonemes.at(-1)!;
  if (ending === "s") return phonemes + ("szʃʒʧʤ".includes(last) ? "ᵻz" : voiced.includes(last) ? "z" : "s");
  if (ending === "ed") return phonemes + ("td".includes(last) ? "ᵻd" : voiced.includes(last) ? "d" : "t");
  return phonemes + { ing: "ɪŋ", er: "əɹ", est: "əst" }[ending];
}
