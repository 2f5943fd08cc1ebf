import type { LessonKey } from "../../../course/map.ts";
import { type ModuleKey, moduleKeys, perModule } from "../../../course/modules.ts";
import { listName, type SearchKeywords, type SearchList, type SearchLists } from "../../../course/records.ts";
import { comparableSentence, comparableTitle } from "../../../course/search-text.ts";
import type { Item, Module } from "./modules.ts";

// Finds lessons by a word, first in their titles and in what they teach, then in the rest of their sentences.

/** What is known of the lessons' texts: an entry per lesson, from lesson 1 on. */
export type SearchIndex = Record<ModuleKey, SearchLists | null> & {
  keywords: SearchKeywords | null;
};

export async function readIndex(
  readLists: (module: ModuleKey) => Promise<SearchLists | null>,
  readKeywords: () => Promise<SearchKeywords | null>,
): Promise<SearchIndex> {
  const [keywords, ...lists] = await Promise.all([readKeywords(), ...moduleKeys.map(readLists)]);
  return { ...perModule((module) => lists[moduleKeys.indexOf(module)]!), keywords };
}

/** The lists of what lessons teach, where menus don't say all of it, and of what else they say. */
const lists: Record<ModuleKey, { taught?: SearchList; said: SearchList }> = {
  block: { said: "BlockBlue" },
  vocab: { taught: "VocabRed", said: "VocabBlue" },
  convo: { taught: "ConvoTitles", said: "Convo" },
  verb: { taught: "VerbRed", said: "VerbBlue" },
};

function entriesOf(index: SearchIndex, module: ModuleKey, what: "taught" | "said"): string[] {
  const list = lists[module][what];
  return (list && index[module]?.[listName(list)]) ?? [];
}

interface ContentHits {
  /** Conversations whose lines hold the word. */
  foundIt: readonly LessonKey[];
  /** Lessons that use the word beside what they teach. */
  foundIt2: readonly LessonKey[];
}

/** With one blank before each word: a query finds the beginnings of words. */
const words = (text: string) => comparableTitle(` ${text}`).replace(/ +/g, " ");

/** The text of each lesson that the title search reads, ready to be compared. */
export type ItemTexts = ReadonlyMap<LessonKey, string>;

export function itemTexts(modules: readonly Module[], index: SearchIndex): ItemTexts {
  const textOf = ({ lesson, keywords, title, detail = "" }: Item) => {
    const ofIndex = entriesOf(index, lesson.module, "taught")[lesson.number - 1] ?? "";
    // The last word, too, has a blank after it: keyboards add one to a word that they complete.
    const text = `${words(`${keywords} ${title} ${detail} ${ofIndex}`)}${index.keywords?.[lesson.key] ?? ""} `;
    // Who looks for "hola" means "¡Hola!" too.
    return / [¿¡-]/.test(text) ? text + text.replace(/ [¿¡-]+/g, " ") : text;
  };
  const items = modules.flatMap(({ groups }) => groups.flatMap((group) => group.items));
  return new Map(items.map((item) => [item.lesson.key, textOf(item)]));
}

/**
 * The lessons whose text holds the typed words, in their modules and groups. The exercises of a category come with
 * each of its lessons.
 */
export function searchTitles(modules: readonly Module[], texts: ItemTexts, typed: string): Module[] {
  const query = words(typed);
  const isFound = ({ lesson }: Item) => texts.get(lesson.key)!.includes(query);
  return modules.flatMap((module) => {
    const groups = module.groups.flatMap((group) => {
      if (!group.items.some(isFound)) return [];
      const items = group.items.filter((item) => isFound(item) || item.lesson.kind === "quizOnly");
      return [{ ...group, items }];
    });
    return groups.length ? [{ ...module, groups }] : [];
  });
}

/** Null when the typed text holds no words. */
export function searchContents(index: SearchIndex, typed: string): ContentHits | null {
  const query = comparableSentence(typed);
  if (query.length < 2) return null;
  const found = (module: ModuleKey) =>
    entriesOf(index, module, "said").flatMap((entry, place): LessonKey[] =>
      entry.includes(query) ? [`${module}${place + 1}`] : [],
    );
  return {
    foundIt: found("convo"),
    foundIt2: moduleKeys.filter((module) => module !== "convo").flatMap(found),
  };
}
