import type { BlockPresentation, Example, Texts } from "../../../course/records.ts";
import type { Step } from "../../lesson/player.ts";
import { plainText } from "../../ui/course-text.tsx";

// A grammar lesson in the order in which it is presented: the title screen; for each section its narration, its
// heading, its examples and the extra ones that it borrows; the closing narration.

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

export interface Sequence {
  steps: BlockStep[];
  /** By section, the step that it begins with. */
  firstSteps: number[];
}

/** A calm reader's time for a letter. */
const readingMsPerLetter = 45;

/** The title leads straight on to the first step; an introduction stays until it can have been read. */
function readingMs(paragraphs: readonly string[]): number {
  return plainText(paragraphs.join(" ")).length * readingMsPerLetter;
}

export function lessonSteps(content: BlockPresentation, showsExtras: () => boolean): Sequence {
  const { items, borrowed, sections, closing } = content;
  const steps: BlockStep[] = [
    {
      kind: "opening",
      item: null,
      fast: content.titleRecording,
      waitMs: readingMs(content.introduction),
      // After a look into the dictionary the reader has all the time again.
      playsOnce: true,
      picture: content.cover,
      tapAdvances: true,
      // An introduction can be read again.
      isSkipped: ({ direction }) => direction === "backward" && content.introduction.length === 0,
    },
  ];
  const firstSteps: number[] = [];
  // Positions count headings and examples; a section's narration shares the one of its heading.
  let item = 0;

  for (const [section, { heading, narration, skipsHeading }] of sections.entries()) {
    const isHere = (example: Example) => example.section === section;
    const examples = items.filter(isHere);
    const { picture } = examples[0]!;
    // A heading that is skipped is no beginning.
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
    // It keeps the picture that showed last, which with the extra examples off is another one.
    steps.push({ kind: "closing", text, item: null, fast: recording });
  }
  return { steps, firstSteps };
}
