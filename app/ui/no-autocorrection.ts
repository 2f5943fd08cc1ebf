/**
 * Attributes of text fields for Spanish words, e-mail addresses and codes. Without them, phones change what learners
 * type.
 */
export const noAutocorrection = {
  // Don't write `autocorrect`: Preact would set it as a boolean property, where the text "off" counts as true.
  autoCorrect: "off",
  autocapitalize: "off",
  spellcheck: false,
} as const;
