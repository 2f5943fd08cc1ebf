// Creates the steps of a grammar lesson, in this order: the title screen, the sections, the closing narration. A
// section has a narration, a heading, examples and extra examples.

import type { BlockPresentation, Example, Texts } from "../../../course/records.ts";
import type { Step } from "../../lesson/player.ts";
import { plainText } from "../../ui/course-text.tsx";

export type BlockStep = Step &
  (
    | { kind: "opening" }
    | { kind: "narration"; section: number; text: string }
    | ({ kind: "title"; section: number } & Texts)
    | ({ kind: "example" } & Numbered)
    | ({ kind: "extra" } & Numbered)
    | { kind: "closing"; text: string }
  );

type Numbered = { number: number } & Pick<Example, "section" | "foreign" | "english" | "note" | "card">;

export interface BlockStepSequence {
  steps: BlockStep[];
  /** Index of each section's first step. */
  firstSteps: number[];
}

/** How many milliseconds a slow reader needs for each letter. */
const readingMsPerLetter = 45;

/**
 * How long the title screen waits, so that the introduction can be read. Without an introduction the lesson continues
 * at once.
 */
function readingMs(paragraphs: readonly string[]): number {
  return plainText(paragraphs.join(" ")).length * readingMsPerLetter;
}

export function lessonSteps(content: BlockPresentation, showsExtras: () => boolean): BlockStepSequence {
  const { items, borrowed, sections, closing } = content;
  const steps: BlockStep[] = [
    {
      kind: "opening",
      item: null,
      fast: content.titleRecording,
      waitMs: readingMs(content.introduction),
      // Gives the learner the full time to read the introduction again after a pause.
      playsOnce: true,
      picture: content.cover,
      tapAdvances: true,
      // Skips the title screen when the learner goes back, unless it has an introduction to read again.
      isSkipped: ({ direction }) => direction === "backward" && content.introduction.length === 0,
    },
  ];
  const firstSteps: number[] = [];
  // Number of the next item. Only headings and examples are counted. A section's narration has the number of its
  // heading.
  let item = 0;

  for (const [section, { heading, narration, skipsHeading }] of sections.entries()) {
    const isHere = (example: Example) => example.section === section;
    const examples = items.filter(isHere);
    const { picture } = examples[0]!;
    // The section's first step. If the section skips its heading, the step after the heading counts.
    firstSteps.push(steps.length + (skipsHeading && !narration ? 1 : 0));
    if (narration) {
      const { text, recording } = narration;
      steps.push({ kind: "narration", section, text, item, fast: recording, picture });
    }
    steps.push({
      ...heading,
      kind: "title",
      section,
      item: item++,
      picture,
      isSkipped: ({ direction }) => skipsHeading === true && direction === "forward",
    });
    for (const [index, example] of [...examples, ...borrowed.filter(isHere)].entries()) {
      const isBorrowed = index >= examples.length;
      steps.push({
        ...example,
        kind: isBorrowed ? "extra" : "example",
        number: index + 1,
        item: item++,
        ...(isBorrowed && { isSkipped: () => !showsExtras() }),
      });
    }
  }
  if (closing) {
    const { text, recording } = closing;
    // Adds the closing narration without a picture, so that the last example's picture stays.
    steps.push({ kind: "closing", text, item: null, fast: recording });
  }
  return { steps, firstSteps };
}
