import type { ComponentChildren } from "preact";
import { useState } from "preact/hooks";
import type { VerbFacts } from "../../course/lesson-content.ts";
import { lazyParts } from "./lazy-parts-loader.ts";
import type { LessonPage } from "./lesson-definition.ts";
import { usePauseUnderOverlay } from "./pause-under-overlay.ts";

/** The texts about these topics are long. The page loads them later, together with its other lazy parts. */
export type ExplanationTopic =
  | { about: "kind" | "stem"; verb: VerbFacts }
  | { about: "tense"; tense: string }
  | { about: "secondFact" | "pronominal" | "starred" };

export type OpenExplanation = (topic: ExplanationTopic, icon: ComponentChildren) => void;

export function useExplanation(page: LessonPage) {
  const [explanation, setExplanation] = useState<{ topic: ExplanationTopic; icon: ComponentChildren } | null>(
    null,
  );
  const lazy = lazyParts.value;
  const panel = explanation && lazy && (
    <lazy.ExplanationPanel {...explanation} onClose={() => setExplanation(null)} />
  );
  usePauseUnderOverlay(page, panel !== null);
  return { explain: ((topic, icon) => setExplanation({ topic, icon })) as OpenExplanation, panel };
}
