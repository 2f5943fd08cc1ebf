import { playerLanguage } from "../../course/player-language.ts";
import { courseLang } from "../config.ts";
import { CourseText } from "../ui/course-text.tsx";
import { Icon } from "../ui/icon.tsx";
import type { Explain } from "./explanation.tsx";
import { WithAsides } from "./sentence.tsx";
import "./conjugation.css";

/** Rows that take the forms of others, or mean more than they say. */
const { starred } = playerLanguage;

interface ConjugationProps {
  rows: { foreign: string; english: string }[];
  lit: readonly number[];
  /** Absent: no row has a star. */
  explain?: Explain;
  /** The infinitive, above the persons. */
  heading?: { foreign: string; english: string; isLit: boolean };
  /** A tap on a row; the heading is -1. */
  choose?(row: number): void;
}

/** A table with a row for each person. */
export function Conjugation({ rows, lit, explain, heading, choose }: ConjugationProps) {
  const cell = (foreign: string, row: number) =>
    choose ? (
      <button type="button" class="conjItems" onClick={() => choose(row)}>
        <CourseText text={foreign} />
      </button>
    ) : (
      <CourseText text={foreign} />
    );
  return (
    <div class="conjContainer">
      <table>
        {heading && (
          <thead>
            <tr class={heading.isLit ? "hilite" : ""}>
              <td class="conjForeign" lang={courseLang}>
                {cell(heading.foreign, -1)}
              </td>
              <td class="conjEnglish">{heading.english}</td>
            </tr>
          </thead>
        )}
        <tbody>
          {rows.map(({ foreign, english }, index) => (
            <tr key={foreign + String(index)} class={lit.includes(index) ? "hilite" : ""}>
              <td class="conjForeign" lang={courseLang}>
                {cell(foreign, index)}
                {explain && starred.rows.includes(index) && <FormalYouStar explain={explain} />}
              </td>
              <td class="conjEnglish">
                <WithAsides text={english} />
              </td>
            </tr>
          ))}
        </tbody>
      </table>
    </div>
  );
}

function FormalYouStar({ explain }: { explain: Explain }) {
  return (
    <button
      type="button"
      class="starQuestion"
      aria-label="Always the same conjugation (Click to learn more)"
      title="Always the same conjugation (Click to learn more)"
      onClick={() => explain(starred.about)}
    >
      <Icon name="star" size={14} />
    </button>
  );
}
