import type { ComponentChildren } from "preact";
import { useState } from "preact/hooks";
import type { VerbFacts } from "../../../course/lesson-content.ts";
import { usePauseLessonWhile } from "../../ui/overlay.tsx";
import { lazyParts } from "../lazy-parts-loader.ts";

/**
 * What an explanation is about. The explanations themselves are long, so the page loads them later, with its other lazy
 * parts.
 */
export type VerbExplanationTopic =
  | { about: "kind" | "stem"; verb: VerbFacts }
  | { about: "tense"; tense: string }
  | { about: "participleOrAuxiliary" | "pronominal" | "sharedVerbForms" };

export type ExplainVerb = (topic: VerbExplanationTopic, icon: ComponentChildren) => void;

export function useVerbExplanation() {
  const [explanation, setExplanation] = useState<{
    topic: VerbExplanationTopic;
    icon: ComponentChildren;
  } | null>(null);
  const lazy = lazyParts.value;
  const panel = explanation && lazy && (
    <lazy.VerbExplanationPanel {...explanation} onClose={() => setExplanation(null)} />
  );
  usePauseLessonWhile(panel !== null);
  return { explain: ((topic, icon) => setExplanation({ topic, icon })) as ExplainVerb, panel };
}
