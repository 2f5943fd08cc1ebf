import type { ConvoLine } from "../lesson-records.ts";

/**
 * Returns the numbers, from 1, of the lines that an exercise offers as wrong replies to the line `asked`. All of them
 * are said by the person who replies.
 */
export function wrongReplies(lines: readonly ConvoLine[], asked: number): number[] {
  const { speaker, alsoAnsweredBy = [] } = lines[asked - 1]!;
  return lines.flatMap((line, index) => {
    const number = index + 1;
    const isOffered = line.isReply && line.speaker !== speaker && number !== asked + 1;
    return isOffered && !alsoAnsweredBy.includes(number) ? [number] : [];
  });
}
