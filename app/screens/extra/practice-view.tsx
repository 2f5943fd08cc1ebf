import { useEffect } from "preact/hooks";
import { Icon } from "../../ui/icon.tsx";
import type { ExtraScreen } from "./extra-screen.ts";
import { ListeningPanel } from "./listening-panel.tsx";
import type { Practice } from "./practice.ts";
import type { Sentence } from "./sentences.ts";
import { WritingPanel } from "./writing-panel.tsx";
import "./practice-view.css";

/** The sentence's picture beside what is done with it. */
export function PracticeView({ screen, practice }: { screen: ExtraScreen; practice: Practice }) {
  const sentence = practice.sentence.value;
  if (practice.isOver.value) return <End screen={screen} />;
  if (!sentence) return <Searching />;
  const activity = screen.activity.value;
  const ActivityPanel = activity === "4" ? WritingPanel : ListeningPanel;
  return (
    <main class="practice" key={sentence.key}>
      <div class="practice-picture">
        <SentencePicture sentence={sentence} isTranslated={activity !== "4"} />
        {practice.counter && <Meters practice={practice} />}
      </div>
      <ActivityPanel practice={practice} sentence={sentence} />
    </main>
  );
}

function SentencePicture({ sentence, isTranslated }: { sentence: Sentence; isTranslated: boolean }) {
  return (
    <figure class={sentence.speaker ? "extraPic spoken" : "extraPic"}>
      <img src={sentence.picture} alt="" />
      {sentence.speaker && <img id="person1" src={sentence.speaker} alt="" />}
      {isTranslated && <figcaption id="handWrite">{sentence.english}</figcaption>}
    </figure>
  );
}

const fullMeter = 36;

function Meters({ practice }: { practice: Practice }) {
  const streak = practice.streak.value;
  return (
    <div class="meters">
      <span class="meter" style={`--filled: ${Math.min(streak, fullMeter) / fullMeter}`}>
        <Icon name="flame" size={20} />
        Streak <b id="scoreNum1">{streak}</b>
      </span>
      <span>
        Best <b id="scoreNum2">{practice.best.value}</b>
      </span>
    </div>
  );
}

function Searching() {
  return (
    <main class="practice-note" aria-busy="true">
      <span class="loader" role="img" aria-label="Looking for a sentence" />
    </main>
  );
}

/** There are no more sentences: all were practised, or none can be had. */
function End({ screen }: { screen: ExtraScreen }) {
  const isOfCards = screen.ofCards.value;
  useEffect(() => document.getElementById("wb2")?.focus(), []);
  return (
    <main id="bonusEnd" class="practice-note">
      <Icon name={isOfCards ? "cards" : "flag"} size={56} />
      <h2>{isOfCards ? "END OF FLASH CARDS" : "End of Session"}</h2>
      {isOfCards ? (
        <p>
          Please load more Flash Cards from the lessons.
          <br />
          (Only sentences are used in these exercises)
        </p>
      ) : (
        <p>There are no other sentences of this length on this device now.</p>
      )}
      <button id="wb2" type="button" class="button" onClick={screen.startAgain}>
        PRACTICE SKILLS AGAIN
      </button>
    </main>
  );
}
