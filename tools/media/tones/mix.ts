export const toneSampleRate = 44_100;

/** Where a sound comes from: -1 is left, 1 is right. */
export type StereoPosition = number;

/** A stereo sound to which notes are added. */
export class Mix {
  readonly left: Float32Array;
  readonly right: Float32Array;

  constructor(seconds: number) {
    this.left = new Float32Array(Math.round(seconds * toneSampleRate));
    this.right = new Float32Array(this.left.length);
  }

  /** Adds a sound. `sample` returns its samples one by one. A sound that is too long for the mix is cut off. */
  add(
    atSeconds: number,
    seconds: number,
    gain: number,
    side: StereoPosition,
    sample: (index: number) => number,
  ): void {
    const start = Math.round(atSeconds * toneSampleRate);
    const length = Math.min(Math.round(seconds * toneSampleRate), this.left.length - start);
    const leftGain = gain * Math.cos(((side + 1) * Math.PI) / 4);
    const rightGain = gain * Math.sin(((side + 1) * Math.PI) / 4);
    for (let i = 0; i < length; i++) {
      const value = sample(i);
      this.left[start + i]! += value * leftGain;
      this.right[start + i]! += value * rightGain;
    }
  }

  /** Adds the echo of a room. The nearer `decay` is to 1, the longer the echo lasts. */
  reverb(wet: number, decay: number): this {
    for (const [channel, samples] of [this.left, this.right].entries()) {
      const room = reverberation(samples, decay, channel);
      for (let i = 0; i < samples.length; i++) samples[i]! += room[i]! * wet;
    }
    return this;
  }

  /** Cuts the mix to a loop of this length. Adds the end to the start, so that notes still fade when it repeats. */
  looped(seconds: number): Mix {
    const loop = new Mix(seconds);
    const length = loop.left.length;
    for (let i = 0; i < this.left.length; i++) {
      loop.left[i % length]! += this.left[i]!;
      loop.right[i % length]! += this.right[i]!;
    }
    return loop;
  }

  fadeOut(seconds: number): this {
    const fade = Math.round(seconds * toneSampleRate);
    for (const samples of [this.left, this.right]) {
      const end = samples.length - 1;
      for (let i = 0; i < fade; i++) samples[end - i]! *= i / fade;
    }
    return this;
  }

  normalize(peak: number): this {
    let highest = 1e-6;
    for (const samples of [this.left, this.right]) {
      for (const value of samples) highest = Math.max(highest, Math.abs(value));
    }
    for (const samples of [this.left, this.right]) {
      for (let i = 0; i < samples.length; i++) samples[i]! *= peak / highest;
    }
    return this;
  }
}

/** Returns the echo alone (Schroeder reverb). The right channel has longer delays, which makes the room sound wide. */
function reverberation(samples: Float32Array, decay: number, channel: number): Float32Array {
  const room = new Float32Array(samples.length);
  for (const base of [1557, 1617, 1491, 1422]) {
    const delay = new Float32Array(base + channel * 23);
    let at = 0;
    let damped = 0;
    for (let i = 0; i < samples.length; i++) {
      const echo = delay[at]!;
      damped += 0.55 * (echo - damped);
      delay[at] = samples[i]! + damped * decay;
      at = (at + 1) % delay.length;
      room[i]! += echo * 0.25;
    }
  }
  for (const base of [225, 556]) {
    const delay = new Float32Array(base + channel * 9);
    let at = 0;
    for (let i = 0; i < room.length; i++) {
      const echo = delay[at]!;
      const value = room[i]! + echo * 0.5;
      delay[at] = value;
      room[i] = echo - value * 0.5;
      at = (at + 1) % delay.length;
    }
  }
  return room;
}

/** Returns a function that gives random numbers from 0 to 1. The same seed always gives the same numbers. */
export function seededRandom(seed: number): () => number {
  let state = seed;
  return () => {
    state = (Math.imul(state, 1_664_525) + 1_013_904_223) >>> 0;
    return state / 2 ** 32;
  };
}
