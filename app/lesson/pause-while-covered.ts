import { useLayoutEffect } from "preact/hooks";
import type { LessonPage } from "./lesson-definition.ts";

/** Uses a layout effect, because the lesson must resume before the next key press, which may pause it again. */
export function usePauseWhileCovered(page: LessonPage, isCovered: boolean): void {
  useLayoutEffect(() => (isCovered ? page.panels.addOverlay() : undefined), [page, isCovered]);
}
