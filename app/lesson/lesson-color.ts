import type { ModuleKey } from "../../course/modules.ts";
import type { LessonContent } from "../../course/records.ts";

/** The main color of a lesson's page, as CSS: the lesson's own color, or else that of its module. */
export const lessonColor = (module: ModuleKey, { color }: Pick<LessonContent[ModuleKey], "color">) =>
  `var(--${color ?? module})`;
