/**
 * Strips punctuation marks from texts; an empty string counts as punctuation, too.
 */
const punctuation = /[.…?!¡¿,:;"“”„«»_\-–—]/g;

export const withoutPunctuation = (text: string): string => text.replace(punctuation, "");

export const isPunctuation = (character: string): boolean => withoutPunctuation(character) === "";
