// Everyday words for drawings: "drawing: words". Authors may write any of them.
const WORDS: Record<string, string> = {
  automobile: "car",
  "deciduous-tree": "tree",
  chicken: "hen",
  rooster: "cock",
  tangerine: "orange mandarin",
  "hot-beverage": "coffee tea hot-drink cup",
  "mobile-phone": "phone cellphone cell mobile smartphone",
  telephone: "landline old-phone",
  airplane: "plane aeroplane flight",
  "wrapped-gift": "gift present",
  "beer-mug": "beer",
  "wine-glass": "wine",
  "couch-and-lamp": "sofa couch",
  "red-apple": "apple",
  "soccer-ball": "ball football",
  "closed-book": "book",
  "glass-of-milk": "milk",
};

/**
 * Turns the list round, so that a word leads to its drawing: "orange mandarin" under tangerine
 * becomes two entries, both with the value tangerine. If a word stood under two drawings, the
 * later one would win.
 */
export const ALIASES: Record<string, string> = Object.fromEntries(
  Object.entries(WORDS).flatMap(([drawing, words]) => words.split(" ").map((word) => [word, drawing])),
);
