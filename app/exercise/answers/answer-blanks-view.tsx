import { useState } from "preact/hooks";
import { courseLanguageCode } from "../../../course/course-language.ts";
import type { StoredTexts } from "../../progress/learner.ts";
import { useAnnouncement } from "../../ui/screen-reader-announcement.tsx";
import "./answer-blanks-view.css";
import { type AnswerCell, blanksForScreenReader } from "./answer-blanks.ts";

interface AnswerBlanksProps {
  cells: AnswerCell[];
  article?: string;
  storedTexts: StoredTexts;
  isOpen: boolean;
}

const key = "noGap";

/**
 * Shows the answer as letters and blanks. A tap makes the space between the letters narrower or wider, and this choice
 * is stored.
 */
export function AnswerBlanksView({ cells, article, storedTexts, isOpen }: AnswerBlanksProps) {
  const [isNarrow, setNarrow] = useState(() => storedTexts.get(key) === "ON");
  const toggle = () => {
    if (isNarrow) storedTexts.remove(key);
    else storedTexts.set(key, "ON");
    setNarrow(!isNarrow);
  };
  const text = blanksForScreenReader(cells);
  const letters = cells.filter(({ kind }) => kind === "letter");
  // While the learner can answer, screen readers read the letters and blanks again after each revealed letter. Later
  // they read the complete answer instead.
  useAnnouncement(text, isOpen && cells.some((cell) => cell.kind === "letter" && cell.text) && text);
  return (
    // biome-ignore lint/a11y: a tap only changes the space between the letters, which no keyboard user needs
    <p
      id="writtenAnswer"
      class={isNarrow ? "noGap" : ""}
      // While the learner can answer, most of the label is English: "2 blanks, space, 3 blanks".
      lang={isOpen ? undefined : courseLanguageCode}
      role="img"
      aria-label={(article ?? "") + text}
      onClick={toggle}
    >
      {article && <span class="lead">{article}</span>}
      {wordsOf(cells).map((word, index) => (
        <Word key={index} cells={word} letters={letters} />
      ))}
    </p>
  );
}

function wordsOf(cells: AnswerCell[]): AnswerCell[][] {
  const words: AnswerCell[][] = [[]];
  for (const cell of cells) {
    if (cell.kind === "space") words.push([]);
    else words.at(-1)!.push(cell);
  }
  return words;
}

function Word({ cells, letters }: { cells: AnswerCell[]; letters: AnswerCell[] }) {
  return (
    <span class="word">
      {cells.map((cell, index) => {
        if (cell.kind !== "letter")
          return <span key={index}>{cell.kind === "punctuation" && cell.text}</span>;
        return (
          <span
            key={index}
            id={`letter${letters.indexOf(cell)}`}
            class={`spanBlank ${cell.text && "filled"} ${cell.marked ? "redText" : ""} ${cell.isWordRight ? "known" : ""}`}
          >
            {cell.text}
          </span>
        );
      })}
    </span>
  );
}
