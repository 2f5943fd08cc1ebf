import { type ReadonlySignal, signal } from "@preact/signals";
import { courseLanguage } from "../../../course/course-language.ts";
import type { CombinedPracticeModule } from "../../../course/modules.ts";
import { config } from "../../config.ts";
import type { Platform } from "../../platform/platform.ts";
import { menuOfSavedPage, setLastMenu } from "../../progress/last-menu.ts";
import type { Learner } from "../../progress/learner.ts";
import { updateLearningPathChoice } from "../../progress/learning-path-choice.ts";
import { readResumeState, savedPageAddress } from "../../progress/resume-state.ts";
import { storedRecommendedPath } from "../../progress/stored-learning-paths.ts";
import { readStored } from "../../progress/stored-list.ts";
import { buildSpecificFunctions } from "../build-specific-functions.ts";
import { connectionFailureText, postToServer, tooManyTriesText } from "../server-requests.ts";
import type { ProgressSender } from "../sync/progress-sender.ts";
import {
  type AfterLoginPrompt,
  type CourseRating,
  courseRatings,
  firstNameWithLeadingBlank,
  promptAfterLogin,
  takeSecondDayPrompt,
} from "./after-login-prompt-rules.ts";

const thanks = "Thank you so much for your message! We will get back to you in no time.";
const talkLater =
  "Okay, we'll talk later! Know that you can always contact us on our website. We love to hear from our users.";

export interface AfterLoginFlow {
  readonly current: ReadonlySignal<AfterLoginPrompt | null>;
  readonly firstNameWithLeadingBlank: string;
  readonly followsTeacher: boolean;
  readonly savedAddress: string | null;
  readonly failure: ReadonlySignal<string>;
  readonly isSending: ReadonlySignal<boolean>;
  send(message: string): void;
  rate(rating: CourseRating): void;
  writeReview(): void;
  close(): void;
  answerResume(isWanted: boolean): void;
  openRecallGame(module: CombinedPracticeModule): void;
}

interface LearnerAtLogin {
  name: string;
  loginCount: number;
}

export function createAfterLoginFlow(
  platform: Platform,
  learner: Learner & ProgressSender,
  { name, loginCount }: LearnerAtLogin,
  onDone: (delayBeforeHomeMs: number) => void,
): AfterLoginFlow {
  const { scope } = platform;
  const saved = savedPageAddress(learner);
  const sawOfflineNotice = platform.session.get("OFFLINEWARNING") !== null;
  const first = firstNameWithLeadingBlank(name);
  const resume = saved ? ({ kind: "resume" } as const) : null;
  const opening =
    takeSecondDayPrompt(learner, scope.clock.now()) ?? promptAfterLogin(loginCount, name, sawOfflineNotice);
  const current = signal<AfterLoginPrompt | null>(opening ?? resume);
  const failure = signal("");
  const isSending = signal(false);

  const finish = () => {
    scope.cancel("close by itself");
    current.value = resume;
    if (!resume) onDone(100);
  };
  const showThanks = (text: string, ms: number) => {
    // The next panel asks whether to go back to the last lesson. It also shows the thanks, so that the learner has only
    // one panel to close.
    if (resume) {
      current.value = { ...resume, thanks: text };
      return;
    }
    current.value = { kind: "thanks", text };
    scope.after("close by itself", ms, finish);
  };

  const leaveFor = (open: () => void) =>
    scope.after("leave", 100, async () => {
      await platform.credentials.settled();
      open();
    });

  // On a new device, the home screen hasn't stored the learning paths yet, and "Next Lesson" needs them.
  if (saved && readStored(learner, storedRecommendedPath).length === 0)
    void import("../../progress/store-learning-paths.ts").then(({ storeLearningPaths }) =>
      storeLearningPaths(learner),
    );
  if (!current.value) scope.after("nothing to ask", 100, () => onDone(1500));

  return {
    current,
    firstNameWithLeadingBlank: first,
    followsTeacher: updateLearningPathChoice(learner) === "teach",
    savedAddress: saved,
    failure,
    isSending,
    async send(message) {
      if (isSending.value) return;
      failure.value = "";
      isSending.value = true;
      const fields = {
        info1: name,
        info2: learner.userEmail,
        info3: courseLanguage,
        info4: String(loginCount),
        info5: message,
      };
      const answer = await postToServer(platform, "prompt", fields, 6000);
      isSending.value = false;
      if (current.value?.kind !== "message") return;
      if (answer.kind === "text" && answer.text === "true") showThanks(thanks, 2000);
      else if (answer.kind === "too many tries") failure.value = tooManyTriesText;
      else failure.value = connectionFailureText;
    },
    rate(rating) {
      current.value =
        rating === "likeYes" && config.reviewPageUrl
          ? { kind: "review" }
          : { kind: "message", greeting: courseRatings[rating].greeting(first) };
    },
    writeReview() {
      buildSpecificFunctions.openInBrowser(platform, config.reviewPageUrl);
      scope.after("close by itself", 1000, finish);
    },
    close() {
      if (current.value?.kind === "message") showThanks(talkLater, 4500);
      else finish();
    },
    answerResume(isWanted) {
      current.value = null;
      if (isWanted) {
        // Restores the menu from which the lesson was opened, because the menu determines the next lesson.
        setLastMenu(platform, menuOfSavedPage(learner) ?? "home");
        leaveFor(() => platform.navigation.openStored(saved!));
        return;
      }
      learner.storedTexts.remove("saved");
      learner.sendFieldLater(3000, "leftoff", readResumeState(learner.storedTexts));
      scope.after("go on", 200, () => onDone(100));
    },
    openRecallGame(module) {
      current.value = null;
      setLastMenu(platform, "home");
      leaveFor(() => platform.navigation.open({ module, lesson: 0 }, { refer: "quiz" }));
    },
  };
}
