import type { ComponentChildren } from "preact";
import { useState } from "preact/hooks";
import type { VerbFacts } from "../../course/records.ts";
import { lazyParts } from "./lazy-parts-loader.ts";
import { usePauseWhileCovered } from "./pause-while-covered.ts";
import type { LessonPage } from "./player.ts";

/** The topics that a lesson can explain. Their texts are long, so they are loaded with the lazy parts of the page. */
export type ExplanationTopic =
  | { about: "kind" | "stem"; verb: VerbFacts }
  | { about: "tense"; tense: string }
  | { about: "secondFact" | "pronominal" | "starred" };

/** Opens the explanation of a topic. The icon `sign` is shown before its title. */
export type Explain = (topic: ExplanationTopic, sign: ComponentChildren) => void;

/** Opens explanations in a panel over the lesson, which is paused meanwhile. */
export function useExplanation(page: LessonPage) {
  const [explanation, setExplanation] = useState<{ topic: ExplanationTopic; sign: ComponentChildren } | null>(
    null,
  );
  const lazy = lazyParts.value;
  const panel = explanation && lazy && (
    <lazy.ExplanationPanel {...explanation} onClose={() => setExplanation(null)} />
  );
  usePauseWhileCovered(page, panel !== null);
  return { explain: ((topic, sign) => setExplanation({ topic, sign })) as Explain, panel };
}
