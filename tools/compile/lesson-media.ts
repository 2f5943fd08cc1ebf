import { type ModuleKey, modules } from "../../course/modules.ts";
import type { Card, Item, LessonContent } from "../../course/records.ts";
import type { MediaRecipe, PictureRecipe, SpeechRecipe, Voice } from "../media/media-recipe.ts";
import type { SpokenText } from "./source-markup.ts";

/** A lesson as the app loads it, with instructions for making each of its media files, by path. */
export interface CompiledLesson<Module extends ModuleKey = ModuleKey, Content = LessonContent[Module]> {
  content: Content;
  media: Map<string, MediaRecipe>;
  /** Set to `false` if the practice of all words leaves out this lesson. */
  inPractice?: false;
}

/**
 * Collects the recordings and pictures of a lesson. Each method adds a file and returns its address, so that file names
 * are defined only here.
 */
export class LessonMedia {
  readonly files = new Map<string, MediaRecipe>();

  constructor(
    private readonly module: ModuleKey,
    private readonly number: number,
  ) {}

  /** Adds the background of the lesson's page, and the lesson's small picture in the menus. */
  addCover(line: string): void {
    this.addPicture("images/background.png", line, "background");
    this.addThumbnail(line);
  }

  addThumbnail(line: string): void {
    this.add(`screens/${this.module}${this.number}.jpg`, { kind: "picture", line, use: "thumbnail" });
  }

  /** Adds a picture. `name` is relative to the lesson's folder, for example "images/pic3.jpg". */
  addPicture(name: string, line: string, use: PictureRecipe["use"] = "lesson"): string {
    return this.add(`${this.folder}/${name}`, { kind: "picture", line, use });
  }

  /**
   * Adds a recording. `name` has no extension, for example "sounds/sound5". English texts are always read by the
   * narrator.
   */
  addRecording(name: string, said: SpokenText, voice: Voice, speed: SpeechRecipe["speed"] = "fast"): string {
    const path = `${this.folder}/${name}.mp3`;
    const speaker = said.language === "en" ? "narrator" : voice;
    return this.add(path, { kind: "speech", ...said, voice: speaker, speed });
  }

  /**
   * Adds a fast recording with this number, and a slow one with the next number. The slow one ends before the first
   * pause, which " _ " marks, as in "Be _ barco".
   */
  addBothSpeeds(series: string, number: number, said: SpokenText, voice: Voice): Pick<Item, "fast" | "slow"> {
    const text = said.text.split(" _ ")[0]!;
    return {
      fast: this.addRecording(`sounds/${series}${number}`, said, voice),
      slow: this.addRecording(`sounds/${series}${number + 1}`, { ...said, text }, voice, "slow"),
    };
  }

  /** Adds a file by its full path, for other lessons or screens. */
  add(path: string, recipe: MediaRecipe): string {
    this.files.set(path, recipe);
    return `/${path}`;
  }

  /** Returns the reference by which flash cards find an example of the lesson. Examples are counted from 1. */
  flashCard(item: number): Card {
    return { lesson: this.number, item, category: modules[this.module].cardLetter };
  }

  /** Returns the voice for an example. Women and men take turns, from example to example and from lesson to lesson. */
  voiceOf(item: number): Voice {
    return (this.number + item) % 2 === 0 ? "woman" : "man";
  }

  private get folder(): string {
    return `${this.module}/${this.number}`;
  }
}
