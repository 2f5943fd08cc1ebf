import { useState } from "preact/hooks";
import { Icon } from "../ui/icon.tsx";
import "./countdown.css";
import type { Run } from "./run.ts";

/** What a right answer earns, falling as time runs. A tap switches the countdown off: then nothing falls any more. */
export function PointsBar({ run }: { run: Run }) {
  const { kept } = run.page.learner;
  const [off, setOff] = useState(() => kept.get("quizTimer") !== null);
  const countdown = run.countdown.value;
  const points = run.onOffer.value;
  const toggle = () => {
    if (off) kept.remove("quizTimer");
    else kept.set("quizTimer", "off");
    setOff(!off);
  };
  return (
    <button
      type="button"
      id="quizTimer"
      class={`countdown ${off ? "hideIt" : (countdown?.state ?? "full")}`}
      aria-pressed={!off}
      aria-label={`Countdown. A right answer earns ${points} points`}
      onClick={toggle}
    >
      <Left ms={countdown?.ms} />
      <b key={points}>{points}</b>
    </button>
  );
}

/** The time within which the answer must come. */
export function LimitBar({ run }: { run: Run }) {
  const countdown = run.countdown.value;
  return (
    <div id="quizTimer2" class={`countdown ${countdown?.state ?? "full"}`}>
      <Left ms={countdown?.ms} />
      <Icon name="clock" size={18} />
    </div>
  );
}

function Left({ ms = 0 }: { ms?: number }) {
  return <span class="left" style={{ animationDuration: `${ms}ms` }} />;
}
