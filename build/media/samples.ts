// Work on sound as lists of samples between -1 and 1.

export function joined(parts: Float32Array[]): Float32Array {
  const whole = new Float32Array(parts.reduce((length, part) => length + part.length, 0));
  let at = 0;
  for (const part of parts) {
    whole.set(part, at);
    at += part.length;
  }
  return whole;
}

const phases = 512;
const taps = 32;
/** A windowed sinc for every position between two samples. */
const sinc = Float32Array.from({ length: (phases + 1) * taps }, (_, n) => {
  const distance = Math.floor(n / taps) / phases + taps / 2 - 1 - (n % taps);
  const window = 0.5 + 0.5 * Math.cos((2 * Math.PI * distance) / taps);
  return window * (Math.abs(distance) < 1e-9 ? 1 : Math.sin(Math.PI * distance) / (Math.PI * distance));
});

/** Makes a sound `ratio` times as long, and so deeper; `ratio` is at least 1. */
export function stretched(sound: Float32Array, ratio: number): Float32Array {
  const padded = new Float32Array(sound.length + taps);
  padded.set(sound, taps / 2 - 1);
  const longer = new Float32Array(Math.floor(sound.length * ratio));
  for (let i = 0; i < longer.length; i++) {
    const position = i / ratio;
    const start = Math.floor(position);
    const phase = Math.round((position - start) * phases) * taps;
    let sum = 0;
    for (let k = 0; k < taps; k++) sum += padded[start + k]! * sinc[phase + k]!;
    longer[i] = sum;
  }
  return longer;
}

/** Raises or lowers the band around a frequency. */
export function equalized(
  sound: Float32Array,
  rate: number,
  band: { hz: number; decibels: number; width: number },
): Float32Array {
  const amplitude = 10 ** (band.decibels / 40);
  const angle = (2 * Math.PI * band.hz) / rate;
  const alpha = Math.sin(angle) / (2 * band.width);
  const cosine = -2 * Math.cos(angle);
  const scale = 1 + alpha / amplitude;
  let [x1, x2, y1, y2] = [0, 0, 0, 0];
  return sound.map((x) => {
    const y =
      ((1 + alpha * amplitude) * x +
        cosine * x1 +
        (1 - alpha * amplitude) * x2 -
        cosine * y1 -
        (1 - alpha / amplitude) * y2) /
      scale;
    [x2, x1, y2, y1] = [x1, x, y1, y];
    return y;
  });
}

/** Brings the loud parts to one average level; single peaks above the knee are rounded off. */
export function leveled(sound: Float32Array, averageDb = -17): Float32Array {
  let [energy, count] = [0, 0];
  for (const value of sound) {
    if (Math.abs(value) <= 0.01) continue;
    energy += value * value;
    count++;
  }
  const gain = 10 ** (averageDb / 20) / (Math.sqrt(energy / Math.max(1, count)) || 1);
  return sound.map((value) => rounded(value * gain));
}

const knee = 0.55;
const ceiling = 0.85;

function rounded(value: number): number {
  const over = Math.abs(value) - knee;
  if (over <= 0) return value;
  return Math.sign(value) * (knee + (ceiling - knee) * Math.tanh(over / (ceiling - knee)));
}
