import { ModalPanel } from "../../ui/modal-panel.tsx";
import { showOverlayAfterExercise } from "../../ui/overlay.tsx";
import "./offline-notice.css";

export function showStorageFullNotice(): void {
  showOverlayAfterExercise((close) => (
    <ModalPanel id="noRoom" kind="box" title="NO ROOM LEFT">
      <p>
        This device has no room left for your progress: what you do now may not be kept. Please delete
        something you don't need, or continue on another device.
      </p>
      <button type="button" class="button" onClick={close}>
        Continue
      </button>
    </ModalPanel>
  ));
}
