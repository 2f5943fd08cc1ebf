import { useEffect, useLayoutEffect } from "preact/hooks";
import { Background } from "../ui/background.tsx";
import { connectionAdvice, LoadError } from "../ui/load-error.tsx";
import { LoadingNotice } from "../ui/loading-notice.tsx";
import { ModalPanel } from "../ui/modal-panel.tsx";
import { pausingOverlayCount, usePauseLessonWhile } from "../ui/overlay.tsx";
import { lazyParts, lazyPartsFailed, loadLazyParts } from "./lazy-parts-loader.ts";
import type { LessonPageState } from "./lesson-page-state.ts";
import { PlaybackControls } from "./slides/playback-controls.tsx";
import { StartCover } from "./start/start-cover.tsx";
import { TopBar } from "./top-bar.tsx";
import "./lesson-page-view.css";

export function LessonPageView({ page }: { page: LessonPageState }) {
  const { lesson } = page;
  const view = page.view.value;
  const exercises = page.exercises.value;
  const lazy = lazyParts.value;
  // Usually the learner's first touch loads the lazy parts, but these views can open without a touch.
  const needsLazyParts = view === "tips" || view === "end" || page.panels.openPanel.value !== "none";
  useEffect(() => {
    if (needsLazyParts) loadLazyParts();
  }, [needsLazyParts]);
  // The loading notice pauses the lesson, too. On a slow connection, the next page takes seconds to load.
  const hasOverlay = pausingOverlayCount.value > 0 || page.navigation.isLeaving.value;
  useLayoutEffect(() => (hasOverlay ? page.panels.addOverlay() : undefined), [page, hasOverlay]);
  return (
    <div class="lesson-page" style={{ "--accent": lesson.accentColor }}>
      {/* A combined practice (lesson 0) has no background picture. */}
      {lesson.lessonNumber > 0 && (
        <Background
          picture={`/${lesson.module}/${lesson.lessonNumber}/images/background.png`}
          scope={page.scope}
        />
      )}
      <TopBar page={page} />
      {view === "cover" && <StartCover page={page} />}
      {view === "tips" && (lazy ? <lazy.IntroTipsView page={page} /> : <LazyPartFallback />)}
      {view === "lesson" && (
        <>
          <main class="tavloContent">
            <lesson.LessonView page={page} />
          </main>
          <PlaybackControls page={page} />
        </>
      )}
      {view === "end" && (lazy ? <lazy.EndScreen page={page} /> : <LazyPartFallback />)}
      {view === "exercises" && (exercises ? <exercises.ExerciseView /> : <LoadingIndicator />)}
      {lazy && <lazy.VisiblePanels page={page} />}
      {lazy && view === "exercises" && <lazy.NoSoundNotice speech={page.platform.sound.speech} />}
      {page.exercisesFailed.value && <ExercisesLoadError page={page} />}
      {lazy && <lazy.OrientationNotice />}
      {page.navigation.isLeaving.value && <LoadingNotice />}
    </div>
  );
}

const LazyPartFallback = () =>
  lazyPartsFailed.value ? <LoadError onRetry={loadLazyParts} /> : <LoadingIndicator />;

function ExercisesLoadError({ page }: { page: LessonPageState }) {
  usePauseLessonWhile(true);
  const close = () => {
    page.exercisesFailed.value = false;
  };
  return (
    <ModalPanel id="noExercises" kind="box" title="The exercises can't be loaded" onClose={close}>
      <p>{connectionAdvice}</p>
      <button type="button" class="button" onClick={() => page.openExercises()}>
        Try Again
      </button>
    </ModalPanel>
  );
}

function LoadingIndicator() {
  return (
    <p class="part-loads" role="status" aria-label="Loading">
      <span class="loader" />
    </p>
  );
}
