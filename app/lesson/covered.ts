import { useEffect } from "preact/hooks";
import type { LessonPage } from "./player.ts";

/** The lesson waits while something lies over it, and goes on by itself. */
export function useCovered(page: LessonPage, isCovered: boolean): void {
  useEffect(() => (isCovered ? page.over.cover() : undefined), [page, isCovered]);
}
