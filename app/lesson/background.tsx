import { useEffect, useState } from "preact/hooks";
import type { LessonPage } from "./player.ts";
import "./background.css";

/** The first sentence and its picture have the network to themselves. */
const headStartMs = 3000;

/** The lesson's own picture, softly behind everything. */
export function Background({ page }: { page: LessonPage }) {
  const { module, lessonNumber } = page.player;
  const [isDue, setDue] = useState(false);
  useEffect(() => page.scope.after("background", headStartMs, () => setDue(true)), [page]);
  // A combined practice has none.
  if (!isDue || lessonNumber === 0) return null;
  return <img id="background" src={`/${module}/${lessonNumber}/images/background.png`} alt="" />;
}
