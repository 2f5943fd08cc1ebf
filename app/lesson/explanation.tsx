import type { ComponentChildren } from "preact";
import { useState } from "preact/hooks";
import type { Explanation as CourseExplanation } from "../../course/player-language.ts";
import { CourseText } from "../ui/course-text.tsx";
import { Panel } from "../ui/panel.tsx";
import { useCovered } from "./covered.ts";
import type { LessonPage } from "./player.ts";
import "./explanation.css";

/** An explanation as a lesson shows it. */
export interface Explanation extends CourseExplanation {
  /** Stands before the title. */
  sign?: ComponentChildren;
}

export type Explain = (explanation: Explanation) => void;

/** Opens explanations over the lesson, which waits meanwhile. */
export function useExplanation(page: LessonPage) {
  const [shown, show] = useState<Explanation | null>(null);
  useCovered(page, shown !== null);
  const panel = shown && <ExplanationPanel explanation={shown} onClose={() => show(null)} />;
  return { explain: show as Explain, panel };
}

function ExplanationPanel({ explanation, onClose }: { explanation: Explanation; onClose(): void }) {
  const title = (
    <>
      {explanation.sign} {explanation.title}
    </>
  );
  return (
    <Panel id="menuVerb" title={title} onClose={onClose}>
      <ul id="menuVerbContent">
        {explanation.lines.map((line) => (
          <li key={line} class={line.startsWith("E.g. ") ? "example" : ""}>
            <CourseText text={line.replace(/^E\.g\. /, "")} />
          </li>
        ))}
      </ul>
    </Panel>
  );
}
