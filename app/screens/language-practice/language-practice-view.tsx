import { NavigationMenu } from "../../lesson/navigation-menu.tsx";
import { menuEntries } from "../../lesson/navigation-menu-entries.ts";
import type { CountedSkill } from "../../progress/language-practice-scores.ts";
import { lastMenu } from "../../progress/last-menu.ts";
import { DictionaryFrame } from "../../ui/dictionary-frame.tsx";
import type { IconName } from "../../ui/icon.tsx";
import { IconButton } from "../../ui/icon-button.tsx";
import { LoadError } from "../../ui/load-error.tsx";
import { ModalPanel } from "../../ui/modal-panel.tsx";
import { TileButton } from "../../ui/tile.tsx";
import { SecondaryScreenLayout } from "../secondary-screen-layout.tsx";
import type { ConversationLines } from "./conversation-lines.ts";
import type { LanguagePracticeScreen, PanelName } from "./language-practice-screen.ts";
import { PracticeSessionView } from "./practice-session-view.tsx";
import { StoryList } from "./reading/story-list.tsx";
import { StoryView } from "./reading/story-view.tsx";
import { SentenceLengthButtons } from "./sentence-length-buttons.tsx";
import {
  conversationSkillTiles,
  type SkillTileDefinition,
  skillColors,
  skillTiles,
  speakingLevelTiles,
  storyLevelTiles,
} from "./skill-tiles.ts";
import { WritingInstructions } from "./writing-instructions.tsx";
import "./language-practice-view.css";

const backgrounds: Record<CountedSkill, string> = {
  "1.1": "1a",
  "1.2": "1b",
  "1.3": "1c",
  3: "3",
  4: "4",
};

function backgroundOf({ skill, conversation }: LanguagePracticeScreen, isChosen: boolean): string {
  if (conversation) return `/convo/${conversation.number}/images/background.png`;
  return `/extra/images/background${isChosen ? backgrounds[skill.value] : "0"}.jpg`;
}

const shortened = (title = "") =>
  innerWidth < 550 && title.length > 41 ? `${title.slice(0, 36)}...` : title;

export function LanguagePracticeView({ screen }: { screen: LanguagePracticeScreen }) {
  const { context, panel, practice, conversation, closePanel } = screen;
  const stage = screen.stage.value;
  const isChosen = stage === "lengths" || stage === "practice";
  return (
    <SecondaryScreenLayout
      context={context}
      title={shortened(conversation?.title.value) || "Extra Language Practice"}
      onTitle={screen.tapTitle}
      onBack={screen.goBack}
      accent={stage === "reading" ? "--block" : isChosen ? skillColors[screen.skill.value] : "--extra"}
      background={backgroundOf(screen, isChosen)}
      buttons={<BarButtons screen={screen} />}
    >
      {stage === "skills" && (
        <Choice
          id="choice1"
          title={conversation ? "Select Conversation Extra Practice Type" : "Practice Your Language Skills"}
          tiles={conversation ? conversationSkillTiles : skillTiles}
          screen={screen}
        />
      )}
      {stage === "levels" && (
        <Choice
          id="choice3"
          title="Choose your difficulty level"
          tiles={speakingLevelTiles}
          screen={screen}
        />
      )}
      {stage === "lengths" && (
        <main id="choice2" class="extra-choice fades">
          <header>
            <h2 class="sentence-case">CHOOSE SENTENCE LENGTH</h2>
            <IconButton icon="close" id="x2Btn" label="Close" onClick={screen.showSkills} />
          </header>
          <SentenceLengthButtons screen={screen} />
          {screen.skill.value === "3" && <ListeningHint />}
        </main>
      )}
      {stage === "resuming" && (
        <main id="loadLogo2" class="practice-note">
          <p role="status">HERE'S WHERE YOU LEFT OFF ON THIS DEVICE...</p>
        </main>
      )}
      {stage === "practice" && practice.value && (
        <PracticeSessionView screen={screen} practice={practice.value} />
      )}
      {stage === "reading" && <ReadingView screen={screen} />}
      {panel.value === "lengths" && (
        <ModalPanel
          id="choice2b"
          title="CHOOSE SENTENCE LENGTH"
          onClose={closePanel}
          closeButton={{ id: "x2bBtn" }}
        >
          <SentenceLengthButtons screen={screen} idSuffix="2" />
        </ModalPanel>
      )}
      {panel.value === "help" && <WritingInstructions onClose={closePanel} />}
      {panel.value === "dictionary" && <DictionaryFrame onClose={closePanel} />}
      {panel.value === "menu" && conversation && <Menu screen={screen} conversation={conversation} />}
    </SecondaryScreenLayout>
  );
}

function BarButtons({ screen }: { screen: LanguagePracticeScreen }) {
  const { conversation, stage } = screen;
  return (
    <>
      {stage.value === "practice" && !conversation && (
        <BarButton id="lengthBtn" label="Sentence length" icon="lengths" panel="lengths" screen={screen} />
      )}
      <BarButton id="dictBtn" label="Load translator" icon="translate" panel="dictionary" screen={screen} />
      {conversation && <BarButton id="menuBtn" label="Menu" icon="menu" panel="menu" screen={screen} />}
    </>
  );
}

interface BarButtonProps {
  id: string;
  label: string;
  icon: IconName;
  panel: PanelName;
  screen: LanguagePracticeScreen;
}

function BarButton({ id, label, icon, panel, screen }: BarButtonProps) {
  return (
    <IconButton
      icon={icon}
      id={id}
      label={label}
      aria-pressed={screen.panel.value === panel}
      onClick={() => screen.togglePanel(panel)}
    />
  );
}

const maxInRow = 4;

interface ChoiceProps {
  id: string;
  title: string;
  tiles: readonly SkillTileDefinition[];
  screen: LanguagePracticeScreen;
}

function Choice({ id, title, tiles, screen }: ChoiceProps) {
  return (
    <main id={id} class="extra-choice fades">
      <h2 class="sentence-case">{title}</h2>
      <div class="tiles" style={`--tiles-across: ${tiles.length > maxInRow ? 3 : tiles.length}`}>
        {tiles.map((tile) => (
          <TileButton key={tile.id} tile={tile} onClick={() => tile.open(screen)} />
        ))}
      </div>
    </main>
  );
}

function ReadingView({ screen }: { screen: LanguagePracticeScreen }) {
  const { reading } = screen;
  const isOnline = screen.context.platform.device.isOnline();
  const level = reading.level.value;
  if (!level)
    return (
      <Choice id="storyDiff" title="Choose your difficulty level" tiles={storyLevelTiles} screen={screen} />
    );
  if (reading.retry.value)
    return (
      <LoadError onRetry={reading.retry.value}>
        {isOnline ? undefined : "This isn't on your device yet. Open it once with a connection."}
      </LoadError>
    );
  const story = reading.currentStory.value;
  return story ? (
    <StoryView reading={reading} story={story} />
  ) : (
    <StoryList reading={reading} level={level} />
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

function Menu({ screen, conversation }: { screen: LanguagePracticeScreen; conversation: ConversationLines }) {
  const { context } = screen;
  const described = { module: "convo", lessonNumber: conversation.number } as const;
  return (
    <div style={`--accent: ${conversation.accent.value}`}>
      <NavigationMenu
        entries={{
          ...menuEntries(described, lastMenu(context.platform)),
          exercises: { label: "Practice & Exercises", disabled: false },
        }}
        actions={{
          restart: screen.openLesson,
          previous: screen.previousLesson,
          next: screen.nextLesson,
          exercises: screen.openExercises,
          module: screen.openLessonMenu,
          home: context.openHome,
        }}
        onClose={screen.closePanel}
      />
    </div>
  );
}
