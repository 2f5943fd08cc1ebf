// Patterns of English sentences, each with its translation. The first group that knows a sentence translates it. Idioms
// stand before the groups that translate word by word, so that "it is cold" becomes "hace frío".
//
// If two patterns of a group disagree, the sentence is not translated. Add no pattern that is only right most of the
// time.

import { type ClauseTranslator, formIndexOfEnglishPronoun, somebody } from "./clauses.ts";
import {
  firstFound,
  joinParts,
  type MaybeSpanish,
  type NounPhraseTranslator,
  waysToSplitInTwo,
} from "./noun-phrases.ts";
import { agreeingForm, infinitivePattern, isBodyPart } from "./word-kinds.ts";
import {
  conjunctions,
  degreeAdverbs,
  determiners,
  frequencyAdverbs,
  numbers,
  questionWords,
  pronounsAfterThan as subjectPronouns,
  weather,
} from "./word-tables.ts";

export interface Translator {
  nounPhrases: NounPhraseTranslator;
  clauses: ClauseTranslator;
  translate(text: string): MaybeSpanish;
}
type Pattern = readonly [english: RegExp, say: (translator: Translator, ...parts: string[]) => MaybeSpanish];

const question = (...parts: readonly MaybeSpanish[]): MaybeSpanish => {
  const question = joinParts(...parts);
  return question && `¿${question}?`;
};

/** Puts a definite noun phrase after its verb: "está la casa", "están las casas". */
function verbAndSubject(
  { nounPhrases }: Translator,
  what: string,
  one: string,
  several: string,
): MaybeSpanish {
  const found = nounPhrases.definite(what);
  return found && joinParts(found.isPlural ? several : one, found.text);
}

/** Translates "it is very cold here" as "hace mucho frío aquí". */
function describeWeather({ nounPhrases }: Translator, ...[is, very, how, rest]: string[]): MaybeSpanish {
  return joinParts(
    is === "was" ? "hacía" : "hace",
    very ? "mucho" : "",
    weather[how!]!,
    nounPhrases.complement(rest!, "withoutThings"),
  );
}

const politePhrases: readonly Pattern[] = [
  [
    /^(excuse me|i am sorry|sorry|hello|hi|yes|thank you) (.+)$/,
    ({ nounPhrases, translate }, word, what) =>
      joinParts(`${nounPhrases.firstAnswer(word!)},`, nounPhrases.saidAlone(what!) ?? translate(what!)),
  ],
  [
    /^(.+) please$/,
    ({ nounPhrases, translate }, wish) => {
      // Doesn't translate "stop please" and "come in please", which the dictionary lists as "parar" and "entrar".
      if (infinitivePattern.test(nounPhrases.firstAnswer(wish!) ?? "")) return null;
      // Leaves out the article when somebody orders something: "café sin azúcar, por favor".
      const thing = nounPhrases.phrase(wish!);
      const wished = thing?.isBare ? thing.text : (translate(wish!) ?? nounPhrases.saidAlone(wish!));
      return wished?.replace(/, por favor/, "").replace(/(?=\?$)|(?<!\?)$/, ", por favor") ?? null;
    },
  ],
];

const idioms: readonly Pattern[] = [
  // Translates "no nuts" as "sin nueces". "No, las nueces" would endanger people with an allergy.
  [
    /^no (.+)$/,
    ({ nounPhrases }, text) => {
      const what = nounPhrases.phrase(text!);
      return what?.isBare && !what.isPerson ? joinParts("sin", what.text) : null;
    },
  ],
  [/^my name is (\w+)$/, ({ nounPhrases }, who) => joinParts("me llamo", nounPhrases.nameOf(who!))],
  [/^(?:his|her) name is (\w+)$/, ({ nounPhrases }, who) => joinParts("se llama", nounPhrases.nameOf(who!))],
  [
    /^(.+) is called (\w+)$/,
    ({ nounPhrases }, who, name) =>
      joinParts(nounPhrases.definite(who!)?.text ?? null, "se llama", nounPhrases.nameOf(name!)),
  ],
  [
    /^(\w+ (?:was|were) born) in (\w+)$/,
    ({ nounPhrases }, born, place) =>
      joinParts(nounPhrases.firstAnswer(born!), "en", nounPhrases.nameOf(place!)),
  ],
  [
    /^see you (.+)$/,
    ({ nounPhrases }, when) => joinParts("nos vemos", nounPhrases.complement(when!, "withoutThings")),
  ],
  [
    /^(?:thank you|thanks) for (.+)$/,
    ({ nounPhrases }, what) => joinParts("gracias por", nounPhrases.definite(what!)?.text ?? null),
  ],
  [
    /^what time is (?:the )?(\w+)$/,
    ({ nounPhrases }, what) => question("a qué hora es", nounPhrases.phrase(`the ${what}`)?.text ?? null),
  ],
  [
    /^(.+) ago$/,
    ({ nounPhrases }, time) => {
      const span = nounPhrases.phrase(time!);
      return span?.isUnitOfTime ? joinParts("hace", span.text) : null;
    },
  ],
  [
    /^(it|today|tomorrow) is (\w+day)$/,
    ({ nounPhrases }, day, name) =>
      joinParts(
        day === "it" ? "" : nounPhrases.firstAnswer(day!),
        "es",
        nounPhrases.firstAnswer(name!)?.replace("el ", "") ?? null,
      ),
  ],
  [
    /^where (?:is|are) (.+)$/,
    // Doesn't translate "where is the party": events need "ser" ("¿Dónde es la fiesta?"), not "estar".
    (translator, what) =>
      translator.nounPhrases.phrase(what!)?.isEvent
        ? null
        : question("dónde", verbAndSubject(translator, what!, "está", "están")),
  ],
  [
    /^how (?:is|are) (.+)$/,
    (translator, what) => question("cómo", verbAndSubject(translator, what!, "está", "están")),
  ],
  [
    /^who (?!am |are |did |do |does |is |was |were )(.+)$/,
    ({ clauses }, does) =>
      clauses.withSubject(`he ${does}`, "", (_, { text, isGustar }) =>
        isGustar ? null : question("quién", text),
      ),
  ],
  [/^who is (.+)$/, (translator, what) => question("quién", verbAndSubject(translator, what!, "es", "son"))],
  [
    /^when (?:is|are) (.+)$/,
    (translator, what) => question("cuándo", verbAndSubject(translator, what!, "es", "son")),
  ],
  [
    /^what is ((?:the|your) .+)$/,
    (translator, what) => question("cuál", verbAndSubject(translator, what!, "es", "son")),
  ],
  [
    /^how much (?:is|are|do|does) (.+?)(?: cost)?$/,
    (translator, what) => question("cuánto", verbAndSubject(translator, what!, "cuesta", "cuestan")),
  ],
  [
    /^how old (?:is|are) (.+)$/,
    (translator, who) => question("cuántos años", verbAndSubject(translator, who!, "tiene", "tienen")),
  ],
  [
    /^my (.+) (?:hurt|ache)s?$/,
    (translator, part) =>
      isBodyPart(translator.nounPhrases.phrase(`the ${part}`)?.text ?? "")
        ? verbAndSubject(translator, `the ${part}`, "me duele", "me duelen")
        : null,
  ],
  [
    /^(this|that) is (.+)$/,
    ({ nounPhrases }, word, text) => {
      const what = nounPhrases.phrase(text!);
      if (!what || what.isBare || what.isPlural) return null;
      return joinParts(agreeingForm(determiners[word!]!, what.isFeminine, false), "es", what.text);
    },
  ],
  [
    /^how many (.+) (do|does|did) (.+)$/,
    ({ nounPhrases, clauses }, counted, auxiliary, rest) => {
      const what = nounPhrases.phrase(counted!);
      if (!what?.isBare || !what.isPlural) return null;
      const word = agreeingForm("cuánto", what.isFeminine, true);
      return clauses.withSubject(rest!, auxiliary!, (who, { text }) => question(word, what.text, text, who));
    },
  ],
  [/^it is (\w+)$/, (_, hour) => (numbers[hour!] ? `son las ${numbers[hour!]}` : null)],
  [
    /^take (me|us) to (.+)$/,
    ({ nounPhrases }, whom, place) =>
      joinParts(whom === "me" ? "lléveme" : "llévenos", nounPhrases.complement(`to ${place}`, "going")),
  ],
  [/^it (is|was) (very )?(hot|cold|sunny|windy) ?(.*)$/, describeWeather],
  [
    /^(is|was) it (very )?(hot|cold|sunny|windy) ?(.*)$/,
    (translator, ...parts) => question(describeWeather(translator, ...parts)),
  ],
  [
    /^there (?:is|are) (not? )?(?!the |my |your |his |her )(.+)$/,
    ({ clauses }, no, what) => joinParts(no && "no", "hay", clauses.possession(what!, no)),
  ],
  [/^(?:is|are) there (.+)$/, ({ clauses }, what) => question("hay", clauses.possession(what!))],
  [/^i would like (?!to )(.+)$/, ({ clauses }, what) => joinParts("quisiera", clauses.possession(what!))],
  [
    /^(?:can|could) (?:i|(we)) have (.+)$/,
    ({ clauses }, we, what) => question(we ? "nos da" : "me da", clauses.possession(what!)),
  ],
  [
    /^(?:can|could) you bring (?:me|(us)) (.+)$/,
    ({ clauses }, us, what) => question(us ? "nos trae" : "me trae", clauses.possession(what!)),
  ],
  [
    /^let(?: u)?s go (.+)$/,
    ({ nounPhrases }, where) => joinParts("vamos", nounPhrases.complement(where!, "going")),
  ],
  [
    /^let(?: u)?s (?!go )(.+)$/,
    ({ clauses }, what) => joinParts("vamos a", clauses.infinitivePhrase(what!, somebody(3))),
  ],
];

/**
 * Word by word, these questions are wrong: "¿cuándo estás comiendo?" for "when are you eating?", and "¿dónde eres de Ana?"
 * for "where are you from, Ana?"
 */
const askedInAnotherWay =
  /^¿(?:a qué hora|cuándo) .*\best\S+ \S+ndo\b|^¿dónde (?:(?:soy|eres|es|somos|son) de\b|prov)|^¿cómo .*\best\S+ haciendo\b|^¿cómo mir|^¿qué llam/;

const clauses: readonly Pattern[] = [
  [
    /^(?:(what time|what|when|where to|where|why|how) )?((?:am|is|are|was|were|do|does|did|can|will|should|have|has|would)(?: not)?) (.+)$/,
    ({ clauses }, word, auxiliary, rest) =>
      clauses.withSubject(rest!, auxiliary!, (who, { text, isGustar }) => {
        const asked = question(questionWords[word!] ?? "", text, who && isGustar ? "a" : "", who);
        return asked && askedInAnotherWay.test(asked) ? null : asked;
      }),
  ],
  [/^(.+)$/, ({ clauses }, text) => statement(clauses, text!)],
  [/^(.+)$/, ({ clauses }, text) => clauses.command(text!)],
];

function statement(clauses: ClauseTranslator, text: string): MaybeSpanish {
  const [, who = "", verb = "", often = "", what = ""] =
    /^(\w+) ((?:am|are|can|had|has|have|is|will|would) )?(\w+) (.+)$/.exec(text) ?? [];
  if (formIndexOfEnglishPronoun.has(who) && frequencyAdverbs[often])
    return joinParts(frequencyAdverbs[often], statement(clauses, `${who} ${verb}${what}`));
  return clauses.withSubject(text, "", (who, { text, isGustar }) =>
    joinParts(who && isGustar ? "a" : "", who, text),
  );
}

/**
 * "He speaks Spanish and she speaks English" needs its pronouns in Spanish, too. "My brother is tall and I am short"
 * needs the second one.
 */
function twoStatements(clauses: ClauseTranslator, one: string, link: string, other: string): MaybeSpanish {
  const texts = [one, other];
  const [before = "", after = ""] = texts.map((text) => subjectPronouns[text.split(" ")[0]!]);
  const isContrast = after !== before && (before ? after !== "" : /^(?:yo|tú|nosotros)$/.test(after));
  const said = texts.map((text) => statement(clauses, text));
  // Doesn't translate "I like tea and he likes coffee", which needs other pronouns: "a mí", "a él".
  if (isContrast && said.some((text) => text && /\b(?:encant|gust)/.test(text))) return null;
  return joinParts(isContrast ? before : "", said[0]!, link, isContrast ? after : "", said[1]!);
}

const compounds: readonly Pattern[] = [
  [/^i think (?:that )?(.+)$/, ({ clauses }, what) => joinParts("creo que", statement(clauses, what!))],
  [
    /^(yesterday|today|tonight|tomorrow|now) (.+)$/,
    ({ nounPhrases, clauses }, day, what) => {
      const when = nounPhrases.firstAnswer(day!);
      // Behind the verb, the day tells the tense: "I read it yesterday", "I'm working tomorrow".
      const said = /^(?:now|today)$/.test(day!) ? null : statement(clauses, `${what} ${day}`);
      return joinParts(when, said?.replace(` ${when}`, "") ?? statement(clauses, what!));
    },
  ],
  [
    /^(.+ (?:and|but|because) .+)$/,
    ({ clauses }, text) =>
      firstFound(waysToSplitInTwo(text!), ([before, after]) => {
        const [, link = "", rest = ""] = /^(\w+) (.+)$/.exec(after) ?? [];
        return conjunctions[link] ? twoStatements(clauses, before, conjunctions[link], rest) : null;
      }),
  ],
];

const fragments: readonly Pattern[] = [
  [
    /^(.+) and (.+)$/,
    ({ nounPhrases }, one, other) =>
      joinParts(nounPhrases.phrase(one!)?.text ?? null, "y", nounPhrases.phrase(other!)?.text ?? null),
  ],
  [
    /^(?:(the|very|too|so) )?(?:(more|most) )?(\w+)$/,
    ({ nounPhrases }, degree, more, how) => {
      const quality = nounPhrases.phrase(how!) ? null : nounPhrases.adjectiveOf(how!);
      return (
        quality && joinParts(degree === "the" ? "el" : (degreeAdverbs[degree!] ?? ""), more && "más", quality)
      );
    },
  ],
  [
    /^(.+ .+)$/,
    ({ nounPhrases }, text) => {
      // Adds the article to a noun that stands alone, as in the dictionary: "red wine" is "el vino tinto". But people
      // say "good idea" as an answer: "buena idea".
      const what =
        nounPhrases.phrase(text!)?.isBare && !/^(?:good|bad) /.test(text!)
          ? nounPhrases.phrase(`the ${text}`)
          : nounPhrases.phrase(text!);
      return what?.text ?? nounPhrases.complement(text!, "withoutThings");
    },
  ],
];

export const patternGroups = [politePhrases, idioms, clauses, compounds, fragments];
