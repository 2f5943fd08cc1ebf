import type { AnyLessonContent } from "../../course/lesson-content.ts";
import type { ModuleKey } from "../../course/modules.ts";

export const lessonAccentColor = (module: ModuleKey, { color }: Pick<AnyLessonContent, "color">) =>
  `var(--${color ?? module})`;
