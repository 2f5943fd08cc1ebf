import { CourseText } from "../ui/course-text.tsx";

/** "El género (The gender)" as a title with its translation below. No line begins with a dash. */
export function LessonTitle({ text }: { text: string }) {
  const title = text.replace(" - ", "\u00a0- ");
  const [, foreign = title, english] = /^(.*\S)\s*\((.*)\)\s*$/.exec(title) ?? [];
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
