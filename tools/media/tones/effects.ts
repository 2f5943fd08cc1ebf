/*
 * Builds the app's short sound effects from synthesized notes and noise. Each effect creates a mix
 * of fixed length, adds its sounds at set times, and in most cases adds reverb before a final fade
 * and a set peak level. `mixEffect` looks an effect up by name and builds it anew on each call, so
 * no mix is shared between callers.
 */
import { bellOvertones, glassOvertones, marimbaOvertones, strike, swell, whoosh } from "./instruments.ts";
import { Mix, seededRandom } from "./mix.ts";

function strikeInTurn(
  mix: Mix,
  midiNumbers: number[],
  step: number,
  gain: number,
  ring: number,
  start = 0,
): void {
  // `step` only sets when notes start. They ring on over each other, as `ring` is independent of
  // it.
  for (const [i, midiNumber] of midiNumbers.entries())
    strike(mix, { atSeconds: start + i * step, midiNumber, gain }, marimbaOvertones, ring);
}

const effects: Record<string, () => Mix> = {
  blank: () => new Mix(0.3),
  empty: () => new Mix(1),
  quizGood() {
    const mix = new Mix(0.9);
    strike(mix, { atSeconds: 0, midiNumber: 76, gain: 0.5 }, marimbaOvertones, 0.25);
    strike(mix, { atSeconds: 0.1, midiNumber: 83, gain: 0.6 }, marimbaOvertones, 0.4);
    strike(mix, { atSeconds: 0.1, midiNumber: 88, gain: 0.25 }, bellOvertones, 0.4);
    return finished(mix.reverb(0.35, 0.6), 0.7);
  },
  quizBad() {
    const mix = new Mix(0.75);
    strike(mix, { atSeconds: 0, midiNumber: 57, gain: 0.7 }, marimbaOvertones, 0.22);
    strike(mix, { atSeconds: 0.15, midiNumber: 52, gain: 0.8 }, marimbaOvertones, 0.3);
    // A semitone above the note struck at the same moment, which makes the sound rough.
    strike(mix, { atSeconds: 0.15, midiNumber: 53, gain: 0.25 }, marimbaOvertones, 0.2);
    return finished(mix.reverb(0.2, 0.5), 0.6);
  },
  transition() {
    const mix = new Mix(1);
    // The fixed seed gives the same noise each time, so the effect doesn't change between runs.
    whoosh(mix, { atSeconds: 0, seconds: 0.65, fromHz: 300, toHz: 3800, gain: 0.5 }, seededRandom(3));
    // Starts at 0.3 seconds, near the middle of the whoosh, where its envelope is highest.
    strikeInTurn(mix, [72, 79, 84, 88], 0.035, 0.16, 0.35, 0.3);
    return finished(mix.reverb(0.3, 0.6), 0.5);
  },
  shimmer() {
    const mix = new Mix(1);
    // The gain falls from 0.3 to 0.16 over these eight notes. It would reach 0 at index 15, which
    // limits how long the list can get.
    for (const [i, midiNumber] of [84, 88, 91, 95, 96, 100, 103, 108].entries()) {
      strike(
        mix,
        { atSeconds: i * 0.045, midiNumber, gain: 0.3 - i * 0.02, side: Math.sin(i * 2) * 0.7 },
        glassOvertones,
        0.3,
      );
    }
    return finished(mix.reverb(0.5, 0.65), 0.5);
  },
  pause() {
    const mix = new Mix(0.35);
    strike(mix, { atSeconds: 0, midiNumber: 72, gain: 0.6 }, marimbaOvertones, 0.12);
    strike(mix, { atSeconds: 0.06, midiNumber: 67, gain: 0.5 }, marimbaOvertones, 0.14);
    return finished(mix, 0.5);
  },
  swoosh() {
    const mix = new Mix(0.4);
    whoosh(mix, { atSeconds: 0, seconds: 0.38, fromHz: 2600, toHz: 500, gain: 0.6 }, seededRandom(5));
    return finished(mix, 0.4);
  },
  endPass() {
    const mix = new Mix(2.6);
    strikeInTurn(mix, [67, 72, 76, 79, 84], 0.15, 0.4, 0.6);
    // The same melody an octave higher and much softer, struck at the same moments.
    strikeInTurn(mix, [79, 84, 88, 91, 96], 0.15, 0.12, 0.7);
    // The chord enters with the fifth note, at 4 × 0.15 = 0.6 seconds, and ends at 2.5, just
    // inside the mix.
    for (const midiNumber of [60, 64, 67, 72]) swell(mix, { atSeconds: 0.6, midiNumber, gain: 0.1 }, 1.9);
    return finished(mix.reverb(0.45, 0.78), 0.75);
  },
  endGood() {
    const mix = new Mix(1.8);
    strikeInTurn(mix, [67, 72, 76], 0.16, 0.5, 0.5);
    return finished(mix.reverb(0.4, 0.78), 0.7);
  },
  endFail() {
    const mix = new Mix(1.5);
    strikeInTurn(mix, [64, 62, 57], 0.22, 0.5, 0.35);
    return finished(mix.reverb(0.35, 0.7), 0.6);
  },
  endSound() {
    const mix = new Mix(3);
    strikeInTurn(mix, [72, 76, 79, 76, 84], 0.24, 0.35, 0.7);
    for (const midiNumber of [48, 60, 64, 67]) swell(mix, { atSeconds: 0.7, midiNumber, gain: 0.08 }, 2.2);
    return finished(mix.reverb(0.45, 0.78), 0.6);
  },
};

/**
 * These effects are encoded like speech: in mono, at its sample rate. The app joins them with recordings into one
 * file.
 */
export const monoEffectNames: readonly string[] = ["endSound"];

export const effectNames = Object.keys(effects);

export function mixEffect(name: string): Mix {
  const play = effects[name];
  if (!play) throw new Error(`There is no effect called "${name}"`);
  return play();
}

/**
 * Must come after the reverb, so that the echo is faded and measured too. Notes that ring past the
 * end of the mix are cut off there, which would click without the fade. Normalizing comes last, so
 * that `peak` holds for the faded sound.
 */
function finished(mix: Mix, peak: number): Mix {
  return mix.fadeOut(0.08).normalize(peak);
}
