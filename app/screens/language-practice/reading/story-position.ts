export const bilingualMode = 0;
/** Each step has two pages: first the English text, then the same text in the course language. */
export const alternatingMode = 1;
/** Shows only the course language. The English appears while the learner keeps the picture pressed. */
export const courseLanguageMode = 2;
export const numberOfModes = 3;

interface StoryPosition {
  /** Counted from 1. A step is the title or one line of the story. */
  step: number;
  /** Only true in alternating mode, on the page with the text in the course language. */
  isSecondPage: boolean;
  isOver: boolean;
  hasPrevious: boolean;
  hasNext: boolean;
}

export interface PageTurnResult {
  to: StoryPosition;
  isStored: boolean;
}

const atStep = (step: number): StoryPosition => ({
  step,
  isSecondPage: false,
  isOver: false,
  hasPrevious: step > 1,
  hasNext: true,
});

/**
 * Returns the position at which a story opens. `lastStep` is the step at which the learner left it, or 0 for a new
 * story.
 */
export function openingPosition(lastStep: number, steps: number): StoryPosition {
  const step = Math.min(Math.max(lastStep, 1), steps);
  return { ...atStep(step), hasNext: step < steps };
}

export const startOfStory = (): PageTurnResult => ({ to: atStep(1), isStored: true });

export function nextPage(from: StoryPosition, steps: number, mode: number): PageTurnResult {
  const { step, isOver, isSecondPage } = from;
  if (mode === alternatingMode && !isSecondPage)
    return { to: { ...from, isSecondPage: true, hasPrevious: true, hasNext: !isOver }, isStored: false };
  if (step < steps) return { to: atStep(step + 1), isStored: true };
  return { to: { ...atStep(step), isOver: true, hasNext: mode === alternatingMode }, isStored: false };
}

export function previousPage(from: StoryPosition, mode: number): PageTurnResult {
  const { step, isOver, isSecondPage } = from;
  if (mode === alternatingMode && isSecondPage)
    return { to: { ...from, isSecondPage: false, hasPrevious: step > 1, hasNext: true }, isStored: false };
  const to = atStep(isOver ? step : Math.max(step - 1, 1));
  return mode === alternatingMode
    ? { to: { ...to, isSecondPage: true, hasPrevious: true }, isStored: true }
    : { to, isStored: true };
}
