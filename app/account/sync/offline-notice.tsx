import { useState } from "preact/hooks";
import type { StoredTexts } from "../../progress/learner.ts";
import { Icon } from "../../ui/icon.tsx";
import { ModalPanel } from "../../ui/modal-panel.tsx";
import { showOverlayAfterExercise } from "../../ui/overlay.tsx";
import { Checkbox } from "../login/checkbox.tsx";
import { hidesOfflineNotice, setHidesOfflineNotice } from "./offline-state.ts";
import "./offline-notice.css";

export interface OfflineNoticeProps {
  storedTexts: StoredTexts;
  button: string;
  onContinue(): void;
}

export function OfflineNotice({ storedTexts, button, onContinue }: OfflineNoticeProps) {
  const [hides, setHides] = useState(hidesOfflineNotice(storedTexts));
  const toggle = () => {
    setHidesOfflineNotice(storedTexts, !hides);
    setHides(!hides);
  };
  return (
    <ModalPanel id="loginOffline" kind="box" title="CURRENTLY OFFLINE">
      <span class="offline-sign">
        <Icon name="offline" size={40} />
      </span>
      <p>
        You are currently offline. An internet connection is required to sync progress between devices. Your
        progress will be saved locally for now. Simply restart the program when an internet connection is
        available in order to sync your progress with the server.
      </p>
      <Checkbox id="offlineRemember" isOn={hides} onToggle={toggle}>
        Do not show again.
      </Checkbox>
      <button type="button" id="offlineButton" class="button" onClick={onContinue}>
        {button}
      </button>
    </ModalPanel>
  );
}

export function showOfflineNotice(storedTexts: StoredTexts): void {
  showOverlayAfterExercise((close) => (
    <OfflineNotice storedTexts={storedTexts} button="Continue" onContinue={close} />
  ));
}
