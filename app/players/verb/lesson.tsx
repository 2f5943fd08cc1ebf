import type { VerbLessonContent } from "../../../course/records.ts";
import { CardButton } from "../../lesson/card-button.tsx";
import { Conjugation } from "../../lesson/conjugation.tsx";
import { type Explain, useExplanation } from "../../lesson/explanation.tsx";
import { PartButtons } from "../../lesson/part-buttons.tsx";
import { Pictures } from "../../lesson/pictures.tsx";
import type { LessonPage } from "../../lesson/player.ts";
import { EnglishToggle, SentenceLines, SlowBubble } from "../../lesson/sentence.tsx";
import { SideNote } from "../../lesson/side-note.tsx";
import { Icon } from "../../ui/icon.tsx";
import { VerbFactsBar } from "./facts.tsx";
import { aboutTense } from "./information.ts";
import type { VerbStep } from "./sequence.ts";
import "./lesson.css";

interface VerbLessonProps {
  page: LessonPage;
  content: VerbLessonContent;
  steps: readonly VerbStep[];
}

export function VerbLesson({ page, content, steps }: VerbLessonProps) {
  const { explain, panel } = useExplanation(page);
  const step = steps[page.step.value]!;
  const { pair, isSentence } = step;
  const { pairs, verb, tables } = content;
  const { rows, table } = pairs[pair]!;
  const about = aboutTense[tables[table]!.tense ?? ""];
  const isInfinitive = rows.length === 0;
  const sentence = steps[2 * pair + 1]!;
  return (
    <div
      class={`verb-lesson ${isSentence ? "on-sentence" : "on-short-form"} ${isInfinitive ? "infinitive" : ""}`}
    >
      <PartButtons
        titles={pairs.map(({ title }) => title)}
        current={pair}
        id="verbBtn"
        choose={(chosen) => page.jumpTo(2 * chosen)}
      />
      <Pictures page={page}>
        <EnglishToggle page={page} />
        {step.card && <CardButton page={page} card={step.card} />}
        {verb && <VerbFactsBar verb={verb} explain={explain} />}
        {about && (
          <button
            type="button"
            id="verbQuestion"
            class="icon-button on-picture"
            aria-label="About this tense"
            onClick={() => explain(about)}
          >
            <Icon name="help" />
          </button>
        )}
        {sentence.note && (
          <SideNote
            key={pair}
            page={page}
            note={sentence.note}
            title={content.kind === "gathered" ? "IRREGULAR VERB" : undefined}
          />
        )}
      </Pictures>
      <Half page={page} step={steps[2 * pair]!} steps={steps} />
      <Half page={page} step={sentence} steps={steps} />
      <Table content={content} pair={pair} explain={explain} />
      {panel}
    </div>
  );
}

/** The short form of a pair or its sentence. A tap goes there and says it. */
function Half({ page, step, steps }: { page: LessonPage; step: VerbStep; steps: readonly VerbStep[] }) {
  const isCurrent = steps[page.step.value] === step;
  const say = (speed: "fast" | "slow") => () => {
    if (!isCurrent) page.jumpTo(step.item);
    if (speed === "slow") page.saySlow();
    else page.sayFast();
  };
  const name = step.isSentence ? "wordSentence" : "wordSentenceB";
  return (
    <div class={`${name} sentence-card ${isCurrent ? "current" : ""}`}>
      <button type="button" class="sentence-text" key={step.item} onClick={say("fast")}>
        <SentenceLines page={page} foreign={step.foreign} english={step.english} />
      </button>
      <SlowBubble say={say("slow")} />
    </div>
  );
}

function Table({ content, pair, explain }: { content: VerbLessonContent; pair: number; explain: Explain }) {
  const { table, rows } = content.pairs[pair]!;
  return (
    <Conjugation
      rows={content.tables[table]!.rows}
      lit={rows}
      explain={content.imperative ? undefined : explain}
    />
  );
}
