import { courseLang } from "../../course/config.ts";
import { CourseText } from "../ui/course-text.tsx";

/**
 * Splits a title like "El género (The gender)" into the title and its translation below. Non-breaking spaces keep
 * dashes and infinitives ("To be") on one line.
 */
export function LessonTitle({ text }: { text: string }) {
  const title = text.replace(" - ", "\u00a0- ").replace("(To ", "(To\u00a0");
  const [, foreign = title, english] = /^(.*\S)\s*\((.*)\)\s*$/.exec(title) ?? [];
  // Splits titles with the translation in the middle, like "Estar (To be) - Present".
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
