/**
 * Functions that only the phone app has. It defines them as `window.tavloPhone`. It also dispatches the events
 * "backbutton" and "menubutton" on the document.
 */
interface PhoneAppBridge {
  takeWholeScreen?(): void;
  playInBackground?(on: boolean): void;
  askForMicrophone?(): Promise<void>;
  leaveApp?(): void;
}

declare global {
  interface Window {
    tavloPhone?: PhoneAppBridge;
  }
}

export const phoneAppBridge: PhoneAppBridge = globalThis.window?.tavloPhone ?? {};
