import type { Platform } from "../platform/platform.ts";
import type { Scope } from "../platform/timers.ts";
import type { RecordingFault } from "./voice-recorder.tsx";

interface RecordingEvents {
  /** Called when the microphone has started to record. */
  started(): void;
  /** Called with the address of the complete recording. */
  finished(path: string): void;
  failed(fault: RecordingFault): void;
}

/**
 * Records the learner for `ms` milliseconds. If the scope ends earlier, the recording is deleted and no
 * callback is called.
 */
export async function recordLearner(
  { microphone }: Pick<Platform, "microphone">,
  scope: Scope,
  ms: number,
  events: RecordingEvents,
): Promise<void> {
  const recording = await microphone.record();
  if (typeof recording === "string") return scope.ended ? undefined : events.failed(recording);
  if (scope.ended) return recording.drop();
  const forget = scope.onEnd(() => recording.drop());
  events.started();
  scope.after("recorded", ms, async () => {
    forget();
    const path = await recording.keep();
    if (scope.ended) return;
    if (path) events.finished(path);
    else events.failed("unheard");
  });
}
