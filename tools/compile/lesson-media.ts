import { type ModuleKey, modules } from "../../course/modules.ts";
import type { Card, Item, LessonContent } from "../../course/records.ts";
import type { PictureWish, SpeechWish, Voice, Wish } from "../media/wish.ts";
import type { Spoken } from "./source-markup.ts";

/** A lesson as the app gets it, and what each of its media files holds, by the file's path. */
export interface CompiledLesson<Module extends ModuleKey = ModuleKey, Content = LessonContent[Module]> {
  content: Content;
  media: Map<string, Wish>;
  /** `false`: the extra practice of all words leaves it out. */
  inPractice?: false;
}

/**
 * Gathers the media of one lesson folder. Whoever wishes for a file gets its address, and writes it into the record:
 * no other place knows how files are named.
 */
export class LessonMedia {
  readonly files = new Map<string, Wish>();

  constructor(
    private readonly module: ModuleKey,
    private readonly number: number,
  ) {}

  /** The page's background and the lesson's picture in the menus come from the same line. */
  cover(line: string): void {
    this.picture("images/background.png", line, "background");
    this.thumbnail(line);
  }

  /** The lesson's picture in the menus. */
  thumbnail(line: string): void {
    this.shared(`screens/${this.module}${this.number}.jpg`, { kind: "picture", line, use: "thumbnail" });
  }

  /** `name` stands in the lesson's folder: "images/pic3.jpg". */
  picture(name: string, line: string, use: PictureWish["use"] = "lesson"): string {
    return this.shared(`${this.folder}/${name}`, { kind: "picture", line, use });
  }

  /** `name` carries no extension: "sounds/sound5". Whoever reads the Spanish, one narrator explains in English. */
  sound(name: string, said: Spoken, voice: Voice, speed: SpeechWish["speed"] = "fast"): string {
    const path = `${this.folder}/${name}.mp3`;
    const speaker = said.language === "en" ? "narrator" : voice;
    return this.shared(path, { kind: "speech", ...said, voice: speaker, speed });
  }

  /**
   * The recordings `number` and `number + 1` of a series: fast, then slow. What comes after a pause ("Be _ barco") is
   * not said again.
   */
  bothSpeeds(series: string, number: number, said: Spoken, voice: Voice): Pick<Item, "fast" | "slow"> {
    const text = said.text.split(" _ ")[0]!;
    return {
      fast: this.sound(`sounds/${series}${number}`, said, voice),
      slow: this.sound(`sounds/${series}${number + 1}`, { ...said, text }, voice, "slow"),
    };
  }

  /** Outside the lesson's folder, where other lessons or screens look for it. */
  shared(path: string, wish: Wish): string {
    this.files.set(path, wish);
    return `/${path}`;
  }

  /** The flash card that the example at this place makes, counted from 1. */
  card(item: number): Card {
    return { lesson: this.number, item, category: modules[this.module].cardLetter };
  }

  /** Man and woman take turns, from item to item and from lesson to lesson. */
  voiceOf(item: number): Voice {
    return (this.number + item) % 2 === 0 ? "woman" : "man";
  }

  private get folder(): string {
    return `${this.module}/${this.number}`;
  }
}
