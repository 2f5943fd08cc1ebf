import type { ComponentChildren } from "preact";
import { type HelpText, verbHelpTexts } from "../../course/verb-help-texts.ts";
import { CourseText } from "../ui/course-text.tsx";
import { ModalPanel } from "../ui/modal-panel.tsx";
import type { ExplanationTopic } from "./use-explanation.tsx";
import { verbStemExplanation, verbTypeExplanation } from "./verb-explanations.ts";
import "./explanation-panel.css";

interface ExplanationPanelProps {
  topic: ExplanationTopic;
  icon: ComponentChildren;
  onClose(): void;
}

export function ExplanationPanel({ topic, icon, onClose }: ExplanationPanelProps) {
  const { title, lines } = explanationOf(topic);
  const heading = (
    <>
      {icon} {title}
    </>
  );
  return (
    <ModalPanel
      id="menuVerb"
      class="menuVerb"
      title={heading}
      onClose={onClose}
      closeButton={{ class: "closeWinBtn" }}
    >
      <ul id="menuVerbContent">
        {lines.map((line) => (
          <li key={line} class={line.startsWith("E.g. ") ? "example" : ""}>
            <CourseText text={line.replace(/^E\.g\. /, "")} />
          </li>
        ))}
      </ul>
    </ModalPanel>
  );
}

function explanationOf(topic: ExplanationTopic): HelpText {
  switch (topic.about) {
    case "kind":
      return verbTypeExplanation(topic.verb);
    case "stem":
      return verbStemExplanation(topic.verb);
    case "tense":
      return verbHelpTexts.tenses[topic.tense]!;
    default:
      return verbHelpTexts[topic.about];
  }
}
