// If a person such as "man" has several looks, they are used in turn. So two men in one picture differ.

import type { PersonDefinition } from "./cast.ts";
import type { Look } from "./look.ts";

/**
 * Base of the looks that start with `...MAN`, and unchanged the first look of "man". A spread
 * copies all six fields and whatever is written after it wins, so an override has to follow the
 * spread; placed before it, it would be lost. The groom, for example, sets only `top` and `coat`,
 * and takes his short hair, its color, the bottom #3c4a66, the skin and the "collar" shirt from
 * here. A value changed here therefore reaches each look that does not name that field itself,
 * while the soldier and the king, who set "round neck", keep their own shirt.
 */
const MAN: Look = {
  hairStyle: "short",
  hairColor: "#4a2e20",
  top: "#3f8efc",
  bottom: "#3c4a66",
  skin: "#f2c199",
  shirt: "collar",
};
/**
 * Second base, used only through a spread: even the second look of "man" adds a mustache to it.
 * Its hair color reaches every look built on it, since none of them sets another. The skin reaches
 * all but the chef and the waiter, who name their own, and the shirt "buttons" all but the
 * athlete, who wears "round neck". The hair style is replaced more often, as by "spiky" for the
 * teenager, "afro" for the musician and "cap" for the mechanic. Check those overrides before
 * changing a field, because a change shows up in some people and not in others.
 */
const DARK_MAN: Look = {
  hairStyle: "short",
  hairColor: "#22191a",
  top: "#8a9a3c",
  bottom: "#5a4a42",
  skin: "#c98b5e",
  shirt: "buttons",
};
/**
 * Base of the looks that start with `...WOMAN`, and unchanged the first look of "woman". Long hair
 * stays with those who name no `hairStyle`, such as the bride, the queen, the princess and the
 * witch; others replace it with "bob", "bun", "pony" or "curly". No look built on this one sets
 * `shirt`, so "v-neck" is the value in all of them, also below a coat. The second look of "woman"
 * is written out in full and not spread from here, so it has to be changed separately if both
 * should stay alike.
 */
const WOMAN: Look = {
  hairStyle: "long",
  hairColor: "#8a4b22",
  top: "#f08fb0",
  bottom: "#4a5fc1",
  skin: "#f6cda8",
  shirt: "v-neck",
};
/**
 * Base for the second girl, the veterinarian, the cleaner, the singer and the photographer, and
 * unchanged the third look of "woman". None of them replaces the hair color, the skin or the
 * "cardigan" shirt, so a change to one of these three fields alters all six looks at once. The
 * curly hair stays with the veterinarian, the singer and the photographer, while the girl gets
 * "pony" and the cleaner "bun". The bottom #46405e is kept by everybody here except the girl, who
 * wears #3f8f8f.
 */
const DARK_WOMAN: Look = {
  hairStyle: "curly",
  hairColor: "#2b1d1a",
  top: "#b56bd6",
  bottom: "#46405e",
  skin: "#9c6644",
  shirt: "cardigan",
};

/**
 * Makes an entry with a single look, so two of these people in one picture have the same look to
 * draw on. It sets no `defaults`: for a person without them, `personFigure` finds neither a thing
 * to hold nor an action, and unless the line or a position says otherwise it ends at the "stand"
 * pose. Use `worker` for people who should be recognized by what they hold or do. Without the
 * second argument, as for the groom, `synonyms` is undefined and the person is found by the key
 * alone.
 */
const character = (look: Look, synonyms?: string): PersonDefinition => ({ looks: [look], synonyms });
/**
 * Makes an entry with a single look plus what the person holds and does when a line says neither.
 * A given action wins; otherwise a held thing brings "hold", and with neither the action stays
 * undefined. So the baker gets "baguette-bread" and "hold", the veterinarian "cat" and "carry",
 * and the fisherman no thing but the action "fish". The arguments go by position, and three of
 * them are plain strings that the type checker cannot tell apart. To pass synonyms without an
 * action, write undefined in the third place, as the scientist does; a synonym put there would be
 * taken for an action.
 */
const worker = (look: Look, held?: string, action?: string, synonyms?: string): PersonDefinition => ({
  looks: [look],
  synonyms,
  defaults: { held, action: action ?? (held ? "hold" : undefined) },
});

/**
 * The keys are the names of the people, and `synonyms` lists further words with spaces between
 * them. As a picture line is also split at spaces, a name of several words needs hyphens, as in
 * "old-man" or "police-officer". The default things and actions are ordinary words too:
 * `personFigure` looks them up with `findThing` and `findPoses`, which throw for an unknown word,
 * so a typo appears only when a line uses that person. Boys and girls repeat `child: true` in each
 * look because the bases are adults. The looks of "friend" alternate between men and women, so
 * their order matters.
 */
export const UNNAMED_PEOPLE: Record<string, PersonDefinition> = {
  man: {
    synonyms: "guy gentleman mister sir person somebody adult",
    looks: [
      MAN,
      { ...DARK_MAN, mustache: true },
      { ...MAN, hairColor: "#8a5a2b", top: "#f4a261", skin: "#f6cda8" },
    ],
  },
  woman: {
    synonyms: "lady madam",
    looks: [
      WOMAN,
      {
        hairStyle: "bob",
        hairColor: "#22191a",
        top: "#ffb703",
        bottom: "#2a7f8f",
        skin: "#e0a679",
        shirt: "buttons",
      },
      DARK_WOMAN,
    ],
  },
  boy: {
    synonyms: "child kid",
    looks: [
      { ...MAN, hairColor: "#5a3a22", top: "#06b6a4", bottom: "#3f6fb0", skin: "#f6cda8", child: true },
      { ...DARK_MAN, hairStyle: "spiky", top: "#ff9f1c", bottom: "#4a5a78", child: true },
    ],
  },
  girl: {
    looks: [
      { ...WOMAN, hairStyle: "pony", hairColor: "#c98a36", top: "#ff8fab", bottom: "#6d6ad8", child: true },
      { ...DARK_WOMAN, hairStyle: "pony", top: "#ffd166", bottom: "#3f8f8f", skirt: true, child: true },
    ],
  },
  teenager: character(
    { ...DARK_MAN, hairStyle: "spiky", top: "#ef476f", coat: "hoodie", height: 0.9 },
    "teen youth",
  ),
  friend: {
    synonyms: "buddy classmate colleague neighbor neighbour guest",
    looks: [
      { ...MAN, hairStyle: "spiky", top: "#8ac926" },
      { ...WOMAN, hairStyle: "bob", hairColor: "#2b1d1a", top: "#ffca3a" },
      { ...DARK_MAN, beard: true, top: "#4cc9f0" },
      { ...WOMAN, hairStyle: "pony", hairColor: "#c8502a", top: "#a06cd5" },
    ],
  },
  grandpa: character(
    {
      ...MAN,
      hairStyle: "bald",
      hairColor: "#c4c4cc",
      top: "#7f9c6b",
      bottom: "#6b5a4a",
      glasses: true,
      beard: true,
    },
    "old-man",
  ),
  grandma: character(
    {
      ...WOMAN,
      hairStyle: "bun",
      hairColor: "#d3d3da",
      top: "#a06cd5",
      bottom: "#5b5675",
      glasses: true,
      skirt: true,
    },
    "old-woman",
  ),
  bride: worker({ ...WOMAN, top: "#ffffff", bottom: "#ffffff", coat: "gown", hat: "veil" }, "bouquet"),
  groom: character({ ...MAN, top: "#2d2d3a", coat: "suit" }),

  doctor: character(
    { ...WOMAN, hairStyle: "bun", hairColor: "#4a2e20", top: "#59c3c3", bottom: "#3c4a66", coat: "doctor" },
    "physician surgeon",
  ),
  nurse: character({
    ...WOMAN,
    hairStyle: "pony",
    hairColor: "#22191a",
    top: "#4fb3bf",
    bottom: "#4fb3bf",
    skin: "#c98b5e",
    coat: "nurse",
  }),
  dentist: worker({ ...MAN, top: "#8ecae6", coat: "doctor", glasses: true }, "tooth"),
  veterinarian: worker({ ...DARK_WOMAN, top: "#8ac926", coat: "doctor" }, "cat", "carry", "vet"),
  pharmacist: worker({ ...WOMAN, hairStyle: "bob", top: "#f4a261", coat: "doctor" }, "pill"),
  scientist: worker(
    { ...DARK_MAN, top: "#a06cd5", coat: "doctor", glasses: true },
    "test-tube",
    undefined,
    "chemist researcher",
  ),
  police: character(
    { ...MAN, top: "#2f5f9e", bottom: "#24406e", skin: "#d9a06f", coat: "uniform" },
    "policeman police-officer officer cop",
  ),
  firefighter: character(
    { ...DARK_MAN, top: "#b5651d", bottom: "#b5651d", coat: "vest", hat: "fire" },
    "fireman",
  ),
  soldier: character({
    ...MAN,
    shirt: "round neck",
    top: "#6b7f4a",
    bottom: "#56663c",
    skin: "#e0a679",
    hat: "soldier",
  }),

  chef: character({ ...DARK_MAN, top: "#ffffff", bottom: "#3c4a66", skin: "#e0a679", coat: "chef" }, "cook"),
  waiter: worker(
    { ...DARK_MAN, top: "#f4f6f8", bottom: "#2d3142", skin: "#d9a06f", coat: "apron" },
    "tray",
    undefined,
    "server",
  ),
  waitress: worker({ ...WOMAN, hairStyle: "pony", top: "#f4f6f8", bottom: "#2d3142", coat: "apron" }, "tray"),
  baker: worker({ ...MAN, top: "#ffffff", coat: "chef", mustache: true }, "baguette-bread"),
  butcher: worker({ ...MAN, top: "#c1121f", coat: "apron", width: 1.15 }, "kitchen-knife"),
  farmer: worker(
    { ...MAN, hairColor: "#8a5a2b", top: "#c8453b", bottom: "#3f6fb0", hat: "straw", beard: true },
    "carrot",
  ),
  fisherman: worker(
    { ...MAN, top: "#ffb703", bottom: "#3c4a66", hairStyle: "cap", beard: true },
    undefined,
    "fish",
    "fisher",
  ),
  gardener: worker(
    { ...WOMAN, hairStyle: "bob", hairColor: "#8a5a2b", top: "#8ac926", bottom: "#3f6fb0", hat: "straw" },
    "shovel",
  ),

  builder: worker(
    {
      ...MAN,
      hairColor: "#3a2519",
      top: "#3f6fb0",
      bottom: "#4a5568",
      skin: "#d9a06f",
      coat: "vest",
      hat: "helmet",
    },
    "hammer",
    undefined,
    "construction-worker worker",
  ),
  carpenter: worker({ ...MAN, top: "#e07a5f", coat: "apron" }, "saw"),
  mechanic: worker({ ...DARK_MAN, top: "#35608a", bottom: "#35608a", hairStyle: "cap" }, "wrench"),
  plumber: worker({ ...MAN, top: "#e5383b", bottom: "#2f5f9e", hairStyle: "cap", mustache: true }, "plunger"),
  electrician: worker({ ...MAN, top: "#ffb703", bottom: "#3c4a66", hat: "helmet" }, "electric-plug"),
  painter: worker(
    { ...MAN, top: "#f4f6f8", bottom: "#f4f6f8", hairStyle: "cap" },
    "paintbrush",
    undefined,
    "house-painter",
  ),
  cleaner: worker(
    { ...DARK_WOMAN, hairStyle: "bun", top: "#59c3c3", coat: "apron" },
    "broom",
    undefined,
    "janitor maid",
  ),
  hairdresser: worker(
    { ...WOMAN, hairStyle: "bob", hairColor: "#c8502a", top: "#2d2d3a", coat: "apron" },
    "scissors",
    undefined,
    "barber stylist",
  ),
  engineer: worker({ ...WOMAN, hairStyle: "bob", top: "#457b9d", coat: "vest", hat: "helmet" }, "laptop"),
  architect: worker({ ...MAN, top: "#2d2d3a", glasses: true }, "triangular-ruler"),

  boss: character(
    { ...MAN, top: "#e63946", bottom: "#34435e", coat: "suit" },
    "businessman manager director salesman politician",
  ),
  businesswoman: character(
    { ...WOMAN, hairStyle: "bob", top: "#e63946", bottom: "#34435e", coat: "suit" },
    "saleswoman",
  ),
  president: character({
    ...MAN,
    hairColor: "#8d8d96",
    top: "#e63946",
    bottom: "#34435e",
    coat: "suit",
    sash: true,
  }),
  lawyer: worker(
    { ...WOMAN, hairStyle: "bun", top: "#8a4fcf", bottom: "#34435e", coat: "suit" },
    "briefcase",
    undefined,
    "attorney",
  ),
  judge: worker(
    { ...MAN, hairStyle: "short", hairColor: "#c9c9cf", top: "#33333d", coat: "robe", glasses: true },
    "gavel",
  ),
  secretary: worker(
    { ...WOMAN, hairStyle: "bun", top: "#ff85b3", glasses: true },
    "telephone",
    "work",
    "assistant receptionist",
  ),
  teacher: worker(
    {
      ...WOMAN,
      hairStyle: "bun",
      hairColor: "#8a4b2a",
      top: "#457b9d",
      bottom: "#4d4350",
      glasses: true,
      skirt: true,
    },
    "book",
    undefined,
    "professor tutor",
  ),
  student: worker(
    { ...WOMAN, hairStyle: "pony", top: "#f4845f", bottom: "#3f6fb0", skin: "#e8b48a", coat: "hoodie" },
    "books",
    "carry",
    "pupil",
  ),
  journalist: worker({ ...MAN, top: "#59c3c3", glasses: true }, "microphone", "give", "reporter"),
  writer: worker(
    { ...WOMAN, hairStyle: "curly", hairColor: "#8a4b2a", top: "#6b8f5a", glasses: true },
    undefined,
    "write",
    "author",
  ),

  artist: worker(
    { ...WOMAN, hairStyle: "curly", hairColor: "#c8502a", top: "#8a4fcf", coat: "apron" },
    "artist-palette",
  ),
  musician: worker({ ...DARK_MAN, hairStyle: "afro", top: "#ef476f" }, "guitar", "guitar"),
  singer: worker({ ...DARK_WOMAN, top: "#ef476f", coat: "dress" }, "microphone", "sing"),
  actor: worker({ ...MAN, top: "#8a4fcf", bottom: "#2d2d3a" }, "performing-arts", undefined, "actress"),
  photographer: worker({ ...DARK_WOMAN, top: "#6b7f4a", coat: "vest" }, "camera", "photograph"),
  athlete: worker(
    { ...DARK_MAN, shirt: "round neck", top: "#e5383b", shorts: true },
    "sports-medal",
    "happy",
    "sportsman runner player",
  ),

  pilot: character({ ...MAN, top: "#26324d", bottom: "#26324d", coat: "pilot" }, "captain"),
  "flight-attendant": worker(
    { ...WOMAN, hairStyle: "bun", top: "#2f5f9e", bottom: "#2f5f9e", skirt: true },
    "beverage-box",
    undefined,
    "stewardess",
  ),
  "taxi-driver": worker(
    { ...DARK_MAN, top: "#ffd21f", hairStyle: "cap", mustache: true },
    "key",
    undefined,
    "driver",
  ),
  mailman: worker(
    { ...MAN, top: "#2f6fde", bottom: "#24406e", hairStyle: "cap" },
    "envelope",
    undefined,
    "postman mail-carrier",
  ),
  tourist: worker(
    { ...MAN, top: "#ff85b3", shorts: true, bottom: "#e9c46a", hat: "straw" },
    "map",
    undefined,
    "visitor",
  ),
  customer: worker(
    { ...WOMAN, hairStyle: "bob", hairColor: "#8a4b2a", top: "#38a04a" },
    "shopping-bags",
    undefined,
    "client shopper",
  ),

  king: character({
    ...MAN,
    shirt: "round neck",
    hairColor: "#8a5a2b",
    top: "#9d0208",
    bottom: "#5a189a",
    hat: "crown",
    beard: true,
  }),
  queen: character({
    ...WOMAN,
    hairColor: "#8a5a2b",
    top: "#9d4edd",
    bottom: "#5a189a",
    hat: "crown",
    coat: "gown",
  }),
  prince: character({
    ...MAN,
    shirt: "round neck",
    hairColor: "#c98a36",
    top: "#2f6fde",
    bottom: "#f4f6f8",
    hat: "crown",
  }),
  princess: character({
    ...WOMAN,
    hairColor: "#f2c94c",
    top: "#ff85b3",
    bottom: "#ff85b3",
    hat: "crown",
    coat: "gown",
  }),
  witch: worker(
    {
      ...WOMAN,
      hairColor: "#5a7a3a",
      skin: "#b9d48a",
      top: "#3b2667",
      bottom: "#3b2667",
      coat: "dress",
      hat: "witch",
    },
    "broom",
  ),
  priest: character(
    { ...MAN, hairColor: "#8d8d96", top: "#2d2d3a", bottom: "#2d2d3a", coat: "priest", glasses: true },
    "pastor minister father-of-the-church",
  ),
  wizard: worker(
    {
      ...MAN,
      shirt: "round neck",
      hairStyle: "long",
      hairColor: "#e3e1e8",
      top: "#4a5fc1",
      bottom: "#4a5fc1",
      coat: "robe",
      hat: "witch",
      beard: true,
    },
    "magic-wand",
    undefined,
    "mage sorcerer",
  ),
  vampire: character({
    ...MAN,
    hairColor: "#1d1a26",
    skin: "#e4dfee",
    top: "#a3172c",
    bottom: "#2b2336",
    coat: "suit",
    back: "dark cape",
    fangs: true,
  }),
  zombie: worker(
    {
      ...MAN,
      shirt: "round neck",
      hairStyle: "spiky",
      hairColor: "#4a5a3a",
      skin: "#a5c48a",
      top: "#7d8691",
      bottom: "#5b4a42",
    },
    undefined,
    "sleepwalk",
    "living-dead",
  ),
  superhero: worker(
    {
      ...MAN,
      shirt: "round neck",
      hairColor: "#22191a",
      top: "#2f6fde",
      bottom: "#24509e",
      back: "cape",
      mask: true,
    },
    undefined,
    "proud",
    "superwoman",
  ),
  fairy: worker(
    { ...WOMAN, hairStyle: "bun", hairColor: "#f2c94c", top: "#ff85b3", coat: "dress", back: "wings" },
    "magic-wand",
  ),
  troll: character(
    {
      ...MAN,
      shirt: "round neck",
      hairStyle: "bald",
      hairColor: "#5a7a3a",
      skin: "#94b562",
      top: "#8a5a3b",
      bottom: "#5b4a3a",
      bareArmsAndFeet: true,
      fangs: true,
      width: 1.3,
    },
    "ogre monster",
  ),
  thief: worker(
    { ...MAN, shirt: "round neck", top: "#2d2d3a", bottom: "#2d2d3a", hat: "woolly", mask: true },
    "money-bag",
    "carry",
    "robber burglar criminal",
  ),
  prisoner: character({ ...MAN, shirt: "round neck", hairStyle: "bald", top: "#ff8c1a", bottom: "#ff8c1a" }),
  gladiator: worker(
    { ...MAN, shirt: "round neck", top: "#a9713f", bottom: "#b5442e", skirt: true, hat: "roman" },
    "dagger",
  ),
  goblin: character(
    {
      ...MAN,
      shirt: "round neck",
      hairColor: "#c8502a",
      top: "#2b9348",
      bottom: "#2b9348",
      hat: "elf",
      height: 0.62,
    },
    "leprechaun gnome elf-of-the-woods",
  ),
  giant: character({
    ...MAN,
    shirt: "round neck",
    hairColor: "#c8502a",
    top: "#6b8f5a",
    beard: true,
    height: 1.5,
    width: 1.2,
  }),
};
