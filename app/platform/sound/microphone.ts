import { phoneAppBridge } from "../phone-app-bridge.ts";

export type MicrophoneError = "refused" | "noMicrophone";

export interface Microphone {
  record(): Promise<MicrophoneRecording | MicrophoneError>;
}

interface MicrophoneRecording {
  /**
   * Returns an address that plays the recording, or null if nothing was recorded. It is valid until the next
   * recording.
   */
  keep(): Promise<string | null>;
  drop(): void;
}

export function createBrowserMicrophone(): Microphone {
  let keptAddress = "";
  return {
    async record() {
      let stream: MediaStream;
      let recorder: MediaRecorder;
      try {
        await phoneAppBridge.askForMicrophone?.();
        stream = await navigator.mediaDevices.getUserMedia({ audio: true });
      } catch (reason) {
        const isRefused = reason instanceof DOMException && reason.name === "NotAllowedError";
        return isRefused ? "refused" : "noMicrophone";
      }
      // Releases the microphone. While it is in use, phones play all sound in the poor quality of a phone call.
      const close = () => {
        for (const track of stream.getTracks()) track.stop();
      };
      const heard: Blob[] = [];
      let isBroken = false;
      try {
        recorder = new MediaRecorder(stream);
        recorder.addEventListener("dataavailable", ({ data }) => heard.push(data));
        recorder.addEventListener("error", () => {
          isBroken = true;
        });
        recorder.start();
      } catch {
        close();
        return "noMicrophone";
      }
      const end = () => {
        if (recorder.state !== "inactive") recorder.stop();
        close();
      };
      return {
        drop: end,
        async keep() {
          // The recorder has stopped already if the microphone was unplugged.
          if (recorder.state !== "inactive") {
            const ended = new Promise((done) => recorder.addEventListener("stop", done, { once: true }));
            end();
            await ended;
          }
          const file = new Blob(heard, { type: recorder.mimeType });
          if (isBroken || file.size === 0) return null;
          URL.revokeObjectURL(keptAddress);
          keptAddress = URL.createObjectURL(file);
          return keptAddress;
        },
      };
    },
  };
}

export class FakeMicrophone implements Microphone {
  error: MicrophoneError | null = null;
  isEmpty = false;
  readonly recordings: ("running" | "kept" | "dropped")[] = [];

  async record(): Promise<MicrophoneRecording | MicrophoneError> {
    if (this.error) return this.error;
    const index = this.recordings.push("running") - 1;
    return {
      keep: async () => {
        this.recordings[index] = "kept";
        return this.isEmpty ? null : `recording${index + 1}`;
      },
      drop: () => {
        this.recordings[index] = "dropped";
      },
    };
  }
}
