// Turns texts into phonemes, with marks for the voice. Texts may mix both languages: "The word [casa] means ___."

import { numberInEnglish } from "../../../course/number-spelling.ts";
import type { Language } from "../media-recipe.ts";
import { englishWordPhonemes } from "./english-phonemes.ts";
import { controlMarks } from "./phoneme-notation.ts";
import { spanishWordPhonemes } from "./spanish-phonemes.ts";
import { writeOutSpanish } from "./written-out-spanish.ts";

const { rises, staysUp, pausesAtGap } = controlMarks;
const languages: Record<Language, { other: Language; phonemesOf(text: string): string }> = {
  es: {
    other: "en",
    phonemesOf: (text) => withStress(writeOutSpanish(text).replace(/\p{L}+/gu, spanishWordPhonemes)),
  },
  en: { other: "es", phonemesOf: englishPhonemes },
};

export function toPhonemes(text: string, language: Language): string {
  // Between slashes, authors write phonemes instead of words: "/e/".
  const [, phonemes] = /^\s*\/(\S+)\/\s*$/.exec(text) ?? [];
  if (phonemes) return withStress(phonemes);
  const pieces = withQuestions(withLists(withGaps(withoutSilentCharacters(text)))).split(/[[\]]/);
  return pieces
    .map((piece, at) => {
      const own = at % 2 === 0;
      const spoken = languages[own ? language : languages[language].other].phonemesOf(piece);
      return own ? spoken : withPausesAround(spoken, pieces[at - 1]!, pieces[at + 1]!);
    })
    .join("")
    .replace(/ +/g, " ")
    .replace(/ (?=[,.;:!?])/g, "")
    .trim();
}

/** Stresses short words that stand alone. Within a sentence, "el" and "a" have no stress. */
function withStress(spoken: string): string {
  return spoken.replace(/[^,.;:!?]+/g, (phrase) =>
    /\S \S|ˈ/.test(phrase) ? phrase : phrase.replace(/[aeiou]/, "ˈ$&"),
  );
}

/**
 * Removes characters that aren't spoken, such as quotation marks. A slash or dash between two words becomes a
 * pause.
 */
function withoutSilentCharacters(text: string): string {
  return text
    .replace(/["“”«»*<>&()]/g, " ")
    .replace(/(?<!\p{L})['‘’]|['’](?!\p{L})/gu, "")
    .replace(/\b(Mrs?|Ms|Dr)\. /g, "$1 ")
    .replace(/ ?\/ ?| +[-–—] +/g, ", ")
    .replace(/(?<![\p{L}\d])[-–—](?=\p{L})/gu, "") // the hyphen of endings: "-ar"
    .replace(/(?<=\p{L})-(?=\p{L})/gu, " ");
}

/** Marks the gaps of exercise sentences. A gap at the end of a text needs no pause. */
function withGaps(text: string): string {
  return text.replace(/ *(?:_ ?)+/g, (_, at: number) => {
    const [before, after] = [text.slice(0, at), text.slice(at).replaceAll("_", "")];
    if (!/[\p{L}\d]/u.test(before)) return "";
    return /[\p{L}\d]/u.test(after) ? `${staysUp},${pausesAtGap} ` : staysUp;
  });
}

/** Keeps the voice up until the last item of a list: "pan, leche y queso". */
function withLists(text: string): string {
  const item = String.raw`[^\s,.:;!?¿]+(?: [^\s,.:;!?¿]+){0,2}`;
  const list = new RegExp(`(?:${item}, )+${item}(?= (?:y|e|o|u|and|or) )`, "gu");
  return text.replace(list, (items) => items.replaceAll(",", `${staysUp},`) + staysUp);
}

const questionWordFirst =
  /^\W*((a|de|con|para|por|en|desde|hasta|y|pero|entonces|and|but|so|to|at|in|from|with),? )*(qué|quién|cómo|cuándo|cuál|cuánt|a?dónde|what|who|when|where|why|how|which)/i;

/**
 * Lets the voice rise at the end of a question. It doesn't rise after a question word or in a choice: "¿Café o té?"
 */
function withQuestions(text: string): string {
  return text.replace(/(¿[^?]*|[^.!?:¿]*)\?/g, (all, question: string) =>
    questionWordFirst.test(question) || / (o|u|or) /.test(question) ? all : `${question}${rises}?`,
  );
}

function englishPhonemes(text: string): string {
  const words = text
    .replace(/\d+/g, (digits) => numberInEnglish(Number(digits)))
    .replace(/(?<!\S)\+(?!\S)/g, "plus")
    .replace(/(?<!\S)=(?!\S)/g, "equals")
    .split(/([\p{L}'’]+)/u);
  return words
    .map((word, at) => {
      if (at % 2 === 0) return word;
      const beside = (between: number, next: number) => (words[between] === " " ? (words[next] ?? "") : "");
      return englishWordPhonemes(word, {
        before: beside(at - 1, at - 2),
        after: beside(at + 1, at + 2),
        isLast: !/^ /.test(words[at + 1]!),
      });
    })
    .join("");
}

/** Adds a short pause around a single word of the other language, to make it clearer. */
function withPausesAround(spoken: string, before: string, after: string): string {
  if (spoken.trim().includes(" ")) return spoken;
  return `${/\p{L} $/u.test(before) ? ", " : ""}${spoken}${/^ \p{L}/u.test(after) ? "," : ""}`;
}
