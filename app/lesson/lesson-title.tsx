import { CourseText } from "../ui/course-text.tsx";

/** "El género (The gender)" as a title with its translation below. */
export function LessonTitle({ text }: { text: string }) {
  const [, foreign = text, english] = /^(.*\S)\s*\((.*)\)\s*$/.exec(text) ?? [];
  return (
    <>
      <span class="title-foreign">
        <CourseText text={foreign} />
      </span>
      {english && (
        <span class="title-english">
          <CourseText text={english} />
        </span>
      )}
    </>
  );
}
