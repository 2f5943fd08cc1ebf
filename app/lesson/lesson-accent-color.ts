import type { LessonContent } from "../../course/lesson-content.ts";
import type { ModuleKey } from "../../course/modules.ts";

export const lessonAccentColor = (module: ModuleKey, { color }: Pick<LessonContent[ModuleKey], "color">) =>
  `var(--${color ?? module})`;
