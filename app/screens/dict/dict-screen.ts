import { signal } from "@preact/signals";
import { courseLanguageCode } from "../../../course/course-language.ts";
import type { DictionarySide } from "../../../course/dictionary-normalization.ts";
import { config } from "../../config.ts";
import { connectionTimeoutMs } from "../../platform/connection-timeout.ts";
import type { Platform } from "../../platform/platform.ts";
import type { Reply } from "../../platform/requests.ts";
import type { DictionaryLookUp, LookUpResult } from "./dictionary-look-up.ts";

export interface TranslationResult {
  translation: string;
  /** The language of `translation`. Messages such as "No translation found." are in English. */
  lang: string;
  text: string;
  /** What the course's own dictionary found. Null if the server's translation service was used instead. */
  dictionaryResult: LookUpResult | null;
  isOffline: boolean;
}

export const noConnectionTexts = {
  translation: "Oops. Could not connect to web server.",
  text: "Please try again when you have a stable internet connection.",
};

const codes: Record<DictionarySide, string> = { foreign: courseLanguageCode, english: "en" };
const otherLanguage = { foreign: "english", english: "foreign" } as const;

/**
 * Stored while the dictionary translates into English, for all learners on the device. Without this key, it
 * translates into the course language.
 */
const directionKey = "englishTranslation";

export class DictScreen {
  readonly targetLanguage = signal<DictionarySide>("foreign");
  readonly result = signal<TranslationResult | null>(null);
  readonly translationsInFlight = signal(0);

  private lookUp: Promise<DictionaryLookUp | null>;
  private requests = 0;
  private hasNoService = false;

  constructor(private readonly platform: Pick<Platform, "store" | "requests" | "scope">) {
    if (platform.store.get(directionKey) !== null) this.targetLanguage.value = "english";
    this.lookUp = this.loadLookUp();
  }

  switchTo = (language: DictionarySide): void => {
    this.targetLanguage.value = language;
    if (language === "english") this.platform.store.set(directionKey, "ON");
    else this.platform.store.remove(directionKey);
  };

  switchDirection = (): void => this.switchTo(otherLanguage[this.targetLanguage.value]);

  /**
   * Translates a text and shows the result. If several translations are in flight, the one that arrives last stays,
   * even if its text is older. This is intended.
   */
  translate = async (text: string): Promise<void> => {
    this.translationsInFlight.value++;
    const result = await this.resultFor(text, this.targetLanguage.value);
    this.translationsInFlight.value--;
    this.result.value = result;
    const found = result?.dictionaryResult;
    const whole = found && (await (await this.lookUp)!.withSentences(found, text));
    if (whole && this.result.value === result)
      this.result.value = courseResult(whole, text, result.isOffline);
  };

  private async resultFor(text: string, into: DictionarySide): Promise<TranslationResult | null> {
    const from = otherLanguage[into];
    // Searches the course's own dictionary at the same time as it asks the server, because most servers can't
    // translate.
    const lookingUp = this.lookUpOnDevice(text, from);
    const reply = this.hasNoService ? noService : await this.askService(text, from, into);
    // Servers without a translation service answer with one of these codes. They aren't asked again.
    this.hasNoService ||= reply.kind === "answered" && [204, 404, 405, 501].includes(reply.status);
    const isConnected = reply.kind === "answered" && reply.status < 500;
    if (isConnected && !text.trim()) return null;
    const byService = reply.kind === "answered" && reply.status === 200;
    // A text that comes back unchanged is unknown to the service, and counts as not translated.
    const isTranslated = byService && !isSame(reply.text, text);
    if (isTranslated) return serviceResult(reply.text, into, text);

    // After a timeout, doesn't wait for the dictionary's files: on a dead connection they would never load.
    const hasTimedOut = reply.kind === "failed" && reply.aborted;
    const found = await (hasTimedOut ? Promise.race([lookingUp, null]) : lookingUp);
    if (found?.typedIn === into) {
      this.switchTo(from);
      if (byService) return this.resultFor(text, from);
    }
    if (byService) return serviceResult(reply.text, into, text);
    return courseResult(found, text, !isConnected || !found);
  }

  private async askService(text: string, from: DictionarySide, into: DictionarySide): Promise<Reply> {
    const { requests, scope } = this.platform;
    const fields = { text, from: codes[from], to: codes[into] };
    const request = requests.post(`${config.accountServerBase}/translation`, fields);
    const timer = `translation ${++this.requests}`;
    scope.after(timer, connectionTimeoutMs, request.abort);
    return request.reply.finally(() => scope.cancel(timer));
  }

  private async lookUpOnDevice(text: string, from: DictionarySide): Promise<LookUpResult | null> {
    if (!text.trim()) return null;
    if (!(await this.lookUp)) this.lookUp = this.loadLookUp();
    return (await this.lookUp)?.find(text, from) ?? null;
  }

  private loadLookUp(): Promise<DictionaryLookUp | null> {
    return import("./dictionary-look-up.ts").then(
      ({ DictionaryLookUp }) => new DictionaryLookUp(this.platform.requests),
      () => null,
    );
  }
}

const noService: Reply = { kind: "answered", status: 204, text: "" };

const serviceResult = (translation: string, into: DictionarySide, text: string): TranslationResult => ({
  translation,
  lang: codes[into],
  text,
  dictionaryResult: null,
  isOffline: false,
});

function courseResult(found: LookUpResult | null, text: string, isOffline: boolean): TranslationResult {
  const translation = found?.translations.join(", ");
  if (isOffline && !translation)
    return { ...noConnectionTexts, lang: "en", dictionaryResult: found, isOffline };
  return {
    translation: translation || headingWithoutTranslation(found!),
    lang: translation ? codes[otherLanguage[found!.typedIn]] : "en",
    text: found!.correctedText ?? text,
    dictionaryResult: found,
    isOffline,
  };
}

const isSame = (one: string, other: string) => one.trim().toLowerCase() === other.trim().toLowerCase();

function headingWithoutTranslation({ parts, sentences, similarWords }: LookUpResult): string {
  if (parts.length) return "Word by word";
  if (sentences.length) return "In a sentence";
  return similarWords?.length ? "No translation found. Did you mean:" : "No translation found.";
}
