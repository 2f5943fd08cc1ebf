/**
 * Functions of the phone app that a page can't do itself. Its shell defines `window.tavloPhone` before the
 * app's scripts run, and dispatches "backbutton" and "menubutton" on the document. In a browser there is no
 * such object.
 */
interface PhoneShell {
  /** Hides the phone's status bar, and leaves the size of text to the app. */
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
