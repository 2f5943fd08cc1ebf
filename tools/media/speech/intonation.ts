// Lets the voice rise in questions and stay up in lists, which the voice model doesn't do. In Spanish, only the
// intonation tells "¿Hablas inglés?" from "Hablas inglés."

import type { ParsedPhonemes } from "./phonemes-and-marks.ts";

/**
 * The pitch at the last stressed vowel (`from`) and at the last vowel (`to`) of a question (`rises`) or of an item in a
 * list (`staysUp`). Both are in semitones above the speaker's middle pitch.
 */
const pitchChanges = {
  rises: { from: -2, to: 8, curve: 1.5 },
  staysUp: { from: 1, to: 3, curve: 1 },
};

const vowel = /[aeiouwjɪʊɛæɑɔʌɜəᵻɐAOYIW]/;
const lowestVoiceHertz = 70;
const fadeLength = 6;

/**
 * Changes the pitch of a spoken text, in hertz, so that the voice rises in questions and stays up in lists. `timeOf`
 * returns the index in `pitch` at which a phoneme begins.
 */
export function bendPitchAtMarks(
  pitch: Float32Array,
  { symbols, marks }: ParsedPhonemes,
  timeOf: (index: number) => number,
) {
  const voiced = pitch.filter((hertz) => hertz > lowestVoiceHertz).sort();
  const middle = voiced[voiced.length >> 1]!;
  for (const { mark, at: end } of marks) {
    const bend = pitchChanges[mark as keyof typeof pitchChanges];
    if (!bend) continue;
    const { stress, last } = lastStressAndVowel(symbols, end);
    const [from, top, over] = [timeOf(stress + 1), timeOf(last + 1), timeOf(end) + fadeLength];
    for (let i = Math.max(0, from); i < Math.min(over, pitch.length); i++) {
      const way = Math.min(1, Math.max(0, (i - from) / (top - from)));
      const wanted = middle * 2 ** ((bend.from + (bend.to - bend.from) * way ** bend.curve) / 12);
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
