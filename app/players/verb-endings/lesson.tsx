/*
 * Renders a verb ending lesson: section buttons, a side table of endings, pictures, the current
 * sentence and the conjugation table. The current step of the page decides which table and row are
 * visible. Taps on rows and sections change that step or replay it, and the new step then renders
 * everything again. The flying ending is measured in the finished page, so it depends on the class
 * names that the sentence and the side table use.
 */
import { useEffect, useLayoutEffect, useRef } from "preact/hooks";
import { courseLanguageCode } from "../../../course/course-language.ts";
import type {
  BilingualText,
  EndingLessonTable,
  VerbEndingLessonContent,
} from "../../../course/lesson-content.ts";
import { verbLessonSettings } from "../../../course/verb-lesson-settings.ts";
import type { LessonPage } from "../../lesson/lesson-definition.ts";
import { PictureSlider } from "../../lesson/slides/picture-slider.tsx";
import { FittedText, SentenceLines, withDimmedPronoun } from "../../lesson/slides/sentence-card.tsx";
import { useShrinkToFit } from "../../lesson/slides/shrink-to-fit.ts";
import {
  ConjugationTable,
  openSharedFormsExplanation,
  SharedVerbFormButton,
  sharedVerbFormButtonId,
} from "../../lesson/verbs/conjugation-table.tsx";
import { type ExplainVerb, useVerbExplanation } from "../../lesson/verbs/use-verb-explanation.tsx";
import { VerbSectionButtons } from "../../lesson/verbs/verb-section-buttons.tsx";
import { FormattedText, plainText } from "../../ui/formatted-text.tsx";
import { Icon } from "../../ui/icon.tsx";
import { flyingEndingMs, jumpToTableRow, type VerbEndingStep } from "./lesson-steps.ts";
import { endingOf } from "./verb-ending.ts";
import "./lesson.css";

interface VerbEndingLessonProps {
  page: LessonPage;
  content: VerbEndingLessonContent;
  steps: readonly VerbEndingStep[];
}

export function VerbEndingLesson({ page, content, steps }: VerbEndingLessonProps) {
  const { explain, panel } = useVerbExplanation();
  // Reading `value` subscribes the component to the step, so each change of step renders it again.
  const step = steps[page.step.value]!;
  const { table, row } = step;
  const { infinitive, persons } = content.taught[table]!;
  const root = useFlyingEnding(page, step);
  // Rows count from 0 for the infinitive here, but the conjugation table counts persons from 0.
  // That is why its callback adds 1 and its highlighted row subtracts 1.
  const jumpToRow = (to: number, person: number) => jumpToTableRow(page, steps, to, person);
  return (
    <div class="lesson-layout ending-lesson" ref={root}>
      <VerbSectionButtons
        titles={["Intro", ...content.taught.map(titleOf)]}
        current={row === null ? 0 : table + 1}
        id="sideLabel"
        isForeign={(title) => content.taught.some((taught) => title === plainText(taught.infinitive.foreign))}
        choose={(part) => (part === 0 ? page.jumpTo(0) : jumpToRow(part - 1, 0))}
      />
      <EndingsTable
        content={content}
        table={table}
        row={row}
        explain={explain}
        choose={(person) => jumpToRow(table, person)}
      />
      <PictureSlider page={page} />
      <Sentence page={page} content={content} step={step} steps={steps} />
      <div
        class={`verb-table ${hasLongRows(persons) ? "long-rows" : ""}`}
        ref={useShrinkToFit<HTMLDivElement>(`${content.lessonNumber} ${table}`)}
      >
        <ConjugationTable
          heading={infinitive}
          rows={persons}
          highlightedRows={row === null ? [] : [row - 1]}
          explain={content.imperative ? undefined : explain}
          choose={(person) => jumpToRow(table, person + 1)}
          endings={persons.map(({ foreign }) => endingOf(foreign))}
        />
      </div>
      {panel}
    </div>
  );
}

/**
 * A table that stands for a verb class is named after it, a table with a stem after its
 * infinitive, such as "Hablar", and the table without a stem is called "Endings".
 */
const titleOf = ({ verbClass, stem, infinitive }: EndingLessonTable) =>
  verbClass ?? (stem ? plainText(infinitive.foreign) : "Endings");

/**
 * Letters in both columns together, beyond which a table gets the class for long rows.
 */
const longRowLetters = 48;

function hasLongRows(rows: readonly BilingualText[]): boolean {
  // Measures the longest text of a column without its markup. The two maxima may come from
  // different rows, because a column is as wide as its longest cell: 27 and 22 letters make 49 and
  // count as long, while 48 doesn't.
  const widthOf = (column: keyof BilingualText) =>
    Math.max(...rows.map((row) => plainText(row[column]).length));
  return widthOf("foreign") + widthOf("english") > longRowLetters;
}

/** Time from the start of the animation until the magic wand hits the ending. */
const wandSoundDelayMs = 499;

/**
 * Shows the text of the current step. The introduction has only narration; a table row has the
 * verb form and its translation, and the infinitive also gets its stem.
 */
function Sentence({ page, content, step, steps }: VerbEndingLessonProps & { step: VerbEndingStep }) {
  const { row, table, foreign, english } = step;
  // The wand belongs to the infinitive alone, and appears only in the pause between two
  // recordings.
  const isWandShown = row === 0 && page.isBetweenRecordings.value;
  useEffect(() => {
    if (isWandShown) page.scope.after("wand", wandSoundDelayMs, () => page.playSoundEffect("shimmer"));
    // Cancels the sound if the step changes or the lesson closes before the wand hits. Otherwise
    // it would be heard over the next row.
    return () => page.scope.cancel("wand");
  }, [isWandShown, page]);
  return (
    <div class={`wordSentence sentence-card ${isWandShown ? "struck" : ""}`}>
      <FittedText page={page} text={foreign + english} allTexts={steps} onClick={() => page.repeatFast()}>
        {row === null ? (
          <p class="narrSentence">
            <FormattedText text={english} isSentence={false} />
          </p>
        ) : (
          <SentenceLines page={page} foreign={withDimmedPronoun(foreign)} english={english} />
        )}
      </FittedText>
      {row === 0 && (
        <p id="stemAnimation" aria-hidden={!isWandShown}>
          Stem: <b lang={courseLanguageCode}>{content.taught[table]!.stem}</b>
        </p>
      )}
    </div>
  );
}

/** Animates the ending from the table into the sentence. A pause finishes the animation at once. */
function useFlyingEnding(page: LessonPage, { item, row }: VerbEndingStep) {
  const root = useRef<HTMLDivElement>(null);
  // Kept in a ref, so that the effect for the pause can reach the animation that the layout effect
  // started.
  const flight = useRef<Animation | undefined>(undefined);
  // A layout effect runs after the page has changed but before the browser paints. With a normal
  // effect, the ending could show briefly at its destination before it jumps back to the table.
  useLayoutEffect(() => {
    const target = root.current?.querySelector<HTMLElement>(".forSentence strong");
    // `!row` covers two cases: null in the introduction and 0 for the infinitive. In neither does
    // an ending fly.
    if (!row || !target) return;
    const endings = [...root.current!.querySelectorAll<HTMLElement>(".hilite strong")];
    // Takes the first visible copy of the ending. The page contains it in two tables, and a phone hides one of them.
    const from = endings.find((ending) => ending.offsetParent)?.getBoundingClientRect();
    const to = target.getBoundingClientRect();
    if (!from || matchMedia("(prefers-reduced-motion: reduce)").matches) return;
    // The animation starts at the offset from the sentence back to the table and ends at zero. If
    // the ending is at 100 px in the table and at 340 px in the sentence, it starts at -240 px.
    const start = { left: `${from.left - to.left}px`, top: `${from.top - to.top}px` };
    flight.current = target.animate([start, { left: "0", top: "0" }], {
      duration: flyingEndingMs,
      easing: "cubic-bezier(0.5, 0, 0.2, 1)",
    });
    // Stops the flight when the step changes or the lesson closes, so that an old one doesn't go
    // on in the next sentence.
    return () => flight.current?.cancel();
  }, [item]);
  const isPaused = page.paused.value;
  useEffect(() => {
    // Going on after a pause doesn't start the flight again: the ending is already in its place.
    if (isPaused) flight.current?.finish();
  }, [isPaused]);
  return root;
}

interface SideTableProps {
  content: VerbEndingLessonContent;
  table: number;
  row: number | null;
  explain: ExplainVerb;
  /**
   * Takes a row of the table, where 1 is the first person, not an index into the persons.
   */
  choose(row: number): void;
}

/**
 * Lists the endings beside the lesson. The labels come from `content.persons` and the endings from
 * the visible table, paired by index, so both need the same persons in the same order.
 */
function EndingsTable({ content, table, row, explain, choose }: SideTableProps) {
  // The class of the whole lesson applies unless the table has its own, as in a lesson that
  // compares the classes.
  const { verbClass = content.verbClass, persons } = content.taught[table]!;
  return (
    <div id="sideConj">
      <h2 id="sideTitle">
        <b>{verbClass}</b> Endings ({content.tense})
      </h2>
      {content.persons.map(({ foreign, english }, index) => {
        const isShared = !content.imperative && verbLessonSettings.sharedVerbFormRows.includes(index);
        // Compares each ending with the one below it, to join the two rows when they share a form.
        // In "o as a a amos an an", index 2 has "a" and so has index 3. After the last row there
        // is no person, and the next ending is empty.
        const [ending, next] = [persons[index], persons[index + 1]].map((person) =>
          endingOf(person?.foreign ?? ""),
        );
        return (
          // biome-ignore lint/a11y: the button inside handles the keys
          <div
            key={foreign + String(index)}
            id={`conjTD${index + 1}`}
            class={`sideHilites1 ${row === index + 1 ? "hilite" : ""} ${isShared && ending === next ? "joined" : ""}`}
            onClick={() => choose(index + 1)}
          >
            <button type="button">
              <span id={`sh${index + 1}`}>
                <span lang={courseLanguageCode}>{foreign}</span>
                <small>{english}</small>
              </span>
              <span class="sideHand">
                <Icon name="hand" size={26} />
              </span>
              <strong id={`shB${index + 1}`} lang={courseLanguageCode}>
                <span id={`sideEnding${index + 1}`}>{ending}</span>
              </strong>
            </button>
            {isShared && (
              <SharedVerbFormButton
                explain={explain}
                id={`${sharedVerbFormButtonId(index)}b`}
                class="starQuestion2"
              />
            )}
          </div>
        );
      })}
      {!content.imperative && (
        <button
          type="button"
          id="starConjWarn"
          data-label="Conjugation information"
          onClick={() => openSharedFormsExplanation(explain)}
        >
          <Icon name="info" size={14} /> Always the same. Learn more...
        </button>
      )}
    </div>
  );
}
