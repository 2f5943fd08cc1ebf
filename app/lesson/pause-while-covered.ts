import { useLayoutEffect } from "preact/hooks";
import type { LessonPage } from "./player.ts";

/**
 * A layout effect resumes the lesson immediately when the cover closes, because the next key press may already be meant
 * to pause it.
 */
export function usePauseWhileCovered(page: LessonPage, isCovered: boolean): void {
  useLayoutEffect(() => (isCovered ? page.panels.addOverlay() : undefined), [page, isCovered]);
}
