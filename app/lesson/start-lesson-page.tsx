import { render } from "preact";
import { lessonLanguage } from "../../course/config.ts";
import { isAvailable } from "../../course/map/available-lessons.ts";
import { startAgain } from "../account/app-restart.tsx";
import { earlyLearner } from "../account/learner-while-loading.ts";
import { browserPlatform, type Platform } from "../platform/platform.ts";
import type { Learner } from "../progress/learner.ts";
import type { LessonPlace } from "../screen-addresses.ts";
import { plainText } from "../ui/course-text.tsx";
import { ignoreSecondClick } from "../ui/double-click-guard.ts";
import { ignoreHeldEnter } from "../ui/held-enter-guard.ts";
import { landscapePhone } from "../ui/landscape-phone.ts";
import { connectionAdvice } from "../ui/load-error.tsx";
import { LoadingNotice } from "../ui/loading.tsx";
import { UnavailableScreen } from "../ui/unavailable-screen.tsx";
import { followLifeCycle } from "./app-life-cycle.ts";
import { blurClickedButton, handleKey } from "./keyboard-shortcuts.ts";
import { loadLazyParts } from "./lazy-parts-loader.ts";
import { LessonPageState } from "./page-state.ts";
import { LessonPageView } from "./page-view.tsx";
import type { Player } from "./player.ts";
import { ReturnCover } from "./return-cover.tsx";
import "../ui/base.css";

const settleDelayMs = 100;
/** Nearly all lessons are there before. */
const loadingNoticeDelayMs = 700;
const loadingNotice = "loading notice";

export interface PlayerSetting<Content> {
  /** The lesson's record. */
  content: Content;
  platform: Platform;
  learner: Learner;
}

type MakePlayer<Content> = (setting: PlayerSetting<Content>) => Player | Promise<Player>;

/** Starts a lesson page with the player of its module. */
export async function startLessonPage<Content extends { lessonNumber: number }>(
  makePlayer: MakePlayer<Content>,
): Promise<void> {
  const platform = browserPlatform();
  try {
    await start(platform, makePlayer);
  } catch (fault) {
    // A part of the app could not be loaded.
    console.error(fault);
    platform.scope.cancel(loadingNotice);
    render(<MissingLesson isComing={false} />, document.body);
  }
}

async function start<Content extends { lessonNumber: number }>(
  platform: Platform,
  makePlayer: MakePlayer<Content>,
): Promise<void> {
  const place = platform.pages.place as LessonPlace;
  // Two practices share a record.
  const reading = platform.requests.read<Content>(`/${place.module}/${place.lesson}/content.json`);
  const learner = await learnerOfSession(platform);
  if (!learner) {
    startAgain(platform);
    return;
  }
  platform.scope.after(loadingNotice, loadingNoticeDelayMs, () => render(<LoadingNotice />, document.body));
  const content = await reading;
  const player = content && (await makePlayer({ content, platform, learner }));
  platform.scope.cancel(loadingNotice);
  if (!player) {
    const isComing = place.lesson > 0 && !isAvailable(`${place.module}${place.lesson}`);
    render(<MissingLesson isComing={isComing} />, document.body);
  } else {
    if (place.lesson !== content.lessonNumber) alert("LESSON NUMBER DOESN'T MATCH FOLDER NAME");
    open(platform, learner, player);
  }
}

function open(platform: Platform, learner: Learner, player: Player): void {
  const page = new LessonPageState(platform, learner, player);
  ignoreHeldEnter();
  ignoreSecondClick();
  for (const key of ["keydown", "keyup"] as const)
    document.addEventListener(key, (event) => handleKey(page, event));
  document.addEventListener("click", blurClickedButton);
  for (const touch of ["pointerdown", "focusin", "keydown", "click"])
    document.addEventListener(touch, loadLazyParts);
  // They hold the message that asks to turn it.
  if (matchMedia(landscapePhone).matches) loadLazyParts();
  followLifeCycle(page, () => startAgain(platform));
  // Whatever shows a word in the page may have it translated.
  Object.assign(window, { forSearch: page.panels.forSearch, engSearch: page.panels.engSearch });
  document.title = plainText(page.title);
  if (player.exercisesOnly) page.openExercises();
  const { refer } = platform.pages.parameters;
  render(
    <>
      <LessonPageView page={page} />
      {refer && <ReturnCover page={page} refer={refer} />}
    </>,
    document.body,
  );
  // The cover comes first: it answers before anything is sent or loaded ahead.
  platform.scope.after("settle", settleDelayMs, page.onPageReady);
}

/** Null when the session is over: the app then starts again. */
async function learnerOfSession(platform: Platform): Promise<Learner | null> {
  if (!platform.session.get("userEmailSTORE")) return null;
  const learner = earlyLearner(platform, () => startAgain(platform));
  if (learner) return learner;
  const { learnerOf } = await import("../account/required-login.tsx");
  return learnerOf(platform, "lesson");
}

/** Not written yet, or not to be had without a connection. */
function MissingLesson({ isComing }: { isComing: boolean }) {
  return isComing ? (
    <UnavailableScreen title="Coming soon">{`This ${lessonLanguage} lesson is still being written.`}</UnavailableScreen>
  ) : (
    <UnavailableScreen title="This lesson can't be loaded" canRetry>
      {connectionAdvice}
    </UnavailableScreen>
  );
}
