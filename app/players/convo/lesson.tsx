/*
 * Shows the current line of a conversation: the scene with both speakers, the line in a bubble and
 * a row of buttons for all lines. The step of the page selects the line, and the buttons change
 * that step through the page, so no position is stored here.
 */
import type { ConvoItem } from "../../../course/lesson-content.ts";
import type { LessonPage } from "../../lesson/lesson-definition.ts";
import { FlashCardButton } from "../../lesson/slides/flash-card-button.tsx";
import { useScrollToCurrent } from "../../lesson/slides/scroll-to-current.ts";
import { SentenceCard, TranslationToggle } from "../../lesson/slides/sentence-card.tsx";
import { ConversationScene, Speaker } from "./speakers.tsx";
import "./lesson.css";

interface ConvoLessonProps {
  page: LessonPage;
  lines: readonly ConvoItem[];
}

/**
 * The repeat methods and `togglePause` are handed on apart from their page, so they must not
 * depend on `this`.
 */
export function ConvoLesson({ page, lines }: ConvoLessonProps) {
  const index = page.step.value;
  // Needs at least one line and a step within range; nothing below handles a missing line.
  const line = lines[index]!;
  const { playback } = page.moduleSettings.value;
  // In all other orders, the learner has just heard the line fast, or prefers it slow.
  const repeat = playback === "fastFirst" || playback === "fastOnly" ? page.repeatFast : page.repeatSlow;
  return (
    <div class="lesson-layout convo-lesson">
      <div class="both">
        <ConversationScene background={line.picture} onClick={page.togglePause}>
          <Speaker page={page} line={line} speaker={1} />
          <Speaker page={page} line={line} speaker={2} />
        </ConversationScene>
        <TranslationToggle page={page} />
        {line.card && <FlashCardButton page={page} card={line.card} />}
      </div>
      <div class={`bubble from${line.speaker}`}>
        <SentenceCard
          page={page}
          foreign={line.foreign}
          english={line.english}
          allTexts={lines}
          onClick={() => repeat()}
        />
      </div>
      <LineButtons page={page} lines={lines} />
    </div>
  );
}

/**
 * Offers a button for each line, with its translation or its number depending on the text setting.
 */
function LineButtons({ page, lines }: ConvoLessonProps) {
  const current = page.step.value;
  // Without English on show, a button must not give the translation away, so it has a number
  // counted from 1. The button marked 4 jumps to step 3.
  const isTranslated = ["both", "english"].includes(page.moduleSettings.value.text);
  return (
    <div class="buttonContainer fades" ref={useScrollToCurrent(current)}>
      {lines.map(({ english, speaker }, index) => (
        <button
          type="button"
          key={english}
          id={`button${index}`}
          class={`tavloButton by${speaker}`}
          aria-current={index === current}
          onClick={() => page.jumpTo(index)}
        >
          {isTranslated ? english : index + 1}
        </button>
      ))}
    </div>
  );
}
