import { signal } from "@preact/signals";
import { courseLang } from "../../../course/config.ts";
import { config } from "../../config.ts";
import { connectionTimeoutMs } from "../../platform/connection-timeout.ts";
import type { Platform } from "../../platform/platform.ts";
import type { Reply } from "../../platform/requests.ts";
import type { DictionaryLookUp, LookUpResult } from "./look-up.ts";

/** One of the two languages of the dictionary: the course language or English. */
export type DictionaryLanguage = "foreign" | "english";

export interface TranslationResult {
  translation: string;
  /** Language of `translation`, which is English if it contains a message instead. */
  lang: string;
  /** The text that was translated. */
  text: string;
  /** What the course's own dictionary found; null if the server's translation service answered. */
  fromLessons: LookUpResult | null;
  /** Whether the device answered without the server, whose translation service might have known more. */
  isOffline: boolean;
}

export const noConnection = {
  translation: "Oops. Could not connect to web server.",
  text: "Please try again when you have a stable internet connection.",
};

const codes: Record<DictionaryLanguage, string> = { foreign: courseLang, english: "en" };
const other = { foreign: "english", english: "foreign" } as const;

/**
 * Key of a stored setting: whether texts are translated into English. It is stored for the device, not for
 * each learner.
 */
const directionKey = "englishTranslation";

export class Dictionary {
  readonly langMode = signal<DictionaryLanguage>("foreign");
  readonly result = signal<TranslationResult | null>(null);
  /** Number of translations in flight. */
  readonly waiting = signal(0);

  private lookUp: Promise<DictionaryLookUp | null>;
  private requests = 0;
  /**
   * Whether the server has answered that it has no translation service. Then the app doesn't request
   * translations again.
   */
  private hasNoService = false;

  constructor(private readonly platform: Pick<Platform, "store" | "requests" | "scope">) {
    if (platform.store.get(directionKey) !== null) this.langMode.value = "english";
    this.lookUp = this.loadLookUp();
  }

  switchTo = (mode: DictionaryLanguage): void => {
    this.langMode.value = mode;
    if (mode === "english") this.platform.store.set(directionKey, "ON");
    else this.platform.store.remove(directionKey);
  };

  switchDirection = (): void => this.switchTo(other[this.langMode.value]);

  /** Translates a text. If several translations are in flight, the answer that arrives last is shown. */
  translate = async (text: string): Promise<void> => {
    this.waiting.value++;
    const result = await this.answerTo(text, this.langMode.value);
    this.waiting.value--;
    this.result.value = result;
    const found = result?.fromLessons;
    const whole = found && (await (await this.lookUp)!.withSentences(found, text));
    if (whole && this.result.value === result)
      this.result.value = courseResult(whole, text, result.isOffline);
  };

  private async answerTo(text: string, into: DictionaryLanguage): Promise<TranslationResult | null> {
    const from = other[into];
    // Looks the text up on the device while the server is being asked, because most servers have no
    // translation service.
    const lookingUp = this.lookUpOnDevice(text, from);
    const reply = this.hasNoService ? noService : await this.askService(text, from, into);
    this.hasNoService ||= reply.kind === "answered" && [204, 404, 405, 501].includes(reply.status);
    const isConnected = reply.kind === "answered" && reply.status < 500;
    if (isConnected && !text.trim()) return null;
    const byService = reply.kind === "answered" && reply.status === 200;
    // Whether the service knew the text: it returns unknown text unchanged.
    const isTranslated = byService && !isSame(reply.text, text);
    if (isTranslated) return serviceResult(reply.text, into, text);

    // Whether the server didn't answer in time. Then word lists can't be loaded either, so the device's own
    // answer is used only if it is ready.
    const isSilent = reply.kind === "failed" && reply.aborted;
    const found = await (isSilent ? Promise.race([lookingUp, null]) : lookingUp);
    if (found?.typedIn === into) {
      this.switchTo(from);
      if (byService) return this.answerTo(text, from);
    }
    if (byService) return serviceResult(reply.text, into, text);
    return courseResult(found, text, !isConnected || !found);
  }

  /**
   * Requests a translation from the server's translation service. Servers without such a service answer "no
   * content" or "not found".
   */
  private async askService(text: string, from: DictionaryLanguage, into: DictionaryLanguage): Promise<Reply> {
    const { requests, scope } = this.platform;
    const fields = { text, from: codes[from], to: codes[into] };
    const request = requests.post(`${config.accountServerBase}/translation`, fields);
    const timer = `translation ${++this.requests}`;
    scope.after(timer, connectionTimeoutMs, request.abort);
    return request.reply.finally(() => scope.cancel(timer));
  }

  private async lookUpOnDevice(text: string, from: DictionaryLanguage): Promise<LookUpResult | null> {
    if (!text.trim()) return null;
    // Loads the look-up script again if it failed to load before.
    if (!(await this.lookUp)) this.lookUp = this.loadLookUp();
    return (await this.lookUp)?.find(text, from) ?? null;
  }

  private loadLookUp(): Promise<DictionaryLookUp | null> {
    return import("./look-up.ts").then(
      ({ DictionaryLookUp }) => new DictionaryLookUp(this.platform.requests),
      () => null,
    );
  }
}

const noService: Reply = { kind: "answered", status: 204, text: "" };

const serviceResult = (translation: string, into: DictionaryLanguage, text: string): TranslationResult => ({
  translation,
  lang: codes[into],
  text,
  fromLessons: null,
  isOffline: false,
});

function courseResult(found: LookUpResult | null, text: string, isOffline: boolean): TranslationResult {
  const translation = found?.answers.join(", ");
  if (isOffline && !translation) return { ...noConnection, lang: "en", fromLessons: found, isOffline };
  return {
    translation: translation || headingWithoutTranslation(found!),
    lang: translation ? codes[other[found!.typedIn]] : "en",
    text: found!.meant ?? text,
    fromLessons: found,
    isOffline,
  };
}

const isSame = (one: string, other: string) => one.trim().toLowerCase() === other.trim().toLowerCase();

/**
 * The heading above related words and sentences, which are shown for a text without a translation of its
 * own.
 */
function headingWithoutTranslation({ parts, sentences, similar }: LookUpResult): string {
  if (parts.length) return "Word by word";
  if (sentences.length) return "In a sentence";
  return similar?.length ? "No translation found. Did you mean:" : "No translation found.";
}
