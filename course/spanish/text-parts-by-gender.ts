import type { TextPartWithGender } from "../text-parts-by-gender.ts";

const determiner = /^(?:el|la|l[oa]s|un[oa]?s?|es[ae]s?|est[aeo]s?|esos|aquel|aquell[oa]s?)$/i;
const masculine = /^(?:el|un|este|ese|aquel)$|os?$/i;
const feminine = /as?$/i;
/** Titles in lessons on gender. They have no color, because they aren't nouns themselves. */
const withoutGender = /^(?:masculino|femenino|otros)$/i;

/** Matches marked letters, together with the rest of their word and the words beside it. */
const markedPart =
  /(?:(?<!\p{L})(?<before>\p{L}+) )?(?<start>\p{L}*)<(?<mark>strong|em)>(?<marked>[^<]*)<\/\k<mark>>(?<end>\p{L}*)(?=(?<noun>(?: otr[oa]s| dos)? (?:\p{L}|<\/?em>)+)?)/gu;

function genderOf(word: string): TextPartWithGender["gender"] {
  if (withoutGender.test(word)) return null;
  if (masculine.test(word)) return "masculine";
  return feminine.test(word) ? "feminine" : null;
}

/**
 * Splits a text into parts, each with one gender or none. Only words in <strong> or <em>, and an article or noun beside
 * them, have a gender.
 */
export function splitByGender(text: string, isSentence: boolean): TextPartWithGender[] {
  const parts: TextPartWithGender[] = [];
  let from = 0;
  for (const found of text.matchAll(markedPart)) {
    // Skips a noun that was already colored together with its article.
    if (found.index < from) continue;
    const { before = "", start = "", marked = "", end = "", noun = "" } = found.groups!;
    const article = determiner.test(before) ? before : "";
    const word = `${start}${marked}${end}`;
    const [first = ""] = word.split(" ");
    const gender = genderOf(article || (determiner.test(first) ? first : word));
    const begin = found.index + (before && !article ? before.length + 1 : 0);
    const finish = found.index + found[0].length + (isSentence && determiner.test(word) ? noun.length : 0);
    parts.push({ text: text.slice(from, begin), gender: null }, { text: text.slice(begin, finish), gender });
    from = finish;
  }
  return [...parts, { text: text.slice(from), gender: null }].filter((part) => part.text);
}
