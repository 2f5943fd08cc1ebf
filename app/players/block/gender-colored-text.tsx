import { splitByGender } from "../../../course/gender-segments.ts";
import { CourseText } from "../../ui/course-text.tsx";
import "./gender-colored-text.css";

interface GenderColoredTextProps {
  text: string;
  isSentence?: boolean;
}

export function GenderColoredText({ text, isSentence = true }: GenderColoredTextProps) {
  const parts = splitByGender?.(text, isSentence);
  if (!parts) return <CourseText text={text} />;
  return (
    <span class="gendered">
      {parts.map(({ text, gender }, place) =>
        gender ? (
          <span key={place} class={gender}>
            <CourseText text={text} />
          </span>
        ) : (
          <CourseText key={place} text={text} />
        ),
      )}
    </span>
  );
}
