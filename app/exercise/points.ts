// What questions earn, and what errors and help cost.

export interface Points {
  /** Most points that a question can earn. */
  most: number;
  /** The first error of a question. */
  firstError: number;
  /** Every wrong try of a typed answer, the first one besides. */
  everyTry?: number;
}

export const points = {
  /** An answer among several. */
  chosen: { most: 65, firstError: 50 },
  /** A word among four. */
  chosenWord: { most: 55, firstError: 55 },
  typed: { most: 65, firstError: 50, everyTry: 5 },
  /** A few letters, without any help. */
  typedEnding: { most: 50, firstError: 50 },
  /** One try against the clock: an error takes what the answer would have earned. */
  sprint: { most: 65, firstError: 65 },
} satisfies Record<string, Points>;

/** An accent or a letter is wrong: the answer counts, for a little less. */
export const nearMissCosts = 5;

export const hintCosts = { letter: 5, tiles: 10, listen: 20, repeat: 5, read: 10, half: 20 };

/** Where the points on offer fall with time, they do so three times. */
export const pointsPerStep = 5;
