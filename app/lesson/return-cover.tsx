import { useEffect, useState } from "preact/hooks";
import { abilities } from "../config.ts";
import type { LessonPageState } from "./page-state.ts";
import "./return-cover.css";

const coverMs = 800;

interface ReturnCoverProps {
  page: LessonPageState;
  /** What to open, from the page's address: "lesson" or "quiz". */
  refer: string;
}

/**
 * Hides the start cover when another screen sends the learner back into the lesson or its exercises, and opens them.
 */
export function ReturnCover({ page, refer }: ReturnCoverProps) {
  const [isOpen, setOpen] = useState(false);
  useEffect(() => {
    page.scope.after("return", coverMs, () => {
      if (refer === "lesson") {
        page.restartLesson();
        if (abilities.opensConversationsPaused) page.togglePause();
      } else if (refer === "quiz") page.openExercises();
      setOpen(true);
    });
  }, []);
  return <div id="transCover" class={isOpen ? "open" : ""} />;
}
