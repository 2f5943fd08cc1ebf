import { useEffect, useState } from "preact/hooks";
import type { TimerScope } from "../platform/timers.ts";
import "./background.css";

const loadDelayMs = 3000;

export function Background({ picture, scope }: { picture: string; scope: TimerScope }) {
  const [isDue, setDue] = useState(false);
  useEffect(() => scope.after("background", loadDelayMs, () => setDue(true)), [scope]);
  return isDue ? <img id="background" key={picture} src={picture} alt="" /> : null;
}
