// Speaks texts and makes their recordings. After a change to how speech sounds, in this file, in the model or in its
// intonation, increase `makerVersions.speech` in cache.ts. Otherwise old recordings stay.

import { joinedSounds, leveled, resampled } from "../audio-processing.ts";
import type { Language, SpeechRecipe } from "../media-recipe.ts";
import { encodeMp3 } from "../mp3.ts";
import { mute, quietestMoment, trimmed } from "./silence.ts";
import { parseNotation, type SpeechNotation, speechMarks } from "./speech-notation.ts";
import { toPhonemes } from "./text-to-phonemes.ts";
import { stretched } from "./time-stretch.ts";
import { leadInGapSeconds, modelSampleRate, VoiceModel } from "./voice-model.ts";
import { type BlendedVoice, blendedVoiceOf } from "./voices.ts";

/** The speed of speech in each language. 1 is the model's own speed, which is too fast for learners. */
const paces: Record<Language, number> = { es: 0.82, en: 0.9 };
/** How many times longer the slow recording is than the fast one. */
const slowFactor = 1.55;
/**
 * Lead-ins: words that are spoken before a short text, and cut off afterwards. Without them, a short word sounds
 * hurried and blurred.
 */
const leadIns: Record<Language, string> = { es: "la palˈaβɾa ˈes: ", en: "ðə wˈɜɹd ɪz: " };
const shortLength = 24;
const shortPace = 0.9;
/** The speed of a single vowel, which would otherwise be too short. */
const vowelPace = 0.5;
/**
 * The greatest length of a text, in phonemes, that is spoken at once. Longer texts are split at sentences, because
 * the model would take more memory and sound no better.
 */
const longestBreath = 80;
const breathSeconds = 0.35;
/**
 * The silence before the speech, so that a player that starts late cuts off nothing. There is twice as much silence
 * after it.
 */
const edgeSeconds = 0.06;
/** Estimates how long a text takes to speak, for silent recordings. */
const estimatedSeconds = (line: string) => 0.28 + 0.055 * line.length;

type Spoken = Pick<SpeechRecipe, "text" | "language" | "voice">;

/**
 * Makes the fast and the slow recording of a text. With `isQuiet` both are silent and as long as speech, which takes
 * no time to make.
 */
export async function makeRecordings(
  recipe: Spoken,
  isQuiet = false,
): Promise<{ fast: Buffer; slow: Buffer }> {
  const line = toPhonemes(recipe.text, recipe.language);
  if (!/\p{L}/u.test(line)) throw new Error(`Nothing to speak in "${recipe.text}"`);
  const fast = isQuiet ? silentSamples(estimatedSeconds(line)) : await speak(line, recipe);
  const file = (speech: Float32Array) =>
    encodeMp3([joinedSounds([silentSamples(edgeSeconds), speech, silentSamples(2 * edgeSeconds)])], {
      sampleRate: modelSampleRate,
      bitrate: 48,
    });
  return { fast: await file(fast), slow: await file(stretched(fast, modelSampleRate, slowFactor)) };
}

/** Speaks a line of phonemes. Returns mono samples at the model's rate. */
export async function speak(line: string, { voice, language }: Pick<Spoken, "voice" | "language">) {
  const breaths: Float32Array[] = [];
  for (const breath of breathsOf(line)) {
    if (breaths.length > 0) breaths.push(silentSamples(breathSeconds));
    breaths.push(await speakBreath(breath, blendedVoiceOf(voice, language), language));
  }
  return leveled(joinedSounds(breaths));
}

function breathsOf(line: string): string[] {
  const breaths: string[] = [];
  for (const sentence of line.split(/(?<=[.!?…]) /)) {
    const last = breaths.at(-1);
    if (last && last.length + sentence.length < longestBreath)
      breaths[breaths.length - 1] = `${last} ${sentence}`;
    else breaths.push(sentence);
  }
  return breaths;
}

let model: Promise<VoiceModel> | undefined;

/** Loads the voice model once. This takes a second, so maker processes load it as soon as they start. */
export function loadVoiceModel(): Promise<VoiceModel> {
  model ??= VoiceModel.open();
  return model;
}

async function speakBreath(
  line: string,
  { styles, pitch, size }: BlendedVoice,
  language: Language,
): Promise<Float32Array> {
  const isShort = line.length < shortLength;
  const notation = parseNotation(isShort ? leadIns[language] + speechMarks.leadInEnds + line : line);
  // Correct speed and pitch in advance: the resampling by 1 / size, which makes the speaker sound larger or smaller,
  // also changes these.
  const pace = paces[language] * (line.length < 3 ? vowelPace : isShort ? shortPace : 1);
  const delivery = { styles, pace: pace / size, pitch: pitch / size };
  const { samples, signStarts } = await (await loadVoiceModel()).speak(notation, delivery);
  return resampled(trimmed(withoutLeadInAndGaps(samples, notation, signStarts), modelSampleRate), 1 / size);
}

/** Cuts off the lead-in of a short text, and silences the gaps to fill in. */
function withoutLeadInAndGaps(
  samples: Float32Array,
  { marks }: SpeechNotation,
  signStarts: number[],
): Float32Array {
  const near = (at: number, before: number, after: number) => {
    const [from, to] = [
      signStarts[at]! - before * modelSampleRate,
      signStarts[at]! + after * modelSampleRate,
    ];
    return quietestMoment(samples, modelSampleRate, Math.round(from), Math.round(to));
  };
  let start = 0;
  for (const { mark, at } of marks) {
    if (mark === "leadInEnds") start = signStarts[at]! - (leadInGapSeconds / 2) * modelSampleRate;
    if (mark === "pausesAtGap") mute(samples, modelSampleRate, near(at - 1, 0, 0.12), near(at, 0.08, 0.04));
  }
  return samples.subarray(start);
}

function silentSamples(seconds: number): Float32Array {
  return new Float32Array(Math.round(seconds * modelSampleRate));
}
