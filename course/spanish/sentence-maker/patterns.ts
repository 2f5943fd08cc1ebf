import { type Clauses, pronouns } from "./clauses.ts";
import { firstOf, joined, type Made, splits, type Things } from "./noun-phrases.ts";
import { agreeing, isBodyPart } from "./word-kinds.ts";
import { determiners, howOften, links, questionWords, weather } from "./word-tables.ts";

// The sentences that can be put into Spanish, group by group. The first group that knows a sentence says it. So a pattern
// stands before those that would read the same English word by word, which is wrong: "it is cold" is "hace frío".
//
// Patterns of one group don't depend on their order. Where two of them read a sentence differently, nothing is said: the
// dictionary tells such a text word by word. Add none that is right only most of the time.

/** What patterns put their parts together with. */
export interface Maker {
  things: Things;
  clauses: Clauses;
  /** Puts a part into Spanish that is a sentence of its own. */
  make(text: string): Made;
}
type Pattern = readonly [english: RegExp, say: (maker: Maker, ...parts: string[]) => Made];

const asked = (...parts: readonly Made[]): Made => {
  const question = joined(...parts);
  return question && `¿${question}?`;
};

/** "(Where are) the houses" */
function of({ things }: Maker, what: string, one: string, several: string): Made {
  const found = things.certain(what);
  return found && joined(found.isPlural ? several : one, found.text);
}

/** Polite words before or after a sentence. */
const frames: readonly Pattern[] = [
  [
    /^(excuse me|i am sorry|sorry|hello|hi|yes|thank you) (.+)$/,
    ({ things, make }, word, what) => joined(`${things.first(word!)},`, make(what!) ?? things.only(what!)),
  ],
  [
    /^(.+) please$/,
    ({ things, make }, wish) => {
      // "Coffee without sugar" is ordered without "el".
      const thing = things.thing(wish!);
      const wished = thing?.isBare ? thing.text : (make(wish!) ?? things.only(wish!));
      return wished?.replace(/, por favor/, "").replace(/(?=\?$)|(?<!\?)$/, ", por favor") ?? null;
    },
  ],
];

/** English and Spanish say them in different ways. */
const sayings: readonly Pattern[] = [
  // "No nuts" is a refusal. Read as "no, las nueces" it would bring some to people who can't eat them.
  [
    /^no (.+)$/,
    ({ things }, text) => {
      const what = things.thing(text!);
      return what?.isBare && !what.isPerson ? joined("sin", what.text) : null;
    },
  ],
  [/^my name is (\w+)$/, ({ things }, who) => joined("me llamo", things.nameOf(who!))],
  [
    /^where (?:is|are) (.+)$/,
    // "¿Dónde es la fiesta?"
    (maker, what) =>
      maker.things.thing(what!)?.isEvent ? null : asked("dónde", of(maker, what!, "está", "están")),
  ],
  [/^how (?:is|are) (.+)$/, (maker, what) => asked("cómo", of(maker, what!, "está", "están"))],
  [/^who is (.+)$/, (maker, what) => asked("quién", of(maker, what!, "es", "son"))],
  [/^when (?:is|are) (.+)$/, (maker, what) => asked("cuándo", of(maker, what!, "es", "son"))],
  [/^what is ((?:the|your) .+)$/, (maker, what) => asked("cuál", of(maker, what!, "es", "son"))],
  [
    /^how much (?:is|are|do|does) (.+?)(?: cost)?$/,
    (maker, what) => asked("cuánto", of(maker, what!, "cuesta", "cuestan")),
  ],
  [/^how old (?:is|are) (.+)$/, (maker, who) => asked("cuántos años", of(maker, who!, "tiene", "tienen"))],
  [
    /^my (.+) (?:hurt|ache)s?$/,
    (maker, part) =>
      isBodyPart(maker.things.thing(`the ${part}`)?.text ?? "")
        ? of(maker, `the ${part}`, "me duele", "me duelen")
        : null,
  ],
  [
    /^(this|that) is (.+)$/,
    ({ things }, word, text) => {
      const what = things.thing(text!);
      if (!what || what.isBare || what.isPlural) return null;
      return joined(agreeing(determiners[word!]!, what.isFeminine, false), "es", what.text);
    },
  ],
  [
    /^how many (.+) (do|does|did) (.+)$/,
    ({ things, clauses }, counted, helper, rest) => {
      const what = things.thing(counted!);
      if (!what?.isBare || !what.isPlural) return null;
      const word = agreeing("cuánto", what.isFeminine, true);
      return clauses.withSubject(rest!, helper!, (who, { text }) => asked(word, what.text, text, who));
    },
  ],
  [
    /^it (?:is|(was)) (very )?(hot|cold|sunny|windy) ?(.*)$/,
    ({ things }, was, very, how, rest) =>
      joined(
        was ? "hacía" : "hace",
        very && "mucho",
        weather[how!]!,
        things.following(rest!, "withoutThings"),
      ),
  ],
  [
    /^there (?:is|are) (not? )?(?!the |my |your |his |her )(.+)$/,
    ({ clauses }, no, what) => joined(no && "no", "hay", clauses.having(what!, no)),
  ],
  [/^(?:is|are) there (.+)$/, ({ clauses }, what) => asked("hay", clauses.having(what!))],
  [/^i would like (?!to )(.+)$/, ({ clauses }, what) => joined("quisiera", clauses.having(what!))],
  [
    /^(?:can|could) (?:i|(we)) have (.+)$/,
    ({ clauses }, we, what) => asked(we ? "nos da" : "me da", clauses.having(what!)),
  ],
  [
    /^(?:can|could) you bring (?:me|(us)) (.+)$/,
    ({ clauses }, us, what) => asked(us ? "nos trae" : "me trae", clauses.having(what!)),
  ],
  [/^let(?: u)?s go (.+)$/, ({ things }, where) => joined("vamos", things.following(where!, "going"))],
  [/^let(?: u)?s (?!go )(.+)$/, ({ clauses }, what) => joined("vamos a", clauses.toDo(what!, 3))],
];

/** Questions, statements and commands. */
const clauses: readonly Pattern[] = [
  [
    /^(?:(what time|what|when|where|why|how) )?((?:am|is|are|was|were|do|does|did|can|will|should|have|has|would)(?: not)?) (.+)$/,
    ({ clauses }, word, helper, rest) =>
      clauses.withSubject(rest!, helper!, (who, { text, isLiking }) =>
        asked(questionWords[word!] ?? "", text, who && isLiking ? "a" : "", who),
      ),
  ],
  [/^(.+)$/, ({ clauses }, text) => statement(clauses, text!)],
  [/^(.+)$/, ({ clauses }, text) => clauses.command(text!)],
];

function statement(clauses: Clauses, text: string): Made {
  const [, who = "", often = "", what = ""] = /^(\w+) (\w+) (.+)$/.exec(text) ?? [];
  if (pronouns[who] !== undefined && howOften[often])
    return joined(howOften[often], statement(clauses, `${who} ${what}`));
  return clauses.withSubject(text, "", (who, { text, isLiking }) =>
    joined(who && isLiking ? "a" : "", who, text),
  );
}

/** Sentences that consist of others. A clause that goes on behind "and" has been read as one by then. */
const compounds: readonly Pattern[] = [
  [/^i think (?:that )?(.+)$/, ({ clauses }, what) => joined("creo que", statement(clauses, what!))],
  [
    /^(yesterday|today|tonight|tomorrow|now) (.+)$/,
    ({ things, clauses }, day, what) => joined(things.first(day!), statement(clauses, what!)),
  ],
  [
    /^(.+ (?:and|but|because) .+)$/,
    ({ clauses }, text) =>
      firstOf(splits(text!), ([before, after]) => {
        const [, link = "", rest = ""] = /^(\w+) (.+)$/.exec(after) ?? [];
        return links[link] ? joined(statement(clauses, before), links[link], statement(clauses, rest)) : null;
      }),
  ],
];

/** "Stronger", "the most expensive", "a red car", "in the garden" */
const fragments: readonly Pattern[] = [
  [
    /^(?:(the|very|too|so) )?(?:(more|most) )?(\w+)$/,
    ({ things }, degree, more, how) => {
      const quality = things.thing(how!) ? null : things.qualityOf(how!);
      return (
        quality && joined(degree === "the" ? "el" : degree && things.first(degree), more && "más", quality)
      );
    },
  ],
  [
    /^(.+ .+)$/,
    ({ things }, text) => {
      // "Red wine" alone is "el vino tinto" as in the list of words.
      const what = things.thing(text!)?.isBare ? things.thing(`the ${text}`) : things.thing(text!);
      return what?.text ?? things.following(text!, "withoutThings");
    },
  ],
];

export const patternGroups = [frames, sayings, clauses, compounds, fragments];
