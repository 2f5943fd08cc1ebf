import type { Story } from "../../course/forms.ts";

export type StoryPair = [foreign: string, english: string];

/** What the reader shows, step by step: the title first, in both languages. */
export function storyPairs({ title: [foreign, english], lines }: Story): StoryPair[] {
  const title: StoryPair = [foreign, /[.!?…]$/.test(english) ? english : `${english}.`];
  return [title, ...lines].map(([foreign, english]) => [printed(foreign), printed(english)]);
}

/** Authors type what their keyboards have. */
const printed = (text: string) => text.replaceAll("'", "’").replaceAll("...", "…");
