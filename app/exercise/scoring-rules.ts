export interface Points {
  most: number;
  firstError: number;
  /** Cost of every wrong try at a typed answer, in addition to `firstError`. */
  everyTry?: number;
}

export const points = {
  chosen: { most: 65, firstError: 50 },
  chosenWord: { most: 55, firstError: 55 },
  typed: { most: 65, firstError: 50, everyTry: 5 },
  typedEnding: { most: 50, firstError: 50 },
  /** For an answer with a single try and a time limit. An error costs as much as the answer would have earned. */
  sprint: { most: 65, firstError: 65 },
} satisfies Record<string, Points>;

/** Cost of a small spelling error in an answer that still counts as right. */
export const nearMissCost = 5;

export const hintCosts = { letter: 5, tiles: 10, listen: 20, repeat: 5, read: 10, half: 20 };

/** In exercises with a countdown, the points for an answer fall by this amount, up to three times. */
export const pointsLostPerStep = 5;
