import { signal } from "@preact/signals";
import { courseLang } from "../../../course/config.ts";
import { gatheredFiles } from "../../../course/gathered-files.ts";
import type { PhrasesContent } from "../../../course/records.ts";
import { config } from "../../config.ts";
import type { Platform } from "../../platform/platform.ts";
import { type Found, lookUp, type Side, translationsOf } from "./look-up.ts";

/** The language that is translated into. */
export type LangMode = "foreign" | "english";

export interface Result {
  translation: string;
  /** Of the translation; a message in its place is English. */
  lang: string;
  /** What was translated. */
  text: string;
  /** What the lessons know of the text; null when a translation service answered. */
  fromLessons: Found | null;
}

const nothingKnown: PhrasesContent = { words: [], sentences: [] };

/** On the device, whoever uses it: there while texts are translated into English. */
const directionKey = "englishTranslation";

export class Dictionary {
  readonly langMode = signal<LangMode>("foreign");
  readonly result = signal<Result | null>(null);
  /** Texts on their way. */
  readonly waiting = signal(0);

  /** Read when a text first needs them. */
  private phrases: PhrasesContent | null = null;

  constructor(private readonly platform: Pick<Platform, "store" | "requests">) {
    if (platform.store.get(directionKey) !== null) this.langMode.value = "english";
  }

  switchTo = (mode: LangMode): void => {
    this.langMode.value = mode;
    if (mode === "english") this.platform.store.set(directionKey, "ON");
    else this.platform.store.remove(directionKey);
  };

  otherDirection = (): void => this.switchTo(this.langMode.value === "english" ? "foreign" : "english");

  /** Of two texts on their way the later answer stays. */
  translate = async (text: string): Promise<void> => {
    this.waiting.value++;
    const result = await this.answerTo(text, this.langMode.value);
    this.waiting.value--;
    this.result.value = result;
  };

  private async answerTo(text: string, mode: LangMode): Promise<Result | null> {
    const [from, to] = mode === "english" ? [courseLang, "en"] : ["en", courseLang];
    const request = this.platform.requests.post(`${config.accountServerBase}/translation`, {
      text,
      from,
      to,
    });
    const reply = await request.reply;
    const hasService = reply.kind === "answered" && reply.status === 200;
    // "No content" is how the server says that it has no translation service.
    const hasNone = reply.kind === "answered" && reply.status === 204;
    if ((hasService || hasNone) && !text.trim()) return null;
    if (hasService) return { translation: reply.text, lang: to, text, fromLessons: null };

    const side: Side = mode === "english" ? "foreign" : "english";
    this.phrases ??= await this.platform.requests.read<PhrasesContent>(gatheredFiles.phrases);
    const { phrases } = this;
    const fromLessons = lookUp(phrases ?? nothingKnown, text, side);
    if (hasNone && phrases) {
      const translation = translationsOf(fromLessons.words, side).join(", ");
      return {
        translation: translation || nothingWhole(fromLessons),
        lang: translation ? to : "en",
        text,
        fromLessons: { ...fromLessons, words: [] },
      };
    }
    return {
      translation: "Oops. Could not connect to web server.",
      lang: "en",
      text: "Please try again when you have a stable internet connection.",
      fromLessons,
    };
  }
}

/** Above what is known of a text that has no translation of its own. */
function nothingWhole({ parts, sentences }: Found): string {
  if (parts.length) return "Word by word";
  return sentences.length ? "In a sentence" : "No translation found.";
}
