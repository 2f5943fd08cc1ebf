import type { ConvoLine } from "../records.ts";

/**
 * Lines that may stand as wrong replies beside the right one: the same person says them, and they don't answer what
 * was said. Counted from 1.
 */
export function wrongReplies(lines: readonly ConvoLine[], asked: number): number[] {
  const { speaker, alsoAnsweredBy = [] } = lines[asked - 1]!;
  return lines.flatMap((line, index) => {
    const number = index + 1;
    const isOffered = line.isReply && line.speaker !== speaker && number !== asked + 1;
    return isOffered && !alsoAnsweredBy.includes(number) ? [number] : [];
  });
}
