import { signal } from "@preact/signals";
import { courseLang } from "../../../course/config.ts";
import { gatheredFiles } from "../../../course/gathered-files.ts";
import type { PhrasesContent } from "../../../course/records.ts";
import { config } from "../../config.ts";
import type { Platform } from "../../platform/platform.ts";
import { type Found, lookUpEither, translationsOf } from "./look-up.ts";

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

const codes: Record<LangMode, string> = { foreign: courseLang, english: "en" };
const other = { foreign: "english", english: "foreign" } as const;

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

  otherDirection = (): void => this.switchTo(other[this.langMode.value]);

  /** Of two texts on their way the later answer stays. */
  translate = async (text: string): Promise<void> => {
    this.waiting.value++;
    const result = await this.answerTo(text, this.langMode.value);
    this.waiting.value--;
    this.result.value = result;
  };

  private async answerTo(text: string, into: LangMode): Promise<Result | null> {
    const reply = await this.platform.requests.post(`${config.accountServerBase}/translation`, {
      text,
      from: codes[other[into]],
      to: codes[into],
    }).reply;
    const hasService = reply.kind === "answered" && reply.status === 200;
    // "No content" is how the server says that it has no translation service.
    const hasNone = reply.kind === "answered" && reply.status === 204;
    if ((hasService || hasNone) && !text.trim()) return null;
    const byService = hasService && { translation: reply.text, lang: codes[into], text, fromLessons: null };
    // A service gives back what it doesn't know.
    if (byService && !isSame(reply.text, text)) return byService;

    this.phrases ??= await this.platform.requests.read<PhrasesContent>(gatheredFiles.phrases);
    const { fromLessons, typedIn } = lookUpEither(this.phrases ?? nothingKnown, text, other[into]);
    if (typedIn === into) {
      this.switchTo(other[into]);
      if (byService) return this.answerTo(text, other[into]);
    }
    if (byService) return byService;
    if (hasNone && this.phrases) {
      const translation = translationsOf(fromLessons.words, typedIn).join(", ");
      return {
        translation: translation || nothingWhole(fromLessons),
        lang: translation ? codes[other[typedIn]] : "en",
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

const isSame = (one: string, other: string) => one.trim().toLowerCase() === other.trim().toLowerCase();

/** Above what is known of a text that has no translation of its own. */
function nothingWhole({ parts, sentences }: Found): string {
  if (parts.length) return "Word by word";
  return sentences.length ? "In a sentence" : "No translation found.";
}
