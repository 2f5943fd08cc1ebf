import type { ContentItem, FlashCardReference, LessonContentByModule } from "../../course/lesson-content.ts";
import { type ModuleKey, modules } from "../../course/modules.ts";
import type { MediaRecipe, PictureRecipe, SpeechRecipe, Voice } from "../media/media-recipe.ts";
import type { SpokenText } from "./source-markup.ts";

export interface CompiledLesson<
  Module extends ModuleKey = ModuleKey,
  Content = LessonContentByModule[Module],
> {
  content: Content;
  media: Map<string, MediaRecipe>;
  /** `false` leaves the lesson out of the combined practice, which mixes questions of all lessons. */
  inCombinedPractice?: false;
}

/** Collects the pictures and recordings of a lesson, as recipes from which the files are made later. */
export class LessonMediaCollector {
  readonly files = new Map<string, MediaRecipe>();

  constructor(
    private readonly module: ModuleKey,
    private readonly number: number,
  ) {}

  addCover(line: string): void {
    this.addPicture("images/background.png", line, "background");
    this.addThumbnail(line);
  }

  addThumbnail(line: string): void {
    this.add(`screens/${this.module}${this.number}.jpg`, { kind: "picture", line, use: "thumbnail" });
  }

  addPicture(name: string, line: string, use: PictureRecipe["use"] = "lesson"): string {
    return this.add(`${this.folder}/${name}`, { kind: "picture", line, use });
  }

  /** Adds a recording and returns its address. The narrator reads all English texts, whatever the `voice`. */
  addRecording(name: string, said: SpokenText, voice: Voice, speed: SpeechRecipe["speed"] = "fast"): string {
    const path = `${this.folder}/${name}.mp3`;
    const speaker = said.language === "en" ? "narrator" : voice;
    return this.add(path, { kind: "speech", ...said, voice: speaker, speed });
  }

  /**
   * Adds a fast recording, and a slow one with the next number. The slow one ends before the first pause (" _ "): of
   * "Be _ barco" it only says "be".
   */
  addBothSpeeds(
    series: string,
    number: number,
    said: SpokenText,
    voice: Voice,
  ): Pick<ContentItem, "fast" | "slow"> {
    const text = said.text.split(" _ ")[0]!;
    return {
      fast: this.addRecording(`sounds/${series}${number}`, said, voice),
      slow: this.addRecording(`sounds/${series}${number + 1}`, { ...said, text }, voice, "slow"),
    };
  }

  add(path: string, recipe: MediaRecipe): string {
    this.files.set(path, recipe);
    return `/${path}`;
  }

  flashCard(item: number): FlashCardReference {
    return { lesson: this.number, item, category: modules[this.module].cardLetter };
  }

  voiceOf(item: number): Voice {
    return (this.number + item) % 2 === 0 ? "woman" : "man";
  }

  private get folder(): string {
    return `${this.module}/${this.number}`;
  }
}
