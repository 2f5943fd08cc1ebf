// Effects and music are synthesized: every sound is a list of notes added into a stereo mix.

export const toneRate = 44_100;

/** -1 is left, 1 is right. */
type Side = number;

export class Mix {
  readonly left: Float32Array;
  readonly right: Float32Array;

  constructor(seconds: number) {
    this.left = new Float32Array(Math.round(seconds * toneRate));
    this.right = new Float32Array(this.left.length);
  }

  /** Adds a sound, given sample by sample; what goes past the end of the mix is cut. */
  add(at: number, seconds: number, gain: number, side: Side, sample: (index: number) => number): void {
    const start = Math.round(at * toneRate);
    const length = Math.min(Math.round(seconds * toneRate), this.left.length - start);
    const leftGain = gain * Math.cos(((side + 1) * Math.PI) / 4);
    const rightGain = gain * Math.sin(((side + 1) * Math.PI) / 4);
    for (let i = 0; i < length; i++) {
      const value = sample(i);
      this.left[start + i]! += value * leftGain;
      this.right[start + i]! += value * rightGain;
    }
  }

  /** Puts the sounds into a room. `time` below 1 is how long the room rings. */
  reverb(wet: number, time: number): this {
    for (const [channel, samples] of [this.left, this.right].entries()) {
      const room = reverberation(samples, time, channel);
      for (let i = 0; i < samples.length; i++) samples[i]! += room[i]! * wet;
    }
    return this;
  }

  /** Lays what rings on after `seconds` over the start, so that the sound repeats without a seam. */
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
    const fade = Math.round(seconds * toneRate);
    for (const samples of [this.left, this.right]) {
      const end = samples.length - 1;
      for (let i = 0; i < fade; i++) samples[end - i]! *= i / fade;
    }
    return this;
  }

  /** Brings the loudest moment to `peak`. */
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

/** Four echoing combs and two all-passes; the right side's delays are a little longer, which opens the room. */
function reverberation(samples: Float32Array, time: number, channel: number): Float32Array {
  const room = new Float32Array(samples.length);
  for (const base of [1557, 1617, 1491, 1422]) {
    const delay = new Float32Array(base + channel * 23);
    let at = 0;
    let damped = 0;
    for (let i = 0; i < samples.length; i++) {
      const echo = delay[at]!;
      damped += 0.55 * (echo - damped);
      delay[at] = samples[i]! + damped * time;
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

/** Numbers from 0 to 1 that look random and are the same for the same seed. */
export function seededRandom(seed: number): () => number {
  let state = seed;
  return () => {
    state = (Math.imul(state, 1_664_525) + 1_013_904_223) >>> 0;
    return state / 2 ** 32;
  };
}
