import { type Mix, toneRate } from "./mix.ts";

/** Notes are MIDI numbers: 60 is the middle C, 12 an octave. */
export interface Note {
  at: number;
  note: number;
  gain: number;
  side?: number;
}

/** Overtones: times the note's own frequency, and how loud. */
type Overtones = readonly (readonly [times: number, gain: number])[];

export const bell: Overtones = [
  [1, 1],
  [2.76, 0.35],
  [5.4, 0.12],
];
export const marimba: Overtones = [
  [1, 1],
  [3.93, 0.18],
  [9.2, 0.05],
];
export const glass: Overtones = [
  [1, 1],
  [2.01, 0.3],
];

const frequency = (note: number) => 440 * 2 ** ((note - 69) / 12);

/** A sine wave, one sample a call: each follows from the two before, which is much quicker than the sine itself. */
function wave(hz: number): () => number {
  const turn = (2 * Math.PI * hz) / toneRate;
  const factor = 2 * Math.cos(turn);
  let [before, last] = [-Math.sin(2 * turn), -Math.sin(turn)];
  return () => {
    const next = factor * last - before;
    before = last;
    last = next;
    return next;
  };
}

/** A struck bar or bell: overtones that die away, the higher ones sooner. */
export function strike(
  mix: Mix,
  { at, note, gain, side = 0 }: Note,
  overtones: Overtones,
  ring: number,
): void {
  for (const [times, loudness] of overtones) {
    const next = wave(frequency(note) * times);
    const decay = Math.exp(-(0.6 + times * 0.6) / ring / toneRate);
    const attack = 0.003 * toneRate;
    let level = gain * loudness;
    mix.add(at, ring * 6, 1, side, (i) => {
      level *= decay;
      return next() * level * Math.min(1, i / attack);
    });
  }
}

/**
 * A nylon string: a burst of noise that goes round a loop and gets softer each time. The loop is a whole number
 * of samples; an all-pass filter makes up the fraction that is missing to the right pitch.
 */
export function pluck(
  mix: Mix,
  { at, note, gain, side = 0 }: Note,
  seconds: number,
  random: () => number,
): void {
  const period = toneRate / frequency(note) - 0.5;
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
  const end = seconds * toneRate;
  const attack = 0.004 * toneRate; // a fingertip, not a plectrum
  mix.add(at, seconds, gain * loudness, side, (i) => {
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

/** Soft held tones that swell and fade. */
export function hold(mix: Mix, { at, note, gain, side = 0 }: Note, seconds: number): void {
  const swell = wave(0.5 / seconds);
  const [first, second, octave] = [1, 1.003, 1.996].map((times) => wave(frequency(note) * times));
  mix.add(at, seconds, gain, side, () => swell() * (first!() + 0.5 * second!() + 0.22 * octave!()));
}

/** Air moving past: noise in a band that glides from one frequency to another. */
export function sweep(
  mix: Mix,
  glide: { at: number; seconds: number; fromHz: number; toHz: number; gain: number },
  random: () => number,
): void {
  const length = glide.seconds * toneRate;
  let [low, band] = [0, 0];
  mix.add(glide.at, glide.seconds, glide.gain, 0, (i) => {
    const hz = glide.fromHz * (glide.toHz / glide.fromHz) ** (i / length);
    const step = 2 * Math.sin((Math.PI * hz) / toneRate);
    const high = random() * 2 - 1 - low - 0.7 * band;
    band += step * high;
    low += step * band;
    return band * Math.sin((Math.PI * i) / length) ** 1.5;
  });
}
