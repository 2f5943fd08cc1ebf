/*
 * Builds the question from the common prefix and the titles, and reports the answer through two
 * callbacks. Closing the panel counts as a no.
 */
import { Fragment } from "preact";
import { ModalPanel } from "../../../ui/modal-panel.tsx";
import { YesNoButtons } from "../../../ui/yes-no-buttons.tsx";
import type { TitlesWithSharedPrefix } from "./row-practice.ts";

interface RowPracticeConfirmationProps {
  /**
   * The titles must differ from each other, because they serve as keys.
   */
  question: TitlesWithSharedPrefix;
  onYes(): void;
  onNo(): void;
}

/** Asks whether to open exercises that also cover neighboring rows of the menu. */
export function RowPracticeConfirmation({ question, onYes, onNo }: RowPracticeConfirmationProps) {
  // With the prefix "Present: " and the titles A, B and C, the text reads "Present: A, B and C".
  const { prefix, titles } = question;
  return (
    <ModalPanel id="customConfirm" kind="box" onClose={onNo}>
      <p>
        This will load exercises for <b>{prefix}</b>
        {titles.map((title, index) => (
          <Fragment key={title}>
            {index > 0 && (index === titles.length - 1 ? " and " : ", ")}
            <b class="unbroken">{title}</b>
          </Fragment>
        ))}
        . Do you wish to continue?
      </p>
      <YesNoButtons id="confirm" no="No" yes="Yes" onNo={onNo} onYes={onYes} />
    </ModalPanel>
  );
}
