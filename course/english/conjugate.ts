/**
 * Builds English verb forms from a table of irregular verbs, with spelling rules for the rest. One
 * exported function derives past, participle and -ing form from a base form; the other takes a
 * phrase as said with "I", present or past, and fits it to another subject. Both change the first
 * word and keep the words after it. The table also yields the set of irregular pasts, by which the
 * third person knows forms that take no -s. Each row needs exactly three words with single spaces
 * between them.
 */
const irregular: Record<string, [past: string, participle: string]> = Object.fromEntries(
  `be was been
arise arose arisen
babysit babysat babysat
beat beat beaten
become became become
begin began begun
bend bent bent
bet bet bet
bite bit bitten
bleed bled bled
blow blew blown
break broke broken
bring brought brought
broadcast broadcast broadcast
build built built
burst burst burst
buy bought bought
catch caught caught
choose chose chosen
come came come
cost cost cost
cut cut cut
deal dealt dealt
dig dug dug
do did done
draw drew drawn
drink drank drunk
drive drove driven
eat ate eaten
fall fell fallen
feed fed fed
feel felt felt
fight fought fought
find found found
fit fit fit
flee fled fled
fly flew flown
forbid forbade forbidden
foresee foresaw foreseen
forget forgot forgotten
forgive forgave forgiven
freeze froze frozen
get got gotten
give gave given
go went gone
grind ground ground
grow grew grown
hang hung hung
have had had
hear heard heard
hide hid hidden
hit hit hit
hold held held
hurt hurt hurt
keep kept kept
kneel knelt knelt
know knew known
lay laid laid
lead led led
leave left left
lend lent lent
let let let
light lit lit
lose lost lost
make made made
mean meant meant
meet met met
overcome overcame overcome
overtake overtook overtaken
overthrow overthrew overthrown
pay paid paid
put put put
quit quit quit
read read read
ride rode ridden
ring rang rung
rise rose risen
run ran run
say said said
see saw seen
seek sought sought
sell sold sold
send sent sent
set set set
sew sewed sewn
shake shook shaken
shine shone shone
shoot shot shot
show showed shown
shut shut shut
sing sang sung
sit sat sat
sleep slept slept
slide slid slid
speak spoke spoken
spend spent spent
spin spun spun
spit spat spat
split split split
spread spread spread
stand stood stood
steal stole stolen
stick stuck stuck
sting stung stung
strike struck struck
swear swore sworn
sweep swept swept
swim swam swum
take took taken
teach taught taught
tear tore torn
tell told told
think thought thought
throw threw thrown
understand understood understood
undertake undertook undertaken
undo undid undone
wake woke woken
wear wore worn
wet wet wet
win won won
withdraw withdrew withdrawn
write wrote written`
    .split("\n")
    .map((line) => line.split(" "))
    .map(([verb, past, participle]) => [verb!, [past!, participle!]]),
);

/**
 * The first pattern finds short verbs with a single vowel before the last consonant: "stop"
 * doubles, "eat" and "show" don't. Others must be listed, even "quit", whose "u" counts as a
 * second vowel here.
 */
const doublesLastConsonant = (verb: string) =>
  /^[^aeiou]*[aeiou][^aeiouwxy]$/.test(verb) ||
  /^(admit|babysit|begin|commit|control|dispel|equip|forbid|forget|kidnap|occur|omit|outwit|permit|prefer|quit|refer|regret|transfer|transmit)$/.test(
    verb,
  );

interface EnglishVerb {
  past: string;
  participle: string;
  ing: string;
}

/**
 * Returns the past, the participle and the -ing form of a verb. In a phrase such as "wake up", only the first word
 * changes.
 */
export function englishVerbForms(phrase: string): EnglishVerb {
  const [verb = "", ...after] = phrase.split(" ");
  const doubled = doublesLastConsonant(verb) ? verb + verb.at(-1) : verb;
  // "like" gives "liked", "stop" "stopped" and "try" "tried", but "play" keeps its "y" after a
  // vowel.
  const regular = verb.endsWith("e") ? `${verb}d` : `${doubled.replace(/([^aeiou])y$/, "$1i")}ed`;
  // "lie" is irregular in "lie down", but regular when it means telling lies.
  const isLyingDown = verb === "lie" && after[0] === "down";
  const [past, participle] = isLyingDown ? ["lay", "lain"] : (irregular[verb] ?? [regular, regular]);
  // "lie" becomes "lying" and "make" "making", while "see" keeps both its vowels. "be" would lose
  // its "e" and end up as "bing", so the return below replaces it.
  const ing = `${doubled.replace(/ie$/, "y").replace(/([^eo])e$/, "$1")}ing`;
  const whole = (form: string) => [form, ...after].join(" ");
  return { past: whole(past), participle: whole(participle), ing: whole(verb === "be" ? "being" : ing) };
}

const englishSubjects = ["I", "you", "he", "we", "they"] as const;
export type EnglishSubject = (typeof englishSubjects)[number];

/**
 * Changes a verb from "I" to another subject: "am eating" becomes "is eating". `isPast` tells the past of "read" and
 * "put" from the present, which looks the same.
 */
export function englishVerbForSubject(phrase: string, subject: EnglishSubject, isPast = false): string {
  if (subject === "I") return phrase;
  const either = phrase.split(" / ");
  // Alternatives are changed one by one: "go / walk" becomes "goes / walks" for "he".
  if (either.length > 1) return either.map((one) => englishVerbForSubject(one, subject, isPast)).join(" / ");
  const [verb = "", ...after] = phrase.split(" ");
  // With "he", "put" becomes "puts" unless `isPast` is set. For the other subjects only "am" and
  // "was" change.
  return [
    subject === "he" && !(isPast && pastsLikePresent.includes(verb))
      ? thirdPersonForm(verb)
      : (formsOfBe[verb] ?? verb),
    ...after,
  ].join(" ");
}

const formsOfBe: Record<string, string> = { am: "are", was: "were" };
const pasts = new Set(Object.values(irregular).map(([past]) => past));
const withoutThirdPersonS = /^(will|would|can|could|may|should|used|usually|.*ed)$/;
/**
 * Irregular pasts that are also base forms; "found" is the past of "find" and a verb itself. A new
 * table row whose past equals its base form belongs here too, or "he" gets no -s in the present.
 */
const pastsLikePresent = [
  "beat",
  "bet",
  "broadcast",
  "burst",
  "cost",
  "cut",
  "fit",
  "found",
  "hit",
  "hurt",
  "let",
  "put",
  "quit",
  "read",
  "set",
  "shut",
  "split",
  "spread",
  "wet",
];

function thirdPersonForm(verb: string): string {
  if (verb === "am") return "is";
  if (verb === "have") return "has";
  // The pattern takes words in -ed for regular pasts. "feed" still gets its -s because it is in
  // the table, and "need" because it is named here.
  if (withoutThirdPersonS.test(verb) && !irregular[verb] && verb !== "need") return verb;
  // Keeps "went" and "was" as they are.
  if (pasts.has(verb) && !pastsLikePresent.includes(verb)) return verb;
  if (/([^aeiou])y$/.test(verb)) return verb.replace(/y$/, "ies");
  return /(s|sh|ch|x|z|o)$/.test(verb) ? `${verb}es` : `${verb}s`;
}
