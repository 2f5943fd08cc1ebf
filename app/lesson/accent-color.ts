import type { ModuleKey } from "../../course/modules.ts";
import type { LessonContent } from "../../course/records.ts";

/** The color of a lesson's page; that of its module where the lesson has none. */
export const accentOf = (module: ModuleKey, { color }: Pick<LessonContent[ModuleKey], "color">) =>
  `var(--${color ?? module})`;
