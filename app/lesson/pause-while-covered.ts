import { useLayoutEffect } from "preact/hooks";
import type { LessonPage } from "./player-definition.ts";

/**
 * Pauses the lesson while something covers it. A layout effect resumes it immediately, because the next key press may
 * already be meant to pause it.
 */
export function usePauseWhileCovered(page: LessonPage, isCovered: boolean): void {
  useLayoutEffect(() => (isCovered ? page.panels.addOverlay() : undefined), [page, isCovered]);
}
