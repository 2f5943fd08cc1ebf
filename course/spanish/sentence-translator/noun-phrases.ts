import { feminineWithElPattern } from "../noun-forms.ts";
import {
  agreeingForm,
  infinitivePattern,
  isAdjective,
  isBodyPart,
  isEvent,
  isLanguage,
  isPerson,
  isPet,
  isSchoolSubject,
  isUncountable,
  isUnitOfTime,
  standsBeforeNoun,
} from "./word-kinds.ts";
import {
  determiners,
  feelings,
  figurativeObjects,
  hintsByWordsInSentence,
  isFigurative,
  isFigurativePlaceOrTime,
  isOneSpanishVerbWithHave,
  numbers,
  possessives,
  prepositions,
  prepositionsAfterNouns,
  pronounsAfterWith,
  standalonePronouns,
  type VerbComplementKind,
  verbsAlwaysWithPersonalA,
} from "./word-tables.ts";

export type LookUp = (english: string) => readonly string[];
export type MaybeSpanish = string | null;

export const joinParts = (...parts: readonly MaybeSpanish[]): MaybeSpanish =>
  parts.includes(null)
    ? null
    : parts
        .filter(Boolean)
        .join(" ")
        .replace(/(?<!\S)(a|de) el(?!\S)/g, (_, word) => (word === "a" ? "al" : "del"))
        // "At ten in the morning" is "a las diez de la mañana".
        .replace(porAfterHour, " de");
const porAfterHour = new RegExp(
  `(?<=\\ba (?:la una|las (?:${Object.values(numbers).join("|")}))) por(?= la (?:mañana|noche|tarde))`,
);

/** Returns all ways to split a text in two. The longest first part comes first, and the second part may be empty. */
export function waysToSplitInTwo(text: string): [string, string][] {
  const words = text.split(" ");
  return words.map((_, last) => {
    const at = words.length - last;
    return [words.slice(0, at).join(" "), words.slice(at).join(" ")];
  });
}

export function firstFound<Item, Found>(
  items: readonly Item[],
  find: (item: Item) => Found | null,
): Found | null {
  for (const item of items) {
    const found = find(item);
    if (found !== null) return found;
  }
  return null;
}

const weekday = "(?:mon|tues|wednes|thurs|fri|satur|sun)day";
export const timeOrPlaceAtEndPattern = new RegExp(
  `^(.*?) ?\\b(today|tonight|late|tomorrow(?: morning| night)?|yesterday|now|last (?:night|week|month|year)|next (?:week|month|year)|this (?:morning|afternoon|evening|week)|every day|in the (?:morning|afternoon|evening)|at night|at home|near here|nearby|here|there|a lot|again|very well|well|early|on ${weekday}|at (?:one|${Object.keys(numbers).join("|")}))$`,
);
const determiner =
  /^(?:(the|a lot of|a|some|any|my|your|his|her|our|their|this|that|these|those|another|many|much|more) )?(.*)$/;

/**
 * Things that follow what they are made of or made for, and lessons that follow their subject: "chicken soup", "gold
 * ring", "Spanish class".
 */
export const thingsAndLessons =
  /^(.+) (?:((?:ball|cake|game|ice cream|jam|juice|key|omelet|gift|party|pie|present|ring|room|salad|sandwich|sauce|soup|table|ticket)s?|matches|match)|(class(?:es)?|(?:book|course|exam|lesson|teacher|test)s?|homework))$/;
/** Places, meals and days that have no article in English: "at work", "for dinner", "for Monday". */
const withoutEnglishArticle = new RegExp(
  `^(?:bed|breakfast|church|class|dinner|lunch|school|university|work|${weekday})$`,
);

export interface NounPhrase {
  text: string;
  isFeminine: boolean;
  isPlural: boolean;
  isPerson: boolean;
  isPet: boolean;
  isUnitOfTime: boolean;
  isEvent: boolean;
  /** True for "the house" and "my house", false for "a house". */
  isDefinite: boolean;
  /** True if no article, determiner or number stands before the noun: "milk". */
  isBare: boolean;
}

const withoutHint = (translation: string) => translation.replace(/ \(.+\)$/, "");
const withoutArticle = (noun: string) => noun.replace(/^(?:el|la|los|las) /, "");

/**
 * Translates the noun phrases of one sentence. Results are cached, because patterns try the same words again and again.
 */
export class NounPhraseTranslator {
  private readonly phraseCache = new Map<string, NounPhrase | null>();
  private readonly complementCache = new Map<string, MaybeSpanish>();
  private readonly hints: readonly string[];

  constructor(
    english: string,
    private readonly entriesOf: LookUp,
    private readonly isName: (word: string) => boolean,
  ) {
    this.hints = hintsByWordsInSentence.filter(([words]) => words.test(english)).map(([, hint]) => hint);
  }

  /**
   * Looks up a text in the dictionary. The dictionary has "doctors office", but in the text the "s" is a word of its
   * own.
   */
  private lookUp = (text: string) => this.entriesOf(text.replaceAll(" s ", "s "));

  firstAnswer = (text: string): MaybeSpanish => this.lookUp(text).map(withoutHint)[0] ?? null;

  /** Translates a phrase that is said on its own: "sit down" is "siéntate", not "sentarse" (to sit down). */
  saidAlone(text: string): MaybeSpanish {
    const isInfinitive = (translation: string) => infinitivePattern.test(translation);
    const [first = "", ...others] = this.lookUp(text).map(withoutHint);
    if (!first || isInfinitive(first) || !others.every(isInfinitive)) return null;
    // People are spoken to without an article: "gracias, joven".
    return isPerson(first) ? withoutArticle(first) : /^(?:el|la|los|las) /.test(first) ? null : first;
  }

  /**
   * Returns the first translation that `isKind` accepts. Returns null if the sentence doesn't tell which one is meant:
   * "letter" can be "la carta" (mail) or "la letra" (alphabet).
   */
  private unambiguous(text: string, isKind: (translation: string) => boolean): MaybeSpanish {
    const translations = this.lookUp(text).filter((translation) => isKind(withoutHint(translation)));
    const [first = ""] = translations;
    const meant = translations.find((translation) => this.hints.some((sense) => translation.endsWith(sense)));
    const sure = meant ?? (translations.length > 1 && first.endsWith(")") ? "" : first);
    return sure ? withoutHint(sure) : null;
  }

  /**
   * Translates a noun. After a number it may need another word: "people" is "la gente", but "two people" are "dos
   * personas".
   */
  private nounOf(text: string, areCounted = false): MaybeSpanish {
    const isNoun = areCounted ? /^(?:los|las) [^,]+$/ : /^(?:el|la|los|las) [^,]+$/;
    if (this.lookUp(text).length) return this.unambiguous(text, (translation) => isNoun.test(translation));
    const [, first = "", thing, lesson = ""] = thingsAndLessons.exec(text) ?? [];
    const topic = this.firstAnswer(first) ?? "";
    // Checks the first word, because "hot soup" and "good teacher" have an adjective there.
    const isTopic = thing ? /^(?:el|la|los|las) /.test(topic) : isLanguage(topic) || isSchoolSubject(topic);
    return isTopic ? joinParts(this.nounOf(thing ?? lesson), "de", withoutArticle(topic)) : null;
  }

  /** `isOfPerson`: "a nice man" is "simpático", which doesn't suit a house. */
  adjectiveOf(text: string, isOfPerson = false): MaybeSpanish {
    // `simplePhrase` joins "most beautiful" to one word.
    const [, compared] = /^(?:more|most)_(\w+)$/.exec(text) ?? [];
    if (compared) return joinParts("más", this.adjectiveOf(compared, isOfPerson));
    const ofPerson = isOfPerson && this.lookUp(text).find((quality) => quality.endsWith(" (a person)"));
    const simple = ofPerson ? withoutHint(ofPerson) : this.unambiguous(text, isAdjective);
    const [, stem = ""] = /^(\w+)(?:er|est)$/.exec(text) ?? [];
    if (simple || !stem) return simple;
    // The dictionary lists "nearest" as "más cercano".
    const listed = this.lookUp(text).find((quality) => /^más \S+$/.test(quality));
    const stems = [stem, `${stem}e`, stem.replace(/i$/, "y"), stem.replace(/(.)\1$/, "$1")];
    return (
      listed ??
      joinParts(
        "más",
        firstFound(stems, (stem) => this.unambiguous(stem, isAdjective)),
      )
    );
  }

  nameOf(text: string): MaybeSpanish {
    const known = this.lookUp(text).find((translation) => /^\p{Lu}\p{L}+$/u.test(translation));
    if (known) return known;
    return /^[a-z]{3,}$/.test(text) && this.isName(text) ? text[0]!.toUpperCase() + text.slice(1) : null;
  }

  phrase(text: string): NounPhrase | null {
    if (isFigurative(text)) return null;
    if (!this.phraseCache.has(text))
      this.phraseCache.set(
        text,
        this.withPreposition(text) ?? this.simplePhrase(text) ?? this.withOwner(text),
      );
    return this.phraseCache.get(text)!;
  }

  private withPreposition(text: string): NounPhrase | null {
    const [, head = "", link = "", part = ""] =
      /^(.+?) (with|without|(?<!lot )of|for|(?<!\b(?:answer|door|entrance|key|minute|time|way)s? )to) (.+)$/.exec(
        text,
      ) ?? [];
    const whole = link ? this.phrase(head) : null;
    // Doesn't translate body parts of things: the back of a car is not "la espalda", which only people have.
    if (link === "of" && whole && isBodyPart(whole.text)) return null;
    // Removes the article after "without": "without a window" is "sin ventana".
    const linked = link === "without" ? part.replace(/^an? /, "") : part;
    const after = whole && joinParts(prepositionsAfterNouns[link]!, this.afterPreposition(linked, true));
    return whole && after ? { ...whole, text: `${whole.text} ${after}` } : null;
  }

  /**
   * Translates a noun phrase with an owner, such as "my friend's house". The "s" is a word of its own here: "my
   * friend s house".
   */
  private withOwner(text: string): NounPhrase | null {
    const [, owner = "", what = ""] = /^(.+) s (.+)$/.exec(text) ?? [];
    if (!what) return null;
    const whole = this.simplePhrase(`the ${what}`);
    const whose = this.definite(owner)?.text ?? this.nameOf(owner);
    return whole && whose ? { ...whole, text: joinParts(whole.text, "de", whose)! } : null;
  }

  /** "A little water" is "un poco de agua", but "a little house" is "una casa pequeña". */
  private smallAmount(text: string): NounPhrase | null {
    const [, a, name = ""] = /^(a )?little (\w+)$/.exec(text) ?? [];
    const noun = name ? this.nounOf(name) : null;
    if (!noun || !isUncountable(withoutArticle(noun))) return null;
    const thing = withDeterminer("", undefined, noun, []);
    const amount = a ? "un poco de" : agreeingForm("poco", thing.isFeminine, false);
    return { ...thing, text: `${amount} ${thing.text}`, isBare: false };
  }

  private simplePhrase(text: string): NounPhrase | null {
    if (/ (?:with|without) /.test(text)) return null;
    const amount = this.smallAmount(text);
    if (amount) return amount;
    const [, before = "", rest = ""] = determiner.exec(text)!;
    const words = rest.replace(/^(more|most) (?=\w+ \w)/, "$1_").split(" ");
    const number = numbers[words[0]!];
    if (number) words.shift();
    const areCounted = number !== undefined || /^(?:some|many)$/.test(before);
    // Doesn't translate a fixed phrase such as "good luck" word by word.
    const whole = words.join(" ");
    if (words.length > 1 && this.lookUp(whole).length && !this.nounOf(whole, areCounted)) return null;
    return firstFound([...words.keys()], (from) => {
      const name = words.slice(from).join(" ");
      const noun = (areCounted && this.nounOf(name, true)) || (number ? null : this.nounOf(name));
      const qualities = words.slice(0, from).map((word) => this.adjectiveOf(word, isPerson(noun ?? "")));
      return noun && !qualities.includes(null)
        ? withDeterminer(before, number, noun, qualities as string[])
        : null;
    });
  }

  /** Translates "my glass" with each meaning of the noun: "mi vaso (to drink)" and "mi vidrio (material)". */
  eachMeaning(text: string): string[] {
    const [, before = "", rest = ""] = determiner.exec(text)!;
    const number = numbers[rest.split(" ")[0]!];
    const name = number ? rest.replace(/^\w+ /, "") : rest;
    const article = number ? /^(?:los|las) / : /^(?:el|la|los|las) /;
    const nouns = before || number ? this.lookUp(name).filter((noun) => article.test(noun)) : [];
    return nouns.map((noun) => withDeterminer(before, number, noun, []).text);
  }

  definite(text: string): NounPhrase | null {
    const found = this.phrase(text);
    return found?.isDefinite ? found : null;
  }

  private afterPreposition(text: string, allowsNoArticle: boolean): MaybeSpanish {
    if (text === "the movies") return "el cine"; // the place, not "las películas"
    if (text.startsWith("the movies ")) return null;
    if (numbers[text]) return allowsNoArticle ? numbers[text] : null; // "a table for three", but "at three"
    const what = this.phrase(withoutEnglishArticle.test(text) ? `the ${text}` : text);
    // Doesn't translate "for Grandma" as "para abuela", because she needs an article.
    if (what?.isBare && what.isPerson && !what.isPlural) return this.nameOf(text);
    return what && !what.isUnitOfTime && (allowsNoArticle || !what.isBare) ? what.text : this.nameOf(text);
  }

  prepositionalPhrase = (text: string): MaybeSpanish =>
    firstFound(Object.keys(prepositions), (word) => {
      if (!text.startsWith(`${word} `)) return null;
      const rest = text.slice(word.length + 1);
      if (word === "with" && pronounsAfterWith[rest]) return pronounsAfterWith[rest];
      // The dictionary lists some phrases as a whole: "on the right" is "a la derecha".
      const whole = this.firstAnswer(text);
      if (whole && /^(?:al?|con|de|en) /.test(whole)) return whole;
      if (/^on \w+day$/.test(text)) return null; // "el lunes", not "en el lunes"
      // Doesn't translate "at the doctor", which means the office, not the person.
      if (/^(?:at|in|on)$/.test(word) && this.phrase(rest)?.isPerson) return null;
      if (isFigurativePlaceOrTime(text)) return null;
      const isWithout = word === "without";
      const what = isWithout ? rest.replace(/^an? /, "") : rest;
      return joinParts(prepositions[word]!, this.afterPreposition(what, isWithout || word === "with"));
    });

  timeOrPlace(text: string): MaybeSpanish {
    const [, on, at] = /^on (\w+)$|^at (?!home|night)(\w+)$/.exec(text) ?? [];
    if (on) return this.nounOf(on);
    if (at) return at === "one" ? "a la una" : `a las ${numbers[at]}`;
    return this.firstAnswer(text);
  }

  /** Translates what follows a verb: objects, places and times. `kind` says which of these the verb can have. */
  complement(text: string, kind: VerbComplementKind | "having", verb = ""): MaybeSpanish {
    if (!text) return "";
    const key = `${kind} ${verb}: ${text}`;
    if (!this.complementCache.has(key))
      this.complementCache.set(key, this.translateComplement(text, kind, verb));
    return this.complementCache.get(key)!;
  }

  private translateComplement(text: string, kind: VerbComplementKind | "having", verb: string): MaybeSpanish {
    const [, before = "", when = ""] = timeOrPlaceAtEndPattern.exec(text) ?? [];
    if (when) return joinParts(this.complement(before, kind, verb), this.timeOrPlace(when));
    if (kind === "going" && text === "home") return "a casa";
    const [, place] = /^to (.+)$/.exec(text) ?? [];
    if (kind === "going") return place ? joinParts("a", this.afterPreposition(place, false)) : null;
    const where = this.prepositionalPhrase(text);
    if (kind === "withoutThings" || where) return where;
    return firstFound(waysToSplitInTwo(text), ([what, rest]) =>
      joinParts(this.objectOf(what, kind, verb), this.complement(rest, "withoutThings")),
    );
  }

  private languageOf(text: string): MaybeSpanish {
    const [, much = "", language = ""] = /^(?:(a little|much|a lot of) )?(\w+)$/.exec(text) ?? [];
    const spanish = this.lookUp(language).find(isLanguage) ?? null;
    return joinParts(much === "a little" ? "un poco de" : much && "mucho", spanish);
  }

  private objectOf(text: string, kind: VerbComplementKind | "having", verb: string): MaybeSpanish {
    const [, one, link, other] = /^(.+) (and|or) (.+)$/.exec(text) ?? [];
    if (one && other)
      return joinParts(
        this.objectOf(one, kind, verb),
        link === "and" ? "y" : "o",
        this.objectOf(other, kind, verb),
      );
    const what = this.phrase(text);
    if (!what || what.isUnitOfTime) return standalonePronouns[text] ?? this.languageOf(text);
    // Doesn't translate meals and the like without an article, because verb and noun are one verb in Spanish: "eat
    // breakfast" is "desayunar".
    if (what.isBare && isOneSpanishVerbWithHave(text)) return null;
    // Doesn't translate a single person or a feeling without an article: "have doctor" and "have hunger" aren't correct
    // English.
    if (what.isBare && ((what.isPerson && !what.isPlural) || Object.values(feelings).includes(what.text)))
      return null;
    // Doesn't translate "back", "home" and "room" as objects: "call back", "call home" and "there is room" are about
    // neither a back nor a house nor a room.
    if (/^(?:back|home|room)$/.test(text)) return null;
    if (figurativeObjects[verb]?.test(text)) return null;
    // Doesn't translate "her arm" as an object, because "she broke her arm" is "se rompió el brazo", without "su".
    const [owner = "", part = ""] = what.text.split(" ");
    if (isBodyPart(part) && /^(?:mi|su|tu)s?$/.test(owner)) return null;
    // "A" stands before a certain person ("a mi médico"). After some verbs it stands before any person: "llama a un
    // médico".
    const mayTakeA = what.isDefinite || (!what.isBare && what.isPerson && verbsAlwaysWithPersonalA.has(verb));
    // "Llamar" also takes "a" before things: "llamo al hotel". "Tener" takes none before people: "tengo un hermano".
    const takesA = (what.isPerson || what.isPet || verb === "llamar") && mayTakeA && kind !== "having";
    return joinParts(takesA ? "a" : "", what.text);
  }
}

function withDeterminer(
  before: string,
  number: string | undefined,
  noun: string,
  qualities: readonly string[],
): NounPhrase {
  const [article = "", ...name] = (
    possessives[before] || before === "our" ? noun.replace(/ niñ/, " hij") : noun
  ).split(" ");
  const isPlural = article.endsWith("s");
  const isFeminine = article.startsWith("la") || feminineWithElPattern.test(noun);
  const own = possessives[before] && possessives[before] + (isPlural ? "s" : "");
  const determiner = determiners[before] ?? (before === "some" && isPlural ? "alguno" : undefined);
  const agreed = determiner && agreeingForm(determiner, isFeminine, isPlural);
  const one = article === "la" ? "una" : "un";
  const plain = before === "the" ? article : before === "a" && !isPlural ? one : "";
  const how = qualities.map((quality) => agreeingForm(quality, isFeminine, isPlural));
  const early = how
    .filter(standsBeforeNoun)
    .map((quality) => quality.replace(/^(buen|mal|primer|tercer)o$/, "$1"));
  const late = how.filter((quality) => !standsBeforeNoun(quality));
  return {
    text: joinParts(own ?? agreed ?? plain, number ?? "", ...early, ...name, ...late)!,
    isFeminine,
    isPlural,
    isPerson: isPerson(noun),
    isPet: isPet(noun),
    isUnitOfTime: isUnitOfTime(noun),
    isEvent: isEvent(noun),
    isDefinite: /^(?:the|my|your|his|her|our|their|this|that|these|those)$/.test(before),
    isBare: !before && !number,
  };
}
