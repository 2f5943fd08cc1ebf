// Picture lines for words that no single drawing shows. An author just writes the word: "breakfast".

import { CHARACTER_PRESETS } from "./picture-presets/character.ts";
import { EVERYDAY_PRESETS } from "./picture-presets/everyday.ts";
import { LITTLE_WORD_PRESETS } from "./picture-presets/little-words.ts";
import { OPPOSITE_PRESETS } from "./picture-presets/opposites.ts";
import { PEOPLE_PRESETS } from "./picture-presets/people.ts";
import { QUALITY_PRESETS } from "./picture-presets/qualities.ts";
import { SOCIETY_PRESETS } from "./picture-presets/society.ts";
import { TIME_PRESETS } from "./picture-presets/time.ts";

export const PICTURE_PRESETS: Record<string, string> = {
  ...PEOPLE_PRESETS,
  ...OPPOSITE_PRESETS,
  ...TIME_PRESETS,
  ...LITTLE_WORD_PRESETS,
  ...EVERYDAY_PRESETS,
  ...CHARACTER_PRESETS,
  ...QUALITY_PRESETS,
  ...SOCIETY_PRESETS,
};
