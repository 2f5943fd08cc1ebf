import { courseWideFiles, spellingFile, wordListFile } from "../../../course/data-file-paths.ts";
import { dictionaryGrammar } from "../../../course/dictionary-grammar.ts";
import {
  indexWordsOf,
  normalize,
  type Side,
  sides,
  wordListNumber,
} from "../../../course/dictionary-normalization.ts";
import type { KnownWords, Translated, WordList } from "../../../course/records.ts";
import type { Requests } from "../../platform/requests.ts";
import { CourseSentences } from "./course-sentences.ts";
import { SpellChecker } from "./spell-checker.ts";
import { TranslationFinder } from "./translation-finder.ts";

export class DictionaryFiles {
  private readonly lists = new Map<number, WordList>();
  private readonly spellCheckers: Partial<Record<Side, SpellChecker>> = {};
  private sentences: CourseSentences | null = null;

  constructor(private readonly requests: Pick<Requests, "read">) {}

  async translationFinderFor(text: string): Promise<TranslationFinder | null> {
    const words = sides.flatMap((side) => indexWordsOf(normalize[side](text)));
    const forms = words.flatMap((word) => dictionaryGrammar?.possibleBaseForms(word) ?? []);
    const numbers = [...new Set([...words, ...forms].map(wordListNumber))];
    const lists = await Promise.all(numbers.map((number) => this.list(number)));
    if (lists.includes(null)) return null;
    return new TranslationFinder(new Map(this.lists));
  }

  private async list(number: number): Promise<WordList | null> {
    const list = this.lists.get(number) ?? (await this.requests.read<WordList>(wordListFile(number)));
    if (list) this.lists.set(number, list);
    return list;
  }

  async spellChecker(side: Side): Promise<SpellChecker | null> {
    const spelling = this.spellCheckers[side]
      ? null
      : await this.requests.read<KnownWords>(spellingFile(side));
    if (spelling) this.spellCheckers[side] = new SpellChecker(side, spelling);
    return this.spellCheckers[side] ?? null;
  }

  async courseSentences(): Promise<CourseSentences | null> {
    if (!this.sentences) {
      const sentences = await this.requests.read<Translated[]>(courseWideFiles.sentences);
      this.sentences = sentences && new CourseSentences(sentences);
    }
    return this.sentences;
  }
}
