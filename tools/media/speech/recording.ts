import { joined, leveled, resampled } from "../audio-samples.ts";
import { mp3 } from "../mp3.ts";
import type { Language, SpeechWish } from "../wish.ts";
import { leadInGapSeconds, modelRate, VoiceModel } from "./model.ts";
import { mute, quietestMoment, trimmed } from "./silence.ts";
import { marks, parseNotation, type SpeechNotation } from "./speech-notation.ts";
import { toPhonemes } from "./text-to-phonemes.ts";
import { stretched } from "./time-stretch.ts";
import { type Speaker, speakerOf } from "./voices.ts";

// After a change here, in the model or in its melody: raise `recipes.speech` in cache.ts, or old recordings stay.

/** Calmer than the model's own: learners listen. */
const paces: Record<Language, number> = { es: 0.82, en: 0.9 };
/** How much longer than the fast recording the slow one is. */
const slowness = 1.55;
/** Alone, a short word comes out hurried and blurred; after a few words, and calmer, it is as clear as in a sentence. */
const leadIns: Record<Language, string> = { es: "la palˈaβɾa ˈes: ", en: "ðə wˈɜɹd ɪz: " };
const shortLine = 24;
const shortPace = 0.9;
/** The name of a vowel is nothing but that vowel: it wants time. */
const vowelPace = 0.5;
/** A long text is spoken in several breaths: a longer one would take more memory, and sound no better. */
const longestLine = 80;
const breathSeconds = 0.35;
/** Before the first sound, so that players which start late lose nothing, and after the last. */
const edgeSeconds = 0.06;
/** What speech takes on average: a quiet recording is as long. */
const estimatedSeconds = (line: string) => 0.28 + 0.055 * line.length;

type Spoken = Pick<SpeechWish, "text" | "language" | "voice">;

/** Both speeds of a recording. A quiet one is as long as the speech would be, and made at once. */
export async function recordings(wish: Spoken, isQuiet = false): Promise<{ fast: Buffer; slow: Buffer }> {
  const line = toPhonemes(wish.text, wish.language);
  if (!/\p{L}/u.test(line)) throw new Error(`Nothing to speak in "${wish.text}"`);
  const fast = isQuiet ? pause(estimatedSeconds(line)) : await speak(line, wish);
  const file = (speech: Float32Array) =>
    mp3([joined([pause(edgeSeconds), speech, pause(2 * edgeSeconds)])], {
      sampleRate: modelRate,
      bitrate: 48,
    });
  return { fast: await file(fast), slow: await file(stretched(fast, modelRate, slowness)) };
}

/** A line of signs as mono samples at the model's rate. */
export async function speak(line: string, { voice, language }: Pick<Spoken, "voice" | "language">) {
  const breaths: Float32Array[] = [];
  for (const breath of breathsOf(line)) {
    if (breaths.length > 0) breaths.push(pause(breathSeconds));
    breaths.push(await speakBreath(breath, speakerOf(voice, language), language));
  }
  return leveled(joined(breaths));
}

function breathsOf(line: string): string[] {
  const breaths: string[] = [];
  for (const sentence of line.split(/(?<=[.!?…]) /)) {
    const last = breaths.at(-1);
    if (last && last.length + sentence.length < longestLine)
      breaths[breaths.length - 1] = `${last} ${sentence}`;
    else breaths.push(sentence);
  }
  return breaths;
}

let model: Promise<VoiceModel> | undefined;

/** Takes a second, and comes with the first recording at the latest. */
export function loadVoiceModel(): Promise<VoiceModel> {
  model ??= VoiceModel.open();
  return model;
}

async function speakBreath(
  line: string,
  { styles, pitch, size }: Speaker,
  language: Language,
): Promise<Float32Array> {
  const isShort = line.length < shortLine;
  const notation = parseNotation(isShort ? leadIns[language] + marks.leadInEnds + line : line);
  // A larger speaker's sound is played slower, which deepens it as a longer throat does: speed and pitch make up for it.
  const pace = paces[language] * (line.length < 3 ? vowelPace : isShort ? shortPace : 1);
  const delivery = { styles, pace: pace / size, pitch: pitch / size };
  const { samples, signStarts } = await (await loadVoiceModel()).speak(notation, delivery);
  return resampled(trimmed(withoutLeadInAndGaps(samples, notation, signStarts), modelRate), 1 / size);
}

/** Leaves out the lead before a short text, and what is heard while the voice waits. */
function withoutLeadInAndGaps(
  samples: Float32Array,
  { marks }: SpeechNotation,
  signStarts: number[],
): Float32Array {
  const near = (at: number, before: number, after: number) => {
    const [from, to] = [signStarts[at]! - before * modelRate, signStarts[at]! + after * modelRate];
    return quietestMoment(samples, modelRate, Math.round(from), Math.round(to));
  };
  let start = 0;
  for (const { mark, at } of marks) {
    if (mark === "leadInEnds") start = signStarts[at]! - (leadInGapSeconds / 2) * modelRate;
    if (mark === "waits") mute(samples, modelRate, near(at - 1, 0, 0.12), near(at, 0.08, 0.04));
  }
  return samples.subarray(start);
}

function pause(seconds: number): Float32Array {
  return new Float32Array(Math.round(seconds * modelRate));
}
