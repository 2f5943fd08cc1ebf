import { type Signal, signal } from "@preact/signals";
import { useEffect, useRef, useState } from "preact/hooks";
import type { LessonPage } from "../../lesson/lesson-definition.ts";
import type { Platform } from "../../platform/platform.ts";
import type { Learner } from "../../progress/learner.ts";
import { ModalPanel } from "../../ui/modal-panel.tsx";
import { usePauseLessonWhile } from "../../ui/overlay.tsx";
import "./extra-examples-setting.css";

/**
 * Returns whether lessons show extra examples, which are sentences from other lessons. All courses of a learner share
 * this setting, so its key doesn't name the language.
 */
export function extraExamplesSetting({ store }: Platform, { userEmail }: Learner): Signal<boolean> {
  const key = `${userEmail}extraExamples`;
  const isOn = signal(store.get(key) !== "OFF");
  isOn.subscribe((on) => {
    if (on !== (store.get(key) !== "OFF")) store.set(key, on ? "ON" : "OFF");
  });
  return isOn;
}

export function ExtraExamplesCheckbox({ extrasOn }: { extrasOn: Signal<boolean> }) {
  return (
    <label id="extraSwitch">
      Extra Examples?
      <input
        type="checkbox"
        class="control"
        checked={extrasOn.value}
        onChange={(event) => {
          extrasOn.value = event.currentTarget.checked;
        }}
      />
    </label>
  );
}

export function ExtraExamplesToggle({ extrasOn }: { extrasOn: Signal<boolean> }) {
  return (
    <button
      type="button"
      id={extrasOn.value ? "extraOn" : "extraOff"}
      class="icon-button extras-button"
      aria-label={extrasOn.value ? "Turn off extra examples" : "Turn on extra examples"}
      aria-pressed={extrasOn.value}
      onClick={() => {
        extrasOn.value = !extrasOn.value;
      }}
    >
      +
    </button>
  );
}

interface ExtraExamplesTipProps {
  page: LessonPage;
  isExtra: boolean;
  extrasOn: Signal<boolean>;
}

/** Opens at the first extra example that a learner ever meets. It offers to switch extra examples off. */
export function ExtraExamplesTip({ page, isExtra, extrasOn }: ExtraExamplesTipProps) {
  const { storedTexts } = page.learner;
  const [isOpen, setOpen] = useState(false);
  // Prevents a second tip if the device's storage is too full to store that the first one was shown.
  const wasShown = useRef(false);
  useEffect(() => {
    if (!isExtra || wasShown.current || storedTexts.get("tipNote1") !== null) return;
    wasShown.current = true;
    storedTexts.set("tipNote1", "ON");
    setOpen(true);
  }, [isExtra]);
  usePauseLessonWhile(isOpen);
  if (!isOpen) return null;
  const close = () => setOpen(false);
  const takeShortWay = () => {
    extrasOn.value = false;
    close();
    page.nextStep();
  };
  return (
    <ModalPanel title="Extra examples now?" onClose={close}>
      <p>
        They come from other lessons and bring new words. The plus beside the circles switches them off and
        on.
      </p>
      <button type="button" class="button" onClick={takeShortWay}>
        Not now: the short way
      </button>
      <button type="button" class="quiet-button" onClick={close}>
        Yes, show me more
      </button>
    </ModalPanel>
  );
}
