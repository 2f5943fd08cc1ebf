import { type Clauses, pronouns } from "./clauses.ts";
import { firstFound, joinParts, type MaybeSpanish, type NounPhrases, splitsOf } from "./noun-phrases.ts";
import { agreeingForm, isBodyPart } from "./word-kinds.ts";
import { conjunctions, determiners, frequencyAdverbs, questionWords, weather } from "./word-tables.ts";

// The sentences that can be put into Spanish, group by group. The first group that knows a sentence says it. So a pattern
// stands before those that would read the same English word by word, which is wrong: "it is cold" is "hace frío".
//
// Patterns of one group don't depend on their order. Where two of them read a sentence differently, nothing is said: the
// dictionary tells such a text word by word. Add none that is right only most of the time.

/** What patterns put their parts together with. */
export interface Translator {
  nounPhrases: NounPhrases;
  clauses: Clauses;
  /** Puts a part into Spanish that is a sentence of its own. */
  translate(text: string): MaybeSpanish;
}
type Pattern = readonly [english: RegExp, say: (maker: Translator, ...parts: string[]) => MaybeSpanish];

const question = (...parts: readonly MaybeSpanish[]): MaybeSpanish => {
  const question = joinParts(...parts);
  return question && `¿${question}?`;
};

/** "(Where are) the houses" */
function verbAndSubject(
  { nounPhrases }: Translator,
  what: string,
  one: string,
  several: string,
): MaybeSpanish {
  const found = nounPhrases.definite(what);
  return found && joinParts(found.isPlural ? several : one, found.text);
}

/** Polite words before or after a sentence. */
const politePhrases: readonly Pattern[] = [
  [
    /^(excuse me|i am sorry|sorry|hello|hi|yes|thank you) (.+)$/,
    ({ nounPhrases, translate }, word, what) =>
      joinParts(`${nounPhrases.firstAnswer(word!)},`, translate(what!) ?? nounPhrases.onlyAnswer(what!)),
  ],
  [
    /^(.+) please$/,
    ({ nounPhrases, translate }, wish) => {
      // "Coffee without sugar" is ordered without "el".
      const thing = nounPhrases.phrase(wish!);
      const wished = thing?.isBare ? thing.text : (translate(wish!) ?? nounPhrases.onlyAnswer(wish!));
      return wished?.replace(/, por favor/, "").replace(/(?=\?$)|(?<!\?)$/, ", por favor") ?? null;
    },
  ],
];

/** English and Spanish say them in different ways. */
const idioms: readonly Pattern[] = [
  // "No nuts" is a refusal. Read as "no, las nueces" it would bring some to people who can't eat them.
  [
    /^no (.+)$/,
    ({ nounPhrases }, text) => {
      const what = nounPhrases.phrase(text!);
      return what?.isBare && !what.isPerson ? joinParts("sin", what.text) : null;
    },
  ],
  [/^my name is (\w+)$/, ({ nounPhrases }, who) => joinParts("me llamo", nounPhrases.nameOf(who!))],
  [
    /^where (?:is|are) (.+)$/,
    // "¿Dónde es la fiesta?"
    (maker, what) =>
      maker.nounPhrases.phrase(what!)?.isEvent
        ? null
        : question("dónde", verbAndSubject(maker, what!, "está", "están")),
  ],
  [/^how (?:is|are) (.+)$/, (maker, what) => question("cómo", verbAndSubject(maker, what!, "está", "están"))],
  [/^who is (.+)$/, (maker, what) => question("quién", verbAndSubject(maker, what!, "es", "son"))],
  [/^when (?:is|are) (.+)$/, (maker, what) => question("cuándo", verbAndSubject(maker, what!, "es", "son"))],
  [
    /^what is ((?:the|your) .+)$/,
    (maker, what) => question("cuál", verbAndSubject(maker, what!, "es", "son")),
  ],
  [
    /^how much (?:is|are|do|does) (.+?)(?: cost)?$/,
    (maker, what) => question("cuánto", verbAndSubject(maker, what!, "cuesta", "cuestan")),
  ],
  [
    /^how old (?:is|are) (.+)$/,
    (maker, who) => question("cuántos años", verbAndSubject(maker, who!, "tiene", "tienen")),
  ],
  [
    /^my (.+) (?:hurt|ache)s?$/,
    (maker, part) =>
      isBodyPart(maker.nounPhrases.phrase(`the ${part}`)?.text ?? "")
        ? verbAndSubject(maker, `the ${part}`, "me duele", "me duelen")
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
    ({ nounPhrases, clauses }, counted, helper, rest) => {
      const what = nounPhrases.phrase(counted!);
      if (!what?.isBare || !what.isPlural) return null;
      const word = agreeingForm("cuánto", what.isFeminine, true);
      return clauses.withSubject(rest!, helper!, (who, { text }) => question(word, what.text, text, who));
    },
  ],
  [
    /^it (?:is|(was)) (very )?(hot|cold|sunny|windy) ?(.*)$/,
    ({ nounPhrases }, was, very, how, rest) =>
      joinParts(
        was ? "hacía" : "hace",
        very && "mucho",
        weather[how!]!,
        nounPhrases.complement(rest!, "withoutThings"),
      ),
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
    ({ clauses }, what) => joinParts("vamos a", clauses.infinitivePhrase(what!, 3)),
  ],
];

/** Questions, statements and commands. */
const clauses: readonly Pattern[] = [
  [
    /^(?:(what time|what|when|where|why|how) )?((?:am|is|are|was|were|do|does|did|can|will|should|have|has|would)(?: not)?) (.+)$/,
    ({ clauses }, word, helper, rest) =>
      clauses.withSubject(rest!, helper!, (who, { text, isGustar }) =>
        question(questionWords[word!] ?? "", text, who && isGustar ? "a" : "", who),
      ),
  ],
  [/^(.+)$/, ({ clauses }, text) => statement(clauses, text!)],
  [/^(.+)$/, ({ clauses }, text) => clauses.command(text!)],
];

function statement(clauses: Clauses, text: string): MaybeSpanish {
  const [, who = "", often = "", what = ""] = /^(\w+) (\w+) (.+)$/.exec(text) ?? [];
  if (pronouns[who] !== undefined && frequencyAdverbs[often])
    return joinParts(frequencyAdverbs[often], statement(clauses, `${who} ${what}`));
  return clauses.withSubject(text, "", (who, { text, isGustar }) =>
    joinParts(who && isGustar ? "a" : "", who, text),
  );
}

/** Sentences that consist of others. A clause that goes on behind "and" has been read as one by then. */
const compounds: readonly Pattern[] = [
  [/^i think (?:that )?(.+)$/, ({ clauses }, what) => joinParts("creo que", statement(clauses, what!))],
  [
    /^(yesterday|today|tonight|tomorrow|now) (.+)$/,
    ({ nounPhrases, clauses }, day, what) =>
      joinParts(nounPhrases.firstAnswer(day!), statement(clauses, what!)),
  ],
  [
    /^(.+ (?:and|but|because) .+)$/,
    ({ clauses }, text) =>
      firstFound(splitsOf(text!), ([before, after]) => {
        const [, link = "", rest = ""] = /^(\w+) (.+)$/.exec(after) ?? [];
        return conjunctions[link]
          ? joinParts(statement(clauses, before), conjunctions[link], statement(clauses, rest))
          : null;
      }),
  ],
];

/** "Stronger", "the most expensive", "a red car", "in the garden" */
const fragments: readonly Pattern[] = [
  [
    /^(?:(the|very|too|so) )?(?:(more|most) )?(\w+)$/,
    ({ nounPhrases }, degree, more, how) => {
      const quality = nounPhrases.phrase(how!) ? null : nounPhrases.adjectiveOf(how!);
      return (
        quality &&
        joinParts(degree === "the" ? "el" : degree && nounPhrases.firstAnswer(degree), more && "más", quality)
      );
    },
  ],
  [
    /^(.+ .+)$/,
    ({ nounPhrases }, text) => {
      // "Red wine" alone is "el vino tinto" as in the list of words.
      const what = nounPhrases.phrase(text!)?.isBare
        ? nounPhrases.phrase(`the ${text}`)
        : nounPhrases.phrase(text!);
      return what?.text ?? nounPhrases.complement(text!, "withoutThings");
    },
  ],
];

export const patternGroups = [politePhrases, idioms, clauses, compounds, fragments];
