// Plurals of the English that translates the course's nouns.

const irregular: Record<string, string> = Object.fromEntries(
  `bookshelf bookshelves
calf calves
child children
elf elves
foot feet
goose geese
half halves
knife knives
leaf leaves
life lives
loaf loaves
man men
mouse mice
person people
quiz quizzes
salesperson salespeople
scarf scarves
shelf shelves
thief thieves
tooth teeth
wife wives
wolf wolves`
    .split("\n")
    .map((line) => line.split(" ") as [string, string]),
);

const addingEs = new Set("echo hero mosquito potato tomato tornado volcano".split(" "));

/** Nobody counts these. */
const uncountable = new Set(
  `advice appearance baggage beef boxing bread butter cardboard celery cheese chess clothes clothing corn cotton customs
cycling entertainment equipment fabric fishing flour fun furniture garlic glue gold ham health help homework honey
information jewelry justice leather lettuce lightning luck luggage meat milk money music news oil patience peace
people police porcelain pork rain rice riding sadness salt sand silk silver skiing soap soccer spinach sugar
surfing swimming traffic trash violence water weather wheat wifi wood wool work football basketball baseball volleyball
tennis ping-pong golf hockey bowling arabic chinese english french german italian japanese korean portuguese russian
spanish biology chemistry geography history physics education math asparagus broccoli cinnamon mayonnaise ketchup
christmas politics rabies blood electricity progress snow confidence humidity wi-fi north south east west`.split(
    /\s/,
  ),
);

/** English has them in the plural even where there is one. */
const pairs = /(?:glasses|grapes|headphones|jeans|means|pajamas|pants|pliers|scissors|shorts|stairs)$/;

/** "Police station" gives "Police stations", "Lemon, lime" gives "Lemons, limes". Null: there is no plural. */
export function englishPlural(text: string): string | null {
  const plurals = text.split(/(, | \/ )/).map((part, index) => (index % 2 ? part : pluralOfPhrase(part)));
  return plurals.includes(null) ? null : plurals.join("");
}

function pluralOfPhrase(text: string): string | null {
  const [, noun = "", after = ""] = /^(.+?)((?:-in-law| of | for | with | \().*)?$/.exec(text) ?? [];
  const [, before = "", word = ""] = /^(.*?)([^\s-]+)$/.exec(noun) ?? [];
  const small = word.toLowerCase();
  // "Track and field" is one thing.
  if (!word || / and /.test(noun) || [small, noun.toLowerCase()].some((name) => uncountable.has(name)))
    return null;
  // "ATM" gives "ATMs".
  if (/^[A-Z]{2,}$/.test(word)) return `${before}${word}s${after}`;
  const plural = pluralOf(small);
  return before + (word === small ? plural : plural[0]!.toUpperCase() + plural.slice(1)) + after;
}

function pluralOf(word: string): string {
  if (irregular[word]) return irregular[word];
  if (/(?:fish|sheep|deer|shrimp|salmon|tuna|hair|ies|\.)$/.test(word) || pairs.test(word)) return word;
  if (/(?:wo|door|fire|fisher|mail|police|snow)man$/.test(word)) return word.replace(/man$/, "men");
  if (/(?:s|sh|(?<!stoma)ch|x|z)$/.test(word) || addingEs.has(word)) return `${word}es`;
  return /[^aeiou]y$/.test(word) ? `${word.slice(0, -1)}ies` : `${word}s`;
}
