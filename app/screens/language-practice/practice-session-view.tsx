import { useEffect } from "preact/hooks";
import type { PlainSentence } from "../../../course/lesson-content.ts";
import type { CountedSkill } from "../../progress/language-practice-scores.ts";
import { Icon } from "../../ui/icon.tsx";
import { LoadError } from "../../ui/load-error.tsx";
import type { LanguagePracticeScreen } from "./language-practice-screen.ts";
import { ListeningView } from "./listening-view.tsx";
import type { PracticeSession } from "./practice-session.ts";
import { isSpeakingSkill } from "./skill-tiles.ts";
import { SpeakingView } from "./speaking-view.tsx";
import { WritingView } from "./writing-view.tsx";
import "./practice-session-view.css";

export interface TaskViewProps {
  practice: PracticeSession;
  sentence: PlainSentence;
  skill: CountedSkill;
  onHelp(): void;
}

/**
 * Sentences with more characters get a smaller picture on small phones. Word tiles and the text field take
 * more room than a voice recorder.
 */
const longSentence = { spoken: 56, ordered: 30, typed: 42 };
const longestSentences = 66;

export function PracticeSessionView({
  screen,
  practice,
}: {
  screen: LanguagePracticeScreen;
  practice: PracticeSession;
}) {
  const sentence = practice.sentence.value;
  if (practice.noSentenceReason.value === "out of reach")
    return (
      <LoadError onRetry={practice.next}>
        {screen.context.platform.device.isOnline()
          ? undefined
          : "There are no more sentences like these on this device. With a connection there may be others."}
      </LoadError>
    );
  if (practice.noSentenceReason.value) return <End screen={screen} />;
  if (!sentence) return <Searching />;
  const skill = screen.skill.value;
  const [TaskView, longest] = isSpeakingSkill(skill)
    ? [SpeakingView, longSentence.spoken]
    : skill === "3"
      ? [ListeningView, longSentence.ordered]
      : [WritingView, longSentence.typed];
  const { length } = sentence.foreign;
  const size = length > longestSentences ? "long longest" : length > longest ? "long" : "";
  return (
    <main class={`practice fades ${size}`} key={sentence.fast}>
      <div class="practice-picture">
        <SentencePicture sentence={sentence} isTranslated={skill !== "4"} />
        {practice.counter && <Meters practice={practice} />}
        {screen.conversation && <LineCount screen={screen} />}
      </div>
      <TaskView
        practice={practice}
        sentence={sentence}
        skill={skill}
        onHelp={() => screen.togglePanel("help")}
      />
    </main>
  );
}

function SentencePicture({ sentence, isTranslated }: { sentence: PlainSentence; isTranslated: boolean }) {
  return (
    <figure id="bigPic" class={sentence.speaker ? "extraPic spoken" : "extraPic"}>
      <img
        src={sentence.picture}
        alt=""
        onError={({ currentTarget }) => {
          currentTarget.hidden = true;
        }}
      />
      {sentence.speaker && <img id="person1" src={sentence.speaker} alt="" />}
      {isTranslated && <figcaption id="handWrite">{sentence.english}</figcaption>}
    </figure>
  );
}

const fullMeter = 36;
/**
 * Speaking gets one mark per 10 sentences, because mistakes never reset its count. Other exercises get one
 * per right answer.
 */
const sentencesPerMark = 10;

function Meters({ practice }: { practice: PracticeSession }) {
  const { isSpeaking } = practice;
  const streak = practice.streak.value;
  const marks = isSpeaking ? Math.round(streak / sentencesPerMark) : streak;
  return (
    <div class="meters">
      <span id="scoreMeter" class="meter" style={`--filled: ${Math.min(marks, fullMeter) / fullMeter}`}>
        <Icon name={isSpeaking ? "microphone" : "flame"} size={20} />
        {isSpeaking ? "Practiced" : "Streak"} <b id="scoreNum1">{streak}</b>
      </span>
      {!isSpeaking && (
        <span id="scoreMeter3">
          Best <b id="scoreNum2">{practice.best.value}</b>
        </span>
      )}
    </div>
  );
}

function LineCount({ screen }: { screen: LanguagePracticeScreen }) {
  const position = screen.conversation?.position.value;
  if (!position) return null;
  return (
    <div id="stamp" class="meters">
      <span id="convoScore">
        <b>{position.line}</b> of <b>{position.lines}</b>
      </span>
      <button type="button" id="restartBonus" onClick={screen.restartConversation}>
        <Icon name="repeat" size={18} />
        From the beginning
      </button>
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

function End({ screen }: { screen: LanguagePracticeScreen }) {
  const isOfCards = screen.usesCards.value;
  const { conversation } = screen;
  const isHeard = conversation?.position.value;
  useEffect(() => document.getElementById("wb2")?.focus(), []);
  return (
    <main id="bonusEnd" class="practice-note">
      <Icon name={isOfCards ? "cards" : "flag"} size={56} />
      <h2 class="sentence-case">
        {isHeard ? "END OF CONVERSATION" : isOfCards ? "END OF FLASH CARDS" : "End of Session"}
      </h2>
      {isOfCards && (
        <p>
          Please load more Flash Cards from the lessons.
          <br />
          (Only sentences are used in these exercises)
        </p>
      )}
      {conversation && (
        <button id="wb1" type="button" class="quiet-button" onClick={() => screen.togglePanel("menu")}>
          CONTINUE
        </button>
      )}
      <button id="wb2" type="button" class="button" onClick={screen.restart}>
        {isOfCards || conversation ? "PRACTICE SKILLS AGAIN" : "Restart Lesson"}
      </button>
    </main>
  );
}
