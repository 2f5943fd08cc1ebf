import { signal } from "@preact/signals";
import type { ConvoLessonContent } from "../../../course/lesson-content.ts";
import { plainSentence } from "../../exercise/language-practice-sentences.ts";
import { lessonAccentColor } from "../../lesson/lesson-accent-color.ts";
import type { CountedSkill } from "../../progress/language-practice-scores.ts";
import { lessonContentAddress } from "../../screen-addresses.ts";
import type { SecondaryScreenContext } from "../secondary-screen-startup.tsx";
import type { FindNextSentence } from "./sentence-picker.ts";

const minLength = 11;

/**
 * Gives out the lines of a conversation one by one. Each skill continues at the line where the learner left
 * it on this device.
 */
export class ConversationLines {
  readonly title = signal("");
  readonly accent = signal(lessonAccentColor("convo", {}));
  readonly position = signal<{ line: number; lines: number } | null>(null);
  private content: ConvoLessonContent | null = null;

  constructor(
    private readonly context: SecondaryScreenContext,
    readonly number: number,
  ) {
    void this.readContent();
  }

  private async readContent(): Promise<ConvoLessonContent | null> {
    const { requests } = this.context.platform;
    const content =
      this.content ?? (await requests.read<ConvoLessonContent>(lessonContentAddress("convo", this.number)));
    // Keeps content that another request has loaded meanwhile, even if this request failed and returned null.
    this.content ??= content;
    this.title.value = this.content?.lessonTitle ?? "";
    this.accent.value = lessonAccentColor("convo", this.content ?? {});
    return this.content;
  }

  private storeKeyOf(skill: CountedSkill): string {
    return `convoBonus${this.number}|${skill}`;
  }

  hasStoredLine(skill: CountedSkill): boolean {
    return this.context.learner.storedTexts.get(this.storeKeyOf(skill)) !== null;
  }

  restart(skill: CountedSkill): void {
    this.context.learner.storedTexts.remove(this.storeKeyOf(skill));
  }

  linesFor(skill: CountedSkill): FindNextSentence {
    const { storedTexts } = this.context.learner;
    const key = this.storeKeyOf(skill);
    // The stored number is one less than the index of the line: "-1" stands for the first line.
    const stored = Number.parseInt(storedTexts.get(key) ?? "", 10);
    let line = Number.isNaN(stored) ? 0 : stored + 1;
    return async () => {
      const content = await this.readContent();
      if (!content) return "out of reach";
      for (const lines = content.items.length; line < lines; ) {
        line += 1;
        const sentence = plainSentence(content.items[line - 1]);
        if (!sentence || sentence.foreign.length < minLength) continue;
        storedTexts.set(key, String(line - 2));
        this.position.value = { line, lines };
        return sentence;
      }
      storedTexts.remove(key);
      return "no more";
    };
  }
}
