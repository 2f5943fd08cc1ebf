/**
 * The phone app defines these functions as `window.tavloPhone`, and dispatches "backbutton" and "menubutton"
 * on the document. Browsers have none of them.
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
