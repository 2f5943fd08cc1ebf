// A grammar lesson has an opening, some sections and a closing narration. Each section has a narration, a heading,
// examples, and extra examples from other lessons.

import type { BilingualText, BlockLessonContent, ExampleItem } from "../../../course/lesson-content.ts";
import type { Step } from "../../lesson/lesson-definition.ts";
import { plainText } from "../../ui/formatted-text.tsx";

export type BlockStep = Step &
  (
    | { kind: "opening" }
    | { kind: "narration"; section: number; text: string }
    | ({ kind: "heading"; section: number } & BilingualText)
    | ({ kind: "example" } & Numbered)
    | ({ kind: "extra" } & Numbered)
    | { kind: "closing"; text: string }
  );

type Numbered = { number: number } & Pick<ExampleItem, "section" | "foreign" | "english" | "note" | "card">;

export interface BlockStepsAndSectionStarts {
  steps: BlockStep[];
  firstStepOfSection: number[];
}

const readingMsPerLetter = 45;

function readingMs(paragraphs: readonly string[]): number {
  return plainText(paragraphs.join(" ")).length * readingMsPerLetter;
}

export function lessonSteps(
  content: BlockLessonContent,
  showsExtras: () => boolean,
): BlockStepsAndSectionStarts {
  const { items, borrowed, sections, closing } = content;
  const steps: BlockStep[] = [
    {
      kind: "opening",
      item: null,
      fast: content.titleRecording,
      waitMs: readingMs(content.introduction),
      playsOnce: true,
      picture: content.cover,
      tapAdvances: true,
      // Going back leads to the opening only if it has an introduction to read.
      isSkipped: ({ direction }) => direction === "previous" && content.introduction.length === 0,
    },
  ];
  const firstStepOfSection: number[] = [];
  // Index of the next heading or example. A narration has the same index as the heading after it.
  let item = 0;

  for (const [section, { heading, narration, skipsHeading }] of sections.entries()) {
    const isHere = (example: ExampleItem) => example.section === section;
    const examples = items.filter(isHere);
    const { picture } = examples[0]!;
    // The section opens at its narration. Without one it opens at its heading, or at its first example if the heading
    // is skipped.
    firstStepOfSection.push(steps.length + (skipsHeading && !narration ? 1 : 0));
    if (narration) {
      const { text, recording } = narration;
      steps.push({ kind: "narration", section, text, item, fast: recording, picture });
    }
    steps.push({
      ...heading,
      kind: "heading",
      section,
      item: item++,
      picture,
      isSkipped: ({ direction }) => skipsHeading === true && direction === "next",
    });
    for (const [index, example] of [...examples, ...borrowed.filter(isHere)].entries()) {
      const isExtra = index >= examples.length;
      steps.push({
        ...example,
        kind: isExtra ? "extra" : "example",
        number: index + 1,
        item: item++,
        ...(isExtra && { isSkipped: () => !showsExtras() }),
      });
    }
  }
  if (closing) {
    const { text, recording } = closing;
    // Without a picture of its own, the closing narration keeps the last example's picture on the screen.
    steps.push({ kind: "closing", text, item: null, fast: recording });
  }
  return { steps, firstStepOfSection };
}
