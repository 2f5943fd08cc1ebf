/**
 * By conversation, the names of the recordings that say its lines in English. They lie together, whatever their
 * conversation: each speaker's count runs on from one to the next, and the travel story has counts of its own.
 */
export function nameEnglishRecordings(
  conversations: readonly { number: number; lines: number; isOfStory: boolean }[],
): Map<number, string[]> {
  const recorded: Record<string, number> = {};
  const nameOf = (series: string) => {
    recorded[series] = (recorded[series] ?? 0) + 1;
    return series + recorded[series];
  };
  return new Map(
    conversations.map(({ number, lines, isOfStory }) => {
      const series = isOfStory ? ["engAA", "engBB"] : ["engA", "engB"];
      return [number, Array.from({ length: lines }, (_, index) => nameOf(series[index % 2]!))];
    }),
  );
}
