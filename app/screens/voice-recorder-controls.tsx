import { useEffect } from "preact/hooks";
import type { MicrophoneError } from "../platform/sound/microphone.ts";
import { FormattedText } from "../ui/formatted-text.tsx";
import { Icon } from "../ui/icon.tsx";
import { announceToScreenReaders } from "../ui/screen-reader-announcement.tsx";
import "./voice-recorder-controls.css";

export type RecordingError = MicrophoneError | "empty";

export const recordingErrorTexts: Record<RecordingError, string> = {
  noMicrophone: "No microphone to hear you. Say it aloud, then go on.",
  refused:
    "The microphone is blocked. Allow it in the settings beside this page's address, then record again.",
  empty: "Nothing was recorded. Please try again.",
};

export const isRecordingError = (state: string): state is RecordingError => state in recordingErrorTexts;

/** The microphone usually opens sooner. An announcement would then be recorded, too. */
const announceAfterMs = 700;

/** A bar that fills while somebody speaks. Increasing `count` restarts its animation. */
export interface TimerBarAnimation {
  count: number;
  ms: number;
}

interface RecorderProps {
  /** For example "Recording...". May contain <strong>. */
  status: string;
  isRecordingError: boolean;
  /** Red while the learner is recorded, green while the recording plays. */
  learnerLight: "" | "red" | "green";
  isNativePlaying: boolean;
  onPlayAgain: (() => void) | null;
  onRecord: (() => void) | null;
  onNext: (() => void) | null;
  timerBar: TimerBarAnimation | null;
}

export function VoiceRecorderControls(props: RecorderProps) {
  const { status, isRecordingError, learnerLight, isNativePlaying, onPlayAgain, onRecord, onNext, timerBar } =
    props;
  // Screen readers announce the status text only while no voice is played or recorded.
  const isQuiet = !learnerLight && !isNativePlaying;
  const announced = isQuiet && status;
  useEffect(() => {
    if (!announced) return;
    const timer = setTimeout(
      () => announceToScreenReaders(<FormattedText text={announced} />),
      announceAfterMs,
    );
    return () => clearTimeout(timer);
  }, [announced]);
  return (
    <section class="recorder" aria-label="Record and compare">
      <div class={isRecordingError ? "lights fault" : "lights"}>
        <Light id="gLight1" name="You" color={learnerLight} />
        <p id="recordText">
          <FormattedText text={status} />
        </p>
        <Light id="gLight2" name="Native" color={isNativePlaying ? "green" : ""} />
      </div>
      <div id="bigBtnCont" class="record-buttons">
        <button id="playBtn" type="button" disabled={!onPlayAgain} onClick={() => onPlayAgain?.()}>
          <Icon name="repeat" />
          Play Again
        </button>
        <button
          id="recordBtn"
          type="button"
          aria-label="Record"
          aria-disabled={!onRecord}
          onClick={() => onRecord?.()}
        >
          <Icon name="microphone" size={34} />
        </button>
        <button id="nextBtn" type="button" disabled={!onNext} onClick={() => onNext?.()}>
          <Icon name="next" />
          Play Next
        </button>
      </div>
      <div id="timerMeter">
        {timerBar && (
          <div id="timerSpan" key={timerBar.count} style={`animation-duration: ${timerBar.ms}ms`} />
        )}
      </div>
    </section>
  );
}

function Light({ id, name, color }: { id: string; name: string; color: "" | "red" | "green" }) {
  return (
    <span id={id} class={`light ${color}`}>
      {name}
    </span>
  );
}
