import { lessons } from "../map.ts";
import type { ModuleKey } from "../modules.ts";
import { taught } from "./taught.ts";

// What every page may know of the map. The bundler puts the values in this module's place, so that no page carries the
// map for a number.

const numbersOf = (module: ModuleKey) =>
  lessons.filter((lesson) => lesson.module === module).map(({ number }) => number);

/** The number of each module's last lesson. */
export const lastLesson: Readonly<Record<ModuleKey, number>> = {
  block: Math.max(...numbersOf("block")),
  vocab: Math.max(...numbersOf("vocab")),
  convo: Math.max(...numbersOf("convo")),
  verb: Math.max(...numbersOf("verb")),
};

/** Vocabulary lessons that show their words in sentences, too. */
export const vocabularyInSentences: readonly number[] = taught.vocab.flatMap(
  ({ inSentences, from, captions }) => (inSentences ? captions.map((_, index) => from + index) : []),
);
