import { useState } from "preact/hooks";
import type { Learner } from "../../progress/learner.ts";
import { IconButton } from "../../ui/icon-button.tsx";
import { ModalPanel } from "../../ui/modal-panel.tsx";
import { usePauseLessonWhile } from "../../ui/overlay.tsx";

const key = "externalKeyboard";

export function useExternalKeyboardSetting({ storedTexts }: Learner): [on: boolean, toggle: () => void] {
  const [on, setOn] = useState(() => storedTexts.get(key) !== null);
  const toggle = () => {
    if (on) storedTexts.remove(key);
    else storedTexts.set(key, "on");
    setOn(!on);
  };
  return [on, toggle];
}

export function ExternalKeyboardSwitch({ on, toggle }: { on: boolean; toggle(): void }) {
  const [explained, setExplained] = useState(false);
  usePauseLessonWhile(explained);
  return (
    <>
      <IconButton
        icon="keyboard"
        id="keyboardBtn"
        class={on ? "on" : ""}
        label="External keyboard"
        aria-pressed={on}
        onClick={() => {
          toggle();
          setExplained(true);
        }}
      />
      {explained && (
        <ModalPanel kind="box" title="External Keyboard?" onClose={() => setExplained(false)}>
          <p>
            This option allows you to keep the answer field selected at all times while taking the exercise.
            This is helpful if you are using an external keyboard.
          </p>
          <button type="button" class="button" onClick={() => setExplained(false)}>
            Okay
          </button>
        </ModalPanel>
      )}
    </>
  );
}
