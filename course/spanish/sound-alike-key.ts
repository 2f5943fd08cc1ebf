/** Spells words that sound the same in the same way: "grasias" and "gracias". Expects a word without accents. */
export const soundAlikeKeyOf = (word: string): string =>
  word
    .replace(/ch/g, "x")
    .replace(/h/g, "")
    .replace(/ll/g, "y")
    .replace(/v/g, "b")
    .replace(/qu(?=[ei])|k/g, "c")
    .replace(/c(?=[ei])|z/g, "s")
    .replace(/g(?=[ei])/g, "j");

/** `soundAlikeKeyOf` never changes these letters, so the spelling index can compare them first. */
export const lettersKeptInSoundAlikeKey = "adefimnoprt";
