import { useState } from "preact/hooks";
import { FormattedText } from "../../ui/formatted-text.tsx";
import { Icon } from "../../ui/icon.tsx";
import type { LessonPage } from "../lesson-definition.ts";
import "./sentence-note.css";

const foldedKey = "irregSTORE";

/** A note about the sentence, over its picture. Once collapsed, it stays collapsed in all lessons. */
export function SentenceNote({
  page,
  note,
  title = "IMPORTANT NOTE",
}: {
  page: LessonPage;
  note: string;
  title?: string;
}) {
  const { storedTexts } = page.learner;
  const [isOpen, setOpen] = useState(storedTexts.get(foldedKey) === null);
  const toggle = () => {
    if (isOpen) storedTexts.set(foldedKey, "OFF");
    else storedTexts.remove(foldedKey);
    setOpen(!isOpen);
  };
  return (
    <button type="button" id="sideNote" class="fades" aria-expanded={isOpen} onClick={toggle}>
      <strong>
        {title} <Icon name="down" size={16} />
      </strong>
      {isOpen && (
        <span>
          <FormattedText text={note} />
        </span>
      )}
    </button>
  );
}
