import { courseLanguageCode } from "../../../course/course-language.ts";
import type { ConvoItem } from "../../../course/lesson-content.ts";
import { HintButtons } from "../../exercise/answers/hint-buttons.tsx";
import { ChoiceButtons } from "../../exercise/choices/choice-buttons.tsx";
import type { ChoiceQuestionState } from "../../exercise/choices/choice-question-state.ts";
import { hintCosts } from "../../exercise/results/scoring-rules.ts";
import type { IconName } from "../../ui/icon.tsx";
import { useAnnouncement } from "../../ui/screen-reader-announcement.tsx";
import type { ConversationLineHintName, ConversationLineQuestion } from "./conversation-line-question.ts";
import { ConversationScene, Speaker } from "./speakers.tsx";
import "./conversation-line-question-view.css";

const hints: { hint: ConversationLineHintName; icon: IconName; label: string }[] = [
  { hint: "repeat", icon: "speaker", label: "Again" },
  { hint: "read", icon: "book", label: "Read" },
  { hint: "half", icon: "hint", label: "50 : 50" },
];

interface LineQuestionProps {
  answer: ChoiceQuestionState<number>;
  question: ConversationLineQuestion;
  line: ConvoItem;
  task: string;
  labelOf(choice: number): string;
  lang: string;
}

export function ConversationLineQuestionView({
  answer,
  question,
  line,
  task,
  labelOf,
  lang,
}: LineQuestionProps) {
  const isRead = question.used.value.includes("read");
  useAnnouncement(isRead && line, isRead ? <span lang={courseLanguageCode}>{line.foreign}</span> : task);
  return (
    <div class="line-choice">
      <ConversationScene background={line.picture}>
        <Speaker idPrefix="quizConvoImg" page={answer.run.page} line={line} speaker={line.speaker} />
        <p
          id="quizSentenceConvo"
          class={`by${line.speaker} ${isRead ? "read" : ""}`}
          lang={isRead ? courseLanguageCode : "en"}
        >
          {isRead ? line.foreign : task}
        </p>
      </ConversationScene>
      <div id="quizConvoItems" class="answers">
        <div id="allHintsContainer">
          <HintButtons
            class="allHints"
            page={answer.run.page}
            hints={hints.map(({ hint, icon, label }) => ({
              icon,
              label,
              cost: question.isFree(hint) ? 0 : hintCosts[hint],
              state: question.stateOf(hint),
              show: () => question.showHint(hint),
            }))}
          />
        </div>
        <ChoiceButtons
          answer={answer}
          labelOf={labelOf}
          lang={lang}
          hiddenChoices={question.hiddenChoices}
          idsAndClass={{ button: "quizChoice", text: "quizItem", class: "quizChoices" }}
        />
      </div>
    </div>
  );
}
