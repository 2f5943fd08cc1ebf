import type { Conversation } from "../course/forms.ts";
import { isOfStory } from "./compile/convo.ts";
import { englishRecordings } from "./compile/english-recordings.ts";
import { lessonSource } from "./source.ts";
import { sources } from "./written.ts";

// The audio course says each line of a conversation in English too, and counts those recordings through all of them.

export type Numbered = readonly [number: number, conversation: Conversation];

export const allConversations = (): Promise<Numbered[]> =>
  Promise.all(
    sources("convo").map(
      async (number): Promise<Numbered> => [number, (await lessonSource<Conversation>("convo", number))!],
    ),
  );

/** By conversation, the names of the recordings that say its lines in English. */
export const namesInEnglish = (conversations: readonly Numbered[]): Map<number, string[]> =>
  englishRecordings(
    conversations.map(([number, { lines }]) => ({
      number,
      lines: lines.length,
      isOfStory: isOfStory(number),
    })),
  );

/** The conversation that a recording of the audio course belongs to: "engB14", "title2". */
export async function conversationHeardIn(recording: string): Promise<number | undefined> {
  const [, titled] = /^title(\d+)$/.exec(recording) ?? [];
  if (titled) return Number(titled);
  const names = [...namesInEnglish(await allConversations())];
  return names.find(([, ofLines]) => ofLines.includes(recording))?.[0];
}
