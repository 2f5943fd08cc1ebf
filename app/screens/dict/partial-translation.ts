import { type DictionarySide, normalizeForDictionary } from "../../../course/dictionary-normalization.ts";
import type { TranslationPair } from "../../../course/lesson-content.ts";
import type { LoadedDictionary } from "./loaded-dictionary.ts";

const longestPhrase = 6;
const maxTranslations = 2;

const wordsIn = (text: string) => text.match(/[\p{L}\p{N}'’]+/gu) ?? [];

/** Common words whose translation depends on the phrase, such as "have" in "I have been there" and "up" in "shut up". */
const functionWords = new Set(
  `a am an and are at away be been but by can could did do does down for from had has have he her him his i in is it
  lets me my no not of off on or our out over she so than that the their them they this to too up us was we were will with
  would you your`.split(/\s+/),
);

const hasOnlyFunctionWords = (part: string) =>
  normalizeForDictionary
    .english(part)
    .split(" ")
    .every((word) => functionWords.has(word));

/** Translates the longest phrases that the dictionary lists. In English, prefers those with a sure translation. */
export function translatePartsOf(
  dictionary: LoadedDictionary,
  text: string,
  side: DictionarySide,
): TranslationPair[] {
  if (side === "foreign") return selectParts(dictionary, text, side, () => true);
  const hasOneLikelyTranslation = (part: string, translations: readonly string[]) =>
    !hasOnlyFunctionWords(part) && (/^(?:the|an?) /i.test(part) || translations.length === 1);
  const sure = selectParts(dictionary, text, side, hasOneLikelyTranslation, 1);
  return sure.length ? sure : selectParts(dictionary, text, side, (part) => !hasOnlyFunctionWords(part));
}

function selectParts(
  dictionary: LoadedDictionary,
  text: string,
  side: DictionarySide,
  isWanted: (part: string, translations: readonly string[]) => boolean,
  most = maxTranslations,
): TranslationPair[] {
  const words = wordsIn(text);
  const parts: TranslationPair[] = [];
  for (let from = 0; from < words.length; from++) {
    for (let to = Math.min(words.length, from + longestPhrase); to > from; to--) {
      // Removes "'s" from a single word: "friend's" becomes "friend".
      const part = words
        .slice(from, to)
        .join(" ")
        .replace(/^(\S+)['’]s$/, "$1");
      const translations = dictionary.translationsOf(part, side);
      if (!translations.length || !isWanted(part, translations)) continue;
      const shown = translations.slice(0, most).join(", ");
      parts.push(side === "english" ? [shown, part] : [dictionary.addMissingAccents(part), shown]);
      from = to - 1;
      break;
    }
  }
  return parts;
}
