import { useLayoutEffect } from "preact/hooks";
import type { LessonPage } from "./lesson-definition.ts";

/**
 * Pauses the lesson while `hasOverlay` is true. Uses a layout effect, so that the lesson resumes before the next key
 * press, which may pause it again.
 */
export function usePauseUnderOverlay(page: LessonPage, hasOverlay: boolean): void {
  useLayoutEffect(() => (hasOverlay ? page.panels.addOverlay() : undefined), [page, hasOverlay]);
}
