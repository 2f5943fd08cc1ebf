import { Background } from "../ui/background.tsx";
import { LoadLogo } from "../ui/loading.tsx";
import { OrientationMessage } from "../ui/orientation-message.tsx";
import { thingsOver } from "../ui/over.tsx";
import { useCovered } from "./covered.ts";
import { EndScreen } from "./end-screen.tsx";
import type { LessonScreen } from "./page.ts";
import { OpenPanels } from "./panels.tsx";
import { StartCover } from "./start-cover.tsx";
import { TipSlides } from "./tip-slides.tsx";
import { TopBar } from "./top-bar.tsx";
import { Transport } from "./transport.tsx";
import "./lesson-screen.css";

export function LessonScreenView({ page }: { page: LessonScreen }) {
  const { player } = page;
  const view = page.view.value;
  const exercises = page.exercises.value;
  useCovered(page, thingsOver.value > 0);
  return (
    <div class="lesson-screen" style={{ "--accent": player.accent }}>
      {/* A combined practice has no picture of its own. */}
      {player.lessonNumber > 0 && (
        <Background
          picture={`/${player.module}/${player.lessonNumber}/images/background.png`}
          scope={page.scope}
        />
      )}
      <TopBar page={page} />
      {view === "cover" && <StartCover page={page} />}
      {view === "slides" && <TipSlides page={page} />}
      {view === "lesson" && (
        <>
          <main class="tavloContent">
            <player.LessonView page={page} />
          </main>
          <Transport page={page} />
        </>
      )}
      {view === "end" && <EndScreen page={page} />}
      {view === "exercises" && (exercises ? <exercises.ExerciseView /> : <ExercisesLoad />)}
      <OpenPanels page={page} />
      <OrientationMessage />
      {page.waysOut.isLeaving.value && <LoadLogo />}
    </div>
  );
}

/** A slow connection needs a moment for them. The way back stays open. */
function ExercisesLoad() {
  return (
    <p class="exercises-load" role="status" aria-label="Loading">
      <span class="loader" />
    </p>
  );
}
