import type { ComponentChildren } from "preact";
import { useState } from "preact/hooks";
import type { VerbFacts } from "../../course/records.ts";
import { lazyParts } from "./lazy-parts-loader.ts";
import { usePauseWhileCovered } from "./pause-while-covered.ts";
import type { LessonPage } from "./player.ts";

/** What a lesson can explain. The texts are long, and come with the first touch. */
export type Topic =
  | { about: "kind" | "stem"; verb: VerbFacts }
  | { about: "tense"; tense: string }
  | { about: "secondFact" | "pronominal" | "starred" };

/** The sign stands before the title. */
export type Explain = (topic: Topic, sign: ComponentChildren) => void;

/** Opens explanations over the lesson, which waits meanwhile. */
export function useExplanation(page: LessonPage) {
  const [explanation, setExplanation] = useState<{ topic: Topic; sign: ComponentChildren } | null>(null);
  const lazy = lazyParts.value;
  const panel = explanation && lazy && (
    <lazy.ExplanationPanel {...explanation} onClose={() => setExplanation(null)} />
  );
  usePauseWhileCovered(page, panel !== null);
  return { explain: ((topic, sign) => setExplanation({ topic, sign })) as Explain, panel };
}
