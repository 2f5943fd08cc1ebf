// Slows down speech without changing its pitch (overlap-add): short overlapping pieces of the sound are moved further
// apart.

const pieceSeconds = 0.03;
const searchSeconds = 0.012;

export function stretch(sound: Float32Array, rate: number, ratio: number): Float32Array {
  const half = Math.round((pieceSeconds * rate) / 2);
  const reach = Math.round(searchSeconds * rate);
  const fade = Float32Array.from({ length: 2 * half }, (_, i) => 0.5 - 0.5 * Math.cos((Math.PI * i) / half));
  const padded = new Float32Array(sound.length + 4 * half + 2 * reach);
  padded.set(sound, half + reach);
  const result = new Float32Array(Math.ceil(sound.length * ratio) + 2 * half);

  let from = reach;
  for (let to = 0; to + 2 * half <= result.length; to += half) {
    for (let i = 0; i < 2 * half; i++) result[to + i]! += padded[from + i]! * fade[i]!;
    const wanted = Math.round((to + half) / ratio) + reach;
    from = bestMatch(padded, from + half, wanted, reach, half);
  }
  return result.subarray(half, half + Math.round(sound.length * ratio));
}

/**
 * Returns where to take the next piece from: the place near `wanted` that sounds most like the one at `here`,
 * so that no seam is heard.
 */
function bestMatch(sound: Float32Array, here: number, wanted: number, reach: number, length: number): number {
  let [best, bestLikeness] = [wanted, -Infinity];
  const last = Math.min(wanted + reach, sound.length - 2 * length);
  for (let place = wanted - reach; place <= last; place++) {
    let [product, energy] = [0, 1e-9];
    for (let i = 0; i < length; i += 2) {
      product += sound[here + i]! * sound[place + i]!;
      energy += sound[place + i]! ** 2;
    }
    const likeness = product / Math.sqrt(energy);
    if (likeness > bestLikeness) [best, bestLikeness] = [place, likeness];
  }
  return best;
}
