/*
 * Collects everything about the people of the pictures under their names. An entry pairs drawing
 * data (hex colors and flags such as child, beard or skirt) with words and defaults that belong to
 * the person. The recurring characters are written out here, and are then merged with the unnamed
 * people into one table. Both tables are exported because they answer different questions:
 * commonSkin looks up a skin in the merged one, but asks the smaller one whether somebody is a
 * recurring character, whose own skin must survive a quarrel scene.
 */
import type { Look } from "./look.ts";
import { UNNAMED_PEOPLE } from "./unnamed-people.ts";

export interface PersonDefinition {
  /**
   * Needs at least one entry, because commonSkin reads the skin of the first one without a check.
   * Colors must have six hex digits: isHumanSkin cuts them into pairs at positions 1, 3 and 5, and
   * resembling reads the blue part of the hair from position 5 on. A short form such as "#fff"
   * would leave the blue part empty, which parses as NaN, and the skin would no longer count as
   * human.
   */
  looks: Look[];
  /**
   * Several words stand in one string, separated by spaces. A person without such words leaves the
   * field out, as Sam does.
   */
  synonyms?: string;
  /**
   * Prose for people who read the table. The picture does not follow from it: Sofía is drawn as a
   * child because her look says so, not because her age stands here, so a change of age or
   * character needs a change of the look too.
   */
  note?: string;
  /** What the person does and holds by default: a baker holds bread. */
  defaults?: { action?: string; held?: string };
}

/** The people of the course's stories. They always look the same, so that learners recognize them. */
export const CAST: Record<string, PersonDefinition> = {
  ana: {
    note: "Ana, 29, journalist from Mexico City; curious, quick, always carries a notebook.",
    synonyms: "mother mom mum wife",
    looks: [
      {
        shirt: "cardigan",
        hairStyle: "long",
        hairColor: "#3b2218",
        skin: "#e8b48a",
        top: "#e63946",
        bottom: "#35508f",
      },
    ],
  },
  luis: {
    note: "Luis, 31, Ana's husband, music teacher; calm, plays the guitar, burns the rice.",
    synonyms: "father dad husband",
    looks: [
      {
        shirt: "collar",
        hairStyle: "short",
        hairColor: "#22191a",
        skin: "#c98b5e",
        top: "#2a9d8f",
        bottom: "#4d4350",
        beard: true,
      },
    ],
  },
  sofia: {
    note: "Sofía, 9, their daughter; asks why, loves animals.",
    synonyms: "daughter",
    looks: [
      {
        shirt: "dungarees",
        shoes: "#c8453b",
        hairStyle: "pony",
        hairColor: "#5a3420",
        skin: "#dca57a",
        top: "#ffb703",
        bottom: "#7a5ac8",
        child: true,
      },
    ],
  },
  mateo: {
    note: "Mateo, 6, their son; football, dinosaurs, never tired.",
    synonyms: "son",
    looks: [
      {
        shirt: "striped",
        shoes: "#2f6fde",
        hairStyle: "spiky",
        hairColor: "#2d1d16",
        skin: "#d09a6c",
        top: "#3fa34d",
        bottom: "#35508f",
        child: true,
      },
    ],
  },
  carmen: {
    note: "Carmen, 68, Ana's mother; cooks for everybody, knows every neighbor.",
    synonyms: "grandmother",
    looks: [
      {
        shirt: "cardigan",
        shoes: "#6d3b5e",
        hairStyle: "bun",
        hairColor: "#d5d3da",
        skin: "#e6b48c",
        top: "#8e5bb5",
        bottom: "#5b5675",
        glasses: true,
        skirt: true,
      },
    ],
  },
  ramon: {
    note: "Ramón, 72, Carmen's husband, retired postman; naps, chess, old jokes.",
    synonyms: "grandfather",
    looks: [
      {
        shirt: "buttons",
        shoes: "#6b4429",
        hairStyle: "bald",
        hairColor: "#c9c9cf",
        skin: "#d9a27a",
        top: "#6b8f5a",
        bottom: "#6b5a4a",
        glasses: true,
        mustache: true,
      },
    ],
  },
  emma: {
    note: "Emma, 26, American, learns Spanish and travels; brave, mixes up words.",
    synonyms: "traveler traveller",
    looks: [
      {
        hairStyle: "bob",
        hairColor: "#c8843a",
        skin: "#f8d6b8",
        top: "#3f8efc",
        bottom: "#5a4a42",
        coat: "hoodie",
      },
    ],
  },
  sam: {
    note: "Sam, 26, Emma's twin brother from Chicago; learns Spanish slowly and complains well.",
    looks: [
      {
        hairStyle: "short",
        hairColor: "#c8843a",
        skin: "#f8d6b8",
        top: "#3a7d5c",
        bottom: "#5a4a42",
        coat: "hoodie",
        beard: true,
      },
    ],
  },
  diego: {
    note: "Diego, 34, runs the café on the corner; friendly, late for everything.",
    synonyms: "barista",
    looks: [
      {
        hairStyle: "short",
        hairColor: "#3a2519",
        skin: "#e0a679",
        top: "#f4845f",
        bottom: "#3c4a66",
        coat: "apron",
        mustache: true,
      },
    ],
  },
  valeria: {
    note: "Valeria, 40, doctor from Colombia; busy, kind, drinks too much coffee.",
    looks: [
      {
        hairStyle: "curly",
        hairColor: "#221613",
        skin: "#8d5a3b",
        top: "#59c3c3",
        bottom: "#3c4a66",
        coat: "doctor",
      },
    ],
  },
  pablo: {
    note: "Pablo, 20, Luis's brother, student; sleeps late, sport, always hungry.",
    synonyms: "uncle",
    looks: [
      {
        shirt: "round neck",
        shoes: "#e5533d",
        hairStyle: "afro",
        hairColor: "#2b1d1a",
        skin: "#b97a4f",
        top: "#6d6ad8",
        bottom: "#37474f",
      },
    ],
  },
  tom: {
    note: "Tom, 38, American, first trip abroad; taught himself Spanish, polite, asks the way all the time.",
    looks: [
      {
        shirt: "buttons",
        shoes: "#8a5a3b",
        hairStyle: "short",
        hairColor: "#d9a441",
        skin: "#f8d6b8",
        top: "#e9c46a",
        bottom: "#6b705c",
        glasses: true,
      },
    ],
  },
  lucia: {
    note: "Lucía, 33, Ana's sister, vet; loud laugh, muddy boots.",
    synonyms: "aunt",
    looks: [
      {
        shirt: "collar",
        shoes: "#5a3d28",
        hairStyle: "pony",
        hairColor: "#7a3f22",
        skin: "#e8b48a",
        top: "#1fa89a",
        bottom: "#6b4f3a",
      },
    ],
  },
};

/**
 * In a spread, the later table wins. An unnamed person with the key of a cast member would
 * therefore replace that member here, while a test against CAST would still succeed. The copy is
 * shallow, so both tables share the same definition objects, and a change to one of them shows in
 * both.
 */
export const PEOPLE: Record<string, PersonDefinition> = { ...CAST, ...UNNAMED_PEOPLE };
