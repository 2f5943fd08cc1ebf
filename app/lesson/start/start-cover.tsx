import { modules } from "../../../course/modules.ts";
import { mediaAddress } from "../../platform/file-loader.ts";
import { FormattedText } from "../../ui/formatted-text.tsx";
import type { LessonDefinition } from "../lesson-definition.ts";
import type { LessonPageState } from "../lesson-page-state.ts";
import { LessonTitle } from "../lesson-title.tsx";
import { startCoverButtonTexts } from "./start-cover-button-texts.ts";
import "./start-cover.css";
import "../slides/whole-picture.css";

export function StartCover({ page }: { page: LessonPageState }) {
  const { lesson } = page;
  const { CoverExtra, coverPicture } = lesson;
  const texts = startCoverButtonTexts(lesson, page.position.itemToResume !== null);
  // The home screen then says "3 exercises to go" beside the lesson.
  const leadsToExercises = !texts.lesson || (!texts.resume && page.areExercisesDue);
  return (
    <main id="startCover" class="fades">
      <div class="cover-picture whole-picture">
        {coverPicture && (
          <img src={coverPicture} style={`--itself: url(${mediaAddress(coverPicture)})`} alt="" />
        )}
      </div>
      <div class="cover-text">
        <p class="cover-module">
          {modules[lesson.module].shortTitle}
          {lesson.lessonNumber > 0 && ` ${lesson.lessonNumber}`}
        </p>
        <h1>
          <LessonTitle text={page.title} />
        </h1>
        {lesson.menuName && <p class="cover-menu-name">{lesson.menuName.join(" · ")}</p>}
      </div>
      <div class="lessonStartContainer">
        {lesson.extraNote && (
          <p id="extraNote">
            <b>IMPORTANT NOTE:</b>
            <br />
            <FormattedText text={lesson.extraNote} />
          </p>
        )}
        {CoverExtra && <CoverExtra />}
        {texts.resume && (
          <button
            type="button"
            id="lessonStartBtn"
            class="button startButtons wrapBtn2B"
            onClick={page.startLesson}
          >
            {texts.resume}
          </button>
        )}
        {texts.lesson && (
          <button
            type="button"
            // If the lesson can be resumed, the "continue" button has this id instead. An id must be unique.
            id={texts.resume ? undefined : "lessonStartBtn"}
            class={`wrapBtn2 ${texts.resume ? "" : "startButtons"} ${texts.resume || leadsToExercises ? "quiet-button" : "button"}`}
            onClick={texts.resume ? page.restartLesson : page.startLesson}
          >
            {texts.lesson} {texts.lessonsLeft && <small>{texts.lessonsLeft}</small>}
          </button>
        )}
        {texts.exercises && (
          <button
            type="button"
            id="quizStartBtn"
            class={`startButtons wrapBtn3 ${leadsToExercises ? "button" : "quiet-button"}`}
            onClick={() => page.openExercises()}
          >
            {texts.exercises}
          </button>
        )}
        {texts.lessonsLeftSentence && <p class="cover-note">{texts.lessonsLeftSentence}</p>}
        {texts.refusal && <p class="cover-note">{texts.refusal}</p>}
        {texts.refusal && lesson.unlockedBy && <UnlockHint page={page} {...lesson.unlockedBy} />}
        {texts.audio && (
          <button
            type="button"
            id="audioStartBtn"
            class="wrapBtn4 quiet-button"
            onClick={() => lesson.openAudioCourse?.(page)}
          >
            {texts.audio}
          </button>
        )}
      </div>
    </main>
  );
}

function UnlockHint({
  page,
  firstLesson,
  lessonCount,
}: { page: LessonPageState } & NonNullable<LessonDefinition["unlockedBy"]>) {
  return (
    <>
      <p class="cover-note">
        {lessonCount === 1 ? "One exercise is enough." : `${lessonCount} exercises are enough.`}
      </p>
      <button type="button" class="button" onClick={() => page.openLesson(firstLesson)}>
        Go to {modules[page.lesson.module].shortTitle} {firstLesson}
      </button>
    </>
  );
}
