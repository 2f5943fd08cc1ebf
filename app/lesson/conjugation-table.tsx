import type { ComponentChildren } from "preact";
import { courseLang, lessonLanguage } from "../../course/config.ts";
import { courseFlag } from "../../course/flag.ts";
import { playerLanguage } from "../../course/player-language.ts";
import type { Texts } from "../../course/records.ts";
import { CourseText } from "../ui/course-text.tsx";
import flagEnglish from "../ui/flag-english.svg";
import { Icon } from "../ui/icon.tsx";
import { TapOrClick } from "../ui/tap-or-click.ts";
import { WithSmallBrackets } from "./sentence-card.tsx";
import type { Explain } from "./use-explanation.tsx";
import "./conjugation-table.css";

/** About rows that take the forms of others, or mean more than they say. */
export const explainStarredForms = (explain: Explain) => explain({ about: "starred" }, <Icon name="info" />);

interface ConjugationProps {
  rows: readonly Texts[];
  highlightedRows: readonly number[];
  /** Absent: no row has a star. */
  explain?: Explain;
  /** The infinitive, above the persons: row -1. */
  heading?: Texts;
  choose?(row: number): void;
  /** Stand alone in a column of their own, where a table of them has no room. */
  endings?: readonly string[];
  /** Begins the ids of a table that stands on the page a second time. */
  copy?: string;
}

/** Stands where a verb has no form for a person: only the weather can rain. */
const noForm = "-";

const alwaysSame = `Always the same conjugation (${TapOrClick} to learn more)`;

/** A table with a row for each person. */
export function ConjugationTable({
  rows,
  highlightedRows,
  explain,
  heading,
  choose,
  endings,
  copy = "",
}: ConjugationProps) {
  // For keys: a row answers a tap anywhere in it.
  const cell = (text: ComponentChildren) =>
    choose ? (
      <button type="button" class="conjItems">
        {text}
      </button>
    ) : (
      text
    );
  const line = ({ foreign, english }: Texts, row: number) => (
    <tr
      key={foreign + String(row)}
      class={highlightedRows.includes(row) && foreign !== noForm ? "hilite" : ""}
      onClick={() => choose?.(row)}
    >
      {endings && (
        <td class="conjEnding" lang={courseLang}>
          {row >= 0 && cell(<strong>{endings[row]}</strong>)}
        </td>
      )}
      <td id={`${copy}conjItem${row + 1}`} class="conjForeign" lang={courseLang}>
        {cell(<CourseText text={foreign} />)}
        {explain && playerLanguage.starredRows.includes(row) && foreign !== noForm && (
          <FormalYouStar explain={explain} id={copy + starId(row)} />
        )}
      </td>
      <td id={`${copy}conjItemB${row + 1}`} class="conjEnglish">
        {cell(<WithSmallBrackets text={english} />)}
      </td>
    </tr>
  );
  return (
    <div class="conjContainer">
      <table>
        <thead>
          <tr class="conjTitles">
            {endings && <td class="conjEnding" />}
            <th scope="col">
              <img src={courseFlag} alt="" /> {lessonLanguage}
            </th>
            <th scope="col">
              <img src={flagEnglish} alt="" /> English
            </th>
          </tr>
        </thead>
        <tbody>
          {heading && line(heading, -1)}
          {rows.map(line)}
        </tbody>
      </table>
      {explain && !heading && (
        <button
          type="button"
          id={`${copy}starConjWarn`}
          class="always-same"
          onClick={() => explainStarredForms(explain)}
        >
          <Icon name="info" size={16} /> {alwaysSame}
        </button>
      )}
    </div>
  );
}

/** Id of a row's star: they are numbered from 1. */
export const starId = (row: number) => `starQues${playerLanguage.starredRows.indexOf(row) + 1}`;

interface FormalYouStarProps {
  explain: Explain;
  id: string;
  class?: string;
}

export function FormalYouStar({ explain, id, class: name = "" }: FormalYouStarProps) {
  return (
    <button
      type="button"
      id={id}
      class={`starQuestion ${name}`}
      aria-label={alwaysSame}
      title={alwaysSame}
      onClick={(event) => {
        // The row below it stays where it is.
        event.stopPropagation();
        explainStarredForms(explain);
      }}
    >
      <Icon name="info" size={14} />
    </button>
  );
}
