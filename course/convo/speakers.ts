/** Speaker 1 begins a conversation, and they take turns. Lines count from 1. */
export const speakerOfLine = (line: number): 1 | 2 => (line % 2 === 1 ? 1 : 2);

/** On the journey people come and go: the lines from which on a speaker is another one of their figures. */
const newFigures: Record<number, { [speaker: number]: Record<number, number> }> = {
  64: { 1: { 4: 1, 10: 0 }, 2: { 7: 1 } },
  65: { 2: { 7: 1, 11: 2 } },
  68: { 2: { 5: 1 } },
  69: { 2: { 11: 1 } },
};

/** Which of a speaker's figures stands there while this line of the conversation is said, by whomever. */
export function figureAt(conversation: number, speaker: 1 | 2, line: number): number {
  const changes = Object.entries(newFigures[conversation]?.[speaker] ?? {});
  return changes.findLast(([from]) => Number(from) <= line)?.[1] ?? 0;
}
