import type { ConvoItem } from "../lesson-content.ts";

/**
 * Returns the numbers of the lines that exercises can offer as wrong replies to line `asked`. These are lines of the
 * other speaker that wouldn't fit as a reply. The first line has number 1.
 */
export function wrongReplyLineNumbers(lines: readonly ConvoItem[], asked: number): number[] {
  const { speaker, alsoAnsweredBy = [] } = lines[asked - 1]!;
  return lines.flatMap((line, index) => {
    const number = index + 1;
    const isOffered = line.isReply && line.speaker !== speaker && number !== asked + 1;
    return isOffered && !alsoAnsweredBy.includes(number) ? [number] : [];
  });
}
