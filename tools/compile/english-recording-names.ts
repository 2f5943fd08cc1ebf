/**
 * Names the English recordings of all conversations: "engA1", "engA2" ... for the first speaker, "engB1" ... for the
 * second. The travel story has "engAA1" and "engBB1".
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
