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
 * An empty cover over the page, for learners whom another screen sends back into the lesson or its exercises. It hides
 * the start cover until these have opened.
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
