// Composes the app's background music, as loops of guitar, soft chords and marimba.

import { marimbaOvertones, pluck, strike, swell } from "./instruments.ts";
import { Mix, seededRandom } from "./mix.ts";

/** Each chord has five notes, from low to high, as MIDI numbers. It fills a bar of four beats. */
type Chords = readonly (readonly number[])[];

/**
 * Each list holds eight chords, so a loop lasts eight bars. The position of a note in its chord
 * matters: place 0 goes to the guitar alone, places 1 to 4 also to the soft chords, and places 2
 * to 4 also to the marimba. A chord with fewer than five notes would lead to NaN as a note number.
 */
const chordsOf = {
  hills: [
    [48, 55, 64, 67, 71],
    [45, 52, 60, 64, 67],
    [53, 60, 65, 69, 72],
    [55, 62, 67, 71, 74],
    [52, 59, 64, 67, 71],
    [45, 52, 60, 64, 69],
    [50, 57, 65, 69, 72],
    [43, 55, 62, 65, 71],
  ],
  evening: [
    [45, 52, 60, 64, 69],
    [43, 50, 59, 62, 67],
    [41, 48, 57, 60, 65],
    [40, 52, 59, 64, 68],
    [45, 52, 60, 64, 69],
    [50, 57, 62, 65, 69],
    [52, 59, 64, 68, 71],
    [45, 52, 57, 60, 64],
  ],
  river: [
    [50, 57, 62, 66, 69],
    [47, 54, 62, 66, 69],
    [43, 55, 59, 62, 67],
    [45, 52, 61, 64, 69],
    [42, 54, 61, 66, 69],
    [47, 54, 62, 66, 71],
    [52, 55, 59, 64, 67],
    [45, 57, 61, 64, 67],
  ],
  garden: [
    [43, 50, 59, 62, 67],
    [48, 55, 60, 64, 67],
    [43, 50, 59, 62, 66],
    [45, 52, 60, 64, 67],
    [40, 52, 59, 62, 67],
    [48, 55, 60, 64, 71],
    [45, 57, 60, 64, 67],
    [50, 57, 60, 66, 69],
  ],
  harbor: [
    [41, 53, 57, 60, 64],
    [43, 55, 59, 62, 64],
    [40, 52, 59, 62, 67],
    [45, 52, 60, 64, 67],
    [41, 53, 57, 60, 64],
    [43, 55, 59, 62, 67],
    [48, 55, 60, 64, 67],
    [48, 55, 58, 64, 67],
  ],
} satisfies Record<string, Chords>;

/** The order in which the guitar plays the notes of a chord: one for each half beat, as indexes in the chord. */
const pickings = {
  rolling: [0, 2, 3, 4, 3, 2, 4, 3],
  leaping: [0, 3, 2, 4, 1, 3, 2, 4],
  waving: [0, 1, 2, 3, 4, 3, 2, 1],
  falling: [0, 4, 3, 2, 4, 3, 2, 1],
} satisfies Record<string, number[]>;

interface Piece {
  chords: keyof typeof chordsOf;
  picking: keyof typeof pickings;
  beatsPerMinute: number;
  /**
   * Added to the MIDI numbers of the chords: 2 turns 48, 55, 64, 67, 71 into 50, 57, 66, 69, 73. A
   * negative number lowers them.
   */
  semitonesUp: number;
  lively?: boolean;
}

function piece(
  chords: Piece["chords"],
  picking: Piece["picking"],
  beatsPerMinute: number,
  semitonesUp: number,
  lively = false,
): Piece {
  return { chords, picking, beatsPerMinute, semitonesUp, lively };
}

/**
 * The order counts, because mixMusic seeds its random numbers with a piece's position. A piece
 * inserted in the middle changes the details of those after it; one added at the end leaves the
 * others as they are.
 */
const pieces: Record<string, Piece> = {
  programMusic: piece("hills", "rolling", 76, 0),
  musicLesson1: piece("hills", "waving", 70, 2),
  musicLesson2: piece("evening", "rolling", 78, 0),
  musicLesson3: piece("river", "leaping", 66, 0),
  musicLesson4: piece("garden", "falling", 74, 0),
  musicLesson5: piece("harbor", "waving", 70, 0),
  musicLesson6: piece("hills", "leaping", 68, -3),
  musicLesson7: piece("evening", "falling", 72, 3),
  musicLesson8: piece("river", "rolling", 70, 3),
  musicLesson9: piece("garden", "waving", 68, 4),
  musicLesson10: piece("harbor", "leaping", 76, 2),
  musicLesson12: piece("hills", "falling", 74, 5),
  musicLesson13: piece("evening", "waving", 66, -2),
  musicLesson14: piece("river", "falling", 72, -2),
  musicLesson17: piece("garden", "leaping", 78, -1),
  musicLesson18: piece("harbor", "rolling", 68, 5),
  musicLesson19: piece("hills", "rolling", 66, -1),
  musicLesson21: piece("evening", "leaping", 74, 5),
  musicLesson22: piece("river", "waving", 76, 5),
  musicLesson23: piece("garden", "rolling", 72, 2),
  musicLesson24: piece("harbor", "falling", 66, -2),
  musicQuiz1: piece("hills", "leaping", 100, 0, true),
  musicQuiz2: piece("garden", "rolling", 104, 3, true),
  musicQuiz3: piece("harbor", "falling", 98, 0, true),
  musicQuiz4: piece("river", "waving", 106, 0, true),
};

export const musicNames = Object.keys(pieces);

/**
 * Lays the instruments into one mix, bar by bar, and then finishes the sound as a whole. The
 * random numbers come from one seeded sequence, so adding, removing or moving a call of `random`
 * changes what is drawn after it.
 */
export function mixMusic(name: string): Mix {
  const piece = pieces[name];
  if (!piece) throw new Error(`There is no music called "${name}"`);
  const chords = chordsOf[piece.chords];
  // In seconds. At 100 beats per minute a beat takes 0.6 and a bar 2.4, so eight bars take 19.2
  // and the mix is 23.2 long with the fade.
  const beat = 60 / piece.beatsPerMinute;
  const bar = 4 * beat;
  const random = seededRandom(musicNames.indexOf(name) * 7919 + 1);
  const fadeSeconds = 4;
  const mix = new Mix(chords.length * bar + fadeSeconds);

  for (const [index, chord] of chords.entries()) {
    const start = index * bar;
    const midiNumberAt = (place: number) => chord[place]! + piece.semitonesUp;
    for (const [half, place] of pickings[piece.picking].entries()) {
      // The first note of a bar is the loudest, at about 0.29 to 0.39; the others stay between
      // 0.17 and 0.23.
      const gain = (half === 0 ? 0.34 : 0.2) * (0.85 + random() * 0.3);
      // At 100 beats per minute the fourth note (half 3) is due 0.9 seconds into the bar. The
      // random part can only delay it, by up to 12 milliseconds.
      const at = start + (half * beat) / 2 + random() * 0.012;
      pluck(
        mix,
        { atSeconds: at, midiNumber: midiNumberAt(place), gain, side: (place - 2) * 0.22 },
        2.4,
        random,
      );
    }
    // Leaves out the lowest note and spreads the others evenly, with sides of -0.75, -0.25, 0.25
    // and 0.75. The extra 0.9 seconds let a chord overlap the next one.
    for (const place of [1, 2, 3, 4]) {
      swell(
        mix,
        { atSeconds: start, midiNumber: midiNumberAt(place), gain: 0.028, side: (place - 1) / 2 - 0.75 },
        bar + 0.9,
      );
    }
    if (piece.lively) {
      for (const offBeat of [0.5, 1.5, 2.5, 3.5]) {
        pluck(
          mix,
          { atSeconds: start + offBeat * beat, midiNumber: midiNumberAt(3) + 12, gain: 0.12, side: -0.4 },
          0.25,
          random,
        );
      }
    }
    for (const beats of piece.lively ? [0, 0.5, 1.5, 2, 3, 3.5] : [0, 1.5, 2, 3]) {
      // The marimba plays on about half of the six places in a lively bar, and on 42% of the four
      // in a calm one.
      if (random() > (piece.lively ? 0.5 : 0.42)) continue;
      // One of the three highest notes of the chord, an octave up, so the tune fits the harmony
      // whatever is drawn.
      const tune = midiNumberAt(2 + Math.floor(random() * 3)) + 12;
      strike(
        mix,
        { atSeconds: start + beats * beat, midiNumber: tune, gain: 0.1, side: 0.3 },
        marimbaOvertones,
        0.6,
      );
    }
  }
  // The loop is as long as the bars alone, without the fade seconds. Reverb comes first, so that
  // its echo is already in the sound when the loop is made.
  return mix
    .reverb(0.3, 0.78)
    .looped(chords.length * bar)
    .normalize(0.7);
}
