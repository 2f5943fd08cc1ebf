import { courseLanguageCode } from "../../../course/course-language.ts";
import type { VoiceChoice } from "../../progress/pronunciation-progress.ts";
import { FormattedText, plainText } from "../../ui/formatted-text.tsx";
import { IconButton } from "../../ui/icon-button.tsx";
import type { PronunScreen } from "./pronun-screen.ts";
import {
  englishTextOf,
  foreignTextOf,
  labelEntryOf,
  positionInSound,
  soundDescription,
} from "./sound-entries.ts";
import "./sound-view.css";

export function SoundView({ screen }: { screen: PronunScreen }) {
  const { sound, currentEntry, stepSounds, stepWords, openSound, openEntry } = screen;
  const number = sound.value;
  const label = labelEntryOf(number);
  const entry = currentEntry.value;
  const letters = foreignTextOf(label).replace(/(^|[^<])\//g, "$1<br>");
  const isVariant = plainText(foreignTextOf(label)) !== englishTextOf(label);
  return (
    <div id="pronunCont">
      <section id="letterPro" class="proBox card" aria-label="Sound">
        <IconButton icon="back" label="Previous sound" onClick={() => stepSounds(-1)} />
        <button type="button" class="letters" onClick={() => openSound(number)}>
          <span lang={courseLanguageCode}>
            <FormattedText text={letters} />
          </span>
          {isVariant && <small>{englishTextOf(label)}</small>}
        </button>
        <IconButton icon="next" label="Next sound" onClick={() => stepSounds(1)} />
      </section>
      <p id="descPro" class="proBox card">
        <FormattedText text={soundDescription(number)} />
      </p>
      <ul id="wordPro" class="proBox" lang={courseLanguageCode}>
        {[1, 2, 3, 4, 5].map((position) => (
          <li key={position}>
            <button
              id={`word${position}`}
              type="button"
              class={`theWords ${positionInSound(entry) === position ? "wordSelect" : ""}`}
              aria-current={positionInSound(entry) === position}
              onClick={() => openEntry(label + position)}
            >
              <FormattedText text={foreignTextOf(label + position)} />
            </button>
          </li>
        ))}
      </ul>
      <section id="currentPro" class="proBox card" aria-label="Word">
        <IconButton icon="back" label="Previous word" onClick={() => stepWords(-1)} />
        <button type="button" class="current" title="Hear it again" onClick={screen.listen}>
          <span lang={courseLanguageCode}>
            <FormattedText text={foreignTextOf(entry)} />
          </span>
          <span>{englishTextOf(entry)}</span>
        </button>
        <IconButton icon="next" label="Next word" onClick={() => stepWords(1)} />
      </section>
      <div class="sound-choices">
        <VoiceSwitch screen={screen} />
        <CompletedSwitch screen={screen} />
      </div>
    </div>
  );
}

const voiceLabels: Record<VoiceChoice, [who: string, what: string]> = {
  both: ["Both", "Speakers"],
  male: ["Male", "Speaker"],
  female: ["Female", "Speaker"],
};

const speakers = [
  ["male", "/pronun/images/nativeMasc.png"],
  ["female", "/pronun/images/nativeFem.png"],
] as const;

function VoiceSwitch({ screen }: { screen: PronunScreen }) {
  const voice = screen.voice.value;
  const [who, what] = voiceLabels[voice];
  return (
    <button id="nativePro" type="button" onClick={screen.switchVoice}>
      <span class="speakers">
        {speakers.map(
          ([speaker, picture]) =>
            (voice === "both" || voice === speaker) && (
              <img
                key={speaker}
                class={screen.recorderState.value === speaker ? "speaks" : ""}
                src={picture}
                alt=""
                width={600}
                height={640}
              />
            ),
        )}
      </span>
      <span id="nativeLabel">
        {who}
        <span>&nbsp;Native</span>&nbsp;{what}
      </span>
    </button>
  );
}

function CompletedSwitch({ screen }: { screen: PronunScreen }) {
  const sound = screen.sound.value;
  const completed = screen.isCompleted(sound);
  return (
    <button
      type="button"
      role="switch"
      class={`switch ${completed ? "switchOn" : ""}`}
      aria-checked={completed}
      onClick={() => screen.toggleCompleted(sound)}
    >
      <span>Completed:&nbsp;{completed ? "YES" : "NO"}</span>
      <span class="switch-track" />
    </button>
  );
}
