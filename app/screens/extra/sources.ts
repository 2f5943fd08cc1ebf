import { gatheredFiles } from "../../../course/gathered-files.ts";
import { type ModuleKey, moduleOfCard } from "../../../course/modules.ts";
import {
  type Card,
  type Item,
  itemsOf,
  type LessonContent,
  type PlainSentence,
  type PracticeSentences,
} from "../../../course/records.ts";
import { lengthOf, sentenceOf } from "../../exercise/plain-sentence.ts";
import type { Platform } from "../../platform/platform.ts";
import type { SentenceLength } from "../../progress/extra-scores.ts";

/** Where the next sentence comes from; null when there are no more. */
export type Source = () => Promise<PlainSentence | null>;

/** On a network that answers nothing each recording takes its time to fail: nobody waits for all of them. */
const longestSearchMs = 15_000;

/** The sentences of all lessons. No sentence comes twice at random. */
export class Sentences {
  private readonly items = new Map<string, Promise<readonly Item[]>>();
  private all: Promise<PracticeSentences | null> | undefined;
  /** By their recordings. */
  private readonly used = new Set<string>();

  constructor(private readonly platform: Platform) {}

  /** Random sentences of a length: every module is as likely as the others, and within it every lesson. */
  random =
    (length: SentenceLength): Source =>
    async () => {
      this.all ??= this.platform.requests.read<PracticeSentences>(gatheredFiles.sentences);
      const modules = Object.values((await this.all) ?? {})
        .map((lessons) => Object.values(lessons).map((sentences) => this.unused(sentences, length)))
        .map((lessons) => lessons.filter((sentences) => sentences.length > 0))
        .filter((lessons) => lessons.length > 0);
      const { clock } = this.platform.scope;
      const end = clock.now() + longestSearchMs;
      while (modules.length && clock.now() < end) {
        const lessons = this.pick(modules);
        const sentences = this.pick(lessons);
        const drawn = this.pick(sentences);
        // Without a network only some recordings are on the device.
        if (await this.platform.sound.prepare([drawn.fast])) return this.use(drawn);
        lessons.splice(lessons.indexOf(sentences), 1);
        if (!lessons.length) modules.splice(modules.indexOf(lessons), 1);
      }
      return null;
    };

  private unused(sentences: readonly PlainSentence[], length: SentenceLength): PlainSentence[] {
    return sentences.filter(({ foreign, fast }) => lengthOf(foreign) === length && !this.used.has(fast));
  }

  /** The learner's own cards, in their order. What is no sentence is passed over. */
  ofCards(cards: readonly Card[]): Source {
    const left = [...cards];
    return async () => {
      for (let card = left.shift(); card; card = left.shift()) {
        const items = await this.read(moduleOfCard(card), card.lesson);
        const sentence = sentenceOf(items[card.item - 1]);
        if (sentence) return this.use(sentence);
      }
      return null;
    };
  }

  private read(module: ModuleKey, lesson: number): Promise<readonly Item[]> {
    const address = `/${module}/${lesson}/content.json`;
    const known = this.items.get(address);
    if (known) return known;
    const content = this.platform.requests.read<LessonContent[ModuleKey]>(address);
    const items = content.then((lesson) => (lesson ? itemsOf(lesson) : []));
    this.items.set(address, items);
    return items;
  }

  private use(sentence: PlainSentence): PlainSentence {
    this.used.add(sentence.fast);
    return sentence;
  }

  private pick<Item>(items: readonly Item[]): Item {
    return items[Math.floor(this.platform.random() * items.length)]!;
  }
}
