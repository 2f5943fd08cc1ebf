/** The modes in which a story shows its two languages. */
export const bilingual = 0;
/** First the English, then the course language. */
export const alternating = 1;
/** The course language. The English shows only while the picture is held. */
export const courseLanguageOnly = 2;
export const numberOfModes = 3;

/** The reader's position in a story, and which arrows show. */
export interface Position {
  /** Counted from 1. */
  step: number;
  /** In alternating mode: whether the step shows the course language, which follows the English. */
  isSecondHalf: boolean;
  /** Whether the last page shows: "The End". */
  isOver: boolean;
  hasPrevious: boolean;
  hasNext: boolean;
}

export interface Move {
  to: Position;
  isStored: boolean;
}

const atStep = (step: number): Position => ({
  step,
  isSecondHalf: false,
  isOver: false,
  hasPrevious: step > 1,
  hasNext: true,
});

/**
 * The position at which a story opens. `left` is the step at which it was left, or 0. At the last step there
 * is no next page.
 */
export function openedAt(left: number, steps: number): Position {
  const step = Math.min(Math.max(left, 1), steps);
  return { ...atStep(step), hasNext: step < steps };
}

export const atStart = (): Move => ({ to: atStep(1), isStored: true });

export function next(from: Position, steps: number, mode: number): Move {
  const { step, isOver, isSecondHalf } = from;
  if (mode === alternating && !isSecondHalf)
    return { to: { ...from, isSecondHalf: true, hasPrevious: true, hasNext: !isOver }, isStored: false };
  if (step < steps) return { to: atStep(step + 1), isStored: true };
  return { to: { ...atStep(step), isOver: true, hasNext: mode === alternating }, isStored: false };
}

export function previous(from: Position, mode: number): Move {
  const { step, isOver, isSecondHalf } = from;
  if (mode === alternating && isSecondHalf)
    return { to: { ...from, isSecondHalf: false, hasPrevious: step > 1, hasNext: true }, isStored: false };
  const to = atStep(isOver ? step : Math.max(step - 1, 1));
  // In alternating mode, going back shows the second half of the previous step.
  return mode === alternating
    ? { to: { ...to, isSecondHalf: true, hasPrevious: true }, isStored: true }
    : { to, isStored: true };
}
