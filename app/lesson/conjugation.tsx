import type { ComponentChildren } from "preact";
import { courseLang, lessonLanguage } from "../../course/config.ts";
import { courseFlag } from "../../course/flag.ts";
import { playerLanguage } from "../../course/player-language.ts";
import { CourseText } from "../ui/course-text.tsx";
import flagEnglish from "../ui/flag-english.svg";
import { Icon } from "../ui/icon.tsx";
import { TapOrClick } from "../ui/tap-or-click.ts";
import type { Explain } from "./explanation.tsx";
import { WithAsides } from "./sentence.tsx";
import "./conjugation.css";

/** About rows that take the forms of others, or mean more than they say. */
export const explainStars = (explain: Explain) => explain({ about: "starred" }, <Icon name="info" />);

interface ConjugationProps {
  rows: { foreign: string; english: string }[];
  lit: readonly number[];
  /** Absent: no row has a star. */
  explain?: Explain;
  /** The infinitive, above the persons. */
  heading?: { foreign: string; english: string; isLit: boolean };
  /** A tap on a row; the heading is -1. */
  choose?(row: number): void;
  /** Stand alone in a column of their own, where a table of them has no room. */
  endings?: readonly string[];
}

/** Stands where a verb has no form for a person: only the weather can rain. */
const noForm = "-";

const alwaysSame = `Always the same conjugation (${TapOrClick} to learn more)`;

/** A table with a row for each person. */
export function Conjugation({ rows, lit, explain, heading, choose, endings }: ConjugationProps) {
  const cell = (text: ComponentChildren, row: number) =>
    choose ? (
      <button type="button" class="conjItems" onClick={() => choose(row)}>
        {text}
      </button>
    ) : (
      text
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
          {heading && (
            <tr class={`conjInfinitive ${heading.isLit ? "hilite" : ""}`}>
              {endings && <td class="conjEnding" />}
              <td class="conjForeign" lang={courseLang}>
                {cell(<CourseText text={heading.foreign} />, -1)}
              </td>
              <td class="conjEnglish">{cell(heading.english, -1)}</td>
            </tr>
          )}
          {rows.map(({ foreign, english }, index) => (
            <tr
              key={foreign + String(index)}
              class={lit.includes(index) && foreign !== noForm ? "hilite" : ""}
            >
              {endings && (
                <td class="conjEnding" lang={courseLang}>
                  {cell(<strong>{endings[index]}</strong>, index)}
                </td>
              )}
              <td class="conjForeign" lang={courseLang}>
                {cell(<CourseText text={foreign} />, index)}
                {explain && playerLanguage.starredRows.includes(index) && foreign !== noForm && (
                  <FormalYouStar explain={explain} />
                )}
              </td>
              <td class="conjEnglish">{cell(<WithAsides text={english} />, index)}</td>
            </tr>
          ))}
        </tbody>
      </table>
      {explain && (
        <button type="button" class="always-same" onClick={() => explainStars(explain)}>
          <Icon name="info" size={16} /> {alwaysSame}
        </button>
      )}
    </div>
  );
}

export function FormalYouStar({ explain }: { explain: Explain }) {
  return (
    <button
      type="button"
      class="starQuestion"
      aria-label={alwaysSame}
      title={alwaysSame}
      onClick={() => explainStars(explain)}
    >
      <Icon name="info" size={14} />
    </button>
  );
}
