import { type ModuleKey, moduleKeys } from "../../course/modules.ts";
import type { Learner } from "./learner.ts";
import { recordLessonTaken } from "./learning-path-position.ts";
import { entriesOf } from "./stored-list.ts";

/**
 * Moves the lists of passed lessons, which earlier versions of the app stored only on the device, into the
 * learner's scores. These are also sent to the server.
 */
export function migratePassedLessons(learner: Learner): void {
  for (const key of ["passedguidedSection", "passedverbSection"]) {
    for (const lesson of entriesOf(learner.storedTexts.get(key) ?? "", "|")) {
      const [, module, number] = /^([a-z]+)(\d+)$/.exec(lesson) ?? [];
      if (isModule(module)) recordLessonTaken(learner, { module, lesson: Number(number) }, undefined);
    }
    learner.storedTexts.remove(key);
  }
}

const isModule = (word = ""): word is ModuleKey => (moduleKeys as string[]).includes(word);
