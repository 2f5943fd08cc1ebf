// A person as a sprite: the figure with what it sits on, works at and holds.
import type { Content } from "../line.ts";
import type { Sprite } from "../sprite.ts";
import { at } from "../sprite.ts";
import { area, move, n, rect, stroke, text } from "../svg.ts";
import { put } from "../things/drawings.ts";
import { fitted } from "../things/thing.ts";
import { drawPerson, type Point } from "./figure.ts";
import type { Face, Look } from "./look.ts";
import type { Arm, Pose } from "./poses.ts";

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

export interface PersonSprite extends Sprite {
  head: Point;
}

const HELD_SIZE: Record<string, number> = { umbrella: 190, guitar: 150, broom: 150 };

export function personSprite({ look, pose, face, flip, held, near, far }: Acting): PersonSprite {
  const figure = drawPerson(look, { ...pose, near: near ?? pose.near, far: far ?? pose.far }, face);
  if (pose.with === "bed") return inBed(figure.svg, look);
  const side = flip ? -1 : 1;
  const size = held ? (HELD_SIZE[held] ?? 62) : 0;
  const hand: Point = pose.both
    ? [(figure.hand[0] + figure.farHand[0]) / 2, (figure.hand[1] + figure.farHand[1]) / 2]
    : figure.hand;
  const thing =
    held && pose.arms !== "table"
      ? at(fitted(held, size), side * hand[0], hand[1] + (held === "umbrella" ? 30 : size * 0.45))
      : undefined;
  const body = move(0, 0, figure.svg, 1, flip);
  const behind = held === "umbrella";
  const [left, right] = flip ? [figure.right, figure.left] : [figure.left, figure.right];
  const sprite: PersonSprite = {
    svg:
      (pose.with === "chair" ? move(0, 0, chair(look.child ? 0.74 : 1), 1, flip) : "") +
      (behind ? (thing?.svg ?? "") + body : body + (thing?.svg ?? "")),
    left: Math.max(left, thing?.left ?? 0),
    right: Math.max(right, thing?.right ?? 0),
    top: Math.max(figure.top, thing?.top ?? 0),
    head: [side * figure.head[0], figure.head[1]],
  };
  if (pose.arms !== "table") return sprite;
  const pen = stroke(`M${n(figure.hand[0] - 6)} ${n(figure.hand[1] + 12)}l16 -34`, "#1d5fbf", 6);
  const writes = pose.also?.includes("sign");
  return {
    ...sprite,
    svg:
      sprite.svg +
      table() +
      (writes ? put("paper", 4, -118, 94) : put("laptop", 0, -112, 120)) +
      (held ? at(fitted(held, 64), -112, -122).svg : "") +
      move(0, 0, figure.arms + (writes ? pen : ""), 1, flip),
    left: 186,
    right: 186,
  };
}

/** Lies with the head on the pillow at the left. */
function inBed(figure: string, look: Look): PersonSprite {
  const feet = look.child ? 60 : 140;
  return {
    svg:
      rect(-190, -150, 16, 150, "#6d4f94", 6) +
      rect(174, -96, 14, 96, "#6d4f94", 6) +
      rect(-180, -76, 360, 40, "#ffffff", 10) +
      rect(-180, -46, 360, 26, "#7b5ea7", 6) +
      rect(-168, -100, 92, 30, "#ffffff", 14) +
      `<g transform="translate(${feet} -100) rotate(-90)">${figure}</g>` +
      area("M-74 -128Q-20 -146 60 -134Q150 -130 178 -112V-44H-84Q-92 -90 -74 -128Z", "#8ecae6") +
      area("M-74 -128Q-60 -134 -46 -135Q-60 -90 -54 -44H-84Q-92 -90 -74 -128Z", "#ffffff"),
    left: 192,
    right: 190,
    top: 160,
    head: [-128, -110],
  };
}

const chair = (scale: number) =>
  `<g transform="scale(${scale})">${rect(-44, -196, 11, 192, "#8a5a3b", 5)}${rect(-44, -104, 76, 13, "#a9713f", 5)}${rect(20, -98, 10, 94, "#8a5a3b", 4)}</g>`;

const table = () =>
  area("M-150 -146H150L184 -112H-184Z", "#c4895a") +
  rect(-184, -112, 368, 14, "#a9713f", 3) +
  rect(-168, -100, 15, 100, "#8a5a3b") +
  rect(153, -100, 15, 100, "#8a5a3b");

const BUBBLE = { width: 172, height: 132 };

/** What somebody thinks or says, beside the head or above it. */
export function withBubble(
  person: PersonSprite,
  content: Content,
  thinks: boolean,
  above: boolean,
  side: 1 | -1,
): PersonSprite {
  const [hx, hy] = person.head;
  const x = above ? hx : hx + side * 152;
  const y = above ? hy - 138 : hy - 34;
  const shape = thinks
    ? (above
        ? [
            [hx + side * 20, hy - 58, 6],
            [hx + side * 12, hy - 74, 9],
          ]
        : [
            [hx + side * 50, hy - 18, 7],
            [hx + side * 68, hy - 26, 11],
          ]
      )
        .map(([cx, cy, r]) => `<circle cx="${cx}" cy="${cy}" r="${r}"/>`)
        .join("") + puff(x, y)
    : `<rect x="${n(x - 80)}" y="${n(y - 60)}" width="160" height="120" rx="46"/>` +
      (above
        ? `<path d="M${n(x - 16)} ${n(y + 52)}L${n(hx + side * 6)} ${n(hy - 50)}L${n(x + 20)} ${n(y + 52)}Z"/>`
        : `<path d="M${n(x - side * 70)} ${n(y + 14)}L${n(hx + side * 44)} ${n(hy + 10)}L${n(x - side * 44)} ${n(y + 48)}Z"/>`);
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

const puff = (x: number, y: number) =>
  [
    [0, 8, 84, 40],
    [-40, -14, 44, 38],
    [28, -24, 52, 42],
    [-10, 24, 60, 34],
  ]
    .map(([dx, dy, rx, ry]) => `<ellipse cx="${n(x + dx!)}" cy="${n(y + dy!)}" rx="${rx}" ry="${ry}"/>`)
    .join("");
