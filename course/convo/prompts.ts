import { conversationCatalogue } from "./catalogue.ts";

// The audio course says each line in English too. Those recordings lie together, whatever their conversation.

/** From here on the conversations tell one story, the journey. */
export const firstOfStory = 62;

/**
 * By conversation, the English recordings of its lines: names without folder and extension. Each speaker's count
 * runs on from one conversation to the next, and begins anew with the journey.
 */
export const englishPrompts: Readonly<Record<number, string[]>> = (() => {
  const recorded: Record<string, number> = {};
  const nameOf = (series: string) => {
    recorded[series] = (recorded[series] ?? 0) + 1;
    return series + recorded[series];
  };
  const all = Object.entries(conversationCatalogue).map(([number, { lines }]) => {
    const series = Number(number) < firstOfStory ? ["engA", "engB"] : ["engAA", "engBB"];
    return [number, Array.from({ length: lines }, (_, index) => nameOf(series[index % 2]!))];
  });
  return Object.fromEntries(all);
})();

/** The conversation that a recording of the audio course belongs to: "engB14", "title2". */
export function conversationOfRecording(name: string): number | undefined {
  const [, titled] = /^title(\d+)$/.exec(name) ?? [];
  const found = titled ?? Object.keys(englishPrompts).find((number) => englishPrompts[Number(number)]!.includes(name));
  return found === undefined ? undefined : Number(found);
}
