import { englishVerb, inPerson, presentOf } from "../english/conjugate.ts";
import { wordList } from "../word-list.ts";
import { conjugate } from "./conjugate.ts";
import { simplerForms } from "./nouns.ts";
import { alone, isState, links, numbers, prepositions, questionWords, verbs } from "./phrase-words.ts";
import { isPerson, isQuality } from "./word-kinds.ts";

// Puts simple Spanish into English where no list has it as a whole: "mi hermano está cansado". Whoever calls it puts the
// English back into Spanish, and shows it only if that gives the same text.

/** What the dictionary says of a word or phrase, the commonest first; nothing where it has none. */
type Known = (spanish: string) => readonly string[];

const turned = (table: Record<string, string>) =>
  Object.fromEntries(Object.entries(table).map(([english, spanish]) => [spanish, english]));

const subjects = ["I", "you", "he", "we", "they"] as const;
/** "Compro" is "I buy". Of forms that say several things the first counts: "compramos" is "we buy". */
const spoken = new Map<string, string>();
const add = (form: string, english: string) => spoken.has(form) || spoken.set(form, english);

function addForms(infinitive: string, english: string): void {
  const forms = conjugate(infinitive);
  const { past, participle, ing } = englishVerb(english);
  for (const [person, who] of subjects.entries()) {
    add(forms.present[person]!, `${who} ${inPerson(english, who)}`);
    add((isState(infinitive) ? forms.imperfect : forms.preterite)[person]!, `${who} ${inPerson(past, who)}`);
    add(forms.future[person]!, `${who} will ${english}`);
    const have = inPerson("have", who);
    add(`${conjugate("haber").present[person]} ${forms.participle}`, `${who} ${have} ${participle}`);
    const am = inPerson("am", who);
    add(`${conjugate("estar").present[person]} ${forms.gerund}`, `${who} ${am} ${ing}`);
  }
}
addForms("tener", "have");
for (const kind of Object.values(verbs))
  for (const [english, infinitive] of Object.entries(kind)) addForms(infinitive, english);
for (const [person, who] of subjects.entries()) {
  const am = inPerson("am", who);
  const was = inPerson("was", who);
  for (const verb of ["ser", "estar"]) {
    add(conjugate(verb).present[person]!, `${who} ${am}`);
    add(conjugate(verb).imperfect[person]!, `${who} ${was}`);
  }
  add(`${conjugate("ir").present[person]} a`, `${who} ${am} going to`);
  add(conjugate("poder").present[person]!, `${who} can`);
  const pleased = ["me", "te", "le", "nos", "les"][person];
  for (const form of ["gusta", "gustan"]) add(`${pleased} ${form}`, `${who} ${inPerson("like", who)}`);
}
add("hay", "there is");
add("había", "there was");
add("quisiera", "I would like");

const toEnglish = {
  alone: turned(alone),
  links: turned(links),
  numbers: turned(numbers),
  prepositions: { ...turned(prepositions), en: "in", a: "to", de: "from" } as Record<string, string>,
  questionWords: turned(questionWords),
};
/** "Los" of "the = el los" */
const byForms = (list: string): Record<string, string> =>
  Object.fromEntries(
    wordList(list).flatMap(([english, forms]) => forms.split(" ").map((form) => [form, english])),
  );
const beforeNouns = byForms(`the = el la los las
a = un una
some = unos unas
my = mi mis
your = tu tus
his = su sus
our = nuestro nuestra nuestros nuestras
this = este esta
these = estos estas
that = ese esa
another = otro otra
a lot of = mucho mucha muchos muchas`);
const pronouns = byForms("I = yo\nyou = tú\nhe = él\nshe = ella\nwe = nosotros nosotras\nthey = ellos ellas");
const joined = (...parts: (string | null)[]) =>
  parts.includes(null) ? null : parts.filter(Boolean).join(" ");
const onIt = /\b(?:beach|bus|chair|floor|plane|roof|couch|sofa|street|table|train|wall)$/;
const longest = 4;

/** "I like dogs", "I like coffee", but "I like the house" */
const likedInGeneral =
  /\blikes? the (?=(?:\w+s|beer|bread|cheese|chicken|chocolate|coffee|cold|fish|food|football|fruit|heat|ice cream|juice|meat|milk|music|rain|rice|soccer|snow|soup|sugar|tea|water|wine|work)$)/;

export function readPhrase(typed: string, known: Known, isAsked = false): string | null {
  const spanish = typed.replace(/\b(a|de)l\b/g, "$1 el");
  const isOfThings = (word = "") => [word, ...simplerForms(word)].some(isQuality);
  const plain = (word: string) => known(word)[0] ?? null;

  /** "El gato negro" is the black cat. */
  function thing(text: string): string | null {
    const words = text.split(" ");
    const before = [beforeNouns, toEnglish.numbers].flatMap((table) => {
      const word = table[words[0]!];
      if (word) words.shift();
      return word ?? [];
    });
    const qualities: string[] = [];
    while (words.length > 1 && isOfThings(words.at(-1))) qualities.push(words.pop()!);
    const noun = plain(words.join(" "));
    const all = [...before, ...qualities.map(plain), noun];
    return noun && !all.includes(null) && !/^(?:I|you|he|to) /.test(noun) ? all.join(" ") : null;
  }

  /** What stands after the verb. */
  function rest(text: string): string | null {
    if (!text) return "";
    const words = text.split(" ");
    for (let length = words.length; length > 0; length--) {
      const part = one(words.slice(0, length).join(" "));
      const more = part === null ? null : rest(words.slice(length).join(" "));
      if (more !== null) return `${part} ${more}`.trim();
    }
    return null;
  }

  function one(text: string): string | null {
    const [, hour = "", day = ""] = /^a las? (\w+)$|^el (\w+(?:es|do|ngo))$/.exec(text) ?? [];
    if (toEnglish.numbers[hour]) return `at ${toEnglish.numbers[hour]}`;
    if (day && /day$/.test(plain(day) ?? "")) return `on ${plain(day)}`;
    const how = /^(?:(muy|demasiado|tan) )?(\S+)$/.exec(text);
    if (how && isOfThings(how[2])) return [how[1] && plain(how[1]), plain(how[2]!)].filter(Boolean).join(" ");
    const preposition = Object.keys(toEnglish.prepositions).find((word) => text.startsWith(`${word} `));
    const place = preposition && thing(text.slice(preposition.length + 1));
    if (place)
      return `${preposition === "en" && onIt.test(place) ? "on" : toEnglish.prepositions[preposition]} ${place}`;
    return toEnglish.alone[text] ?? thing(text) ?? plain(text);
  }

  function clause(text: string): string | null {
    const words = text.split(" ");
    for (let from = 0; from < words.length; from++)
      for (let length = longest; length > 0; length--) {
        const form = spoken.get(words.slice(from, from + length).join(" "));
        if (!form) continue;
        const isNot = words[from - 1] === "no";
        const who = words
          .slice(0, isNot ? from - 1 : from)
          .join(" ")
          .replace(/^a (?=.)/, "");
        const subject = who && (pronouns[who] ?? thing(who));
        const after = rest(words.slice(from + length).join(" "));
        // "El vino" is no "he came".
        if (subject === null || after === null) continue;
        // "My father is teacher"
        const isOne = / (?:am|is|are)$/.test(form) && isPerson(`el ${words.slice(from + length).join(" ")}`);
        if (isOne) return said(subject, isNot, form, `a ${after}`);
        // "Where are | the bathrooms"
        if (isAsked && !who && /^(?:the|my|your|this) /.test(after)) return said(after, isNot, form, "");
        return said(subject, isNot, form, after);
      }
    return null;
  }

  function said(subject: string, isNot: boolean, form: string, after: string): string {
    const [, who = "", does = ""] = /^(\S+) (.+)$/.exec(form)!;
    // "I have twenty years"
    const isAge = /^(?:have|has)$/.test(does) && / years$/.test(after);
    const verb = isAge ? inPerson("am", who as "I") : does;
    const [helper, main] = isAsked || isNot ? helped(who, verb) : ["", verb];
    const name = subject || (who === "he" ? "he/she/it" : who);
    const words = isAsked ? [helper, name, isNot && "not", main] : [name, helper, isNot && "not", main];
    const what = /(?:\bcan|\bwill| to)$/.test(verb) ? after.replace(/^to /, "") : after;
    return [...words, isAge ? `${what} old` : what]
      .filter(Boolean)
      .join(" ")
      .replace(likedInGeneral, (like) => like.replace("the ", ""))
      .replace(/\b(do|does|did|is|are|was|were) ((?:\w+ )?)not\b/, (_, helper, who) =>
        `${helper}n't ${who}`.trim(),
      )
      .replace(/\ba (?=[aeio])/g, "an ");
  }

  const [, brought] = (isAsked && /^me trae (.+)$/.exec(spanish)) || [];
  if (brought) return joined("can you bring me", thing(brought));
  const [, day, what] = /^(ayer|hoy|mañana|ahora) (.+)$/.exec(spanish) ?? [];
  if (what) return joined(plain(day!), readPhrase(what, known));
  const [, before, link, after] = /^(.+) (y|pero|porque) (.+)$/.exec(spanish) ?? [];
  const linked = after && joined(clause(before!), toEnglish.links[link!]!, clause(after));
  if (linked) return linked;
  const [, word = "", text = spanish] =
    new RegExp(`^(${Object.values(questionWords).join("|")}) (.+)$`).exec(spanish) ?? [];
  const english = clause(text);
  return english && [word && toEnglish.questionWords[word], english].filter(Boolean).join(" ");
}

/** "I buy" is "do I buy" and "I do not buy", but "I am" is "am I". */
function helped(who: string, verb: string): [helper: string, main: string] {
  const [, helper, main = ""] =
    /^(am|is|are|was|were|can|will|would|has|have(?= \w+(?:ed|en|t|ad)$))(?: (.+))?$/.exec(verb) ?? [];
  if (helper && !(verb === "has" || verb === "have")) return [helper, main];
  const past = presentOf(verb.split(" ")[0]!);
  const rest = verb.replace(/^\S+/, "");
  if (past && !/^(?:read|put|cut)$/.test(verb)) return ["did", past + rest];
  if (who !== "he") return ["do", verb];
  const plain = Object.values(verbs)
    .flatMap((kind) => Object.keys(kind))
    .find((one) => inPerson(one, "he") === verb);
  return ["does", plain ?? verb];
}
