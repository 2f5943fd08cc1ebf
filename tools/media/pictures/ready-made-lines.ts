// Words with a ready-made picture line, because no single drawing shows them. A line that is just such a word draws
// that picture; the author may add a place and a time.
import { CHARACTER } from "./ready-made-lines/character.ts";
import { EVERYDAY_IDEAS } from "./ready-made-lines/everyday.ts";
import { LITTLE_WORDS } from "./ready-made-lines/little-words.ts";
import { OPPOSITES } from "./ready-made-lines/opposites.ts";
import { PEOPLE_IDEAS } from "./ready-made-lines/people.ts";
import { QUALITIES } from "./ready-made-lines/qualities.ts";
import { SOCIETY } from "./ready-made-lines/society.ts";
import { TIME_IDEAS } from "./ready-made-lines/time.ts";

export const READY_MADE_LINES: Record<string, string> = {
  ...PEOPLE_IDEAS,
  ...OPPOSITES,
  ...TIME_IDEAS,
  ...LITTLE_WORDS,
  ...EVERYDAY_IDEAS,
  ...CHARACTER,
  ...QUALITIES,
  ...SOCIETY,
};
