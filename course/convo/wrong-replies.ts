import type { ConvoLine } from "../records.ts";

/**
 * Numbers, from 1, of the lines that are offered as wrong replies to line `asked`. The person who replies says them,
 * too, but they don't answer that line.
 */
export function wrongReplies(lines: readonly ConvoLine[], asked: number): number[] {
  const { speaker, alsoAnsweredBy = [] } = lines[asked - 1]!;
  return lines.flatMap((line, index) => {
    const number = index + 1;
    const isOffered = line.isReply && line.speaker !== speaker && number !== asked + 1;
    return isOffered && !alsoAnsweredBy.includes(number) ? [number] : [];
  });
}
