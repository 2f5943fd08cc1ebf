import type { Platform } from "../platform/platform.ts";
import type { Scope } from "../platform/timers.ts";
import type { RecordingFault } from "./voice-recorder.tsx";

interface Steps {
  /** The learner is heard from now on. */
  begun(): void;
  /** `path` is the address of the recording. */
  done(path: string): void;
  failed(fault: RecordingFault): void;
}

/** Records a learner for so long. When the turn ends before, the recording is gone, and none of the steps follows. */
export async function recordLearner(
  { microphone }: Pick<Platform, "microphone">,
  turn: Scope,
  ms: number,
  steps: Steps,
): Promise<void> {
  const recording = await microphone.record();
  if (typeof recording === "string") return turn.ended ? undefined : steps.failed(recording);
  if (turn.ended) return recording.drop();
  const forget = turn.onEnd(() => recording.drop());
  steps.begun();
  turn.after("recorded", ms, async () => {
    forget();
    const path = await recording.keep();
    if (turn.ended) return;
    if (path) steps.done(path);
    else steps.failed("unheard");
  });
}
