// Reads all conversations, and names the English recordings of their lines for the audio course. These
// recordings are numbered through all conversations.

import type { Conversation } from "../course/lesson-format.ts";
import { numbersWithSource } from "./compilable-lessons.ts";
import { isTravelStory } from "./compile/conversation.ts";
import { nameEnglishRecordings } from "./compile/english-recording-names.ts";
import { lessonSource } from "./lesson-source.ts";
import { cachedBySources } from "./result-cache.ts";

export type NumberedConversation = readonly [number: number, conversation: Conversation];

let reading: Promise<NumberedConversation[]> | undefined;

/**
 * Returns all conversations with their numbers. Thousands of requests may need them at once, and share one
 * reading.
 */
export function allConversations(): Promise<NumberedConversation[]> {
  reading ??= readConversations().finally(() => {
    reading = undefined;
  });
  return reading;
}

const readConversations = () =>
  Promise.all(
    numbersWithSource("convo").map(
      async (number): Promise<NumberedConversation> => [
        number,
        (await lessonSource<Conversation>("convo", number))!,
      ],
    ),
  );

export const englishRecordingNames = (
  conversations: readonly NumberedConversation[],
): Map<number, string[]> =>
  nameEnglishRecordings(
    conversations.map(([number, { lines }]) => ({
      number,
      lines: lines.length,
      isOfStory: isTravelStory(number),
    })),
  );

/**
 * Returns the number of the conversation to which a recording of the audio course belongs. Recordings have
 * names such as "engB14" or "title2".
 */
export async function conversationOfRecording(recording: string): Promise<number | undefined> {
  const [, titled] = /^title(\d+)$/.exec(recording) ?? [];
  if (titled) return Number(titled);
  const conversations = await allConversations();
  const sources = conversations.map(([, conversation]) => conversation);
  return cachedBySources("conversations by recording", sources, () => byRecording(conversations)).get(
    recording,
  );
}

const byRecording = (conversations: readonly NumberedConversation[]) =>
  new Map(
    [...englishRecordingNames(conversations)].flatMap(([number, names]) =>
      names.map((name): [recording: string, number: number] => [name, number]),
    ),
  );
