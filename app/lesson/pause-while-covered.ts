import { useLayoutEffect } from "preact/hooks";
import type { LessonPage } from "./player.ts";

/** The lesson waits while something lies over it, and goes on by itself: at once, since the next key may pause it. */
export function usePauseWhileCovered(page: LessonPage, isCovered: boolean): void {
  useLayoutEffect(() => (isCovered ? page.panels.addOverlay() : undefined), [page, isCovered]);
}
