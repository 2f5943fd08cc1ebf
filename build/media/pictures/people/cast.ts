// Everybody who can appear in a picture. The cast of the course always looks the same; general words such as
// "man" take turns between several looks, so that two men in one picture are two people.
import type { Look } from "./look.ts";

/**
 * A person with one fixed look. Drawing needs only the name and the look; PEOPLE leaves the note
 * behind.
 */
export interface Character {
  /**
   * The key in PEOPLE, written in small letters without accents: "sofia" for Sofía, "ramon" for
   * Ramón. It must be unique, because a second character of the same name would replace the first
   * there. It must not be one of the general words below either, since those win over the cast.
   */
  name: string;
  /** For authors: who this is in the course. */
  note: string;
  /**
   * The only look this person has. PEOPLE wraps it in a list of one, so there is no second look to
   * take turns with.
   */
  look: Look;
}

/**
 * Keeps the entries below short. Because the parameter is typed, the type checker tests each look
 * where it is written, so a misspelt property shows up at its own character.
 */
const cast = (name: string, note: string, look: Look): Character => ({ name, note, look });

/**
 * Each entry gives style, hair, skin, top and bottom; coat, glasses, beard, moustache, skirt and
 * child are added only where they apply. The child flag does more than describe: `sizeInHand`
 * multiplies by 0.84 for it, so a thing of the usual size 64 measures about 54 in Mateo's hand at
 * scale 1. The order of the list doesn't matter to PEOPLE, which goes by name.
 */
export const CAST: Character[] = [
  cast("ana", "Ana, 29, journalist from Mexico City; curious, quick, always carries a notebook.", {
    style: "long",
    hair: "#3b2218",
    skin: "#e8b48a",
    top: "#e63946",
    bottom: "#35508f",
  }),
  cast("luis", "Luis, 31, Ana's husband, music teacher; calm, plays the guitar, burns the rice.", {
    style: "short",
    hair: "#22191a",
    skin: "#c98b5e",
    top: "#2a9d8f",
    bottom: "#4d4350",
    beard: true,
  }),
  cast("sofia", "Sofía, 9, their daughter; asks why, loves animals.", {
    style: "pony",
    hair: "#5a3420",
    skin: "#dca57a",
    top: "#ffb703",
    bottom: "#7a5ac8",
    child: true,
  }),
  cast("mateo", "Mateo, 6, their son; football, dinosaurs, never tired.", {
    style: "spiky",
    hair: "#2d1d16",
    skin: "#d09a6c",
    top: "#3fa34d",
    bottom: "#35508f",
    child: true,
  }),
  cast("carmen", "Carmen, 68, Ana's mother; cooks for everybody, knows every neighbour.", {
    style: "bun",
    hair: "#d5d3da",
    skin: "#e6b48c",
    top: "#8e5bb5",
    bottom: "#5b5675",
    glasses: true,
    skirt: true,
  }),
  cast("ramon", "Ramón, 72, Carmen's husband, retired postman; naps, chess, old jokes.", {
    style: "bald",
    hair: "#c9c9cf",
    skin: "#d9a27a",
    top: "#6b8f5a",
    bottom: "#6b5a4a",
    glasses: true,
    moustache: true,
  }),
  cast("emma", "Emma, 26, American, learns Spanish and travels; brave, mixes up words.", {
    style: "bob",
    hair: "#c8843a",
    skin: "#f8d6b8",
    top: "#3f8efc",
    bottom: "#5a4a42",
    coat: "hoodie",
  }),
  cast("diego", "Diego, 34, runs the café on the corner; friendly, late for everything.", {
    style: "short",
    hair: "#3a2519",
    skin: "#e0a679",
    top: "#f4845f",
    bottom: "#3c4a66",
    coat: "apron",
    moustache: true,
  }),
  cast("valeria", "Valeria, 40, doctor from Colombia; busy, kind, drinks too much coffee.", {
    style: "curly",
    hair: "#221613",
    skin: "#8d5a3b",
    top: "#59c3c3",
    bottom: "#3c4a66",
    coat: "doctor",
  }),
  cast("pablo", "Pablo, 20, Luis's brother, student; sleeps late, sport, always hungry.", {
    style: "afro",
    hair: "#2b1d1a",
    skin: "#b97a4f",
    top: "#6d6ad8",
    bottom: "#37474f",
  }),
];

/**
 * The looks that a general word can choose from. Man and woman have three each, boy and girl two,
 * and the other words one, so a third boy in one picture can't get a look of his own from this
 * table. Looks under the same word differ in hair, top and skin; trousers may repeat, as with the
 * first and third man. Children need the child flag in each of their looks, because the word
 * itself says nothing about size. The jobs are told apart mainly by coat or hat; the teacher has
 * neither and relies on bun, glasses and skirt.
 */
const GENERAL: Record<string, Look[]> = {
  man: [
    { style: "short", hair: "#4a2e20", top: "#3f8efc", bottom: "#3c4a66", skin: "#f2c199" },
    { style: "short", hair: "#22191a", top: "#2a9d8f", bottom: "#5a4a42", skin: "#c98b5e", beard: true },
    { style: "short", hair: "#8a5a2b", top: "#f4a261", bottom: "#3c4a66", skin: "#f6cda8" },
  ],
  woman: [
    { style: "long", hair: "#6b3a1e", top: "#ff6b6b", bottom: "#4a5fc1", skin: "#f6cda8" },
    { style: "bob", hair: "#22191a", top: "#ffb703", bottom: "#2a7f8f", skin: "#e0a679" },
    { style: "curly", hair: "#2b1d1a", top: "#b56bd6", bottom: "#46405e", skin: "#9c6644" },
  ],
  boy: [
    { style: "short", hair: "#5a3a22", top: "#06b6a4", bottom: "#3f6fb0", skin: "#f6cda8", child: true },
    { style: "spiky", hair: "#22191a", top: "#ff9f1c", bottom: "#4a5a78", skin: "#b97a4f", child: true },
  ],
  girl: [
    { style: "pony", hair: "#c98a36", top: "#ff8fab", bottom: "#6d6ad8", skin: "#f8d3b0", child: true },
    { style: "curly", hair: "#2b1d1a", top: "#ffd166", bottom: "#3f8f8f", skin: "#9c6644", child: true },
  ],
  grandpa: [
    {
      style: "bald",
      hair: "#c4c4cc",
      top: "#7f9c6b",
      bottom: "#6b5a4a",
      skin: "#f2c199",
      glasses: true,
      beard: true,
    },
  ],
  grandma: [
    {
      style: "bun",
      hair: "#d3d3da",
      top: "#a06cd5",
      bottom: "#5b5675",
      skin: "#f4c9a3",
      glasses: true,
      skirt: true,
    },
  ],
  doctor: [
    { style: "bun", hair: "#4a2e20", top: "#59c3c3", bottom: "#3c4a66", skin: "#f2c199", coat: "doctor" },
  ],
  nurse: [
    { style: "pony", hair: "#22191a", top: "#4fb3bf", bottom: "#4fb3bf", skin: "#c98b5e", coat: "nurse" },
  ],
  chef: [
    { style: "short", hair: "#22191a", top: "#ffffff", bottom: "#3c4a66", skin: "#e0a679", coat: "chef" },
  ],
  waiter: [
    { style: "short", hair: "#22191a", top: "#f4f6f8", bottom: "#2d3142", skin: "#d9a06f", coat: "apron" },
  ],
  boss: [
    { style: "short", hair: "#4a2e20", top: "#e63946", bottom: "#34435e", skin: "#f2c199", coat: "suit" },
  ],
  businesswoman: [
    { style: "bob", hair: "#6b3a1e", top: "#e63946", bottom: "#34435e", skin: "#f6cda8", coat: "suit" },
  ],
  police: [
    { style: "short", hair: "#4a2e20", top: "#2f5f9e", bottom: "#24406e", skin: "#d9a06f", coat: "uniform" },
  ],
  firefighter: [
    {
      style: "short",
      hair: "#22191a",
      top: "#b5651d",
      bottom: "#b5651d",
      skin: "#e0a679",
      coat: "vest",
      hat: "fire",
    },
  ],
  soldier: [
    { style: "short", hair: "#3a2519", top: "#6b7f4a", bottom: "#56663c", skin: "#e0a679", hat: "soldier" },
  ],
  builder: [
    {
      style: "short",
      hair: "#3a2519",
      top: "#3f6fb0",
      bottom: "#4a5568",
      skin: "#d9a06f",
      coat: "vest",
      hat: "helmet",
    },
  ],
  farmer: [
    {
      style: "short",
      hair: "#8a5a2b",
      top: "#c8453b",
      bottom: "#3f6fb0",
      skin: "#f2c199",
      hat: "straw",
      beard: true,
    },
  ],
  teacher: [
    {
      style: "bun",
      hair: "#8a4b2a",
      top: "#457b9d",
      bottom: "#4d4350",
      skin: "#f2c199",
      glasses: true,
      skirt: true,
    },
  ],
  student: [
    { style: "pony", hair: "#4a2e20", top: "#f4845f", bottom: "#3f6fb0", skin: "#e8b48a", coat: "hoodie" },
  ],
  pilot: [
    { style: "short", hair: "#4a2e20", top: "#26324d", bottom: "#26324d", skin: "#f2c199", coat: "pilot" },
  ],
  king: [
    {
      style: "short",
      hair: "#8a5a2b",
      top: "#9d0208",
      bottom: "#5a189a",
      skin: "#f2c199",
      hat: "crown",
      beard: true,
    },
  ],
  queen: [
    {
      style: "long",
      hair: "#8a5a2b",
      top: "#9d4edd",
      bottom: "#5a189a",
      skin: "#f6cda8",
      hat: "crown",
      coat: "dress",
    },
  ],
};

/**
 * One table for both kinds of name, with a list of looks under each: "ana" leads to a list of one,
 * "man" to a list of three. GENERAL is spread last, so it would win if a character had the same
 * name as a general word. The looks are the same objects as in the tables above, not copies:
 * changing one in place would change it for every later picture.
 */
export const PEOPLE: Record<string, Look[]> = {
  ...Object.fromEntries(CAST.map((character) => [character.name, [character.look]])),
  ...GENERAL,
};
