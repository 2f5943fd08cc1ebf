// Finds drawings, people, poses and places by the words of an author, who may write "apples" or "waving".

import { editDistance } from "../../../course/edit-distance.ts";
import { PEOPLE } from "./people/cast.ts";
import { POSES } from "./people/poses.ts";
import { PLACES } from "./places/places.ts";
import { findDrawing, iconNames } from "./things/drawings.ts";
import { OWN_DRAWINGS } from "./things/own-drawings.ts";
import { PLACE_PREFIX } from "./things/thing-sprite.ts";
import { THING_SYNONYMS } from "./things/thing-synonyms.ts";

/** Synonyms are separated by blanks, as in "big large". */
export type NameTable = Record<string, { synonyms?: string }>;

export function findNameInTable(table: NameTable, word: string): string | undefined {
  if (Object.hasOwn(table, word)) return word;
  return Object.keys(table).find((name) => table[name]!.synonyms?.split(" ").includes(word));
}

export const findPlaceName = (word: string) => findNameInTable(PLACES, word);
export const findPoseName = (word: string) =>
  possibleSpellings(word, verbForms)
    .map((form) => findNameInTable(POSES, form))
    .find(Boolean);
export const findPersonName = (word: string) =>
  possibleSpellings(word, singular)
    .map((form) => findNameInTable(PEOPLE, form))
    .find(Boolean);

/**
 * Returns the name of the drawing for an author's word: "red-apple" for "apples", or "place:kitchen" for "kitchen" if
 * only a place has this name.
 */
export function findDrawingName(word: string): string | undefined {
  for (const form of possibleSpellings(word, singular)) {
    const name =
      !Object.hasOwn(OWN_DRAWINGS, form) && Object.hasOwn(THING_SYNONYMS, form)
        ? THING_SYNONYMS[form]!
        : form;
    if (findDrawing(name)) return name;
  }
  const place = findPlaceName(word);
  return place && PLACE_PREFIX + place;
}

function possibleSpellings(word: string, others: (word: string) => string[]): string[] {
  const plain = word
    .toLowerCase()
    .normalize("NFD")
    .replace(/[\u0300-\u036f']/g, "")
    .replace(/_/g, "-");
  return [plain, ...others(plain)];
}

const singular = (word: string) => [
  word.replace(/s$/, ""),
  word.replace(/es$/, ""),
  word.replace(/ies$/, "y"),
];

function verbForms(word: string): string[] {
  const stem = word.replace(/(ing|ed|es|s)$/, "");
  return [stem, `${stem}e`, stem.replace(/(.)\1$/, "$1"), word.replace(/s$/, "")];
}

let things: string[] | undefined;
export function allThingWords(): string[] {
  things ??= [
    ...new Set([...Object.keys(OWN_DRAWINGS), ...Object.keys(THING_SYNONYMS), ...iconNames()]),
  ].sort();
  return things;
}

export function similarWords(word: string, candidates: Iterable<string>): string[] {
  const scored = [...new Set(candidates)].map((candidate) => ({
    candidate,
    far: wordDistance(word, candidate),
  }));
  return scored
    .filter(({ far }) => far <= Math.max(2, word.length * 0.5))
    .sort((a, b) => a.far - b.far || a.candidate.length - b.candidate.length)
    .slice(0, 5)
    .map(({ candidate }) => candidate);
}

/** Returns the edit distance, or less if one word is part of the other. */
function wordDistance(a: string, b: string): number {
  const parts = b.split("-");
  if (parts.includes(a) || a.split("-").includes(b)) return 0.5 + parts.length / 10;
  if (a.length > 3 && b.startsWith(a)) return 1;
  return editDistance(a, b);
}
