import { useLayoutEffect, useMemo, useRef, useState } from "preact/hooks";
import type { VerbLessonContent } from "../../../course/lesson-content.ts";
import { verbLessonSettings } from "../../../course/verb-lesson-settings.ts";
import type { LessonPage } from "../../lesson/lesson-definition.ts";
import { FlashCardButton } from "../../lesson/slides/flash-card-button.tsx";
import { PictureSlider } from "../../lesson/slides/picture-slider.tsx";
import {
  FittedText,
  SentenceLines,
  SlowButton,
  TranslationToggle,
  visibleLanguages,
  YourTurnToSpeak,
} from "../../lesson/slides/sentence-card.tsx";
import { SentenceNote } from "../../lesson/slides/sentence-note.tsx";
import { ConjugationTable } from "../../lesson/verbs/conjugation-table.tsx";
import { type ExplainVerb, useVerbExplanation } from "../../lesson/verbs/use-verb-explanation.tsx";
import { VerbSectionButtons } from "../../lesson/verbs/verb-section-buttons.tsx";
import { Icon } from "../../ui/icon.tsx";
import { IconButton } from "../../ui/icon-button.tsx";
import { ModalPanel } from "../../ui/modal-panel.tsx";
import { usePauseLessonWhile } from "../../ui/overlay.tsx";
import type { VerbStep } from "./lesson-steps.ts";
import { VerbFactsMenu } from "./verb-facts.tsx";
import "./lesson.css";

interface VerbLessonProps {
  page: LessonPage;
  content: VerbLessonContent;
  steps: readonly VerbStep[];
}

/**
 * Whether a button's title is a pronoun, such as "yo" or "(él/ella/usted)". Titles that aren't pronouns begin with a
 * capital.
 */
const isPronoun = (title: string) => /^\(?\p{Ll}/u.test(title);

export function VerbLesson({ page, content, steps }: VerbLessonProps) {
  const { explain, panel } = useVerbExplanation();
  const step = steps[page.step.value]!;
  const { pair, isSentence } = step;
  const { pairs, verb, tables } = content;
  const { rows, table } = pairs[pair]!;
  const { tense = "" } = tables[table]!;
  const isInfinitive = rows.length === 0;
  const sentence = steps[2 * pair + 1]!;
  const root = useFoldedTable(visibleLanguages(page));
  return (
    <div
      ref={root}
      class={`lesson-layout verb-lesson ${isSentence ? "on-sentence" : "on-short-form"} ${isInfinitive ? "infinitive" : ""}`}
    >
      <VerbSectionButtons
        titles={pairs.map(({ title }) => title)}
        current={pair}
        id="verbBtn"
        isForeign={isPronoun}
        choose={(chosen) => page.jumpTo(2 * chosen)}
      />
      <PictureSlider page={page}>
        <TranslationToggle page={page} />
        {step.card && <FlashCardButton page={page} card={step.card} />}
        {verb && <VerbFactsMenu verb={verb} explain={explain} />}
        {verbLessonSettings.explainedTenses.includes(tense) && (
          <IconButton
            icon="help"
            id="verbQuestion"
            class="on-picture"
            label="About this tense"
            onClick={() => explain({ about: "tense", tense }, <Icon name="clock" />)}
          />
        )}
        {sentence.note && (
          <SentenceNote
            key={pair}
            page={page}
            note={sentence.note}
            title={content.kind === "gathered" ? "IRREGULAR VERB" : undefined}
          />
        )}
      </PictureSlider>
      <PairHalf page={page} step={steps[2 * pair]!} steps={steps} />
      <PairHalf page={page} step={sentence} steps={steps} />
      <PairTable content={content} pair={pair} explain={explain} />
      {panel}
    </div>
  );
}

function PairHalf({ page, step, steps }: { page: LessonPage; step: VerbStep; steps: readonly VerbStep[] }) {
  const isCurrent = steps[page.step.value] === step;
  const say = (speed: "fast" | "slow") => () => {
    if (!isCurrent) page.jumpTo(step.item);
    if (speed === "slow") page.repeatSlow();
    else page.repeatFast();
  };
  const alike = useMemo(() => steps.filter(({ isSentence }) => isSentence === step.isSentence), [steps]);
  const name = step.isSentence ? "wordSentence" : "wordSentenceB";
  return (
    <div class={`${name} sentence-card ${isCurrent ? "current" : ""}`}>
      <FittedText page={page} text={step.foreign + step.english} allTexts={alike} onClick={say("fast")}>
        <SentenceLines page={page} foreign={step.foreign} english={step.english} />
      </FittedText>
      {isCurrent && <YourTurnToSpeak page={page} />}
      <SlowButton number={step.isSentence ? 1 : 2} say={say("slow")} />
    </div>
  );
}

interface TableProps {
  content: VerbLessonContent;
  pair: number;
  explain: ExplainVerb;
}

function PairTable({ content, pair, explain }: TableProps) {
  const [isOpen, setOpen] = useState(false);
  usePauseLessonWhile(isOpen);
  const { table, rows } = content.pairs[pair]!;
  const conjugation = {
    rows: content.tables[table]!.rows,
    highlightedRows: rows,
    explain: content.imperative ? undefined : explain,
  };
  return (
    <>
      <ConjugationTable {...conjugation} />
      {/* A button that opens a large copy of the table, because a phone's rows are too low to tap. */}
      <button
        type="button"
        class="table-opener"
        aria-label="See full conjugation"
        onClick={() => setOpen(true)}
      />
      <button type="button" id="conjOpen" class="quiet-button" onClick={() => setOpen(true)}>
        SEE FULL CONJUGATION
      </button>
      {isOpen && (
        <ModalPanel
          id="menuConj"
          class="menuConj"
          title={content.pairs[pair]!.title}
          onClose={() => setOpen(false)}
          closeButton={{ class: "closeWinBtn3" }}
        >
          <ConjugationTable {...conjugation} copy="full-" />
        </ModalPanel>
      )}
    </>
  );
}

/**
 * Folds the table if it is too high for the window. It stays folded until the window's size or the shown languages
 * change.
 */
function useFoldedTable(shownLanguages: string) {
  const root = useRef<HTMLDivElement>(null);
  const foldIfTooHigh = () => {
    const lesson = root.current!;
    if (lesson.scrollHeight > lesson.clientHeight + 1) lesson.dataset.folded = "";
  };
  useLayoutEffect(foldIfTooHigh);
  useLayoutEffect(() => {
    const resized = new ResizeObserver(() => {
      delete root.current!.dataset.folded;
      foldIfTooHigh();
    });
    resized.observe(root.current!);
    return () => resized.disconnect();
  }, [shownLanguages]);
  return root;
}
