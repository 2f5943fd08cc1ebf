import { isInOfflineMode } from "../account/sync/offline-state.ts";
import { buildFeatures } from "../config.ts";
import { BackAndHomeButtons } from "../ui/back-and-home-buttons.tsx";
import { ComputerControls } from "../ui/computer-controls.tsx";
import { IconButton } from "../ui/icon-button.tsx";
import { KnowledgeStars } from "../ui/knowledge-stars.tsx";
import { lazyParts } from "./lazy-parts-loader.ts";
import type { LessonPageState } from "./lesson-page-state.ts";
import { LessonTitle } from "./lesson-title.tsx";
import "./top-bar.css";

const smallSide = 500;
const hidesTitle = () => buildFeatures.hidesTitleWhenSmall && Math.min(innerWidth, innerHeight) < smallSide;

export function TopBar({ page }: { page: LessonPageState }) {
  const { lesson, panels } = page;
  const view = page.view.value;
  const lazy = lazyParts.value;
  const Banner = view === "exercises" && page.exercises.value?.Banner;
  return (
    <header class="menuBar">
      {(view === "lesson" || view === "exercises") && (
        <h1 class="unseen">
          <LessonTitle text={page.title} />
        </h1>
      )}
      <BackAndHomeButtons onBack={page.goBack} onHome={page.navigation.openHome} />
      {Banner && <Banner />}
      {view === "cover" && (
        <button
          type="button"
          class="cover-stars"
          title="Choose Knowledge Level"
          onClick={page.openKnowledgePanel}
        >
          <KnowledgeStars level={page.settings.knowledgeLevel.value} size={22} />
        </button>
      )}
      {/* Tells the learner that there is no sound. On the smallest phones this notice replaces the title. */}
      {lazy && view !== "exercises" && view !== "cover" && (
        <lazy.NoSoundNotice speech={page.platform.sound.speech} />
      )}
      {!Banner && view !== "cover" && (
        <button
          type="button"
          class="bar-title menuTitleContainer lessonTitle"
          title="Restart lesson"
          hidden={hidesTitle()}
          disabled={lesson.lessonNumber === 0 || lesson.exercisesOnly}
          onClick={page.startLesson}
        >
          <LessonTitle text={page.title} />
        </button>
      )}
      {view === "lesson" && lesson.BarNote && <lesson.BarNote page={page} />}
      {view !== "exercises" && !isInOfflineMode(page.platform) && (
        <IconButton
          icon="translate"
          id="dictBtn"
          class="smallIcon"
          label="Load translator"
          aria-pressed={panels.openPanel.value === "dictionary"}
          onClick={page.panels.toggleDictionary}
        />
      )}
      {/* The settings are hidden during exercises, because most of them have no effect there. */}
      {view !== "exercises" && (
        <IconButton
          icon="settings"
          id="optionBtn"
          class="smallIcon"
          label="Settings menu"
          onClick={page.panels.toggleSettings}
        />
      )}
      <IconButton
        icon="menu"
        id="menuBtn"
        class="smallIcon"
        label="Navigation menu"
        onClick={page.panels.toggleMenu}
      />
      <ComputerControls platform={page.platform} />
    </header>
  );
}
