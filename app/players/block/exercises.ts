import type { Signal } from "@preact/signals";
import type { BlockLessonContent } from "../../../course/records.ts";
import type { Exercises } from "../../lesson/player.ts";
import type { PlayerSetting } from "../../lesson/start.tsx";

/** The exercises of a grammar page; none where the lesson only plays. */
export function blockExercises(
  _setting: PlayerSetting<BlockLessonContent>,
  _extrasOn: Signal<boolean>,
): Exercises | undefined {
  return undefined;
}
