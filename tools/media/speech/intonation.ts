// Lets the voice rise in questions and stay up in lists, which the voice model doesn't do.

import type { ParsedPhonemes } from "./phoneme-notation.ts";

/** The pitch at the last stressed vowel and at the last vowel, in semitones above the speaker's middle pitch. */
const pitchChanges = {
  rises: { atStress: -2, atEnd: 8, curve: 1.5 },
  staysUp: { atStress: 1, atEnd: 3, curve: 1 },
};

export const vowel = /[aeiouwjɪʊɛæɑɔʌɜəᵻɐAOYIW]/;
const lowestVoiceHertz = 70;
const fadeLength = 6;

/** `pitch` is a list in hertz, moment by moment. `startOf` returns the index in this list at which a phoneme begins. */
export function bendPitchAtMarks(
  pitch: Float32Array,
  { symbols, marks }: ParsedPhonemes,
  startOf: (index: number) => number,
) {
  const voiced = pitch.filter((hertz) => hertz > lowestVoiceHertz).sort();
  const middle = voiced[voiced.length >> 1]!;
  for (const { mark, at: end } of marks) {
    const bend = pitchChanges[mark as keyof typeof pitchChanges];
    if (!bend) continue;
    const { stress, last } = lastStressAndVowel(symbols, end);
    const [from, top, over] = [startOf(stress + 1), startOf(last + 1), startOf(end) + fadeLength];
    for (let i = Math.max(0, from); i < Math.min(over, pitch.length); i++) {
      const way = Math.min(1, Math.max(0, (i - from) / (top - from)));
      const wanted = middle * 2 ** ((bend.atStress + (bend.atEnd - bend.atStress) * way ** bend.curve) / 12);
      const share =
        Math.min(1, (i - from) / fadeLength) * Math.min(1, Math.max(0, 1 - (i - top) / fadeLength));
      pitch[i] = pitch[i]! ** (1 - share) * wanted ** share;
    }
  }
}

export function lastStressAndVowel(
  symbols: readonly string[],
  end: number,
): { stress: number; last: number } {
  const stress = symbols.lastIndexOf("ˈ", end - 1);
  let last = end - 1;
  while (last > stress && !vowel.test(symbols[last]!)) last--;
  return { stress, last };
}
