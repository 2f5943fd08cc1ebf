import type { LessonKey } from "../../course/map/rows.ts";
import { isWritten } from "../../course/map/written.ts";
import { type ModuleKey, moduleKeys } from "../../course/modules.ts";
import type { LessonPlace } from "../addresses.ts";
import { changeAndSend, entriesOf, readKept, type Sender, type SentList, withItem } from "./list.ts";
import { recommendedPath, recommendedVerbPath, teachersPath } from "./paths.ts";
import { begunLessons } from "./resume.ts";
import { scores, takenLessons, withTaken } from "./scores.ts";

// A learner's place on a path is the lesson that they took or left out there last, one after another. The account keeps
// it, so that all their devices go on from there.

const isModule = (word = ""): word is ModuleKey => (moduleKeys as string[]).includes(word);

type Path = typeof recommendedPath;
type Lessons = ReadonlySet<string>;

/** An entry for each path, in this order. */
const pathsWithPlace: readonly Path[] = [recommendedPath, recommendedVerbPath, teachersPath];

export const places: SentList<readonly string[]> = {
  key: "placeSTORE",
  field: "places",
  parse: (text) => entriesOf(text),
  format: (lessons) => lessons.join(":"),
};

/**
 * The order in which a path's lessons follow each other. What isn't written yet is passed over. A lesson that comes
 * twice counts where it comes first, so that the way on never leads round in a circle.
 */
export function stopsOf(path: readonly string[], written = isWritten): LessonKey[] {
  return [...new Set(path as LessonKey[])].filter((key) => written(key));
}

/**
 * Where a learner is who takes a lesson for the first time. It leads there if they had the one before it: a single
 * lesson further on is a look ahead. A gap that is filled among lessons that they had leads nowhere back.
 */
function placeAfter(
  stops: readonly LessonKey[],
  had: Lessons,
  place: LessonKey | undefined,
  taken: LessonKey,
): LessonKey | undefined {
  const [at, from] = [stops.indexOf(taken), place ? stops.indexOf(place) : -1];
  const before = stops[at - 1];
  const follows = before ? had.has(before) || before === place : at === 0 && from < 0;
  const staysAhead = at < from && fillsGap(stops.slice(at + 1, from), had);
  return follows && !staysAhead ? taken : place;
}

/** A lesson further back fills a gap when the learner had most of those between it and their place. */
const fillsGap = (between: readonly LessonKey[], had: Lessons) =>
  2 * between.filter((key) => had.has(key)).length >= between.length;

export interface Walked {
  taken: Lessons;
  /** Taken, or left half-way. */
  had: Lessons;
  place: LessonKey | undefined;
}

/** How far a learner has come on a path. Where no place is kept, it is as if they had followed the path's order. */
export function walkedOn(learner: Pick<Sender, "kept">, path: Path, stops: readonly LessonKey[]): Walked {
  const taken = takenLessons(learner);
  const had = new Set([...taken, ...begunLessons(learner)]);
  const kept = readKept(learner, places)[pathsWithPlace.indexOf(path)];
  const place =
    stops.find((key) => key === kept) ??
    stops
      .filter((key) => taken.has(key))
      .reduce<LessonKey | undefined>((before, key) => placeAfter(stops, had, before, key), undefined);
  return { taken, had, place };
}

/** Moves the learner's place to what `next` finds; to nothing, where it stays. */
function movePlace(
  learner: Sender,
  path: Path | undefined,
  next: (stops: readonly LessonKey[], walked: Walked) => LessonKey | undefined,
): void {
  const entry = path ? pathsWithPlace.indexOf(path) : -1;
  if (!path || entry < 0) return;
  const stops = stopsOf(readKept(learner, path));
  const now = next(stops, walkedOn(learner, path, stops));
  if (now) changeAndSend(learner, places, (known) => withItem(known, entry, now, "0"));
}

/** The account knows that a lesson was taken, and how far it led along the path that the learner follows. */
export function noteTaken(learner: Sender, { module, lesson }: LessonPlace, path: Path | undefined): void {
  const key = `${module}${lesson}` as const;
  if (takenLessons(learner).has(key)) return;
  movePlace(learner, path, (stops, { had, place }) => placeAfter(stops, had, place, key));
  changeAndSend(learner, scores(module), (lessons) => withTaken(lessons, lesson));
}

/** The learner goes on to the next lesson. Whoever leaves out what came next is not sent back to it. */
export function noteLeft(learner: Sender, { module, lesson }: LessonPlace, path: Path | undefined): void {
  const key = `${module}${lesson}` as const;
  movePlace(learner, path, (stops, { taken, place }) => {
    const at = stops.indexOf(key);
    return at >= 0 && stops[at - 1] === place && !taken.has(key) ? key : undefined;
  });
}

export function placeOfLesson(key: LessonKey): LessonPlace {
  const [, module, number] = /^([a-z]+)(\d+)$/.exec(key)!;
  return { module: module as ModuleKey, lesson: Number(number) };
}

/** What older versions noted on the device alone. */
export function adoptPassed(learner: Sender): void {
  for (const key of ["passedguidedSection", "passedverbSection"]) {
    for (const lesson of entriesOf(learner.kept.get(key) ?? "", "|")) {
      const [, module, number] = /^([a-z]+)(\d+)$/.exec(lesson) ?? [];
      if (isModule(module)) noteTaken(learner, { module, lesson: Number(number) }, undefined);
    }
    learner.kept.remove(key);
  }
}
