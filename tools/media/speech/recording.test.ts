import { expect, test } from "vitest";
import { modelRate } from "./model.ts";
import { speak } from "./recording.ts";
import { toPhonemes } from "./text-to-phonemes.ts";
import { stretched } from "./time-stretch.ts";

const say = (text: string) => speak(toPhonemes(text, "es"), { voice: "woman", language: "es" });

const stretch = (sound: Float32Array, from: number, seconds: number) => {
  const start = Math.round(from * modelRate) + (from < 0 ? sound.length : 0);
  return sound.subarray(start, start + Math.round(seconds * modelRate));
};

/** An s is noise: it crosses zero many thousand times a second, a vowel only some hundred times. */
const crossings = (sound: Float32Array) =>
  (sound.filter((value, i) => i > 0 && value < 0 !== sound[i - 1]! < 0).length * modelRate) / sound.length;

/** In hertz: the shortest distance at which a vowel is nearly as much like itself as at any. */
function pitch(sound: Float32Array): number {
  const [shortest, longest] = [modelRate / 400, modelRate / 100];
  const later = sound.subarray(longest);
  const likeness = Array.from({ length: longest - shortest }, (_, n) =>
    later.reduce((sum, value, i) => sum + value * sound[i + longest - shortest - n]!, 0),
  );
  const most = Math.max(...likeness);
  const first = likeness.findIndex((one, n) => one > 0.8 * most && one > (likeness[n + 1] ?? 0));
  return modelRate / (shortest + first);
}

// The only test that speaks: others have quiet recordings.
test("the model speaks: a sentence takes its time, a question rises, a short word is whole", async () => {
  const sentence = await say("Buenos días, me llamo Ana y vivo en México.");
  expect(sentence.length / modelRate).toBeGreaterThan(2.5);
  expect(sentence.length / modelRate).toBeLessThan(3.6);

  const [statement, question] = [await say("Vives aquí."), await say("¿Vives aquí?")];
  expect(pitch(stretch(question, -0.2, 0.06))).toBeGreaterThan(1.3 * pitch(stretch(statement, -0.2, 0.06)));

  const word = await say("Seis");
  expect(word.length / modelRate).toBeLessThan(0.9);
  expect(crossings(stretch(word, 0.08, 0.05))).toBeGreaterThan(6000);
  expect(crossings(stretch(word, word.length / modelRate / 2 - 0.05, 0.05))).toBeLessThan(3000);
  expect(crossings(stretch(word, -0.12, 0.05))).toBeGreaterThan(6000);
  // Nothing of the words before it is left: it begins with its s.
  expect(crossings(stretch(await say("Sí"), 0.035, 0.02))).toBeGreaterThan(6000);
});

test("slower speech keeps its pitch", () => {
  const tone = Float32Array.from({ length: modelRate }, (_, i) =>
    Math.sin((2 * Math.PI * 200 * i) / modelRate),
  );
  const slow = stretched(tone, modelRate, 1.5);
  expect(slow.length).toBe(1.5 * modelRate);
  expect(pitch(stretch(slow, 0.7, 0.06))).toBe(200);
  // No seam breaks the tone.
  expect(Math.max(...stretch(slow, 0.1, 1.3).map(Math.abs))).toBeLessThan(1.02);
  expect(crossings(stretch(slow, 0.1, 1.3))).toBeCloseTo(400, -1);
});
