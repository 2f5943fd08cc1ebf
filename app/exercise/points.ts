// Defines how many points a right answer earns, and what errors and hints cost.

export interface Points {
  /** The most points that a question can earn. */
  most: number;
  /** Cost of the first error in a question. */
  firstError: number;
  /** Cost of every wrong try in a typed answer, in addition to `firstError`. */
  everyTry?: number;
}

export const points = {
  /** For choosing an answer. */
  chosen: { most: 65, firstError: 50 },
  /** For choosing one of four words. */
  chosenWord: { most: 55, firstError: 55 },
  typed: { most: 65, firstError: 50, everyTry: 5 },
  /** For typing a verb ending, in an exercise without hints. */
  typedEnding: { most: 50, firstError: 50 },
  /** For an answer with a single try and a time limit. An error costs as much as the answer would have earned. */
  sprint: { most: 65, firstError: 65 },
} satisfies Record<string, Points>;

/** Cost of a small spelling error in an answer that still counts as right. */
export const nearMissCost = 5;

export const hintCosts = { letter: 5, tiles: 10, listen: 20, repeat: 5, read: 10, half: 20 };

/** In exercises with a countdown, the points for an answer fall by this amount, up to three times. */
export const pointsLostPerStep = 5;
