import {
  courseWideFiles,
  dictionaryPartFile,
  spellingWordsFile,
} from "../../../course/course-wide-file-paths.ts";
import {
  type DictionarySide,
  dictionaryPartNumber,
  dictionarySides,
  distinctiveWordsOf,
  normalizeForDictionary,
} from "../../../course/dictionary-normalization.ts";
import { grammarRulesForDictionary } from "../../../course/grammar-rules-for-dictionary.ts";
import type { DictionaryPart, SpellingWords, TranslationPair } from "../../../course/lesson-content.ts";
import type { Requests } from "../../platform/requests.ts";
import { CourseSentences } from "./course-sentences.ts";
import { LoadedDictionary } from "./loaded-dictionary.ts";
import { TypoCorrector } from "./typo-corrector.ts";

export class DictionaryFiles {
  private readonly parts = new Map<number, DictionaryPart>();
  private readonly typoCorrectors: Partial<Record<DictionarySide, TypoCorrector>> = {};
  private sentences: CourseSentences | null = null;

  constructor(private readonly requests: Pick<Requests, "read">) {}

  async loadDictionaryFor(text: string): Promise<LoadedDictionary | null> {
    const words = dictionarySides.flatMap((side) => distinctiveWordsOf(normalizeForDictionary[side](text)));
    const forms = words.flatMap((word) => grammarRulesForDictionary?.possibleBaseForms(word) ?? []);
    const numbers = [...new Set([...words, ...forms].map(dictionaryPartNumber))];
    const parts = await Promise.all(numbers.map((number) => this.part(number)));
    if (parts.includes(null)) return null;
    return new LoadedDictionary(new Map(this.parts));
  }

  private async part(number: number): Promise<DictionaryPart | null> {
    const part =
      this.parts.get(number) ?? (await this.requests.read<DictionaryPart>(dictionaryPartFile(number)));
    if (part) this.parts.set(number, part);
    return part;
  }

  async typoCorrector(side: DictionarySide): Promise<TypoCorrector | null> {
    const spelling = this.typoCorrectors[side]
      ? null
      : await this.requests.read<SpellingWords>(spellingWordsFile(side));
    if (spelling) this.typoCorrectors[side] = new TypoCorrector(side, spelling);
    return this.typoCorrectors[side] ?? null;
  }

  async courseSentences(): Promise<CourseSentences | null> {
    if (!this.sentences) {
      const sentences = await this.requests.read<TranslationPair[]>(courseWideFiles.dictionarySentences);
      this.sentences = sentences && new CourseSentences(sentences);
    }
    return this.sentences;
  }
}
