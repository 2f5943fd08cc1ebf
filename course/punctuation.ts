/** Signs that nobody has to type, in any exercise. */
const punctuation = /[.…?!¡¿,:;"“”„«»_\-–—]/g;

export const withoutPunctuation = (text: string): string => text.replace(punctuation, "");

export const isPunctuation = (character: string): boolean => withoutPunctuation(character) === "";
