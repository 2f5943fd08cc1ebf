import { expect, test } from "vitest";
import type { Voice } from "../media-recipe.ts";
import { speakPhonemes } from "./recording.ts";
import { withoutSilentEnds } from "./silence.ts";
import { toPhonemes } from "./text-to-phonemes.ts";
import { stretch } from "./time-stretch.ts";
import { speechSampleRate } from "./voice-model.ts";

const say = (text: string, voice: Voice = "woman") =>
  speakPhonemes(toPhonemes(text, "es"), { voice, language: "es" });

const excerpt = (sound: Float32Array, from: number, seconds: number) => {
  const start = Math.round(from * speechSampleRate) + (from < 0 ? sound.length : 0);
  return sound.subarray(start, start + Math.round(seconds * speechSampleRate));
};

/** Returns how often a sound changes its sign in a second: many thousand times for an s, some hundred for a vowel. */
const crossings = (sound: Float32Array) =>
  (sound.filter((value, i) => i > 0 && value < 0 !== sound[i - 1]! < 0).length * speechSampleRate) /
  sound.length;

function pitch(sound: Float32Array): number {
  const [shortest, longest] = [speechSampleRate / 400, speechSampleRate / 100];
  const later = sound.subarray(longest);
  const likeness = Array.from({ length: longest - shortest }, (_, n) =>
    later.reduce((sum, value, i) => sum + value * sound[i + longest - shortest - n]!, 0),
  );
  const most = Math.max(...likeness);
  const first = likeness.findIndex((one, n) => one > 0.8 * most && one > (likeness[n + 1] ?? 0));
  return speechSampleRate / (shortest + first);
}

// The only test that runs the voice model. All other tests use silent recordings.
test("speech has the right length, rises in questions, and has neither a sound too many nor too few", async () => {
  const sentence = await say("Buenos días, me llamo Ana y vivo en México.");
  expect(sentence.length / speechSampleRate).toBeGreaterThan(2.5);
  expect(sentence.length / speechSampleRate).toBeLessThan(3.6);

  const [statement, question] = [await say("Vives aquí."), await say("¿Vives aquí?")];
  expect(pitch(excerpt(question, -0.2, 0.06))).toBeGreaterThan(1.3 * pitch(excerpt(statement, -0.2, 0.06)));

  const word = await say("Seis");
  expect(word.length / speechSampleRate).toBeLessThan(0.9);
  expect(crossings(excerpt(word, 0.08, 0.05))).toBeGreaterThan(6000);
  expect(crossings(excerpt(word, word.length / speechSampleRate / 2 - 0.05, 0.05))).toBeLessThan(3000);
  expect(crossings(excerpt(word, -0.12, 0.05))).toBeGreaterThan(6000);
  // A short text is spoken after other words, which are cut off. The recording must begin with the s of "Sí".
  expect(crossings(excerpt(await say("Sí"), 0.035, 0.02))).toBeGreaterThan(6000);
  // No vowel after the last s: "graciase".
  expect(crossings(excerpt(await say("Gracias.", "sofia"), -0.12, 0.05))).toBeGreaterThan(5000);
  // No vowel before the k, which would sound like "¿Y cuántos años...".
  const child = await say("¿Cuántos años tiene tu abuela?", "sofia");
  expect(Math.max(...excerpt(child, 0.03, 0.05))).toBeLessThan(0.15);
});

const tone = Float32Array.from({ length: speechSampleRate }, (_, i) =>
  Math.sin((2 * Math.PI * 200 * i) / speechSampleRate),
);

test("speech that breaks off fades out", () => {
  const sound = new Float32Array(2 * speechSampleRate);
  sound.set(tone);
  const end = excerpt(withoutSilentEnds(sound, speechSampleRate), 0.99, 0.02);
  expect(Math.max(...end)).toBeGreaterThan(0.1);
  expect(Math.max(...end)).toBeLessThan(0.4);
});

test("slower speech keeps its pitch", () => {
  const slow = stretch(tone, speechSampleRate, 1.5);
  expect(slow.length).toBe(1.5 * speechSampleRate);
  expect(pitch(excerpt(slow, 0.7, 0.06))).toBe(200);
  expect(Math.max(...excerpt(slow, 0.1, 1.3).map(Math.abs))).toBeLessThan(1.02);
  expect(crossings(excerpt(slow, 0.1, 1.3))).toBeCloseTo(400, -1);
});
