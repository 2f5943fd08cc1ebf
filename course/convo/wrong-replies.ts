import type { ConvoItem } from "../lesson-content.ts";

/**
 * Returns the wrong replies that an exercise can offer to the line `asked`: other lines of the person who replies,
 * without those that would also fit. Lines are numbered from 1.
 */
export function wrongReplies(lines: readonly ConvoItem[], asked: number): number[] {
  const { speaker, alsoAnsweredBy = [] } = lines[asked - 1]!;
  return lines.flatMap((line, index) => {
    const number = index + 1;
    const isOffered = line.isReply && line.speaker !== speaker && number !== asked + 1;
    return isOffered && !alsoAnsweredBy.includes(number) ? [number] : [];
  });
}
