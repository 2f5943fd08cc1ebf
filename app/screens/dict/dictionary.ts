import { signal } from "@preact/signals";
import { courseLang } from "../../../course/config.ts";
import { dictionaryAnswers, gatheredFiles } from "../../../course/gathered-files.ts";
import type { PhrasesContent, Translated } from "../../../course/records.ts";
import { config } from "../../config.ts";
import type { Platform } from "../../platform/platform.ts";
import type { Found, LookedUp, LookUp } from "./look-up.ts";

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

const nothing: Found = { answers: [], sentences: [], parts: [] };

/** The beginning of a whole page says enough. */
const longestQuestion = 500;

/** On the device, whoever uses it: there while texts are translated into English. */
const directionKey = "englishTranslation";

export class Dictionary {
  readonly langMode = signal<LangMode>("foreign");
  readonly result = signal<Result | null>(null);
  /** Texts on their way. */
  readonly waiting = signal(0);

  /** On the device itself, once that was needed. */
  private lookUpHere: LookUp | null = null;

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
    const from = other[into];
    // Whoever has no translation service needs it at once.
    const known = this.lookedUp(text, from);
    const reply = await this.platform.requests.post(`${config.accountServerBase}/translation`, {
      text,
      from: codes[from],
      to: codes[into],
    }).reply;
    const hasService = reply.kind === "answered" && reply.status === 200;
    // "No content" is how the server says that it has no translation service.
    const hasNone = reply.kind === "answered" && reply.status === 204;
    if ((hasService || hasNone) && !text.trim()) return null;
    const byService = hasService && { translation: reply.text, lang: codes[into], text, fromLessons: null };
    // A service gives back what it doesn't know.
    if (byService && !isSame(reply.text, text)) return byService;

    const lookedUp = await known;
    const { found, typedIn } = lookedUp ?? { found: nothing, typedIn: from };
    if (typedIn === into) {
      this.switchTo(from);
      if (byService) return this.answerTo(text, from);
    }
    if (byService) return byService;
    if (hasNone && lookedUp) {
      const translation = found.answers.join(", ");
      return {
        translation: translation || nothingWhole(found),
        lang: translation ? codes[other[typedIn]] : "en",
        text: found.meant ?? text,
        fromLessons: found,
      };
    }
    return {
      translation: "Oops. Could not connect to web server.",
      lang: "en",
      text: "Please try again when you have a stable internet connection.",
      fromLessons: { ...found, parts: [...answered(found, text, typedIn), ...found.parts] },
    };
  }

  /** The server does it as long as it can be reached: to have all words on the device takes a while on a slow line. */
  private async lookedUp(text: string, from: LangMode): Promise<LookedUp | null> {
    if (!text.trim()) return null;
    const { requests } = this.platform;
    const question = new URLSearchParams({ text: text.slice(0, longestQuestion), from });
    const answer = this.lookUpHere ? null : await requests.read<LookedUp>(`${dictionaryAnswers}?${question}`);
    if (answer) return answer;
    if (!this.lookUpHere) {
      const phrases = await requests.read<PhrasesContent>(gatheredFiles.phrases);
      if (phrases) this.lookUpHere = (await import("./look-up.ts")).lookingUpIn(phrases);
    }
    return this.lookUpHere?.(text, from) ?? null;
  }
}

/** Where something else stands in place of the translation. */
function answered({ answers }: Found, text: string, typedIn: LangMode): Translated[] {
  const translation = answers.join(", ");
  if (!translation) return [];
  return [typedIn === "foreign" ? [text, translation] : [translation, text]];
}

const isSame = (one: string, other: string) => one.trim().toLowerCase() === other.trim().toLowerCase();

/** Above what is known of a text that has no translation of its own. */
function nothingWhole({ parts, sentences, near }: Found): string {
  if (parts.length) return "Word by word";
  if (sentences.length) return "In a sentence";
  return near?.length ? "No translation found. Did you mean:" : "No translation found.";
}
