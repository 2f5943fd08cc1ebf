import type { SpeechNotation } from "./speech-notation.ts";

// The melody between the model's two steps. Left alone the model ends every question like a statement, and a list
// sinks from item to item; in Spanish only the melody tells "¿Hablas inglés?" from "Hablas inglés."

/** From the last stressed vowel to the end of the last vowel, in semitones from the speaker's middle. */
const bends = {
  rises: { from: -2, to: 8, curve: 1.5 },
  staysUp: { from: 1, to: 3, curve: 1 },
};

const vowel = /[aeiouwjɪʊɛæɑɔʌɜəᵻɐAOYIW]/;
const lowestVoice = 70;
/** Bends begin and end within this many pitch values, without a step. */
const fadeLength = 6;

/** `timeOf` tells where a sign begins among the pitch values, which are in hertz. */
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
    const { stress, last } = lastVowels(signs, end);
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

/** Places of the last stressed vowel's mark and of the last vowel before an end. */
export function lastVowels(signs: readonly string[], end: number): { stress: number; last: number } {
  const stress = signs.lastIndexOf("ˈ", end - 1);
  let last = end - 1;
  while (last > stress && !vowel.test(signs[last]!)) last--;
  return { stress, last };
}
