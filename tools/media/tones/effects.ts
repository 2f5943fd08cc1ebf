import { bell, glass, hold, marimba, strike, whoosh } from "./instruments.ts";
import { Mix, seededRandom } from "./mix.ts";

function strikeInTurn(mix: Mix, notes: number[], step: number, gain: number, ring: number, start = 0): void {
  for (const [i, note] of notes.entries())
    strike(mix, { atSeconds: start + i * step, note, gain }, marimba, ring);
}

const effects: Record<string, () => Mix> = {
  blank: () => new Mix(0.3),
  empty: () => new Mix(1),
  quizGood() {
    const mix = new Mix(0.9);
    strike(mix, { atSeconds: 0, note: 76, gain: 0.5 }, marimba, 0.25);
    strike(mix, { atSeconds: 0.1, note: 83, gain: 0.6 }, marimba, 0.4);
    strike(mix, { atSeconds: 0.1, note: 88, gain: 0.25 }, bell, 0.4);
    return finished(mix.reverb(0.35, 0.6), 0.7);
  },
  quizBad() {
    const mix = new Mix(0.75);
    strike(mix, { atSeconds: 0, note: 57, gain: 0.7 }, marimba, 0.22);
    strike(mix, { atSeconds: 0.15, note: 52, gain: 0.8 }, marimba, 0.3);
    strike(mix, { atSeconds: 0.15, note: 53, gain: 0.25 }, marimba, 0.2);
    return finished(mix.reverb(0.2, 0.5), 0.6);
  },
  transition() {
    const mix = new Mix(1);
    whoosh(mix, { atSeconds: 0, seconds: 0.65, fromHz: 300, toHz: 3800, gain: 0.5 }, seededRandom(3));
    strikeInTurn(mix, [72, 79, 84, 88], 0.035, 0.16, 0.35, 0.3);
    return finished(mix.reverb(0.3, 0.6), 0.5);
  },
  shimmer() {
    const mix = new Mix(1);
    for (const [i, note] of [84, 88, 91, 95, 96, 100, 103, 108].entries()) {
      strike(
        mix,
        { atSeconds: i * 0.045, note, gain: 0.3 - i * 0.02, side: Math.sin(i * 2) * 0.7 },
        glass,
        0.3,
      );
    }
    return finished(mix.reverb(0.5, 0.65), 0.5);
  },
  pause() {
    const mix = new Mix(0.35);
    strike(mix, { atSeconds: 0, note: 72, gain: 0.6 }, marimba, 0.12);
    strike(mix, { atSeconds: 0.06, note: 67, gain: 0.5 }, marimba, 0.14);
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
    strikeInTurn(mix, [79, 84, 88, 91, 96], 0.15, 0.12, 0.7);
    for (const note of [60, 64, 67, 72]) hold(mix, { atSeconds: 0.6, note, gain: 0.1 }, 1.9);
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
    for (const note of [48, 60, 64, 67]) hold(mix, { atSeconds: 0.7, note, gain: 0.08 }, 2.2);
    return finished(mix.reverb(0.45, 0.78), 0.6);
  },
};

/** Effects that the app joins with recordings into one file. This needs the same format. */
export const effectsInSpeechFormat: readonly string[] = ["endSound"];

export const effectNames = Object.keys(effects);

export function mixEffect(name: string): Mix {
  const play = effects[name];
  if (!play) throw new Error(`There is no effect called "${name}"`);
  return play();
}

function finished(mix: Mix, peak: number): Mix {
  return mix.fadeOut(0.08).normalize(peak);
}
