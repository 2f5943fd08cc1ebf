/** How a story shows its two languages. */
export const bilingual = 0;
/** First the English, then the course language. */
export const alternating = 1;
/** The English only while the picture is held. */
export const courseLanguageOnly = 2;
export const numberOfModes = 3;

/** Where a reader stands in a story, and what leads on from there. */
export interface Position {
  /** From 1. */
  step: number;
  /** Alternating, the step shows its second half: the course language. */
  isSecondHalf: boolean;
  /** All steps are read: "Fin". */
  isOver: boolean;
  hasPrevious: boolean;
  hasNext: boolean;
}

export interface Move {
  to: Position;
  /** It leads to the lines of a step, where a reader comes back to. */
  isStored: boolean;
}

const onStep = (step: number): Position => ({
  step,
  isSecondHalf: false,
  isOver: false,
  hasPrevious: step > 1,
  hasNext: true,
});

/** Where a story opens that was left at a step; 0 when it was never opened. One that was read leads no further. */
export function openedAt(left: number, steps: number): Position {
  const step = Math.min(Math.max(left, 1), steps);
  return { ...onStep(step), hasNext: step < steps };
}

export const toStart = (): Move => ({ to: onStep(1), isStored: true });

export function next(from: Position, steps: number, mode: number): Move {
  const { step, isOver, isSecondHalf } = from;
  if (mode === alternating && !isSecondHalf)
    return { to: { ...from, isSecondHalf: true, hasPrevious: true, hasNext: !isOver }, isStored: false };
  if (step < steps) return { to: onStep(step + 1), isStored: true };
  return { to: { ...onStep(step), isOver: true, hasNext: mode === alternating }, isStored: false };
}

export function previous(from: Position, mode: number): Move {
  const { step, isOver, isSecondHalf } = from;
  if (mode === alternating && isSecondHalf)
    return { to: { ...from, isSecondHalf: false, hasPrevious: step > 1, hasNext: true }, isStored: false };
  const to = onStep(isOver ? step : Math.max(step - 1, 1));
  // Alternating, one step back is the second half of the one before.
  return mode === alternating
    ? { to: { ...to, isSecondHalf: true, hasPrevious: true }, isStored: true }
    : { to, isStored: true };
}
