import { removeAccents } from "../../../course/accent-removal.ts";
import {
  type DictionarySide,
  dictionaryPartNumber,
  distinctiveWordsOf,
  firstFiveLetters,
  ignoredLeadingWordPatterns,
  indexInTranslationPair,
  leadingArticlePattern,
  normalizeForDictionary,
  replaceSubjectByAnybody,
  vulgarityWarningIn,
  withoutHint,
  wordThatDecidesDictionaryPart,
} from "../../../course/dictionary-normalization.ts";
import { grammarRulesForDictionary } from "../../../course/grammar-rules-for-dictionary.ts";
import type { DictionaryPart, TranslationPair } from "../../../course/lesson-content.ts";
import {
  findTranslations,
  formsOfVerbsStartingWith,
  indexByText,
  type TranslationIndex,
} from "../../../course/translation-lookup.ts";

export class LoadedDictionary {
  private readonly translations = new Map<string, readonly string[]>();
  private readonly forms = new Map<string, TranslationIndex>();
  private readonly verbs = new Map<string, readonly TranslationPair[]>();
  private readonly plain = new Map<number, ReadonlyMap<string, readonly string[]>>();

  constructor(private readonly parts: ReadonlyMap<number, DictionaryPart>) {}

  /** Returns translations, most common first. Returns none if the dictionary knows only parts of the text. */
  translationsOf(text: string, side: DictionarySide): readonly string[] {
    return this.translationsOfNormalized(normalizeForDictionary[side](text), side);
  }

  translationsOfNormalized(typed: string, side: DictionarySide): readonly string[] {
    if (!typed) return [];
    const key = `${side} ${typed}`;
    const known = this.translations.get(key);
    if (known) return known;
    const translations = side === "english" ? this.lookUpEnglish(typed) : this.lookUpForeign(typed);
    this.translations.set(key, translations);
    return translations;
  }

  /** Returns verbs that may have the text as a form, as pairs of infinitives: "tomar" and "take" for "taken". */
  verbsLike(text: string): DictionaryPart["verbs"][string] {
    // "Go shopping" is listed under its last word.
    const words = new Set([wordThatDecidesDictionaryPart(text), distinctiveWordsOf(text).at(-1) ?? ""]);
    return [...words].flatMap(
      (word) => this.parts.get(dictionaryPartNumber(word))?.verbs[firstFiveLetters(word)] ?? [],
    );
  }

  /** Returns "el niño" for "el nino". Doesn't change words that exist without an accent, such as "papa" (potato). */
  addMissingAccents(text: string): string {
    const typed = normalizeForDictionary.foreign(text);
    const word = typed.replace(ignoredLeadingWordPatterns.foreign, "");
    if (this.firstEntry([typed, word])) return text;
    // Keeps the accents that were typed: "enseñame" is "enséñame", but not "enseñaré".
    const hasTypedAccents = (form: string) =>
      [...word].every((letter, index) => letter === form[index] || letter === removeAccents(letter));
    const listed = this.differentlyAccented(removeAccents(word)).find(
      (form) => hasTypedAccents(form) && this.entry(form, "foreign").length,
    );
    // "Medianos" is the plural of "mediano", not "médianos" (mediate us!).
    if (!listed && this.baseFormOf(word)) return text;
    const accented =
      listed ??
      grammarRulesForDictionary
        ?.accentedVerbsWithPronouns(word, (form) => this.differentlyAccented(form))
        .find((form) => form !== word && this.verbWithPronouns(form));
    return accented ? typed.slice(0, -word.length) + accented : text;
  }

  private lookUpEnglish(typed: string): readonly string[] {
    const found = this.englishEntry(typed);
    // A single translation needs no hint, such as "(a person)". Warnings, such as "(vulgar in Latin America)", stay.
    return found.length === 1 && !vulgarityWarningIn(found[0]!) ? found.map(withoutHint) : found;
  }

  private englishEntry(typed: string): readonly string[] {
    // Finds "to be late", which the dictionary lists as "be late".
    const known = [typed, typed.replace(/^to (?=be )/, "")]
      .map((text) => this.entry(text, "english"))
      .find((translations) => translations.length);
    if (known) return known;
    const word = typed.replace(ignoredLeadingWordPatterns.english, "");
    const translations = word === typed ? [] : this.entry(word, "english");
    // "Light" can be a verb or a noun. Returns only the verbs for "to light", and only the nouns for "the light".
    const kind = typed.startsWith("to ")
      ? grammarRulesForDictionary?.infinitivePattern
      : leadingArticlePattern;
    const ofKind = translations.filter((translation) => kind?.test(translation));
    const found = ofKind.length ? ofKind : translations;
    return /^an? /i.test(typed) ? found.map(withIndefiniteArticle) : found;
  }

  private lookUpForeign(typed: string): readonly string[] {
    const text = this.addMissingAccents(typed);
    const word = text.replace(ignoredLeadingWordPatterns.foreign, "");
    const found = this.firstEntry([text, word]);
    // "La necesito" is "I need her". There "la" is no article.
    const hasObject = word !== text && leadingArticlePattern.test(text) && !found?.some(isNotVerbForm);
    return (!hasObject && found) || (this.verbWithPronouns(word) ?? this.baseFormOf(word) ?? []);
  }

  /**
   * Translates the basic form of a noun or adjective: "niño" (boy) for "niñas" (girls). Skips verb forms, which have no
   * plural.
   */
  private baseFormOf(word: string): readonly string[] | null {
    return this.firstEntry(grammarRulesForDictionary?.possibleBaseForms(word) ?? [], isNotVerbForm);
  }

  /** Translates verbs with pronouns, such as "comprarlo" and "tráemelo". */
  private verbWithPronouns(word: string): readonly string[] | null {
    if (!verbsWithPronouns.some((pattern) => pattern.test(word))) return null;
    const get = (form: string) => {
      // `entry` returns only the common translations of a verb form. The command ("buy!") is usually among
      // the rarer ones, so these are added.
      const forms = this.verbFormsWith(removeAccents(form), "foreign").get(form) ?? [];
      const meanings = [
        ...this.entry(form, "foreign"),
        ...forms.flatMap(([, english]) => english.split(" / ")),
      ];
      return meanings
        .map((meaning) => (vulgarityWarningIn(meaning) ? meaning : withoutHint(meaning)))
        .join(" / ");
    };
    const english = grammarRulesForDictionary?.englishOfVerbWithPronouns(word, { get });
    return english ? [...new Set(english.split(" / "))] : null;
  }

  private firstEntry(texts: readonly string[], isMeant = (_: string) => true): readonly string[] | null {
    for (const text of texts) {
      const translations = this.entry(text, "foreign");
      if (translations.length && translations.every(isMeant)) return translations;
    }
    return null;
  }

  private differentlyAccented(word: string): readonly string[] {
    const lead = wordThatDecidesDictionaryPart(word);
    const forms = [...this.verbFormsWith(lead, "foreign").keys()].filter(
      (text) => removeAccents(text) === word,
    );
    return [...(this.textsWithoutAccents(dictionaryPartNumber(lead)).get(word) ?? []), ...forms];
  }

  private textsWithoutAccents(partNumber: number): ReadonlyMap<string, readonly string[]> {
    const known = this.plain.get(partNumber);
    if (known) return known;
    const texts = new Map<string, string[]>();
    for (const text of Object.keys(this.parts.get(partNumber)?.foreign ?? {})) {
      const plain = removeAccents(text);
      texts.set(plain, [...(texts.get(plain) ?? []), text]);
    }
    this.plain.set(partNumber, texts);
    return texts;
  }

  private entry(text: string, side: DictionarySide): readonly string[] {
    const lead = wordThatDecidesDictionaryPart(text);
    const entries = this.parts.get(dictionaryPartNumber(lead))?.[side] ?? {};
    // `hasOwn` is for the word "constructor": every JavaScript object inherits a property of this name.
    const find = (key: string) =>
      Object.hasOwn(entries, key)
        ? entries[key]!.split(" / ").filter(Boolean)
        : findTranslations(this.verbFormsWith(lead, side), key, side);
    const translations = find(text);
    return translations.length || side === "foreign" ? translations : find(replaceSubjectByAnybody(text));
  }

  private verbFormsWith(word: string, side: DictionarySide): TranslationIndex {
    const key = `${side} ${word}`;
    const known = this.forms.get(key);
    if (known) return known;
    const part = this.parts.get(dictionaryPartNumber(word));
    const letters = firstFiveLetters(word);
    const forms = this.verbs.get(letters) ?? (part ? formsOfVerbsStartingWith(part, letters) : []);
    this.verbs.set(letters, forms);
    const hasWord = (text: string) =>
      removeAccents(text.toLowerCase())
        .split(/[^a-z]+/)
        .includes(word);
    const found = indexByText(
      forms.filter((form) => hasWord(form[indexInTranslationPair[side]])),
      side,
    );
    this.forms.set(key, found);
    return found;
  }
}

/** "A beer" is "una cerveza", not "la cerveza". */
const withIndefiniteArticle = (noun: string) => noun.replace(/^el /, "un ").replace(/^la /, "una ");

/**
 * Patterns for Spanish verbs with attached pronouns: "comprarlo". Most commands need an accent, because nouns such as
 * "regla" have the same endings.
 */
const verbsWithPronouns = [
  /(?:[aeiáéí]r|ndo)(?:me|te|se|nos|l[aeo]s?){1,2}$/,
  /(?:me|te|se|nos)l[ao]s?$/,
  /[áéíóú].*(?:me|te|se|nos|l[aeo]s?)$/,
  /^(?:haz|pon|ten)(?:me|te|nos|l[aeo]s?)$/,
];

/** True for words that aren't verb forms. The English translation of a verb form begins with a subject: "he wanted". */
const isNotVerbForm = (english: string) => !/^(?:I|you|he|she|we|they)\b/.test(english);
