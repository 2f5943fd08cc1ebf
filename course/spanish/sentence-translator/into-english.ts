// Translates simple Spanish sentences into English: "quiero una cerveza" is "I want a beer". The dictionary explains all
// others word by word.

import { englishVerbForms } from "../../english/conjugate.ts";
import type { VerbFormIndex } from "../conjugate.ts";
import { possibleBaseForms } from "../noun-forms.ts";
import type { VerbsLike } from "./clauses.ts";
import { firstFound, joinParts, type LookUp, waysToSplitInTwo } from "./noun-phrases.ts";
import {
  type Nonfinite,
  type Predicate,
  predicateOf,
  type SpanishVerb,
  verbBeforeVerb,
  verbWithForm,
} from "./spanish-verbs.ts";
import { isAdjective, isLanguage, isPerson } from "./word-kinds.ts";
import { feelings, isStateVerb } from "./word-tables.ts";

type MaybeEnglish = string | null;

interface Clause extends Predicate {
  isNegative: boolean;
  subject?: string;
  /** Whether it can also be a command: "cierra la puerta". */
  isCommand?: boolean;
}
interface Thing {
  text: string;
  isPlural: boolean;
  isPerson: boolean;
  isFeminine: boolean;
}

const subjects = ["I", "you", "he/she", "we", "they"] as const;
const pronouns: Readonly<Record<string, string>> = {
  yo: "I",
  tú: "you",
  usted: "you",
  él: "he",
  ella: "she",
  nosotros: "we",
  ustedes: "you",
  ellos: "they",
  ellas: "they",
};
const objects: Readonly<Record<string, string>> = {
  me: "me",
  te: "you",
  lo: "him/it",
  la: "her/it",
  nos: "us",
  los: "them",
  las: "them",
};
const determiners: readonly (readonly [spanish: RegExp, english: string])[] = [
  [/^una?$/, "a"],
  [/^un[oa]s$/, "some"],
  [/^(?:el|l[ao]s?)$/, "the"],
  [/^mis?$/, "my"],
  [/^tus?$/, "your"],
  [/^est[ea]$/, "this"],
  [/^est[oa]s$/, "these"],
  [/^otr[oa]$/, "another"],
  [/^much[oa]s?$/, "a lot of"],
  [/^(?:dos|tres|cuatro|cinco|seis|siete|ocho|nueve|diez)$/, ""],
];
const questionWords: Readonly<Record<string, string>> = {
  "a qué hora": "what time",
  "a dónde": "where",
  "por qué": "why",
  adónde: "where",
  cómo: "how",
  cuándo: "when",
  dónde: "where",
  qué: "what",
  quién: "who",
};
const links: Readonly<Record<string, string>> = { con: "with", para: "for", sin: "without" };
const timesAndPlaces: Readonly<Record<string, string>> = {
  ahora: "now",
  allí: "there",
  aquí: "here",
  ayer: "yesterday",
  "cerca de aquí": "near here",
  cerca: "nearby",
  conmigo: "with me",
  contigo: "with you",
  "en casa": "at home",
  "esta noche": "tonight",
  hoy: "today",
  "lejos de aquí": "far from here",
  lejos: "far away",
  mañana: "tomorrow",
  mucho: "a lot",
  también: "too",
};
const timeOrPlaceAtEnd = new RegExp(`^(?:(.+?) )??(${Object.keys(timesAndPlaces).join("|")})$`);
const weekday = /^(?:lunes|martes|miércoles|jueves|viernes|sábado|domingo)$/;
/** Nouns that need no article in English, either: "tengo dinero" is "I have money", but "tengo lápiz" "I have a pencil". */
const uncountable =
  /^(?:agua|arroz|azúcar|ayuda|café|carne|cerveza|chocolate|comida|dinero|fruta|fútbol|gente|hielo|invierno|jugo|leche|mantequilla|miel|música|pan|pescado|pizza|pollo|queso|ropa|sal|sopa|té|tiempo|trabajo|verano|vino)$/;
const isVerb = (english: string) => /^(?:I|you|he|she|it|we|they|to|that|if|let's)\b|!/.test(english);
const withoutHint = (translation: string) => translation.replace(/ \([^()]*\)$/, "");

/** Places with another preposition than "in": "en la playa" is "at the beach", and "en la mesa" "on the table". */
const places = [
  [/\b(?:aeropuerto|escuela|esquina|estación|fiesta|playa|puerta|universidad)\b/, "at"],
  [/\b(?:autobús|avión|isla|mesa|pared|piso|silla|suelo|tren)\b/, "on"],
] as const;
/** Longer phrases are not looked up as one thing, which would take long: "vaso de agua fría" has four words. */
const mostWordsOfThing = 4;
const capitalized = (name: string) => name[0]!.toUpperCase() + name.slice(1);
const asQuestion = (english: MaybeEnglish) => english && `${english}?`;

/** `isQuestion`: whether the sentence was typed with a question mark. */
export const translateIntoEnglish = (
  spanish: string,
  isQuestion: boolean,
  lookUp: LookUp,
  verbsLike: VerbsLike,
): MaybeEnglish => new SpanishSentence(lookUp, verbsLike).translate(spanish, isQuestion);

class SpanishSentence {
  constructor(
    private readonly lookUp: LookUp,
    private readonly verbsLike: VerbsLike,
  ) {}

  translate(text: string, isQuestion: boolean): MaybeEnglish {
    const [, wish = ""] = /^(.+) por favor$/.exec(text) ?? [];
    if (wish) {
      const wished = this.thing(wish)?.text ?? this.translate(wish, isQuestion);
      return wished?.replace(/\??$/, ", please$&") ?? null;
    }
    const word = Object.keys(questionWords).find((word) => text.startsWith(`${word} `));
    if (word) return asQuestion(this.question(text.slice(word.length + 1), questionWords[word]!));
    const [, whom = "", brought = ""] = /^(me|nos) trae (.+)$/.exec(text) ?? [];
    if (brought)
      return asQuestion(joinParts("can you bring", objects[whom]!, this.complement(brought, "withThings")));
    // "Me puedes ayudar" is a question even without its marks.
    if (isQuestion || /^(?:me|nos) puede[ns]? /.test(text)) return asQuestion(this.question(text, ""));
    const [, day = "", event = ""] = /^(ahora|ayer|hoy|mañana) (.+)$/.exec(text) ?? [];
    // In "hoy es lunes" the day is the subject.
    const [, what = ""] = /^es (.+)$/.exec(event) ?? [];
    if (event)
      return joinParts(
        timesAndPlaces[day]!,
        what ? joinParts("is", this.complement(what, "being")) : this.statement(event),
      );
    return this.idiom(text) ?? this.thing(text)?.text ?? this.statement(text);
  }

  private first = (text: string): MaybeEnglish => this.lookUp(text).map(withoutHint)[0] ?? null;

  private idiom(text: string): MaybeEnglish {
    const [, no, person = "", verb, liked = ""] =
      /^(no )?(me|te|le|nos|les) (gusta|encanta)n? (.+)$/.exec(text) ?? [];
    if (liked) {
      const who = ["me", "te", "le", "nos", "les"].indexOf(person) as VerbFormIndex;
      const english = verb === "gusta" ? "like" : "love";
      const likes = predicateOf({ infinitive: "", english, kind: "alone", form: "present", person: who });
      const what =
        (/^l[oa]s /.test(liked) || uncountable.test(liked.replace(/^(?:el|la) /, ""))
          ? this.thing(liked)?.text.replace(/^the /, "")
          : this.thing(liked)?.text) ?? joinParts("to", this.nextVerb(liked, "infinitive"));
      return joinParts(say({ ...likes, isNegative: !!no }), what);
    }
    const [, is, there = ""] = /^((?:no )?(?:hay|había)) (.+)$/.exec(text) ?? [];
    const what = there ? this.complement(there, "withThings") : null;
    if (what) {
      const areSeveral =
        /^(?:some|these|two|three|\w+s\b)|\b(?:people|of \w+s)\b/.test(what) || /^(?:\w+s) /.test(there);
      const verbs = is!.endsWith("hay") ? ["is", "are"] : ["was", "were"];
      const counted = is!.startsWith("no ") ? `no ${what.replace(/^an? /, "")}` : what;
      return `there ${verbs[areSeveral ? 1 : 0]} ${counted}`;
    }
    // "Dame la llave" and "llámame mañana" add something to a command.
    const [, order = "", more = ""] = /^(\S+(?:me|le|nos)) (.+)$/.exec(text) ?? [];
    const ordered = /^(?:bring|buy|call|give|help|lend|pass|send|show|tell) \w+(?=!?$)/.exec(
      this.first(order) ?? "",
    )?.[0];
    const added = ordered && (timesAndPlaces[more] ?? this.thing(more)?.text ?? this.bareThing(more));
    if (added) return `${ordered} ${added}!`;
    const [, wish = ""] = /^quisiera (.+)$/.exec(text) ?? [];
    if (wish)
      return joinParts(
        "I would like",
        this.thing(wish)?.text ?? joinParts("to", this.nextVerb(wish, "infinitive")),
      );
    const [, link = "", part = ""] = /^(con|gracias por|sin) (.+)$/.exec(text) ?? [];
    if (link)
      return joinParts(links[link] ?? "thank you for", this.thing(part)?.text ?? this.bareThing(part));
    const [, called = "", name = ""] = /^(me|.+ se) llam[oa] (\p{L}+)$/u.exec(text) ?? [];
    const who = called === "me" ? "my" : called && asPossessive(this.thing(called.slice(0, -3))?.text);
    return who ? `${who} name is ${capitalized(name)}` : this.prohibition(text);
  }

  /** Translates "no lo toques" as "don't touch it!". */
  private prohibition(text: string): MaybeEnglish {
    const [, pronoun = "", form = ""] = /^no (?:(l[ao]s?|me|nos) )?((?:te |se )?\S+)$/.exec(text) ?? [];
    const orders = this.lookUp(form).flatMap(
      (english) =>
        /^that you (.+)$|^(.+)! \((?:formal|plural)\)$/.exec(english)?.slice(1).find(Boolean) ?? [],
    );
    // Before an object only verbs are sure that need no preposition: "no me esperes" is "don't wait for me".
    const order = orders.find(
      (order) => !pronoun || englishVerbsWithObject.has(order) || / (?:at|for|to)$/.test(order),
    );
    return order ? `${joinParts("don't", order, objects[pronoun]?.replace(/^.+\//, "") ?? "")}!` : null;
  }

  private statement = (text: string): MaybeEnglish =>
    firstFound(waysToSplitInTwo(text).reverse(), ([who, what]) => {
      const thing = pronouns[who] || !what ? null : this.thing(who);
      const subject = pronouns[who] ?? thing?.text;
      const does = subject && what ? this.clause(what) : null;
      const fits = !thing || does?.person === (thing.isPlural ? 4 : 2);
      return does && fits ? say({ ...does, subject: subject! }) : null;
    }) ?? this.withoutSubject(text);

  private withoutSubject(text: string): MaybeEnglish {
    const does = this.clause(text);
    return does && (does.isCommand && !does.isNegative ? `${does.rest}!` : say(does));
  }

  private question(text: string, word: string): MaybeEnglish {
    // The subject may stand behind the verb: "¿dónde está mi hermano?".
    const [, verb = "", after = ""] = /^(\S+) (.+)$/.exec(text) ?? [];
    const who = this.thing(after);
    const form = who && verbWithForm(verb, []);
    const does =
      form && form.kind !== "withThings" ? { ...predicateOf(form), isNegative: false } : this.clause(text);
    const subject = does?.subject ?? (who && form?.kind !== "withThings" ? who.text : undefined);
    if (!does || does.isNegative) return null;
    // Without its subject "¿viene?" may be about "you" or somebody else. "¿Puede ...?" is said to "you".
    if (!subject && does.person === 2 && !word && does.auxiliary !== "can") return null;
    const asked = subject ?? (does.person === 2 && does.auxiliary === "can" ? "you" : subjects[does.person]);
    return joinParts(word, does.auxiliary, asked, does.rest);
  }

  /** Translates a verb with all that belongs to it: "no te puedo ayudar". */
  private clause(text: string): Clause | null {
    const [, no, pronoun = "", rest = ""] = /^(no )?(?:(l[ao]s?|me|nos|te) )?(.+)$/.exec(text) ?? [];
    const object = objects[pronoun] ?? "";
    const found = firstFound(waysToSplitInTwo(rest).reverse().slice(0, 2), ([verb, after]) =>
      firstFound(after ? verbBeforeVerb(verb) : [], ({ predicate, next, link }) => {
        const what = this.nextVerb(after, next, object);
        return what ? withMore(predicate, link + what) : null;
      }),
    );
    const does = found ?? this.simpleClause(rest, pronoun);
    return does && { ...does, isNegative: !!no };
  }

  private simpleClause(text: string, pronoun: string): Omit<Clause, "isNegative"> | null {
    const [, word = "", after = ""] = /^(\S+)(?: (.+))?$/.exec(text) ?? [];
    const found = verbWithForm(word, after ? [] : this.verbsLike(word));
    // "Nos vamos" is "we are leaving".
    if (found?.infinitive === "ir" && pronoun && !after)
      return { ...predicateOf(found), rest: found.form === "present" ? "leaving" : "leave" };
    const loves =
      found?.infinitive === "querer" && this.complement(after, "withThings") && /^al? /.test(after);
    const plays = found?.infinitive === "tocar" && /\b(?:batería|guitarra|piano|violín)\b/.test(after);
    const verb = found && (loves || plays) ? { ...found, english: loves ? "love" : "play" } : found;
    if (!verb || /^(?:gerund|infinitive|participle)$/.test(verb.form)) return null;
    const isReflexive = /se\b/.test(verb.infinitive);
    // Doesn't translate "me compro un helado", which has two objects.
    if (isReflexive ? !pronoun : pronoun && (after || verb.kind !== "withThings")) return null;
    const state = verb.infinitive === "tener" ? this.stateWithTener(after) : null;
    if (state) return withMore(predicateOf({ ...verb, english: "be" }), state);
    const what = isReflexive || !pronoun ? this.complement(after, verb.kind) : objects[pronoun]!;
    if (what === null) return null;
    const subject = verb.kind === "being" && verb.person === 2 ? subjectLike(this.thing(after)) : null;
    const isCommand =
      verb.form === "present" &&
      verb.person === 2 &&
      verb.kind === "withThings" &&
      !isStateVerb(verb.infinitive);
    return { ...withMore(predicateOf(verb), what), isCommand, ...(subject && { subject }) };
  }

  /** Translates a verb after another one: "comer pan" after "quiero". */
  private nextVerb(text: string, form: Nonfinite, object = ""): MaybeEnglish {
    const known =
      form === "infinitive" && !object && this.lookUp(text).find((english) => english.startsWith("to "));
    if (known) return withoutHint(known).slice(3);
    const [word = "", ...others] = text.split(" ");
    const verb = verbWithForm(word, others.length ? [] : this.verbsLike(word));
    if (verb?.form !== form || (object && verb.kind !== "withThings")) return null;
    const { participle, ing } = englishVerbForms(verb.english);
    const english = { infinitive: verb.english, participle, gerund: ing }[form];
    return joinParts(english, object, this.complement(others.join(" "), verb.kind));
  }

  /** "Tengo veinte años" is "I am twenty years old", and "tengo mucha hambre" is "I am very hungry". */
  private stateWithTener(text: string): MaybeEnglish {
    const [, years = ""] = /^(\S+) años$/.exec(text) ?? [];
    if (years) return joinParts(/^\d+$/.test(years) ? years : this.first(years), "years old");
    const [, much, feeling] = /^(much[oa] )?(\S+)$/.exec(text) ?? [];
    const state =
      feeling === "prisa"
        ? "in a hurry"
        : Object.keys(feelings).find((english) => feelings[english] === feeling);
    return state ? joinParts(much ? "very" : "", state) : null;
  }

  private complement(text: string, kind: SpanishVerb["kind"]): MaybeEnglish {
    if (!text) return kind === "being" ? null : "";
    const [, before = "", when] = timeOrPlaceAtEnd.exec(text) ?? [];
    if (when) return joinParts(before && this.complement(before, kind), timesAndPlaces[when]!);
    if (kind === "alone") return null;
    const [, earlier = "", hour = ""] =
      /^(?:(.+) )?a las? (una|dos|tres|cuatro|cinco|seis|siete|ocho|nueve|diez|once|doce)$/.exec(text) ?? [];
    // "Una" alone is the article.
    const time = hour === "una" ? "one" : hour && this.first(hour);
    if (time) return joinParts(earlier && this.complement(earlier, kind), "at", time);
    const [, many, day = ""] = /^(el|los) (\S+)$/.exec(text) ?? [];
    if (weekday.test(day) && kind !== "being") return `on ${this.first(day)}${many === "los" ? "s" : ""}`;
    const [, place = ""] = /^(?:en|de) (\p{L}+)$/u.exec(text) ?? [];
    const city = this.lookUp(place).find((english) => /^\p{Lu}/u.test(english));
    if (city) return joinParts(text.startsWith("en") ? "in" : "from", city);
    const [, room = ""] = /^(?:.+ )?en ((?:una?|el|la|mi|tu) .+)$/.exec(text) ?? [];
    if (room) {
      const preposition = places.find(([rooms]) => rooms.test(room))?.[1] ?? "in";
      const inside = joinParts(preposition, this.thing(room)?.text ?? null);
      const before = text.slice(0, -room.length - 4).trim();
      return joinParts(before && this.complement(before, kind), inside);
    }
    const [, what = "", link = "", whom = ""] = /^(?:(.+) )?(con|para|sin) (.+)$/.exec(text) ?? [];
    if (link)
      return joinParts(
        what && this.complement(what, kind),
        links[link]!,
        this.thing(whom)?.text ?? this.bareThing(whom),
      );
    if (kind === "being")
      return weekday.test(text)
        ? this.first(text)
        : (this.quality(text) ?? this.thing(text)?.text ?? this.job(text));
    const aim = /^al? /.test(text) ? text.replace(/^al /, "el ").replace(/^a /, "") : "";
    const town = kind === "going" && this.lookUp(aim).find((english) => /^\p{Lu}/u.test(english));
    if (town) return `to ${town}`;
    if (kind === "going" && /^(?:casa|el trabajo|la cama)$/.test(aim))
      return aim === "casa" ? "home" : `to ${aim === "la cama" ? "bed" : "work"}`;
    if (kind === "going") return joinParts("to", this.thing(aim)?.text ?? null);
    if (kind !== "withThings") return null;
    const person = this.thing(aim);
    return person?.isPerson ? person.text : (this.thing(text)?.text ?? this.bareThing(text));
  }

  private quality(text: string): MaybeEnglish {
    const [, very, word = ""] = /^(muy )?(\S+)$/.exec(text) ?? [];
    // Looks up "abierto" for "abierta", which is also a form of "abrir".
    const base = [word, ...possibleBaseForms(word)].find(isAdjective);
    return base ? joinParts(very ? "very" : "", this.name(base)) : null;
  }

  /** Jobs have no article in Spanish: "es enfermera" is "she is a nurse". */
  private job = (text: string): MaybeEnglish =>
    isPerson(`el ${text}`) || isPerson(`la ${text}`)
      ? (this.thing(`un ${text}`)?.text ?? null)
      : isPerson(`los ${text}`) || isPerson(`las ${text}`)
        ? this.name(text)
        : null;

  /** Returns the first translation that is no verb. */
  private name = (word: string): MaybeEnglish =>
    this.lookUp(word)
      .map(withoutHint)
      .find((english) => !isVerb(english)) ?? null;

  private bareThing(text: string): MaybeEnglish {
    const name = text.includes(" ") ? null : this.name(text);
    const isPlural = /s$/.test(text) && /s$|people$|children$/.test(name ?? "");
    return isLanguage(text) || uncountable.test(text) || (isPlural && !this.quality(text)) ? name : null;
  }

  /** "Helado de chocolate" is "chocolate ice cream", but "vaso de leche" "glass of milk". */
  private madeOf(text: string): MaybeEnglish {
    const [, thing = "", material = ""] = /^(\S+) de (\S+)$/.exec(text) ?? [];
    const [one, other] = [this.name(thing), this.name(material)];
    if (!one || !other) return null;
    return /^(?:botella|copa|kilo|litro|pedazo|plato|taza|vaso)s?$/.test(thing)
      ? `${one} of ${other}`
      : `${other} ${one}`;
  }

  /** Translates a noun with an article or the like, and maybe with an adjective: "un perro negro". */
  private thing(text: string): Thing | null {
    const [first = "", ...words] = text.split(" ");
    const [, determiner] = determiners.find(([spanish]) => spanish.test(first)) ?? [];
    if (determiner === undefined || !words.length || words.length > mostWordsOfThing) return null;
    return firstFound(waysToSplitInTwo(words.join(" ")), ([noun, adjective]) => {
      const name = this.quality(noun) ? null : (this.name(noun) ?? this.madeOf(noun));
      const english = joinParts(adjective && this.quality(adjective), name)?.replace(
        "brothers and sisters",
        "siblings",
      );
      if (!english) return null;
      const article = determiner === "a" && /^(?:[aeio]|hour|u(?!ni|s))/.test(english) ? "an" : determiner;
      const [one = ""] = noun.split(" ");
      return {
        text: joinParts(article || this.first(first), english)!,
        isPlural: /s$|^(?:cuatro|cinco|siete|ocho|nueve|diez)$/.test(first),
        isPerson: isPerson(`el ${one}`) || isPerson(`la ${one}`),
        isFeminine: /as?$/.test(one) || /^(?:una|las?)$/.test(first),
      };
    });
  }
}

/** Returns the subject that "es" has before a noun: "es mi hermana" is "she is my sister". */
function subjectLike(thing: Thing | null): string {
  if (!thing) return "he/she/it";
  return !thing.isPerson ? "it" : thing.isFeminine ? "she" : "he";
}

const englishVerbsWithObject = new Set(
  `break bring buy call change clean close cook cut do drink eat forget hit hurt kill kiss leave lose move open paint pay
  push read repeat say sell send sign stop take tell throw touch try use wake wash wear write`.split(/\s+/),
);
const asPossessive = (owner: string | undefined) => owner && `${owner}'s`;

const withMore = (predicate: Predicate, more: string): Predicate => ({
  ...predicate,
  rest: joinParts(predicate.rest, more)!,
  ...(predicate.inStatement && { inStatement: joinParts(predicate.inStatement, more)! }),
});

function say({
  person,
  auxiliary,
  rest,
  inStatement,
  isNegative,
  subject = subjects[person],
}: Clause): string {
  // "Usted" and "ustedes" are "you", but have the verb forms of "he" and "they".
  const agreed = subject === "you" ? (agreeingWithYou[auxiliary] ?? auxiliary) : auxiliary;
  if (isNegative) return joinParts(subject, negative[agreed] ?? `${agreed} not`, rest)!;
  return joinParts(
    subject,
    inStatement && subject !== "you" ? inStatement : joinParts(inStatement ? "" : agreed, rest),
  )!;
}

const agreeingWithYou: Readonly<Record<string, string>> = { does: "do", has: "have", is: "are", was: "were" };
const negative: Readonly<Record<string, string>> = {
  can: "can't",
  did: "didn't",
  do: "don't",
  does: "doesn't",
  will: "won't",
};
