// Picture lines for words that no single drawing shows. An author just writes the word: "breakfast".

import { ADJECTIVE_AND_ADVERB_PRESETS } from "./picture-presets/adjectives-and-adverbs.ts";
import { FAMILY_AND_PRONOUN_PRESETS } from "./picture-presets/family-and-pronouns.ts";
import { LITTLE_WORD_PRESETS } from "./picture-presets/little-words.ts";
import { NOUN_AND_PHRASE_PRESETS } from "./picture-presets/nouns-and-phrases.ts";
import { OPPOSITE_PRESETS } from "./picture-presets/opposites.ts";
import { PERSONALITY_PRESETS } from "./picture-presets/personality.ts";
import { TIME_AND_QUANTITY_PRESETS } from "./picture-presets/time-and-quantity.ts";
import { VERB_PRESETS } from "./picture-presets/verbs.ts";

/**
 * A word that stands in two of these tables takes its line from the table spread later, without
 * any error, so the order below is part of the behavior: an adjective preset would replace a verb
 * preset for the same word. Keep that in mind when moving a spread.
 */
export const PICTURE_PRESETS: Record<string, string> = {
  ...FAMILY_AND_PRONOUN_PRESETS,
  ...OPPOSITE_PRESETS,
  ...TIME_AND_QUANTITY_PRESETS,
  ...LITTLE_WORD_PRESETS,
  ...NOUN_AND_PHRASE_PRESETS,
  ...VERB_PRESETS,
  ...PERSONALITY_PRESETS,
  ...ADJECTIVE_AND_ADVERB_PRESETS,
};
