/*
 * Places a thing in, on or near the hands of a drawn person. HELD_THINGS says for each drawing how
 * large it is and where it is gripped, and heldThingSprite combines this with the grip of the pose
 * to choose a placement. The names are first mapped by drawingNameWhenHeld, whose results are the
 * keys of the table. Sprites are measured from the middle of their bottom edge, y grows downwards,
 * and the floor is at y 0. The functions at the end tell which hands hold the thing and which
 * fists are painted over it.
 */
import { movedSprite, type Sprite } from "../sprite.ts";
import { round, strokedPath } from "../svg.ts";
import { nameWithoutColor } from "../things/drawings.ts";
import { sizeBesidePerson } from "../things/sizes.ts";
import { thingSprite } from "../things/thing-sprite.ts";
import type { DrawnPerson, Point } from "./draw-person.ts";
import type { Look } from "./look.ts";
import type { Pose } from "./poses.ts";

export const isUmbrella = (name: string) => nameWithoutColor(name) === "umbrella";

/**
 * How a thing is held to the mouth. The bite is the point that touches the lips, in shares of
 * width and height from the upper left corner, and it may lie outside the drawing, as for the
 * microphone. Unlike a handle, it is measured after flipping. The size is an upper limit, and tip
 * is a turn in degrees around the bite.
 */
interface Mouth {
  bite: Point;
  size?: number;
  tip?: number;
  flip?: true;
}

interface HeldThing {
  /**
   * The length of the longer side in an adult's hand, 64 by default. Small things are larger than in reality,
   * so that they are recognized.
   */
  size?: number;
  /** Where the hand grips the drawing: shares of its width and height, from the upper left corner. */
  handle?: Point;
  /**
   * Mirrors the drawing in the hand. The handle is still measured on the drawing before flipping.
   */
  flip?: true;
  /**
   * Degrees, clockwise if positive. A thing with a handle turns around the hand, another one
   * around its own middle.
   */
  turn?: number;
  mouth?: Mouth;
  /** How far the stick of a broom or rake is from the middle of its drawing. */
  stickOffset?: number;
  /**
   * The thing hangs just 12 below the hands, instead of a share of its size.
   */
  liesOnArms?: true;
  /**
   * The thing stands on the palm, with its lower edge 7 above the middle of the hand.
   */
  onOpenHand?: true;
  /** For guitars and the like: the hands are on the strings, not at the sides. */
  hasStrings?: true;
}

/**
 * Names are separated by exactly one space, and they all share the same object, so an entry must
 * not be changed in place.
 */
const sameForAll = (names: string, how: HeldThing) =>
  Object.fromEntries(names.split(" ").map((name) => [name, how]));

/**
 * The keys are names without their color, so look things up with nameWithoutColor. A thing may be
 * absent despite the type; the functions below then use their defaults.
 */
export const HELD_THINGS: Record<string, HeldThing> = {
  luggage: { size: 104, handle: [0.5, 0.03] },
  ...sameForAll("backpack briefcase handbag basket", { size: 88, handle: [0.5, 0.04] }),
  "shopping-bags": { size: 96, handle: [0.31, 0.03] },
  bucket: { size: 84, handle: [0.5, 0.03] },
  "money-bag": { size: 70, handle: [0.5, 0.16] },
  "closed-umbrella": { size: 110, handle: [0.1, 0.08], turn: 38 },
  "hanging-towel": { size: 84, handle: [0.5, 0.05] },
  "swaddled-baby": { size: 96, liesOnArms: true },
  headphone: { handle: [0.5, 0.06] },
  balloon: { size: 96, handle: [0.04, 0.97] },
  bell: { handle: [0.5, 0.04] },

  ...sameForAll("hammer gavel axe pick spoon net-with-handle lollipop cooking", {
    size: 72,
    handle: [0.86, 0.87],
    flip: true,
  }),
  ...sameForAll("wrench screwdriver", { size: 72, handle: [0.76, 0.77], flip: true }),
  "magnifying-glass-tilted-left": { handle: [0.86, 0.87], flip: true },
  "carpentry-saw": { size: 84, handle: [0.84, 0.82], flip: true, turn: 38 },
  "kitchen-knife": { size: 72, handle: [0.16, 0.14], turn: -66 },
  dagger: { size: 84, handle: [0.8, 0.19], flip: true, turn: -84 },
  scissors: { handle: [0.5, 0.24], turn: -104 },
  plunger: { size: 96, handle: [0.86, 0.14], flip: true, turn: 12 },
  paintbrush: { handle: [0.78, 0.2], turn: 180 },
  pliers: { size: 72, handle: [0.26, 0.74] },
  drill: { handle: [0.48, 0.72] },
  hairdryer: { handle: [0.82, 0.82], flip: true },
  pan: { size: 84, handle: [0.9, 0.34], flip: true },
  pot: { size: 72, handle: [0.05, 0.55] },
  flashlight: { handle: [0.8, 0.8], flip: true },
  "watering-can": { size: 76, handle: [0.95, 0.42], flip: true },
  megaphone: { size: 72, handle: [0.74, 0.84] },
  "artist-palette": { size: 72, handle: [0.79, 0.42], flip: true },
  ...sameForAll("tennis badminton lacrosse ping-pong magic-wand", { size: 84, handle: [0.16, 0.86] }),
  bouquet: { size: 84, handle: [0.86, 0.88], flip: true },
  guitar: { size: 150, handle: [0.84, 0.16], flip: true, turn: 40, hasStrings: true },
  banjo: { size: 130, handle: [0.84, 0.16], flip: true, turn: 40, hasStrings: true },
  violin: { handle: [0.68, 0.32], flip: true, turn: 40, hasStrings: true },
  umbrella: { size: 190 },
  broom: { size: 190, turn: -34, stickOffset: 8 },
  shovel: { size: 176, stickOffset: 0 },
  rake: { size: 190, stickOffset: 0 },
  "protest-sign": { size: 150 },
  "phone-from-behind": { size: 46 },
  ...sameForAll("tray plate birthday-cake soup bowl spaghetti pot-of-food snack", { onOpenHand: true }),
  ...sameForAll("cat dog rabbit rooster chicken frog parrot", { onOpenHand: true }),

  microphone: { size: 46, handle: [0.18, 0.8], mouth: { bite: [-0.12, -0.16], flip: true } },
  razor: { size: 42, handle: [0.14, 0.86], mouth: { bite: [-0.1, 0.2], size: 42, flip: true } },
  toothbrush: { size: 60, handle: [0.86, 0.87], flip: true, mouth: { bite: [0.2, 0.2] } },
  cigarette: { size: 30, mouth: { bite: [0, 0.8], size: 30, flip: true } },
  "filling-balloon": { size: 84, mouth: { bite: [0, 0.5], size: 84 } },
  fork: { size: 46, mouth: { bite: [0.5, 0.1], tip: -58 } },
  ...sameForAll("glass full-glass water glass-of-milk", { mouth: { bite: [0.16, 0.02], tip: -42 } }),
  "mug-of-coffee": { size: 50, mouth: { bite: [0.3, 0.02], size: 50, tip: -30 } },
  trumpet: { size: 84, mouth: { bite: [0.06, 0.86], size: 84, tip: 38 } },
  "red-wine": { mouth: { bite: [0.2, 0.04], tip: -42 } },
  "wine-glass": { mouth: { bite: [0.2, 0.04], tip: -42 } },
  ...sameForAll("water-bottle bottle", { mouth: { bite: [0.5, 0], tip: -62 } }),
};

/**
 * Returns the name of the drawing for a thing in a hand. A held cup is seen from the side, a phone from behind.
 * Most things keep their drawing.
 */
export function drawingNameWhenHeld(name: string, grip: Pose["grip"]): string {
  if (name === "hot-beverage") return "mug-of-coffee";
  if (name === "cut-of-meat" && grip === "mouth") return "steak";
  if (name === "birthday-cake" && grip === "mouth") return "shortcake";
  if (name === "balloon" && grip === "mouth") return "filling-balloon";
  if (name === "mobile-phone" && grip === "both") return "phone-from-behind";
  // A baby carried behind keeps its usual drawing; in every other grip it is swaddled and lies on
  // the arms.
  if (name === "baby" && grip !== "behind") return "swaddled-baby";
  if (name === "towel") return "hanging-towel";
  return name;
}

/**
 * An adult at scale 1 holds a hammer of 72, and a child one of 60.48.
 */
export const sizeInHand = (name: string, scale: number, { child }: Look) =>
  (HELD_THINGS[nameWithoutColor(name)]?.size ?? 64) * scale * (child ? 0.84 : 1);

/**
 * Moves the two hands to the sides of the thing and keeps their heights. An empty result means
 * that the pose stays as it is: when a hand is missing or given as an array, or when the hands
 * belong on strings.
 */
export function handsAround(name: string, size: number, { near, far }: Pose): Pick<Pose, "near" | "far"> {
  if (
    !near ||
    !far ||
    Array.isArray(near) ||
    Array.isArray(far) ||
    HELD_THINGS[nameWithoutColor(name)]?.hasStrings
  )
    return {};
  // The factor 1.1 must match the one for the grip "both" in heldThingSprite, or the hands miss
  // the edges. Each hand goes 3 inside the edge, but 9 to 44 from the middle: with hands at 30 and
  // -10 and an edge at 35, they move to 42 and -22.
  const half = Math.max(9, Math.min(44, thingSprite(name, size * 1.1).right - 3));
  const middle = (near.x + far.x) / 2;
  return { near: { ...near, x: middle + half }, far: { ...far, x: middle - half } };
}

/**
 * Turns a sprite around its middle and puts the result back on its bottom edge, with the size of
 * the new bounding box. A thing 40 wide and 100 high that is turned by 90 degrees becomes 100 wide
 * and 40 high.
 */
function rotated(thing: Sprite, degrees = 0): Sprite {
  if (!degrees) return thing;
  const angle = (degrees * Math.PI) / 180;
  const [cos, sin] = [Math.abs(Math.cos(angle)), Math.abs(Math.sin(angle))];
  const width = thing.left + thing.right;
  const [wide, high] = [width * cos + thing.top * sin, width * sin + thing.top * cos];
  return {
    svg: `<g transform="translate(0 ${round(-high / 2)}) rotate(${degrees}) translate(0 ${round(thing.top / 2)})">${thing.svg}</g>`,
    left: wide / 2,
    right: wide / 2,
    top: high,
  };
}

export function heldThingSprite(name: string, size: number, person: DrawnPerson, pose: Pose): Sprite {
  const how = HELD_THINGS[nameWithoutColor(name)] ?? {};
  const [x, y] = person.hand;
  const [fx, fy] = person.farHand;
  if (pose.grip === "sweep" && how.stickOffset !== undefined) {
    // Tilt the tool, so that it reaches from the hands to the floor. A broom is tilted in its drawing already.
    const tool = rotated(thingSprite(name, size, true), how.turn ? 0 : -38);
    // The stick runs from the upper left to the lower right corner of its box, so the box shifts
    // until this diagonal meets the hand. With left 60, top 160 and the hand at y -120, the middle
    // goes 30 to the right of the hand.
    return movedSprite(tool, x + tool.left * (1 - 2 * (1 + y / tool.top)));
  }
  // A thing with a handle is passed on unturned, because heldByHandle turns it around the grip.
  // The other way needs the turned size first, to decide where the fist goes.
  const inHand = (hand: Point) =>
    how.handle
      ? heldByHandle(thingSprite(name, size, how.flip), how, hand)
      : heldInFist(rotated(thingSprite(name, size), how.turn), name, how, hand);
  switch (pose.grip) {
    case "both":
    case "sweep":
      // The thing is centered between the hands, with its lower edge below them by 0.4 of its
      // size: 32 for a size of 80.
      return movedSprite(
        thingSprite(name, size * 1.1),
        (x + fx) / 2,
        (y + fy) / 2 + (how.liesOnArms ? 12 : size * (how.hasStrings ? 0.5 : 0.4)),
      );
    case "above":
      return movedSprite(thingSprite(name, 110), (x + fx) / 2, person.head[1] - 42);
    case "ground": {
      const thing = thingSprite(name, Math.min(300, sizeBesidePerson(name)), true);
      if (pose.object === "rope") return movedSprite(thing, x + thing.left + 90);
      // Enlarge a thing on the ground if it is too low for the hands.
      const large = Math.max(1, (-y * 1.06) / thing.top);
      // The left edge ends up 6 behind the hand at any enlargement. A hand at y -100 and a thing
      // 53 high give a factor of 2, so its top is 6 above the hand.
      return movedSprite(thing, x + thing.left * large - 6, 0, large);
    }
    case "behind":
      // A suitcase stands on the floor at a fixed size, whatever size was passed in. Other things
      // hang from the far hand.
      return name.startsWith("luggage")
        ? pulledSuitcase(thingSprite(name, 104), person.farHand)
        : inHand(person.farHand);
    case "low":
      return movedSprite(thingSprite(name, Math.max(96, size)), x + 6, y + 92);
    case "mouth":
      // Without a size of its own for the mouth, a thing shrinks to 46 at most, so that it does
      // not hide the face. The toothbrush goes from 60 to 46 this way.
      return atMouth(
        thingSprite(name, Math.min(size, how.mouth?.size ?? 46), how.mouth?.flip),
        how.mouth,
        person.mouth,
      );
    case "foot":
      return movedSprite(thingSprite(name, 46), person.right + 34, -6);
    case "air":
      return movedSprite(thingSprite(name, 50), x + 46, y - 6);
    default:
      return inHand(person.hand);
  }
}

/**
 * Places a thing so that its handle lies on the hand, at any turn. The handle must be set, which
 * inHand checks.
 */
function heldByHandle(thing: Sprite, { handle, flip, turn = 0 }: HeldThing, [x, y]: Point): Sprite {
  const [across, down] = handle!;
  const width = thing.left + thing.right;
  // The grip, relative to the origin of the sprite. For a flipped hammer 72 wide and high, the
  // handle [0.86, 0.87] gives -25.92 and -9.36.
  const [hx, hy] = [width * ((flip ? 1 - across : across) - 0.5), thing.top * (down - 1)];
  const angle = (turn * Math.PI) / 180;
  // The four corners are turned around the hand like the drawing, to get its extent after the
  // turn.
  const corners = [-thing.left, thing.right].flatMap((cx) =>
    [0, -thing.top].map((cy): Point => {
      const [dx, dy] = [cx - hx, cy - hy];
      return [
        x + dx * Math.cos(angle) - dy * Math.sin(angle),
        y + dx * Math.sin(angle) + dy * Math.cos(angle),
      ];
    }),
  );
  // The transforms apply from right to left: the grip moves to 0, 0, the thing turns there, and
  // then it goes to the hand. The extents count from x 0 and the floor, not from the hand, so left
  // is negative for a thing that lies wholly to the right.
  return {
    svg: `<g transform="translate(${round(x)} ${round(y)}) rotate(${turn}) translate(${round(-hx)} ${round(-hy)})">${thing.svg}</g>`,
    left: Math.max(...corners.map(([cx]) => -cx)),
    right: Math.max(...corners.map(([cx]) => cx)),
    top: Math.max(...corners.map(([, cy]) => -cy)),
  };
}

function pulledSuitcase(thing: Sprite, [x, y]: Point): Sprite {
  const behind = movedSprite(thing, x - 34);
  const pole = strokedPath(`M${round(x)} ${round(y)}L${round(x - 34)} ${round(8 - thing.top)}`, "#5b6b80", 6);
  // The pole comes first, so that the suitcase covers its lower end, which reaches 8 below the
  // upper edge.
  return { ...behind, svg: pole + behind.svg };
}

/**
 * The default bite, near the upper left corner, serves things without an entry for the mouth.
 */
function atMouth(thing: Sprite, { bite, tip }: Mouth = { bite: [0.08, 0.1] }, [x, y]: Point): Sprite {
  const width = thing.left + thing.right;
  const [dx, dy] = [width * (0.5 - bite[0]), thing.top * (1 - bite[1])];
  // The turn is around the bite, so the bite stays on the lips however far the thing is tipped.
  const svg = tip ? `<g transform="rotate(${tip} ${round(-dx)} ${round(-dy)})">${thing.svg}</g>` : thing.svg;
  return movedSprite({ ...thing, svg }, x + dx, y + dy);
}

function heldInFist(
  thing: Sprite,
  name: string,
  { stickOffset, onOpenHand }: HeldThing,
  [x, y]: Point,
): Sprite {
  if (isUmbrella(name)) return movedSprite(thing, x - 2, y + 30);
  // Without a third argument the tool stays on the floor, and only the stick is brought to the
  // hand.
  if (stickOffset !== undefined) return movedSprite(thing, x - stickOffset);
  if (onOpenHand) return movedSprite(thing, x + 6, y - 7);
  if (name.endsWith("-flag")) return movedSprite(thing, x + thing.left - 6, y + 10);
  // Grip a narrow thing near its lower end, and a wide one at its edge.
  return thing.left * 2 < thing.top * 0.72
    ? movedSprite(thing, x + 1, y + thing.top * 0.3)
    : movedSprite(thing, x + Math.max(2, thing.left - 12), y + thing.top * 0.55);
}

export const fistsOverHeldThing = ({ nearFist, farFist }: DrawnPerson, { grip }: Pose): string =>
  GRIPS_WITHOUT_FIST.includes(grip) ? "" : nearFist + (grip === "both" || grip === "sweep" ? farFist : "");

/**
 * "behind" must be tested first: it is also in GRIPS_WITHOUT_FIST, which would give no hands,
 * though the far one holds the thing.
 */
export const handsThatHold = ({ grip }: Pose): Pose["holds"] =>
  grip === "behind"
    ? ["far"]
    : grip === "both" || grip === "sweep"
      ? ["near", "far"]
      : GRIPS_WITHOUT_FIST.includes(grip)
        ? []
        : ["near"];

/**
 * Grips for which no fist is painted over the thing. The functions above read this list only when
 * called, so it may stand below them, but they must not run while the module loads.
 */
const GRIPS_WITHOUT_FIST: Pose["grip"][] = ["above", "ground", "behind", "foot", "air", "mount"];
