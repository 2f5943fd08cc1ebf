export function joinSounds(parts: Float32Array[]): Float32Array {
  const whole = new Float32Array(parts.reduce((length, part) => length + part.length, 0));
  let at = 0;
  for (const part of parts) {
    whole.set(part, at);
    at += part.length;
  }
  return whole;
}

const taps = 32;

/**
 * Returns the sound with `ratio` times as many samples. With a ratio above 1, it sounds slower and lower at the same
 * sample rate.
 */
export function resample(sound: Float32Array, ratio: number): Float32Array {
  const phases = 512;
  const cutoff = Math.min(1, ratio);
  const sinc = Float32Array.from({ length: (phases + 1) * taps }, (_, n) => {
    const distance = Math.floor(n / taps) / phases + taps / 2 - 1 - (n % taps);
    const window = 0.5 + 0.5 * Math.cos((2 * Math.PI * distance) / taps);
    const angle = Math.PI * distance * cutoff;
    return window * cutoff * (Math.abs(angle) < 1e-9 ? 1 : Math.sin(angle) / angle);
  });
  const padded = new Float32Array(sound.length + taps);
  padded.set(sound, taps / 2 - 1);
  const result = new Float32Array(Math.floor(sound.length * ratio));
  for (let i = 0; i < result.length; i++) {
    const position = i / ratio;
    const start = Math.floor(position);
    const phase = Math.round((position - start) * phases) * taps;
    let sum = 0;
    for (let k = 0; k < taps; k++) sum += padded[start + k]! * sinc[phase + k]!;
    result[i] = sum;
  }
  return result;
}

const averageDb = -17;

/** Amplifies a sound to an average level. Pauses don't count for the average, and loud peaks are softened. */
export function withAverageLevel(sound: Float32Array): Float32Array {
  let [energy, count] = [0, 0];
  for (const value of sound) {
    if (Math.abs(value) <= 0.01) continue;
    energy += value * value;
    count++;
  }
  const gain = 10 ** (averageDb / 20) / (Math.sqrt(energy / Math.max(1, count)) || 1);
  return sound.map((value) => softClipped(value * gain));
}

const knee = 0.55;
const ceiling = 0.85;

function softClipped(value: number): number {
  const over = Math.abs(value) - knee;
  if (over <= 0) return value;
  return Math.sign(value) * (knee + (ceiling - knee) * Math.tanh(over / (ceiling - knee)));
}
