// Each speaker has one of the voice model's voices or a blend, with a pitch and size of their own.

import { readFileSync } from "node:fs";
import type { Language } from "../media-recipe.ts";

interface VoiceDefinition {
  /** The voice model's voices that are mixed, each with its share. */
  blend: Record<string, number>;
  pitch?: number;
  /** Above 1 the speaker sounds smaller, like a child; below 1 larger. */
  size?: number;
  /** The American voice that is mixed in, half and half, when this speaker speaks English. */
  american: "af_heart" | "af_bella" | "am_michael" | "am_fenrir";
  /** People of the stories who sound similar. Nobody who talks with them gets this voice. */
  soundsLike?: string[];
}

const luis: VoiceDefinition = { blend: { em_alex: 1 }, american: "am_michael" };
const ana: VoiceDefinition = { blend: { ef_dora: 1 }, american: "af_heart" };

const castVoices = {
  ana,
  luis,
  sofia: { blend: { if_sara: 1 }, pitch: 1.2, size: 1.12, american: "af_heart" },
  mateo: { blend: { af_bella: 0.6, em_alex: 0.4 }, pitch: 1.4, size: 1.2, american: "af_bella" },
  carmen: { blend: { ef_dora: 0.6, if_sara: 0.4 }, pitch: 0.88, size: 0.92, american: "af_heart" },
  ramon: { blend: { em_santa: 1 }, pitch: 0.95, size: 0.92, american: "am_michael" },
  emma: { blend: { af_bella: 0.7, ef_dora: 0.3 }, american: "af_bella" },
  sam: { blend: { im_nicola: 1 }, pitch: 1.2, size: 1.1, american: "am_fenrir" },
  diego: { blend: { im_nicola: 1 }, american: "am_michael" },
  valeria: { blend: { ff_siwis: 0.5, if_sara: 0.5 }, pitch: 0.88, size: 0.93, american: "af_heart" },
  pablo: { blend: { em_alex: 1 }, pitch: 1.15, size: 1.12, american: "am_fenrir" },
  tom: { blend: { em_santa: 1 }, pitch: 1.1, size: 1.08, american: "am_fenrir" },
  lucia: { blend: { if_sara: 1 }, american: "af_heart" },
} satisfies Record<string, VoiceDefinition>;

const sharedVoices = {
  deepMan: { blend: { em_alex: 1 }, pitch: 0.85, size: 0.88, american: "am_michael", soundsLike: ["ramon"] },
  clearMan: {
    blend: { am_michael: 0.6, em_alex: 0.4 },
    pitch: 1.08,
    american: "am_michael",
    soundsLike: ["luis"],
  },
  deepWoman: {
    blend: { if_sara: 1 },
    pitch: 0.85,
    size: 0.9,
    american: "af_heart",
    soundsLike: ["valeria", "lucia"],
  },
  clearWoman: {
    blend: { af_bella: 0.5, ef_dora: 0.5 },
    pitch: 1.1,
    size: 1.07,
    american: "af_bella",
    soundsLike: ["emma"],
  },
  girl: { blend: { if_sara: 0.4, ef_dora: 0.6 }, pitch: 1.25, size: 1.18, american: "af_heart" },
  boy: { blend: { em_alex: 0.5, if_sara: 0.5 }, pitch: 1.45, size: 1.15, american: "af_heart" },
} satisfies Record<string, VoiceDefinition>;

const voiceDefinitions = {
  /** Explains in English, and says the Spanish words in between. */
  narrator: ana,
  /** The sentences of the lessons are read by a man and a woman in turn. */
  man: luis,
  woman: ana,
  ...castVoices,
  ...sharedVoices,
};

export type Voice = keyof typeof voiceDefinitions;

const voicesByKind = {
  man: ["clearMan", "deepMan"],
  woman: ["clearWoman", "deepWoman"],
  "old man": ["deepMan", "clearMan"],
  "old woman": ["deepWoman", "clearWoman"],
  boy: ["boy"],
  girl: ["girl"],
} satisfies Record<string, (keyof typeof sharedVoices)[]>;

export interface SpeakingPerson {
  name: string;
  kind: keyof typeof voicesByKind;
}

const ownVoice = ({ name }: SpeakingPerson) =>
  name in castVoices ? (name as keyof typeof castVoices) : undefined;

export const voiceOf = (person: SpeakingPerson): Voice => ownVoice(person) ?? sharedVoice(person);

/**
 * Returns the voices of two people who talk with each other. Somebody without a voice of their own gets one
 * that differs from the other person's, if there is one.
 */
export function voicesInConversation(
  first: SpeakingPerson,
  second: SpeakingPerson,
): [first: Voice, second: Voice] {
  const voice = ownVoice(first) ?? sharedVoice(first, ownVoice(second));
  return [voice, ownVoice(second) ?? sharedVoice(second, voice)];
}

function sharedVoice({ name, kind }: SpeakingPerson, other?: Voice): Voice {
  const voices: (keyof typeof sharedVoices)[] = voicesByKind[kind];
  const isLikeOther = (voice: keyof typeof sharedVoices) =>
    other !== undefined &&
    (voice === other || (sharedVoices[voice] as VoiceDefinition).soundsLike?.includes(other));
  const left = voices.filter((voice) => !isLikeOther(voice));
  // Old people get the deepest voice that differs from the other person's. For others, the length of the name decides,
  // so that the choice is always the same.
  return left[kind.startsWith("old") ? 0 : name.length % left.length] ?? voices[0]!;
}

export interface BlendedVoice {
  voiceVectors: Float32Array;
  pitch: number;
  size: number;
}

/** Recordings are cached by these settings, so a renamed field would make them all again. */
export function voiceSettings(voice: Voice, language: Language) {
  const { blend, american, pitch = 1, size = 1 }: VoiceDefinition = voiceDefinitions[voice];
  return { blend, pitch, size, ...(language === "en" && { american }) };
}

const blendedVoices = new Map<string, BlendedVoice>();

export function blendedVoiceOf(voice: Voice, language: Language): BlendedVoice {
  const name = `${voice} ${language}`;
  let blendedVoice = blendedVoices.get(name);
  if (!blendedVoice) {
    const { blend, american, pitch, size } = voiceSettings(voice, language);
    const own = blended(blend);
    const voiceVectors = american ? mixed([own, 0.5], [readModelVoice(american), 0.5]) : own;
    blendedVoice = { voiceVectors, pitch, size };
    blendedVoices.set(name, blendedVoice);
  }
  return blendedVoice;
}

const blended = (blend: VoiceDefinition["blend"]) =>
  mixed(
    ...Object.entries(blend).map(([name, share]): [Float32Array, number] => [readModelVoice(name), share]),
  );

function mixed(...parts: [voiceVectors: Float32Array, share: number][]): Float32Array {
  return parts[0]![0].map((_, i) =>
    parts.reduce((sum, [voiceVectors, share]) => sum + voiceVectors[i]! * share, 0),
  );
}

function readModelVoice(name: string): Float32Array {
  const bytes = readFileSync(new URL(`model/voices/${name}.bin`, import.meta.url));
  return new Float32Array(bytes.buffer, bytes.byteOffset, bytes.length / Float32Array.BYTES_PER_ELEMENT);
}
