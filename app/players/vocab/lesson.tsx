import { CardButton } from "../../lesson/card-button.tsx";
import { useCurrentInSight } from "../../lesson/current-in-sight.ts";
import { Pictures } from "../../lesson/pictures.tsx";
import type { LessonPage } from "../../lesson/player.ts";
import { EnglishToggle, SentenceCard } from "../../lesson/sentence.tsx";
import { SideNote } from "../../lesson/side-note.tsx";
import { plainText } from "../../ui/course-text.tsx";
import { Icon } from "../../ui/icon.tsx";
import type { VocabStep } from "./sequence.ts";
import "./lesson.css";

interface VocabLessonProps {
  page: LessonPage;
  steps: readonly VocabStep[];
}

export function VocabLesson({ page, steps }: VocabLessonProps) {
  const step = steps[page.step.value]!;
  return (
    <div class="vocab-lesson">
      <Pictures page={page}>
        <EnglishToggle page={page} />
        {step.card && <CardButton page={page} card={step.card} />}
        {step.note && <SideNote key={step.item} page={page} note={step.note} />}
      </Pictures>
      <Word page={page} step={step} />
      <WordButtons page={page} steps={steps} />
    </div>
  );
}

/** A word stands large, in the colour of its gender; who can't tell the colours apart reads it. */
function Word({ page, step }: { page: LessonPage; step: VocabStep }) {
  const { kind, gender, foreign, english, item } = step;
  const isNoun = kind !== "sentence" && !foreign.includes("<strong>");
  const length = plainText(foreign).length;
  return (
    <div class={`word ${kind} ${gender ?? ""} ${lengthOf(length)}`}>
      <SentenceCard key={item} page={page} foreign={foreign} english={english} />
      {isNoun && gender && <span class="gender">{gender}</span>}
    </div>
  );
}

function lengthOf(letters: number): "short" | "medium" | "long" {
  if (letters <= 13) return "short";
  return letters <= 30 ? "medium" : "long";
}

/** All entries of the lesson. An example sentence has a small button beside that of its word. */
function WordButtons({ page, steps }: VocabLessonProps) {
  const current = page.step.value;
  return (
    <div class="buttonContainer" ref={useCurrentInSight(current)}>
      <div class={steps.length >= 15 ? "buttons moreWords" : "buttons"}>
        {steps.map((step, index) => (
          <button
            type="button"
            key={step.item}
            class={`tavloButton ${step.kind}`}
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
