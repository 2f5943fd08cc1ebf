import { courseLanguage, courseLanguageCode } from "../../../course/course-language.ts";
import { soundGroups } from "../../../course/pronunciation.ts";
import { PictureWithPlaceholder } from "../../ui/picture-with-placeholder.tsx";
import type { PronunScreen } from "./pronun-screen.ts";
import "./sound-menu.css";

let count = 0;
const groups = soundGroups.map(({ title, sounds }) => ({
  title,
  sounds: sounds.map((sound) => ({ ...sound, number: ++count })),
}));

export function SoundMenu({ screen }: { screen: PronunScreen }) {
  return (
    // biome-ignore lint/a11y/useKeyWithClickEvents: a click beside the sounds is a shortcut for the button that closes the menu
    <main
      id="selectDiv"
      class="fades"
      onClick={({ target, currentTarget }) => target === currentTarget && screen.toggleMenu()}
    >
      <div class="sound-groups">
        <header>
          <h2>Choose a sound to learn</h2>
          <p>
            <DifferentSign /> <strong class="yell">YELLOW</strong> sounds are different from English.
          </p>
          <p>
            <strong>WHITE</strong> sounds are similar to English.
          </p>
        </header>
        {groups.map(({ title, sounds }) => (
          <section key={title}>
            <h3>{title}</h3>
            <ul>
              {sounds.map((sound) => (
                <SoundItem key={sound.number} {...sound} screen={screen} />
              ))}
            </ul>
          </section>
        ))}
        <PracticeLink screen={screen} />
      </div>
    </main>
  );
}

/** Marks sounds that differ from English. They are also yellow, which not every learner can see. */
const DifferentSign = () => (
  <i class="different-sign" aria-hidden="true">
    ≠
  </i>
);

interface SoundItemProps {
  number: number;
  letters: string;
  variant?: string;
  isNew?: true;
  screen: PronunScreen;
}

function SoundItem({ number, letters, variant, isNew, screen }: SoundItemProps) {
  const completed = screen.isCompleted(number);
  const name = letters.replace("/", " / ");
  return (
    <li id={`so${number}`} class={`soItems ${isNew ? "yell" : ""}`}>
      <button type="button" class="soText" onClick={() => screen.openSound(number)}>
        <span class="sound-letters">
          <b lang={courseLanguageCode}>{name}</b> {isNew && <DifferentSign />}
        </span>
        {variant && <span>{variant}</span>}
        {isNew && <span class="unseen">, different from English</span>}
      </button>
      <label class="cMark">
        <input
          type="checkbox"
          checked={completed}
          aria-label={`${name}${variant ? ` ${variant}` : ""}: completed`}
          onChange={() => screen.toggleCompleted(number)}
        />
      </label>
    </li>
  );
}

function PracticeLink({ screen }: { screen: PronunScreen }) {
  return (
    <button
      id="extraLink"
      type="button"
      class="card"
      onClick={() => screen.context.leaveFor({ screen: "extra" }, { pronun: "true" })}
    >
      <PictureWithPlaceholder path="common/square7.jpg" placeholder="star" lazy />
      <span>
        Once you've learned all the different sounds in {courseLanguage}, you can practice with{" "}
        <b>thousands</b> of sentences in the <b class="yell">Extra Language Practice</b> module of the course.
      </span>
      <span class="go">GO</span>
    </button>
  );
}
