/**
 * Returns the names of the recordings of each conversation, such as "engA14". They are numbered through all
 * conversations, separately for each speaker and for the travel story.
 */
export function nameEnglishRecordings(
  conversations: readonly { number: number; lineCount: number; isTravelStoryEpisode: boolean }[],
): Map<number, string[]> {
  const recorded: Record<string, number> = {};
  const nameOf = (series: string) => {
    recorded[series] = (recorded[series] ?? 0) + 1;
    return series + recorded[series];
  };
  return new Map(
    conversations.map(({ number, lineCount, isTravelStoryEpisode }) => {
      const series = isTravelStoryEpisode ? ["engAA", "engBB"] : ["engA", "engB"];
      return [number, Array.from({ length: lineCount }, (_, index) => nameOf(series[index % 2]!))];
    }),
  );
}
