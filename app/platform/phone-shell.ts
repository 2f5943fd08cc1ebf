/**
 * Functions of the phone app that a web page lacks. The app's shell defines them as `window.tavloPhone`
 * before the scripts run, and dispatches "backbutton" and "menubutton" on the document. In a browser there is
 * no such object.
 */
interface PhoneShell {
  /** Hides the phone's status bar, and lets the app choose the size of text. */
  takeWholeScreen?(): void;
  /** Lets sound play on while the display is off. */
  playInBackground?(on: boolean): void;
  /** Asks the learner to allow the microphone. Resolves when they have answered. */
  askForMicrophone?(): Promise<void>;
  leaveApp?(): void;
}

declare global {
  interface Window {
    tavloPhone?: PhoneShell;
  }
}

export const phoneShell: PhoneShell = globalThis.window?.tavloPhone ?? {};
