import { useLayoutEffect } from "preact/hooks";
import type { LessonPage } from "./lesson-definition.ts";

/** Uses a layout effect, because the lesson must resume before the next key press, which may pause it again. */
export function usePauseUnderOverlay(page: LessonPage, hasOverlay: boolean): void {
  useLayoutEffect(() => (hasOverlay ? page.panels.addOverlay() : undefined), [page, hasOverlay]);
}
