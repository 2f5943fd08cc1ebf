import { phoneShell } from "./phone-shell.ts";

/** Why a learner isn't heard: the browser was told not to listen, or there is nothing to listen with. */
export type MicrophoneFault = "refused" | "noMicrophone";

export interface Microphone {
  /** Begins to listen, after the learner has allowed it. */
  record(): Promise<Recording | MicrophoneFault>;
}

export interface Recording {
  /**
   * Ends it and gives the address from which a sound channel plays it, until the next recording is kept; null when it
   * went wrong and holds nothing.
   */
  keep(): Promise<string | null>;
  /** Ends it, and what was heard is gone. */
  drop(): void;
}

export function browserMicrophone(): Microphone {
  let kept = "";
  return {
    async record() {
      let stream: MediaStream;
      let recorder: MediaRecorder;
      await phoneShell.askForMicrophone?.();
      try {
        stream = await navigator.mediaDevices.getUserMedia({ audio: true });
      } catch (reason) {
        const isRefused = reason instanceof DOMException && reason.name === "NotAllowedError";
        return isRefused ? "refused" : "noMicrophone";
      }
      // A microphone that stays open makes phones play everything in the thin voice of a call.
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
          // Unplugged meanwhile, it has ended already.
          if (recorder.state !== "inactive") {
            const ended = new Promise((done) => recorder.addEventListener("stop", done, { once: true }));
            end();
            await ended;
          }
          const file = new Blob(heard, { type: recorder.mimeType });
          if (isBroken || file.size === 0) return null;
          URL.revokeObjectURL(kept);
          kept = URL.createObjectURL(file);
          return kept;
        },
      };
    },
  };
}

/** For tests: notes what becomes of each recording. */
export class FakeMicrophone implements Microphone {
  fault: MicrophoneFault | null = null;
  isEmpty = false;
  readonly recordings: ("running" | "kept" | "dropped")[] = [];

  async record(): Promise<Recording | MicrophoneFault> {
    if (this.fault) return this.fault;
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
