import { Icon } from "../../ui/icon.tsx";
import type { Home } from "./home.ts";

const invitations = [
  "Take a break from lessons: listen to sentences and put their words in order.",
  "Say it out loud: record yourself and compare.",
  "Read a short story in Spanish and English.",
  "How many sentences can you write without a mistake?",
  "Turn what you have learned into a habit: five minutes are enough.",
];

/** Stands between the rows of the learning path. */
export function PracticeRow({ turn, home }: { turn: number; home: Home }) {
  return (
    <button type="button" class="extraPrac" onClick={() => home.leaveFor({ screen: "extra" })}>
      <span class="practice-sign">
        <Icon name="headphones" size={28} />
      </span>
      <span>
        <strong>EXTRA LANGUAGE PRACTICE</strong>
        {invitations[turn % invitations.length]}
      </span>
      <Icon name="next" />
    </button>
  );
}
