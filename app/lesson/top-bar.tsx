import { isOfflineSession } from "../account/offline-use.ts";
import { abilities } from "../config.ts";
import { DesktopBar } from "../ui/desktop-bar.tsx";
import { Icon } from "../ui/icon.tsx";
import { WaysBack } from "../ui/menu-bar.tsx";
import { Stars } from "../ui/stars.tsx";
import { LessonTitle } from "./lesson-title.tsx";
import type { LessonScreen } from "./page.ts";
import "./top-bar.css";

const smallSide = 500;
const hidesTitle = () => abilities.hidesTitleWhenSmall && Math.min(innerWidth, innerHeight) < smallSide;

export function TopBar({ page }: { page: LessonScreen }) {
  const { player, over } = page;
  const view = page.view.value;
  const Banner = view === "exercises" && page.exercises.value?.Banner;
  return (
    <header class="menuBar">
      <WaysBack onBack={page.backAction} onHome={page.waysOut.homeMenu} />
      {Banner && <Banner />}
      {view === "cover" && (
        <button
          type="button"
          class="cover-stars"
          aria-label="Choose Knowledge Level"
          title="Choose Knowledge Level"
          onClick={page.chooseStars}
        >
          <Stars level={page.settings.knowledge.value} size={22} />
        </button>
      )}
      {!Banner && view !== "cover" && (
        <button
          type="button"
          class="menuTitleContainer"
          title="Restart lesson"
          hidden={hidesTitle()}
          disabled={player.lessonNumber === 0 || player.exercisesOnly}
          onClick={page.startLesson}
        >
          <LessonTitle text={page.title} />
        </button>
      )}
      {view === "lesson" && player.BarNote && <player.BarNote page={page} />}
      {view !== "exercises" && !isOfflineSession(page.platform) && (
        <button
          type="button"
          id="dictBtn"
          class="icon-button"
          aria-label="Load translator"
          aria-pressed={over.panel.value === "dictionary"}
          onClick={page.over.toggleDictionary}
        >
          <Icon name="translate" />
        </button>
      )}
      {/* In an exercise the time runs on. */}
      {view !== "exercises" && (
        <button
          type="button"
          id="optionBtn"
          class="icon-button"
          aria-label="Settings menu"
          onClick={page.over.toggleOptions}
        >
          <Icon name="settings" />
        </button>
      )}
      <button
        type="button"
        id="menuBtn"
        class="icon-button"
        aria-label="Navigation menu"
        onClick={page.over.toggleMenu}
      >
        <Icon name="menu" />
      </button>
      <DesktopBar platform={page.platform} />
    </header>
  );
}
