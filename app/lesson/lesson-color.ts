import type { ModuleKey } from "../../course/modules.ts";
import type { LessonContent } from "../../course/records.ts";

export const lessonColor = (module: ModuleKey, { color }: Pick<LessonContent[ModuleKey], "color">) =>
  `var(--${color ?? module})`;
