import { speakerOfLine } from "../../../course/media-names.ts";
import type { ConvoLessonContent } from "../../../course/records.ts";
import { CardButton } from "../../lesson/card-button.tsx";
import { useCurrentInSight } from "../../lesson/current-in-sight.ts";
import { useDrag } from "../../lesson/pictures.tsx";
import type { LessonPage } from "../../lesson/player.ts";
import { EnglishToggle, SentenceCard } from "../../lesson/sentence.tsx";
import { Speaker, Stage } from "./speakers.tsx";
import "./lesson.css";

interface Shown {
  page: LessonPage;
  content: ConvoLessonContent;
}

/** Two people talk: the one whose line it is comes forward, and the bubble points to them. */
export function ConvoLesson({ page, content }: Shown) {
  const index = page.step.value;
  const line = index + 1;
  return (
    <div class="convo-lesson">
      <div class="both">
        <Stage {...useDrag(page)}>
          <Speaker page={page} line={line} speaker={1} />
          <Speaker page={page} line={line} speaker={2} />
        </Stage>
        <EnglishToggle page={page} />
        <CardButton page={page} card={{ lesson: content.lessonNumber, item: line, category: "d" }} />
      </div>
      <div class={`bubble from${speakerOfLine(line)}`}>
        <SentenceCard
          key={index}
          page={page}
          foreign={content.forExamples[index]!}
          english={content.engExamples[index]!}
        />
      </div>
      <LineButtons page={page} content={content} />
    </div>
  );
}

/** The whole conversation, each line on its speaker's side. */
function LineButtons({ page, content }: Shown) {
  const current = page.step.value;
  return (
    <div class="buttonContainer" ref={useCurrentInSight(current)}>
      {content.engExamples.map((english, index) => (
        <button
          type="button"
          key={english}
          class={`tavloButton by${speakerOfLine(index + 1)}`}
          aria-current={index === current}
          onClick={() => page.jumpTo(index)}
        >
          {english}
        </button>
      ))}
    </div>
  );
}
