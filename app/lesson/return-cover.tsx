import { useEffect, useState } from "preact/hooks";
import { abilities } from "../config.ts";
import type { LessonPageState } from "./page-state.ts";
import "./return-cover.css";

const coverMs = 800;

interface ReturnCoverProps {
  page: LessonPageState;
  /** What the learner comes back to, as the screen that they come from says: "lesson" or "quiz". */
  refer: string;
}

/** Hides the start cover from a learner who is sent back to the lesson or its exercises, and opens those. */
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
