import { useMemo } from "preact/hooks";
import { courseLanguageCode } from "../../../course/course-language.ts";
import { config } from "../../config.ts";
import { Icon } from "../../ui/icon.tsx";
import { VolumeSlider } from "../../ui/volume-slider.tsx";
import { isRecordingError, recordingErrorTexts, VoiceRecorderControls } from "../voice-recorder-controls.tsx";
import type { TaskViewProps } from "./practice-session-view.tsx";
import { type SpeakingState, SpeakingTask } from "./speaking-task.ts";
import "./speaking-view.css";

const statuses: Record<SpeakingState, string> = {
  idle: "Press to Record",
  native: "Playing: Native",
  asking: "Opening the microphone...",
  recording: "Recording...",
  you: "Playing: You",
  ...recordingErrorTexts,
};

export function SpeakingView({ practice, sentence, skill }: TaskViewProps) {
  const speaking = useMemo(() => new SpeakingTask(practice, sentence, skill), [practice, sentence, skill]);
  const state = speaking.recorderState.value;
  const isCompared = speaking.isCompared.value;
  return (
    <section id="extra1" class={`extras level${skill.at(-1)}`}>
      {skill !== "1.3" && (
        <p id="smSentence" lang={courseLanguageCode}>
          {sentence.foreign}
        </p>
      )}
      <div class="recorder-card">
        <VoiceRecorderControls
          status={statuses[state]}
          isRecordingError={isRecordingError(state)}
          learnerLight={state === "recording" ? "red" : state === "you" ? "green" : ""}
          isNativePlaying={state === "native"}
          onPlayAgain={isCompared ? speaking.playAgain : null}
          onRecord={speaking.canRecord.value ? speaking.recordSound : null}
          onNext={isCompared || isRecordingError(state) ? practice.next : null}
          timerBar={speaking.timerBar.value}
        />
        {config.deviceKind === "computer" && (
          <VolumeSlider
            id="volCont"
            inputId="volDiv"
            label="Native Speaker Volume"
            initialVolume={speaking.nativeVolume}
            change={speaking.setNativeVolume}
          />
        )}
      </div>
      <div class={speaking.isComparing.value ? "order-buttons gone" : "order-buttons"}>
        {(skill !== "1.2" || isCompared) && (
          <button type="button" id="ctrlBtn1B" class="ctrlBtns quiet-button" onClick={speaking.hearNative}>
            <Icon name="speaker" />
            Listen
          </button>
        )}
        <button type="button" id="ctrlBtn3A" class="ctrlBtns ctrlBtns2 quiet-button" onClick={practice.next}>
          Next sentence
          <Icon name="next" />
        </button>
      </div>
    </section>
  );
}
