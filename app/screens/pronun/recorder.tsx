import { CourseText, plainText } from "../../ui/course-text.tsx";
import { Icon } from "../../ui/icon.tsx";
import { foreign } from "./entries.ts";
import type { PronunScreen, Step } from "./pronun-screen.ts";
import "./recorder.css";

/** Records the learner, and lets them hear themselves beside the native speakers. */
export function Recorder({ screen }: { screen: PronunScreen }) {
  const step = screen.step.value;
  const stage = screen.stage.value;
  const isCompared = stage === "compared";
  return (
    <section class="recorder" aria-label="Record and compare">
      <div class="lights">
        <Light
          id="gLight1"
          name="You"
          colour={step === "recording" ? "red" : step === "you" ? "green" : ""}
        />
        <p id="recordText" role="status">
          <CourseText text={statusOf(screen)} />
        </p>
        <Light id="gLight2" name="Native" colour={step === "male" || step === "female" ? "green" : ""} />
      </div>
      <div class="record-buttons">
        <button id="playBtn" type="button" disabled={!isCompared} onClick={screen.playAgain}>
          <Icon name="repeat" />
          Play Again
        </button>
        <button
          id="recordBtn"
          type="button"
          aria-label="Record"
          disabled={stage === "unheard"}
          onClick={screen.recordSound}
        >
          <Icon name="microphone" size={34} />
        </button>
        <button
          id="nextBtn"
          type="button"
          disabled={!isCompared && step !== "noMicrophone"}
          onClick={() => screen.turnWords(1)}
        >
          <Icon name="next" />
          Play Next
        </button>
      </div>
      <TimerMeter screen={screen} />
    </section>
  );
}

const statuses: Record<Exclude<Step, "still">, string> = {
  male: "Playing: Male Native",
  female: "Playing: Female Native",
  you: "Playing: You",
  asking: "Opening the microphone...",
  recording: "Recording...",
  noMicrophone: "No microphone to hear you. Say it aloud, then go on.",
};

function statusOf(screen: PronunScreen): string {
  const step = screen.step.value;
  const word = `<strong>${plainText(foreign(screen.currentWordNum.value))}</strong>`;
  if (step === "recording") return `${statuses.recording} ${word}`;
  if (step !== "still") return statuses[step];
  return screen.stage.value === "unheard" ? "Tap the word to hear it." : `Press to Record... ${word}`;
}

function Light({ id, name, colour }: { id: string; name: string; colour: "" | "red" | "green" }) {
  return (
    <span id={id} class={`light ${colour}`}>
      {name}
    </span>
  );
}

function TimerMeter({ screen }: { screen: PronunScreen }) {
  const filling = screen.filling.value;
  return (
    <div id="timerMeter">
      {filling && <div id="timerSpan" key={filling.count} style={`animation-duration: ${filling.ms}ms`} />}
    </div>
  );
}
