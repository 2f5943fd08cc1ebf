/**
 * Attributes of text fields for Spanish words, e-mail addresses and codes. Without them, phones change what learners
 * type.
 */
export const noAutocorrection = {
  // Written in camel case, because Preact would set the boolean property `autocorrect`, and "off" would switch
  // correction on.
  autoCorrect: "off",
  autocapitalize: "off",
  spellcheck: false,
} as const;
