import { useEffect, useState } from "preact/hooks";
import { buildFeatures } from "../config.ts";
import type { LessonPageState } from "./page-state.ts";
import "./auto-start.css";

const coverMs = 800;

interface AutoStartProps {
  page: LessonPageState;
  /** What to open, from the page's address: "lesson" or "quiz". */
  refer: string;
}

/**
 * Hides the start cover until the lesson or its exercises have opened, for learners sent back here by another screen.
 */
export function AutoStart({ page, refer }: AutoStartProps) {
  const [isOpen, setOpen] = useState(false);
  useEffect(() => {
    page.scope.after("return", coverMs, () => {
      if (refer === "lesson") {
        page.restartLesson();
        if (buildFeatures.opensConversationsPaused) page.togglePause();
      } else if (refer === "quiz") page.openExercises();
      setOpen(true);
    });
  }, []);
  return <div id="transCover" class={isOpen ? "open" : ""} />;
}
