// A person as a sprite: the figure with what it sits on, works at, holds, thinks and says.
import type { Content } from "../line.ts";
import { at, type Sprite } from "../sprite.ts";
import { move, n, stroke, text } from "../svg.ts";
import { sizeBesidePerson } from "../things/sizes.ts";
import { fitted } from "../things/thing.ts";
import { drawPerson, type Figure, type Point } from "./figure.ts";
import type { Face, Look } from "./look.ts";
import type { Arm, Pose } from "./poses.ts";
import { PROPS } from "./props.ts";

export interface Acting {
  look: Look;
  pose: Pose;
  face?: Face;
  /** Turned to the left. */
  flip: boolean;
  /** The name of a drawing. */
  held?: string;
  /** Arms that reach for somebody instead of what the pose says. */
  near?: Arm;
  far?: Arm;
}

/**
 * A sprite that also knows where its head is, so that signs and bubbles can be placed after the
 * person is drawn.
 */
export interface PersonSprite extends Sprite {
  head: Point;
}

/**
 * The figure is drawn first, because its hands decide where a held thing goes. Everything is then
 * worked out unflipped; mirroring comes last and swaps left and right and the head's side as well.
 */
export function personSprite({ look, pose, face, flip, held, near, far }: Acting): PersonSprite {
  const figure = drawPerson(look, { ...pose, near: near ?? pose.near, far: far ?? pose.far }, face);
  const prop = pose.with ? PROPS[pose.with](look) : {};
  const mount = pose.grip === "mount" && held ? (MOUNTS[held] ?? { size: 300, seat: 150 }) : undefined;
  // A mount stays on the ground and the rider is lifted to its saddle: for a horse y is 104 - 190
  // = -86, and up is negative.
  const [x, y] = [prop.x ?? 0, mount ? SEAT_HEIGHT - mount.seat : (prop.y ?? 0)];
  const lying = pose.with === "bed";
  const thing = held && !mount ? heldThing(held, figure, pose) : undefined;
  const inHand = mount ? at(fitted(held!, mount.size, true), 10) : thing && at(thing, x, y);
  const body = `<g transform="translate(${x} ${y})${lying ? " rotate(-90)" : ""}">${figure.svg}</g>`;
  const arms = figure.arms ? move(x, y, figure.arms + (pose.with === "table" ? pen(figure) : "")) : "";
  // Later parts of the SVG cover earlier ones, so these things must be written before the body.
  const behindBody = held === "umbrella" || pose.grip === "mount" || pose.grip === "behind";
  const svg = [
    prop.behind,
    behindBody ? inHand?.svg : "",
    body,
    prop.front,
    arms,
    behindBody ? "" : inHand?.svg,
  ].join("");
  // A quarter turn to the left makes height into distance: a head 150 above the feet ends up 150
  // to the left of x.
  const head: Point = lying ? [x + figure.head[1], y - 20] : [x + figure.head[0], y + figure.head[1]];
  const extent = (own: number, ...others: (number | undefined)[]) =>
    Math.max(own, ...others.map((other) => other ?? 0));
  // Measures of a standing figure are no use once it is turned, so the bed must bring its own
  // left, right and top.
  const left = lying ? prop.left! : extent(figure.left - x, prop.left, inHand?.left);
  const right = lying ? prop.right! : extent(figure.right + x, prop.right, inHand?.right);
  const top = lying ? prop.top! : extent(figure.top - y, prop.top, inHand?.top);
  return {
    svg: flip ? `<g transform="scale(-1 1)">${svg}</g>` : svg,
    left: flip ? right : left,
    right: flip ? left : right,
    top,
    head: [flip ? -head[0] : head[0], head[1]],
  };
}

const pen = ({ hand: [x, y] }: Figure) => stroke(`M${n(x - 6)} ${n(y + 12)}l16 -34`, "#1d5fbf", 6);

/** What one rides: its length and how high its saddle is. */
const MOUNTS: Record<string, { size: number; seat: number }> = {
  bicycle: { size: 290, seat: 165 },
  motorcycle: { size: 290, seat: 130 },
  "motor-scooter": { size: 250, seat: 130 },
  horse: { size: 330, seat: 190 },
  donkey: { size: 270, seat: 150 },
  elephant: { size: 420, seat: 300 },
};
/**
 * How high the figure itself sits; only the difference to the saddle moves it.
 */
const SEAT_HEIGHT = 104;

/** Things in a hand are larger than life, so that they are recognised. */
const HELD_SIZE: Record<string, number> = {
  umbrella: 190,
  guitar: 150,
  broom: 170,
  shovel: 160,
  "fishing-pole": 150,
  cigarette: 34,
  "mobile-phone": 50,
  fork: 40,
  toothbrush: 46,
  bouquet: 80,
};

/**
 * Places the thing in the figure's own coordinates; `personSprite` then shifts it along with the
 * body.
 */
function heldThing(name: string, figure: Figure, pose: Pose): Sprite {
  const size = HELD_SIZE[name] ?? 64;
  const [x, y] = figure.hand;
  const [fx, fy] = figure.farHand;
  switch (pose.grip) {
    case "both":
      return at(fitted(name, size * 1.1), (x + fx) / 2, (y + fy) / 2 + size * 0.5);
    case "above":
      return at(fitted(name, 110), (x + fx) / 2, figure.head[1] - 42);
    case "ground": {
      // Moving it by its own left half puts its edge 6 before the hand, however wide it is.
      const thing = fitted(name, Math.min(300, sizeBesidePerson(name)), true);
      return at(thing, x + thing.left - 6);
    }
    case "behind": {
      const thing = fitted(name, 96);
      return at(thing, fx - 18);
    }
    case "mouth":
      return at(fitted(name, Math.min(size, 48)), x + 12, y + 18);
    case "foot":
      return at(fitted(name, 46), figure.right + 34, -6);
    case "air":
      return at(fitted(name, 50), x + 46, y - 6);
    // The hand grips a little below the middle: at size 64 the base hangs 28.8 lower. An umbrella
    // is held near its end.
    default:
      return at(
        fitted(name, size),
        x + (name === "umbrella" ? -2 : 4),
        y + (name === "umbrella" ? 30 : size * 0.45),
      );
  }
}

/**
 * Room kept free around the centre of a bubble. It has to cover the cloud too, whose top reaches
 * 66 up, exactly half of 132.
 */
const BUBBLE = { width: 172, height: 132 };

/** A small sign above the head, without a bubble: an idea, a question. */
export function withSign(person: PersonSprite, name: string): PersonSprite {
  const [hx, hy] = person.head;
  const sign = at(fitted(name, 52), hx, hy - 66);
  // Adds to what is already over the person, so a sign and a bubble can go together.
  return { ...person, over: `${person.over ?? ""}${sign.svg}`, top: Math.max(person.top, sign.top) };
}

/** What somebody thinks or says, beside the head or above it. */
export function withBubble(
  person: PersonSprite,
  content: Content,
  thinks: boolean,
  above: boolean,
  side: 1 | -1,
): PersonSprite {
  // The head is already mirrored here, so side means left or right in the finished sprite.
  const [hx, hy] = person.head;
  const x = above ? hx : hx + side * 152;
  const y = above ? hy - 138 : hy - 34;
  const dots = above
    ? [
        [hx + side * 20, hy - 58, 6],
        [hx + side * 12, hy - 74, 9],
      ]
    : [
        [hx + side * 50, hy - 18, 7],
        [hx + side * 68, hy - 26, 11],
      ];
  const shape = thinks
    ? dots.map(([cx, cy, r]) => `<circle cx="${n(cx!)}" cy="${n(cy!)}" r="${r}"/>`).join("") + puff(x, y)
    : `<rect x="${n(x - 80)}" y="${n(y - 60)}" width="160" height="120" rx="46"/>` +
      (above
        ? `<path d="M${n(x - 16)} ${n(y + 52)}L${n(hx + side * 6)} ${n(hy - 50)}L${n(x + 20)} ${n(y + 52)}Z"/>`
        : `<path d="M${n(x - side * 70)} ${n(y + 14)}L${n(hx + side * 44)} ${n(hy + 10)}L${n(x - side * 44)} ${n(y + 48)}Z"/>`);
  // Up to five characters keep size 46; "¿Qué tal?" with nine shrinks to about 25.6. This goes
  // into `over`, outside the mirrored group, so words stay readable on a flipped person.
  const inside =
    "words" in content
      ? text(content.words, x, y, Math.min(46, 230 / content.words.length), "#2b3a55")
      : at(fitted(content.name, 82), x, y + 41).svg;
  return {
    ...person,
    over: `${person.over ?? ""}<g fill="#fff" filter="url(#soft)">${shape}</g>${inside}`,
    left: Math.max(person.left, BUBBLE.width / 2 - x),
    right: Math.max(person.right, BUBBLE.width / 2 + x),
    top: Math.max(person.top, BUBBLE.height / 2 + 8 - y),
  };
}

/**
 * Four overlapping ellipses make the cloud; wider ones would outgrow BUBBLE.
 */
const puff = (x: number, y: number) =>
  [
    [0, 8, 84, 40],
    [-40, -14, 44, 38],
    [28, -24, 52, 42],
    [-10, 24, 60, 34],
  ]
    .map(([dx, dy, rx, ry]) => `<ellipse cx="${n(x + dx!)}" cy="${n(y + dy!)}" rx="${rx}" ry="${ry}"/>`)
    .join("");
