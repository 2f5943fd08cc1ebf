export const bilingualMode = 0;
/** Each page shows the English text first, then the same text in the course language. */
export const alternatingMode = 1;
/** The English shows only while the learner holds the picture. */
export const courseLanguageMode = 2;
export const numberOfModes = 3;

export interface StoryPosition {
  /** Counted from 1. A step is a picture with its text. */
  step: number;
  /** In alternating mode, the second half of a step shows the course language. */
  isSecondHalf: boolean;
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

/** `lastStep` is where the learner left the story, or 0 for a new story. */
export function openingPosition(lastStep: number, steps: number): StoryPosition {
  const step = Math.min(Math.max(lastStep, 1), steps);
  return { ...atStep(step), hasNext: step < steps };
}

export const startOfStory = (): PageTurn => ({ to: atStep(1), isStored: true });

export function nextPage(from: StoryPosition, steps: number, mode: number): PageTurn {
  const { step, isOver, isSecondHalf } = from;
  if (mode === alternatingMode && !isSecondHalf)
    return { to: { ...from, isSecondHalf: true, hasPrevious: true, hasNext: !isOver }, isStored: false };
  if (step < steps) return { to: atStep(step + 1), isStored: true };
  return { to: { ...atStep(step), isOver: true, hasNext: mode === alternatingMode }, isStored: false };
}

export function previousPage(from: StoryPosition, mode: number): PageTurn {
  const { step, isOver, isSecondHalf } = from;
  if (mode === alternatingMode && isSecondHalf)
    return { to: { ...from, isSecondHalf: false, hasPrevious: step > 1, hasNext: true }, isStored: false };
  const to = atStep(isOver ? step : Math.max(step - 1, 1));
  return mode === alternatingMode
    ? { to: { ...to, isSecondHalf: true, hasPrevious: true }, isStored: true }
    : { to, isStored: true };
}
