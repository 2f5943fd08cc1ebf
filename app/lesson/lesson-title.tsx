import { courseLang } from "../../course/config.ts";
import { CourseText } from "../ui/course-text.tsx";

/** "El género (The gender)" as a title with its translation below. No line begins with a dash, or breaks a verb. */
export function LessonTitle({ text }: { text: string }) {
  const title = text.replace(" - ", "\u00a0- ").replace("(To ", "(To\u00a0");
  const [, foreign = title, english] = /^(.*\S)\s*\((.*)\)\s*$/.exec(title) ?? [];
  // "Estar (To be) - Present"
  const [, verb = "", rest = foreign] = (!english && /^(\S+)( \(To\s.*)/.exec(foreign)) || [];
  return (
    <>
      <span class="title-foreign" lang={english && courseLang}>
        {verb && <span lang={courseLang}>{verb}</span>}
        <CourseText text={rest} />
      </span>
      {english && (
        <span class="title-english">
          <CourseText text={english} />
        </span>
      )}
    </>
  );
}
