// Words with a ready-made picture line, because no single drawing shows them. A line that is just such a word draws
// that picture; the author may add a place and a time.
import { CHARACTER } from "./ready-made-pictures/character.ts";
import { EVERYDAY_IDEAS } from "./ready-made-pictures/everyday.ts";
import { LITTLE_WORDS } from "./ready-made-pictures/little-words.ts";
import { OPPOSITES } from "./ready-made-pictures/opposites.ts";
import { PEOPLE_IDEAS } from "./ready-made-pictures/people.ts";
import { QUALITIES } from "./ready-made-pictures/qualities.ts";
import { SOCIETY } from "./ready-made-pictures/society.ts";
import { TIME_IDEAS } from "./ready-made-pictures/time.ts";

export const READY_MADE_PICTURES: Record<string, string> = {
  ...PEOPLE_IDEAS,
  ...OPPOSITES,
  ...TIME_IDEAS,
  ...LITTLE_WORDS,
  ...EVERYDAY_IDEAS,
  ...CHARACTER,
  ...QUALITIES,
  ...SOCIETY,
};
