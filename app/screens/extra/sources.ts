import { type Item, itemsOf, type LessonContent } from "../../../course/records.ts";
import type { ModuleKey } from "../../addresses.ts";
import type { Platform } from "../../platform/platform.ts";
import { type Card, cardCategories } from "../../progress/cards.ts";
import type { SentenceLength } from "../../progress/extra-scores.ts";
import { type Sentence, sentenceLessons, sentenceOf, sentencesIn } from "./sentences.ts";

/** Where the next sentence comes from; null when there are no more. */
export type Source = () => Promise<Sentence | null>;

/** The sentences of all lessons. Each lesson is read once, and no sentence comes twice at random. */
export class Sentences {
  private readonly items = new Map<string, Promise<readonly Item[]>>();
  /** By their recordings. */
  private readonly used = new Set<string>();

  constructor(private readonly platform: Platform) {}

  /** Random sentences of a length: every module is as likely as the others, and within it every lesson. */
  random =
    (length: SentenceLength): Source =>
    async () => {
      const left = new Map([...sentenceLessons].map(([module, lessons]) => [module, [...lessons]]));
      while (left.size) {
        const module = this.pick([...left.keys()]);
        const lessons = left.get(module)!;
        const lesson = this.pick(lessons);
        const sentences = sentencesIn(await this.read(module, lesson), length);
        const unused = sentences.filter(({ fast }) => !this.used.has(fast));
        const drawn = unused.length ? this.pick(unused) : null;
        // Without a network only some recordings are on the device.
        if (drawn && (await this.platform.sound.prepare([drawn.fast]))) return this.use(drawn);
        lessons.splice(lessons.indexOf(lesson), 1);
        if (!lessons.length) left.delete(module);
      }
      return null;
    };

  /** The learner's own cards, in their order. What is no sentence is passed over. */
  ofCards(cards: readonly Card[]): Source {
    const left = [...cards];
    return async () => {
      for (let card = left.shift(); card; card = left.shift()) {
        const items = await this.read(cardCategories[card.category], card.lesson);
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

  private use(sentence: Sentence): Sentence {
    this.used.add(sentence.fast);
    return sentence;
  }

  private pick<Item>(items: readonly Item[]): Item {
    return items[Math.floor(this.platform.random() * items.length)]!;
  }
}
