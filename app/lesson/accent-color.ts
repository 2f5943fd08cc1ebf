import type { ModuleKey } from "../../course/modules.ts";
import type { LessonContent } from "../../course/records.ts";

/** The CSS color of a lesson's page: the lesson's own color, or else that of its module. */
export const accentOf = (module: ModuleKey, { color }: Pick<LessonContent[ModuleKey], "color">) =>
  `var(--${color ?? module})`;
