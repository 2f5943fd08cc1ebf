// Words that no single drawing can show, each with a ready-made line. A line that consists of just this word means
// the picture given here; the author may add a place and a time.
import { CHARACTER } from "./ideas/character.ts";
import { EVERYDAY_IDEAS } from "./ideas/everyday.ts";
import { LITTLE_WORDS } from "./ideas/little-words.ts";
import { OPPOSITES } from "./ideas/opposites.ts";
import { PEOPLE_IDEAS } from "./ideas/people.ts";
import { QUALITIES } from "./ideas/qualities.ts";
import { SOCIETY } from "./ideas/society.ts";
import { TIME_IDEAS } from "./ideas/time.ts";

export const IDEAS: Record<string, string> = {
  ...PEOPLE_IDEAS,
  ...OPPOSITES,
  ...TIME_IDEAS,
  ...LITTLE_WORDS,
  ...EVERYDAY_IDEAS,
  ...CHARACTER,
  ...QUALITIES,
  ...SOCIETY,
};
