/**
 * The phone app defines these functions as `window.tavloPhone`, and dispatches "backbutton" and "menubutton"
 * on the document. Browsers have none of them.
 */
interface PhoneShell {
  /** Hides the phone's status bar, and lets the app choose the size of text. */
  takeWholeScreen?(): void;
  playInBackground?(on: boolean): void;
  askForMicrophone?(): Promise<void>;
  leaveApp?(): void;
}

declare global {
  interface Window {
    tavloPhone?: PhoneShell;
  }
}

export const phoneShell: PhoneShell = globalThis.window?.tavloPhone ?? {};
