import { courseLanguage } from "../../course/language.ts";
import { learningPath, lessonsAlong } from "../../course/map/paths.ts";
import { findLesson, type LessonKey } from "../../course/map.ts";
import type { ModuleKey } from "../../course/modules.ts";
import { removeAccent } from "../../course/plain-letters.ts";
import { itemsOf } from "../../course/records.ts";
import { withoutTags } from "../compile/search.ts";
import { compiledLesson } from "../course.ts";
import { Complaints } from "./complaints.ts";

// Who follows the recommended path meets few new words at a time, so that a lesson teaches what it is about.

const order = lessonsAlong(learningPath);
const names = new Set(wordsOf(courseLanguage.names));

/** Whoever is lost in the path's first lessons does not come back. */
const firstHour: readonly LessonKey[] = order.slice(0, 9);
const mostInOneSentence = 1;

/** The words that a learner has met, in whatever form. */
export class KnownWords {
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
export async function knownBefore(module: ModuleKey, number: number): Promise<KnownWords> {
  const known = new KnownWords();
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

/** "block/27 brings 8 new words in 11 sentences: eres, hermanos, ..." */
export async function newWordsInWords(module: ModuleKey, number: number): Promise<string> {
  const sentences = await newWords(module, number);
  const words = sentences.flatMap((sentence) => sentence.words);
  const listed = words.length ? `: ${words.join(", ")}` : "";
  return `${module}/${number} brings ${words.length} new words in ${sentences.length} texts${listed}`;
}

export async function newWordComplaints(module: ModuleKey, number: number): Promise<string[]> {
  if (!firstHour.includes(`${module}${number}`)) return [];
  const complaints = new Complaints(`${module}/${number}`);
  for (const [index, { words }] of (await newWords(module, number)).entries())
    if (words.length > mostInOneSentence)
      complaints.add(
        `example ${index + 1}`,
        `learners meet it in their first hour: at most ${mostInOneSentence} new word, not ${words.join(", ")}`,
      );
  return complaints.lines;
}

function wordsOf(text: string): string[] {
  return [...new Set(text.toLowerCase().match(/\p{L}+/gu) ?? [])];
}

/** "Hablo" and "hablamos", "hermano" and "hermanas" are one word to learn. */
const stemOf = (word: string) => removeAccent(word).replace(/(?<=..)(?:[aei]mos|[ae][sn]?|os?|s)$/, "");
