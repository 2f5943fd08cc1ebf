/*
 * Builds a Spanish sentence by trying one reading of the English after another and keeping the
 * first that can be filled in completely. `madePhrase` first evens out "please" and "got". Then
 * `make` tries fixed sentence patterns, questions, statements, commands, two linked statements and
 * phrases without a verb, in that order. Questions and statements separate the subject from the
 * rest, `doing` reads the helper and the tense, and `action` or `being` makes the verb and what
 * follows it. A part that can't be made gives null, which rejects that reading. The inner
 * functions share the lookups that `thingsIn` makes for one call.
 */
import { englishVerb, inPerson } from "../english/conjugate.ts";
import { conjugate, type FormIndex } from "./conjugate.ts";
import {
  asked,
  circumstance,
  firstOf,
  joined,
  type Known,
  type Made,
  splits,
  thingsIn,
} from "./made-things.ts";
import {
  determiners,
  felt,
  howOften,
  isDone,
  isState,
  links,
  objects,
  questionWords,
  type VerbKind,
  verbs,
  weather,
} from "./phrase-words.ts";
import { agreeing, isPassing } from "./word-kinds.ts";

// Puts simple English into Spanish where no list has it as a whole: "my brother is tired", "where can I buy bread". Whoever
// asks can't tell whether it is right. So only that is made which is sure, and all else is null. Texts come without
// capitals and signs, and in one spelling.

type EnglishForm = "plain" | "his" | "past" | "participle" | "ing";
interface Verb {
  /**
   * Ends in "se" if the verb is reflexive; `action` cuts that off and adds the pronoun for the
   * person.
   */
  infinitive: string;
  /**
   * Decides what may follow the verb: another verb, a thing or a place to go to.
   */
  kind: VerbKind;
}

/** "Past bought" */
const englishForms = new Map(
  (Object.keys(verbs) as VerbKind[]).flatMap((kind) =>
    Object.entries(verbs[kind]).flatMap(([english, infinitive]) => {
      // "Buy" is stored as "plain buy", "his buys", "past bought" and so on. If two verbs make the
      // same key, the later one wins.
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
    // The form is part of the key, so "bought" is not found where a plain verb is needed.
    const verb = englishForms.get(`${form} ${begin}`);
    return verb ? { ...verb, rest } : null;
  });

/**
 * Both lists are indexed by person in the order yo, tú, él, nosotros, ellos, which is why "se"
 * stands twice.
 */
const reflexive = ["me", "te", "se", "nos", "se"] as const;
const liking = ["me", "te", "le", "nos", "les"] as const;
const pronouns: Record<string, FormIndex> = { i: 0, you: 1, he: 2, she: 2, it: 2, we: 3, they: 4 };

interface Subject {
  person: FormIndex;
  /**
   * Chooses "cansada" over "cansado". Of the pronouns only "she" sets it; "I" and "they" don't
   * tell, and get the masculine.
   */
  isFeminine: boolean;
  /**
   * False for "it" and for things. It decides between "trabajar" and "funcionar", and whether
   * "cold" is a feeling.
   */
  isPerson: boolean;
}

/** What somebody does. What one likes does it to them: "a mi hermano le gusta". */
interface Doing {
  /**
   * The verb with all that belongs to it, "no" included, but without the subject.
   */
  text: string;
  /**
   * Tells the caller to put "a" before a named subject.
   */
  isLiking: boolean;
}

/**
 * `known` gives the Spanish of an English text, and `isName` accepts words that may stand as
 * names. The result is null if no reading covers the text, as with "a purple cat" when "purple" is
 * unknown.
 */
export function madePhrase(english: string, known: Known, isName: (word: string) => boolean): Made {
  const { first, thing, certain, qualityOf, nameOf, placeOf, circumstanceOf, following } = thingsIn(
    english,
    known,
    isName,
  );

  /** The verb that a text begins with in the form that it gets, its pronoun before or after it, and the rest. */
  function action(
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
    // If cutting "se" changes nothing, the verb is not reflexive; the choice of the pronoun below
    // relies on this.
    const plain = infinitive.replace(/se$/, "");
    // The person goes along because the second verb may be reflexive and need its pronoun.
    if (kind === "withVerbs") return joined(inForm(plain), toDo(rest, person));
    const [object = "", ...others] = rest.split(" ");
    // "I see her", but "I see her house"
    const isObject = kind === "withThings" && objects[object] && !thing(rest);
    const pronoun = isObject ? objects[object]! : infinitive === plain ? "" : reflexive[person];
    // With a pronoun as the object, no second thing may follow, only words such as a time or
    // place.
    const after = isObject ? following(others.join(" "), "withoutThings") : following(rest, kind);
    // Only "visitar" takes a bare name as its object.
    if (after === null && plain === "visitar") return joined(inForm(plain), nameOf(rest));
    // An infinitive has the pronoun attached, "ayudarme"; other forms have it in front, "lo
    // compraste".
    return isPronounLast ? joined(inForm(plain) + pronoun, after) : joined(pronoun, inForm(plain), after);
  }

  /** "(To) close the window" */
  const toDo = (text: string, person: FormIndex, form: EnglishForm = "plain"): Made =>
    action(text, form, { person, isPerson: true, isFeminine: false }, (infinitive) => infinitive, true);

  /** "(My sister) does not eat meat" */
  function doing(text: string, who: Subject): Doing | null {
    const { person } = who;
    // Without a helper nothing matches, and the empty list lets the defaults below apply.
    const parts =
      /^(am|is|are|was|were|do|does|did|can|will|should|must|have|has|would) (not )?(already )?(.+)$/.exec(
        text,
      ) ?? [];
    // "Have" helps in "have eaten", but not in "have a car".
    const isHelped = !parts[1]?.startsWith("ha") || parts[2] || verbIn(parts[4]!, "participle");
    // For "have a car" the parts are dropped too, so `rest` is the whole text and the branch for
    // owning gets it.
    const [, helper = "", no = "", already = "", rest = text] = isHelped ? parts : [];
    // "No" goes in front of everything, even a pronoun: "no me gusta". What couldn't be made stays
    // null and doesn't become a lone "no".
    const result = (made: Made, isLiking = false): Doing | null =>
      made === null ? null : { text: joined(no && "no", made)!, isLiking };
    const present = (infinitive: string) => conjugate(infinitive).present[person];
    // A state in the past lasts and takes the imperfect; an event takes the preterite, as in
    // "compraste".
    const past = (infinitive: string) =>
      conjugate(infinitive)[isState(infinitive) ? "imperfect" : "preterite"][person];

    if (/^(?:am|is|are)$/.test(helper)) return result(being(rest, who, "present"));
    if (/^w(?:as|ere)$/.test(helper)) return result(being(rest, who, "imperfect"));
    if (helper === "can") return result(joined(present("poder"), toDo(rest, person)));
    if (helper === "should")
      return result(joined(conjugate("deber").conditional[person], toDo(rest, person)));
    // "Must not" forbids, but "no tiene que" only says that there is no need. So it gives null.
    if (helper === "must") return no ? null : result(joined(present("tener"), "que", toDo(rest, person)));
    if (helper === "will")
      return result(action(rest, "plain", who, (infinitive) => conjugate(infinitive).future[person]));
    // Handles only "would like to". It counts as liking, so a named subject gets "a": "a mi
    // hermana le gustaría".
    if (helper === "would") {
      const [, wish] = /^like to (.+)$/.exec(rest) ?? [];
      return wish ? result(joined(liking[person], "gustaría", toDo(wish, person)), true) : null;
    }
    // "Haber" and the participle go to `action` as one form, so that a pronoun stands before both:
    // "lo he comprado".
    if (helper.startsWith("ha")) {
      const have = already ? `ya ${present("haber")}` : present("haber");
      return result(
        action(rest, "participle", who, (infinitive) => `${have} ${conjugate(infinitive).participle}`),
      );
    }
    // Owning is "tener". "Have to" is no owning and goes on to the verbs below.
    const [, owned] = /^ha(?:ve|s) (?!to )(.+)$/.exec(rest) ?? [];
    if (owned) {
      if (helper === "did" || isDone(owned)) return null;
      // The children that somebody has are "hijos", not "niños".
      return result(joined(present("tener"), having(owned, no)?.replace(/\bniñ/, "hij") ?? null));
    }
    // Must come before the general verbs, because in Spanish the thing liked is the subject.
    const liked = likingOf(rest, person, helper === "did");
    if (liked) return result(liked, true);
    // English has the plain verb after "did", so the past must come from the helper: "did you buy"
    // is "compraste".
    if (helper === "did") return result(action(rest, "plain", who, past));
    // "He works" has the "s", but "does he work" doesn't, since the helper has it.
    const form = helper || person !== 2 ? "plain" : "his";
    // "I read it yesterday" is no present.
    const isNow = !/\b(?:yesterday|last \w+)$/.test(rest);
    const now = isNow ? action(rest, form, who, present) : null;
    return result(now ?? (helper ? null : action(rest, "past", who, past)));
  }

  /** "(I have) a car" is "un carro", but "(I don't have) a car" only "carro". */
  const having = (what: string, no = "") => following(no ? what.replace(/^a /, "") : what, "having");

  /** "(I) like dogs", "(I) love to swim" */
  function likingOf(text: string, person: FormIndex, isPast: boolean): Made {
    // A "d" at the end, as in "liked", sets the past; otherwise the caller's `isPast` does.
    const [, love, past = isPast, what = "", much = ""] =
      /^(?:like|(love))(?:s|(d))? (?:to )?(.+?)( a lot| very much)?$/.exec(text) ?? [];
    if (!what) return null;
    const forms = conjugate(love ? "encantar" : "gustar")[past ? "preterite" : "present"];
    // The person only picks the pronoun, and the verb agrees with what is liked: "me gustan las
    // casas" has form 4.
    const say = (form: FormIndex, what: Made) => joined(liking[person], forms[form], much && "mucho", what);
    if (what === "it") return say(2, "");
    // "To swim" and "swimming" both become an infinitive, which takes the singular.
    const action = toDo(what, person) ?? toDo(what, person, "ing");
    if (action) return say(2, action);
    // Spanish needs the article here: "dogs" is looked up as "the dogs". Things joined by "and"
    // are looked up one by one.
    const liked = what.split(" and ").map((one) => (thing(one)?.isBare ? thing(`the ${one}`) : thing(one)));
    // "I love my mother" is another verb.
    const isMade = liked.every((one) => one && !(one.isPerson && one.isCertain && !one.isPlural));
    const isPlural = liked.length > 1 || liked[0]?.isPlural;
    return isMade ? say(isPlural ? 4 : 2, liked.map((one) => one!.text).join(" y ")) : null;
  }

  /** "(The houses are) very expensive" */
  function being(text: string, who: Subject, tense: "present" | "imperfect"): Made {
    // The readings go from special to general, and the first that fits returns.
    const { person, isFeminine } = who;
    const say = (verb: string, ...rest: Made[]) => joined(conjugate(verb)[tense][person], ...rest);
    // "Going to buy" has a verb after it and becomes "van a comprar". "Going to the beach" has
    // none and is left to the check for movement below.
    const [, aim = ""] = /^going to (.+)$/.exec(text) ?? [];
    if (verbIn(aim, "plain")) return say("ir", "a", toDo(aim, person));
    const verb = verbIn(text, "ing");
    if (verb?.kind === "going")
      return verb.infinitive === "ir" ? say("ir", following(verb.rest, "going")) : null;
    // "I'm working tomorrow" is no more than a plan.
    const isPlan = tense === "present" && /\b(?:tomorrow|tonight|next|on \w+day|at \w+)$/.test(text);
    if (verb && (isPlan || verb.infinitive === "llevar"))
      return action(text, "ing", who, (infinitive) => conjugate(infinitive)[tense][person]);
    // `say` is passed in as the verb form, so a pronoun lands before "estar": "lo está comprando".
    if (verb) return action(text, "ing", who, (infinitive) => say("estar", conjugate(infinitive).gerund)!);
    const [, before, when] = circumstance.exec(text) ?? [];
    if (before && when) return joined(being(before, who, tense), circumstanceOf(when));
    // Age is something one has in Spanish. Digits stay as they are, and a number word is looked
    // up.
    const [, years] = /^(\w+) years old$/.exec(text) ?? [];
    if (years) return say("tener", /^\d+$/.test(years) ? years : first(years), "años");
    // A person "has" cold, but a cold thing goes on to the adjectives below.
    if (who.isPerson && felt[text]) return say("tener", felt[text]);
    const [, degree = "", quality = text] = /^(very|too|so) (\w+)$/.exec(text) ?? [];
    // "Very cold" is how people feel, too.
    if (who.isPerson && felt[quality]) return null;
    const how = { very: "muy", too: "demasiado", so: "tan" }[degree] ?? "";
    const state = qualityOf(quality);
    // "Tired" passes and takes "estar"; "expensive" takes "ser". For "the houses are very
    // expensive", person 4 makes the plural: "son muy caras".
    if (state) return say(isPassing(state) ? "estar" : "ser", how, agreeing(state, isFeminine, person > 2));
    const [, from] = /^from (\w+)$/.exec(text) ?? [];
    if (from) return say("ser", "de", nameOf(from));
    const place = /^(?:here|there|at home)$/.test(text) ? first(text) : placeOf(text);
    if (place) return say("estar", place);
    const what = thing(text);
    // A person can only be said to be a person, and a thing only a thing.
    if (!what || what.isPerson !== who.isPerson) return null;
    // "They are students"
    if (what.isBare && !(what.isPerson && what.isPlural)) return null;
    // "She is a teacher" needs another word.
    if (what.isPerson && what.isFeminine !== isFeminine) return null;
    // A job stands without its article, so "un" or "una" goes if just one word follows it.
    return say("ser", what.isPerson ? what.text.replace(/^una? (?=\S+$)/, "") : what.text);
  }

  /** Tells who does it from what they do: "my sister | lives in Spain". In questions a helper stood before both. */
  function withSubject(text: string, helper: string, put: (who: string, does: Doing) => Made): Made {
    // Puts the helper of a question back before the verb, so `doing` reads "does open" as in a
    // statement. A subject with nothing after it gives null.
    const does = (what: string, who: Subject) => (what ? doing(`${helper} ${what}`.trim(), who) : null);
    const [pronoun = "", ...rest] = text.split(" ");
    const person = pronouns[pronoun];
    // Compares with undefined because "I" is 0. The pronoun itself is left out, since the verb
    // shows the person.
    if (person !== undefined) {
      const who = { person, isFeminine: pronoun === "she", isPerson: pronoun !== "it" };
      const found = does(rest.join(" "), who);
      return found && put("", found);
    }
    // A named subject may have several words, so the cuts between it and the verb are tried in
    // turn.
    return firstOf(splits(text).reverse(), ([subject, rest]) => {
      const who = certain(subject);
      const found = who && does(rest, { ...who, person: who.isPlural ? 4 : 2 });
      return found && put(who.text, found);
    });
  }

  function statement(text: string): Made {
    const [, who = "", often = "", what = ""] = /^(\w+) (\w+) (.+)$/.exec(text) ?? [];
    // Moves a word such as "often" to the front and makes the statement again without it.
    if (pronouns[who] !== undefined && howOften[often])
      return joined(howOften[often], statement(`${who} ${what}`));
    return withSubject(text, "", (who, { text, isLiking }) => joined(who && isLiking ? "a" : "", who, text));
  }

  function question(text: string): Made {
    const [, word = "", helper = "", rest = ""] =
      /^(?:(what time|what|when|where|why|how) )?((?:am|is|are|was|were|do|does|did|can|will|should|have|has|would)(?: not)?) (.+)$/.exec(
        text,
      ) ?? [];
    if (!helper) return null;
    // The subject comes after the verb: "¿a qué hora abre el museo?"
    return withSubject(rest, helper, (who, { text, isLiking }) =>
      asked(questionWords[word] ?? "", text, who && isLiking ? "a" : "", who),
    );
  }

  /** "Open the window" is said to a friend. */
  function command(text: string): Made {
    const [, no = "", what = text] = /^(do not )(.+)$/.exec(text) ?? [];
    const verb = verbIn(what, "plain");
    // A command with a pronoun as its object is not made.
    const isPlain = verb?.kind === "withThings" && !objects[verb.rest.split(" ")[0]!];
    if (!isPlain || !verb.rest) return null;
    const friend = { person: 1, isPerson: true, isFeminine: false } as const;
    // The forms differ: "abre", but "no abras".
    const inForm = (infinitive: string) => conjugate(infinitive).imperative[no ? "no tú" : "tú"];
    return joined(no && "no", action(what, "plain", friend, inForm));
  }

  /** "I'm tired | but | I want to go" */
  const linked = (text: string): Made =>
    firstOf(splits(text), ([before, after]) => {
      // Both halves must work as statements of their own, or the link is not used.
      const [, link = "", rest = ""] = /^(\w+) (.+)$/.exec(after) ?? [];
      return links[link] ? joined(statement(before), links[link], statement(rest)) : null;
    });

  /** "(Where are) the houses" */
  function of(what: string, one: string, several: string): Made {
    // The number of the thing picks the verb: "está mi gato", but "están las casas".
    const found = certain(what);
    return found && joined(found.isPlural ? several : one, found.text);
  }

  // The order counts: "let us go" must stand before "let us", which would match it too. A pattern
  // that matches but can't be filled doesn't stop the later ones.
  const sentences: readonly (readonly [RegExp, (...parts: string[]) => Made])[] = [
    [
      /^(excuse me|i am sorry|sorry|hello|hi|yes|thank you) (.+)$/,
      (word, what) => joined(`${first(word)},`, make(what) ?? first(what)),
    ],
    // "No nuts, please" is a refusal. Whoever can't eat them must not be brought some.
    [/^no (.+)$/, (what) => (thing(what)?.isBare ? joined("sin", thing(what)!.text) : null)],
    [
      /^(.+) please$/,
      (wish) => {
        const wished = make(wish) ?? first(wish);
        // Removes a "por favor" that is already there, then adds one at the end or before the
        // closing question mark: "¿dónde está mi gato, por favor?"
        return wished?.replace(/, por favor/, "").replace(/(?=\?$)|(?<!\?)$/, ", por favor") ?? null;
      },
    ],
    [/^my name is (\w+)$/, (who) => joined("me llamo", nameOf(who))],
    [/^where (?:is|are) (.+)$/, (what) => asked("dónde", of(what, "está", "están"))],
    [/^how (?:is|are) (.+)$/, (what) => asked("cómo", of(what, "está", "están"))],
    [/^who is (.+)$/, (what) => asked("quién", of(what, "es", "son"))],
    [/^when (?:is|are) (.+)$/, (what) => asked("cuándo", of(what, "es", "son"))],
    [/^what is ((?:the|your) .+)$/, (what) => asked("cuál", of(what, "es", "son"))],
    [
      /^how much (?:is|are|do|does) (.+?)(?: cost)?$/,
      (what) => asked("cuánto", of(what, "cuesta", "cuestan")),
    ],
    [/^how old (?:is|are) (.+)$/, (who) => asked("cuántos años", of(who, "tiene", "tienen"))],
    [/^my (.+) (?:hurt|ache)s?$/, (part) => of(`the ${part}`, "me duele", "me duelen")],
    [
      /^(this|that) is (.+)$/,
      (word, text) => {
        const what = thing(text);
        // "This" agrees with the thing named after it: "esta es mi casa".
        const one =
          what && !what.isBare && !what.isPlural && agreeing(determiners[word]!, what.isFeminine, false);
        return one ? joined(one, "es", what.text) : null;
      },
    ],
    [
      /^how many (.+) (do|does|did) (.+)$/,
      (things, helper, rest) => {
        const what = thing(things);
        // Only a bare plural can be counted, and "cuánto" agrees with it: "cuántas casas".
        const word = what?.isBare && what.isPlural && agreeing("cuánto", what.isFeminine, true);
        return word ? withSubject(rest, helper, (who, { text }) => asked(word, what.text, text, who)) : null;
      },
    ],
    [
      /^it (?:is|(was)) (very )?(hot|cold|sunny|windy) ?(.*)$/,
      (was, very, how, rest) =>
        joined(was ? "hacía" : "hace", very && "mucho", weather[how]!, following(rest, "withoutThings")),
    ],
    [/^i think (?:that )?(.+)$/, (what) => joined("creo que", statement(what))],
    [/^(yesterday|today|tonight|tomorrow|now) (.+)$/, (day, what) => joined(first(day), statement(what))],
    [
      /^there (?:is|are) (not? )?(?!the |my |your |his |her )(.+)$/,
      (no, what) => joined(no && "no", "hay", having(what, no)),
    ],
    [/^there (?:was|were) (.+)$/, (what) => joined("había", having(what))],
    [/^(?:is|are) there (.+)$/, (what) => asked("hay", having(what))],
    [/^i would like (?!to )(.+)$/, (what) => joined("quisiera", having(what))],
    [/^(?:can|could) (?:i|(we)) have (.+)$/, (we, what) => asked(we ? "nos da" : "me da", having(what))],
    [
      /^(?:can|could) you bring (?:me|(us)) (.+)$/,
      (us, what) => asked(us ? "nos trae" : "me trae", having(what)),
    ],
    [/^let(?: u)?s go (.+)$/, (where) => joined("vamos", following(where, "going"))],
    [/^let(?: u)?s (.+)$/, (what) => joined("vamos a", toDo(what, 3))],
  ];

  /** "Stronger", "the most expensive", "a red car", "in the garden" */
  function withoutVerb(text: string): Made {
    const [, degree = "", more = "", how = ""] =
      /^(?:(the|very|too|so) )?(?:(more|most) )?(\w+)$/.exec(text) ?? [];
    // A text that is a thing is not read as a quality, even if its word could be one.
    const quality = thing(text) ? null : qualityOf(how);
    // With no noun to agree with, "the" becomes the masculine "el": "el más caro".
    if (quality) return joined(degree === "the" ? "el" : degree && first(degree), more && "más", quality);
    if (!text.includes(" ")) return null;
    // "Red wine" alone is "el vino tinto" as in the list of words.
    const what = thing(text)?.isBare ? thing(`the ${text}`) : thing(text);
    return what?.text ?? following(text, "withoutThings");
  }

  function make(text: string): Made {
    // A group that took no part in the match arrives as "", so the functions can test it or join
    // it.
    const bySentence = firstOf(sentences, ([pattern, fill]) => {
      const parts = pattern.exec(text);
      return parts && fill(...parts.slice(1).map((part) => part ?? ""));
    });
    return (
      bySentence ?? question(text) ?? statement(text) ?? command(text) ?? linked(text) ?? withoutVerb(text)
    );
  }

  // Moves "please" to the end, where its pattern expects it, and turns "have you got" into "do you
  // have", so that the rules for "have" cover both.
  return make(
    english
      .replace(/^please (.+)$/, "$1 please")
      .replace(/\bhave (i|you|we|they) got\b/, "do $1 have")
      .replace(/\b(ha(?:ve|s)) got\b/, "$1"),
  );
}
