import type { ComponentChildren } from "preact";
import { useState } from "preact/hooks";
import type { VerbFacts } from "../../course/lesson-content.ts";
import { lazyParts } from "./lazy-parts-loader.ts";
import type { LessonPage } from "./lesson-definition.ts";
import { usePauseWhileCovered } from "./pause-while-covered.ts";

/** The texts about these topics are long, so they are loaded with the lazy parts of the page. */
export type ExplanationTopic =
  | { about: "kind" | "stem"; verb: VerbFacts }
  | { about: "tense"; tense: string }
  | { about: "secondFact" | "pronominal" | "starred" };

/** Opens the explanation of a topic. `sign` is an icon shown before its title. */
export type OpenExplanation = (topic: ExplanationTopic, sign: ComponentChildren) => void;

export function useExplanation(page: LessonPage) {
  const [explanation, setExplanation] = useState<{ topic: ExplanationTopic; sign: ComponentChildren } | null>(
    null,
  );
  const lazy = lazyParts.value;
  const panel = explanation && lazy && (
    <lazy.ExplanationPanel {...explanation} onClose={() => setExplanation(null)} />
  );
  usePauseWhileCovered(page, panel !== null);
  return { explain: ((topic, sign) => setExplanation({ topic, sign })) as OpenExplanation, panel };
}
