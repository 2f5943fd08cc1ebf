// After a change to how speech sounds, here or in the voice model, increase `makerVersions.speech` in cache.ts.
// Otherwise old recordings stay.

import { joinSounds, resample, withAverageLevel } from "../audio-processing.ts";
import type { Language, SpeechRecipe } from "../media-recipe.ts";
import { encodeMp3 } from "../mp3.ts";
import { controlMarks, type ParsedPhonemes, parsePhonemes } from "./phoneme-notation.ts";
import { muteRange, quietestMoment, withoutSilentEnds } from "./silence.ts";
import { toPhonemes } from "./text-to-phonemes.ts";
import { stretch } from "./time-stretch.ts";
import { silenceAfterLeadInSeconds, speechSampleRate, VoiceModel } from "./voice-model.ts";
import { type BlendedVoice, blendedVoiceOf } from "./voices.ts";

/** 1 is the voice model's own speed, which is too fast for learners. */
const speeds: Record<Language, number> = { es: 0.82, en: 0.9 };
const slowRecordingRatio = 1.55;
/** Words that are spoken before a short text and then cut off. Without them, a short word sounds hurried. */
const leadIns: Record<Language, string> = { es: "la palˈaβɾa ˈes: ", en: "ðə wˈɜɹd ɪz: " };
const shortTextLength = 24;
const shortTextSpeed = 0.9;
const singleVowelSpeed = 0.5;
/**
 * The number of phonemes that are spoken in one go. Longer texts are split between sentences, because the voice
 * model would need more memory.
 */
const longestPassage = 80;
const secondsBetweenPassages = 0.35;
/** Each recording begins with this silence, so that a player that starts late cuts off no speech. */
const secondsBeforeSpeech = 0.06;
const estimatedSeconds = (phonemes: string) => 0.28 + 0.055 * phonemes.length;

type Spoken = Pick<SpeechRecipe, "text" | "language" | "voice">;

/**
 * With `isSilent`, the recordings are as long as speech, but silent. They take no time to make.
 */
export async function recordBothSpeeds(
  recipe: Spoken,
  isSilent = false,
): Promise<{ fast: Buffer; slow: Buffer }> {
  const phonemes = toPhonemes(recipe.text, recipe.language);
  if (!/\p{L}/u.test(phonemes)) throw new Error(`Nothing to speak in "${recipe.text}"`);
  const fast = isSilent ? silentSamples(estimatedSeconds(phonemes)) : await speakPhonemes(phonemes, recipe);
  const file = (speech: Float32Array) =>
    encodeMp3(
      [joinSounds([silentSamples(secondsBeforeSpeech), speech, silentSamples(2 * secondsBeforeSpeech)])],
      {
        sampleRate: speechSampleRate,
        bitrate: 48,
      },
    );
  return { fast: await file(fast), slow: await file(stretch(fast, speechSampleRate, slowRecordingRatio)) };
}

export async function speakPhonemes(
  phonemes: string,
  { voice, language }: Pick<Spoken, "voice" | "language">,
) {
  const passages: Float32Array[] = [];
  for (const passage of splitIntoPassages(phonemes)) {
    if (passages.length > 0) passages.push(silentSamples(secondsBetweenPassages));
    passages.push(await speakPassage(passage, blendedVoiceOf(voice, language), language));
  }
  return withAverageLevel(joinSounds(passages));
}

function splitIntoPassages(phonemes: string): string[] {
  const passages: string[] = [];
  for (const sentence of phonemes.split(/(?<=[.!?…]) /)) {
    const last = passages.at(-1);
    if (last && last.length + sentence.length < longestPassage)
      passages[passages.length - 1] = `${last} ${sentence}`;
    else passages.push(sentence);
  }
  return passages;
}

let model: Promise<VoiceModel> | undefined;

/** Loads the voice model once. This takes a second, so processes load it as soon as they start. */
export function loadVoiceModel(): Promise<VoiceModel> {
  model ??= VoiceModel.open();
  return model;
}

async function speakPassage(
  phonemes: string,
  { voiceVectors, pitch, size }: BlendedVoice,
  language: Language,
): Promise<Float32Array> {
  const isShort = phonemes.length < shortTextLength;
  const parsed = parsePhonemes(isShort ? leadIns[language] + controlMarks.leadInEnds + phonemes : phonemes);
  const speed = speeds[language] * (phonemes.length < 3 ? singleVowelSpeed : isShort ? shortTextSpeed : 1);
  // The resampling below multiplies speed and pitch by `size`.
  const style = { voiceVectors, speed: speed / size, pitch: pitch / size };
  const { samples, symbolStarts } = await (await loadVoiceModel()).speak(parsed, style);
  return resample(
    withoutSilentEnds(cutLeadInAndMuteGaps(samples, parsed, symbolStarts), speechSampleRate),
    1 / size,
  );
}

function cutLeadInAndMuteGaps(
  samples: Float32Array,
  { marks }: ParsedPhonemes,
  symbolStarts: number[],
): Float32Array {
  const near = (at: number, before: number, after: number) => {
    const [from, to] = [
      symbolStarts[at]! - before * speechSampleRate,
      symbolStarts[at]! + after * speechSampleRate,
    ];
    return quietestMoment(samples, speechSampleRate, Math.round(from), Math.round(to));
  };
  let start = 0;
  for (const { mark, at } of marks) {
    if (mark === "leadInEnds") start = symbolStarts[at]! - (silenceAfterLeadInSeconds / 2) * speechSampleRate;
    if (mark === "pausesAtGap")
      muteRange(samples, speechSampleRate, near(at - 1, 0, 0.12), near(at, 0.08, 0.04));
  }
  return samples.subarray(start);
}

function silentSamples(seconds: number): Float32Array {
  return new Float32Array(Math.round(seconds * speechSampleRate));
}
