/*
 * Reduces different spellings of an English sentence to one form that can be compared as a string.
 * Lower case and straight apostrophes come first, because the patterns of both tables expect them.
 * Punctuation goes last, since many contractions are recognized by it.
 */
import { removeAccents } from "../accent-removal.ts";

/**
 * Applied from top to bottom, and a later pair may rely on an earlier one: "jewellery" becomes
 * "jewelery", then "jewelry".
 */
const britishSpellings: readonly [british: RegExp, american: string][] = [
  [/\b(behavi|col|endeav|fav|flav|harb|hon|hum|lab|neighb|rum|sav|vap)our/g, "$1or"],
  [
    /\b((?:apolog|civil|critic|emphas|memor|organ|real|recogn|social|special|summar)i)s(?=e|ing|ation)/g,
    "$1z",
  ],
  [/\b((?:centi|kilo|milli)?met|cent|lit|theat|fib)re/g, "$1er"],
  [/\b(cancel|fuel|jewel|label|marvel|model|travel)l(?=ed|er|ing|ery)/g, "$1"],
  [/\bjewelery/g, "jewelry"],
  [/\b(anal|paral)ys(?=e|ing)/g, "$1yz"],
  [/\bcosy/g, "cozy"],
  [/\bgrey/g, "gray"],
  [/\b(def|off|pret)ence/g, "$1ense"],
  [/\blicence/g, "license"],
  [/\bpractis/g, "practic"],
  [/\bprogramme/g, "program"],
  [/\bpyjamas/g, "pajamas"],
  [/\b(dialog|catalog)ue/g, "$1"],
  [/\btyre/g, "tire"],
  [/\baeroplane/g, "airplane"],
  [/\bmoustache/g, "mustache"],
  [/\bplough/g, "plow"],
  [/\bmaths\b/g, "math"],
  [/\bmu(m|mmy)\b/g, "mo$1"],
  [/\ban\b/g, "a"],
];

const wordsBeforeIs = "that|there|here|what|who|where|when|how";
/**
 * Keeps "were", "well" and "its", which are words of their own, while "we're", "we'll" and "it's"
 * are expanded.
 */
const contractions: readonly [short: RegExp, long: string][] = [
  [/\b(?:can'?t|cannot)\b/g, "can not"],
  [/\bwon't\b/g, "will not"],
  [/\b(do|does|did|is|are|was|were|has|have|had|could|would|should|must)n'?t\b/g, "$1 not"],
  [/\bi'?m\b/g, "i am"],
  [/\b(you|we|they)'?re\b(?<!\bwere)/g, "$1 are"],
  [/\b(i|you|we|they)'?ve\b/g, "$1 have"],
  [/\b(i|you|he|she|it|we|they)'ll\b/g, "$1 will"],
  [/\b(i|you|he|she|it|we|they)'d\b/g, "$1 would"],
  [new RegExp(`\\b(${wordsBeforeIs}|he|she|it)'s\\b`, "g"), "$1 is"],
  [new RegExp(`\\b(${wordsBeforeIs})s\\b`, "g"), "$1 is"],
];

/** Makes English texts comparable: turns "What’s your favourite colour?" into "what is your favorite color". */
export function normalizeEnglish(text: string): string {
  let plain = removeAccents(text.toLowerCase()).replaceAll("’", "'");
  for (const [found, instead] of [...contractions, ...britishSpellings])
    plain = plain.replace(found, instead);
  // Removes the apostrophe instead of making it a space, so "john's" stays one word, "johns". A
  // text of punctuation alone ends up empty.
  return plain
    .replaceAll("'", "")
    .replace(/[^a-z0-9]+/g, " ")
    .trim();
}
