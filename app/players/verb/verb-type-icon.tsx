import type { VerbFacts } from "../../../course/lesson-content.ts";
import { verbClassColor } from "../../lesson/verbs/verb-class-color.ts";

/** SVG paths of the cracks in a puzzle piece: the more irregular the verb, the more cracks. */
const cracks = ["M7.5 11l2.5 2-1.5 2 2.5 2.5", "M13.5 11l1 2.5-2 1.5 1.5 3", "M4.5 16.5l2.5-1 1 2"];
const cracksOf: Record<VerbFacts["regularity"], number> = {
  Regular: 0,
  "Slightly Irregular": 1,
  Irregular: 2,
  "Highly Irregular": 3,
};

export function VerbTypeIcon({ regularity, verbClass }: Pick<VerbFacts, "regularity" | "verbClass">) {
  return (
    <svg class="verb-type" viewBox="2 2 20 20" width={26} height={26} aria-hidden="true" fill="none">
      <path
        d="M4.5 8.5h4a2.3 2.3 0 1 1 4.2 0h4.3v4.2a2.3 2.3 0 1 1 0 4.2V20H4.5z"
        fill={verbClassColor(verbClass)}
      />
      <path d={cracks.slice(0, cracksOf[regularity]).join("")} stroke="var(--on-accent)" stroke-width="1.4" />
    </svg>
  );
}
