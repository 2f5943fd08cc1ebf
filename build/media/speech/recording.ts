import { mp3 } from "../mp3.ts";
import { equalized, joined, leveled, stretched } from "../samples.ts";
import type { Language, SpeechWish, Voice } from "../wish.ts";
import { engineRate, SpeechEngine } from "./engine.ts";
import { spokenParts } from "./spoken-parts.ts";
import { trimmed } from "./trim.ts";

/**
 * The engine has one voice per language, a woman's. `size` makes the speaker larger or smaller: the sound is
 * played slower, which deepens it as a longer throat does, and the engine speaks faster to make up for it.
 */
const speakers: Record<Language, Record<Voice, { size: number; pitch: number }>> = {
  es: {
    woman: { size: 0.94, pitch: 105 },
    man: { size: 0.82, pitch: 69 },
    secondWoman: { size: 1.03, pitch: 122 },
    secondMan: { size: 0.76, pitch: 60 },
    child: { size: 1.12, pitch: 140 },
  },
  en: {
    woman: { size: 0.92, pitch: 114 },
    man: { size: 0.82, pitch: 82 },
    secondWoman: { size: 1.01, pitch: 130 },
    secondMan: { size: 0.76, pitch: 72 },
    child: { size: 1.1, pitch: 150 },
  },
};

const speeds = { fast: 95, slow: 62 };
const longestPause = { fast: 0.4, slow: 0.6 };

/** Before each part, and twice at the end. */
const breathSeconds = 0.06;

const engines = new Map<Language, Promise<SpeechEngine>>();

function engineFor(language: Language): Promise<SpeechEngine> {
  let engine = engines.get(language);
  if (!engine) {
    engine = SpeechEngine.open(language);
    engines.set(language, engine);
  }
  return engine;
}

export async function recording(wish: SpeechWish): Promise<Buffer> {
  return mp3([await speak(wish)], { sampleRate: engineRate, bitrate: 32 });
}

/** The wished text as mono samples at the engine's rate, silent for a moment at both ends. */
export async function speak(wish: SpeechWish): Promise<Float32Array> {
  const parts = spokenParts(wish.text, wish.language);
  if (parts.length === 0) throw new Error(`Nothing to speak in "${wish.text}"`);
  const pieces: Float32Array[] = [];
  for (const part of parts) {
    pieces.push(silence(breathSeconds));
    if ("silence" in part) pieces.push(silence(part.silence));
    else pieces.push(await say(part.text, part.language, wish.voice, wish.speed));
  }
  return joined([...pieces, silence(2 * breathSeconds)]);
}

async function say(text: string, language: Language, voice: Voice, speed: "fast" | "slow") {
  const { size, pitch } = speakers[language][voice];
  const engine = await engineFor(language);
  const plain = engine.speak(markupOf(text), { speed: speeds[speed] / size, pitch });
  // The engine sounds muffled: it lacks high frequencies against the average spectrum of speech.
  let sound = stretched(plain, 1 / size);
  sound = equalized(sound, engineRate, { hz: 3800 * size, decibels: 9, width: 0.8 });
  sound = equalized(sound, engineRate, { hz: 230 * size, decibels: -5, width: 0.7 });
  return leveled(trimmed(sound, engineRate, longestPause[speed]));
}

function markupOf(text: string): string {
  return text.startsWith("/") ? `<phoneme alphabet="xsampa" ph="${text.slice(1, -1)}"/>` : text;
}

function silence(seconds: number): Float32Array {
  return new Float32Array(Math.round(seconds * engineRate));
}
