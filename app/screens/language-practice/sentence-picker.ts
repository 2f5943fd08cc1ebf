import {
  languagePracticeSentencesFile,
  oneSentencePerLessonFile,
} from "../../../course/course-wide-file-paths.ts";
import {
  type AnyLessonContent,
  type ContentItem,
  type FlashCardReference,
  itemsOfLesson,
  type LanguagePracticeSentences,
  type PlainSentence,
} from "../../../course/lesson-content.ts";
import { isLessonAvailable } from "../../../course/map/available-lessons.ts";
import { type ModuleKey, moduleOfCard } from "../../../course/modules.ts";
import { plainSentence } from "../../exercise/language-practice-sentences.ts";
import { connectionTimeoutMs } from "../../platform/connection-timeout.ts";
import type { Platform } from "../../platform/platform.ts";
import type { SentenceLength } from "../../progress/language-practice-scores.ts";
import { lessonContentAddress } from "../../screen-addresses.ts";

/** "no more" if all sentences were practiced, "out of reach" if the remaining ones can't be loaded now. */
export type NoSentenceReason = "no more" | "out of reach";

export type FindNextSentence = () => Promise<PlainSentence | NoSentenceReason>;

/**
 * How long the app looks for a sentence that loads. On a dead connection, each recording and each lesson fails only
 * after a timeout.
 */
const longestSearchMs = 15_000;

export class SentencePicker {
  private readonly items = new Map<string, readonly ContentItem[]>();
  private readonly all = new Map<SentenceLength, LanguagePracticeSentences>();
  private readonly usedRecordings = new Set<string>();

  constructor(private readonly platform: Platform) {}

  random =
    (length: SentenceLength): FindNextSentence =>
    async () => {
      const all = this.all.get(length);
      if (all) return this.drawSentence(all);
      const found = await this.drawSentence(await this.fetch(oneSentencePerLessonFile(length)));
      const others = this.fetch(languagePracticeSentencesFile(length)).then((all) => {
        if (all) this.all.set(length, all);
        return all;
      });
      return typeof found === "string" ? this.drawSentence(await others) : found;
    };

  private fetch(address: string): Promise<LanguagePracticeSentences | null> {
    return this.platform.requests.read(address);
  }

  /**
   * Draws a random sentence whose recording can be loaded. Each module is equally likely, and so is each lesson of a
   * module.
   */
  private async drawSentence(
    all: LanguagePracticeSentences | null,
  ): Promise<PlainSentence | NoSentenceReason> {
    if (!all) return "out of reach";
    const modules = Object.values(all)
      .map((lessons) => Object.values(lessons).map((sentences) => this.unused(sentences)))
      .map((lessons) => lessons.filter((sentences) => sentences.length > 0))
      .filter((lessons) => lessons.length > 0);
    const { clock } = this.platform.scope;
    const end = clock.elapsed() + longestSearchMs;
    const hasUnusedSentences = modules.length > 0;
    let previous: PlainSentence[] = [];
    while (modules.length && clock.elapsed() < end) {
      const lessons = this.pick(modules);
      const sentences = this.pick(lessons);
      const drawn = this.pick(sentences);
      // Also tries the sentence drawn before: on a slow connection, its recording may have arrived by now.
      const found = await this.firstLoaded([drawn, ...previous]);
      if (found) return this.markUsed(found);
      previous = [drawn];
      lessons.splice(lessons.indexOf(sentences), 1);
      if (!lessons.length) modules.splice(modules.indexOf(lessons), 1);
    }
    return hasUnusedSentences ? "out of reach" : "no more";
  }

  private firstLoaded(sentences: readonly PlainSentence[]): Promise<PlainSentence | null> {
    const loading = sentences.map(async (sentence) => {
      if (await this.platform.sound.prepare([sentence.fast])) return sentence;
      throw new Error(`${sentence.fast} can't be had`);
    });
    return Promise.any(loading).catch(() => null);
  }

  private unused(sentences: readonly PlainSentence[]): PlainSentence[] {
    return sentences.filter(({ fast }) => !this.usedRecordings.has(fast));
  }

  ofCards(cards: readonly FlashCardReference[]): FindNextSentence {
    const left = [...cards];
    const { clock } = this.platform.scope;
    return async () => {
      const end = clock.elapsed() + longestSearchMs;
      for (let tries = left.length; tries > 0 && clock.elapsed() < end; tries--) {
        const card = left.shift()!;
        const items = await this.read(moduleOfCard(card), card.lesson);
        const sentence = plainSentence(items?.[card.item - 1]);
        if (sentence) return this.markUsed(sentence);
        if (!items && isLessonAvailable(`${moduleOfCard(card)}${card.lesson}`)) left.push(card);
      }
      return left.length > 0 ? "out of reach" : "no more";
    };
  }

  private async read(module: ModuleKey, lesson: number): Promise<readonly ContentItem[] | null> {
    const address = lessonContentAddress(module, lesson);
    const known = this.items.get(address);
    if (known) return known;
    const content = await this.platform.requests.read<AnyLessonContent>(address, connectionTimeoutMs);
    if (!content) return null;
    const items = itemsOfLesson(content);
    this.items.set(address, items);
    return items;
  }

  private markUsed(sentence: PlainSentence): PlainSentence {
    this.usedRecordings.add(sentence.fast);
    return sentence;
  }

  private pick<Item>(items: readonly Item[]): Item {
    return items[Math.floor(this.platform.random() * items.length)]!;
  }
}
