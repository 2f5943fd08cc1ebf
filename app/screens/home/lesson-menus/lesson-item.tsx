import { scoreSlotsOfLesson } from "../../../../course/lessons.ts";
import { isLessonAvailable } from "../../../../course/map/available-lessons.ts";
import { captionLanguages, type MenuItem } from "../../../../course/map/menus.ts";
import { modules } from "../../../../course/modules.ts";
import { lessonMedalLimits, medalForScore } from "../../../progress/scores.ts";
import { Icon } from "../../../ui/icon.tsx";
import { Medal } from "../../../ui/medal.tsx";
import { PictureWithPlaceholder } from "../../../ui/picture-with-placeholder.tsx";
import type { HomeState } from "../home-state.ts";
import "./lesson-item.css";

interface LessonItemProps {
  item: MenuItem;
  home: HomeState;
  isInTeacherPlan: boolean;
  opacity?: number;
}

export function LessonItem({ item, home, isInTeacherPlan, opacity }: LessonItemProps) {
  const { lesson, caption } = item;
  const { key, module, number, parts } = lesson;
  const isReady = isLessonAvailable(key);
  const path = home.paths.progressOn(home.view.peek());
  const nextLabel =
    isReady &&
    path?.next === key &&
    !path.isFinished &&
    (exercisesLeftText(path.exercisesToGo) ?? (path.hasBegun ? "NEXT" : "START HERE"));
  const level = home.progress.knowledgeLevelOf(lesson);
  const percentage = home.progress.averageScoreOf(lesson);
  const medal = medalForScore(percentage, lessonMedalLimits);
  // Adds invisible spaces, so that "Future/Conditional" can wrap after the slash.
  const [first, second] = caption.map((line) => line?.replaceAll("/", "/\u200b"));
  const [firstLanguage, secondLanguage] = captionLanguages(item);
  const opener = (
    <button
      type="button"
      disabled={!isReady}
      aria-current={nextLabel ? "step" : undefined}
      onClick={() => home.opener.openLesson(lesson)}
    >
      {isReady ? (
        <PictureWithPlaceholder path={`screens/${key}.jpg`} placeholder={number} lazy />
      ) : (
        <span class="picture coming-soon">Coming soon</span>
      )}
      <strong lang={firstLanguage}>{first}</strong>
      {second && <span lang={secondLanguage}>{second}</span>}
    </button>
  );
  const attributes = {
    class: `lessonItems ${isInTeacherPlan ? "tItems " : ""}L${key}${parts === "both" ? "" : ` ${parts}`}${nextLabel ? " up-next" : ""}`,
    style: { "--accent": `var(${modules[module].accent})`, opacity },
  };
  if (!isReady) return <article {...attributes}>{opener}</article>;
  return (
    <article {...attributes}>
      {opener}
      {nextLabel && <b class="next-sign">{nextLabel}</b>}
      {home.webApp && <home.webApp.LessonDownload lesson={lesson} />}
      {medal && (
        <span class={`Lmedals ${module}Medal${number}`}>
          <Medal kind={medal} size={34} />
        </span>
      )}
      <footer>
        {parts !== "quizOnly" && (
          <button
            type="button"
            data-switch
            class={`Lstars ${module}Star${number}`}
            style={`--level: ${level}`}
            aria-label={`Knowledge level of ${caption[0]}: ${level} of 4 stars`}
            onClick={(event) => home.progress.changeKnowledgeLevel(lesson, tappedStar(event, level))}
          />
        )}
        {parts === "noQuiz" && path?.taken.has(key) && (
          <span class="finished" role="img" title="Finished">
            <Icon name="check" size={18} />
          </span>
        )}
        {parts !== "noQuiz" && (
          <span class="Lscores">
            <span
              class={`score-bar ${module}Score${number}`}
              role="img"
              title={`Exercises: ${percentage}%`}
              style={{ "--reached": `${percentage}%`, "--parts": scoreSlotsOfLesson(lesson).length }}
            >
              {percentage}%
            </span>
          </span>
        )}
      </footer>
    </article>
  );
}

/** Returns for example "2 exercises to go", and null if none are left. */
export const exercisesLeftText = (exercises: number): string | null =>
  exercises > 0 ? `${exercises} ${exercises === 1 ? "exercise" : "exercises"} to go` : null;

/** Sizes of the stars in pixels. The style sheet has the same numbers. */
const starWidth = 20;
const stripMargin = 8;

function tappedStar(event: MouseEvent & { currentTarget: HTMLElement }, level: number): number {
  // A key press has no position, so it adds one star. After the fourth star it chooses 4 again, which removes
  // all stars.
  if (event.detail === 0) return Math.min(4, level + 1);
  const left = event.clientX - event.currentTarget.getBoundingClientRect().left - stripMargin;
  return Math.min(4, Math.max(1, Math.floor(left / starWidth) + 1));
}
