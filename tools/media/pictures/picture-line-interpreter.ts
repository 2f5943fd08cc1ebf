// Looks up the words of a parsed picture line: people, things, signs, places, time and weather.

import { dressedInColor, EFFECT_ADJECTIVES, PERSON_ADJECTIVES, SIZE_ADJECTIVES } from "./adjectives.ts";
import { COLORS } from "./colors.ts";
import type { CommonFigureProperties, Figure, PersonFigure, ThingFigure } from "./figure.ts";
import {
  allThingWords,
  findDrawingName,
  findNameInTable,
  findPersonName,
  findPlaceName,
  findPoseName,
} from "./name-lookup.ts";
import { PEOPLE } from "./people/cast.ts";
import { SYNONYMS_BY_FACE } from "./people/face-words.ts";
import type { FacialExpression, Look } from "./people/look.ts";
import { POSES, type Pose } from "./people/poses.ts";
import { poseAtThing } from "./people/poses-at-things.ts";
import {
  type DrawingOrText,
  type ParsedFigure,
  type ParsedPictureLine,
  PictureLineError,
} from "./picture-line-parser.ts";
import type { Place } from "./places/place.ts";
import { PLACES } from "./places/places.ts";
import { SCENE_MODIFIERS, type SceneModifier } from "./scene-modifiers.ts";
import { SIGNS_WITH_VALUES } from "./signs-with-values.ts";
import { THING_ACTIONS } from "./things/thing-actions.ts";
import { PERSON_PREFIX, PLACE_PREFIX } from "./things/thing-sprite.ts";
import { findNameOrThrow, namesAndSynonyms, unknownWordError } from "./unknown-word-errors.ts";

/**
 * Tries the meanings of a name in a fixed order: sign, person, lone verb, thing. Signs come first
 * because their action is a value, as in "color:red", and must not be looked up as a pose.
 */
export function interpretFigure(parsed: ParsedFigure): Figure {
  const { name, action, count, pointedAt, crossedOut, position } = parsed;
  // A fresh object for each figure, since `applyAdjectives` changes `scale` and `effects` in
  // place. Figures after a position word go through this same function and may then be swapped, so
  // that in "milk in fridge" the fridge becomes "open-fridge".
  const common: CommonFigureProperties = {
    count,
    pointedAt,
    crossedOut,
    bubbles: [
      ...(parsed.thought ? [{ content: resolveContent(parsed.thought), thinks: true }] : []),
      ...(parsed.said ? [{ content: resolveContent(parsed.said), thinks: false }] : []),
    ],
    scale: 1,
    effects: [],
    position: position && {
      word: position.word,
      figures: position.figures.map(interpretFigure).map((figure) => openedForContent(figure, position.word)),
    },
  };
  const sign = findSign(name, action);
  if (sign) {
    const sprite = SIGNS_WITH_VALUES[sign.name]!.draw(sign.value, COLORS[colorIn(parsed.adjectives) ?? ""]);
    return { ...common, kind: "sign", name: sign.name, sprite };
  }
  const person = findPersonName(name);
  if (person) return personFigure(person, parsed, common);
  // For a verb alone, such as "swim", draw a person who does it.
  if (!action && !findDrawingName(name) && findPoseName(name))
    return personFigure("emma", { ...parsed, action: name }, common);
  return thingFigure(parsed, common);
}

/**
 * The pose comes from the first source that has one: the thing the person is at, the action, the
 * held thing, and at last "stand".
 */
function personFigure(name: string, parsed: ParsedFigure, common: CommonFigureProperties): PersonFigure {
  const { action, face } = parsed;
  // Defaults count only if the line gives neither action nor held thing. "teacher" holds a book,
  // but "teacher:write" drops both the book and the default "hold".
  const defaults = action || parsed.held ? undefined : PEOPLE[name]!.defaults;
  const held = contentName(parsed.held) ?? defaults?.held;
  const ownPose = action || defaults?.action ? findPoses(action ?? defaults!.action!) : undefined;
  // Only the first figure of the position can decide the pose. If it does, the position is left
  // out of the result below unless `keepsThing` is set.
  const atThing =
    common.position && poseAtThing(common.position.word, common.position.figures[0]!.name, ownPose);
  const pose = atThing?.pose ?? poseWith(held, ownPose) ?? POSES[held ? holdingPose(held) : "stand"]!;
  // A thing named in the line or in the defaults goes before one that comes with the place, and
  // that before the usual thing of the pose.
  const inHand = held ?? atThing?.held ?? pose.holdsByDefault;
  // Has to run before `...common` is spread below, because it changes the scale there, and a
  // copied number would not follow.
  const look = applyAdjectives(parsed.adjectives, common, PERSON_ADJECTIVES);
  return {
    ...common,
    kind: "person",
    name,
    look,
    pose,
    face: face ? (findNameOrThrow(SYNONYMS_BY_FACE, "face", face) as FacialExpression) : undefined,
    held: inHand ? findThing(withoutSize(inHand)) : undefined,
    heldScale: SIZE_ADJECTIVES[sizeOf(inHand) ?? ""]?.scale ?? 1,
    position: atThing && !atThing.keepsThing ? undefined : common.position,
  };
}

/**
 * Compares by identity, which works because `findPoses` returns the very object from POSES for a
 * single action. A combined action such as "sit:eat" is a new object and passes through unchanged.
 */
function poseWith(held: string | undefined, pose: Pose | undefined): Pose | undefined {
  // Whoever eats nothing in particular sits at a table.
  if (pose === POSES.eat && !held) return POSES.dine;
  // In "ana:hug+dog luis", Ana hugs the dog and not Luis.
  if (pose === POSES.hug && held) return { ...POSES.carry, face: pose?.face };
  return pose;
}

/**
 * These are names of drawings, not authors' words: `holdingPose` looks up the drawing first, so
 * synonyms need no place here.
 */
const HANGS_FROM_HAND = "luggage handbag briefcase shopping-bags bucket watering-can basket backpack lantern";

/**
 * Returns the name of the pose in which a person holds a thing: a suitcase hangs from the hand, a flower is
 * held up.
 */
function holdingPose(word: string) {
  // Drops adjectives, so "umbrella.red" is looked up as "umbrella".
  const thing = findDrawingName(word.split(".")[0]!) ?? "";
  if (thing === "umbrella") return "under-umbrella";
  return HANGS_FROM_HAND.split(" ").includes(thing) ? "hold-low" : "hold";
}

function thingFigure(
  { name, action, held, adjectives }: ParsedFigure,
  common: CommonFigureProperties,
): ThingFigure {
  const color = colorIn(adjectives);
  // The color is taken out first because it becomes part of the name. With an empty table for
  // `personal`, a color word would end in the error for unknown adjectives.
  applyAdjectives(
    adjectives.filter((word) => word !== color),
    common,
    {},
  );
  const thingAction = action
    ? THING_ACTIONS[findNameOrThrow(THING_ACTIONS, `action of a ${name}`, action)]
    : undefined;
  if (thingAction?.effect) common.effects.push(thingAction.effect);
  const known = findThing(name);
  // An action may replace the drawing. The color is added only afterwards, as `drawn` is looked up
  // by the plain name.
  const thing = thingAction?.drawn?.[known] ?? known;
  const food = contentName(held);
  return {
    ...common,
    kind: "thing",
    name: color ? nameWithColor(thing, color) : thing,
    action: thingAction,
    held: food ? findThing(food) : undefined,
  };
}

const colorIn = (adjectives: string[]) => adjectives.find((word) => Object.hasOwn(COLORS, word));

/**
 * Skips the name before the first dot and returns the first size in the table's own spelling, or
 * undefined.
 */
const sizeOf = (word = "") =>
  word
    .split(".")
    .slice(1)
    .map((adjective) => findNameInTable(SIZE_ADJECTIVES, adjective))
    .find(Boolean);
/**
 * Turns "ball.big.red" into "ball.red", since `findThing` would take "big" for a color and throw.
 * The first part is the name and stays, even if it is a size word.
 */
const withoutSize = (word: string) =>
  word
    .split(".")
    .filter((adjective, i) => !i || !findNameInTable(SIZE_ADJECTIVES, adjective))
    .join(".");

/**
 * Quoted words have no name, so they give undefined, like no content at all.
 */
const contentName = (content: DrawingOrText | undefined) =>
  content && "name" in content ? content.name : undefined;

/** An open fridge shows what is in it, a high bed what is under it, and on a lying book there is room for a cat. */
const SHOWING_CONTENT: Record<string, string> = {
  "on closed-book": "thin-book",
  "in fridge": "open-fridge",
  "in wardrobe": "open-wardrobe",
  "in elevator": "open-elevator",
  "in house": "opened-house",
  "under bed": "high-bed",
};

const openedForContent = (figure: Figure, word: string): Figure =>
  ({ ...figure, name: SHOWING_CONTENT[`${word} ${figure.name}`] ?? figure.name }) as Figure;

/**
 * Stores sizes and effects, such as "big" and "dirty", in `common`. Returns what changes a person's look, such as
 * "tall".
 */
function applyAdjectives(
  words: string[],
  common: CommonFigureProperties,
  personal: typeof PERSON_ADJECTIVES,
): Partial<Look> {
  const look: Partial<Look> = {};
  for (const word of words) {
    // The order of the tests decides for a word in several tables: person, size, effect, then
    // color. Several sizes multiply, and of two adjectives that set the same field of the look,
    // the later wins.
    const person = findNameInTable(personal, word);
    const scale = findNameInTable(SIZE_ADJECTIVES, word);
    const effect = findNameInTable(EFFECT_ADJECTIVES, word);
    if (person) Object.assign(look, personal[person]!.look);
    else if (scale) common.scale *= SIZE_ADJECTIVES[scale]!.scale;
    else if (effect) common.effects.push(effect);
    else if (personal === PERSON_ADJECTIVES && Object.hasOwn(COLORS, word))
      Object.assign(look, dressedInColor(word));
    else {
      throw unknownWordError("adjective", word, [
        ...namesAndSynonyms(personal, SIZE_ADJECTIVES, EFFECT_ADJECTIVES),
        ...Object.keys(COLORS),
      ]);
    }
  }
  return look;
}

/** Finds the sign that an author has written as "color:red", "clock8.30" or "7". */
function findSign(name: string, value?: string): { name: string; value: string } | undefined {
  if (/^\d+$/.test(name)) return { name: "number", value: name };
  // "clock8.30" gives "8.30", as the parser does not split at a dot between digits. A plain
  // "clock" has no digit and goes on as an ordinary name.
  const clock = /^clock(\d.*)$/.exec(name)?.[1];
  if (clock) return { name: "clock", value: clock };
  const sign = value ? findNameInTable(SIGNS_WITH_VALUES, name) : undefined;
  return sign ? { name: sign, value: value! } : undefined;
}

const resolveContent = (content: DrawingOrText): DrawingOrText =>
  "name" in content ? { name: findThing(content.name) } : content;

/** Returns the name of the drawing for an author's word, with its color: "balloon@red" for "balloon.red". */
function findThing(word: string): string {
  const [plain = "", color] = word.split(".");
  const person = findPersonName(plain);
  const thing = person ? PERSON_PREFIX + person : findDrawingName(plain);
  // Checked only for a known thing, so that a misspelled thing is reported as such and not as a
  // wrong color.
  if (thing && color && !Object.hasOwn(COLORS, color))
    throw unknownWordError("color", color, Object.keys(COLORS));
  const found = thing && color ? nameWithColor(thing, color) : thing;
  if (!found) throw unknownWordError("drawing", word, [...Object.keys(PEOPLE), ...allThingWords()]);
  return found;
}

function nameWithColor(name: string, color: string): string {
  if (name.startsWith(PERSON_PREFIX) || name.startsWith(PLACE_PREFIX))
    throw new PictureLineError(`only things can have a color here: leave out ".${color}"`);
  return `${name}@${color}`;
}

/** Combines poses: sit:read and read:sit both take the legs of "sit" and the arms of "read". */
function findPoses(words: string): Pose {
  return words
    .split(":")
    .map(findPose)
    .reduce((one, other) => {
      // A seated pose gives the legs, whichever side it is on. If neither is seated, the second
      // pose leads and borrows legs from the first only if it has none.
      const [legs, arms] = other.seated ? [other, one] : [one, other];
      return {
        ...arms,
        ...(legs.seated || !arms.legs ? { legs: legs.legs } : {}),
        seated: legs.seated,
        object: arms.object ?? legs.object,
      };
    });
}

/**
 * Returns the shared object from POSES, so callers must copy it before changing anything.
 */
function findPose(word: string): Pose {
  const found = findPoseName(word);
  if (!found) throw unknownWordError("action", word, namesAndSynonyms(POSES));
  return POSES[found]!;
}

export function interpretSetting({ setting }: ParsedPictureLine): {
  place?: Place;
  modifiers: SceneModifier[];
} {
  const modifiers: SceneModifier[] = [];
  let place: Place | undefined;
  for (const word of setting) {
    const knownPlace = findPlaceName(word);
    const modifier = findNameInTable(SCENE_MODIFIERS, word);
    // A modifier goes first, so a word that is also a place never sets the place. A second place
    // throws, even if it repeats the first.
    if (modifier) modifiers.push(SCENE_MODIFIERS[modifier]!);
    else if (!knownPlace)
      throw unknownWordError("place, time or weather", word, namesAndSynonyms(PLACES, SCENE_MODIFIERS));
    else if (place) throw new PictureLineError(`a picture has one place, and "${word}" is a second`);
    else place = PLACES[knownPlace];
  }
  return { place, modifiers };
}
