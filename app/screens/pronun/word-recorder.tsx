import { plainText } from "../../ui/formatted-text.tsx";
import { capitalizedTapOrClick } from "../../ui/tap-or-click.ts";
import { isRecordingError, recordingErrorTexts, VoiceRecorderControls } from "../voice-recorder-controls.tsx";
import type { PronunScreen, RecorderStep } from "./pronun-screen.ts";
import { foreignTextOf } from "./sound-entries.ts";

export function WordRecorder({ screen }: { screen: PronunScreen }) {
  const step = screen.step.value;
  const stage = screen.stage.value;
  const isCompared = stage === "compared";
  return (
    <VoiceRecorderControls
      status={statusOf(screen)}
      isRecordingError={isRecordingError(step)}
      learnerLight={step === "recording" ? "red" : step === "you" ? "green" : ""}
      isNativePlaying={step === "male" || step === "female"}
      onPlayAgain={isCompared ? screen.playAgain : null}
      onRecord={stage === "unheard" ? null : screen.recordSound}
      onNext={isCompared || isRecordingError(step) ? () => screen.stepWords(1) : null}
      timerBar={screen.timerBar.value}
    />
  );
}

const statuses: Record<Exclude<RecorderStep, "idle">, string> = {
  male: "Playing: Male Native",
  female: "Playing: Female Native",
  you: "Playing: You",
  asking: "Opening the microphone...",
  recording: "Recording...",
  ...recordingErrorTexts,
};

function statusOf(screen: PronunScreen): string {
  const step = screen.step.value;
  const word = `<strong>${plainText(foreignTextOf(screen.currentEntry.value))}</strong>`;
  if (step === "recording") return `${statuses.recording} ${word}`;
  if (step !== "idle") return statuses[step];
  return screen.stage.value === "unheard"
    ? `${capitalizedTapOrClick} the word to hear it.`
    : `Press to Record... ${word}`;
}
