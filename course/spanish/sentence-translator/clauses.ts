// Translates English clauses, such as "my sister does not eat meat", unless the verb has several Spanish translations.

import { englishVerbForms, englishVerbForSubject } from "../../english/conjugate.ts";
import type { DictionaryPart } from "../../lesson-content.ts";
import { conjugate, reflexivePronouns, type VerbFormIndex, withAttachedPronoun } from "../conjugate.ts";
import { otherGenderOfPerson } from "../noun-forms.ts";
import {
  firstFound,
  joinParts,
  type MaybeSpanish,
  type NounPhrase,
  type NounPhraseTranslator,
  timeOrPlaceAtEndPattern,
  waysToSplitInTwo,
} from "./noun-phrases.ts";
import {
  agreeingForm,
  isBodyPart,
  isPersonButNoJob,
  isSaidOfThings,
  isSerOrEstarAdjective,
  takesEstar,
} from "./word-kinds.ts";
import {
  adjectivesWrongForPeopleOrThings,
  degreeAdverbs,
  feelings,
  isIllness,
  isOneSpanishVerbWithHave,
  isSkill,
  isStateVerb,
  objectPronouns,
  postures,
  pronounsAfterThan,
  receivers,
  type VerbComplementKind,
  verbsOfGiving,
  verbsOfPeopleAlone,
  verbsOfThings,
  verbsOnOwnBody,
  verbTranslationsByComplement,
  weather,
} from "./word-tables.ts";

type EnglishForm = "plain" | "thirdPerson" | "past" | "participle" | "ing";
interface Verb {
  infinitive: string;
  kind: VerbComplementKind;
}
interface VerbAtStart extends Verb {
  rest: string;
  needsPerson?: true;
}
/** Returns the verbs that have a form like the word, in Spanish and English: "comprar" and "buy" for "bought". */
export type VerbsLike = (english: string) => DictionaryPart["verbs"][string];

const formsOfEnglishVerb = (english: string): Record<EnglishForm, string> => ({
  plain: english,
  thirdPerson: englishVerbForSubject(english, "he"),
  ...englishVerbForms(english),
});

/** Verbs by their English forms. Each key is the kind of form and the form: "past bought". */
const englishForms = new Map(
  (Object.keys(verbTranslationsByComplement) as VerbComplementKind[]).flatMap((kind) =>
    Object.entries(verbTranslationsByComplement[kind]).flatMap(([english, infinitive]) =>
      Object.entries(formsOfEnglishVerb(english)).map(([form, text]): [string, Verb] => [
        `${form} ${text}`,
        { infinitive, kind },
      ]),
    ),
  ),
);

const verbWithComplement = (text: string, form: EnglishForm): VerbAtStart | null =>
  firstFound(waysToSplitInTwo(text), ([begin, rest]) => {
    const verb = englishForms.get(`${form} ${begin}`);
    return verb ? { ...verb, rest } : null;
  });

/** Returns "irse" for a mere "leave", but "salir" for "go out", because the dictionary has this translation. */
const verbOfPeople = ({ infinitive, rest, needsPerson }: VerbAtStart): string =>
  (rest || needsPerson ? undefined : verbsOfPeopleAlone[infinitive]) ?? infinitive;

const indirectPronouns = ["me", "te", "le", "nos", "les"] as const;
export const formIndexOfEnglishPronoun: ReadonlyMap<string, VerbFormIndex> = new Map([
  ["i", 0],
  ["you", 1],
  ["he", 2],
  ["she", 2],
  ["it", 2],
  ["we", 3],
  ["they", 4],
]);

/** Verbs that say nothing without an object: "they do" only repeats another verb. */
const needsObject = /^(?:been|do|look like|move|(?:fit|meet|miss)(?:ing)?)$/;
/** Times for which English uses the progressive of a plan: "I'm working tomorrow" is "trabajo mañana". */
const planned = /\b(?:tomorrow|tonight|next \w+|on \w+day|at \w+)$/;
const possessivesOfSubject = [/^my$/, /^your$/, /^(?:his|her)$/, /^our$/, /^their$/] as const;

const withPronoun = (verb: string, pronoun: string, after: MaybeSpanish, attaches: boolean): MaybeSpanish =>
  attaches ? joinParts(verb.replace(/^\S+/, `$&${pronoun}`), after) : joinParts(pronoun, verb, after);

interface Subject extends Pick<NounPhrase, "isFeminine" | "isPerson" | "isPet" | "isEvent"> {
  person: VerbFormIndex;
  isIt?: boolean;
}
/** A subject whose gender isn't known, such as "you" or "we". */
export const somebody = (person: VerbFormIndex): Subject => ({
  person,
  isPerson: true,
  isFeminine: false,
  isPet: false,
  isEvent: false,
});

/**
 * The verb of a Spanish sentence and what follows it. `isGustar`: the person needs "a" before it, as in "a mi hermano
 * le gusta".
 */
interface Predicate {
  text: string;
  isGustar: boolean;
}
const asPredicate = (text: MaybeSpanish, isLiking = false): Predicate | null =>
  text === null ? null : { text, isGustar: isLiking };

interface Auxiliary {
  word: string;
  no: string;
  already: string;
  rest: string;
}

export class ClauseTranslator {
  constructor(
    private readonly nounPhrases: NounPhraseTranslator,
    private readonly verbsLike: VerbsLike,
  ) {}

  private verbAtStart = (text: string, form: EnglishForm): VerbAtStart | null =>
    // Prefers "go shopping" as a whole to "go".
    (text.includes(" ") ? this.verbAlone(text, form) : null) ??
    verbWithComplement(text, form) ??
    this.verbAlone(text, form);

  /** Finds any verb of the dictionary, but only if nothing follows it, because its object may need another verb. */
  private verbAlone(text: string, form: EnglishForm): VerbAtStart | null {
    // The dictionary has no longer verbs than "go for a walk".
    if (text.split(" ").length > 4) return null;
    // "Boring" is first of all an adjective: "he is boring" is not "está aburriendo".
    const isVerbOrNoun = /ndo(?:se)?\b|^(?:el|la|los|las) /;
    if (form === "ing" && !isVerbOrNoun.test(this.nounPhrases.firstAnswer(text) ?? "el ")) return null;
    const [infinitive] =
      this.verbsLike(text).find(([, english]) => formsOfEnglishVerb(english)[form] === text) ?? [];
    return infinitive && !isSaidOfThings(infinitive) && !needsObject.test(text)
      ? { infinitive, kind: "withoutThings", rest: "", needsPerson: true }
      : null;
  }

  /**
   * Translates the subject and the predicate, and joins them with `combine`. `auxiliary` is the verb before the subject
   * in a question: "does".
   */
  withSubject(
    text: string,
    auxiliary: string,
    combine: (who: string, does: Predicate) => MaybeSpanish,
  ): MaybeSpanish {
    // "I can drive" is "sé manejar", a skill. But "can I drive?" asks for permission, and isn't translated.
    const asksPermission = /^can i /.test(`${auxiliary} ${text}`) && isSkill(text.replace("i ", ""));
    const does = (what: string, who: Subject) =>
      what && !asksPermission ? this.predicate(`${auxiliary} ${what}`.trim(), who) : null;
    const [pronoun = "", ...rest] = text.split(" ");
    const person = formIndexOfEnglishPronoun.get(pronoun);
    if (person !== undefined) {
      const isIt = pronoun === "it";
      const who = {
        person,
        isFeminine: pronoun === "she",
        isPerson: !isIt,
        isPet: isIt,
        isEvent: false,
        isIt,
      };
      const found = does(rest.join(" "), who);
      return found && combine("", found);
    }
    return firstFound(waysToSplitInTwo(text).reverse(), ([subject, rest]) => {
      const who = rest ? this.nounPhrases.definite(subject) : null;
      const found = who && does(rest, { ...who, person: who.isPlural ? 4 : 2 });
      return found && combine(who.text, found);
    });
  }

  /** Translates a command as said to a friend: "open the window" is "abre la ventana". */
  command(text: string): MaybeSpanish {
    const [, no = "", what = text] = /^(do not )(.+)$/.exec(text) ?? [];
    const inForm = (infinitive: string) => conjugate(infinitive).imperative[no ? "no tú" : "tú"];
    const withObject = (infinitive: string, pronoun: string, after: MaybeSpanish) =>
      no
        ? joinParts("no", pronoun, inForm(infinitive), after)
        : joinParts(withAttachedPronoun(inForm(infinitive), pronoun), after);
    const gift = this.gift(what, "plain");
    if (gift) return withObject(gift.infinitive, gift.receiver, gift.what);
    const ownBody = this.ownBodyPart(what, "plain", 1);
    if (ownBody) return withObject(ownBody.infinitive, "te", ownBody.part);
    const verb = this.verbAtStart(what, "plain");
    if (!verb) return null;
    // A mere "run" is listed as "correr". "Don't run" is "no corras".
    if (!verb.rest) return no ? `no ${inForm(verbOfPeople(verb))}` : null;
    if (verb.kind !== "withThings") return null;
    const [object = "", ...others] = verb.rest.split(" ");
    if (objectPronouns[object] && !this.nounPhrases.phrase(verb.rest))
      return withObject(
        verb.infinitive,
        objectPronouns[object],
        this.nounPhrases.complement(others.join(" "), "withoutThings"),
      );
    return joinParts(no && "no", this.verbPhrase(what, "plain", somebody(1), inForm));
  }

  infinitivePhrase(text: string, who: Subject, form: EnglishForm = "plain"): MaybeSpanish {
    const [, job] = /^be (a .+)$/.exec(text) ?? [];
    const what = job ? this.nounPhrases.phrase(job) : null;
    if (what?.isPerson) return joinParts("ser", this.personLike(what, who.isFeminine));
    return this.verbPhrase(text, form, who, (infinitive) => infinitive, true);
  }

  /**
   * Translates what somebody has to do, such as "buy bread". "I have to go" is "tengo que irme". Doesn't translate "go
   * now", which can be both.
   */
  private obligation = (text: string, who: Subject): MaybeSpanish =>
    text === "go now" ? null : this.infinitivePhrase(text === "go" ? "go away" : text, who);

  /**
   * Translates a verb and what follows it: "see the house". `inForm` returns the form of the Spanish verb.
   * `attachesPronoun`: whether a pronoun becomes part of the verb, as in "verlo".
   */
  private verbPhrase(
    text: string,
    form: EnglishForm,
    who: Subject,
    inForm: (infinitive: string) => string,
    attachesPronoun = false,
  ): MaybeSpanish {
    const { person, isPerson, isPet, isEvent, isIt } = who;
    const ownBody = this.ownBodyPart(text, form, person);
    if (ownBody)
      return withPronoun(
        inForm(ownBody.infinitive),
        reflexivePronouns[person],
        ownBody.part,
        attachesPronoun,
      );
    const gift = this.gift(text, form);
    if (gift) return withPronoun(inForm(gift.infinitive), gift.receiver, gift.what, attachesPronoun);
    const verb = this.verbAtStart(text, form);
    if (
      !verb ||
      (verb.needsPerson && !isPerson && (isIt || !isPet) && !/^(?:llover|nevar)$/.test(verb.infinitive))
    )
      return null;
    const { kind, rest } = verb;
    // Doesn't translate "I left at seven", which can be "salí" or "me fui".
    if (verb.infinitive === "salir" && isPerson && rest) return null;
    const infinitive =
      isPerson || (isPet && !isIt) ? verbOfPeople(verb) : (verbsOfThings[verb.infinitive] ?? verb.infinitive);
    const plain = infinitive.replace(/^(\S+)se(?= |$)/, "$1");
    const isDuty = plain === "tener que" || plain === "necesitar";
    if (kind === "withVerbs")
      return joinParts(inForm(plain), isDuty ? this.obligation(rest, who) : this.infinitivePhrase(rest, who));
    // Doesn't translate "the music is playing" and "my car doesn't start", because things neither "juegan" nor "empiezan".
    const isLiving = isPerson || isPet;
    if (!isLiving && (/^(?:correr|dormir|jugar)$/.test(plain) || (plain === "empezar" && !isEvent)))
      return null;
    const [object = "", ...others] = rest.split(" ");
    // Doesn't translate "he bought her flowers", where "her" can be the owner or the receiver.
    if (object === "her" && others.length && Object.values(verbsOfGiving).includes(infinitive)) return null;
    // Doesn't translate "I want you", because "te quiero" means "I love you".
    if (plain === "querer" && /^(?:me|you|him|her|us)$/.test(object)) return null;
    // "Her" is the object in "I see her", but not in "I see her house".
    const isObject = kind === "withThings" && objectPronouns[object] && !this.nounPhrases.phrase(rest);
    const pronoun = isObject
      ? objectPronouns[object]!
      : infinitive === plain
        ? ""
        : reflexivePronouns[person];
    const after = isObject
      ? this.nounPhrases.complement(others.join(" "), "withoutThings")
      : this.nounPhrases.complement(rest, kind, plain);
    // Doesn't translate "we arrived at the hotel", because "llegar" needs "a".
    if (plain === "llegar" && after?.startsWith("en ")) return null;
    if (after === null && plain === "visitar") return joinParts(inForm(plain), this.nounPhrases.nameOf(rest));
    return withPronoun(inForm(plain), pronoun, after, attachesPronoun);
  }

  /** Finds a verb with a person and a thing: "gave me a present" is "me dio un regalo". */
  private gift(text: string, form: EnglishForm) {
    const [, verb = "", person = "", thing = ""] = /^(\w+) (me|you|him|her|us|them) (.+)$/.exec(text) ?? [];
    const english = person
      ? Object.keys(verbsOfGiving).find((english) => formsOfEnglishVerb(english)[form] === verb)
      : undefined;
    const what = english ? this.nounPhrases.phrase(thing) : null;
    return what && !what.isBare
      ? { infinitive: verbsOfGiving[english!]!, receiver: receivers[person]!, what: what.text }
      : null;
  }

  /** Finds out that somebody does something to the own body: "she washes her hands" is "se lava las manos". */
  private ownBodyPart(text: string, form: EnglishForm, person: VerbFormIndex) {
    const [, verb = "", owner = "", name = ""] = /^(\w+) (my|your|his|her|our|their) (.+)$/.exec(text) ?? [];
    const english = owner
      ? Object.keys(verbsOnOwnBody).find((english) => formsOfEnglishVerb(english)[form] === verb)
      : undefined;
    const part =
      english && possessivesOfSubject[person].test(owner) ? this.nounPhrases.phrase(`the ${name}`) : null;
    return part && isBodyPart(part.text) ? { infinitive: verbsOnOwnBody[english!]!, part: part.text } : null;
  }

  private predicate(text: string, who: Subject): Predicate | null {
    const auxiliary = this.auxiliaryIn(text);
    if (!auxiliary) return this.presentPredicate(text, "", who) ?? this.pastPredicate(text, who);
    const { no, already } = auxiliary;
    const found = this.predicateWithAuxiliary(auxiliary, who);
    if (!found) return null;
    // After a negation "or" is "ni": "no como carne ni pescado".
    const does = no ? `no ${found.text.replaceAll(" o ", " ni ")}` : found.text;
    return { ...found, text: already ? `ya ${does}` : does };
  }

  /** Finds an auxiliary at the start of a text. "Have" is one in "have eaten", but not in "have a car". */
  private auxiliaryIn(text: string): Auxiliary | null {
    const [, word = "", no = "", already = "", rest = ""] =
      /^(am|is|are|was|were|do|does|did|can|will|should|must|have|has|had|would|used to) (not )?(already )?(.+)$/.exec(
        text,
      ) ?? [];
    const isBeforeParticiple = /^been to /.test(rest) || this.verbAtStart(rest, "participle");
    if (!word || (word.startsWith("ha") && !no && !isBeforeParticiple)) return null;
    return { word, no, already, rest };
  }

  private predicateWithAuxiliary({ word, no, rest }: Auxiliary, who: Subject): Predicate | null {
    const { person } = who;
    switch (word) {
      case "am":
      case "is":
      case "are":
        return asPredicate(this.afterToBe(rest, who, "present"));
      case "was":
      case "were":
        return asPredicate(this.afterToBe(rest, who, "imperfect"));
      case "can":
        return asPredicate(
          joinParts(
            conjugate(isSkill(rest) ? "saber" : "poder").present[person],
            this.infinitivePhrase(rest, who),
          ),
        );
      case "should":
        return asPredicate(
          joinParts(conjugate("deber").conditional[person], this.infinitivePhrase(rest, who)),
        );
      case "must":
        // Doesn't translate "you must not", because "no tienes que" only means "you don't have to".
        return no
          ? null
          : asPredicate(joinParts(conjugate("tener").present[person], "que", this.obligation(rest, who)));
      case "will":
        return asPredicate(
          this.verbPhrase(rest, "plain", who, (infinitive) => conjugate(infinitive).future[person]),
        );
      case "would": {
        const [, wish] = /^like to (.+)$/.exec(rest) ?? [];
        return wish
          ? asPredicate(
              joinParts(indirectPronouns[person], "gustaría", this.infinitivePhrase(wish, who)),
              true,
            )
          : asPredicate(
              this.verbPhrase(rest, "plain", who, (infinitive) => conjugate(infinitive).conditional[person]),
            );
      }
      case "used to":
        return asPredicate(
          this.verbPhrase(rest, "plain", who, (infinitive) => conjugate(infinitive).imperfect[person]),
        );
      case "do":
      case "does":
        return this.presentPredicate(rest, no, who, true);
      case "did":
        return this.pastPredicate(rest, who, true);
      default: {
        const have = conjugate("haber")[word === "had" ? "imperfect" : "present"][person];
        const [, visited = ""] = /^been (to .+)$/.exec(rest) ?? [];
        if (visited)
          return asPredicate(
            joinParts(
              have,
              "estado",
              this.nounPhrases.complement(visited.replace("to", "in"), "withoutThings"),
            ),
          );
        const inForm = (infinitive: string) => `${have} ${conjugate(infinitive).participle}`;
        return asPredicate(this.verbPhrase(rest, "participle", who, inForm));
      }
    }
  }

  private presentPredicate(text: string, no: string, who: Subject, hasAuxiliary = false): Predicate | null {
    const { person } = who;
    // "How many brothers do you have?"
    if (text === "have" && hasAuxiliary) return asPredicate(conjugate("tener").present[person]);
    // "Have breakfast" is one verb: "desayunar".
    const isOneVerb = verbWithComplement(text, person === 2 && !hasAuxiliary ? "thirdPerson" : "plain");
    const [, owned] = (!isOneVerb && /^ha(?:ve|s) (?!to )(.+)$/.exec(text)) || [];
    if (owned) {
      const having = isOneSpanishVerbWithHave(owned) ? null : this.possession(owned, no);
      const what = having && isIllness(having) ? having.replace(/^una? /, "") : having;
      return asPredicate(
        joinParts(conjugate("tener").present[person], what?.replace(/\bniñ/, "hij") ?? null),
      );
    }
    // "Love" is "querer" for people, and "encantar" for things.
    const [, loved] = /^loves? (.+)$/.exec(text) ?? [];
    const whom = loved ? this.nounPhrases.definite(loved) : null;
    if (whom?.isPerson) return asPredicate(joinParts(conjugate("querer").present[person], "a", whom.text));
    const liked = this.gustarPhrase(text, who);
    if (liked) return asPredicate(liked, true);
    // Doesn't translate "I read it yesterday", where "read" looks like the present but is a past tense.
    if (/\b(?:yesterday|last \w+)$/.test(text)) return null;
    const form = hasAuxiliary || person !== 2 ? "plain" : "thirdPerson";
    return asPredicate(
      this.verbPhrase(text, form, who, (infinitive) => conjugate(infinitive).present[person]),
    );
  }

  private pastPredicate(text: string, who: Subject, hasAuxiliary = false): Predicate | null {
    const { person } = who;
    const liked = hasAuxiliary ? this.gustarPhrase(text, who, true) : null;
    if (liked) return asPredicate(liked, true);
    const past = (infinitive: string) =>
      conjugate(infinitive)[
        isStateVerb(infinitive) && infinitive !== "tener que" ? "imperfect" : "preterite"
      ][person];
    return asPredicate(this.verbPhrase(text, hasAuxiliary ? "plain" : "past", who, past));
  }

  /** Translates what somebody has: "a car" is "un carro". After "no" it has no article: "no tengo carro". */
  possession = (what: string, no = ""): MaybeSpanish =>
    this.nounPhrases.complement(no ? what.replace(/^a /, "") : what, "having");

  private gustarPhrase(text: string, who: Subject, isPast = false): MaybeSpanish {
    const [, love, past = isPast, to, what = "", much = ""] =
      /^(?:like|(love))(?:s|(d))? (to )?(.+?)( a lot| very much)?$/.exec(text) ?? [];
    if (!what) return null;
    const forms = conjugate(love ? "encantar" : "gustar")[past ? "preterite" : "present"];
    const say = (form: VerbFormIndex, what: MaybeSpanish) =>
      joinParts(indirectPronouns[who.person], forms[form], much && "mucho", what);
    if (what === "it") return say(2, "");
    // In "I like water" and "I like fish" the last word is no verb.
    const isVerb = to || verbWithComplement(what, "plain");
    const action =
      (isVerb ? this.infinitivePhrase(what, who) : null) ?? this.infinitivePhrase(what, who, "ing");
    if (action) return say(2, action);
    const liked = what.split(" and ").map((one) => this.inGeneral(one));
    // "Gustar" and "encantar" don't fit a single person: "I love my mother" is "quiero a mi madre".
    const canBeLiked = liked.every((one) => one && !(one.isPerson && one.isDefinite && !one.isPlural));
    const isPlural = liked.length > 1 || liked[0]?.isPlural;
    return canBeLiked ? say(isPlural ? 4 : 2, liked.map((one) => one!.text).join(" y ")) : null;
  }

  private allergyCauses(text: string): MaybeSpanish {
    if (/\bany\b/.test(text)) return null;
    const causes = text.split(/ and (?:to )?/).map((one) => this.inGeneral(one));
    return causes.every((one) => one) ? causes.map((one) => joinParts("a", one!.text)).join(" y ") : null;
  }

  /** Adds the article that Spanish has for things in general: "dogs" are "los perros". */
  private inGeneral(text: string): NounPhrase | null {
    const thing = this.nounPhrases.phrase(text);
    return thing?.isBare ? this.nounPhrases.phrase(`the ${text}`) : thing;
  }

  private afterToBe(text: string, who: Subject, tense: "present" | "imperfect"): MaybeSpanish {
    const { person } = who;
    const say = (verb: string, ...rest: MaybeSpanish[]) => joinParts(conjugate(verb)[tense][person], ...rest);
    const [, posture = "", where = ""] = /^(\w+)(?: (.+))?$/.exec(text) ?? [];
    if (postures[posture])
      return say(
        "estar",
        agreeingForm(postures[posture], who.isFeminine, person > 2),
        this.nounPhrases.complement(where, "withoutThings"),
      );
    const [, aim = ""] = /^going to (.+)$/.exec(text) ?? [];
    if (this.verbAtStart(aim, "plain")) return say("ir", "a", this.infinitivePhrase(aim, who));
    const verb = this.verbAtStart(text, "ing");
    if (verb) return this.progressive(text, verb, who, tense);
    const [, before, when] = timeOrPlaceAtEndPattern.exec(text) ?? [];
    // Doesn't translate "I'm flying tomorrow" as "estoy volando mañana".
    if (before && planned.test(text) && this.verbAtStart(before, "ing")) return null;
    // "She is doing well" is "está bien".
    if (before === "doing" && when?.endsWith("well")) return null;
    if (before && when) {
      const is = this.afterToBe(before, who, tense);
      // Doesn't translate "the sky is gray today" as "es gris", because "ser" is about lasting qualities.
      const isLasting = /^(?:now|today)$/.test(when) && is?.startsWith(`${conjugate("ser")[tense][person]} `);
      return isLasting ? null : joinParts(is, this.nounPhrases.timeOrPlace(when));
    }
    const [, years] = /^(\w+) years old$/.exec(text) ?? [];
    if (years) return say("tener", /^\d+$/.test(years) ? years : this.nounPhrases.firstAnswer(years), "años");
    if (who.isPerson && feelings[text]) return say("tener", feelings[text]);
    const quality = this.adjectivePredicate(text, who, tense);
    if (quality) return quality;
    const [, more = "", other = ""] = /^(.+) than (.+)$/.exec(text) ?? [];
    if (other)
      return joinParts(
        this.adjectivePredicate(more, who, tense),
        "que",
        pronounsAfterThan[other] ?? this.nounPhrases.definite(other)?.text ?? null,
      );
    const [, cause] = /^allergic to (.+)$/.exec(text) ?? [];
    if (cause)
      return say("ser", agreeingForm("alérgico", who.isFeminine, person > 2), this.allergyCauses(cause));
    const [, from] = /^from (\w+)$/.exec(text) ?? [];
    if (from) return say("ser", "de", this.nounPhrases.nameOf(from));
    const isTimeOfEvent = who.isEvent && /^(?:at|on) /.test(text) && when;
    const place =
      isTimeOfEvent || /^(?:here|there|at home)$/.test(text)
        ? this.nounPhrases.timeOrPlace(text)
        : this.nounPhrases.prepositionalPhrase(text);
    return place ? say(who.isEvent ? "ser" : "estar", place) : this.nounPredicate(text, who, tense);
  }

  private progressive(
    text: string,
    { infinitive, kind, rest }: Verb & { rest: string },
    who: Subject,
    tense: "present" | "imperfect",
  ): MaybeSpanish {
    const said = (verb: string) => conjugate(verb)[tense][who.person]!;
    if (kind === "going")
      return infinitive === "ir" ? joinParts(said("ir"), this.nounPhrases.complement(rest, "going")) : null;
    // "I'm working tomorrow" and "I'm coming" are the simple present in Spanish.
    const isPlan = tense === "present" && planned.test(text);
    if (isPlan || /^(?:ir|llevar|venir)\b/.test(infinitive)) return this.verbPhrase(text, "ing", who, said);
    return this.verbPhrase(text, "ing", who, (verb) => `${said("estar")} ${conjugate(verb).gerund}`);
  }

  private adjectivePredicate(text: string, who: Subject, tense: "present" | "imperfect"): MaybeSpanish {
    const { person, isPerson, isFeminine } = who;
    const [, degree = "", quality = text] = /^(very|too|so|more) (\w+)$/.exec(text) ?? [];
    // For people, "very cold" is "tener mucho frío", not an adjective.
    const state = isPerson && feelings[quality] ? null : this.nounPhrases.adjectiveOf(quality, isPerson);
    if (!state || !isSerOrEstarAdjective(state.replace("más ", ""))) return null;
    if (adjectivesWrongForPeopleOrThings[isPerson ? "person" : "thing"].includes(state)) return null;
    // Doesn't translate "it is too hot", which may be about the weather: "hace demasiado calor".
    if (who.isIt && weather[quality]) return null;
    // Food that tastes good "está rica", but rich people "son ricos". Sad people "están tristes", but stories "son tristes".
    const takesOther = !isPerson && /^(?:rico|triste)$/.test(state);
    const verb = takesEstar(state) === takesOther ? "ser" : "estar";
    // Doesn't translate "the trip was long", because it may need "fue" or "era".
    if (verb === "ser" && !isPerson && tense === "imperfect") return null;
    return joinParts(
      conjugate(verb)[tense][person],
      degree === "more" ? "más" : (degreeAdverbs[degree] ?? ""),
      agreeingForm(state, isFeminine, person > 2),
    );
  }

  private nounPredicate(
    text: string,
    { person, isPerson, isFeminine }: Subject,
    tense: "present" | "imperfect",
  ): MaybeSpanish {
    const what = this.nounPhrases.phrase(text);
    if (!what || what.isPerson !== isPerson || what.isPlural !== person > 2) return null;
    // Doesn't translate "it was a long trip", because it may need "fue" or "era".
    if (!isPerson && tense === "imperfect") return null;
    // Doesn't translate nouns without an article, except for people in the plural: "they are students".
    if (what.isBare && !(what.isPerson && what.isPlural)) return null;
    return joinParts(
      conjugate("ser")[tense][person],
      what.isPerson ? this.personLike(what, isFeminine) : what.text,
    );
  }

  /** Jobs have no article ("es maestra"), but other people do ("es un amigo"). */
  private personLike(what: NounPhrase, isFeminine: boolean): MaybeSpanish {
    const noun = what.text.replace(/^un(a?) /, (_, a) => (a ? "la " : "el "));
    const isJob = !isPersonButNoJob(noun);
    const job = what.text.replace(/^una? (?=\S+(?: de \S+)?$)/, "");
    if (what.isFeminine === isFeminine) return isJob ? job : what.text;
    // "She is a doctor" is "es doctora", although the dictionary has "el doctor".
    return isJob && job !== what.text
      ? (otherGenderOfPerson(noun)[0]?.replace(/^(?:el|la) /, "") ?? null)
      : null;
  }
}
