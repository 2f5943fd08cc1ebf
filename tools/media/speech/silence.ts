const windowSeconds = 0.005;
const fadeSeconds = 0.01;
const lastSoundFadeSeconds = 0.03;

/** Returns the index of the quietest moment in a range, where speech can be cut without a click. */
export function quietestMoment(sound: Float32Array, rate: number, from: number, to: number): number {
  const length = Math.round(windowSeconds * rate);
  let [best, least] = [from, Infinity];
  for (let at = Math.max(0, from); at < to; at += length >> 1) {
    const energy = energyOf(sound, at, length);
    if (energy < least) [best, least] = [at, energy];
  }
  return best;
}

export function muteRange(sound: Float32Array, rate: number, from: number, to: number): void {
  const fade = Math.round(fadeSeconds * rate);
  for (let i = from; i < to; i++) sound[i]! *= Math.max(0, 1 - (i - from) / fade, 1 - (to - i) / fade);
}

export function withoutSilentEnds(sound: Float32Array, rate: number): Float32Array {
  const length = Math.round(windowSeconds * rate);
  const loud = Array.from({ length: Math.floor(sound.length / length) }, (_, at) => {
    return energyOf(sound, at * length, length) > quietLevel ** 2;
  });
  const start = Math.max(0, (loud.indexOf(true) - 6) * length);
  const lastLoud = loud.lastIndexOf(true);
  const kept = sound.slice(start, (lastLoud + 12) * length);
  const fadeIn = Math.round(fadeSeconds * rate);
  for (let i = 0; i < fadeIn; i++) kept[i]! *= i / fadeIn;
  // The voice model often breaks off in the last vowel, so the fade ends where the speech does.
  const fadeOut = Math.round(lastSoundFadeSeconds * rate);
  const end = (lastLoud + 1) * length - start;
  for (let i = 1; i <= fadeOut; i++) kept[end - i]! *= (i - 1) / fadeOut;
  return kept.fill(0, end);
}

/** Softer sounds count as silence. The f of "feliz" is louder, and the background noise of some voices is softer. */
const quietLevel = 0.0025;

function energyOf(sound: Float32Array, at: number, length: number): number {
  let energy = 0;
  for (let i = at; i < at + length; i++) energy += (sound[i] ?? 0) ** 2;
  return energy / length;
}
