// Looks up the words of a parsed picture line: people, things, signs, places, time and weather.

import { dressedIn, EFFECT_ADJECTIVES, PERSON_ADJECTIVES, SIZE_ADJECTIVES } from "./adjectives.ts";
import { COLOURS } from "./colours.ts";
import { allThingWords, entryName, personName, placeName, poseName, thingName } from "./drawable-names.ts";
import { PEOPLE } from "./people/cast.ts";
import { FACE_WORDS } from "./people/face-words.ts";
import type { Face, Look } from "./people/look.ts";
import { POSES, type Pose } from "./people/poses.ts";
import { poseForThing } from "./people/poses-by-thing.ts";
import {
  type DrawingOrText,
  type ParsedFigure,
  type PictureLine,
  PictureLineError,
} from "./picture-line-parser.ts";
import type { Part, PersonPart, ThingPart } from "./picture-part.ts";
import type { Place } from "./places/place.ts";
import { PLACES } from "./places/places.ts";
import { SCENE_MODIFIERS, type SceneModifier } from "./scene-modifiers.ts";
import { SIGNS } from "./signs-with-values.ts";
import { THING_ACTIONS } from "./things/thing-actions.ts";
import { PERSON_PREFIX } from "./things/thing-sprite.ts";
import { namesAndSynonyms, requireName, unknownWordError } from "./unknown-word-errors.ts";

type Common = Omit<Part, "kind" | "name" | "sprite" | "look" | "pose" | "held" | "face" | "doing">;

export function interpretFigure(figure: ParsedFigure): Part {
  const { name, doing, count, pointedAt, crossedOut, position } = figure;
  const common: Common = {
    count,
    pointedAt,
    crossedOut,
    bubbles: [
      ...(figure.thought ? [{ content: resolveContent(figure.thought), thinks: true }] : []),
      ...(figure.said ? [{ content: resolveContent(figure.said), thinks: false }] : []),
    ],
    scale: 1,
    effects: [],
    position: position && {
      word: position.word,
      parts: position.figures.map(interpretFigure).map((part) => openedForContent(part, position.word)),
    },
  };
  const sign = findSign(name, doing);
  if (sign) {
    const sprite = SIGNS[sign.name]!.draw(sign.detail, COLOURS[colourIn(figure.looks) ?? ""]);
    return { ...common, kind: "sign", name: sign.name, sprite };
  }
  const person = personName(name);
  if (person) return personPart(person, figure, common);
  // For a verb alone, such as "swim", draw a person who does it.
  if (!doing && !thingName(name) && poseName(name))
    return personPart("emma", { ...figure, doing: name }, common);
  return thingPart(figure, common);
}

function personPart(name: string, figure: ParsedFigure, common: Common): PersonPart {
  const { doing, face } = figure;
  const defaults = doing || figure.held ? undefined : PEOPLE[name]!.does;
  const held = contentName(figure.held) ?? defaults?.held;
  const ownPose = doing || defaults?.doing ? findPoses(doing ?? defaults!.doing!) : undefined;
  const poseAtThing =
    common.position && poseForThing(common.position.word, common.position.parts[0]!.name, ownPose);
  const pose = poseAtThing?.pose ?? ownPose ?? POSES[held ? holdingPose(held) : "stand"]!;
  const inHand = held ?? poseAtThing?.held ?? pose.holdsByDefault;
  const look = findLooks(figure.looks, common, PERSON_ADJECTIVES);
  return {
    ...common,
    kind: "person",
    name,
    look,
    pose,
    face: face ? (requireName(FACE_WORDS, "face", face) as Face) : undefined,
    held: inHand ? findThing(withoutSize(inHand)) : undefined,
    heldSize: SIZE_ADJECTIVES[sizeOf(inHand) ?? ""]?.scale ?? 1,
    position: poseAtThing ? undefined : common.position,
  };
}

const HANGS_FROM_HAND = "luggage handbag briefcase shopping-bags bucket watering-can basket backpack lantern";

/** A suitcase hangs from the hand, a flower is held up. */
function holdingPose(word: string) {
  const thing = thingName(word.split(".")[0]!) ?? "";
  if (thing === "umbrella") return "under-umbrella";
  return HANGS_FROM_HAND.split(" ").includes(thing) ? "hold-low" : "hold";
}

function thingPart({ name, doing, held, looks }: ParsedFigure, common: Common): ThingPart {
  const colour = colourIn(looks);
  findLooks(
    looks.filter((word) => word !== colour),
    common,
    {},
  );
  const action = doing ? THING_ACTIONS[requireName(THING_ACTIONS, `doing of a ${name}`, doing)] : undefined;
  if (action?.effect) common.effects.push(action.effect);
  const known = findThing(name);
  const thing = action?.drawn?.[known] ?? known;
  const food = contentName(held);
  return {
    ...common,
    kind: "thing",
    name: colour ? `${thing}@${colour}` : thing,
    doing: action,
    held: food ? findThing(food) : undefined,
  };
}

const colourIn = (looks: string[]) => looks.find((word) => Object.hasOwn(COLOURS, word));

const sizeOf = (word = "") =>
  word
    .split(".")
    .slice(1)
    .map((look) => entryName(SIZE_ADJECTIVES, look))
    .find(Boolean);
const withoutSize = (word: string) =>
  word
    .split(".")
    .filter((look, i) => !i || !entryName(SIZE_ADJECTIVES, look))
    .join(".");

const contentName = (content: DrawingOrText | undefined) =>
  content && "name" in content ? content.name : undefined;

const openedForContent = (part: Part, word: string): Part =>
  (word === "in" && part.name === "fridge" ? { ...part, name: "open-fridge" } : part) as Part;

/** Adds sizes and effects to `common`, and returns the changes to the look of a person. */
function findLooks(words: string[], common: Common, personal: typeof PERSON_ADJECTIVES): Partial<Look> {
  const look: Partial<Look> = {};
  for (const word of words) {
    const person = entryName(personal, word);
    const scale = entryName(SIZE_ADJECTIVES, word);
    const effect = entryName(EFFECT_ADJECTIVES, word);
    if (person) Object.assign(look, personal[person]!.look);
    else if (scale) common.scale *= SIZE_ADJECTIVES[scale]!.scale;
    else if (effect) common.effects.push(effect);
    else if (personal === PERSON_ADJECTIVES && Object.hasOwn(COLOURS, word))
      Object.assign(look, dressedIn(word));
    else {
      throw unknownWordError("look", word, [
        ...namesAndSynonyms(personal, SIZE_ADJECTIVES, EFFECT_ADJECTIVES),
        ...Object.keys(COLOURS),
      ]);
    }
  }
  return look;
}

/** Recognises a sign with a value, such as colour:red or clock8.30, and a plain number. */
function findSign(name: string, doing?: string): { name: string; detail: string } | undefined {
  if (/^\d+$/.test(name)) return { name: "number", detail: name };
  const clock = /^clock(\d.*)$/.exec(name)?.[1];
  if (clock) return { name: "clock", detail: clock };
  const sign = doing ? entryName(SIGNS, name) : undefined;
  return sign ? { name: sign, detail: doing! } : undefined;
}

const resolveContent = (content: DrawingOrText): DrawingOrText =>
  "name" in content ? { name: findThing(content.name) } : content;

/** The word may include a colour: balloon.red. */
function findThing(word: string): string {
  const [plain = "", colour] = word.split(".");
  const person = personName(plain);
  const thing = person ? PERSON_PREFIX + person : thingName(plain);
  if (thing && colour && !Object.hasOwn(COLOURS, colour))
    throw unknownWordError("colour", colour, Object.keys(COLOURS));
  const found = thing && colour ? `${thing}@${colour}` : thing;
  if (!found) throw unknownWordError("drawing", word, [...Object.keys(PEOPLE), ...allThingWords()]);
  return found;
}

/** Combines poses: sit:read takes the legs of "sit" and the arms of "read". */
function findPoses(words: string): Pose {
  return words
    .split(":")
    .map(findPose)
    .reduce((one, other) => {
      const [legs, arms] = other.seated ? [other, one] : [one, other];
      return {
        ...arms,
        ...(legs.seated || !arms.legs ? { legs: legs.legs } : {}),
        seated: legs.seated,
        prop: arms.prop ?? legs.prop,
      };
    });
}

function findPose(word: string): Pose {
  const found = poseName(word);
  if (!found) throw unknownWordError("doing", word, namesAndSynonyms(POSES));
  return POSES[found]!;
}

export function interpretSetting({ setting }: PictureLine): { place?: Place; modifiers: SceneModifier[] } {
  const modifiers: SceneModifier[] = [];
  let place: Place | undefined;
  for (const word of setting) {
    const knownPlace = placeName(word);
    const modifier = entryName(SCENE_MODIFIERS, word);
    if (modifier) modifiers.push(SCENE_MODIFIERS[modifier]!);
    else if (!knownPlace)
      throw unknownWordError("place, time or weather", word, namesAndSynonyms(PLACES, SCENE_MODIFIERS));
    else if (place) throw new PictureLineError(`a picture has one place, and "${word}" is a second`);
    else place = PLACES[knownPlace];
  }
  return { place, modifiers };
}
