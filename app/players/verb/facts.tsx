import { useState } from "preact/hooks";
import { playerLanguage } from "../../../course/player-language.ts";
import type { VerbFacts } from "../../../course/records.ts";
import type { Explain, Explanation } from "../../lesson/explanation.tsx";
import { Icon } from "../../ui/icon.tsx";
import { aboutStem, aboutType } from "./information.ts";
import "./facts.css";

interface Fact {
  id: string;
  name: string;
  value: string;
  about: Explanation;
}

const { secondFact, pronominal } = playerLanguage;

function factsOf(verb: VerbFacts): Fact[] {
  const facts: Fact[] = [
    {
      id: "verbBanner1",
      name: verb.regularity,
      value: `${verb.verbClass} verb`.trim(),
      about: aboutType(verb),
    },
    {
      id: "verbBanner2",
      name: `${secondFact.name}:`,
      value: verb.participle,
      about: secondFact.about,
    },
    { id: "verbBanner3", name: "Stem:", value: verb.stem, about: aboutStem(verb) },
  ];
  if (verb.pronominal) facts.push({ id: "verbBanner4", name: "Pronominal", value: "", about: pronominal });
  return facts;
}

/** What kind of verb it is. On narrow screens a button unfolds it. */
export function VerbFactsBar({ verb, explain }: { verb: VerbFacts; explain: Explain }) {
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
        {factsOf(verb).map(({ id, name, value, about }) => (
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
