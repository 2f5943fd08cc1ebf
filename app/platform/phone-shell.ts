/**
 * What only the shell of a phone app can do. Such a shell gives its window these before the app's scripts run, and raises
 * "backbutton" and "menubutton" on the document; in a browser nothing happens.
 */
interface PhoneShell {
  /** Hides the status bar, and leaves the size of letters to the app. */
  takeWholeScreen?(): void;
  /** Sound goes on while the display is off. */
  playInBackground?(on: boolean): void;
  /** Ends when the learner has answered. */
  askForMicrophone?(): Promise<void>;
  leaveApp?(): void;
}

declare global {
  interface Window {
    tavloPhone?: PhoneShell;
  }
}

export const phoneShell: PhoneShell = globalThis.window?.tavloPhone ?? {};
