import type { LessonContentByModule } from "../../course/lesson-content.ts";
import type { ModuleKey } from "../../course/modules.ts";

export const lessonAccentColor = (
  module: ModuleKey,
  { color }: Pick<LessonContentByModule[ModuleKey], "color">,
) => `var(--${color ?? module})`;
