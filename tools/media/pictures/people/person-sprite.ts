// Draws a person with everything that belongs to them, such as furniture and the thing they hold.

import { movedSprite, type Sprite } from "../sprite.ts";
import { move, round, strokedPath } from "../svg.ts";
import { nameWithoutColor } from "../things/drawings.ts";
import { isBodyPart, withWhiteDisc } from "../things/floating-things.ts";
import { thingSprite } from "../things/thing-sprite.ts";
import { type DrawnPerson, drawPerson, type Point } from "./draw-person.ts";
import {
  drawingNameWhenHeld,
  fistsOverHeldThing,
  handsAround,
  handsThatHold,
  heldThingSprite,
  isUmbrella,
  sizeInHand,
} from "./held-things.ts";
import { type FacialExpression, isWoman, type Look } from "./look.ts";
import { POSE_OBJECTS, type PoseObjectName } from "./pose-objects.ts";
import type { ArmPosition, Pose } from "./poses.ts";

interface PersonDetails {
  look: Look;
  pose: Pose;
  face?: FacialExpression;
  facesLeft: boolean;
  held?: string;
  heldScale?: number;
  /** Replaces the `near` arm of the pose, for example to touch somebody. `far` works the same way. */
  near?: ArmPosition;
  far?: ArmPosition;
}

export interface PersonSprite extends Sprite {
  head: Point;
  /**
   * Undefined while the person lies in a bed or on a long sofa. `withSymbolAboveHead` then starts
   * from `head`.
   */
  topOfHead?: Point;
  hasHandBesideHead?: boolean;
}

/**
 * Spread after the look, so that these values win. `coat: undefined` has to be spelled out, since
 * without the key the coat of the look would stay.
 */
const UNDRESSED: Partial<Look> = {
  bareArmsAndFeet: true,
  coat: undefined,
  shirt: "none",
  skirt: false,
  sash: false,
};

/**
 * Bare skin is painted by giving clothes the color of the skin. In a swimsuit the bottom keeps its
 * color and turns into shorts, and only a woman keeps the color of her top.
 */
const dressedFor = (look: Look, { wears }: Pose): Look =>
  wears === "nothing"
    ? { ...look, ...UNDRESSED, top: look.skin, bottom: look.skin }
    : wears === "swimsuit"
      ? { ...look, ...UNDRESSED, shorts: true, top: isWoman(look) ? look.top : look.skin }
      : look;

export function personSprite({
  look: ownLook,
  pose,
  face,
  facesLeft,
  held: thingName,
  heldScale = 1,
  near,
  far,
}: PersonDetails): PersonSprite {
  const look = dressedFor(ownLook, pose);
  const held = thingName && drawingNameWhenHeld(thingName, pose.grip);
  const size = held ? sizeInHand(held, heldScale, look) : 0;
  const around = held && pose.grip === "both" ? handsAround(held, size, pose) : undefined;
  // An arm given by the caller wins over one that reaches around a thing held with both hands, and
  // that one wins over the arm of the pose.
  const person = drawPerson(
    look,
    {
      ...pose,
      near: near ?? around?.near ?? pose.near,
      far: far ?? around?.far ?? pose.far,
      holds: held ? handsThatHold(pose) : undefined,
    },
    face,
  );
  const object = pose.object ? POSE_OBJECTS[pose.object](look, { neighbors: pose.neighbors, held }) : {};
  const kind = held && nameWithoutColor(held);
  // Kinds without an entry in `MOUNTS` get 300 and 150, which puts the rider at y = 78 - 150 =
  // -72. On a horse it is 78 - 190 = -112, so a higher saddle lifts the person more.
  const mount =
    pose.grip === "mount" && kind ? (MOUNTS[kind] ?? { length: 300, saddleHeight: 150 }) : undefined;
  const [x, y] = [object.personX ?? 0, mount ? SEAT_HEIGHT - mount.saddleHeight : (object.personY ?? 0)];
  const isLying = pose.object === "bed" || pose.object === "long-sofa";
  const thing = held && !mount && !isLying ? heldThingSprite(held, size, person, pose) : undefined;
  const inHand = mount
    ? movedSprite(thingSprite(held!, mount.length, true), 10)
    : thing && movedSprite(thing, x, y);
  const body = `<g transform="translate(${x} ${y})${isLying ? " rotate(-90)" : ""}">${person.svg}</g>`;
  // Arms that rest on a table are separate from the body, because the table is painted over the
  // body and would hide them.
  const arms = person.armsOnTable
    ? move(x, y, person.armsOnTable + (pose.object === "table" ? pen(person) : ""))
    : "";
  const isThingBehindBody = (held && isUmbrella(held)) || pose.grip === "mount" || pose.grip === "behind";
  const fists = thing && fistsOverHeldThing(person, pose);
  // Later entries cover earlier ones. The held thing comes either before the body or after
  // everything but the fists, which close over it.
  const svg = [
    object.behindPerson && move(0, -(pose.doorstep ?? 0), object.behindPerson),
    isThingBehindBody ? inHand?.svg : "",
    body,
    object.inFrontOfPerson,
    arms,
    object.inFrontOfHands,
    isThingBehindBody ? "" : inHand?.svg,
    fists && move(x, y, fists),
  ].join("");
  // Turning by -90 degrees moves a point at height -250 to 250 left of the person's origin, so the
  // old y of the head becomes its x offset.
  const head: Point = isLying ? [x + person.head[1], y - 20] : [x + person.head[0], y + person.head[1]];
  // Extents are positive distances from the origin. A person moved right by x reaches x less to
  // the left, hence `person.left - x`. When lying, the extents come from the furniture alone,
  // which must therefore set all three.
  const extent = (own: number, ...others: (number | undefined)[]) =>
    Math.max(own, ...others.map((other) => other ?? 0));
  const left = isLying ? object.left! : extent(person.left - x, object.left, inHand?.left);
  const right = isLying ? object.right! : extent(person.right + x, object.right, inHand?.right);
  const top = isLying
    ? object.top!
    : extent(person.top - y, (object.top ?? 0) + (pose.doorstep ?? 0), inHand?.top);
  // Everything above is computed for a person facing right. Facing left mirrors the drawing, so
  // the sides swap and x coordinates change their sign.
  return {
    svg: facesLeft ? `<g transform="scale(-1 1)">${svg}</g>` : svg,
    inWater: IN_WATER.includes(pose.object),
    left: facesLeft ? right : left,
    right: facesLeft ? left : right,
    top,
    head: [facesLeft ? -head[0] : head[0], head[1]],
    topOfHead: isLying
      ? undefined
      : [(facesLeft ? -1 : 1) * (x + person.topOfHead[0]), y + person.topOfHead[1]],
    hasHandBesideHead: !isLying && person.hand[0] > 60 && person.hand[1] < person.mouth[1] + 24,
  };
}

export const IN_WATER: (PoseObjectName | undefined)[] = ["water", "boat", "surfboard"];

const pen = ({ hand: [x, y] }: DrawnPerson) =>
  strokedPath(`M${round(x - 6)} ${round(y + 12)}l16 -34`, "#1d5fbf", 6);

const MOUNTS: Record<string, { length: number; saddleHeight: number }> = {
  bicycle: { length: 290, saddleHeight: 165 },
  motorcycle: { length: 290, saddleHeight: 130 },
  "motor-scooter": { length: 250, saddleHeight: 130 },
  horse: { length: 330, saddleHeight: 190 },
  donkey: { length: 270, saddleHeight: 150 },
  elephant: { length: 420, saddleHeight: 300 },
};
export const SEAT_HEIGHT = 78;

/**
 * Adds to an existing overlay instead of replacing it, and raises `top` so that the symbol fits
 * in. Body parts get a white disc and sit 12 higher than other symbols.
 */
export function withSymbolAboveHead(person: PersonSprite, name: string): PersonSprite {
  const [x, y] = person.topOfHead ?? [person.head[0], person.head[1] - 50];
  const bare = thingSprite(name, 60);
  const symbol = isBodyPart(name)
    ? movedSprite(withWhiteDisc(bare), x, y - 24)
    : movedSprite(bare, x, y - 12);
  return {
    ...person,
    overlay: `${person.overlay ?? ""}${symbol.svg}`,
    top: Math.max(person.top, symbol.top),
  };
}
