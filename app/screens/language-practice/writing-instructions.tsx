import { ModalPanel } from "../../ui/modal-panel.tsx";
import "./writing-instructions.css";

export function WritingInstructions({ onClose }: { onClose(): void }) {
  return (
    <ModalPanel id="explanations" title="Hear & Write Information" onClose={onClose}>
      {/* biome-ignore lint/a11y: a tap anywhere closes it, for keys there is a button */}
      <ul onClick={onClose}>
        <li>
          Listen to the audio clip and type what you hear with the correct number of words. Then press enter
          or Check to have your text analyzed.
        </li>
        <li>
          Use the sentence below and the small numbered graphic to the left of the larger picture to guide
          you. Some words may have alternate spellings but you can use the underscores below as guidance.
        </li>
        <li>
          Words joined by a hyphen (-) are considered two words. You can type the hyphen, but typing a space
          will not be considered a mistake and won't affect your score.
        </li>
        <li>
          Words joined with an apostrophe (') are considered single words by the program (even if they are
          technically two words). Typing the apostrophe is required and will be marked as a mistake if
          omitted.
        </li>
        <li>
          Typing the special characters is preferred, but won't be counted as a mistake if omitted. You will,
          however, be notified of the omission (the important special characters will be highlighted in
          green).
        </li>
      </ul>
    </ModalPanel>
  );
}
