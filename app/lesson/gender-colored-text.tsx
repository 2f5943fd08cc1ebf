import { CourseText } from "../ui/course-text.tsx";
import type { LessonPage } from "./player.ts";
import "./gender-colored-text.css";

interface GenderedTextProps {
  page: LessonPage;
  text: string;
  /** True for an English explanation that contains Spanish words. */
  isProse?: boolean;
}

export function GenderColoredText({ page, text, isProse = false }: GenderedTextProps) {
  const parts = page.player.inGenders?.(text, !isProse);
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
