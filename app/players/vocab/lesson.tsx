import type { LessonPage } from "../../lesson/lesson-definition.ts";
import { FlashCardButton } from "../../lesson/slides/flash-card-button.tsx";
import { PictureSlider } from "../../lesson/slides/picture-slider.tsx";
import { useScrollToCurrent } from "../../lesson/slides/scroll-to-current.ts";
import { SentenceCard, TranslationToggle, visibleLanguages } from "../../lesson/slides/sentence-card.tsx";
import { SentenceNote } from "../../lesson/slides/sentence-note.tsx";
import { Icon } from "../../ui/icon.tsx";
import { type VocabStep, writtenGender } from "./lesson-steps.ts";
import "./lesson.css";

interface VocabLessonProps {
  page: LessonPage;
  steps: readonly VocabStep[];
}

export function VocabLesson({ page, steps }: VocabLessonProps) {
  const step = steps[page.step.value]!;
  return (
    <div class="lesson-layout vocab-lesson">
      <PictureSlider page={page}>
        <TranslationToggle page={page} />
        {step.card && <FlashCardButton page={page} card={step.card} />}
        {step.note && <SentenceNote key={step.item} page={page} note={step.note} />}
      </PictureSlider>
      <Word page={page} step={step} steps={steps} />
      <WordButtons page={page} steps={steps} />
    </div>
  );
}

function Word({ page, step, steps }: VocabLessonProps & { step: VocabStep }) {
  const { kind, gender, foreign, english } = step;
  const isRead = ["both", "foreign"].includes(visibleLanguages(page));
  return (
    <div class={`word ${kind} ${gender ?? ""}`}>
      <SentenceCard page={page} foreign={foreign} english={english} allTexts={steps} />
      {isRead && writtenGender(step) && <span class="gender">{gender}</span>}
    </div>
  );
}

const names = { title: "topBtn", word: "wordBtn", sentence: "exampleBtn" };

function WordButtons({ page, steps }: VocabLessonProps) {
  const current = page.step.value;
  return (
    <div class="buttonContainer fades" ref={useScrollToCurrent(current)}>
      <div class={steps.length >= 15 ? "buttons moreWords" : "buttons"}>
        {steps.map((step, index) => (
          <button
            type="button"
            key={step.item}
            id={`button${step.item}`}
            class={`tavloButton ${names[step.kind]}`}
            aria-current={index === current}
            aria-label={step.kind === "sentence" ? `Example: ${step.label}` : undefined}
            onClick={() => page.jumpTo(index)}
          >
            {step.kind === "sentence" ? <Icon name="speaker" size={20} /> : step.label}
          </button>
        ))}
      </div>
    </div>
  );
}
