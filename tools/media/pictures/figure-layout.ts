import { EFFECT_ADJECTIVES } from "./adjectives.ts";
import type { Figure, PersonFigure, ThingFigure } from "./figure.ts";
import { type FigureGroup, figureRow, isIdle } from "./figure-row.ts";
import { type BubblePlace, withBubble } from "./people/bubbles.ts";
import { CAST, PEOPLE } from "./people/cast.ts";
import { commonSkin, resembling } from "./people/common-skin.ts";
import { LIPS_X } from "./people/kissing-head.ts";
import type { Look } from "./people/look.ts";
import { personSprite, SEAT_HEIGHT, withSymbolAboveHead } from "./people/person-sprite.ts";
import { type PoseObjectName, SEAT_DISTANCES } from "./people/pose-objects.ts";
import { type ArmPosition, POSES, type TouchKind } from "./people/poses.ts";
import { stanceOf } from "./people/stances.ts";
import { spritesJoinedByPreposition } from "./relative-position.ts";
import { ARROW_HEIGHT, arrowOver, withMark, withShadow } from "./shadows-and-marks.ts";
import { layeredSprites, mirroredSprite, movedSprite, type Sprite, spriteRow } from "./sprite.ts";
import { ANIMALS_FACING_LEFT } from "./things/animals.ts";
import { isBodyPart, neverStandsOnGround, withWhiteDisc } from "./things/floating-things.ts";
import { sizeAroundPerson, sizeBesidePerson } from "./things/sizes.ts";
import { onTable } from "./things/tables.ts";
import { thingSprite } from "./things/thing-sprite.ts";
import { water } from "./water.ts";

const MOST_OF_A_KIND = 12;

interface LayoutState {
  /** Decides which of several looks a "man" or "woman" gets. It is computed from the picture line. */
  seed: number;
  hasRealProportions: boolean;
  /** How often each person was drawn, so that a second "man" gets another look. */
  timesShown: Map<string, number>;
  /** The skin color of all people in the picture. If undefined, each person keeps their own. */
  commonSkin?: string;
  /** The kind of the figures that are pale unless an arrow points at them. */
  faded?: Figure["kind"];
  bubblesBehindHeads?: boolean;
}

/** In "egg arrow-right *chick", the egg matters, too. */
const BETWEEN_FIGURES = /^arrow|^(greater|less)-than$|^plus$/;

export interface LayoutOptions {
  hasRealProportions: boolean;
  seed: number;
  /** Puts the bubbles of whoever stands at the edge behind their heads, and not above. So the row is lower and wider. */
  bubblesBehindHeads?: boolean;
  /** Whether a person is pale if an arrow points at another one, and a thing if it points at another thing. */
  fadesOthers?: boolean;
}

export function figuresSprite(figures: Figure[], options: LayoutOptions): Sprite {
  const { hasRealProportions, seed, bubblesBehindHeads, fadesOthers } = options;
  const state: LayoutState = {
    seed,
    hasRealProportions,
    bubblesBehindHeads,
    timesShown: new Map(),
    commonSkin: commonSkin(figures),
    faded:
      fadesOthers && !figures.some(({ name }) => BETWEEN_FIGURES.test(name))
        ? figures.find(({ pointedAt }) => pointedAt)?.kind
        : undefined,
  };
  const all = figures.flatMap((figure) => Array<Figure>(Math.min(MOST_OF_A_KIND, figure.count)).fill(figure));
  const groups: FigureGroup[] = [];
  for (let i = 0; i < all.length; i += groups.at(-1)!.size) groups.push(groupAt(i, all, state));
  return figureRow(groups, hasRealProportions);
}

/** Draws the figure at an index, and those after it that belong together with it. */
function groupAt(index: number, all: Figure[], state: LayoutState): FigureGroup {
  const [first, next, afterwards] = all.slice(index) as [Figure, Figure?, Figure?];
  if (first.kind === "person" && next?.kind === "person" && touchEachOther(first, next, afterwards))
    return { first, size: 2, sprite: pairSprite(first, next, state) };
  if (first.kind === "person" && next && isHugged(next, first))
    return { first, size: 2, sprite: huggingSprite(first, next, state, all.length === 2) };
  const furniture = sharedFurniture(first);
  if (furniture) {
    const end = all.findIndex((other, at) => at > index && sharedFurniture(other) !== furniture);
    const size = Math.min(furniture.places, (end < 0 ? all.length : end) - index);
    if (size > 1) return { first, size, sprite: sharingSprite(index, size, all, state, furniture) };
  }
  const table = tableOf(first);
  if (table) {
    const end = all.findIndex((other, at) => at > index && tableOf(other) !== table);
    const things = all.slice(index, end < 0 ? undefined : end);
    const sprites = things.map((thing) =>
      withMark(thing, positionedSprite(thing, state, { isMirrored: false, isAlone: false }), state.faded),
    );
    return { first, size: things.length, sprite: withShadow(onTable(sprites, table)) };
  }
  if (first.kind === "thing" && first.count > 4 && !floats(first)) {
    const size = Math.min(MOST_OF_A_KIND, first.count);
    const one = withShadow(positionedSprite(first, state, { isMirrored: false, isAlone: false }));
    return { first, size, sprite: inTwoRows(one, size, ANIMALS_FACING_LEFT.has(first.name)) };
  }
  const facesLeft = isDrawnMirrored(first, index, all);
  return { first, size: 1, sprite: singleSprite(index, all, state, facesLeft), facesLeft };
}

/** Draws a person who hugs a thing, such as a teddy bear. */
function huggingSprite(figure: PersonFigure, thing: Figure, state: LayoutState, isAlone: boolean): Sprite {
  const pose = { ...POSES.carry!, face: figure.pose.face };
  const arms: PersonFigure = { ...figure, pose, held: thing.name, heldScale: 1.5 };
  const sprite = positionedSprite(arms, state, { isMirrored: false, isAlone });
  return withMark(figure, withShadow(sprite), state.faded);
}

interface SharedFurniture {
  places: number;
  /** How far the second person is to the right of where the first one's furniture stands, and below. */
  x: number;
  y: number;
  /** Only the first person brings stairs and doors. Of a table or sofa, each person brings a part. */
  isWhole?: true;
}

const LONG_TABLE: SharedFurniture = { places: MOST_OF_A_KIND, x: SEAT_DISTANCES.table, y: 0 };

const SHARED_FURNITURE: Partial<Record<PoseObjectName, SharedFurniture>> = {
  table: LONG_TABLE,
  desk: LONG_TABLE,
  dinner: LONG_TABLE,
  chess: LONG_TABLE,
  sofa: { places: 3, x: SEAT_DISTANCES.sofa, y: 0 },
  stairs: { places: 2, x: 94, y: -124, isWhole: true },
  "stairs-down": { places: 2, x: 118, y: -28, isWhole: true },
  "door-behind": { places: 2, x: 130, y: 0, isWhole: true },
};

const sharedFurniture = (figure: Figure): SharedFurniture | undefined =>
  figure.kind === "person" && figure.pose.object && !figure.position
    ? SHARED_FURNITURE[figure.pose.object]
    : undefined;

/** Draws neighbors at one long table, on one sofa, on the same stairs or in front of the same door. */
function sharingSprite(
  index: number,
  size: number,
  all: Figure[],
  state: LayoutState,
  { x, y, isWhole }: SharedFurniture,
): Sprite {
  const people = all.slice(index, index + size) as PersonFigure[];
  const sprites = people.map((person, i) => {
    const facesLeft = isDrawnMirrored(person, index + i, all);
    const [atLeft, atRight] = [i > 0, i < size - 1];
    const pose = isWhole
      ? { ...person.pose, object: atLeft ? undefined : person.pose.object }
      : {
          ...person.pose,
          neighbors: facesLeft ? { behind: atRight, ahead: atLeft } : { behind: atLeft, ahead: atRight },
        };
    const sharing = all.with(index + i, { ...person, pose });
    return movedSprite(singleSprite(index + i, sharing, state, facesLeft), i * x, i * y);
  });
  return layeredSprites(sprites);
}

function singleSprite(index: number, all: Figure[], state: LayoutState, isMirrored: boolean): Sprite {
  const figure = all[index]!;
  const inFront = isMirrored ? all.slice(0, index).reverse() : all.slice(index + 1);
  const isAtEdge = all.length > 1 && index === (isMirrored ? all.length - 1 : 0);
  const sprite = positionedSprite(figure, state, {
    isMirrored,
    isAlone: all.length === 1,
    near: armLoweredTowards(figure, inFront[0]),
    looksDown: heightDifference(figure, inFront),
    bubblePlace: state.bubblesBehindHeads && isAtEdge ? "behind" : undefined,
  });
  const isRaised = figure.kind === "thing" && figure.raised;
  const placed = isRaised
    ? sprite
    : floats(figure)
      ? raisedFloatingThing(figure, sprite, all, state.hasRealProportions)
      : withShadow(sprite, figure);
  return withMark(figure, placed, state.faded);
}

/** 1 if the next person in front is a child and this one isn't, -1 if it is the other way round, and else 0. */
function heightDifference(figure: Figure, inFront: Figure[]): number {
  const size = (other?: Figure) =>
    other?.kind === "person" ? (PEOPLE[other.name]!.looks[0]!.child ? 1 : 2) : undefined;
  const [own, met] = [size(figure), size(inFront.find(({ kind }) => kind === "person"))];
  return own && met ? own - met : 0;
}

/** Many things lie on top of each other, and many animals stand in two rows. So the people beside them stay large. */
function inTwoRows(thing: Sprite, count: number, isAnimal: boolean): Sprite {
  const row = (length: number) => spriteRow(Array<Sprite>(length).fill(thing), 4);
  const aside = count % 2 || !isAnimal ? 0 : thing.right * 0.8;
  return layeredSprites([
    movedSprite(row(Math.floor(count / 2)), aside, -thing.top * (isAnimal ? 0.46 : 0.97)),
    row(Math.ceil(count / 2)),
  ]);
}

const tableOf = (figure: Figure) => (figure.kind === "thing" ? figure.onTable : undefined);

const floats = (figure: Figure): boolean =>
  figure.kind === "thing" && !figure.position && !figure.raised && neverStandsOnGround(figure.name);

export const nothingStandsOnGround = (figures: Figure[]): boolean => figures.every(floats);

/**
 * Moves a thing that hangs in the air, such as a cloud, up to the heads of people, or to half height beside
 * other things.
 */
function raisedFloatingThing(
  { name }: Figure,
  sprite: Sprite,
  all: Figure[],
  hasRealProportions: boolean,
): Sprite {
  if (nothingStandsOnGround(all)) return sprite;
  if (!hasRealProportions) return movedSprite(sprite, 0, -Math.max(30, 130 - sprite.top / 2));
  return movedSprite(isBodyPart(name) ? withWhiteDisc(sprite) : sprite, 0, sprite.top / 2 - 200);
}

/**
 * Whether two neighbors touch each other. In "ana luis:hug mateo" Ana and Luis don't, because Luis hugs the person who
 * comes after him.
 */
const touchEachOther = (figure: PersonFigure, next: PersonFigure, afterwards: Figure | undefined) =>
  !!figure.pose.touches ||
  (!!next.pose.touches && afterwards?.kind !== "person" && !(afterwards && isHugged(afterwards, next)));

const isEmbrace = (touch?: TouchKind) => touch === "hug" || touch === "kiss";

/** Whether the person hugs something that fits into their arms, such as a teddy bear. */
const isHugged = (thing: Figure, { pose, held }: PersonFigure) =>
  isEmbrace(pose.touches) &&
  !held &&
  thing.kind === "thing" &&
  !thing.position &&
  sizeBesidePerson(thing.name) <= 140;

/** Returns a lowered arm for a person who points at something small, or feeds it. */
const armLoweredTowards = (figure: Figure, target: Figure | undefined): ArmPosition | undefined =>
  figure.kind === "person" &&
  (figure.pose.pointsAtNeighbor || figure.pose.touches) &&
  target?.kind === "thing" &&
  !target.onTable &&
  sizeBesidePerson(target.name) < 200
    ? [58, 62]
    : undefined;

/**
 * People and animals face the middle of the picture, but travelers all face right. Animals are drawn facing left.
 */
function isDrawnMirrored(figure: Figure, index: number, all: Figure[]): boolean {
  const people = all.filter((other) => other.kind === "person");
  const attacking = people.every((other) => other.face === "angry");
  const traveling = !attacking && people.some((other) => other.pose.travels);
  if (figure.kind === "thing")
    return traveling
      ? figure.effects.includes("fast")
      : index < (all.length - 1) / 2 && ANIMALS_FACING_LEFT.has(figure.name);
  if (figure.kind === "person" && figure.pose.travels && !attacking) return false;
  return people.length > 1
    ? index > 0 && index >= (all.length - 1) / 2
    : index > 0 && index === all.length - 1;
}

/** Whoever isn't alone looks at the others, and not at the reader. */
const LOOKS_ASIDE = 10;

interface Stance {
  isMirrored: boolean;
  isAlone: boolean;
  near?: ArmPosition;
  far?: ArmPosition;
  /** 1 for an adult who talks to a child, -1 for the child. */
  looksDown?: number;
  bubblePlace?: BubblePlace;
}

function positionedSprite(figure: Figure, state: LayoutState, stance: Stance): Sprite {
  const sprite = spriteWithEffects(figure, state, stance);
  if (!figure.position)
    return figure.kind === "thing" && figure.raised ? movedSprite(sprite, 0, -figure.raised) : sprite;
  const { word, figures } = figure.position;
  const isPerson = figure.kind === "person";
  const others = figures.map((other) =>
    withShadow(
      positionedSprite(isPerson ? withRoomForPerson(other, word) : other, state, {
        isMirrored: false,
        isAlone: false,
      }),
    ),
  );
  const other = figures[0]!;
  const inBed = other.kind === "person" && other.pose.object === "bed";
  // A seat without a chair is the thing itself, such as a table.
  const isSeated = isPerson && figure.pose.seated && !figure.pose.object;
  const positioned = (main: Sprite) =>
    spritesJoinedByPreposition(
      isSeated ? movedSprite(main, 0, SEAT_HEIGHT) : main,
      word,
      others,
      inBed ? "person-in-bed" : other.name,
      isPerson,
    );
  if (!figure.pointedAt) return positioned(sprite);
  // In "*cat in house", the arrow points at the cat and not at the house.
  const both = positioned({ ...sprite, overlay: `${sprite.overlay ?? ""}${arrowOver(figure, sprite)}` });
  const highest = word === "on" || word === "over" ? both.top : sprite.top;
  return { ...both, top: Math.max(both.top, highest + ARROW_HEIGHT) };
}

function spriteWithEffects(figure: Figure, state: LayoutState, stance: Stance): Sprite {
  const sprite = movedSprite(plainSprite(figure, state, stance), 0, 0, figure.scale);
  const effects = figure.effects.map((name) => EFFECT_ADJECTIVES[name]!);
  const extent = (side: "left" | "right" | "top") =>
    sprite[side] + sprite.top * Math.max(0, ...effects.map(({ overhang }) => overhang?.[side] ?? 0));
  const withEffects = {
    ...sprite,
    svg:
      effects.reduce((svg, { changeDrawing }) => changeDrawing?.({ ...sprite, svg }) ?? svg, sprite.svg) +
      effects.map(({ drawOver }) => drawOver?.(sprite) ?? "").join(""),
    left: extent("left"),
    right: extent("right"),
    top: extent("top"),
  };
  return figure.kind === "thing" && stance.isMirrored && !figure.bubbles.length
    ? mirroredSprite(withEffects)
    : withEffects;
}

function plainSprite(
  figure: Figure,
  state: LayoutState,
  { isMirrored, isAlone, near, far, looksDown = 0, bubblePlace }: Stance,
): Sprite {
  if (figure.kind === "sign") return movedSprite(figure.sprite, 0, 0, state.hasRealProportions ? 0.7 : 1);
  if (figure.kind === "thing")
    return withAction(
      figure,
      thingSprite(figure.name, state.hasRealProportions ? standingSize(figure) : 260),
    );
  const look = { ...nextLook(figure.name, state), ...figure.look };
  look.skin = state.commonSkin ?? look.skin;
  const { variants = [{}] } = figure.held ? {} : figure.pose;
  const gesture = variants[(state.seed + Object.keys(PEOPLE).indexOf(figure.name)) % variants.length];
  let sprite = personSprite({
    look,
    pose: {
      turn: isAlone ? undefined : LOOKS_ASIDE,
      eyesDown: looksDown * 3,
      bow: looksDown * 6,
      ...figure.pose,
      ...gesture,
      ...(isIdle(figure.pose) ? stanceOf(figure.name) : {}),
    },
    face: figure.face,
    held: figure.held,
    heldScale: figure.heldScale,
    facesLeft: isMirrored,
    near,
    far,
  });
  if (figure.pose.symbolAboveHead && !figure.bubbles.length)
    sprite = withSymbolAboveHead(sprite, figure.pose.symbolAboveHead);
  for (const { content, thinks } of figure.bubbles) {
    sprite = withBubble(
      sprite,
      content,
      thinks,
      bubblePlace ??
        (!isAlone || sprite.hasHandBesideHead || figure.pose.object === "bed" ? "above" : "beside"),
      isMirrored ? -1 : 1,
    );
  }
  return sprite;
}

/**
 * Returns how large a thing is drawn beside people. Small things are enlarged, but not in "pill on table", where the
 * pill must fit the table.
 */
function standingSize({ name, position, crossedOut, onTable }: ThingFigure): number {
  const real = sizeBesidePerson(name);
  return position ? real : Math.max(crossedOut ? 120 : onTable ? 70 : 80, real);
}

const withRoomForPerson = (figure: Figure, preposition: string): Figure =>
  figure.kind === "thing" && ["on", "in", "under"].includes(preposition)
    ? { ...figure, scale: (figure.scale * sizeAroundPerson(figure.name)) / sizeBesidePerson(figure.name) }
    : figure;

/** Adds what an animal or thing does, eats and says. Animals face left, so their food is on that side. */
function withAction({ action, held, bubbles }: ThingFigure, thing: Sprite): Sprite {
  let sprite = thing;
  if (held) {
    const food = thingSprite(held, Math.max(44, thing.top * 0.4));
    sprite = layeredSprites([sprite, movedSprite(food, -thing.left - food.right)]);
  }
  if (action?.lift) sprite = movedSprite(sprite, 0, -action.lift);
  if (action?.inWater) {
    // The water covers the legs. Small animals swim higher, so that they stay visible.
    const swimmer = movedSprite(sprite, 0, -Math.max(0, 76 - sprite.top * 0.45));
    sprite = { ...swimmer, svg: swimmer.svg + water(), inWater: true };
  }
  let speaker = { ...sprite, head: [-thing.left * 0.5, -sprite.top * 0.82] as [number, number] };
  if (action?.symbolAbove && !bubbles.length) speaker = withSymbolAboveHead(speaker, action.symbolAbove);
  for (const { content, thinks } of bubbles) speaker = withBubble(speaker, content, thinks, "above", -1);
  return speaker;
}

function nextLook(name: string, { seed, timesShown }: LayoutState): Look {
  const { looks } = PEOPLE[name]!;
  const times = timesShown.get(name) ?? 0;
  timesShown.set(name, times + 1);
  const look = looks[(times + seed) % looks.length]!;
  return times && looks.length === 1 && !(name in CAST) ? resembling(look, times) : look;
}

/** How people touch: the distance between them, and where the hand reaches. With `both`, both people reach out. */
const TOUCHES: Record<TouchKind, { apart: number; reach: number; height: number; both: boolean }> = {
  hand: { apart: 138, reach: 0.5, height: -158, both: true },
  body: { apart: 122, reach: 0.78, height: -176, both: false },
  hug: { apart: 82, reach: 1.4, height: -184, both: true },
  kiss: { apart: 2 * LIPS_X, reach: 1.2, height: -184, both: true },
};

function pairSprite(left: PersonFigure, right: PersonFigure, state: LayoutState): Sprite {
  const touchName = left.pose.touches ?? right.pose.touches!;
  const touch = TOUCHES[touchName];
  const sizes = [left, right].map((figure) => (PEOPLE[figure.name]!.looks[0]!.child ? 0.74 : 1)) as [
    number,
    number,
  ];
  const spaceForHeldThings = left.held && right.held ? 1.26 : 1;
  // Hugged children stand as far away as adults, so that their faces are visible.
  const apart =
    spaceForHeldThings * touch.apart * (isEmbrace(touchName) ? 1 : 0.4 + 0.3 * (sizes[0] + sizes[1]));
  const height = touch.height * Math.min(...sizes);
  const arm = (figure: PersonFigure, size: number): ArmPosition | undefined => {
    if (figure.pose.touches || (touch.both && !figure.pose.near))
      return { x: (apart * touch.reach) / size, y: (height + 8) / size };
    // Whoever is touched holds their own thing close to the body, out of the way.
    return figure.held && figure.pose.grip === undefined ? { x: 12, y: -146 } : undefined;
  };
  const far = (size: number): ArmPosition | undefined =>
    isEmbrace(touchName) ? { x: apart / size, y: (height + 20) / size } : undefined;
  // People of the same height kiss on the lips, and are seen from the side. A child is kissed on the head.
  const kissing = touchName === "kiss" && sizes[0] === sizes[1];
  const facing = (figure: PersonFigure): PersonFigure =>
    kissing ? { ...figure, pose: { ...figure.pose, kissingHead: true } } : figure;
  const one = positionedSprite(facing(left), state, {
    isMirrored: false,
    isAlone: false,
    near: arm(left, sizes[0]),
    far: far(sizes[0]),
    looksDown: Math.sign(sizes[0] - sizes[1]),
  });
  const other = positionedSprite(facing(right), state, {
    isMirrored: true,
    isAlone: false,
    near: arm(right, sizes[1]),
    far: far(sizes[1]),
    looksDown: Math.sign(sizes[1] - sizes[0]),
  });
  const stand = (figure: Figure, sprite: Sprite, x: number) =>
    movedSprite(withMark(figure, withShadow(sprite, figure), state.faded), x);
  // Draw the acting person on top, because their hand lies on the other's body.
  const placed = [stand(left, one, -apart / 2), stand(right, other, apart / 2)];
  const both = layeredSprites(left.pose.touches ? placed.reverse() : placed);
  if (!kissing) return both;
  const heart = movedSprite(thingSprite("red-heart", 58), 0, -both.top - 4);
  return { ...both, overlay: `${both.overlay}${heart.svg}`, top: heart.top };
}
