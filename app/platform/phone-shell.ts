/**
 * Functions that only the phone app has. It defines them as `window.tavloPhone`. It also dispatches the events
 * "backbutton" and "menubutton" on the document.
 */
interface PhoneShell {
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
