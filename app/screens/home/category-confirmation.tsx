import { Fragment } from "preact";
import { Panel } from "../../ui/panel.tsx";
import { YesNoButtons } from "../../ui/yes-no-buttons.tsx";
import type { RowNames } from "./category-exercises.ts";

interface CategoryConfirmationProps {
  question: RowNames;
  onYes(): void;
  onNo(): void;
}

/** Asks the learner to confirm opening exercises that also cover neighboring rows of the menu. */
export function CategoryConfirmation({ question, onYes, onNo }: CategoryConfirmationProps) {
  const { prefix, names } = question;
  return (
    <Panel id="customConfirm" kind="box" onClose={onNo}>
      <p>
        This will load exercises for <b>{prefix}</b>
        {names.map((name, place) => (
          <Fragment key={name}>
            {place > 0 && (place === names.length - 1 ? " and " : ", ")}
            <b class="unbroken">{name}</b>
          </Fragment>
        ))}
        . Do you wish to continue?
      </p>
      <YesNoButtons id="confirm" no="No" yes="Yes" onNo={onNo} onYes={onYes} />
    </Panel>
  );
}
