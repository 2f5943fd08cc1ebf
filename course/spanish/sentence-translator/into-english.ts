// Translates simple Spanish sentences into English: "quiero una cerveza" is "I want a beer". The dictionary explains all
// others word by word.

import { normalizeForDictionary } from "../../dictionary-normalization.ts";
import { englishVerbForms } from "../../english/conjugate.ts";
import { reflexivePronouns, type VerbFormIndex } from "../conjugate.ts";
import { possibleBaseForms } from "../noun-forms.ts";
import type { VerbsLike } from "./clauses.ts";
import { firstFound, joinParts, type LookUp, thingsAndLessons, waysToSplitInTwo } from "./noun-phrases.ts";
import {
  type Nonfinite,
  type Predicate,
  predicateOf,
  type SpanishVerb,
  type VerbForm,
  verbBeforeVerb,
  verbWithForm,
} from "./spanish-verbs.ts";
import { isAdjective, isBodyPart, isLanguage, isPerson, isUncountable } from "./word-kinds.ts";
import { feelings, isStateVerb, verbsAlwaysWithPersonalA } from "./word-tables.ts";

type MaybeEnglish = string | null;

interface Clause extends Predicate {
  isNegative: boolean;
  subject?: string | undefined;
  /** What it means as a command: "close the door" for "cierra la puerta". */
  command?: string | null;
}
interface Thing {
  text: string;
  isPlural: boolean;
  isPerson: boolean;
  isFeminine: boolean;
}

const subjects = ["I", "you", "he/she/it", "we", "they"] as const;
/** English nouns that take the verb of the plural, also where the Spanish noun is singular: "la gente es". */
const takesPluralVerb = /^you$|\b(?:clothes|jeans|pajamas|pants|people|police)$/;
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
const twoToTen = "dos|tres|cuatro|cinco|seis|siete|ocho|nueve|diez";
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
  [new RegExp(`^(?:${twoToTen})$`), ""],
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
const clothes =
  /\b(?:abrigo|anillo|botas|camisa|camiseta|chaqueta|corbata|falda|gafas|lentes|pantalón|pantalones|reloj|ropa|sombrero|suéter|traje|uniforme|vestido|zapatos)\b/;
/** Verbs that are another one in English before certain objects: "toco la guitarra" is "I play the guitar". */
const verbsByObject = [
  ["escuchar", /\bruidos?\b/, "hear"],
  ["ganar", /\bdinero\b/, "make"],
  ["lavar", /\bdientes\b/, "brush"],
  ["llevar", clothes, "wear"],
  ["llevar", /\b(?:bolsa|maleta|mochila)s?\b/, "carry"],
  ["pedir", /./, "ask for"],
  ["perder", /\b(?:autobús|avión|clase|tren|vuelo)\b/, "miss"],
  ["querer", /^al? /, "love"],
  ["tocar", /\b(?:guitarra|piano|violín)\b/, "play"],
  ["usar", clothes, "wear"],
  ["ver", /\b(?:partido|película|programa|serie|tele|televisión)\b/, "watch"],
  ["tomar", /\b(?:autobús|avión|fotos?|medicina|metro|pastillas?|siesta|taxi|tren)\b/, "take"],
  ["tomar", /(?<!\bcon )\b(?:agua|café|cerveza|jugo|leche|refresco|té|vino)(?!\p{L})/u, "drink"],
] as const;
/** Verbs that are translated only before the objects above, because they have too many meanings. */
const needsKnownObject = /^(?:tocar|tomar)$/;
/**
 * Verbs that mean something else with these words: "llevo dos años aquí" is "I have been here for two years", and
 * "soy aburrido" is "I am boring".
 */
const untranslatable = new RegExp(
  [
    "abrir .*cuenta",
    "andar ",
    "estar mal$",
    "llevar \\S+ (?:años?|días?|horas?|mes|meses|semanas?)\\b",
    "pasar ",
    "preferir (?:el|l[ao]s?) ",
    "(?:salir|terminar) con(?: |migo|tigo)",
    `ser (?:aburrid|list|(?:${twoToTen}) )`,
    "tener \\S+ (?:día|mes|semana)",
    "venir de ",
  ]
    .map((words) => `^${words}`)
    .join("|"),
);
/** People "are going" to the lake, but a road "goes" there. People are "busy", but a bathroom is "occupied". */
const otherIfSaidOfThings = /^van? al? (?!\S+[aeí]r\b)|^est\S+ (?:muy )?(?:fuerte|ocupad)/;
/**
 * Statements that word by word mean something else: "te ayudo" is "I'll help you", "como un" can be "like a", and "mi
 * comida favorita es la pizza" has no article in English.
 */
const untranslatableStatement =
  /^como una? |^te (?!amo|creo|entiendo|espero|necesito|oigo|veo)\S+o(?: |$)|favorit[ao]s? (?:es|son) (?:el|l[ao]s?) /;
/**
 * Questions that word by word mean something else: "¿me ayudas?" is "will you help me?", "¿la llamo?" is "should I call
 * her?", and "¿qué vas a tomar?" asks for drinks.
 */
const untranslatableQuestion =
  /^(?:me|nos) (?!ama|cree|entiende|oye|puede|ve)\S+$|^(?:l[ao]s?|te) \S+o$|\btom\S+$|^hac\S+ (?:hoy|mañana)$/;
/** The "for" of "wait for", if no object follows it. */
const spareParticle =
  /(?<=\b(?:listen|look|wait)(?:ed|ing|s)?) (?:at|for|to)(?=$|[?!,]| (?:again|at|behind|here|in|now|on|there|to(?:day|morrow|night|o)|under|with|yesterday)\b)/g;
/** "La vida es corta" is "life is short". */
const withoutEnglishArticle = /^(?:amor|muerte|vida)$/;
const possessivePronouns: Readonly<Record<string, string>> = { mí: "mine", nuestr: "ours", tuy: "yours" };
const ownerByPerson = ["my", "your", "his/her", "our", "their"] as const;
const links: Readonly<Record<string, string>> = {
  "al lado de": "next to",
  "cerca de": "near",
  "debajo de": "under",
  "delante de": "in front of",
  "detrás de": "behind",
  "encima de": "on top of",
  "enfrente de": "across from",
  con: "with",
  para: "for",
  sin: "without",
};
const linkInSentence = new RegExp(`^(?:(.+) )?(${Object.keys(links).join("|")})(l)? (.+)$`);
const timesAndPlaces: Readonly<Record<string, string>> = {
  "a la escuela": "to school",
  ahora: "now",
  allí: "there",
  aquí: "here",
  ayer: "yesterday",
  "cerca de aquí": "near here",
  cerca: "nearby",
  conmigo: "with me",
  contigo: "with you",
  "en casa": "at home",
  "en el trabajo": "at work",
  "en la escuela": "at school",
  "esta noche": "tonight",
  hoy: "today",
  "lejos de aquí": "far from here",
  lejos: "far away",
  mañana: "tomorrow",
  mucho: "a lot",
  "otra vez": "again",
  también: "too",
};
const timeOrPlaceAtEnd = new RegExp(`^(?:(.+?) )??(${Object.keys(timesAndPlaces).join("|")})$`);
const weekdays = "lunes|martes|miércoles|jueves|viernes|sábado|domingo";
/** Clauses about "it": "va a llover", "es lunes". */
const weatherOrDay = new RegExp(`\\b(?:llov|lluev|nev[aó]|nieva)|^es (?:${weekdays})$`);
/** Words that tell of a habit: "los lunes voy al gimnasio" isn't "I am going to the gym". */
const habit = new RegExp(`\\b(?:mucho|los (?:${weekdays})s?)\\b`);
const dayOrTimeSpan = new RegExp(`^\\S+ (?:${weekdays}|años?|días?|horas?|mes|meses|minutos?|semanas?)\\b`);
const isVerb = (english: string) => /^(?:I|you|he|she|it|we|they|to|that|if|let's)\b|!/.test(english);
const hours = /^(?:una|dos|tres|cuatro|cinco|seis|siete|ocho|nueve|diez|once|doce)$/;
const isName = (english: string) => /^(?!I )\p{Lu}/u.test(english);
const withoutHint = (translation: string) => translation.replace(/ \([^()]*\)$/, "");

/** Places with another preposition than "in": "en la playa" is "at the beach", and "en la mesa" "on the table". */
const places = [
  [/\b(?:aeropuerto|escuela|esquina|estación|fiesta|playa|puerta|universidad)\b/, "at"],
  [
    /\b(?:autobús|avión|granja|isla|mesa|pared|piso|pizarra|pizarrón|rancho|silla|suelo|techo|tele|televisión|tren)\b|\bsofá/,
    "on",
  ],
] as const;
/** Longer phrases are not looked up as one thing, which would take long: "vaso de agua fría" has four words. */
const mostWordsOfThing = 4;
/**
 * Whether a text names a body part with its article, which is another word in English: "dame la mano" is "give me your
 * hand".
 */
const namesBodyPart = (text: string) =>
  (text.match(/(?<!\p{L})(?:el|l[ao]s?) \S+/gu) ?? []).some((noun) => isBodyPart(noun));
const capitalized = (name: string) => name[0]!.toUpperCase() + name.slice(1);
const asQuestion = (english: MaybeEnglish) => english && `${english}?`;

export function translateIntoEnglish(typed: string, lookUp: LookUp, verbsLike: VerbsLike): MaybeEnglish {
  // "No, soy de Chile" is not "no soy de Chile".
  const [, start = "", sentence = typed] = /^\W*(no|sí|gracias|perdón), (\S+ .+)$/i.exec(typed) ?? [];
  const said = { no: "no", sí: "yes", gracias: "thank you", perdón: "sorry" }[start.toLowerCase()];
  const spanish = normalizeForDictionary.foreign(sentence);
  const english =
    (said && lookUp(spanish).map(withoutHint)[0]) ||
    new SpanishSentence(lookUp, verbsLike, /\bayer\b/.test(spanish)).translate(
      inPlainerWords(spanish),
      typed.includes("?"),
    );
  return said && english ? `${said}, ${english}` : english;
}

/** "¿Dónde queda?" is "where is it?", and food that "está rica" is delicious, not rich. */
const inPlainerWords = (spanish: string) =>
  spanish
    .replace(/^dónde queda(?=n? )/, "dónde está")
    .replace(/(?<=\bestán? (?:muy )?)ric(?=[oa]s?$)/, "delicios");

class SpanishSentence {
  constructor(
    private readonly lookUp: LookUp,
    private readonly verbsLike: VerbsLike,
    private readonly isAboutYesterday: boolean,
  ) {}

  translate(text: string, isQuestion: boolean): MaybeEnglish {
    const english = this.translateWords(text, isQuestion);
    if (habit.test(text) && !/ndo\b/.test(text) && /\b(?:am|are|is) (?:not )?\w+ing\b/.test(english ?? ""))
      return null;
    // "Espero aquí" is "I am waiting here", but "¿qué esperas?" is "what are you waiting for?".
    return (/^(?:a )?qu(?:é|ién) /.test(text) && english) || (english?.replace(spareParticle, "") ?? null);
  }

  private translateWords(text: string, isQuestion: boolean): MaybeEnglish {
    const [, wish = ""] = /^(.+) por favor$/.exec(text) ?? [];
    if (wish) {
      const wished =
        timesAndPlaces[wish] ??
        this.thing(wish)?.text ??
        this.translate(wish, isQuestion)?.replace(/ \/ .+/, "");
      return wished?.replace(/[?!]?$/, ", please$&") ?? null;
    }
    // "¿Cómo es tu casa?" asks what it is like, not how it is.
    const [, are, described = ""] = /^cómo (es|son) (.+)$/.exec(text) ?? [];
    if (described)
      return asQuestion(
        joinParts("what", are === "es" ? "is" : "are", this.thing(described)?.text ?? null, "like"),
      );
    const [, quality = ""] = /^qué (\S+)$/.exec(text) ?? [];
    // "Qué bonito" is "how pretty". Doesn't translate "qué alivio" (what a relief), which looks like "what do I relieve?"
    if (this.quality(quality) || this.name(quality))
      return this.quality(quality) && `how ${this.quality(quality)}!`;
    const word = Object.keys(questionWords).find((word) => text.startsWith(`${word} `));
    if (word) return asQuestion(this.question(text.slice(word.length + 1), questionWords[word]!));
    const [, whom = "", brought = ""] = /^(me|nos) trae (.+)$/.exec(text) ?? [];
    if (brought)
      return asQuestion(joinParts("can you bring", objects[whom]!, this.complement(brought, "withThings")));
    // "Me puedes ayudar" is a question even without its marks.
    if (isQuestion || /^(?:me|nos) puede[ns]? /.test(text)) return asQuestion(this.question(text, ""));
    const said = this.timeFirst(text) ?? this.idiom(text) ?? this.thing(text)?.text ?? this.statement(text);
    // "Abre la puerta" can be a command, or be about somebody who opens the door.
    const does = said ? this.clause(text) : null;
    if (!does?.command || does.isNegative) return said;
    return /\btus?\b/.test(text) ? `${does.command}!` : `${does.command}! / ${said}`;
  }

  /** Translates "son las cuatro", "hoy es lunes" and "los lunes trabajo". */
  private timeFirst(text: string): MaybeEnglish {
    const [, is = "", hour = ""] = /^(es|son|eran?) las? (\S+)$/.exec(text) ?? [];
    if (hours.test(hour)) return `it ${is.startsWith("era") ? "was" : "is"} ${this.hour(hour)} o'clock`;
    const [, day = "", event = ""] =
      new RegExp(`^(ahora|ayer|esta noche|hoy|mañana|(?:el|los) (?:${weekdays})s?) (.+)$`).exec(text) ?? [];
    // In "hoy es lunes" the day is the subject.
    const [, what = ""] = /^(?:es|está) (.+)$/.exec(event) ?? [];
    const when = timesAndPlaces[day] ?? this.weekday(day);
    if (when && what && day.startsWith("los ")) return null;
    if (when && what) return joinParts(when, "is", this.complement(what, "being"));
    return when ? joinParts(timesAndPlaces[day] ? "" : "on", when, this.statement(event)) : null;
  }

  private first = (text: string): MaybeEnglish => this.lookUp(text).map(withoutHint)[0] ?? null;

  private idiom(text: string): MaybeEnglish {
    const [, no, person = "", verb, much, liked = ""] =
      /^(no )?(me|te|le|nos|les) (gusta|encanta)n? (mucho )?(.+)$/.exec(text) ?? [];
    if (liked) {
      const who = ["me", "te", "le", "nos", "les"].indexOf(person) as VerbFormIndex;
      const english = verb === "gusta" ? "like" : "love";
      const likes = predicateOf({ infinitive: "", english, kind: "alone", form: "present", person: who });
      const what =
        (/^l[oa]s /.test(liked) || isUncountable(liked.replace(/^(?:el|la) /, ""))
          ? this.thing(liked)?.text.replace(/^the /, "")
          : this.thing(liked)?.text) ?? joinParts("to", this.nextVerb(liked, "infinitive"));
      return joinParts(say({ ...likes, isNegative: !!no }), what, much ? "a lot" : "");
    }
    const [, is, there = ""] = /^((?:no )?(?:hay|había)) (.+)$/.exec(text) ?? [];
    const what = there ? this.complement(there, "withThings") : null;
    if (what) {
      const areSeveral =
        /^(?:some|these|two|three|\w+s\b)|\b(?:people|of \w+s)\b/.test(what) || /^\S+s(?: |$)/.test(there);
      const verbs = is!.endsWith("hay") ? ["is", "are"] : ["was", "were"];
      const counted = is!.startsWith("no ") ? `no ${what.replace(/^an? /, "")}` : what;
      return `there ${verbs[areSeveral ? 1 : 0]} ${counted}`;
    }
    // "Dame la llave" and "llámame mañana" add something to a command.
    const [, order = "", more = ""] = /^(\S+(?:me|le|nos)) (.+)$/.exec(text) ?? [];
    const ordered = /^(?:bring|buy|call|give|help|lend|pass|send|show|tell) \w+(?=!?$)/.exec(
      this.first(order) ?? "",
    )?.[0];
    const added =
      ordered &&
      !namesBodyPart(more) &&
      (timesAndPlaces[more] ?? this.thing(more)?.text ?? this.bareThing(more));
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

  private statement(text: string): MaybeEnglish {
    if (untranslatableStatement.test(text)) return null;
    const withSubject = firstFound(waysToSplitInTwo(text).reverse(), ([who, what]) => {
      const thing = pronouns[who] || !what ? null : this.thing(who);
      const subject = pronouns[who] ?? thing?.text;
      const does = subject && what ? this.clause(what) : null;
      const saysOther = thing && (thing.isPerson ? /\bfuncion/ : otherIfSaidOfThings).test(what);
      const fits = !thing || (does?.person === (thing.isPlural ? 4 : 2) && !saysOther);
      return does && fits ? say({ ...does, subject: subject! }) : null;
    });
    const does = withSubject ? null : this.clause(text);
    return does ? say(does) : withSubject;
  }

  private question(text: string, word: string): MaybeEnglish {
    if (untranslatableQuestion.test(text)) return null;
    const asked = this.clauseWithSubjectBehind(text, word);
    const does = asked ?? this.clause(text);
    if (!does) return null;
    if (word === "who" && !asked && does.person === 2) return say({ ...does, subject: word });
    if (does.isNegative) return null;
    // Without its subject "¿qué quiere?" may be about "you" or somebody else. "¿Puede ...?" is said to "you".
    const isUsted = does.person === 2 || does.person === 4;
    const isSaidToYou = isUsted && does.auxiliary === "can";
    if (!does.subject && isUsted && !isSaidToYou) return null;
    const subject = does.subject ?? (isSaidToYou ? "you" : subjects[does.person]);
    return joinParts(word, auxiliaryFor(subject, does.auxiliary), subject, does.rest);
  }

  /** Translates questions with the subject behind the verb: "¿a qué hora abre el museo?", "¿está tu padre en casa?". */
  private clauseWithSubjectBehind(text: string, word: string): Clause | null {
    const [, verb = "", after = ""] = /^(\S+) (.+)$/.exec(text) ?? [];
    const form = after ? verbWithForm(verb, []) : null;
    if (!form || /se$/.test(form.infinitive) || (word === "who" && form.kind !== "being")) return null;
    return firstFound(waysToSplitInTwo(after), ([who, more]) => {
      const subject = this.thing(who);
      // "¿Es tu primera vez aquí?" is "is it your first time here?"
      if (form.infinitive === "ser" && (timesAndPlaces[more] || more.startsWith("en "))) return null;
      if (!subject || form.person !== (subject.isPlural ? 4 : 2) || dayOrTimeSpan.test(who)) return null;
      // "¿Es un carro grande?" has no subject of its own: "is it a big car?".
      if (!word && (!more || subject.text.startsWith("a"))) return null;
      const isSubject =
        form.kind !== "withThings" ||
        word === "what" ||
        // A person who is the object would have "a": "¿cuándo llama a tu madre?".
        subject.isPerson ||
        /^(?:abrir|cerrar|empezar|terminar)$/.test(form.infinitive);
      const rest = isSubject ? (more ? this.complement(more, form.kind) : "") : null;
      return rest === null
        ? null
        : { ...withMore(predicateOf(form), rest), isNegative: false, subject: subject.text };
    });
  }

  /** Translates a verb with all that belongs to it: "no te puedo ayudar". */
  private clause(text: string): Clause | null {
    const [, no, pronoun = "", rest = ""] = /^(no )?(?:(l[ao]s?|me|nos|se|te) )?(.+)$/.exec(text) ?? [];
    const object = objects[pronoun] ?? "";
    const found = firstFound(waysToSplitInTwo(rest).reverse().slice(0, 2), ([verb, after]) =>
      firstFound(after ? verbBeforeVerb(verb) : [], ({ predicate, next, link, form }) => {
        // "Nos vamos a comer" isn't "we are going to eat us".
        const isOwn = pronoun === "se" || pronoun === reflexivePronouns[predicate.person];
        const what = isOwn ? null : this.nextVerb(after, next, object);
        const subject = subjectOf({ kind: "alone", person: predicate.person, form }, null);
        return what ? { ...withMore(predicate, link + what), subject } : null;
      }),
    );
    const does = found ?? this.simpleClause(rest, pronoun);
    const isIt = (does?.person === 2 || does?.subject) && weatherOrDay.test(text);
    return does && { ...does, isNegative: !!no, ...(isIt && { subject: "it" }) };
  }

  private simpleClause(text: string, pronoun: string): Omit<Clause, "isNegative"> | null {
    const [, word = "", after = ""] = /^(\S+)(?: (.+))?$/.exec(text) ?? [];
    const verb = this.verbWithComplement(word, after);
    // "Nos vamos" is "we are leaving".
    if (verb?.infinitive === "ir" && pronoun && !after)
      return { ...predicateOf(verb), rest: verb.form === "present" ? "leaving" : "leave" };
    if (!verb || /^(?:gerund|infinitive|participle)$/.test(verb.form)) return null;
    if (untranslatable.test(`${verb.infinitive} ${after}`)) return null;
    const isReflexive = /se\b/.test(verb.infinitive);
    // "Me lavo las manos" is "I wash my hands".
    const isOwnBody = isBodyPart(after) && /^(?:el|l[ao]s?) \S+$/.test(after) && verb.infinitive !== "tener";
    const isObject =
      verb.kind === "withThings" &&
      (isOwnBody ? pronoun === reflexivePronouns[verb.person] : objects[pronoun] && !after);
    // Doesn't translate "me compro un helado", which has two objects.
    if (isReflexive ? pronoun !== reflexivePronouns[verb.person] : pronoun && !isObject) return null;
    // "¿Está tu mamá?" asks whether she is there.
    if (verb.infinitive === "estar" && this.thing(after)) return null;
    // "Salimos" is "we are leaving" or "we are going out".
    if (verb.infinitive === "salir" && [0, 1, 3].includes(verb.person)) return null;
    // Doesn't translate "lo quiero" (I want it, I love him) and "nos vemos" (we see each other).
    const isReciprocal = isObject && !isOwnBody && pronoun === reflexivePronouns[verb.person];
    if (isReciprocal || (pronoun && verb.infinitive === "querer")) return null;
    if (isObject && !isOwnBody && !canHaveObject(verb, objects[pronoun]!)) return null;
    const state = verb.infinitive === "tener" ? this.stateWithTener(after) : null;
    if (state) return withMore(predicateOf({ ...verb, english: "be" }), state);
    const found = isOwnBody
      ? (this.thing(after)?.text ?? null)
      : isReflexive || !pronoun
        ? this.complement(after, verb.kind)
        : objects[pronoun]!;
    if (found === null) return null;
    const what = isOwnBody ? found.replace(/^the/, ownerByPerson[verb.person]) : found;
    const subject = subjectOf(
      verb,
      verb.kind === "being" ? this.thing(after.replace(/ (?:con|de|en|para) .+/, "")) : null,
    );
    const canBeCommand =
      !pronoun &&
      verb.form === "present" &&
      verb.person === 2 &&
      verb.kind === "withThings" &&
      !isStateVerb(verb.infinitive);
    const command = canBeCommand ? joinParts(verb.english, what.replace(/^his\/her/, "your")) : null;
    return { ...withMore(predicateOf(verb), what), command, subject };
  }

  private verbWithComplement(word: string, after: string): VerbForm | null {
    const verb = verbWithForm(word, after ? [] : this.verbsLike(word));
    const [, , english] =
      verbsByObject.find(([infinitive, object]) => infinitive === verb?.infinitive && object.test(after)) ??
      [];
    if (verb && !english && needsKnownObject.test(verb.infinitive)) return null;
    // "Trabajamos" is "we work" and "we worked".
    const isPast = this.isAboutYesterday && verb?.form === "present" && verb.person === 3;
    return verb && { ...verb, ...(english && { english }), ...(isPast && { form: "preterite" }) };
  }

  /** Translates a verb after another one: "comer pan" after "quiero". */
  private nextVerb(text: string, form: Nonfinite, object = ""): MaybeEnglish {
    const known =
      form === "infinitive" && !object && this.lookUp(text).find((english) => english.startsWith("to "));
    if (known) return /\b(?:my|your|him\/her)\b/.test(known) ? null : withoutHint(known).slice(3);
    const [, word = "", after = ""] = /^(\S+)(?: (.+))?$/.exec(text) ?? [];
    const verb = this.verbWithComplement(word, after);
    if (verb?.form !== form || (object && !canHaveObject(verb, object))) return null;
    if (untranslatable.test(`${verb.infinitive} ${after}`)) return null;
    const { participle, ing } = englishVerbForms(verb.english);
    const english = { infinitive: verb.english, participle, gerund: ing }[form];
    return joinParts(english, object, this.complement(after, object ? "withoutThings" : verb.kind));
  }

  /** "Tengo veinte años" is "I am twenty years old", and "tengo mucha hambre" is "I am very hungry". */
  private stateWithTener(text: string): MaybeEnglish {
    const [, years = ""] = /^(\S+) años$/.exec(text) ?? [];
    if (years) return joinParts(/^\d+$/.test(years) ? years : this.first(years), "years old");
    const [, much, feeling] = /^(much[oa] )?(\S+)$/.exec(text) ?? [];
    if (much && feeling === "prisa") return "in a big hurry";
    const state = Object.keys(feelings).find((english) => feelings[english] === feeling);
    return state ? joinParts(much ? "very" : "", state) : null;
  }

  private complement(text: string, kind: SpanishVerb["kind"]): MaybeEnglish {
    if (!text) return kind === "being" ? null : "";
    if (namesBodyPart(text)) return null;
    const [, before = "", when] = timeOrPlaceAtEnd.exec(text) ?? [];
    if (when) return joinParts(before && this.complement(before, kind), timesAndPlaces[when]!);
    if (kind === "alone") return null;
    const [, earlier = "", hour = ""] = /^(?:(.+) )?a las? (\S+)$/.exec(text) ?? [];
    const time = hours.test(hour) && this.hour(hour);
    if (time) return joinParts(earlier && this.complement(earlier, kind), "at", time);
    const day = this.weekday(text);
    if (day) return `on ${day}`;
    const [, place = ""] = /^(?:en|de) (\p{L}+)$/u.exec(text) ?? [];
    const city = this.lookUp(place).find(isName);
    if (city) return joinParts(text.startsWith("en") ? "in" : "from", city);
    const [, room = ""] = /^(?:.+ )?en ((?:una?|el|la|mi|tu) .+)$/.exec(text) ?? [];
    if (room) {
      const preposition = places.find(([rooms]) => rooms.test(room))?.[1] ?? "in";
      const inside = joinParts(preposition, this.thing(room)?.text ?? null);
      const before = text.slice(0, -room.length - 4).trim();
      return joinParts(before && this.complement(before, kind), inside);
    }
    const [, what = "", link = "", isDel, after = ""] = linkInSentence.exec(text) ?? [];
    const whom = isDel ? `el ${after}` : after;
    if (link)
      return joinParts(
        what && this.complement(what, kind),
        links[link]!,
        this.thing(whom)?.text ?? this.bareThing(whom),
      );
    if (kind === "being")
      return new RegExp(`^(?:${weekdays})$`).test(text)
        ? this.first(text)
        : (this.quality(text) ?? this.thing(text)?.text ?? this.job(text));
    const aim = /^al? /.test(text) ? text.replace(/^al /, "el ").replace(/^a /, "") : "";
    const town = kind === "going" && this.lookUp(aim).find(isName);
    if (town) return `to ${town}`;
    if (kind === "going" && /^(?:casa|el trabajo|la cama)$/.test(aim))
      return aim === "casa" ? "home" : `to ${aim === "la cama" ? "bed" : "work"}`;
    if (kind === "going") return joinParts("to", this.thing(aim)?.text ?? null);
    if (kind !== "withThings") return null;
    const [, one = "", and, other = ""] = /^(.+) (y|o) (.+)$/.exec(text) ?? [];
    if (and)
      return joinParts(this.complement(one, kind), and === "y" ? "and" : "or", this.complement(other, kind));
    const person = this.thing(aim);
    if (person?.isPerson) return person.text;
    const object = this.thing(text);
    // "Llamó tu hermana" is "your sister called", because as an object she has "a".
    if (object?.isPerson && /^(?:el|l[ao]s?|mis?|tus?|est\S+) /.test(text)) return null;
    return object?.text ?? this.bareThing(text);
  }

  /** "Una" alone is the article, but "a la una" is "at one". */
  private hour = (word: string): MaybeEnglish => (word === "una" ? "one" : this.first(word));

  /** "El lunes" is "Monday", and "los domingos" are "Sundays". */
  private weekday(text: string): string | undefined {
    const [, article, day] = new RegExp(`^(el|los) (${weekdays})s?$`).exec(text) ?? [];
    return day && `${this.first(day)}${article === "los" ? "s" : ""}`;
  }

  private quality(text: string): MaybeEnglish {
    const [, very, word = ""] = /^(muy )?(\S+)$/.exec(text) ?? [];
    // Looks up "abierto" for "abierta", which is also a form of "abrir".
    const base = [word, ...possibleBaseForms(word)].find(isAdjective);
    return base ? joinParts(very ? "very" : "", this.name(base)) : null;
  }

  /** Jobs have no article in Spanish: "es enfermera" is "she is a nurse". */
  private job = (text: string): MaybeEnglish =>
    /s$/.test(text) && (isPerson(`los ${text}`) || isPerson(`las ${text}`))
      ? this.name(text)
      : isPerson(`el ${text}`) || isPerson(`la ${text}`)
        ? (this.thing(`un ${text}`)?.text.replace(/police$/, "$& officer") ?? null)
        : null;

  /** Returns the first translation that may be a noun or an adjective: "el sobre" is "the envelope". */
  private name = (word: string): MaybeEnglish =>
    this.lookUp(word)
      .map(withoutHint)
      .find((english) => !isVerb(english) && !/^(?:about|another|Mrs?|on|very)$/.test(english))
      ?.replace(/^(?:an?|the) /, "") ?? null;

  private bareThing(text: string): MaybeEnglish {
    const name = text.includes(" ") ? null : this.name(text);
    const isPlural = /s$/.test(text) && /s$|people$|children$/.test(name ?? "");
    if (text === "trabajo") return "work";
    return isLanguage(text) || isUncountable(text) || (isPlural && !this.quality(text)) ? name : null;
  }

  /** "Helado de chocolate" is "chocolate ice cream", but "vaso de leche" "glass of milk". */
  private madeOf(text: string): MaybeEnglish {
    const [, thing = "", material = ""] = /^(\S+) de (\S+)$/.exec(text) ?? [];
    const [one, other] = [this.name(thing), this.name(material)];
    if (!one || !other || isPerson(`el ${material}`) || isPerson(`la ${material}`)) return null;
    if (/^(?:bolsa|botella|caja|copa|kilo|litro|pedazo|plato|taza|vaso)s?$/.test(thing))
      return `${one} of ${other}`;
    return thingsAndLessons.test(`${other} ${one}`) ? `${other} ${one}` : null;
  }

  /** Translates a noun with an article or the like, and maybe with an adjective: "un perro negro". */
  private thing(text: string): Thing | null {
    const [, whose = ""] = /^(?:el|l[ao]s?) (mí|nuestr|tuy)[oa]s?$/.exec(text) ?? [];
    const alone = possessivePronouns[whose] ?? this.weekday(text);
    if (alone) return { text: alone, isPlural: /^l[ao]s /.test(text), isPerson: false, isFeminine: false };
    const [first = "", ...words] = text.split(" ");
    const [, determiner] = determiners.find(([spanish]) => spanish.test(first)) ?? [];
    if (determiner === undefined || !words.length || words.length > mostWordsOfThing) return null;
    // "El menos caro" is "the least expensive", not "the less expensive", and "esta tarde" isn't "this late".
    if (/^(?:mañana|más|menos|tarde|una)$/.test(words[0]!)) return null;
    return firstFound(waysToSplitInTwo(words.join(" ")), ([noun, adjective]) => {
      const name = this.quality(noun) ? null : (this.name(noun) ?? this.madeOf(noun));
      const english = joinParts(adjective && this.quality(adjective), name)?.replace(
        "brothers and sisters",
        "siblings",
      );
      // Doesn't translate "un vaso de agua fría" as "a cold glass of water", or "el suyo", which can be anybody's.
      if (
        !english ||
        (adjective && / of /.test(english)) ||
        /^(?:his|theirs)\b|\b(?:less|more)$/.test(english)
      )
        return null;
      if (determiner === "the" && (withoutEnglishArticle.test(noun) || isLanguage(noun)) && !adjective)
        return { text: english, isPlural: false, isPerson: false, isFeminine: false };
      const article = determiner === "a" && /^(?:[aeio]|hour|u(?!ni|s))/.test(english) ? "an" : determiner;
      const [one = ""] = noun.split(" ");
      return {
        text: joinParts(article || this.first(first), english)!.replace("of job", "of work"),
        isPlural: /s$|^(?:cuatro|cinco|siete|ocho|nueve|diez)$/.test(first),
        isPerson: isPerson(`el ${one}`) || isPerson(`la ${one}`),
        isFeminine: /(?:as?|madres?|mamás?|mujer(?:es)?)$/.test(one) || /^(?:una|las?)$/.test(first),
      };
    });
  }
}

/**
 * Returns the subject of a verb without one. "Es mi hermana" is "she is my sister", and "quería" can be about several
 * persons.
 */
function subjectOf(
  { kind, person, form }: Pick<VerbForm, "kind" | "person" | "form">,
  thing: Thing | null,
): string | undefined {
  const isAmbiguous = person === 0 && (form === "imperfect" || form === "conditional");
  if (kind === "being" && thing && (isAmbiguous || person === 2))
    return !thing.isPerson ? "it" : thing.isFeminine ? "she" : "he";
  return isAmbiguous ? "I/he/she/it" : undefined;
}

const englishVerbsWithObject = new Set(
  `break bring buy call change clean close cook cut do drink eat forget hit hurt kill kiss leave lose move open paint pay
  push read repeat say sell send sign stop take tell throw touch try use wake wash wear write`.split(/\s+/),
);
/** "Me habla" is "he speaks to me", not "he speaks me". */
const canHaveObject = ({ kind, infinitive }: SpanishVerb, object: string) =>
  kind === "withThings" &&
  (!/^(?:me|us|you)$/.test(object) ||
    verbsAlwaysWithPersonalA.has(infinitive) ||
    /^(?:buscar|creer|encontrar|llevar|necesitar|oír|olvidar)$/.test(infinitive));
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
  const agreed = auxiliaryFor(subject, auxiliary);
  // "No encuentro mis llaves" is "I can't find my keys".
  if (isNegative && /^do(?:es)? (?:find|hear|see)\b/.test(`${auxiliary} ${rest}`))
    return `${subject} can't ${rest}`;
  if (isNegative) return joinParts(subject, negative[agreed] ?? `${agreed} not`, rest)!;
  if (!inStatement) return joinParts(subject, agreed, rest)!;
  return joinParts(subject, agreed === auxiliary ? inStatement : rest)!;
}

/** "Usted" is "you", but has the verb forms of "he". "La gente" is "people", which take the plural in English. */
const auxiliaryFor = (subject: string, auxiliary: string) =>
  (takesPluralVerb.test(subject) && pluralAuxiliaries[auxiliary]) || auxiliary;

const pluralAuxiliaries: Readonly<Record<string, string>> = {
  does: "do",
  has: "have",
  is: "are",
  was: "were",
};
const negative: Readonly<Record<string, string>> = {
  can: "can't",
  did: "didn't",
  do: "don't",
  does: "doesn't",
  will: "won't",
};
