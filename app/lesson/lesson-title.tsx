import { courseLanguageCode } from "../../course/course-language.ts";
import { FormattedText } from "../ui/formatted-text.tsx";

/**
 * Shows a title like "El género (The gender)" in two lines. Non-breaking spaces keep a dash on the line of the word
 * before it, and "To" on the line of its verb.
 */
export function LessonTitle({ text }: { text: string }) {
  const title = text.replace(" - ", "\u00a0- ").replace("(To ", "(To\u00a0");
  // A translation may have parentheses of its own, like "To sit (down)".
  const [, foreign = title, english] = /^(.*\S)\s*\(([^()]*(?:\(.*\))?)\)\s*$/.exec(title) ?? [];
  // Some titles have the translation in the middle, like "Estar (To be) - Present".
  const [, verb = "", rest = foreign] = (!english && /^(\S+)( \(To\s.*)/.exec(foreign)) || [];
  return (
    <>
      <span class="title-foreign" lang={english && courseLanguageCode}>
        {verb && <span lang={courseLanguageCode}>{verb}</span>}
        <FormattedText text={rest} />
      </span>{" "}
      {english && (
        <span class="title-english">
          <FormattedText text={english} />
        </span>
      )}
    </>
  );
}
