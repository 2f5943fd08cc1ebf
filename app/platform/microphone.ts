export interface Microphone {
  /** Begins to listen, after the learner has allowed it; null when there is nothing to listen with. */
  record(): Promise<Recording | null>;
}

export interface Recording {
  /** Ends it and gives the address from which a sound channel plays it, until the next recording is kept. */
  keep(): Promise<string>;
  /** Ends it, and what was heard is gone. */
  drop(): void;
}

export function browserMicrophone(): Microphone {
  let kept = "";
  return {
    async record() {
      let stream: MediaStream;
      let recorder: MediaRecorder;
      try {
        stream = await navigator.mediaDevices.getUserMedia({ audio: true });
      } catch {
        return null;
      }
      // A microphone that stays open makes phones play everything in the thin voice of a call.
      const close = () => {
        for (const track of stream.getTracks()) track.stop();
      };
      const heard: Blob[] = [];
      try {
        recorder = new MediaRecorder(stream);
        recorder.addEventListener("dataavailable", ({ data }) => heard.push(data));
        recorder.start();
      } catch {
        close();
        return null;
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
          URL.revokeObjectURL(kept);
          kept = URL.createObjectURL(new Blob(heard, { type: recorder.mimeType }));
          return kept;
        },
      };
    },
  };
}

/** For tests: notes what becomes of each recording. */
export class FakeMicrophone implements Microphone {
  isThere = true;
  readonly recordings: ("running" | "kept" | "dropped")[] = [];

  async record(): Promise<Recording | null> {
    if (!this.isThere) return null;
    const index = this.recordings.push("running") - 1;
    return {
      keep: async () => {
        this.recordings[index] = "kept";
        return `recording${index + 1}`;
      },
      drop: () => {
        this.recordings[index] = "dropped";
      },
    };
  }
}
