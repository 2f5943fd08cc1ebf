import { buildFeatures } from "../../config.ts";
import { Icon } from "../../ui/icon.tsx";
import { PictureWithPlaceholder } from "../../ui/picture-with-placeholder.tsx";
import { SecondaryScreenLayout } from "../secondary-screen-layout.tsx";
import { audioOptionNames } from "./audio-options.ts";
import type { AudioScreen } from "./audio-screen.ts";
import { OptionRow } from "./option-row.tsx";
import { PlayingView } from "./playing-view.tsx";

import "./audio-view.css";

export function AudioView({ screen }: { screen: AudioScreen }) {
  const number = screen.conversationNumber.value;
  return (
    <SecondaryScreenLayout
      context={screen.context}
      title={`TAVLO Audio: ${screen.titleOf(number)}`}
      backLabel={screen.context.platform.navigation.parameters.convo && "Back to lesson"}
      onBack={screen.backToLesson}
      accent="--convo"
    >
      <main class="audio">
        <img key={number} id="background" src={`/convo/${number}/images/background.png`} alt="" />
        {screen.isPlaying.value ? <PlayingView screen={screen} /> : <SoundOptions screen={screen} />}
      </main>
    </SecondaryScreenLayout>
  );
}

function SoundOptions({ screen }: { screen: AudioScreen }) {
  const number = screen.conversationNumber.value;
  const { previous, next } = screen.adjacentConversations.value;
  const tile = (number: number) => ({ number, title: screen.titleOf(number) });
  return (
    <div class="soundOptions">
      <section class="card">
        <h2>Audio: {screen.titleOf(number)}</h2>
        <p>Just listen. You don't need the screen.</p>
        {audioOptionNames.map((name) => (
          <OptionRow key={name} name={name} screen={screen} />
        ))}
        <StartButton screen={screen} />
      </section>
      <nav class="navigation" aria-label="Conversations">
        <ConversationTile
          id="navig1"
          label="Previous"
          {...tile(previous)}
          onClick={screen.previousConversation}
        />
        <ConversationTile id="navig2" label="Current" {...tile(number)} />
        <ConversationTile id="navig3" label="Next" {...tile(next)} onClick={screen.nextConversation} />
      </nav>
    </div>
  );
}

const stopTexts = {
  offline: `There is no connection, and what comes next isn't on this device. Conversations that you have ${buildFeatures.canDownloadLessons ? "downloaded" : "heard here"} also play offline.`,
  "not loaded":
    "What comes next can't be loaded just now. Please try again in a moment, or choose another conversation.",
};

function StartButton({ screen }: { screen: AudioScreen }) {
  if (screen.isMissing.value) {
    return (
      <>
        <p role="alert">The recordings can't be reached. Please check your connection.</p>
        <button type="button" class="button" onClick={screen.load}>
          <Icon name="repeat" />
          Try again
        </button>
      </>
    );
  }
  return (
    <>
      {screen.stopReason.value && <p role="alert">{stopTexts[screen.stopReason.value]}</p>}
      <button
        type="button"
        id="beginBtn"
        class="button"
        disabled={!screen.lines.value}
        onClick={screen.startAudio}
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
      <PictureWithPlaceholder key={number} path={`screens/convo${number}.jpg`} placeholder="headphones" />
      <small>{label}</small>
      <strong>{title}</strong>
    </button>
  );
}
