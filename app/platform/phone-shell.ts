/**
 * Functions that the phone app defines as `window.tavloPhone` before the scripts run. It also dispatches
 * "backbutton" and "menubutton" on the document. Browsers have none of these.
 */
interface PhoneShell {
  /** Hides the phone's status bar, and lets the app choose the size of text. */
  takeWholeScreen?(): void;
  /** Lets sound play on while the display is off. */
  playInBackground?(on: boolean): void;
  /** Resolves when the learner has answered. */
  askForMicrophone?(): Promise<void>;
  leaveApp?(): void;
}

declare global {
  interface Window {
    tavloPhone?: PhoneShell;
  }
}

export const phoneShell: PhoneShell = globalThis.window?.tavloPhone ?? {};
