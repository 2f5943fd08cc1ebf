/*
 * Draws a grammar lesson: buttons for the sections, the picture, the section's heading, the text
 * of the current step, and round buttons for the steps of the section. The page holds the index of
 * the current step, and all parts are drawn from the step at that index. Buttons don't change what
 * is shown by themselves: they call the page to jump, go on or repeat a recording, and the new
 * index brings a new drawing. The switch for extra examples is a signal shared by the toggle, the
 * tip and the disabled state of the buttons.
 */
import type { Signal } from "@preact/signals";
import { courseLanguageCode } from "../../../course/course-language.ts";
import type { BilingualText, BlockLessonContent, BlockSection } from "../../../course/lesson-content.ts";
import type { LessonPage } from "../../lesson/lesson-definition.ts";
import { LessonTitle } from "../../lesson/lesson-title.tsx";
import { FlashCardButton } from "../../lesson/slides/flash-card-button.tsx";
import { PictureSlider } from "../../lesson/slides/picture-slider.tsx";
import { useScrollToCurrent } from "../../lesson/slides/scroll-to-current.ts";
import {
  FittedText,
  SentenceCard,
  SlowButton,
  TextAsButton,
  TranslationToggle,
  visibleLanguages,
  WithSmallBrackets,
  withDimmedPronoun,
} from "../../lesson/slides/sentence-card.tsx";
import { SentenceNote } from "../../lesson/slides/sentence-note.tsx";
import { useShrinkToFit } from "../../lesson/slides/shrink-to-fit.ts";
import { FormattedText } from "../../ui/formatted-text.tsx";
import { Icon } from "../../ui/icon.tsx";
import { ExtraExamplesTip, ExtraExamplesToggle } from "./extra-examples-setting.tsx";
import type { BlockStep, BlockStepsAndSectionStarts } from "./lesson-steps.ts";
import "./lesson.css";

interface BlockLessonProps {
  page: LessonPage;
  content: BlockLessonContent;
  /**
   * Must hold the same list of steps as the page's lesson, because the page's step index is used
   * in it.
   */
  sequence: BlockStepsAndSectionStarts;
  extrasOn: Signal<boolean>;
}

export function BlockLesson({ page, content, sequence, extrasOn }: BlockLessonProps) {
  // Reading the signal here makes the whole lesson draw again at each change of step.
  const step = sequence.steps[page.step.value]!;
  const { sections } = content;
  // The opening and the closing narration belong to no section, so they count as part of the first
  // and the last one. With four sections the closing narration marks section 3.
  const section = "section" in step ? step.section : step.kind === "opening" ? 0 : sections.length - 1;
  return (
    <div class="lesson-layout block-lesson">
      <SectionButtons
        sections={sections}
        headingItems={sequence.steps.flatMap(({ kind, item }) => (kind === "heading" ? [item] : []))}
        current={section}
        choose={(chosen) => page.jumpTo(sequence.firstStepOfSection[chosen]!)}
      />
      <PictureSlider page={page}>
        <TranslationToggle page={page} />
        {"card" in step && step.card && <FlashCardButton page={page} card={step.card} />}
        {"note" in step && step.note && <SentenceNote key={step.item} page={page} note={step.note} />}
      </PictureSlider>
      <Heading page={page} section={sections[section]!} />
      <MainPanel page={page} content={content} step={step} allTexts={sequence.steps.map(textOf)} />
      <StepButtons page={page} sequence={sequence} section={section} extrasOn={extrasOn} />
      <ExtraExamplesTip page={page} isExtra={step.kind === "extra"} extrasOn={extrasOn} />
    </div>
  );
}

function SectionButtons({
  sections,
  headingItems,
  current,
  choose,
}: {
  sections: readonly BlockSection[];
  /**
   * One item per section, in the same order, because each section has exactly one heading step,
   * even if that is skipped. The items only go into the ids of the buttons.
   */
  headingItems: readonly (number | null)[];
  current: number;
  /**
   * Gets the index of the section. The caller turns it into the index of a step.
   */
  choose(section: number): void;
}) {
  return (
    <div class="buttonContainer fades-beside" ref={useScrollToCurrent(current)}>
      {sections.map(({ title }, index) => (
        <button
          type="button"
          key={index}
          id={`buttonB${headingItems[index]}`}
          class="tavloButton"
          aria-current={index === current}
          onClick={() => choose(index)}
        >
          <b lang={courseLanguageCode}>
            <FormattedText text={title.foreign} />
          </b>
          <i>
            <FormattedText text={title.english} />
          </i>
        </button>
      ))}
    </div>
  );
}

/**
 * Stays on the screen through all steps of its section. Tapping the text says the title at normal
 * speed. The slow button is left out where the section skips its title.
 */
function Heading({ page, section }: { page: LessonPage; section: BlockSection }) {
  const { heading, skipsHeading } = section;
  const shown = visibleLanguages(page);
  // Both the heading and the choice of languages change how much text the frame must hold, so the
  // value changes with either.
  const frame = useShrinkToFit(heading.foreign + shown);
  return (
    <div class="wordSentenceB">
      <TextAsButton
        class="heading-text"
        frame={frame}
        label="Say the title"
        onClick={() => page.repeatFast(heading.fast)}
      >
        <span>
          {shown === "none" && <span class="disSentenceB">-Text Disabled-</span>}
          {(shown === "both" || shown === "foreign") && (
            <b class="forSentenceB" lang={courseLanguageCode}>
              <FormattedText text={heading.foreign} />
            </b>
          )}
          {(shown === "both" || shown === "english") && (
            <span class="engSentenceB">
              <WithSmallBrackets text={heading.english} />
            </span>
          )}
        </span>
        <Icon name="speaker" size={20} />
      </TextAsButton>
      {!skipsHeading && <SlowButton number={2} say={() => page.repeatSlow(heading.slow)} />}
    </div>
  );
}

/**
 * A narration has its text under another name, so it is passed on as English. Headings and
 * examples already have both languages, and the opening has no entry of its own to give.
 */
const textOf = (step: BlockStep): Partial<BilingualText> => {
  if (step.kind === "opening") return {};
  return "text" in step ? { english: step.text } : step;
};

interface MainPanelProps {
  page: LessonPage;
  content: BlockLessonContent;
  step: BlockStep;
  /**
   * One entry per step of the whole lesson, in the order of the steps, and not just the one shown.
   */
  allTexts: readonly Partial<BilingualText>[];
}

function MainPanel({ page, content, step, allTexts }: MainPanelProps) {
  // Only lessons that teach gender bring the coloring. The name needs its capital letter, because
  // JSX takes a lower-case name for an HTML element.
  const Text = page.lesson.GenderColoredText ?? FormattedText;
  switch (step.kind) {
    case "opening":
      return (
        <div
          id="menuBlockContent"
          class={`wordSentence sentence-card opening ${content.introduction.length ? "menuBlock" : ""}`}
          // Touching the text restarts the wait for the next step, because the learner is still reading.
          onPointerDown={page.restartWait}
          onScrollCapture={page.restartWait}
        >
          <FittedText
            page={page}
            text="opening"
            allTexts={allTexts}
            label="Go on"
            onClick={() => page.nextStep()}
          >
            <h1>
              <LessonTitle text={content.lessonTitle} />
            </h1>
            {content.introduction.length > 0 && (
              <ul>
                {content.introduction.map((paragraph) => (
                  <li key={paragraph}>
                    <Text text={paragraph} isSentence={false} />
                  </li>
                ))}
              </ul>
            )}
          </FittedText>
        </div>
      );
    case "narration":
    // Both kinds have a text that explains and is no sentence to learn, so it gets no sentence
    // card, and tapping it leads on.
    case "closing":
      return (
        <div class="wordSentence sentence-card">
          <FittedText
            page={page}
            text={step.text}
            allTexts={allTexts}
            label="Go on"
            onClick={() => page.nextStep()}
          >
            <p class="narrSentence">
              <Text text={step.text} isSentence={false} />
            </p>
          </FittedText>
        </div>
      );
    // Headings, examples and extras have a foreign and an English text and share one card. Only
    // the foreign text is prepared differently: bold for a heading, with a dimmed pronoun for the
    // others.
    default:
      return (
        <SentenceCard
          page={page}
          foreign={step.kind === "heading" ? headingInBold(step.foreign) : withDimmedPronoun(step.foreign)}
          english={step.english}
          allTexts={allTexts}
        />
      );
  }
}

/**
 * Has no opening or closing, because steps without a section get no round button.
 */
const stepClasses = { narration: "narraBtns", heading: "", example: "", extra: "extraBtn" };
/**
 * Examples and extras are missing here because their labels carry their number.
 */
const stepLabels = { narration: "Explanation", heading: "Title" } as const;

/** Makes the whole heading bold, unless its author already made some letters bold. */
const headingInBold = (heading: string) =>
  heading.includes("<strong>")
    ? heading
    : heading
        .split(" / ")
        .map((form) => `<strong>${form}</strong>`)
        .join(" / ");

/**
 * Shows buttons for the current section only, but counts steps through the whole lesson.
 */
function StepButtons({
  page,
  sequence,
  section,
  extrasOn,
}: Omit<BlockLessonProps, "content"> & { section: number }) {
  const current = page.step.value;
  const strip = useScrollToCurrent(current);
  // Looks at the whole lesson, so the toggle stays in place in sections that have no extras.
  const hasExtras = sequence.steps.some(({ kind }) => kind === "extra");
  return (
    <div id="roundButtonsOut">
      <div id="roundButtons" class="fades-beside" ref={strip}>
        {sequence.steps.map((step, index) => {
          // Returns null instead of filtering the list first, because the index must remain the
          // one in the whole lesson: it is compared with the current step and given to jumpTo.
          if (!("section" in step) || step.section !== section) return null;
          // Asks as if the learner went forward, the direction in which a heading can be skipped.
          // A heading's rule reads only the direction, so the other two values don't matter here.
          if (step.kind === "heading" && step.isSkipped?.({ direction: "next", by: "arrow", from: 0 }))
            return null;
          // Numbers run on from the examples to the extras: after four examples the first extra is
          // 5. Extras that are switched off keep their button, but it is disabled.
          const isNumbered = step.kind === "example" || step.kind === "extra";
          return (
            <button
              type="button"
              key={index}
              id={`${step.kind === "narration" ? "narraBtn" : "button"}${step.item}`}
              class={`tavloButton2 ${stepClasses[step.kind]}`}
              aria-current={index === current}
              aria-label={isNumbered ? `Example ${step.number}` : stepLabels[step.kind]}
              disabled={step.kind === "extra" && !extrasOn.value}
              onClick={() => page.jumpTo(index)}
            >
              {isNumbered ? step.number : step.kind === "heading" ? "T" : <Icon name="speaker" size={18} />}
            </button>
          );
        })}
      </div>
      {hasExtras && <ExtraExamplesToggle extrasOn={extrasOn} />}
    </div>
  );
}
