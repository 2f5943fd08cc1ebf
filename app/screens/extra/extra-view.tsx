import { DictionaryFrame } from "../../ui/dictionary-frame.tsx";
import { Icon } from "../../ui/icon.tsx";
import { Panel } from "../../ui/panel.tsx";
import { TileButton } from "../../ui/tile.tsx";
import { SideFrame } from "../side-frame.tsx";
import { accentOf, activityTiles } from "./activities.ts";
import type { ExtraScreen } from "./extra-screen.ts";
import { Lengths } from "./lengths.tsx";
import { PracticeView } from "./practice-view.tsx";
import "./extra-view.css";

export function ExtraView({ screen }: { screen: ExtraScreen }) {
  const { side, stage, panel, practice } = screen;
  return (
    <SideFrame
      side={side}
      title="Extra Language Practice"
      onTitle={screen.showActivities}
      onBack={screen.backAction}
      accent={stage.value === "activities" ? "--extra" : accentOf[screen.activity.value]}
      buttons={<BarButtons screen={screen} />}
    >
      {stage.value === "activities" && <Activities screen={screen} />}
      {stage.value === "lengths" && (
        <main id="choice2" class="extra-choice">
          <h2>Choose sentence length</h2>
          <Lengths screen={screen} />
          {screen.activity.value === "3" && <ListeningHint />}
        </main>
      )}
      {practice.value && <PracticeView screen={screen} practice={practice.value} />}
      {panel.value === "lengths" && (
        <Panel id="choice2b" title="Choose sentence length" onClose={screen.closePanel}>
          <Lengths screen={screen} />
        </Panel>
      )}
      {panel.value === "dictionary" && <DictionaryFrame onClose={screen.closePanel} />}
    </SideFrame>
  );
}

function BarButtons({ screen }: { screen: ExtraScreen }) {
  return (
    <>
      {screen.stage.value === "practice" && (
        <button
          type="button"
          id="lengthBtn"
          class="icon-button"
          aria-label="Sentence length"
          onClick={() => screen.togglePanel("lengths")}
        >
          <Icon name="settings" />
        </button>
      )}
      <button
        type="button"
        id="dictBtn"
        class="icon-button"
        aria-label="Translator"
        onClick={() => screen.togglePanel("dictionary")}
      >
        <Icon name="search" />
      </button>
    </>
  );
}

function Activities({ screen }: { screen: ExtraScreen }) {
  return (
    <main id="choice1" class="extra-choice">
      <h2>Practice Your Language Skills</h2>
      <div class="tiles">
        {activityTiles.map((tile) => (
          <TileButton key={tile.id} tile={tile} onClick={() => tile.open(screen)} />
        ))}
      </div>
    </main>
  );
}

function ListeningHint() {
  return (
    <p id="lisNote">
      HINT: For more listening practice, check out our AUDIO course in the conversation lessons. Choose any
      conversation lesson, and press <strong>AUDIO ONLY</strong>.
    </p>
  );
}
