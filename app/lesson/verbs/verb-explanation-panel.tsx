import type { ComponentChildren } from "preact";
import { type HelpText, verbHelpTexts } from "../../../course/verb-help-texts.ts";
import { FormattedText } from "../../ui/formatted-text.tsx";
import { ModalPanel } from "../../ui/modal-panel.tsx";
import type { VerbExplanationTopic } from "./use-verb-explanation.tsx";
import { verbKindExplanation, verbStemExplanation } from "./verb-explanations.ts";
import "./verb-explanation-panel.css";

interface VerbExplanationPanelProps {
  topic: VerbExplanationTopic;
  icon: ComponentChildren;
  onClose(): void;
}

export function VerbExplanationPanel({ topic, icon, onClose }: VerbExplanationPanelProps) {
  const { title, lines } = explanationOf(topic);
  const heading = (
    <>
      {icon} <FormattedText text={title} />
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
            <FormattedText text={line.replace(/^E\.g\. /, "")} />
          </li>
        ))}
      </ul>
    </ModalPanel>
  );
}

function explanationOf(topic: VerbExplanationTopic): HelpText {
  switch (topic.about) {
    case "kind":
      return verbKindExplanation(topic.verb);
    case "stem":
      return verbStemExplanation(topic.verb);
    case "tense":
      return verbHelpTexts.tenses[topic.tense]!;
    default:
      return verbHelpTexts[topic.about];
  }
}
