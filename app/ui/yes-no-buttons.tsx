import "./yes-no-buttons.css";

interface YesNoButtonsProps {
  /** With the id "exit", the buttons get the ids "exitNo" and "exitYes". */
  id: string;
  no: string;
  yes: string;
  onNo(): void;
  onYes(): void;
}

export function YesNoButtons({ id, no, yes, onNo, onYes }: YesNoButtonsProps) {
  return (
    <div class="two-answers">
      <button id={`${id}No`} class="quiet-button" type="button" onClick={onNo}>
        {no}
      </button>
      <button id={`${id}Yes`} class="button" type="button" onClick={onYes}>
        {yes}
      </button>
    </div>
  );
}
