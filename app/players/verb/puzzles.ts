import type { VerbLessonContent } from "../../../course/records.ts";
import type { MatchTarget } from "../../exercise/match-board.ts";
import type { Puzzle } from "../../exercise/matching.tsx";
import { shuffle } from "../../exercise/shuffle.ts";
import { entryMedia, fileOf, type LessonKind, personLabels, tableOf, tenseTitles } from "./entries.ts";

const individualTables = [1, 2, 3, 4, 5];
const verbsOfRun = 6;

/** "Estar (To be) - Present": "Estar (to be)" */
export function verbTitle(lessonTitle: string): string {
  const [infinitive, gloss = ""] = lessonTitle.split(" (");
  return `${infinitive} (${gloss.split(")")[0]!.toLowerCase()})`;
}

/** The forms of a verb beside the persons that they go with, board after board. */
export function matchPuzzles(content: VerbLessonContent, kind: LessonKind, random: () => number): Puzzle[] {
  const { forExamples, engExamples, conjNum, lessonNumber } = content;
  const persons = personLabels(content);
  const targets = (table: number): MatchTarget[] =>
    tableOf(content, table).quizConj.map((accepts, person) => ({ label: persons[person]!, accepts }));
  const pictures = entryMedia(content).map(({ picture }) => picture);

  if (kind === "express") {
    return persons.map((_, verb) => ({
      title: forExamples[2 * verb]!,
      targets: targets(verb),
      picture: pictures[2 * verb]!,
    }));
  }
  if (kind === "gathered") {
    const verbs = shuffle([...Array(forExamples.length / 2).keys()], random).slice(0, verbsOfRun);
    return verbs.map((verb) => ({
      title: `${forExamples[2 * verb]} (${engExamples[2 * verb]})`,
      targets: targets(verb + 1),
      picture: pictures[2 * verb]!,
    }));
  }
  const tables =
    kind === "individual" ? individualTables : [...new Set(conjNum)].filter((table) => table > 0);
  const picture = fileOf(lessonNumber, `images/${kind === "present" ? "picB" : "pic7"}.jpg`);
  return tables.map((table) => ({
    title: `${verbTitle(content.lessonTitle)}: ${kind === "present" ? "Present" : tenseTitles(content)[table]}`,
    targets: targets(table),
    picture,
  }));
}

/** A person's forms in the five tenses, to be put on the shelves of those tenses. */
export function bookSets(content: VerbLessonContent): Puzzle[] {
  const titles = tenseTitles(content);
  const rowsAsked = [0, 1, 2, 3, 4, 5];
  return rowsAsked.map((row) => ({
    title: verbTitle(content.lessonTitle),
    targets: individualTables.map((table) => ({
      label: titles[table]!,
      accepts: tableOf(content, table).forConj[row]!,
    })),
  }));
}
