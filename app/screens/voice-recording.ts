import type { Platform } from "../platform/platform.ts";
import type { SoundChannel } from "../platform/sound/sound.ts";
import type { TimerScope } from "../platform/timers.ts";
import type { RecordingError } from "./voice-recorder-controls.tsx";

interface RecordingEvents {
  started(): void;
  finished(path: string): void;
  failed(error: RecordingError): void;
}

export function playRecording(
  speech: SoundChannel,
  address: string,
  volume: number,
  ended?: () => void,
): void {
  speech.load(address, { ended });
  speech.volume = volume;
  speech.play();
}

/** Records the learner for `ms` milliseconds. If `scope` ends earlier, deletes the recording and calls no more `events`. */
export async function recordLearner(
  { microphone }: Pick<Platform, "microphone">,
  scope: TimerScope,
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
    else events.failed("empty");
  });
}
