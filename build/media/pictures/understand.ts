// From the words of a line to the people, things, signs and settings that can be drawn. Every unknown word is
// answered with the nearest known ones.

import { COLOURS } from "./colours.ts";
import { type Content, type Figure, LineFault, type PictureLine } from "./line.ts";
import { dressed, EFFECTS, PERSON_LOOKS, SCALES } from "./looks.ts";
import {
  type Named,
  nameIn,
  nearest,
  personName,
  placeName,
  poseName,
  thingName,
  thingWords,
} from "./names.ts";
import { PEOPLE } from "./people/cast.ts";
import type { Face, Look } from "./people/look.ts";
import { POSES, type Pose } from "./people/poses.ts";
import { poseAt } from "./people/seats.ts";
import type { Place } from "./places/place.ts";
import { PLACES } from "./places/places.ts";
import { SETTINGS, type Setting } from "./setting.ts";
import { SIGNS } from "./signs.ts";
import type { Sprite } from "./sprite.ts";
import { type Doing, THING_DOINGS } from "./things/doings.ts";

/**
 * The keys are the faces themselves, and "also" holds further words for them, parted by spaces. An
 * empty string means there are none.
 */
export const FACES: Record<Face, { also: string }> = {
  smile: { also: "friendly" },
  open: { also: "happy glad" },
  laugh: { also: "laughing" },
  love: { also: "in-love" },
  kiss: { also: "" },
  calm: { also: "serious neutral" },
  asleep: { also: "sleeping" },
  tired: { also: "sleepy" },
  bored: { also: "" },
  sad: { also: "unhappy" },
  cry: { also: "crying" },
  pain: { also: "hurt" },
  angry: { also: "mad furious" },
  surprise: { also: "surprised" },
  afraid: { also: "scared worried nervous" },
  sick: { also: "ill" },
  disgust: { also: "" },
  shy: { also: "embarrassed" },
  wink: { also: "" },
  proud: { also: "" },
};

interface Common {
  count: number;
  /** Marked as the one that is meant; crossed out. */
  meant: boolean;
  not: boolean;
  bubbles: { content: Content; thinks: boolean }[];
  /**
   * The figures it relates to are understood in the same way as the main one, so they can have
   * positions of their own.
   */
  position?: { word: string; parts: Part[] };
  /**
   * Starts at 1 and is multiplied by each size word, so two size words work together instead of
   * the last one winning.
   */
  scale: number;
  /** Names of what is laid over it: steam, dirt, sparkles. */
  effects: string[];
}

export interface PersonPart extends Common {
  kind: "person";
  name: string;
  /** Changes to the usual looks. */
  look: Partial<Look>;
  pose: Pose;
  face?: Face;
  held?: string;
}

export interface ThingPart extends Common {
  kind: "thing";
  /**
   * May carry a colour after "@", as in "balloon@red".
   */
  name: string;
  doing?: Doing;
  held?: string;
}

export interface SignPart extends Common {
  kind: "sign";
  name: string;
  /**
   * Drawn already while the line is understood, as the detail, such as the digits of a number,
   * isn't kept in the part.
   */
  sprite: Sprite;
}

export type Part = PersonPart | ThingPart | SignPart;

/**
 * Tries the meanings of a name in a fixed order: sign, person, verb, thing. The first that fits
 * wins, and a name that fits none ends in a LineFault from findThing.
 */
export function understandFigure(figure: Figure): Part {
  const { name, doing, count, meant, not, position } = figure;
  // Built before the kind is known, because the kinds share it. findLooks later changes its scale
  // and effects, so it must be spread into the result after that call, or the changed scale would
  // be lost.
  const common: Common = {
    count,
    meant,
    not,
    bubbles: [
      ...(figure.thought ? [{ content: known(figure.thought), thinks: true }] : []),
      ...(figure.said ? [{ content: known(figure.said), thinks: false }] : []),
    ],
    scale: 1,
    effects: [],
    position: position && {
      word: position.word,
      parts: position.figures.map(understandFigure).map((part) => opened(part, position.word)),
    },
  };
  // Comes first, so that a plain "25" or "clock8.30" isn't looked for among people and things.
  const sign = findSign(name, doing);
  if (sign) return { kind: "sign", name: sign.name, sprite: SIGNS[sign.name]!.draw(sign.detail), ...common };
  const person = personName(name);
  if (person) {
    // What a person usually does or holds counts when the line gives neither. One word about doing
    // or holding switches off both habits.
    const usual = doing || figure.held ? undefined : PEOPLE[person]!.does;
    const held = figure.held && "name" in figure.held ? figure.held.name : usual?.held;
    const face = figure.face === undefined ? undefined : (find(FACES, "face", figure.face) as Face);
    const look = findLooks(figure.looks, common, PERSON_LOOKS);
    const own = doing || usual?.doing ? findPoses(doing ?? usual!.doing!) : undefined;
    // poseAt gets the first figure of the position and the person's own pose. If it has an answer,
    // that pose replaces the own one and the position is left out below, so the place isn't passed
    // on a second time.
    const there = common.position && poseAt(common.position.word, common.position.parts[0]!.name, own);
    // With neither a seat nor a doing, someone with a thing in hand gets the pose "hold" and
    // others "stand".
    const pose = there?.pose ?? own ?? POSES[held ? "hold" : "stand"]!;
    return {
      ...common,
      kind: "person",
      name: person,
      look,
      pose,
      face,
      held: findHeld(held ?? there?.held ?? pose.holds),
      position: there ? undefined : common.position,
    };
  }
  // A verb alone is somebody who does it
  if (!doing && !thingName(name) && poseName(name))
    return understandFigure({ ...figure, name: "emma", doing: name });
  // Throws for an unknown name, so from here on there is a drawing to colour.
  const thing = findThing(name);
  // The first colour word becomes part of the name. A second one stays in the list and is refused
  // by findLooks, which takes colours for people only.
  const colour = figure.looks.find((word) => Object.hasOwn(COLOURS, word));
  const others = figure.looks.filter((word) => word !== colour);
  // Called for its changes to common. The empty table means that looks of persons are refused for
  // a thing.
  findLooks(others, common, {});
  // An unknown doing throws here, while a thing without one simply gets no action.
  const action = doing ? THING_DOINGS[find(THING_DOINGS, `doing of a ${name}`, doing)] : undefined;
  if (action?.effect) common.effects.push(action.effect);
  return {
    ...common,
    kind: "thing",
    name: colour ? `${thing}@${colour}` : thing,
    doing: action,
    held: figure.held && "name" in figure.held ? findThing(figure.held.name) : undefined,
  };
}

/** What has something in it stands open. */
const opened = (part: Part, word: string): Part =>
  (word === "in" && part.name === "fridge" ? { ...part, name: "open-fridge" } : part) as Part;

/** Sizes and effects go to the part; what changes the person itself is returned. */
function findLooks(words: string[], common: Common, personal: typeof PERSON_LOOKS): Partial<Look> {
  // Later words overwrite earlier ones where they set the same look. A word is tried as a personal
  // look, a size, an effect and last a colour of clothes, which needs the very table PERSON_LOOKS:
  // a copy of it would fail the comparison.
  const look: Partial<Look> = {};
  for (const word of words) {
    const person = nameIn(personal, word);
    const scale = nameIn(SCALES, word);
    const effect = nameIn(EFFECTS, word);
    if (person) Object.assign(look, personal[person]!.look);
    else if (scale) common.scale *= SCALES[scale]!.scale;
    else if (effect) common.effects.push(effect);
    else if (personal === PERSON_LOOKS && Object.hasOwn(COLOURS, word)) Object.assign(look, dressed(word));
    else {
      const known = [
        ...allWords(personal),
        ...allWords(SCALES),
        ...allWords(EFFECTS),
        ...Object.keys(COLOURS),
      ];
      throw unknown("look", word, known);
    }
  }
  return look;
}

/** colour:red, but also clock8.30 and a plain 25. */
function findSign(name: string, doing?: string): { name: string; detail: string } | undefined {
  // Digits alone are the number sign and need no doing.
  if (/^\d+$/.test(name)) return { name: "number", detail: name };
  // A digit must follow, so "clock" alone is no sign here and goes on to the later lookups.
  const clock = /^clock(\d.*)$/.exec(name)?.[1];
  if (clock) return { name: "clock", detail: clock };
  const sign = doing ? nameIn(SIGNS, name) : undefined;
  return sign ? { name: sign, detail: doing! } : undefined;
}

/**
 * Turns a named thing in a bubble into the name of its drawing, and so reports an unknown one at
 * once. Other content passes unchanged.
 */
const known = (content: Content): Content =>
  "name" in content ? { name: findThing(content.name) } : content;

/** A thing by its name, which may name a colour too: balloon.red. */
function findThing(word: string): string {
  // "balloon.red" gives "balloon@red". The colour is checked once the thing is known, so if both
  // are wrong the error is about the thing.
  const [plain = "", colour] = word.split(".");
  const thing = thingName(plain);
  if (thing && colour && !Object.hasOwn(COLOURS, colour))
    throw unknown("colour", colour, Object.keys(COLOURS));
  const found = thing && colour ? `${thing}@${colour}` : thing;
  if (!found) throw unknown("drawing", word, [...Object.keys(PEOPLE), ...thingWords()]);
  return found;
}

const findHeld = (word: string | undefined) => (word ? findThing(word) : undefined);

/** sit:read sits and reads: the legs of one, the arms of the other. */
function findPoses(words: string): Pose {
  // A single word has nothing to be merged with, so its pose comes back as it stands.
  return words
    .split(":")
    .map(findPose)
    .reduce((one, other) => {
      // A seated pose gives the legs wherever it is written, so "read:sit" comes out like
      // "sit:read". If both or neither are seated, the order decides.
      const [legs, arms] = other.seated ? [other, one] : [one, other];
      return {
        ...arms,
        ...(legs.seated || !arms.legs ? { legs: legs.legs } : {}),
        seated: legs.seated,
        with: arms.with ?? legs.with,
      };
    });
}

function findPose(word: string): Pose {
  const found = poseName(word);
  if (!found) throw unknown("doing", word, allWords(POSES));
  return POSES[found]!;
}

/**
 * Returns the key of the table, not the word as written: "glad" gives "open". Callers can use the
 * result as an index.
 */
function find(table: Named, what: string, word: string): string {
  const found = nameIn(table, word);
  if (!found) throw unknown(what, word, allWords(table));
  return found;
}

/**
 * The check for an empty "also" matters: splitting an empty string gives one empty word, which
 * would land among the suggestions.
 */
const allWords = (table: Named) =>
  Object.entries(table).flatMap(([name, { also }]) => [name, ...(also ? also.split(" ") : [])]);

/**
 * Returns the fault instead of throwing it, so that the throw stands at the caller and the
 * compiler knows the code ends there. Without near words, a list of fewer than 60 candidates is
 * shown whole; a longer one is left out.
 */
function unknown(what: string, word: string, candidates: string[]): LineFault {
  const near = nearest(word, candidates);
  const hint = near.length
    ? `; near it: ${near.join(", ")}`
    : candidates.length < 60
      ? `; known: ${candidates.join(", ")}`
      : "";
  return new LineFault(`no ${what} is called "${word}"${hint}`);
}

export function understandSetting({ setting }: PictureLine): { place?: Place; settings: Setting[] } {
  const settings: Setting[] = [];
  let place: Place | undefined;
  for (const word of setting) {
    const where = placeName(word);
    const when = nameIn(SETTINGS, word);
    // Settings are asked first, so a word that names both a setting and a place counts as a
    // setting. Settings may be many and keep their order; a second place is an error.
    if (when) settings.push(SETTINGS[when]!);
    else if (!where)
      throw unknown("place, time or weather", word, [...allWords(PLACES), ...allWords(SETTINGS)]);
    else if (place) throw new LineFault(`a picture has one place, and "${word}" is a second`);
    else place = PLACES[where];
  }
  return { place, settings };
}
