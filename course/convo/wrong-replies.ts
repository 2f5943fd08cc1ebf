import type { ConvoLine } from "../lesson-records.ts";

/**
 * Returns the numbers, from 1, of the lines that exercises offer as wrong replies to line `asked`. The person who
 * replies says these lines elsewhere in the conversation.
 */
export function wrongReplies(lines: readonly ConvoLine[], asked: number): number[] {
  const { speaker, alsoAnsweredBy = [] } = lines[asked - 1]!;
  return lines.flatMap((line, index) => {
    const number = index + 1;
    const isOffered = line.isReply && line.speaker !== speaker && number !== asked + 1;
    return isOffered && !alsoAnsweredBy.includes(number) ? [number] : [];
  });
}
