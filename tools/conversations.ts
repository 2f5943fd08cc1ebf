import type { Conversation } from "../course/lesson-format.ts";
import { lessonNumbersWithSource } from "./compilable-lessons.ts";
import { isTravelStoryEpisode } from "./compile/conversation.ts";
import { nameEnglishRecordings } from "./compile/english-recording-names.ts";
import { cachedBySources } from "./in-memory-cache.ts";
import { lessonSource } from "./lesson-source.ts";

type NumberedConversation = readonly [number: number, conversation: Conversation];

let reading: Promise<NumberedConversation[]> | undefined;

/**
 * Returns all conversations. Calls at the same time share one result, because thousands of requests may come at
 * once, and each would read all files.
 */
export function allConversations(): Promise<NumberedConversation[]> {
  reading ??= readConversations().finally(() => {
    reading = undefined;
  });
  return reading;
}

const readConversations = () =>
  Promise.all(
    lessonNumbersWithSource("convo").map(
      async (number): Promise<NumberedConversation> => [
        number,
        (await lessonSource<Conversation>("convo", number))!,
      ],
    ),
  );

export const englishRecordingNamesByConversation = (
  conversations: readonly NumberedConversation[],
): Map<number, string[]> =>
  nameEnglishRecordings(
    conversations.map(([number, { lines }]) => ({
      number,
      lineCount: lines.length,
      isTravelStoryEpisode: isTravelStoryEpisode(number),
    })),
  );

/**
 * Returns the number of the conversation to which a recording of the audio course belongs. Recordings have names such
 * as "engB14" and "title2".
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
    [...englishRecordingNamesByConversation(conversations)].flatMap(([number, names]) =>
      names.map((name): [recording: string, number: number] => [name, number]),
    ),
  );
