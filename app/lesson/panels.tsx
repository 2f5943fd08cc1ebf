import { lastMenu } from "../progress/last-menu.ts";
import { DictionaryFrame } from "../ui/dictionary-frame.tsx";
import { Icon } from "../ui/icon.tsx";
import { KnowledgeStars } from "../ui/knowledge-stars.tsx";
import { ModalPanel } from "../ui/modal-panel.tsx";
import type { LessonPageState } from "./lesson-page-state.ts";
import { NavigationMenu } from "./navigation-menu.tsx";
import { type MenuEntryName, menuEntries } from "./navigation-menu-entries.ts";
import { SettingsForm, SettingsTitle } from "./settings-form.tsx";
import "./panels.css";

type PanelProps = { page: LessonPageState };

export function VisiblePanels({ page }: PanelProps) {
  const panel = page.panels.openPanel.value;
  return (
    <>
      {panel === "pause" && <PausePanel page={page} />}
      {panel === "menu" && <LessonMenu page={page} />}
      {panel === "settings" && <SettingsPanel page={page} />}
      {panel === "dictionary" && (
        <DictionaryFrame onClose={page.panels.close} dictionaryQuery={page.panels.dictionaryQuery.value} />
      )}
      {page.panels.isKnowledgePanelOpen.value && <KnowledgePanel page={page} />}
    </>
  );
}

function PausePanel({ page }: PanelProps) {
  return (
    <button type="button" id="pauseWrap" aria-label="Go on" onClick={page.togglePause}>
      <span class="pause-sign">
        <Icon name="play" size={44} />
      </span>
    </button>
  );
}

function LessonMenu({ page }: PanelProps) {
  const actions: Record<MenuEntryName, () => void> = {
    restart: page.restartLesson,
    previous: page.navigation.previousLesson,
    next: page.navigation.nextLesson,
    exercises: () => page.openExercises(),
    module: page.navigation.openLastMenu,
    home: page.navigation.openHome,
  };
  const menu = lastMenu(page.platform);
  const entries = menuEntries(page.lesson, menu);
  const wayBack = menu === null || menu === "home" ? "home" : "module";
  if (page.view.value !== "lesson") {
    const { recommendedNext } = page;
    // Recommends the way back if the recommended entry is disabled. For example, a combined practice has no next
    // lesson.
    entries[entries[recommendedNext].disabled ? wayBack : recommendedNext].isRecommended = true;
  }
  return (
    <NavigationMenu entries={entries} actions={actions} onClose={page.panels.toggleMenu}>
      <LessonKnowledgeLevelButton page={page} />
    </NavigationMenu>
  );
}

function SettingsPanel({ page }: PanelProps) {
  const { module, teachesEndings } = page.lesson;
  return (
    <ModalPanel
      id="optionWrap"
      title={
        <span id="foreignText2">
          <SettingsTitle module={module} />
        </span>
      }
      onClose={page.panels.toggleSettings}
    >
      <SettingsForm
        settings={page.moduleSettings.value}
        change={(name, value) => page.changeSetting(name, value as never)}
        // Lessons on verb endings have one recording per sentence, and always show both languages.
        without={teachesEndings ? ["playback", "text"] : []}
      />
      {teachesEndings && (
        <p>Note: Playback speed and Subtitle options are not available for the verb endings lessons.</p>
      )}
    </ModalPanel>
  );
}

const levels = [
  ["LOW", "I'm confused."],
  ["AVERAGE", "I need to revise."],
  ["GOOD", "Pretty good so far."],
  ["EXCELLENT", "Everything is clear!"],
] as const;

export function LessonKnowledgeLevelButton({ page }: PanelProps) {
  const level = page.settings.knowledgeLevel.value;
  return (
    <button type="button" class="knowledgeBox" onClick={page.openKnowledgePanel}>
      <span>
        <b class="starTitle">
          {level ? `Knowledge Level: ${levels[level - 1]![0]}` : "Choose Knowledge Level"}
        </b>
        <small>Change Knowledge Level?</small>
      </span>
      <KnowledgeStars level={level} size={22} />
    </button>
  );
}

function KnowledgePanel({ page }: PanelProps) {
  const close = () => {
    page.panels.isKnowledgePanelOpen.value = false;
  };
  return (
    <ModalPanel id="starWrap" title="CHOOSE YOUR LEVEL" onClose={close}>
      {levels.map(([name, description], index) => (
        <button
          type="button"
          key={name}
          id={`star${index + 1}`}
          class="starSelect"
          onClick={() => {
            page.playSoundEffect("shimmer");
            page.settings.setKnowledgeLevel(index + 1);
            close();
          }}
        >
          <KnowledgeStars level={index + 1} size={22} />
          <span>
            <b>{name}</b>
            <small>{description}</small>
          </span>
        </button>
      ))}
    </ModalPanel>
  );
}
