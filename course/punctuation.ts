/** Signs that nobody has to type, in any exercise. */
const signs = /[.…?!¡¿,:;"“”„«»_\-–—]/g;

export const withoutSigns = (text: string): string => text.replace(signs, "");

export const isSign = (character: string): boolean => withoutSigns(character) === "";
