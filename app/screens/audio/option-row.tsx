import { courseLanguage } from "../../../course/course-language.ts";
import { Icon } from "../../ui/icon.tsx";
import type { AudioOptionName } from "./audio-options.ts";
import type { AudioScreen } from "./audio-screen.ts";
import "./option-row.css";

const labels: Record<AudioOptionName, string> = {
  interval: `Pause after ${courseLanguage}`,
  playback: courseLanguage,
  english: "English",
  whenDone: "At the end",
};

export function OptionRow({ name, screen }: { name: AudioOptionName; screen: AudioScreen }) {
  return (
    <div id={name} class="playOptions">
      <button
        type="button"
        class="lArrow"
        aria-label={`${labels[name]}: back`}
        onClick={() => screen.changeOption(name, -1)}
      >
        <Icon name="down" size={20} />
      </button>
      <button type="button" class="playValue" onClick={() => screen.changeOption(name, 1)}>
        <span class="playText">{labels[name]}</span>
        <strong class="playChoice" aria-live="polite">
          {screen.options.value[name]}
        </strong>
        <span class="rArrow">
          <Icon name="down" size={20} />
        </span>
      </button>
    </div>
  );
}
