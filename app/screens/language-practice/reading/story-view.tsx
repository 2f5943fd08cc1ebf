import { useLayoutEffect, useRef } from "preact/hooks";
import { courseLanguage, courseLanguageCode } from "../../../../course/course-language.ts";
import { languageFlag } from "../../../../course/language-flag.ts";
import { mediaAddress } from "../../../platform/file-loader.ts";
import flagEnglish from "../../../ui/flag-english.svg";
import { Icon, type IconName } from "../../../ui/icon.tsx";
import { useAnnouncement } from "../../../ui/screen-reader-announcement.tsx";
import type { CurrentStory } from "./current-story.ts";
import { timeParts } from "./reading-clock.ts";
import type { ReadingPractice } from "./reading-practice.ts";
import { useHoldToTranslate, usePageTurning } from "./story-gestures.ts";
import { alternatingMode, courseLanguageMode } from "./story-position.ts";
import "../../../lesson/slides/whole-picture.css";
import "./story-view.css";

const modes = [
  { name: "Bilingual Mode", flags: [flagEnglish, languageFlag] },
  { name: "Alternating Mode", flags: [flagEnglish, languageFlag] },
  { name: `${courseLanguage} Only`, flags: [languageFlag] },
];

/**
 * Lines with more characters get smaller letters, so that they fit on a small phone together with their
 * translation.
 */
const longLine = 110;

export function StoryView({ reading, story }: { reading: ReadingPractice; story: CurrentStory }) {
  const { step, isOver, hasNext } = story.position.value;
  const { foreign, english } = story.lines.value;
  const mode = story.mode.value;
  useAnnouncement(
    `${step} ${english} ${foreign}`,
    <>
      {english} <span lang={courseLanguageCode}>{foreign}</span>
    </>,
  );
  return (
    <main class="reader storyCont" {...usePageTurning(story)}>
      <img
        class="story-place"
        src={`/extra/story/storyB${story.entry.number}.jpg`}
        alt=""
        loading="lazy"
        draggable={false}
      />
      <div id="bigLeft" />
      <div id="bigRight" />
      <StoryPicture story={story} />
      <div id="storyText" key={`${step}${isOver}`} class={step === 1 || isOver ? "fades titles" : "fades"}>
        {english !== null && (
          <p id="storyEng">
            {mode === alternatingMode && <img id="engImg" class="langImg" src={flagEnglish} alt="" />}
            {english}
          </p>
        )}
        {foreign !== null && (
          <p id="storyFor" class={foreign.length > longLine ? "long" : ""} lang={courseLanguageCode}>
            {mode === alternatingMode && <img id="forImg" class="langImg" src={languageFlag} alt="" />}
            {foreign}
          </p>
        )}
        {!hasNext && <AfterStory reading={reading} />}
      </div>
      <Controls reading={reading} story={story} />
    </main>
  );
}

function StoryPicture({ story }: { story: CurrentStory }) {
  const { held } = story.lines.value;
  const hidesEnglish = story.mode.value === courseLanguageMode && !story.position.value.isOver;
  const picture = `/extra/story/story${story.entry.number}.png`;
  return (
    <figure
      id="storyPic"
      class={`whole-picture ${held === null ? "" : "pressed"}`}
      {...useHoldToTranslate(story)}
    >
      <img
        class="story-picture"
        src={picture}
        style={`--itself: url(${mediaAddress(picture)})`}
        alt=""
        draggable={false}
      />
      {held !== null && (
        <figcaption id="storyEng" class="altText">
          {held}
        </figcaption>
      )}
      {hidesEnglish && held === null && (
        <figcaption class="hold-hint">Hold the picture for the English</figcaption>
      )}
    </figure>
  );
}

function Controls({ reading, story }: { reading: ReadingPractice; story: CurrentStory }) {
  const { step, hasPrevious, hasNext } = story.position.value;
  return (
    <footer class="reader-controls">
      <div class="turning">
        <Control id="stoLeft" label="Back" icon="back" shows={hasPrevious} onClick={story.previous} />
        <span id="stoCounter">
          <b>{step}</b>/<b>{story.entry.steps}</b>
        </span>
        <Control id="stoRight" label="Next" icon="next" shows={hasNext} onClick={story.next} />
      </div>
      <Control
        id="stoStart"
        label="Back to the start"
        icon="repeat"
        shows={hasPrevious}
        onClick={story.start}
      />
      <ModeButton story={story} />
      <Time reading={reading} />
    </footer>
  );
}

function ModeButton({ story }: { story: CurrentStory }) {
  const mode = story.mode.value;
  const { name, flags } = modes[mode]!;
  return (
    <button id="stoMode" type="button" onClick={story.changeMode}>
      <span id="modeImg">
        {flags.map((flag, index) => (
          <img
            key={flag}
            class={mode === alternatingMode && index > 0 ? "mode-flag later" : "mode-flag"}
            src={flag}
            alt=""
          />
        ))}
      </span>
      <span id="modeText">{name}</span>
    </button>
  );
}

interface ControlProps {
  id: string;
  label: string;
  icon: IconName;
  shows: boolean;
  onClick(): void;
}

function Control({ id, label, icon, shows, onClick }: ControlProps) {
  return (
    <button id={id} type="button" class={shows ? "" : "gone"} aria-label={label} onClick={onClick}>
      <Icon name={icon} size={id === "stoStart" ? 20 : 30} />
    </button>
  );
}

function AfterStory({ reading }: { reading: ReadingPractice }) {
  const next = reading.nextStory();
  const waysOn = useRef<HTMLElement>(null);
  // The "Next" button disappears at the end. Puts the focus where the Tab key leads on.
  useLayoutEffect(() => {
    if (document.activeElement?.matches("#stoRight:focus-visible"))
      waysOn.current!.focus({ preventScroll: true });
  }, []);
  return (
    <section class="ways-on" ref={waysOn} tabIndex={-1} aria-label="After the story">
      {next && (
        <button id="nextStory" type="button" class="button" onClick={() => reading.openStory(next)}>
          <img class="next-thumb" src={`/extra/story/thumb${next.number}.jpg`} alt="" />
          <span>
            <small>Next story</small>
            {next.title}
          </span>
        </button>
      )}
      <button id="bigBack" type="button" class="quiet-button" onClick={() => reading.goBack()}>
        <Icon name="book" size={20} />
        All stories
      </button>
    </section>
  );
}

function Time({ reading }: { reading: ReadingPractice }) {
  const { totalSeconds, isIdle } = reading.clock;
  return (
    <span id="stoTimer" class={isIdle.value ? "resting" : ""} role="timer" aria-label="Reading time">
      {timeParts(totalSeconds.value).map(([id, part], index) => (
        <span key={id}>
          {index > 0 && ":"}
          <span id={id}>{part}</span>
        </span>
      ))}
    </span>
  );
}
