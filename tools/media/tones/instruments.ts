import { type Mix, type StereoPosition, toneSampleRate } from "./mix.ts";

export interface Note {
  atSeconds: number;
  /** The pitch: 60 is the middle C, 61 a semitone higher, 72 an octave higher. */
  midiNumber: number;
  gain: number;
  side?: StereoPosition;
}

/**
 * The sine waves that make up the sound of an instrument. `times` is their frequency as a multiple of the note's
 * own.
 */
type Overtones = readonly (readonly [times: number, gain: number])[];

export const bellOvertones: Overtones = [
  [1, 1],
  [2.76, 0.35],
  [5.4, 0.12],
];
export const marimbaOvertones: Overtones = [
  [1, 1],
  [3.93, 0.18],
  [9.2, 0.05],
];
export const glassOvertones: Overtones = [
  [1, 1],
  [2.01, 0.3],
];

const frequency = (midiNumber: number) => 440 * 2 ** ((midiNumber - 69) / 12);

/**
 * Returns a function that gives the samples of a sine wave one by one. It computes each from the two before, which is
 * faster than `Math.sin`.
 */
function sineWave(hz: number): () => number {
  const turn = (2 * Math.PI * hz) / toneSampleRate;
  const factor = 2 * Math.cos(turn);
  let [before, last] = [-Math.sin(2 * turn), -Math.sin(turn)];
  return () => {
    const next = factor * last - before;
    before = last;
    last = next;
    return next;
  };
}

/** Plays a struck bar or bell. High overtones fade sooner than low ones. */
export function strike(
  mix: Mix,
  { atSeconds, midiNumber, gain, side = 0 }: Note,
  overtones: Overtones,
  ring: number,
): void {
  for (const [times, loudness] of overtones) {
    const next = sineWave(frequency(midiNumber) * times);
    const decay = Math.exp(-(0.6 + times * 0.6) / ring / toneSampleRate);
    const attack = 0.003 * toneSampleRate;
    let level = gain * loudness;
    mix.add(atSeconds, ring * 6, 1, side, (i) => {
      level *= decay;
      return next() * level * Math.min(1, i / attack);
    });
  }
}

/**
 * Plays a nylon string (Karplus-Strong): a burst of noise repeats and gets softer each time. The period is a whole
 * number of samples, so an all-pass filter corrects the pitch.
 */
export function pluck(
  mix: Mix,
  { atSeconds, midiNumber, gain, side = 0 }: Note,
  seconds: number,
  random: () => number,
): void {
  const period = toneSampleRate / frequency(midiNumber) - 0.5;
  const string = new Float32Array(Math.floor(period - 0.2));
  const fraction = period - string.length;
  const tuning = (1 - fraction) / (1 + fraction);
  let [soft, softer, energy] = [0, 0, 0];
  for (let i = 0; i < string.length; i++) {
    soft += 0.3 * (random() * 2 - 1 - soft);
    softer += 0.3 * (soft - softer);
    string[i] = softer;
    energy += softer ** 2;
  }
  const loudness = 0.45 / Math.sqrt(energy / string.length);
  let [place, last, input, output] = [0, 0, 0, 0];
  const end = seconds * toneSampleRate;
  const attack = 0.004 * toneSampleRate;
  mix.add(atSeconds, seconds, gain * loudness, side, (i) => {
    const value = string[place]!;
    const averaged = 0.4985 * (value + last);
    last = value;
    output = tuning * (averaged - output) + input;
    input = averaged;
    string[place] = output;
    place = (place + 1) % string.length;
    return value * Math.min(1, i / attack, (end - i) / 4000);
  });
}

/** Plays a soft tone that swells and fades. */
export function swell(mix: Mix, { atSeconds, midiNumber, gain, side = 0 }: Note, seconds: number): void {
  const loudness = sineWave(0.5 / seconds);
  const [first, second, octave] = [1, 1.003, 1.996].map((times) => sineWave(frequency(midiNumber) * times));
  mix.add(atSeconds, seconds, gain, side, () => loudness() * (first!() + 0.5 * second!() + 0.22 * octave!()));
}

/** Plays a rush of air: noise whose pitch glides from one frequency to another. */
export function whoosh(
  mix: Mix,
  glide: { atSeconds: number; seconds: number; fromHz: number; toHz: number; gain: number },
  random: () => number,
): void {
  const length = glide.seconds * toneSampleRate;
  let [low, band] = [0, 0];
  mix.add(glide.atSeconds, glide.seconds, glide.gain, 0, (i) => {
    const hz = glide.fromHz * (glide.toHz / glide.fromHz) ** (i / length);
    const step = 2 * Math.sin((Math.PI * hz) / toneSampleRate);
    const high = random() * 2 - 1 - low - 0.7 * band;
    band += step * high;
    low += step * band;
    return band * Math.sin((Math.PI * i) / length) ** 1.5;
  });
}
