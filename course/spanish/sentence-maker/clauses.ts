import { englishVerb, inPerson } from "../../english/conjugate.ts";
import { conjugate, type FormIndex } from "../conjugate.ts";
import { circumstance, firstOf, joined, type Made, splits, type Thing, type Things } from "./noun-phrases.ts";
import { agreeing, isPassing, isRelative } from "./word-kinds.ts";
import {
  felt,
  isDone,
  isIllness,
  isState,
  objects,
  oddQualities,
  type VerbKind,
  verbs,
} from "./word-tables.ts";

// Puts what somebody does or is into Spanish: "my sister | does not eat meat", "he | is tired". A verb that needs another
// one here and there is in none of the tables, so that nothing is said with it.

type EnglishForm = "plain" | "his" | "past" | "participle" | "ing";
interface Verb {
  infinitive: string;
  kind: VerbKind;
}

/** By their form and text: "past bought". */
const englishForms = new Map(
  (Object.keys(verbs) as VerbKind[]).flatMap((kind) =>
    Object.entries(verbs[kind]).flatMap(([english, infinitive]) => {
      const forms = { plain: english, his: inPerson(english, "he"), ...englishVerb(english) };
      return Object.entries(forms).map(([form, text]): [string, Verb] => [
        `${form} ${text}`,
        { infinitive, kind },
      ]);
    }),
  ),
);

/** Finds the verb that a text begins with. */
const verbIn = (text: string, form: EnglishForm): (Verb & { rest: string }) | null =>
  firstOf(splits(text), ([begin, rest]) => {
    const verb = englishForms.get(`${form} ${begin}`);
    return verb ? { ...verb, rest } : null;
  });

const reflexive = ["me", "te", "se", "nos", "se"] as const;
const liking = ["me", "te", "le", "nos", "les"] as const;
export const pronouns: Record<string, FormIndex> = { i: 0, you: 1, he: 2, she: 2, it: 2, we: 3, they: 4 };

interface Subject extends Pick<Thing, "isFeminine" | "isPerson" | "isEvent"> {
  person: FormIndex;
}
const friend: Subject = { person: 1, isPerson: true, isFeminine: false, isEvent: false };

/** What somebody does. What one likes does it to them: "a mi hermano le gusta". */
interface Doing {
  text: string;
  isLiking: boolean;
}
const doing = (text: Made, isLiking = false): Doing | null => (text === null ? null : { text, isLiking });

/** What stands between the subject and the rest: "does not already". */
interface Helper {
  word: string;
  no: string;
  already: string;
  rest: string;
}

export class Clauses {
  constructor(private readonly things: Things) {}

  /** Tells who does it from what they do: "my sister | lives in Spain". In questions a helper stood before both. */
  withSubject(text: string, helper: string, put: (who: string, does: Doing) => Made): Made {
    const does = (what: string, who: Subject) =>
      what ? this.predicate(`${helper} ${what}`.trim(), who) : null;
    const [pronoun = "", ...rest] = text.split(" ");
    const person = pronouns[pronoun];
    if (person !== undefined) {
      const who = { person, isFeminine: pronoun === "she", isPerson: pronoun !== "it", isEvent: false };
      const found = does(rest.join(" "), who);
      return found && put("", found);
    }
    return firstOf(splits(text).reverse(), ([subject, rest]) => {
      const who = rest ? this.things.certain(subject) : null;
      const found = who && does(rest, { ...who, person: who.isPlural ? 4 : 2 });
      return found && put(who.text, found);
    });
  }

  /** "Open the window" is said to a friend. */
  command(text: string): Made {
    const [, no = "", what = text] = /^(do not )(.+)$/.exec(text) ?? [];
    const verb = verbIn(what, "plain");
    const isPlain = verb?.kind === "withThings" && !objects[verb.rest.split(" ")[0]!];
    if (!isPlain || !verb.rest) return null;
    const inForm = (infinitive: string) => conjugate(infinitive).imperative[no ? "no tú" : "tú"];
    return joined(no && "no", this.action(what, "plain", friend, inForm));
  }

  /** "(To) close the window" */
  toDo = (text: string, person: FormIndex, form: EnglishForm = "plain"): Made =>
    this.action(text, form, { ...friend, person }, (infinitive) => infinitive, true);

  /** "I have to go to the bank" is "ir", but "I have to go" is "irme". */
  private duty = (text: string, person: FormIndex): Made =>
    /^go(?! to | home)/.test(text) ? null : this.toDo(text, person);

  /** The verb that a text begins with in the form that it gets, its pronoun before or after it, and the rest. */
  private action(
    text: string,
    form: EnglishForm,
    { person, isPerson }: Subject,
    inForm: (infinitive: string) => string,
    isPronounLast = false,
  ): Made {
    const verb = verbIn(text, form);
    if (!verb) return null;
    const { kind, rest } = verb;
    // "My phone works"
    const infinitive = verb.infinitive === "trabajar" && !isPerson ? "funcionar" : verb.infinitive;
    const plain = infinitive.replace(/se$/, "");
    const isDuty = plain === "tener que" || plain === "necesitar";
    if (kind === "withVerbs")
      return joined(inForm(plain), isDuty ? this.duty(rest, person) : this.toDo(rest, person));
    // "My brother left" is rather "se fue".
    if (plain === "salir" && isPerson) return null;
    const [object = "", ...others] = rest.split(" ");
    // "Te quiero" is "I love you".
    if (plain === "querer" && /^(?:me|you|him|her|us)$/.test(object)) return null;
    // "I see her", but "I see her house"
    const isObject = kind === "withThings" && objects[object] && !this.things.thing(rest);
    const pronoun = isObject ? objects[object]! : infinitive === plain ? "" : reflexive[person];
    const after = isObject
      ? this.things.following(others.join(" "), "withoutThings")
      : this.things.following(rest, kind, plain);
    if (after === null && plain === "visitar") return joined(inForm(plain), this.things.nameOf(rest));
    return isPronounLast ? joined(inForm(plain) + pronoun, after) : joined(pronoun, inForm(plain), after);
  }

  /** "(My sister) does not eat meat" */
  private predicate(text: string, who: Subject): Doing | null {
    const helper = helperIn(text);
    if (!helper) return this.now(text, "", who) ?? this.before(text, who);
    const { no } = helper;
    const found = this.helped(helper, who);
    // "No como carne ni pescado"
    return found && { ...found, text: no ? `no ${found.text.replaceAll(" o ", " ni ")}` : found.text };
  }

  private helped({ word, no, already, rest }: Helper, who: Subject): Doing | null {
    const { person } = who;
    switch (word) {
      case "am":
      case "is":
      case "are":
        return doing(this.being(rest, who, "present"));
      case "was":
      case "were":
        return doing(this.being(rest, who, "imperfect"));
      case "can":
        return doing(joined(conjugate("poder").present[person], this.toDo(rest, person)));
      case "should":
        return doing(joined(conjugate("deber").conditional[person], this.toDo(rest, person)));
      case "must":
        // "You must not" forbids, "no tienes que" doesn't.
        return no ? null : doing(joined(conjugate("tener").present[person], "que", this.duty(rest, person)));
      case "will":
        return doing(this.action(rest, "plain", who, (infinitive) => conjugate(infinitive).future[person]));
      case "would": {
        const [, wish] = /^like to (.+)$/.exec(rest) ?? [];
        return wish ? doing(joined(liking[person], "gustaría", this.toDo(wish, person)), true) : null;
      }
      case "do":
      case "does":
        return this.now(rest, no, who, true);
      case "did":
        return this.before(rest, who, true);
      default: {
        const have = `${already && "ya "}${conjugate("haber").present[person]}`;
        const inForm = (infinitive: string) => `${have} ${conjugate(infinitive).participle}`;
        return doing(this.action(rest, "participle", who, inForm));
      }
    }
  }

  private now(text: string, no: string, who: Subject, isHelped = false): Doing | null {
    const { person } = who;
    const [, owned] = /^ha(?:ve|s) (?!to )(.+)$/.exec(text) ?? [];
    if (owned) {
      const having = isDone(owned) ? null : this.having(owned, no);
      const what = having && isIllness(having) ? having.replace(/^una? /, "") : having;
      return doing(joined(conjugate("tener").present[person], what?.replace(/\bniñ/, "hij") ?? null));
    }
    // People are loved with another verb than things.
    const [, loved] = /^loves? (.+)$/.exec(text) ?? [];
    const whom = loved ? this.things.certain(loved) : null;
    if (whom?.isPerson) return doing(joined(conjugate("querer").present[person], "a", whom.text));
    const liked = this.likingOf(text, person);
    if (liked) return doing(liked, true);
    // "I read it yesterday" is no present.
    if (/\b(?:yesterday|last \w+)$/.test(text)) return null;
    const form = isHelped || person !== 2 ? "plain" : "his";
    return doing(this.action(text, form, who, (infinitive) => conjugate(infinitive).present[person]));
  }

  private before(text: string, who: Subject, isHelped = false): Doing | null {
    const { person } = who;
    const liked = isHelped ? this.likingOf(text, person, true) : null;
    if (liked) return doing(liked, true);
    const past = (infinitive: string) =>
      conjugate(infinitive)[isState(infinitive) ? "imperfect" : "preterite"][person];
    return doing(this.action(text, isHelped ? "plain" : "past", who, past));
  }

  /** "(I have) a car" is "un carro", but "(I don't have) a car" only "carro". */
  having = (what: string, no = ""): Made =>
    this.things.following(no ? what.replace(/^a /, "") : what, "having");

  /** "(I) like dogs", "(I) love to swim" */
  private likingOf(text: string, person: FormIndex, isPast = false): Made {
    const [, love, past = isPast, what = "", much = ""] =
      /^(?:like|(love))(?:s|(d))? (?:to )?(.+?)( a lot| very much)?$/.exec(text) ?? [];
    if (!what) return null;
    const forms = conjugate(love ? "encantar" : "gustar")[past ? "preterite" : "present"];
    const say = (form: FormIndex, what: Made) => joined(liking[person], forms[form], much && "mucho", what);
    if (what === "it") return say(2, "");
    const action = this.toDo(what, person) ?? this.toDo(what, person, "ing");
    if (action) return say(2, action);
    const liked = what.split(" and ").map((one) => this.inGeneral(one));
    // "I love my mother" is another verb.
    const isMade = liked.every((one) => one && !(one.isPerson && one.isCertain && !one.isPlural));
    const isPlural = liked.length > 1 || liked[0]?.isPlural;
    return isMade ? say(isPlural ? 4 : 2, liked.map((one) => one!.text).join(" y ")) : null;
  }

  /** "(Allergic) to eggs and milk" */
  private causes(text: string): Made {
    const causes = text.split(/ and (?:to )?/).map((one) => this.inGeneral(one));
    return causes.every((one) => one) ? causes.map((one) => joined("a", one!.text)).join(" y ") : null;
  }

  /** "Dogs" in general are "los perros". */
  private inGeneral(text: string): Thing | null {
    const thing = this.things.thing(text);
    return thing?.isBare ? this.things.thing(`the ${text}`) : thing;
  }

  /** "(The houses are) very expensive" */
  private being(text: string, who: Subject, tense: "present" | "imperfect"): Made {
    const { person } = who;
    const say = (verb: string, ...rest: Made[]) => joined(conjugate(verb)[tense][person], ...rest);
    const [, aim = ""] = /^going to (.+)$/.exec(text) ?? [];
    if (verbIn(aim, "plain")) return say("ir", "a", this.toDo(aim, person));
    const verb = verbIn(text, "ing");
    if (verb) return this.beingAtIt(text, verb, who, tense);
    const [, before, when] = circumstance.exec(text) ?? [];
    if (before && when) return joined(this.being(before, who, tense), this.things.circumstanceOf(when));
    const [, years] = /^(\w+) years old$/.exec(text) ?? [];
    if (years) return say("tener", /^\d+$/.test(years) ? years : this.things.first(years), "años");
    if (who.isPerson && felt[text]) return say("tener", felt[text]);
    const quality = this.quality(text, who, tense);
    if (quality) return quality;
    const [, cause] = /^allergic to (.+)$/.exec(text) ?? [];
    if (cause) return say("ser", agreeing("alérgico", who.isFeminine, person > 2), this.causes(cause));
    const [, from] = /^from (\w+)$/.exec(text) ?? [];
    if (from) return say("ser", "de", this.things.nameOf(from));
    const place = /^(?:here|there|at home)$/.test(text) ? this.things.first(text) : this.things.placeOf(text);
    return place ? say(who.isEvent ? "ser" : "estar", place) : this.kind(text, who, tense);
  }

  /** "(He is) working" */
  private beingAtIt(
    text: string,
    { infinitive, kind, rest }: Verb & { rest: string },
    who: Subject,
    tense: "present" | "imperfect",
  ): Made {
    const said = (verb: string) => conjugate(verb)[tense][who.person]!;
    if (kind === "going")
      return infinitive === "ir" ? joined(said("ir"), this.things.following(rest, "going")) : null;
    // "I'm working tomorrow" is no more than a plan.
    const isPlan = tense === "present" && /\b(?:tomorrow|tonight|next|on \w+day|at \w+)$/.test(text);
    if (isPlan || infinitive === "llevar") return this.action(text, "ing", who, said);
    return this.action(text, "ing", who, (verb) => `${said("estar")} ${conjugate(verb).gerund}`);
  }

  /** "(The soup is) very cold" */
  private quality(text: string, who: Subject, tense: "present" | "imperfect"): Made {
    const { person, isPerson, isFeminine } = who;
    const [, degree = "", quality = text] = /^(very|too|so) (\w+)$/.exec(text) ?? [];
    // "Very cold" is how people feel, too.
    const state = isPerson && felt[quality] ? null : this.things.qualityOf(quality);
    if (!state) return null;
    if (oddQualities[isPerson ? "person" : "thing"].includes(state)) return null;
    // "The trip was long" tells of the whole trip, "the house was big" of a time in it.
    if (!isPassing(state) && !isPerson && tense === "imperfect") return null;
    const how = { very: "muy", too: "demasiado", so: "tan" }[degree] ?? "";
    const verb = isPassing(state) ? "estar" : "ser";
    return joined(conjugate(verb)[tense][person], how, agreeing(state, isFeminine, person > 2));
  }

  /** "(She is) a teacher" */
  private kind(
    text: string,
    { person, isPerson, isFeminine }: Subject,
    tense: "present" | "imperfect",
  ): Made {
    const what = this.things.thing(text);
    if (!what || what.isPerson !== isPerson || what.isPlural !== person > 2) return null;
    // "It was a long trip" is "fue", "it was my house" rather "era".
    if (!isPerson && tense === "imperfect") return null;
    // "They are students"
    if (what.isBare && !(what.isPerson && what.isPlural)) return null;
    // "She is a teacher" needs another word.
    if (what.isPerson && what.isFeminine !== isFeminine) return null;
    // "She is a teacher" is "es maestra", but "he is a friend" is "es un amigo".
    const isJob = what.isPerson && !isRelative(what.text.replace(/^un(a?) /, (_, a) => (a ? "la " : "el ")));
    const said = isJob ? what.text.replace(/^una? (?=\S+$)/, "") : what.text;
    return joined(conjugate("ser")[tense][person], said);
  }
}

/** "Have" helps in "have eaten", but not in "have a car". */
function helperIn(text: string): Helper | null {
  const [, word = "", no = "", already = "", rest = ""] =
    /^(am|is|are|was|were|do|does|did|can|will|should|must|have|has|would) (not )?(already )?(.+)$/.exec(
      text,
    ) ?? [];
  if (!word || (word.startsWith("ha") && !no && !verbIn(rest, "participle"))) return null;
  return { word, no, already, rest };
}
