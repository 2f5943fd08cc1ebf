// Draws a person with everything that belongs to them: furniture, the thing they hold, and speech bubbles.

import type { DrawingOrText } from "../picture-line-parser.ts";
import { movedSprite, type Sprite } from "../sprite.ts";
import { move, round, strokedPath, text } from "../svg.ts";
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

interface PersonSprite extends Sprite {
  head: Point;
  topOfHead?: Point;
  hasHandBesideHead?: boolean;
}

const UNDRESSED: Partial<Look> = {
  bareArmsAndFeet: true,
  coat: undefined,
  shirt: "none",
  skirt: false,
  sash: false,
};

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
  const object = pose.object ? POSE_OBJECTS[pose.object](look) : {};
  const kind = held && nameWithoutColor(held);
  const mount =
    pose.grip === "mount" && kind ? (MOUNTS[kind] ?? { length: 300, saddleHeight: 150 }) : undefined;
  const [x, y] = [object.personX ?? 0, mount ? SEAT_HEIGHT - mount.saddleHeight : (object.personY ?? 0)];
  const isLying = pose.object === "bed" || pose.object === "long-sofa";
  const thing = held && !mount && !isLying ? heldThingSprite(held, size, person, pose) : undefined;
  const inHand = mount
    ? movedSprite(thingSprite(held!, mount.length, true), 10)
    : thing && movedSprite(thing, x, y);
  const body = `<g transform="translate(${x} ${y})${isLying ? " rotate(-90)" : ""}">${person.svg}</g>`;
  const arms = person.armsOnTable
    ? move(x, y, person.armsOnTable + (pose.object === "table" ? pen(person) : ""))
    : "";
  const isThingBehindBody = (held && isUmbrella(held)) || pose.grip === "mount" || pose.grip === "behind";
  const fists = thing && fistsOverHeldThing(person, pose);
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
  const head: Point = isLying ? [x + person.head[1], y - 20] : [x + person.head[0], y + person.head[1]];
  const extent = (own: number, ...others: (number | undefined)[]) =>
    Math.max(own, ...others.map((other) => other ?? 0));
  const left = isLying ? object.left! : extent(person.left - x, object.left, inHand?.left);
  const right = isLying ? object.right! : extent(person.right + x, object.right, inHand?.right);
  const top = isLying
    ? object.top!
    : extent(person.top - y, (object.top ?? 0) + (pose.doorstep ?? 0), inHand?.top);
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

interface Bubble {
  width: number;
  height: number;
  inside: string;
}

function bubbleFor(content: DrawingOrText): Bubble {
  if ("name" in content)
    return { width: 160, height: 120, inside: movedSprite(thingSprite(content.name, 82), 0, 41).svg };
  const lines = splitIntoLines(content.words);
  const longest = Math.max(...lines.map((line) => line.length));
  const size = longest < 7 ? 44 : 34;
  const inside = lines.map((line, i) =>
    text(line, 0, (i - (lines.length - 1) / 2) * size * 1.1, size, "#2b3a55"),
  );
  return {
    width: Math.max(130, longest * size * 0.56 + 56),
    height: 72 + lines.length * size * 0.9,
    inside: inside.join(""),
  };
}

function splitIntoLines(words: string): string[] {
  const blanks = [...words.matchAll(/ /g)].map((blank) => blank.index);
  if (words.length < 13 || !blanks.length) return [words];
  const middle = blanks.reduce((best, blank) =>
    Math.abs(blank - words.length / 2) < Math.abs(best - words.length / 2) ? blank : best,
  );
  return [words.slice(0, middle), words.slice(middle + 1)];
}

export function withBubble(
  person: PersonSprite,
  content: DrawingOrText,
  isThought: boolean,
  isAbove: boolean,
  side: 1 | -1,
): PersonSprite {
  const [hx, hy] = person.head;
  const { width, height, inside } = bubbleFor(content);
  const x = isAbove ? hx : hx + side * (width / 2 + 72);
  const y = isAbove ? hy - 78 - height / 2 : hy - 34;
  const shape = isThought
    ? thoughtCloud(x, y, width, height) + thoughtDots(hx, hy, isAbove, side)
    : speechBubble(x, y, width, height, hx, hy, isAbove, side);
  return {
    ...person,
    overlay: `${person.overlay ?? ""}<g fill="#fff" filter="url(#soft)">${shape}</g>${move(x, y, inside)}`,
    left: Math.max(person.left, width / 2 + 10 - x),
    right: Math.max(person.right, width / 2 + 10 + x),
    top: Math.max(person.top, height / 2 + 16 - y),
  };
}

function speechBubble(
  x: number,
  y: number,
  width: number,
  height: number,
  hx: number,
  hy: number,
  isAbove: boolean,
  side: 1 | -1,
) {
  const tail = isAbove
    ? `M${round(x - 16)} ${round(y + height / 2 - 8)}L${round(hx + side * 6)} ${round(hy - 50)}L${round(x + 20)} ${round(y + height / 2 - 8)}Z`
    : `M${round(x - side * (width / 2 - 10))} ${round(y + 10)}L${round(hx + side * 44)} ${round(hy + 8)}L${round(x - side * (width / 2 - 40))} ${round(y + height / 2 - 8)}Z`;
  return `<rect x="${round(x - width / 2)}" y="${round(y - height / 2)}" width="${round(width)}" height="${round(height)}" rx="${round(height * 0.38)}"/><path d="${tail}"/>`;
}

const thoughtDots = (hx: number, hy: number, isAbove: boolean, side: 1 | -1) =>
  (isAbove
    ? [
        [20, -58, 6],
        [12, -74, 9],
      ]
    : [
        [50, -18, 7],
        [68, -26, 11],
      ]
  )
    .map(([dx, dy, r]) => `<circle cx="${round(hx + side * dx!)}" cy="${round(hy + dy!)}" r="${r}"/>`)
    .join("");

const thoughtCloud = (x: number, y: number, width: number, height: number) =>
  [
    [0, 0.07, 0.52, 0.34],
    [-0.25, -0.12, 0.28, 0.32],
    [0.18, -0.2, 0.32, 0.35],
    [-0.06, 0.2, 0.38, 0.28],
  ]
    .map(
      ([dx, dy, rx, ry]) =>
        `<ellipse cx="${round(x + dx! * width)}" cy="${round(y + dy! * height)}" rx="${round(rx! * width)}" ry="${round(ry! * height)}"/>`,
    )
    .join("");
