import { Icon } from "../../ui/icon.tsx";
import { Picture } from "../../ui/picture.tsx";
import { SecondaryScreenFrame } from "../secondary-screen-frame.tsx";
import type { AudioCourse } from "./audio-course.ts";
import { optionNames } from "./audio-options.ts";
import { OptionRow } from "./option-row.tsx";
import { PlayingView } from "./playing-view.tsx";

import "./audio-view.css";

export function AudioView({ course }: { course: AudioCourse }) {
  const number = course.conversationNumber.value;
  return (
    <SecondaryScreenFrame
      base={course.base}
      title={`Tavlo Audio: ${course.titleOf(number)}`}
      onBack={course.backToLesson}
      accent="--convo"
    >
      <main class="audio">
        <img key={number} id="background" src={`/convo/${number}/images/background.png`} alt="" />
        {course.isPlaying.value ? <PlayingView course={course} /> : <SoundOptions course={course} />}
      </main>
    </SecondaryScreenFrame>
  );
}

function SoundOptions({ course }: { course: AudioCourse }) {
  const number = course.conversationNumber.value;
  const { previous, next } = course.neighbors.value;
  const tile = (number: number) => ({ number, title: course.titleOf(number) });
  return (
    <div class="soundOptions">
      <section class="card">
        <h2>Audio: {course.titleOf(number)}</h2>
        <p>Just listen. You don't need the screen.</p>
        {optionNames.map((name) => (
          <OptionRow key={name} name={name} course={course} />
        ))}
        <StartButton course={course} />
      </section>
      <nav class="navigation" aria-label="Conversations">
        <ConversationTile
          id="navig1"
          label="Previous"
          {...tile(previous)}
          onClick={course.previousConversation}
        />
        <ConversationTile id="navig2" label="Current" {...tile(number)} />
        <ConversationTile id="navig3" label="Next" {...tile(next)} onClick={course.nextConversation} />
      </nav>
    </div>
  );
}

const stopTexts = {
  offline:
    "There is no connection, and what comes next isn't on this device. Conversations that you have heard here play without one.",
  "not loaded":
    "What comes next can't be loaded just now. Please try again in a moment, or choose another conversation.",
};

function StartButton({ course }: { course: AudioCourse }) {
  if (course.isMissing.value) {
    return (
      <>
        <p role="alert">The recordings can't be reached. Please check your connection.</p>
        <button type="button" class="button" onClick={course.load}>
          <Icon name="repeat" />
          Try again
        </button>
      </>
    );
  }
  return (
    <>
      {course.stopReason.value && <p role="alert">{stopTexts[course.stopReason.value]}</p>}
      <button
        type="button"
        id="beginBtn"
        class="button"
        disabled={!course.lines.value}
        onClick={course.startAudio}
      >
        <Icon name="headphones" />
        Start listening
      </button>
    </>
  );
}

interface ConversationTileProps {
  id: string;
  label: string;
  number: number;
  title: string;
  onClick?(): void;
}

function ConversationTile({ id, label, number, title, onClick }: ConversationTileProps) {
  return (
    <button type="button" id={id} class="navig" disabled={!onClick} onClick={onClick}>
      <Picture key={number} path={`screens/convo${number}.jpg`} placeholder="headphones" />
      <small>{label}</small>
      <strong>{title}</strong>
    </button>
  );
}
