/**
 * Functions that only the phone app has. It defines them as `window.tavloPhone`. It also dispatches the events
 * "backbutton" and "menubutton" on the document.
 *
 * The phone app shows the files of `release/` in a web view, under an address of its own such as "app://course/", not
 * as "file:". It answers "/" with "index.html", and "/home" with "home.html". It lets pages use the microphone, and
 * opens new windows in the phone's browser. It can leave out the files ending with ".br" and ".gz", and the folder
 * "Spanish", which contains all files a second time.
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
