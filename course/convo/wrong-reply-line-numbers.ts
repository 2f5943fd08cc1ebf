import type { ConvoItem } from "../lesson-content.ts";

/** Returns the lines that exercises can offer as wrong replies to line `asked`. The first line has number 1. */
export function wrongReplyLineNumbers(lines: readonly ConvoItem[], asked: number): number[] {
  const { speaker, alsoAnsweredBy = [] } = lines[asked - 1]!;
  return lines.flatMap((line, index) => {
    const number = index + 1;
    const isOffered = line.offeredAsReply && line.speaker !== speaker && number !== asked + 1;
    return isOffered && !alsoAnsweredBy.includes(number) ? [number] : [];
  });
}
