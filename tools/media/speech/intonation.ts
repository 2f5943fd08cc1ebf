// Changes the pitch of speech, so that the voice rises in questions and stays up in lists. On its own, the voice
// model ends every question like a statement, and lowers its voice with each item of a list. In Spanish, only the
// intonation tells "¿Hablas inglés?" from "Hablas inglés."

import type { SpeechNotation } from "./speech-notation.ts";

/**
 * How the pitch changes at each mark, from the last stressed vowel to the end of the last vowel: in semitones above
 * the speaker's median pitch.
 */
const bends = {
  rises: { from: -2, to: 8, curve: 1.5 },
  staysUp: { from: 1, to: 3, curve: 1 },
};

const vowel = /[aeiouwjɪʊɛæɑɔʌɜəᵻɐAOYIW]/;
const lowestVoice = 70;
/** Each change of pitch fades in and out over this many pitch values. */
const fadeLength = 6;

/**
 * Bends the pitch, in hertz, where the notation has marks. `timeOf` returns the index of the pitch value at which a
 * sign begins.
 */
export function bendPitch(
  pitch: Float32Array,
  { signs, marks }: SpeechNotation,
  timeOf: (sign: number) => number,
) {
  const voiced = pitch.filter((hertz) => hertz > lowestVoice).sort();
  const middle = voiced[voiced.length >> 1]!;
  for (const { mark, at: end } of marks) {
    const bend = bends[mark as keyof typeof bends];
    if (!bend) continue;
    const { stress, last } = lastStressAndVowel(signs, end);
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

/** Returns the indexes of the last stress sign and of the last vowel before `end`. */
export function lastStressAndVowel(signs: readonly string[], end: number): { stress: number; last: number } {
  const stress = signs.lastIndexOf("ˈ", end - 1);
  let last = end - 1;
  while (last > stress && !vowel.test(signs[last]!)) last--;
  return { stress, last };
}
