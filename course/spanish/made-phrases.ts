import { englishVerb } from "../english/conjugate.ts";
import {
  adjective,
  adverb,
  afterPrepositions,
  agreeing,
  alone,
  anything,
  betweenThings,
  compared,
  degrees,
  determiners,
  gerund,
  inForm,
  infinitive,
  isFeminine,
  links,
  type Noun,
  name,
  numbers,
  objects,
  participle,
  passing,
  persons,
  possessors,
  prepositions,
  questionWords,
  type Subject,
  someone,
  time,
  type verbs,
  weathers,
  withArticle,
} from "./word-kinds.ts";

// Puts simple English into Spanish where no list has it as a whole: "a glass of red wine", "my brother is tired", "can
// you close the window". Texts come without capitals and signs, and in one spelling.

/** What the dictionary says of a word or phrase, the commonest first; nothing where it has none. */
type Known = (english: string) => readonly string[];
/** Null where something can't be said. */
type Made = string | null;

const joined = (...parts: readonly (Made | undefined)[]): Made =>
  parts.includes(null)
    ? null
    : parts
        .filter(Boolean)
        .join(" ")
        .replace(/(?<!\S)(a|de) el(?!\S)/g, (_, word) => (word === "a" ? "al" : "del"));

const asked = (...parts: readonly Made[]): Made => {
  const question = joined(...parts);
  return question && `¿${question}?`;
};

/** In two parts, the first of which is as long as possible. */
function splits(text: string): [string, string][] {
  const words = text.split(" ");
  return words.slice(1).map((_, place) => {
    const at = words.length - 1 - place;
    return [words.slice(0, at).join(" "), words.slice(at).join(" ")];
  });
}

function firstOf<Item, Found>(items: readonly Item[], find: (item: Item) => Found | null): Found | null {
  for (const item of items) {
    const found = find(item);
    if (found !== null) return found;
  }
  return null;
}

/** "Works" of "work": what he does. */
const ofHim = (verb: string) =>
  verb.replace(/^\S+/, (word) => word + (/(?:[sxzo]|[sc]h)$/.test(word) ? "es" : "s"));

/** "Bought it" of "buy it" */
const past = (text: string) => text.replace(/^\S+/, (verb) => englishVerb(verb).past);

/** Long texts are tried in many ways, all of which share their parts. */
function once<Found>(find: (text: string) => Found): (text: string) => Found {
  const found = new Map<string, Found>();
  return (text) => {
    if (!found.has(text)) found.set(text, find(text));
    return found.get(text)!;
  };
}

const said = (text: string) => new RegExp(`^${text.replaceAll("WHO", someone)}$`);

export function madePhrase(english: string, known: Known, isName: (word: string) => boolean): Made {
  const first = (text: string, kind: Pick<RegExp, "test"> = anything) =>
    known(text).find((answer) => kind.test(answer)) ?? null;

  const nameOf = (text: string): Made =>
    first(text, name) ??
    (/^[a-z]{3,}$/.test(text) && isName(text) ? text[0]!.toUpperCase() + text.slice(1) : null);

  /** "Red", "redder" and "reddest" */
  function qualityOf(text: string): Made {
    const known = first(text, adjective) ?? first(text, /^(?:el )?más \S+$/)?.replace(/^el /, "");
    const [, compared] = /^(\w+)(?:er|est)$/.exec(text) ?? [];
    if (known || !compared) return known ?? null;
    const stems = [compared, compared.replace(/(.)\1$/, "$1"), compared.replace(/i$/, "y"), `${compared}e`];
    const plain = firstOf(stems, (stem) => first(stem, adjective));
    return joined("más", plain);
  }

  const nounOf = once((text: string): Noun | null => {
    const [, article = "", noun] = withArticle.exec(first(text, withArticle) ?? "") ?? [];
    if (noun && !noun.startsWith("más ")) return { article, name: noun, isPlural: article.endsWith("s") };
    const [, head = "", link = "", part = ""] = /^(.+?) (of|with|without|for) (.+)$/.exec(text) ?? [];
    const linked = link ? nounOf(head) : null;
    if (!linked && betweenThings.test(text)) return null;
    if (linked) {
      const whole = joined(linked.name, prepositions[link]!, thing(part));
      return whole === null ? null : { ...linked, name: whole };
    }
    return firstOf(splits(text).reverse(), ([before, after]) => {
      const noun = nounOf(after);
      if (!noun) return null;
      const [, several] = withArticle.exec(first(after, /^l[ao]s /) ?? "") ?? [];
      if (numbers[before] && several) {
        const name = first(after, /^l[ao]s /)!.replace(/^l[ao]s /, "");
        return { article: "", name: `${numbers[before]} ${name}`, isPlural: true };
      }
      if (numbers[before]) return { article: "", name: `${numbers[before]} ${noun.name}`, isPlural: true };
      const quality = before.includes(" ") ? null : qualityOf(before);
      // "Tennis ball" is a ball of tennis.
      const more = quality
        ? agreeing(quality, isFeminine(noun), noun.isPlural)
        : joined("de", nounOf(before)?.name ?? null);
      return more === null ? null : { ...noun, name: `${noun.name} ${more}` };
    });
  });

  /** Something with what stands before it in English. Where nothing does, it has its article if that is `needed`. */
  function thing(text: string, isArticleNeeded = false): Made {
    const [word = "", ...rest] = text.split(" ");
    const hasDeterminer = /^(?:the|a|some|any)$/.test(word) || possessors[word] || determiners[word];
    const noun = nounOf(hasDeterminer ? rest.join(" ") : text);
    if (!noun) return nameOf(text);
    const { article, isPlural } = noun;
    const before = possessors[word]
      ? possessors[word] + (isPlural ? "s" : "")
      : determiners[word]
        ? agreeing(determiners[word], isFeminine(noun), isPlural)
        : word === "the" || (!hasDeterminer && isArticleNeeded)
          ? article
          : word === "a" && article && !isPlural
            ? isFeminine(noun)
              ? "una"
              : "un"
            : "";
    return joined(before, noun.name);
  }

  const placeOf = once(
    (text: string): Made =>
      firstOf(Object.keys(prepositions), (word) => {
        if (!text.startsWith(`${word} `)) return null;
        const rest = text.slice(word.length + 1);
        if (word === "with" && /^(?:me|you)$/.test(rest)) return rest === "me" ? "conmigo" : "contigo";
        const place = afterPrepositions[rest] ?? thing(rest, !/^(?:with|without|of|for|by)$/.test(word));
        return joined(prepositions[word], place);
      }),
  );

  /** What stands after a verb. */
  const following = once((text: string): Made => {
    if (!text) return "";
    const one = (part: string) =>
      first(part, adverb) ??
      (time.test(part) ? first(part) : null) ??
      (part.startsWith("to ") ? toDo(part.slice(3)) : null) ??
      placeOf(part) ??
      alone[part] ??
      thing(part) ??
      (part.endsWith("er") ? qualityOf(part) : null);
    return (
      one(text) ??
      firstOf(splits(text), ([part, rest]) => {
        const [, link, more] = /^(and|or) (.+)$/.exec(rest) ?? [];
        return more
          ? joined(one(part), link === "or" ? "o" : "y", following(more))
          : joined(one(part), following(rest));
      })
    );
  });

  /** "(To) close the window" */
  const toDo = once(
    (text: string): Made =>
      first(`to ${text}`, infinitive) ??
      firstOf(splits(text), ([verb, rest]) => {
        const action = first(`to ${verb}`, infinitive);
        const [object = "", ...others] = rest.split(" ");
        // "(To) help me | with the bags"
        if (action && objects[object] && !action.includes(" "))
          return joined(action.replace(/se$/, "") + objects[object], following(others.join(" ")));
        return joined(action, following(rest));
      }),
  );

  /** "(I have) seen the film" */
  const done = (text: string): Made =>
    first(text, participle) ??
    firstOf(splits(text), ([verb, rest]) => joined(first(verb, participle), following(rest)));

  /** "I went to the beach" */
  const told = (text: string): Made =>
    firstOf([[text, ""], ...splits(text)], ([verb = "", rest = ""]) => {
      const form = said("WHO .+").test(verb) ? first(verb) : null;
      const [object = "", ...others] = rest.split(" ");
      if (form && objects[object]) return joined(objects[object], form, following(others.join(" ")));
      if (!form || !/(?:gusta|encanta)$/.test(form) || !rest) return form && joined(form, following(rest));
      if (rest.startsWith("to ")) return joined(form, toDo(rest.slice(3)));
      const liked = thing(rest, true);
      return liked && `${form}${/^(?:las|los|mis|tus|sus) /.test(liked) ? "n" : ""} ${liked}`;
    });

  /** "My sister lives in Spain" */
  const toldOfThem = (text: string): Made =>
    firstOf(splits(text).reverse(), ([who, what]) => {
      const subject = /^(?:the|my|your|his|her|our|their|this|that) /.test(who) ? subjectOf(who) : null;
      const made = subject && make(`${subject.person > 2 ? "they" : "he"} ${what}`);
      return made && !made.startsWith("¿") ? joined(subject.text, made) : null;
    });

  function subjectOf(text: string): Subject | null {
    if (persons[text] !== undefined) return { text: "", person: persons[text], isFeminine: text === "she" };
    const noun = nounOf(text.replace(/^(?:the|this|that|these|those|my|your|his|her|our|their) /, ""));
    const whole = thing(text, true);
    if (whole === null) return null;
    return { text: whole, person: noun?.isPlural ? 4 : 2, isFeminine: noun ? isFeminine(noun) : false };
  }

  /** What they are or were, how and where, and what they are doing. */
  function being(who: string, text: string, no = "", isPast = false): Made {
    const subject = subjectOf(who);
    if (!subject) return null;
    const { person } = subject;
    const [ser, estar] = isPast ? (["era", "estaba"] as const) : (["ser", "estar"] as const);
    const say = (verb: keyof typeof verbs, ...rest: (Made | undefined)[]) =>
      joined(subject.text, no && "no", inForm(verb, person), ...rest);
    const [, aim = null] = /^going (to .+)$/.exec(text) ?? [];
    const [, degree = "", quality = text] = /^(very|too|so) (.+)$/.exec(text) ?? [];
    const how = quality.includes(" ") ? null : qualityOf(quality);
    return (
      (aim && !isPast ? (say("ir", "a", toDo(aim.slice(3))) ?? say("ir", following(aim))) : null) ??
      (/^\w+ing\b/.test(text)
        ? firstOf([[text, ""], ...splits(text)], ([doing = "", rest = ""]) =>
            say(estar, first(doing, gerund), following(rest)),
          )
        : null) ??
      (/^(?:late|early)$/.test(text) ? say("llegar", first(text)) : null) ??
      say(estar, first(text, adverb) ?? placeOf(text)) ??
      say(
        how && passing.test(how) ? estar : ser,
        degrees[degree],
        how && agreeing(how, subject.isFeminine, person > 2),
      ) ??
      say(ser, thing(text)) ??
      firstOf(splits(text), ([how, rest]) =>
        adjective.test(how) ? joined(being(who, how, no, isPast), following(rest)) : null,
      )
    );
  }

  /** "Abre el museo": several "abren". */
  function ofThem(verb: Made, what: string): Made {
    const subject = subjectOf(what);
    return subject && verb && joined(verb + (subject.person > 2 ? "n" : ""), subject.text);
  }

  /** "Es la casa", "son las casas" */
  function ofBeing(what: string): Made {
    const subject = subjectOf(what);
    return subject && joined(inForm("ser", subject.person), subject.text);
  }
  const favorite = (noun: Noun | null) =>
    noun && asked("cuál es tu", noun.name, agreeing("favorito", isFeminine(noun), noun.isPlural));
  const greeted = (greeting?: string, what?: Made) => (greeting && what ? `${greeting}, ${what}` : null);
  const not = (no: string) => no && "no";
  const form = (verb: keyof typeof verbs, who: string) => inForm(verb, persons[who]!);

  const sentences: readonly (readonly [RegExp, (...parts: string[]) => Made])[] = [
    [
      /^(excuse me|i am sorry|sorry|hello|hi|yes|no|thank you) (.+)$/,
      (word, what) => greeted(known(word)[0], make(what)),
    ],
    [/^(.+) than (\S+)$/, (what, whom) => joined(make(what), "que", compared[whom] ?? thing(whom, true))],
    [/^(.+) please$/, (wish) => make(wish)?.replace(/(?=\?$)|(?<!\?)$/, ", por favor") ?? null],
    [/^my (.+) (?:hurts?|aches?)$/, (part) => ofThem("me duele", `the ${part}`)],
    [
      /^it is (very )?(hot|cold|sunny|windy) ?(.*)$/,
      (very, weather, rest) => joined("hace", very && "mucho", weathers[weather], following(rest)),
    ],
    [
      /^(i|you|he|she|we|they) (?:am|is|are) (\S+) years old$/,
      (who, years) => joined(form("tener", who), /^\d+$/.test(years) ? years : first(years), "años"),
    ],
    [
      said("WHO ha(?:ve|s) (never )?been to (.+)"),
      (who, never, place) => joined(never && "nunca", form("haber", who), "estado en", thing(place, true)),
    ],
    [/^(?:happy|merry) (.+)$/, (day) => joined("feliz", nounOf(day)?.name ?? null)],
    [/^how old (?:is|are) (.+)$/, (who) => asked("cuántos años", ofThem("tiene", who))],
    [/^what does (.+) mean$/, (what) => asked("qué significa", thing(what, true))],
    [/^what color (?:is|are) (.+)$/, (what) => asked("de qué color", ofBeing(what))],
    [/^what is your favorite (.+)$/, (what) => favorite(nounOf(what))],
    [/^(what|who|when) (?:is|are) (.+)$/, (word, what) => asked(questionWords[word]!, ofBeing(what))],
    [/^how (?:is|are) (.+)$/, (what) => asked("cómo", ofThem("está", what))],
    [/^how far is (.+)$/, (what) => asked("a qué distancia", ofThem("está", what))],
    [/^there (?:was|were) (.+)$/, (what) => joined("había", following(what))],
    [
      /^(i think|i know|i hope|he says|she says) (?:that )?(.+)$/,
      (says, what) => joined(first(says), "que", make(what)),
    ],
    [/^let(?: u)?s (.+)$/, (what) => joined("vamos a", toDo(what))],
    [/^do not (.+)$/, (what) => joined("no", toDo(what))],
    [/^what time is (.+)$/, (what) => asked("a qué hora es", thing(what, true))],
    [/^is (\w+ing)$/, (doing) => being("he", doing)],
    [/^my name is (.+)$/, (who) => joined("me llamo", nameOf(who))],
    [
      /^(?:i would like|can i have|could i have|can we have) (?!to )(.+)$/,
      (wish) => joined("quisiera", following(wish)),
    ],
    [/^(?:do you have|have you got) (.+)$/, (wish) => asked("tiene", following(wish))],
    [/^where (?:is|are) (.+)$/, (what) => asked("dónde", ofThem("está", what))],
    [/^how much (?:is|are|does|do) (.+?)(?: cost)?$/, (what) => asked("cuánto", ofThem("cuesta", what))],
    [
      /^(?:what time|when) (?:does|do) (.+) (\S+)$/,
      (what, verb) => asked("a qué hora", ofThem(first(`he ${ofHim(verb)}`), what)),
    ],
    [
      /^(?:is|are) there (.+?) (?:near here|nearby|around here)$/,
      (what) => asked("hay", thing(what), "cerca"),
    ],
    [
      /^where (?:does|do) (.+) (\S+)$/,
      (what, verb) => asked(verb === "go" ? "adónde" : "dónde", ofThem(first(`he ${ofHim(verb)}`), what)),
    ],
    [/^(?:is|are) there (.+)$/, (what) => asked("hay", following(what))],
    [/^there (?:is|are) (.+)$/, (what) => joined("hay", following(what))],
    [/^how (?:do|can) i get to (.+)$/, (place) => asked("cómo llego", placeOf(`to ${place}`))],
    [/^(.+) (?:do|does|is|are) not work(?:ing)?$/, (what) => ofThem("no funciona", what)],
    [said("where can WHO (.+)"), (who, what) => asked("dónde", form("poder", who), toDo(what))],
    [said("how (?:can|do) WHO (.+)"), (who, what) => asked("cómo", form("poder", who), toDo(what))],
    [
      said("(?:can|could|may) WHO (.+)"),
      (who, what) => asked(who === "you" ? "puede" : form("poder", who), toDo(what)),
    ],
    [said("WHO can (not )?(.+)"), (who, no, what) => joined(not(no), form("poder", who), toDo(what))],
    [said("ha(?:ve|s) WHO (?:ever )?(.+)"), (who, what) => asked(form("haber", who), done(what))],
    [
      said("WHO ha(?:ve|s) (not )?(?:just |already )?(.+)"),
      (who, no, what) => joined(not(no), form("haber", who), done(what)),
    ],
    [said("did WHO (.+)"), (who, what) => asked(told(`${who} ${past(what)}`))],
    [said("WHO did not (.+)"), (who, what) => joined("no", told(`${who} ${past(what)}`))],
    [
      said("(what|who|when|where|why|how) (do|does|did) WHO (.+)"),
      (word, tense, who, what) =>
        asked(
          questionWords[word]!,
          told(`${who} ${{ do: what, does: ofHim(what), did: past(what) }[tense]}`),
        ),
    ],
    [said("do WHO (.+)"), (who, what) => asked(told(`${who} ${what}`))],
    [said("does WHO (.+)"), (who, what) => asked(told(`${who} ${ofHim(what)}`))],
    [said("WHO do not (.+)"), (who, what) => joined("no", told(`${who} ${what}`))],
    [said("WHO does not (.+)"), (who, what) => joined("no", told(`${who} ${ofHim(what)}`))],
    [
      /^((?:the|my|your|his|her|our|their|this|that) .+?) (?:do|does) not (.+)$/,
      (what, verb) => {
        const subject = subjectOf(what);
        const doing = subject && (subject.person > 2 ? `they ${verb}` : `he ${ofHim(verb)}`);
        return doing && joined(subject.text, "no", told(doing));
      },
    ],
    [said("(?:am|is|are) WHO (.+)"), (who, what) => asked(being(who, what))],
    [/^(?:is|are) ((?:the|my|your|this|that) .+) (\S+)$/, (what, how) => asked(being(what, how))],
    [
      /^(.+?) is called (.+)$/,
      (what, called) => joined(subjectOf(what)?.text ?? null, "se llama", nameOf(called) ?? first(called)),
    ],
    [/^(.+?) (?:am|is|are) (not )?(.+)$/, (what, no, how) => being(what, how, no)],
    [/^(.+?) (?:was|were) (not )?(.+)$/, (what, no, how) => being(what, how, no, true)],
    [/^to (.+)$/, toDo],
    [/^the (?:most )?(\w+)$/, (how) => joined("el más", qualityOf(how)?.replace("más ", "") ?? null)],
    [/^more (\w+)$/, (how) => joined("más", qualityOf(how))],
    [/^(\w+(?:er|est))$/, (how) => qualityOf(how)],
    [/^(very|too|so) (\w+)$/, (degree, how) => joined(degrees[degree], qualityOf(how))],
    [/^(\w+) ((?:to|of|with|from|in|for) .+)$/, (how, rest) => joined(first(how, adjective), placeOf(rest))],
    [/^(\w+)ly$/, (how) => qualityOf(how)?.replace(/o$/, "a").concat("mente") ?? null],
  ];

  function make(text: string): Made {
    return (
      firstOf(sentences, ([pattern, fill]) => {
        const parts = pattern.exec(text);
        return parts && fill(...parts.slice(1).map((part) => part ?? ""));
      }) ??
      told(text) ??
      toldOfThem(text) ??
      (text.includes(" ") ? (thing(text, true) ?? following(text)) : null) ??
      // "What is the weather like | today"
      firstOf(splits(text), ([before, rest]) => {
        const [question = ""] = known(before);
        const more = question.endsWith("?") ? following(rest) : null;
        return more && question.replace("?", ` ${more}?`);
      }) ??
      // "Tell me | the truth"
      firstOf(splits(text), ([before, rest]) =>
        before.includes(" ") && !withArticle.test(first(before) ?? "el ")
          ? joined(first(before), following(rest))
          : null,
      ) ??
      toDo(text) ??
      // "Yesterday I went to the beach", "I'm tired but happy"
      firstOf(splits(text).reverse(), ([before, after]) => {
        const isLinked = links[after.split(" ")[0]!];
        if (isLinked) return joined(make(before), isLinked, make(after.replace(/^\S+ /, "")));
        return joined(first(before, adverb), make(after));
      })
    );
  }
  return make(english);
}
