import { EFFECT_ADJECTIVES } from "./adjectives.ts";
import { CAST, PEOPLE } from "./people/cast.ts";
import { LIPS_X } from "./people/kissing-head.ts";
import type { Look } from "./people/look.ts";
import { personSprite, withBubble, withSignAboveHead } from "./people/person-sprite.ts";
import { type Arm, POSES, type Touch } from "./people/poses.ts";
import type { Part, PersonPart, ThingPart } from "./picture-part.ts";
import { placedRelativeTo } from "./relative-position.ts";
import { combined, mirrored, row, type Sprite, spriteAt } from "./sprite.ts";
import { oval, rect, strokedPath } from "./svg.ts";
import { isBodyPart, isFloating, onDisc } from "./things/floating-things.ts";
import { sizeBesidePerson } from "./things/sizes.ts";
import { thingSprite } from "./things/thing-sprite.ts";

interface LayoutState {
  /** Chooses among the looks of people such as "man" or "woman". */
  seed: number;
  /** If false, all things are drawn equally large. */
  hasRealProportions: boolean;
  /** How often each person was drawn, so that a second "man" gets another look. */
  timesShown: Map<string, number>;
  /** Undefined if each person has their own skin color. */
  commonSkin?: string;
}

export function figuresSprite(parts: Part[], hasRealProportions: boolean, seed: number): Sprite {
  const state: LayoutState = {
    seed,
    hasRealProportions,
    timesShown: new Map(),
    commonSkin: commonSkin(parts),
  };
  const all = parts.flatMap((part) => Array<Part>(Math.min(12, part.count)).fill(part));
  const sprites: Sprite[] = [];
  for (let i = 0; i < all.length; i++) {
    const [part, next] = [all[i]!, all[i + 1]];
    if (part.kind === "person" && next?.kind === "person" && arePair(part, next, all[i + 2])) {
      sprites.push(pairSprite(part, next, state));
      i++;
      continue;
    }
    if (part.kind === "person" && next && isHugged(next, part)) {
      const arms: PersonPart = {
        ...part,
        pose: { ...POSES.carry!, face: part.pose.face },
        held: next.name,
        heldScale: 1.5,
      };
      sprites.push(
        withMark(
          part,
          withShadow(positionedSprite(arms, state, { facesLeft: false, isAlone: all.length === 2 })),
        ),
      );
      i++;
      continue;
    }
    if (isOnTable(part)) {
      const end = all.findIndex((other, place) => place > i && !isOnTable(other));
      const thingsOnTable = all.slice(i, end < 0 ? undefined : end);
      const tableSprites = thingsOnTable.map((thing) =>
        withMark(thing, positionedSprite(thing, state, { facesLeft: false, isAlone: false })),
      );
      sprites.push(withShadow(withTable(row(tableSprites, 14))));
      i += thingsOnTable.length - 1;
      continue;
    }
    const isTurned = facesLeft(part, i, all);
    const near = armLoweredTowards(part, all[isTurned ? i - 1 : i + 1]);
    const sprite = positionedSprite(part, state, { facesLeft: isTurned, isAlone: all.length === 1, near });
    const isRaised = part.kind === "thing" && part.raised;
    const placed = isRaised
      ? sprite
      : floats(part)
        ? raisedFloatingThing(part, sprite, all, hasRealProportions)
        : withShadow(sprite);
    sprites.push(withMark(part, placed));
  }
  return row(sprites, hasRealProportions ? 24 : 50);
}

const isOnTable = (part: Part): boolean => part.kind === "thing" && !!part.onTable;

export const SERVING_TABLE = { height: 100, top: "#c48a5c", legs: "#8a5a3b" };

function withTable(things: Sprite): Sprite {
  const half = Math.max(52, (things.left + things.right) / 2 + 8);
  const legs = [-1, 1].map((side) =>
    rect(side * (half - 14) - 5, -SERVING_TABLE.height, 10, SERVING_TABLE.height, SERVING_TABLE.legs),
  );
  const top = rect(-half, -SERVING_TABLE.height, 2 * half, 12, SERVING_TABLE.top, 4);
  return combined([
    { svg: legs.join("") + top, left: half, right: half, top: SERVING_TABLE.height },
    spriteAt(things, 0, -SERVING_TABLE.height),
  ]);
}

const floats = (part: Part): boolean =>
  part.kind === "thing" && !part.position && !part.raised && isFloating(part.name);

export const nothingStandsOnGround = (parts: Part[]): boolean => parts.every(floats);

/**
 * Moves a thing that hangs in the air, such as a cloud, up to the heads of people, or to half height beside
 * other things.
 */
function raisedFloatingThing(
  { name }: Part,
  sprite: Sprite,
  all: Part[],
  hasRealProportions: boolean,
): Sprite {
  if (nothingStandsOnGround(all)) return sprite;
  if (!hasRealProportions) return spriteAt(sprite, 0, -Math.max(30, 130 - sprite.top / 2));
  return spriteAt(isBodyPart(name) ? onDisc(sprite) : sprite, 0, sprite.top / 2 - 200);
}

/** Whether a person and the next one face each other, because one of them hugs or gives. */
const arePair = (part: PersonPart, next: PersonPart, afterwards: Part | undefined) =>
  !!part.pose.touches ||
  (!!next.pose.touches && afterwards?.kind !== "person" && !(afterwards && isHugged(afterwards, next)));

const isEmbrace = (touch?: Touch) => touch === "hug" || touch === "kiss";

/** Whether the person hugs something that fits into their arms, such as a teddy bear. */
const isHugged = (thing: Part, { pose, held }: PersonPart) =>
  isEmbrace(pose.touches) &&
  !held &&
  thing.kind === "thing" &&
  !thing.position &&
  sizeBesidePerson(thing.name) <= 140;

/** Lowers the arm of a person who points at something small, or feeds it. */
const armLoweredTowards = (part: Part, target: Part | undefined): Arm | undefined =>
  part.kind === "person" &&
  (part.pose.pointsAtNeighbor || part.pose.touches) &&
  target?.kind === "thing" &&
  !target.onTable &&
  sizeBesidePerson(target.name) < 200
    ? [58, 62]
    : undefined;

/**
 * Returns one skin color for all people if only some are pointed at or angry. Otherwise the picture would seem to be
 * about skin.
 */
function commonSkin(parts: Part[]): string | undefined {
  const people = parts.filter((part) => part.kind === "person");
  const some = (is: (person: PersonPart) => boolean) => people.some(is) && !people.every(is);
  const isChoice = some(({ pointedAt }) => pointedAt);
  const isQuarrel =
    some(({ face, pose }) => (face ?? pose.face) === "angry") && !people.some(({ name }) => name in CAST);
  return isChoice || isQuarrel ? PEOPLE[people[0]!.name]!.looks[0]!.skin : undefined;
}

/** Returns whether a figure is turned to the left. All face the middle of the picture, except people who travel. */
function facesLeft(part: Part, index: number, all: Part[]): boolean {
  const people = all.filter((other) => other.kind === "person");
  const attacking = people.every((other) => other.face === "angry");
  const traveling = !attacking && people.some((other) => other.pose.travels);
  if (part.kind === "thing") return traveling && part.effects.includes("fast");
  if (part.kind === "person" && part.pose.travels && !attacking) return false;
  return people.length > 1
    ? index > 0 && index >= (all.length - 1) / 2
    : index > 0 && index === all.length - 1;
}

interface Stance {
  facesLeft: boolean;
  isAlone: boolean;
  near?: Arm;
  far?: Arm;
}

function positionedSprite(part: Part, state: LayoutState, stance: Stance): Sprite {
  const sprite = spriteWithEffects(part, state, stance);
  if (!part.position)
    return part.kind === "thing" && part.raised ? spriteAt(sprite, 0, -part.raised) : sprite;
  const { word, parts } = part.position;
  const others = parts.map((other) =>
    withShadow(positionedSprite(other, state, { facesLeft: false, isAlone: false })),
  );
  const other = parts[0]!;
  const inBed = other.kind === "person" && other.pose.prop === "bed";
  const place = (main: Sprite) => placedRelativeTo(main, word, others, inBed ? "person-in-bed" : other.name);
  if (!part.pointedAt) return place(sprite);
  // For "*cat in house", draw the arrow over the cat and not over the house.
  const both = place({ ...sprite, overlay: `${sprite.overlay ?? ""}${arrowOver(part, sprite)}` });
  const highest = word === "on" || word === "over" ? both.top : sprite.top;
  return { ...both, top: Math.max(both.top, highest + ARROW_HEIGHT) };
}

function spriteWithEffects(part: Part, state: LayoutState, stance: Stance): Sprite {
  const sprite = spriteAt(plainSprite(part, state, stance), 0, 0, part.scale);
  const effects = part.effects.map((name) => EFFECT_ADJECTIVES[name]!);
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
  return part.kind === "thing" && stance.facesLeft && !part.bubbles.length
    ? mirrored(withEffects)
    : withEffects;
}

function plainSprite(part: Part, state: LayoutState, { facesLeft, isAlone, near, far }: Stance): Sprite {
  if (part.kind === "sign") return spriteAt(part.sprite, 0, 0, state.hasRealProportions ? 0.7 : 1);
  if (part.kind === "thing")
    return withAction(part, thingSprite(part.name, state.hasRealProportions ? standingSize(part) : 260));
  const look = { ...nextLook(part.name, state), ...part.look };
  look.skin = state.commonSkin ?? look.skin;
  let sprite = personSprite({
    look,
    pose: part.pose,
    face: part.face,
    held: part.held,
    heldScale: part.heldScale,
    facesLeft,
    near,
    far,
  });
  if (part.pose.signAboveHead && !part.bubbles.length)
    sprite = withSignAboveHead(sprite, part.pose.signAboveHead);
  for (const { content, thinks } of part.bubbles) {
    sprite = withBubble(
      sprite,
      content,
      thinks,
      !isAlone || sprite.hasHandBesideHead || part.pose.prop === "bed",
      facesLeft ? -1 : 1,
    );
  }
  return sprite;
}

/**
 * Returns how large a thing is drawn beside people. A thing that stands alone gets a minimum size, so that
 * even a pill is recognized.
 */
function standingSize({ name, position, crossedOut }: ThingPart): number {
  const real = sizeBesidePerson(name);
  return position ? real : Math.max(crossedOut ? 120 : 88, real);
}

/** Adds what an animal or thing does, eats and says. Animals face left, so their food is on that side. */
function withAction({ action, held, bubbles }: ThingPart, thing: Sprite): Sprite {
  let sprite = thing;
  if (held) {
    const food = thingSprite(held, Math.max(44, thing.top * 0.4));
    sprite = combined([sprite, spriteAt(food, -thing.left - food.right)]);
  }
  if (action?.lift) sprite = spriteAt(sprite, 0, -action.lift);
  let speaker = { ...sprite, head: [-thing.left * 0.5, -sprite.top * 0.82] as [number, number] };
  if (action?.signAbove) speaker = withSignAboveHead(speaker, action.signAbove);
  for (const { content, thinks } of bubbles) speaker = withBubble(speaker, content, thinks, true, -1);
  return speaker;
}

function nextLook(name: string, { seed, timesShown }: LayoutState): Look {
  const { looks } = PEOPLE[name]!;
  const times = timesShown.get(name) ?? 0;
  timesShown.set(name, times + 1);
  return looks[(times + seed) % looks.length]!;
}

/** How people touch: the distance between them, and where the hand reaches. With `both`, both people reach out. */
const TOUCHES: Record<Touch, { apart: number; reach: number; height: number; both: boolean }> = {
  hand: { apart: 138, reach: 0.5, height: -158, both: true },
  body: { apart: 122, reach: 0.78, height: -176, both: false },
  hug: { apart: 82, reach: 1.4, height: -184, both: true },
  kiss: { apart: 2 * LIPS_X, reach: 1.2, height: -184, both: true },
};

function pairSprite(left: PersonPart, right: PersonPart, state: LayoutState): Sprite {
  const touchName = left.pose.touches ?? right.pose.touches!;
  const touch = TOUCHES[touchName];
  const sizes = [left, right].map((part) => (PEOPLE[part.name]!.looks[0]!.child ? 0.74 : 1)) as [
    number,
    number,
  ];
  const spaceForHeldThings = left.held && right.held ? 1.26 : 1;
  // Hugged children stand as far away as adults, so that their faces are visible.
  const apart =
    spaceForHeldThings * touch.apart * (isEmbrace(touchName) ? 1 : 0.4 + 0.3 * (sizes[0] + sizes[1]));
  const height = touch.height * Math.min(...sizes);
  const arm = (part: PersonPart, size: number): Arm | undefined => {
    if (part.pose.touches || (touch.both && !part.pose.near))
      return { x: (apart * touch.reach) / size, y: (height + 8) / size };
    // Somebody who is touched or given something, and already holds a thing, keeps it close to the body.
    return part.held && part.pose.grip === undefined ? { x: 12, y: -146 } : undefined;
  };
  const far = (size: number): Arm | undefined =>
    isEmbrace(touchName) ? { x: apart / size, y: (height + 20) / size } : undefined;
  // People of the same height kiss on the lips, and are seen from the side. A child is kissed on the head.
  const kissing = touchName === "kiss" && sizes[0] === sizes[1];
  const facing = (part: PersonPart): PersonPart =>
    kissing ? { ...part, pose: { ...part.pose, kissingHead: true } } : part;
  const one = positionedSprite(facing(left), state, {
    facesLeft: false,
    isAlone: false,
    near: arm(left, sizes[0]),
    far: far(sizes[0]),
  });
  const other = positionedSprite(facing(right), state, {
    facesLeft: true,
    isAlone: false,
    near: arm(right, sizes[1]),
    far: far(sizes[1]),
  });
  const stand = (part: Part, sprite: Sprite, x: number) => spriteAt(withMark(part, withShadow(sprite)), x);
  // Draw the acting person on top, because their hand lies on the other's body.
  const placed = [stand(left, one, -apart / 2), stand(right, other, apart / 2)];
  const both = combined(left.pose.touches ? placed.reverse() : placed);
  if (!kissing) return both;
  const heart = spriteAt(thingSprite("red-heart", 58), 0, -both.top - 4);
  return { ...both, overlay: `${both.overlay}${heart.svg}`, top: heart.top };
}

const withShadow = (sprite: Sprite): Sprite => {
  const [left, right] = [Math.min(64, sprite.left * 0.9), Math.min(64, sprite.right * 0.9)];
  return {
    ...sprite,
    svg: oval((right - left) / 2, -2, (left + right) / 2, 8, "#000000", 0.15) + sprite.svg,
  };
};

const ARROW_HEIGHT = 84;

/** Returns where the arrow or cross over a figure is drawn: above a person's head, even if an arm is stretched out. */
const middleForMark = (part: Part, { left, right }: Sprite) =>
  part.kind === "person" && !part.pose.prop ? 0 : (right - left) / 2;

function arrowOver(part: Part, sprite: Sprite): string {
  const middle = middleForMark(part, sprite);
  const y = -sprite.top - 70;
  return strokedPath(`M${middle} ${y}v46M${middle - 22} ${y + 28}l22 22l22 -22`, "#ef476f", 15);
}

function withMark(part: Part, sprite: Sprite): Sprite {
  if (part.pointedAt && !part.position)
    return {
      ...sprite,
      overlay: `${sprite.overlay ?? ""}${arrowOver(part, sprite)}`,
      top: sprite.top + ARROW_HEIGHT,
    };
  if (part.crossedOut) {
    const middle = middleForMark(part, sprite);
    const r = Math.min(sprite.top, sprite.left + sprite.right) * 0.42;
    const y = -sprite.top / 2;
    const cross = `M${middle - r} ${y - r}l${2 * r} ${2 * r}M${middle + r} ${y - r}l${-2 * r} ${2 * r}`;
    return {
      ...sprite,
      overlay: `${sprite.overlay ?? ""}${strokedPath(cross, "#ffffff", 30)}${strokedPath(cross, "#e5383b", 18)}`,
    };
  }
  return sprite;
}
