import type { ComponentChildren } from "preact";
import { useState } from "preact/hooks";
import type { VerbFacts } from "../../course/lesson-content.ts";
import { usePauseLessonWhile } from "../ui/overlay.tsx";
import { lazyParts } from "./lazy-parts-loader.ts";

/** The texts about these topics are long. The page loads them later, together with its other lazy parts. */
export type VerbExplanationTopic =
  | { about: "kind" | "stem"; verb: VerbFacts }
  | { about: "tense"; tense: string }
  | { about: "secondFact" | "pronominal" | "sharedForms" };

export type OpenVerbExplanation = (topic: VerbExplanationTopic, icon: ComponentChildren) => void;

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
  return { explain: ((topic, icon) => setExplanation({ topic, icon })) as OpenVerbExplanation, panel };
}
