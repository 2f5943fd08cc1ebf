import { courseLanguage } from "../../course/language.ts";
import { learningPath, lessonsOfPath } from "../../course/map/recommended-paths.ts";
import { findLesson, type LessonKey } from "../../course/map.ts";
import type { ModuleKey } from "../../course/modules.ts";
import { removeAccent } from "../../course/plain-letters.ts";
import { itemsOf } from "../../course/records.ts";
import { withoutTags } from "../compile/search-index.ts";
import { compiledLesson } from "../compiled-lessons.ts";
import { lessonContent } from "../course-content.ts";
import { Complaints } from "./complaints.ts";

// Who follows the recommended path meets few new words at a time, so that a lesson teaches what it is about.

const order = lessonsOfPath(learningPath);
const names = new Set(wordsOf(courseLanguage.names));

/** Whoever is lost in the path's first lessons does not come back. */
const firstHour: readonly LessonKey[] = order.slice(0, 9);
const mostInOneSentence = 1;
/** Later on learners guess a word from the others around it. */
const firstWeeks: readonly LessonKey[] = order.slice(0, 40);
const mostInOneLoan = 3;

/** The words that a learner has met, in whatever form. */
export class WordsMet {
  private readonly stems = new Set<string>();

  add(text: string): void {
    for (const word of wordsOf(text)) this.stems.add(stemOf(word));
  }

  /** Each once, without names. */
  newIn(text: string): string[] {
    return wordsOf(text).filter((word) => !names.has(word) && !this.stems.has(stemOf(word)));
  }
}

/** What lessons before this one say, and what its own headings say. Lessons beside the path come after all of it. */
export async function knownBefore(module: ModuleKey, number: number): Promise<WordsMet> {
  const known = new WordsMet();
  const place = order.indexOf(`${module}${number}`);
  const before = place < 0 ? order : order.slice(0, place);
  for (const key of new Set(before)) {
    const { module: of, number: at } = findLesson(key)!;
    for (const text of await textsSaid(of, at)) known.add(text);
  }
  return known;
}

async function textsSaid(module: ModuleKey, number: number): Promise<string[]> {
  const media = (await compiledLesson(module, number))?.media ?? new Map();
  return [...media.values()].flatMap((wish) =>
    wish.kind === "speech" && wish.language === "es" && wish.speed === "fast" ? [wish.text] : [],
  );
}

interface NewInSentence {
  text: string;
  words: string[];
}

/** The lesson's sentences with the words that each is the first to say. */
export async function newWords(module: ModuleKey, number: number): Promise<NewInSentence[]> {
  const content = (await compiledLesson(module, number))?.content;
  if (!content) return [];
  const known = await knownBefore(module, number);
  if ("sections" in content) for (const { title } of content.sections) known.add(withoutTags(title.foreign));
  return itemsOf(content).map(({ foreign }) => {
    const text = withoutTags(foreign);
    const words = known.newIn(text);
    known.add(text);
    return { text, words };
  });
}

/** The same for the extra examples, each for whoever knows the lesson's own sentences and none of the others. */
async function newWordsInLoans(number: number): Promise<NewInSentence[]> {
  if (!firstWeeks.includes(`block${number}`)) return [];
  const content = await lessonContent("block", number);
  // Exercise pages only repeat what lessons say.
  if (!content || !("sections" in content)) return [];
  const known = await knownBefore("block", number);
  for (const { foreign } of itemsOf(content)) known.add(withoutTags(foreign));
  return content.borrowed.map(({ foreign }) => {
    const text = withoutTags(foreign);
    return { text, words: known.newIn(text) };
  });
}

/** "block/27 brings 8 new words in 11 texts: eres, hermanos, ..." */
export async function newWordsInWords(module: ModuleKey, number: number): Promise<string> {
  const isOnPath = order.includes(`${module}${number}`);
  const whom = isOnPath ? "" : " whoever has finished the recommended path";
  const told = `${module}/${number} brings${whom} ${inWords(await newWords(module, number), "texts")}`;
  const loans = module === "block" ? await newWordsInLoans(number) : [];
  return loans.length ? `${told}\n  and ${inWords(loans, "extra examples")}` : told;
}

function inWords(sentences: readonly NewInSentence[], kind: string): string {
  const words = new Map(sentences.flatMap(({ words }) => words.map((word) => [stemOf(word), word])));
  const listed = words.size ? `: ${[...words.values()].join(", ")}` : "";
  return `${words.size} new words in ${sentences.length} ${kind}${listed}`;
}

export async function newWordComplaints(module: ModuleKey, number: number): Promise<string[]> {
  const complaints = new Complaints(`${module}/${number}`);
  const sentences = firstHour.includes(`${module}${number}`) ? await newWords(module, number) : [];
  for (const [index, { words }] of sentences.entries())
    if (words.length > mostInOneSentence)
      complaints.add(
        `example ${index + 1}`,
        `learners meet it in their first hour: at most ${mostInOneSentence} new word, not ${words.join(", ")}`,
      );
  for (const { text, words } of await newWordsInLoans(number))
    if (words.length > mostInOneLoan)
      complaints.add(
        `"${text}"`,
        `too hard an extra example for this day, with ${words.join(", ")}: --loans proposes easier ones`,
      );
  return complaints.lines;
}

function wordsOf(text: string): string[] {
  return [...new Set(text.toLowerCase().match(/\p{L}+/gu) ?? [])];
}

/** "Hablo" and "hablamos", "hermano" and "hermanas" are one word to learn. */
const stemOf = (word: string) => removeAccent(word).replace(/(?<=..)(?:[aei]mos|[ae][sn]?|os?|s)$/, "");
