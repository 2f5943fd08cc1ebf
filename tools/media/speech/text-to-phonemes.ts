import { numberInEnglish } from "../../../course/number-spelling.ts";
import type { Language } from "../wish.ts";
import { englishWord } from "./english-sounds.ts";
import { spokenSpanish } from "./spanish-read-aloud.ts";
import { spanishWord } from "./spanish-sounds.ts";
import { marks } from "./speech-notation.ts";

// From a text to the signs that say it, as `speech-notation.ts` reads them: "The word [casa] means ___."

const { rises, staysUp, waits } = marks;
const languages: Record<Language, { other: Language; soundsOf(text: string): string }> = {
  es: {
    other: "en",
    soundsOf: (text) => withStress(spokenSpanish(text).replace(/\p{L}+/gu, spanishWord)),
  },
  en: { other: "es", soundsOf: englishSounds },
};

export function toPhonemes(text: string, language: Language): string {
  // "/e/" asks for the model's sounds themselves.
  const [, sounds] = /^\s*\/(\S+)\/\s*$/.exec(text) ?? [];
  if (sounds) return withStress(sounds);
  const stretches = withQuestions(withLists(withGaps(withoutSilentSigns(text)))).split(/[[\]]/);
  return stretches
    .map((stretch, at) => {
      const own = at % 2 === 0;
      const spoken = languages[own ? language : languages[language].other].soundsOf(stretch);
      return own ? spoken : withPausesAround(spoken, stretches[at - 1]!, stretches[at + 1]!);
    })
    .join("")
    .replace(/ +/g, " ")
    .replace(/ (?=[,.;:!?])/g, "")
    .trim();
}

/** Words like "el" and "a" are hardly there among others. Alone they are stressed like any word. */
function withStress(spoken: string): string {
  return spoken.replace(/[^,.;:!?]+/g, (phrase) =>
    /\S \S|ˈ/.test(phrase) ? phrase : phrase.replace(/[aeiou]/, "ˈ$&"),
  );
}

/** Without signs that have no sound. A hyphen before an ending and a slash between two forms are pauses or nothing. */
function withoutSilentSigns(text: string): string {
  return text
    .replace(/["“”«»*<>&()]/g, " ")
    .replace(/ ?\/ ?/g, ", ")
    .replace(/(?<![\p{L}\d])[-–—](?=\p{L})/gu, "") // "-ar"
    .replace(/(?<=\p{L})-(?=\p{L})/gu, " ");
}

/** A gap to fill in is spoken as a wait, as a teacher would; at the end of a text the voice just stays up. */
function withGaps(text: string): string {
  return text.replace(/ *(?:_ ?)+/g, (_, at: number) => {
    const [before, after] = [text.slice(0, at), text.slice(at).replaceAll("_", "")];
    if (!/[\p{L}\d]/u.test(before)) return "";
    return /[\p{L}\d]/u.test(after) ? `${staysUp},${waits} ` : staysUp;
  });
}

/** A list stays up until its last item: "pan, leche y queso". */
function withLists(text: string): string {
  const item = String.raw`[^\s,.:;!?¿]+(?: [^\s,.:;!?¿]+){0,2}`;
  const list = new RegExp(`(?:${item}, )+${item}(?= (?:y|e|o|u|and|or) )`, "gu");
  return text.replace(list, (items) => items.replaceAll(",", `${staysUp},`) + staysUp);
}

const questionWordFirst =
  /^\W*((a|de|con|para|por|en|desde|hasta|y|pero|entonces|and|but|so|to|at|in|from|with),? )*(qué|quién|cómo|cuándo|cuál|cuánt|a?dónde|what|who|when|where|why|how|which)/i;

/** Questions rise at their end, but for those with a question word and those that offer a choice: "¿Café o té?" */
function withQuestions(text: string): string {
  return text.replace(/(¿[^?]*|[^.!?:]*)\?/g, (all, question: string) =>
    questionWordFirst.test(question) || / (o|u|or) /.test(question) ? all : `${question}${rises}?`,
  );
}

function englishSounds(text: string): string {
  const words = text
    .replace(/\d+/g, (digits) => numberInEnglish(Number(digits)))
    .replace(/(?<!\S)\+(?!\S)/g, "plus")
    .replace(/(?<!\S)=(?!\S)/g, "equals")
    .split(/([\p{L}'’]+)/u);
  return words
    .map((word, at) => {
      if (at % 2 === 0) return word;
      const beside = (sign: number, next: number) => (words[sign] === " " ? (words[next] ?? "") : "");
      return englishWord(word, {
        before: beside(at - 1, at - 2),
        after: beside(at + 1, at + 2),
        isLast: !/^ /.test(words[at + 1]!),
      });
    })
    .join("");
}

/** A single word of the other language is clearer with a short pause on either side. */
function withPausesAround(spoken: string, before: string, after: string): string {
  if (spoken.trim().includes(" ")) return spoken;
  return `${/\p{L} $/u.test(before) ? ", " : ""}${spoken}${/^ \p{L}/u.test(after) ? "," : ""}`;
}
