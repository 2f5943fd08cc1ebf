import { englishPrompts } from "../../course/convo/prompts.ts";
import type { EnglishSoundContent } from "../../course/records.ts";

/** What the audio course says in English: a list for each of these conversations. */
export function compileEnglishSounds(conversations: readonly number[]): EnglishSoundContent {
  return Object.fromEntries(
    conversations.map((number) => [`engSounds${number}`, englishPrompts[number] ?? []]),
  );
}
