import { useEffect, useState } from "preact/hooks";
import type { Scope } from "../platform/timers.ts";
import "./background.css";

const loadDelayMs = 3000;

export function Background({ picture, scope }: { picture: string; scope: Scope }) {
  const [isDue, setDue] = useState(false);
  useEffect(() => scope.after("background", loadDelayMs, () => setDue(true)), [scope]);
  return isDue ? <img id="background" key={picture} src={picture} alt="" /> : null;
}
