import type { ModuleKey } from "../../app/addresses.ts";
import type { LessonContent } from "../../course/records.ts";
import type { PictureWish, SpeechWish, Voice, Wish } from "../media/wish.ts";
import type { Spoken } from "./text.ts";

/** A lesson as the app gets it, and what each of its media files holds, by the file's address. */
export interface CompiledLesson<Module extends ModuleKey = ModuleKey, Content = LessonContent[Module]> {
  content: Content;
  media: Map<string, Wish>;
}

/** Written into every record; players colour their lessons by groups of their own. */
export const btnColor = ["#0a5d90", "#063561", "#0a5d90", "#063561"];

/** Gathers the media of one lesson folder. */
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
    this.files.set(`screens/${this.module}${this.number}.jpg`, { kind: "picture", line, use: "thumbnail" });
  }

  /** `name` stands in the lesson's folder: "images/pic3.jpg". */
  picture(name: string, line: string, use: PictureWish["use"] = "lesson"): void {
    this.files.set(`${this.folder}/${name}`, { kind: "picture", line, use });
  }

  /** `name` carries no extension: "sounds/sound5". */
  sound(name: string, said: Spoken, voice: Voice, speed: SpeechWish["speed"] = "fast"): void {
    this.files.set(`${this.folder}/${name}.mp3`, { kind: "speech", ...said, voice, speed });
  }

  /** Outside the lesson's folder, where other lessons or screens look for it. */
  shared(path: string, wish: Wish): void {
    this.files.set(path, wish);
  }

  /** Man and woman take turns, from item to item and from lesson to lesson. */
  voiceOf(item: number): Voice {
    return (this.number + item) % 2 === 0 ? "woman" : "man";
  }

  private get folder(): string {
    return `${this.module}/${this.number}`;
  }
}
