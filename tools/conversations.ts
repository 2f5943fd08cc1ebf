import type { Conversation } from "../course/lesson-format.ts";
import { isTravelStory } from "./compile/convo.ts";
import { nameEnglishRecordings } from "./compile/english-recording-names.ts";
import { lessonSource } from "./lesson-source.ts";
import { cachedBySources } from "./source-cache.ts";
import { sources } from "./written-lessons.ts";

// The audio course says each line of a conversation in English too, and counts those recordings through all of them.

export type Numbered = readonly [number: number, conversation: Conversation];

let reading: Promise<Numbered[]> | undefined;

/** Thousands of recordings ask for them at once: while they are being read, all share that. */
export function allConversations(): Promise<Numbered[]> {
  reading ??= readConversations().finally(() => {
    reading = undefined;
  });
  return reading;
}

const readConversations = () =>
  Promise.all(
    sources("convo").map(
      async (number): Promise<Numbered> => [number, (await lessonSource<Conversation>("convo", number))!],
    ),
  );

/** By conversation, the names of the recordings that say its lines in English. */
export const englishRecordingNames = (conversations: readonly Numbered[]): Map<number, string[]> =>
  nameEnglishRecordings(
    conversations.map(([number, { lines }]) => ({
      number,
      lines: lines.length,
      isOfStory: isTravelStory(number),
    })),
  );

/** The conversation that a recording of the audio course belongs to: "engB14", "title2". */
export async function conversationHeardIn(recording: string): Promise<number | undefined> {
  const [, titled] = /^title(\d+)$/.exec(recording) ?? [];
  if (titled) return Number(titled);
  const conversations = await allConversations();
  const sources = conversations.map(([, conversation]) => conversation);
  return cachedBySources("conversations by recording", sources, () => byRecording(conversations)).get(
    recording,
  );
}

const byRecording = (conversations: readonly Numbered[]) =>
  new Map(
    [...englishRecordingNames(conversations)].flatMap(([number, names]) =>
      names.map((name): [recording: string, number: number] => [name, number]),
    ),
  );
