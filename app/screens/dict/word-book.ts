import {
  ignoredStart,
  indexWordOf,
  leadingArticle,
  normalize,
  type Side,
  sideIndex,
  verbPrefix,
  withAnybody,
  withoutHint,
  wordListNumber,
} from "../../../course/dictionary-keys.ts";
import { dictionaryLanguage } from "../../../course/dictionary-language.ts";
import { removeAccent } from "../../../course/plain-letters.ts";
import type { Translated, WordList } from "../../../course/records.ts";
import {
  formsOfVerbsUnder,
  indexByText,
  type RowIndex,
  translationsIn,
} from "../../../course/translation-lookup.ts";

/** Answers with the word lists that a text needs. */
export class WordBook {
  private readonly answers = new Map<string, readonly string[]>();
  private readonly forms = new Map<string, RowIndex>();
  private readonly verbs = new Map<string, readonly Translated[]>();
  private readonly plain = new Map<number, ReadonlyMap<string, readonly string[]>>();

  constructor(private readonly lists: ReadonlyMap<number, WordList>) {}

  /** What the text is in the other language, the commonest first; nothing where it is not known as a whole. */
  answersTo(text: string, side: Side): readonly string[] {
    return this.answersToComparable(normalize[side](text), side);
  }

  /** The same for a text that is in this form already. */
  answersToComparable(typed: string, side: Side): readonly string[] {
    const key = `${side} ${typed}`;
    const known = this.answers.get(key);
    if (known) return known;
    const found = typed ? (side === "english" ? this.ofEnglish(typed) : this.ofForeign(typed)) : [];
    // What a single answer means needs no telling.
    const answers = found.length === 1 ? found.map(withoutHint) : found;
    this.answers.set(key, answers);
    return answers;
  }

  private ofEnglish(typed: string): readonly string[] {
    // "To be late" is listed as "be late", and more than "late".
    const known = [typed, typed.replace(/^to (?=be )/, "")]
      .map((text) => this.entry(text, "english"))
      .find((answers) => answers.length);
    if (known) return known;
    const word = typed.replace(ignoredStart.english, "");
    const answers = word === typed ? [] : this.entry(word, "english");
    // "To light" is no lamp, and "a light" not to light.
    const kind = typed.startsWith("to ") ? dictionaryLanguage?.infinitive : leadingArticle;
    const ofKind = answers.filter((answer) => kind?.test(answer));
    return ofKind.length ? ofKind : answers;
  }

  /** "Papa" is not "papá". But whoever types "nino", which stands nowhere, means "niño". */
  private ofForeign(typed: string): readonly string[] {
    const word = typed.replace(ignoredStart.foreign, "");
    const hasAccents = removeAccent(word) !== word;
    return (
      this.firstEntry([typed, word]) ??
      (hasAccents ? null : this.firstEntry(this.withAccents(word))) ??
      this.firstEntry(dictionaryLanguage?.possibleBaseForms(word) ?? [], isNotVerbForm) ??
      []
    );
  }

  private firstEntry(texts: readonly string[], isMeant = (_: string) => true): readonly string[] | null {
    for (const text of texts) {
      const answers = this.entry(text, "foreign");
      if (answers.length && answers.every(isMeant)) return answers;
    }
    return null;
  }

  /** The texts that are the same but for their accents. */
  private withAccents(word: string): readonly string[] {
    const lead = indexWordOf(word);
    const forms = [...this.formsWith(lead, "foreign").keys()].filter((text) => removeAccent(text) === word);
    return [...(this.plainEntries(wordListNumber(lead)).get(word) ?? []), ...forms];
  }

  /** The texts of the course language in a list by their plain letters. */
  private plainEntries(list: number): ReadonlyMap<string, readonly string[]> {
    const known = this.plain.get(list);
    if (known) return known;
    const texts = new Map<string, string[]>();
    for (const text of Object.keys(this.lists.get(list)?.foreign ?? {})) {
      const plain = removeAccent(text);
      texts.set(plain, [...(texts.get(plain) ?? []), text]);
    }
    this.plain.set(list, texts);
    return texts;
  }

  private entry(text: string, side: Side): readonly string[] {
    const lead = indexWordOf(text);
    const entries = this.lists.get(wordListNumber(lead))?.[side] ?? {};
    // "Constructor" is a word, too, and a property of every object.
    const find = (key: string) =>
      Object.hasOwn(entries, key)
        ? entries[key]!.split(" / ").filter(Boolean)
        : translationsIn(this.formsWith(lead, side), key, side);
    const answers = find(text);
    return answers.length || side === "foreign" ? answers : find(withAnybody(text));
  }

  /** Forms of verbs that have the word, which has no accents. */
  private formsWith(word: string, side: Side): RowIndex {
    const key = `${side} ${word}`;
    const known = this.forms.get(key);
    if (known) return known;
    const list = this.lists.get(wordListNumber(word));
    const letters = verbPrefix(word);
    const forms = this.verbs.get(letters) ?? (list ? formsOfVerbsUnder(list, letters) : []);
    this.verbs.set(letters, forms);
    const hasWord = (text: string) =>
      removeAccent(text.toLowerCase())
        .split(/[^a-z]+/)
        .includes(word);
    const found = indexByText(
      forms.filter((row) => hasWord(row[sideIndex[side]])),
      side,
    );
    this.forms.set(key, found);
    return found;
  }
}

/** Plurals and genders are of nouns and adjectives: "quisas" is not "quiso". */
const isNotVerbForm = (english: string) => !/^(?:I|you|he|she|we|they)\b/.test(english);
