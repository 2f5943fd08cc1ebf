import { cards, hasCard } from "./cards.ts";
import { extraItems, storyStepsAt } from "./extra-scores.ts";
import { goals } from "./goals.ts";
import { entriesOf } from "./list.ts";
import { slides } from "./slides.ts";

// Two copies of a list, changed apart from each other, become one. These work on the lists' texts, for the
// app (what the device has and the server's record) and for the server (what is sent and what it keeps).

/** Entry by entry the larger number; ours when they are equal. As many entries as ours. */
export function mergeLarger(ours: string, theirs: string): string {
  const others = entriesOf(theirs);
  return entriesOf(ours)
    .map((entry, index) => larger(entry, others[index]))
    .join(":");
}

/** Counters and streaks entry by entry, the steps reached in the stories story by story. */
export function mergeExtraScores(ours: string, theirs: string): string {
  const others = extraItems(theirs);
  return extraItems(ours)
    .map((entry, index) =>
      index === storyStepsAt ? furthestSteps(entry, others[index] ?? "0") : larger(entry, others[index]),
    )
    .join(":");
}

/** A single "0" stands for stories never opened. */
function furthestSteps(ours: string, theirs: string): string {
  const [longer, shorter] = [ours.split("|"), theirs.split("|")].sort((a, b) => b.length - a.length);
  return longer!.map((step, story) => larger(step, shorter![story])).join("|");
}

/** The best percentage of every exercise. As many lessons as ours. */
export function mergeScores(ours: string, theirs: string): string {
  const others = entriesOf(theirs);
  return entriesOf(ours)
    .map((entry, index) => mergeLesson(entry, others[index]))
    .join(":");
}

function mergeLesson(entry: string, other: string | undefined): string {
  const otherIsScored = other?.includes("|");
  if (!entry.includes("|")) return otherIsScored ? other! : entry;
  if (!otherIsScored) return entry;
  const [parts, otherParts] = [entry.split("|"), other!.split("|")];
  return [
    ...parts.map((part, slot) => larger(part, otherParts[slot])),
    ...otherParts.slice(parts.length),
  ].join("|");
}

function larger(entry: string, other: string | undefined): string {
  if (other === undefined) return entry;
  const [number, otherNumber] = [Number.parseInt(entry, 10), Number.parseInt(other, 10)];
  return Number.isNaN(number) || otherNumber > number ? other : entry;
}

/** A list with the entries that only a longer one has. */
export function withEndOf(list: string, longer: string): string {
  const entries = entriesOf(list);
  return [...entries, ...entriesOf(longer).slice(entries.length)].join(":");
}

/** Our days as they are, then those that only the other calendar has. */
export function mergeGoals(ours: string, theirs: string): string {
  const days = [...goals.parse(ours)];
  const known = new Set(days.map((day) => day.key));
  for (const day of goals.parse(theirs)) {
    if (known.has(day.key)) continue;
    known.add(day.key);
    days.push(day);
  }
  return goals.format(days)!;
}

/** A slide seen on either side stays seen. */
export function mergeSlides(ours: string, theirs: string): string {
  const others = slides.parse(theirs);
  return slides.format(slides.parse(ours).map((seen, slide) => seen || others[slide]!))!;
}

/** The cards that only we have, then all of theirs with their repeat counts. */
export function mergeCards(ours: string, theirs: string): string {
  const others = cards.parse(theirs);
  return cards.format([...cards.parse(ours).filter((card) => !hasCard(others, card)), ...others])!;
}
