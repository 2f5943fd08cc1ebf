export interface ScoringRules {
  maxPoints: number;
  firstError: number;
  /** Points that every wrong try at a typed answer costs. The first one also costs `firstError`. */
  everyTry?: number;
}

export const scoringRules = {
  chosen: { maxPoints: 65, firstError: 50 },
  chosenWord: { maxPoints: 55, firstError: 55 },
  typed: { maxPoints: 65, firstError: 50, everyTry: 5 },
  typedEnding: { maxPoints: 50, firstError: 50 },
  /**
   * The rules for questions with a single try and a time limit. An error costs as much as the right answer would have
   * earned.
   */
  sprint: { maxPoints: 65, firstError: 65 },
} satisfies Record<string, ScoringRules>;

/** Cost of a small spelling error in an answer that still counts as right. */
export const nearMissCost = 5;

export const hintCosts = { letter: 5, shuffle: 10, listen: 20, repeat: 5, read: 10, half: 20 };

/** In exercises with a countdown, the points for an answer fall by this amount, up to three times. */
export const pointsLostPerCountdownStep = 5;
