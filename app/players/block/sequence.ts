import { blockExampleMedia } from "../../../course/media-names.ts";
import type { BlockPresentation } from "../../../course/records.ts";
import type { Step } from "../../lesson/player.ts";
import { splitNote } from "../../lesson/side-note.tsx";
import { plainText } from "../../ui/course-text.tsx";

// A grammar lesson in the order in which it is presented: the title screen; for each section its narration, its
// title, its examples and its extra examples, which are borrowed from other lessons; the closing narration.

interface Shown {
  foreign: string;
  english: string;
  /** An important remark beside the picture. */
  note?: string;
}

export type BlockStep = Step &
  (
    | { kind: "opening" }
    | { kind: "narration"; section: number; text: string }
    | ({ kind: "title"; section: number } & Shown)
    | ({ kind: "example"; section: number; number: number; example: number } & Shown)
    | ({ kind: "extra"; section: number; number: number } & Shown)
    | { kind: "closing"; text: string }
  );

export interface Section {
  /** Labels of the section's button. */
  foreign: string;
  english: string;
  /** Heading beside the examples: alternative forms are joined by " / ". */
  sideForeign: string;
  sideEnglish: string;
  fast: string;
  slow: string;
  /** The step that the section begins with. */
  firstStep: number;
}

export interface Sequence {
  steps: BlockStep[];
  sections: Section[];
  hasExtras: boolean;
}

/** A calm reader's time for a letter. */
const readingMsPerLetter = 45;

/** The title leads straight on to the first step; an introduction stays until it can have been read. */
function readingMs(paragraphs: readonly string[]): number {
  return plainText(paragraphs.join(" ")).length * readingMsPerLetter;
}

export function sequenceOf(content: BlockPresentation, showsExtras: () => boolean): Sequence {
  const folder = `/block/${content.lessonNumber}/`;
  const sound = (name: string) => `${folder}sounds/${name}.mp3`;
  const mediaOf = (example: number) => {
    const { picture, fast, slow } = blockExampleMedia(example);
    return { picture: folder + picture, fast: `${folder}${fast}.mp3`, slow: `${folder}${slow}.mp3` };
  };

  const steps: BlockStep[] = [
    {
      kind: "opening",
      item: null,
      fast: sound("title1"),
      waitMs: readingMs(content.startNarration),
      picture: mediaOf(1).picture,
      passedOver: ({ direction }) => direction === "backward",
    },
  ];
  const sections: Section[] = [];
  // Positions count titles, examples and extras; a section's narration shares the one of its title.
  let item = 0;
  let example = 1;

  for (const [section, count] of content.exampleNums.entries()) {
    const { picture } = mediaOf(example);
    const title = {
      foreign: sideTitle(content.forSideTitles[section]),
      english: sideTitle(content.engSideTitles[section]),
      fast: sound(`title${2 * section + 2}`),
      slow: sound(`title${2 * section + 3}`),
    };
    sections.push({
      foreign: content.forTitles[section] ?? "",
      english: content.engTitles[section] ?? "",
      sideForeign: title.foreign,
      sideEnglish: title.english,
      fast: title.fast,
      slow: title.slow,
      firstStep: steps.length,
    });
    const narration = content.narration[section];
    if (narration) {
      const fast = sound(`narra${section + 1}`);
      steps.push({ kind: "narration", section, text: narration, item, fast, picture });
    }
    const isSkipped = content.titleSkip[section] ?? false;
    steps.push({
      kind: "title",
      section,
      ...title,
      item: item++,
      picture,
      passedOver: ({ direction }) => isSkipped && direction === "forward",
    });
    let number = 1;
    for (let last = example + count; example < last; example++) {
      const { note, sentence } = splitNote(content.forExamples[example - 1] ?? "");
      steps.push({
        kind: "example",
        section,
        number: number++,
        example,
        foreign: sentence,
        english: content.engExamples[example - 1] ?? "",
        ...(note && { note }),
        item: item++,
        ...mediaOf(example),
      });
    }
    for (const extra of extrasOf(content, section)) {
      steps.push({
        kind: "extra",
        section,
        number: number++,
        ...extra,
        item: item++,
        passedOver: () => !showsExtras(),
      });
    }
  }

  const closing = content.narration.at(-1);
  if (closing) {
    const fast = sound(`narra${content.narration.length}`);
    const { picture } = steps.at(-1)!;
    steps.push({ kind: "closing", text: closing, item: null, fast, picture });
  }
  return { steps, sections, hasExtras: steps.some(({ kind }) => kind === "extra") };
}

function extrasOf(content: BlockPresentation, section: number) {
  const set = (section + 1) as 1;
  const path = (relative = "") => relative.replace("../../", "/");
  return (content[`forExtra${set}`] ?? []).map((foreign, index) => ({
    foreign,
    // The hint at its end is for exercises.
    english: (content[`engExtra${set}`]?.[index] ?? "").replace(/ <i class='qhint'>.*<\/i>$/, ""),
    picture: path(content[`imageExtra${set}`]?.[index]),
    fast: `${path(content[`fastExtra${set}`]?.[index])}.mp3`,
    slow: `${path(content[`slowExtra${set}`]?.[index])}.mp3`,
  }));
}

/** Four forms stand on two lines. */
function sideTitle(title = ""): string {
  const forms = title.split("<br>");
  return forms.length === 4 ? `${forms[0]} / ${forms[1]}<br>${forms[2]} / ${forms[3]}` : forms.join(" / ");
}
