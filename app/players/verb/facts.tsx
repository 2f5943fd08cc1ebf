import { useState } from "preact/hooks";
import type { VerbLessonContent } from "../../../course/records.ts";
import type { Explain, Explanation } from "../../lesson/explanation.tsx";
import { Icon } from "../../ui/icon.tsx";
import { aboutParticiple, aboutPronominal, aboutStem, aboutType, typeLabel } from "./information.ts";
import "./facts.css";

interface Fact {
  id: string;
  name: string;
  value: string;
  about: Explanation;
}

function factsOf(content: VerbLessonContent): Fact[] {
  const [type = "", ...rest] = typeLabel(content).split(/ (?=\w+ verb$)/);
  const facts: Fact[] = [
    { id: "verbBanner1", name: type, value: rest.join(" "), about: aboutType(content) },
    {
      id: "verbBanner2",
      name: "Present Participle:",
      value: String(content.forConj6),
      about: aboutParticiple,
    },
    { id: "verbBanner3", name: "Stem:", value: String(content.forConj7), about: aboutStem(content) },
  ];
  if (content.pronominal)
    facts.push({ id: "verbBanner4", name: "Pronominal", value: "", about: aboutPronominal });
  return facts;
}

/** What kind of verb it is. On narrow screens a button unfolds it. */
export function VerbFacts({ content, explain }: { content: VerbLessonContent; explain: Explain }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <div id="verbBanner" class={isOpen ? "open" : ""}>
      <button
        type="button"
        id="verbBanner5"
        class="icon-button on-picture"
        aria-label="About this verb"
        aria-expanded={isOpen}
        onClick={() => setOpen(!isOpen)}
      >
        <Icon name={isOpen ? "close" : "book"} />
      </button>
      <div class="facts">
        {factsOf(content).map(({ id, name, value, about }) => (
          <button
            type="button"
            key={id}
            id={id}
            onClick={() => {
              setOpen(false);
              explain(about);
            }}
          >
            {name} {value && <b>{value}</b>}
          </button>
        ))}
      </div>
    </div>
  );
}
