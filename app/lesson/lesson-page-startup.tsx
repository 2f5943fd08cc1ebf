import { render } from "preact";
import { courseLanguage } from "../../course/course-language.ts";
import { isLessonAvailable } from "../../course/map/available-lessons.ts";
import { learnerWhilePasswordLoads } from "../account/login/learner-while-password-loads.ts";
import { returnToLogin } from "../account/login/return-to-login.tsx";
import { createBrowserPlatform, type Platform } from "../platform/platform.ts";
import type { Learner } from "../progress/learner.ts";
import { type LessonPlace, lessonContentAddress } from "../screen-addresses.ts";
import { ignoreSecondClick } from "../ui/double-click-guard.ts";
import { plainText } from "../ui/formatted-text.tsx";
import { landscapePhoneQuery } from "../ui/landscape-phone-query.ts";
import { connectionAdvice } from "../ui/load-error.tsx";
import { LoadingNotice } from "../ui/loading-notice.tsx";
import { UnavailableScreen } from "../ui/unavailable-screen.tsx";
import { handleAppEvents } from "./app-event-handlers.ts";
import { blurClickedControl, handleKey } from "./keyboard-shortcuts.ts";
import { loadLazyParts } from "./lazy-parts-loader.ts";
import type { LessonDefinition } from "./lesson-definition.ts";
import { LessonPageState } from "./lesson-page-state.ts";
import { LessonPageView } from "./lesson-page-view.tsx";
import "../ui/base.css";

const settleDelayMs = 100;
const loadingNoticeDelayMs = 700;
const loadingNotice = "loading notice";

export interface LessonDefinitionInput<Content> {
  content: Content;
  platform: Platform;
  learner: Learner;
}

type DefineLesson<Content> = (
  input: LessonDefinitionInput<Content>,
) => LessonDefinition | Promise<LessonDefinition>;

export async function startLessonPage<Content extends { lessonNumber: number }>(
  defineLesson: DefineLesson<Content>,
): Promise<void> {
  const platform = createBrowserPlatform();
  ignoreSecondClick();
  try {
    await start(platform, defineLesson);
  } catch (error) {
    console.error(error);
    platform.scope.cancel(loadingNotice);
    render(<MissingLesson isComing={false} />, document.body);
  }
}

async function start<Content extends { lessonNumber: number }>(
  platform: Platform,
  defineLesson: DefineLesson<Content>,
): Promise<void> {
  const place = platform.navigation.place as LessonPlace;
  // Uses the lesson number, not the page's path: the page `verb/00` has no content of its own and shows that of
  // `verb/0`.
  const reading = platform.requests.read<Content>(lessonContentAddress(place.module, place.lesson));
  const learner = await learnerOfSession(platform);
  if (!learner) {
    returnToLogin(platform);
    return;
  }
  platform.scope.after(loadingNotice, loadingNoticeDelayMs, () => render(<LoadingNotice />, document.body));
  const content = await reading;
  const lesson = content && (await defineLesson({ content, platform, learner }));
  platform.scope.cancel(loadingNotice);
  if (!lesson) {
    const isComing = place.lesson > 0 && !isLessonAvailable(`${place.module}${place.lesson}`);
    render(<MissingLesson isComing={isComing} />, document.body);
  } else {
    if (place.lesson !== content.lessonNumber) alert("LESSON NUMBER DOESN'T MATCH FOLDER NAME");
    await open(platform, learner, lesson);
  }
}

async function open(platform: Platform, learner: Learner, lesson: LessonDefinition): Promise<void> {
  const { refer } = platform.navigation.parameters;
  // Loaded only when needed, because few addresses have this parameter.
  const startFromAddress = refer && (await import("./start/start-from-address.tsx"));
  const page = new LessonPageState(platform, learner, lesson);
  for (const key of ["keydown", "keyup"] as const)
    document.addEventListener(key, (event) => handleKey(page, event));
  document.addEventListener("click", blurClickedControl);
  for (const touch of ["pointerdown", "keydown", "click"]) document.addEventListener(touch, loadLazyParts);
  // Loads the lazy parts when a control first gets the focus. Only once: after a failure the error message gets it, and
  // would start the next attempt.
  document.addEventListener("focusin", loadLazyParts, { once: true });
  // Loads the lazy parts at once on a phone in landscape mode, because they contain the notice that asks to turn the
  // phone.
  if (matchMedia(landscapePhoneQuery).matches) loadLazyParts();
  handleAppEvents(page, () => returnToLogin(platform));
  // Defines two global functions that look up a word in the dictionary. The app itself doesn't call them, but other
  // programs may.
  Object.assign(window, { forSearch: page.panels.forSearch, engSearch: page.panels.engSearch });
  document.title = plainText(page.title);
  if (lesson.exercisesOnly) page.openExercises();
  render(
    <>
      <LessonPageView page={page} />
      {startFromAddress && <startFromAddress.StartFromAddress page={page} refer={refer!} />}
    </>,
    document.body,
  );
  // Sends and preloads data after a delay, so that the start cover reacts to taps first.
  platform.scope.after("settle", settleDelayMs, page.onPageReady);
}

/** Returns the logged-in learner. Null if the session has ended, and a new login is needed. */
async function learnerOfSession(platform: Platform): Promise<Learner | null> {
  if (!platform.session.get("userEmailSTORE")) return null;
  const learner = learnerWhilePasswordLoads(platform, () => returnToLogin(platform));
  if (learner) return learner;
  const { logInIfNeeded } = await import("../account/login/login-if-needed.tsx");
  return logInIfNeeded(platform, "lesson");
}

function MissingLesson({ isComing }: { isComing: boolean }) {
  return isComing ? (
    <UnavailableScreen title="Coming soon">{`This ${courseLanguage} lesson is still being written.`}</UnavailableScreen>
  ) : (
    <UnavailableScreen title="This lesson can't be loaded" canRetry>
      {connectionAdvice}
    </UnavailableScreen>
  );
}
