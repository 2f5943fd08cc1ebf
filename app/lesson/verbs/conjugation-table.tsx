import type { ComponentChildren } from "preact";
import { courseLanguage, courseLanguageCode } from "../../../course/course-language.ts";
import { languageFlag } from "../../../course/language-flag.ts";
import type { BilingualText } from "../../../course/lesson-content.ts";
import { verbLessonSettings } from "../../../course/verb-lesson-settings.ts";
import flagEnglish from "../../ui/flag-english.svg";
import { FormattedText } from "../../ui/formatted-text.tsx";
import { Icon } from "../../ui/icon.tsx";
import { capitalizedTapOrClick } from "../../ui/tap-or-click.ts";
import { WithSmallBrackets } from "../slides/sentence-card.tsx";
import type { ExplainVerb } from "./use-verb-explanation.tsx";
import "./conjugation-table.css";

/** Explains why some persons always share a verb form, such as "usted habla" and "él habla". */
export const openSharedFormsExplanation = (explain: ExplainVerb) =>
  explain({ about: "sharedVerbForms" }, <Icon name="info" />);

interface ConjugationProps {
  rows: readonly BilingualText[];
  highlightedRows: readonly number[];
  explain?: ExplainVerb;
  /** The infinitive, in a row above the persons. */
  heading?: BilingualText;
  /** Called when the learner chooses a row. `row` is the index of a person in `rows`, or -1 for the infinitive. */
  choose?(row: number): void;
  endings?: readonly string[];
  copy?: string;
}

/** Shown in place of a verb form that doesn't exist: "to rain" has no "I" form. */
const noForm = "-";

const alwaysSame = `Always the same conjugation (${capitalizedTapOrClick} to learn more)`;

export function ConjugationTable({
  rows,
  highlightedRows,
  explain,
  heading,
  choose,
  endings,
  copy = "",
}: ConjugationProps) {
  // Wraps a cell's text in a button, so that the keyboard can choose a row.
  const cell = (text: ComponentChildren) =>
    choose ? (
      <button type="button" class="conjItems">
        {text}
      </button>
    ) : (
      text
    );
  const line = ({ foreign, english }: BilingualText, row: number) => (
    <tr
      key={foreign + String(row)}
      class={highlightedRows.includes(row) && foreign !== noForm ? "hilite" : ""}
      onClick={() => choose?.(row)}
    >
      {endings && (
        <td class="conjEnding" lang={courseLanguageCode}>
          {row >= 0 && cell(<strong>{endings[row]}</strong>)}
        </td>
      )}
      <td id={`${copy}conjItem${row + 1}`} class="conjForeign" lang={courseLanguageCode}>
        {cell(<FormattedText text={foreign} />)}
        {explain && verbLessonSettings.sharedVerbFormRows.includes(row) && foreign !== noForm && (
          <SharedVerbFormButton explain={explain} id={copy + sharedVerbFormButtonId(row)} />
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
              <img src={languageFlag} alt="" /> {courseLanguage}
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
          onClick={() => openSharedFormsExplanation(explain)}
        >
          <Icon name="info" size={16} /> {alwaysSame}
        </button>
      )}
    </div>
  );
}

export const sharedVerbFormButtonId = (row: number) =>
  `starQues${verbLessonSettings.sharedVerbFormRows.indexOf(row) + 1}`;

interface SharedVerbFormButtonProps {
  explain: ExplainVerb;
  id: string;
  class?: string;
}

export function SharedVerbFormButton({ explain, id, class: name = "" }: SharedVerbFormButtonProps) {
  return (
    <button
      type="button"
      id={id}
      class={`starQuestion ${name}`}
      lang="en"
      aria-label={alwaysSame}
      data-label="Conjugation information"
      onClick={(event) => {
        // Keeps a tap on this button from also choosing the row around it.
        event.stopPropagation();
        openSharedFormsExplanation(explain);
      }}
    >
      <Icon name="info" size={14} />
    </button>
  );
}
