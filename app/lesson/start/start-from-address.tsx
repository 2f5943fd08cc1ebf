import { useEffect, useState } from "preact/hooks";
import { buildFeatures } from "../../config.ts";
import type { LessonPageState } from "../lesson-page-state.ts";
import "./start-from-address.css";

const startDelayMs = 800;

interface StartFromAddressProps {
  page: LessonPageState;
  /** What to open, from the page's address: "lesson" or "quiz". */
  refer: string;
}

/**
 * Starts the lesson or opens its exercises at once, if another screen has asked for it in the address. Hides the start
 * cover until then.
 */
export function StartFromAddress({ page, refer }: StartFromAddressProps) {
  const [isOpen, setOpen] = useState(false);
  useEffect(() => {
    page.scope.after("return", startDelayMs, () => {
      if (refer === "lesson") {
        // Continues the lesson if it had already begun, which is so after a reload or a new login.
        if (page.navigation.isSavedPage) page.startLesson();
        else page.restartLesson();
        if (buildFeatures.opensConversationsPaused) page.togglePause();
      } else if (refer === "quiz") page.openExercises();
      setOpen(true);
    });
  }, []);
  return <div id="transCover" class={isOpen ? "open" : ""} />;
}
