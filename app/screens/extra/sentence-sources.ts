import { firstSentencesFile, sentencesFile } from "../../../course/data-file-paths.ts";
import { type ModuleKey, moduleOfCard } from "../../../course/modules.ts";
import {
  type Card,
  type Item,
  itemsOf,
  type LessonContent,
  type PlainSentence,
  type PracticeSentences,
} from "../../../course/records.ts";
import { plainSentence } from "../../exercise/plain-sentence.ts";
import type { Platform } from "../../platform/platform.ts";
import type { SentenceLength } from "../../progress/language-practice-scores.ts";

/**
 * Why there is no next sentence: all sentences were practiced, or the remaining ones can't be loaded now.
 */
export type EndReason = "no more" | "out of reach";

/** A function that returns the next sentence each time it is called. */
export type SentenceSource = () => Promise<PlainSentence | EndReason>;

/**
 * How long the app looks for a sentence whose recording can be loaded. On a dead connection each recording
 * fails only after a timeout.
 */
const longestSearchMs = 15_000;

/** Provides sentences from all lessons for practice. Random sentences don't repeat. */
export class PracticeSentenceSource {
  private readonly items = new Map<string, readonly Item[]>();
  private readonly all = new Map<SentenceLength, PracticeSentences>();
  /** Sentences that were already practiced. Each is identified by the address of its recording. */
  private readonly used = new Set<string>();

  constructor(private readonly platform: Platform) {}

  random =
    (length: SentenceLength): SentenceSource =>
    async () => {
      const all = this.all.get(length);
      if (all) return this.draw(all);
      const found = await this.draw(await this.fetch(firstSentencesFile(length)));
      // Loads the list of all sentences while the learner practices the first sentence.
      const others = this.fetch(sentencesFile(length)).then((all) => {
        if (all) this.all.set(length, all);
        return all;
      });
      return typeof found === "string" ? this.draw(await others) : found;
    };

  private fetch(address: string): Promise<PracticeSentences | null> {
    return this.platform.requests.read(address);
  }

  /**
   * Chooses a random sentence that wasn't practiced yet. All modules are equally likely, and so are all
   * lessons of a module.
   */
  private async draw(all: PracticeSentences | null): Promise<PlainSentence | EndReason> {
    if (!all) return "out of reach";
    const modules = Object.values(all)
      .map((lessons) => Object.values(lessons).map((sentences) => this.unused(sentences)))
      .map((lessons) => lessons.filter((sentences) => sentences.length > 0))
      .filter((lessons) => lessons.length > 0);
    const { clock } = this.platform.scope;
    const end = clock.now() + longestSearchMs;
    const isLeft = modules.length > 0;
    let before: PlainSentence[] = [];
    while (modules.length && clock.now() < end) {
      const lessons = this.pick(modules);
      const sentences = this.pick(lessons);
      const drawn = this.pick(sentences);
      // Uses the first sentence whose recording can be loaded. Offline, only some recordings are on the
      // device. The sentence drawn before is tried again, because its recording may still arrive on a slow
      // connection.
      const found = await this.firstLoaded([drawn, ...before]);
      if (found) return this.markUsed(found);
      before = [drawn];
      lessons.splice(lessons.indexOf(sentences), 1);
      if (!lessons.length) modules.splice(modules.indexOf(lessons), 1);
    }
    return isLeft ? "out of reach" : "no more";
  }

  /**
   * Loads the recordings of all given sentences at once, and returns the sentence whose recording is ready
   * first. Returns null if no recording can be loaded.
   */
  private firstLoaded(sentences: readonly PlainSentence[]): Promise<PlainSentence | null> {
    const loading = sentences.map(async (sentence) => {
      if (await this.platform.sound.prepare([sentence.fast])) return sentence;
      throw new Error(`${sentence.fast} can't be had`);
    });
    return Promise.any(loading).catch(() => null);
  }

  private unused(sentences: readonly PlainSentence[]): PlainSentence[] {
    return sentences.filter(({ fast }) => !this.used.has(fast));
  }

  /**
   * Provides the sentences on the learner's flash cards, in the order of the cards. Skips cards that
   * contain no sentence.
   */
  ofCards(cards: readonly Card[]): SentenceSource {
    let left = [...cards];
    return async () => {
      const missed: Card[] = [];
      for (let card = left.shift(); card; card = left.shift()) {
        const items = await this.read(moduleOfCard(card), card.lesson);
        const sentence = plainSentence(items?.[card.item - 1]);
        if (sentence) return this.markUsed(sentence);
        if (!items) missed.push(card);
      }
      left = missed;
      return missed.length > 0 ? "out of reach" : "no more";
    };
  }

  private async read(module: ModuleKey, lesson: number): Promise<readonly Item[] | null> {
    const address = `/${module}/${lesson}/content.json`;
    const known = this.items.get(address);
    if (known) return known;
    const content = await this.platform.requests.read<LessonContent[ModuleKey]>(address);
    if (!content) return null;
    const items = itemsOf(content);
    this.items.set(address, items);
    return items;
  }

  private markUsed(sentence: PlainSentence): PlainSentence {
    this.used.add(sentence.fast);
    return sentence;
  }

  private pick<Item>(items: readonly Item[]): Item {
    return items[Math.floor(this.platform.random() * items.length)]!;
  }
}
