import { plainText } from "../../ui/formatted-text.tsx";
import { capitalizedTapOrClick } from "../../ui/tap-or-click.ts";
import { isRecordingError, recordingErrorTexts, VoiceRecorderControls } from "../voice-recorder-controls.tsx";
import type { PronunScreen, RecorderState } from "./pronun-screen.ts";
import { foreignTextOf } from "./sound-entries.ts";

export function WordRecorder({ screen }: { screen: PronunScreen }) {
  const state = screen.recorderState.value;
  const stage = screen.stage.value;
  const isCompared = stage === "compared";
  return (
    <VoiceRecorderControls
      status={statusOf(screen)}
      isRecordingError={isRecordingError(state)}
      learnerLight={state === "recording" ? "red" : state === "you" ? "green" : ""}
      isNativePlaying={state === "male" || state === "female"}
      onPlayAgain={isCompared ? screen.playAgain : null}
      onRecord={stage === "unheard" ? null : screen.recordSound}
      onNext={isCompared || isRecordingError(state) ? () => screen.stepWords(1) : null}
      timerBar={screen.timerBar.value}
    />
  );
}

const statuses: Record<Exclude<RecorderState, "idle">, string> = {
  male: "Playing: Male Native",
  female: "Playing: Female Native",
  you: "Playing: You",
  asking: "Opening the microphone...",
  recording: "Recording...",
  ...recordingErrorTexts,
};

function statusOf(screen: PronunScreen): string {
  const state = screen.recorderState.value;
  const word = `<strong>${plainText(foreignTextOf(screen.currentEntry.value))}</strong>`;
  if (state === "recording") return `${statuses.recording} ${word}`;
  if (state !== "idle") return statuses[state];
  return screen.stage.value === "unheard"
    ? `${capitalizedTapOrClick} the word to hear it.`
    : `Press to Record... ${word}`;
}
