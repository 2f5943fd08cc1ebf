import type { ComponentChildren } from "preact";
import { useEffect, useState } from "preact/hooks";
import { courseLanguageCode } from "../../../course/course-language.ts";
import type { VerbFacts } from "../../../course/lesson-content.ts";
import { verbLessonSettings } from "../../../course/verb-lesson-settings.ts";
import {
  type ExplainVerb,
  useVerbExplanation,
  type VerbExplanationTopic,
} from "../../lesson/verbs/use-verb-explanation.tsx";
import { Icon } from "../../ui/icon.tsx";
import { IconButton } from "../../ui/icon-button.tsx";
import { VerbTypeIcon } from "./verb-type-icon.tsx";
import "./verb-facts.css";

interface Fact {
  id: string;
  icon: ComponentChildren;
  name: string;
  value: string;
  after?: string;
  topic: VerbExplanationTopic;
}

function factsOf(verb: VerbFacts): Fact[] {
  const facts: Fact[] = [
    {
      id: "verbBanner1",
      icon: <VerbTypeIcon {...verb} />,
      name: verb.regularity,
      value: verb.verbClass,
      after: "verb",
      topic: { about: "kind", verb },
    },
    {
      id: "verbBanner2",
      icon: <Icon name="run" size={20} />,
      name: `${verbLessonSettings.participleOrAuxiliary}:`,
      value: verb.participle,
      topic: { about: "participleOrAuxiliary" },
    },
    {
      id: "verbBanner3",
      icon: <Icon name="word" size={20} />,
      name: "Stem:",
      value: verb.stem,
      topic: { about: "stem", verb },
    },
  ];
  if (verb.pronominal) {
    const icon = <Icon name="user" size={20} />;
    facts.push({ id: "verbBanner4", icon, name: "Pronominal", value: "", topic: { about: "pronominal" } });
  }
  return facts;
}

interface FactButtonsProps {
  verb: VerbFacts;
  /** The page contains these buttons twice, so their ids need different endings. */
  copy?: "" | "B";
  choose: ExplainVerb;
}

function FactButtons({ verb, copy = "", choose }: FactButtonsProps) {
  return (
    <div class="facts">
      {factsOf(verb).map(({ id, icon, name, value, after, topic }) => (
        <button type="button" key={id} id={id + copy} onClick={() => choose(topic, icon)}>
          {icon} {name} {value && <b lang={courseLanguageCode}>{value}</b>} {after}
        </button>
      ))}
    </div>
  );
}

export function VerbFactsInBar({ verb }: { verb: VerbFacts }) {
  const { explain, panel } = useVerbExplanation();
  return (
    <div id="verbBanner">
      <FactButtons verb={verb} choose={explain} />
      {panel}
    </div>
  );
}

export function VerbFactsMenu({ verb, explain }: { verb: VerbFacts; explain: ExplainVerb }) {
  const [isOpen, setOpen] = useState(false);
  useEffect(() => {
    if (!isOpen) return;
    const closeOnEscape = ({ key }: KeyboardEvent) => key === "Escape" && setOpen(false);
    document.addEventListener("keydown", closeOnEscape);
    return () => document.removeEventListener("keydown", closeOnEscape);
  }, [isOpen]);
  return (
    <div id="verbBannerMenu" class={isOpen ? "open" : ""}>
      <IconButton
        icon={isOpen ? "close" : "book"}
        id="verbBanner5"
        class="on-picture"
        label="About this verb"
        aria-expanded={isOpen}
        onClick={() => setOpen(!isOpen)}
      />
      {isOpen && (
        <FactButtons
          verb={verb}
          copy="B"
          choose={(topic, icon) => {
            setOpen(false);
            explain(topic, icon);
          }}
        />
      )}
    </div>
  );
}
