/** Mode of a story in which each page shows both languages. */
export const bilingual = 0;
/**
 * Mode of a story in which each page shows first the English text, then the same text in the course
 * language.
 */
export const alternating = 1;
/**
 * Mode of a story that shows only the course language. The English shows while the learner holds the
 * picture.
 */
export const courseLanguageOnly = 2;
export const numberOfModes = 3;

/** The reader's position in a story, and which of the two arrow buttons are visible. */
export interface StoryPosition {
  /** Number of the current step, counted from 1. A step is a picture with its text. */
  step: number;
  /**
   * Whether the step shows the course language. Only used in alternating mode, where the English comes
   * first.
   */
  isSecondHalf: boolean;
  /** Whether the last page shows: "The End". */
  isOver: boolean;
  hasPrevious: boolean;
  hasNext: boolean;
}

export interface PageTurn {
  to: StoryPosition;
  isStored: boolean;
}

const atStep = (step: number): StoryPosition => ({
  step,
  isSecondHalf: false,
  isOver: false,
  hasPrevious: step > 1,
  hasNext: true,
});

/**
 * The position at which a story opens: the step `left` at which the learner left it. `left` is 0 for a new
 * story. At the last step there is no next page.
 */
export function openingPosition(left: number, steps: number): StoryPosition {
  const step = Math.min(Math.max(left, 1), steps);
  return { ...atStep(step), hasNext: step < steps };
}

export const startOfStory = (): PageTurn => ({ to: atStep(1), isStored: true });

export function next(from: StoryPosition, steps: number, mode: number): PageTurn {
  const { step, isOver, isSecondHalf } = from;
  if (mode === alternating && !isSecondHalf)
    return { to: { ...from, isSecondHalf: true, hasPrevious: true, hasNext: !isOver }, isStored: false };
  if (step < steps) return { to: atStep(step + 1), isStored: true };
  return { to: { ...atStep(step), isOver: true, hasNext: mode === alternating }, isStored: false };
}

export function previous(from: StoryPosition, mode: number): PageTurn {
  const { step, isOver, isSecondHalf } = from;
  if (mode === alternating && isSecondHalf)
    return { to: { ...from, isSecondHalf: false, hasPrevious: step > 1, hasNext: true }, isStored: false };
  const to = atStep(isOver ? step : Math.max(step - 1, 1));
  // Goes back to the previous step. In alternating mode, shows its second half, which is in the course
  // language.
  return mode === alternating
    ? { to: { ...to, isSecondHalf: true, hasPrevious: true }, isStored: true }
    : { to, isStored: true };
}
