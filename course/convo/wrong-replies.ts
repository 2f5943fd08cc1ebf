import type { ConvoLine } from "../lesson-content.ts";

/**
 * Returns the lines that an exercise offers as wrong replies to the line `asked`: others of the person who replies.
 * Lines are numbered from 1.
 */
export function wrongReplies(lines: readonly ConvoLine[], asked: number): number[] {
  const { speaker, alsoAnsweredBy = [] } = lines[asked - 1]!;
  return lines.flatMap((line, index) => {
    const number = index + 1;
    const isOffered = line.isReply && line.speaker !== speaker && number !== asked + 1;
    return isOffered && !alsoAnsweredBy.includes(number) ? [number] : [];
  });
}
