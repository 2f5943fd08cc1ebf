// How things lie in hands and at mouths: so that one sees who holds them, and still sees the face.
import { at, type Sprite } from "../sprite.ts";
import { n } from "../svg.ts";
import { sizeBesidePerson } from "../things/sizes.ts";
import { fitted } from "../things/thing.ts";
import type { Figure, Point } from "./figure.ts";
import type { Look } from "./look.ts";
import type { Pose } from "./poses.ts";

/** "umbrella@red" is held like any umbrella. */
export const unpainted = (name: string) => name.split("@")[0]!;

export const isUmbrella = (name: string) => unpainted(name) === "umbrella";

interface Holding {
  /** Things in a hand are larger than life, so that they are recognised. */
  size?: number;
  flip?: true;
  tilt?: number;
  /** How far it is tipped at the mouth, and what of it the mouth touches, from its upper left corner. */
  tip?: number;
  bite?: [x: number, y: number];
  /** Stands on the floor. */
  stands?: true;
  /** Stands on the open hand. */
  served?: true;
  /** The hands lie on its strings and not at its sides. */
  played?: true;
}

const HOLDING: Record<string, Holding> = {
  umbrella: { size: 190 },
  guitar: { size: 150, played: true },
  violin: { played: true },
  broom: { size: 190, tilt: -30, stands: true },
  shovel: { size: 176, stands: true },
  rake: { size: 190, stands: true },
  "protest-sign": { size: 150 },
  bouquet: { size: 80 },
  "phone-from-behind": { size: 46 },
  flashlight: { flip: true },
  "watering-can": { flip: true },
  paintbrush: { tilt: 180 },
  microphone: { size: 46, flip: true, bite: [-0.12, -0.16] },
  toothbrush: { size: 46, bite: [0.2, 0.2] },
  razor: { size: 42, flip: true, bite: [-0.1, 0.2] },
  cigarette: { size: 30, flip: true, bite: [0, 0.8] },
  "filling-balloon": { size: 84, bite: [0, 0.5] },
  fork: { size: 46, tip: -58, bite: [0.5, 0.1] },
  ...Object.fromEntries(
    ["glass", "full-glass", "water", "glass-of-milk"].map((name) => [name, { tip: -42, bite: [0.16, 0.02] }]),
  ),
  ...Object.fromEntries(
    ["tray", "plate", "birthday-cake", "soup", "bowl", "spaghetti", "pot-of-food", "snack"].map((name) => [
      name,
      { served: true },
    ]),
  ),
  "mug-of-coffee": { size: 50, tip: -30, bite: [0.3, 0.02] },
  "wine-glass": { tip: -42, bite: [0.2, 0.04] },
  "water-bottle": { tip: -62, bite: [0.5, 0] },
  bottle: { tip: -62, bite: [0.5, 0] },
};

/** Some things look different in a hand: a whole cake is cut, a cup is seen from the side, a phone from behind. */
export function inUse(name: string, grip: Pose["grip"]): string {
  if (name === "hot-beverage") return "mug-of-coffee";
  if (name === "birthday-cake" && grip === "mouth") return "shortcake";
  if (name === "balloon" && grip === "mouth") return "filling-balloon";
  if (name === "mobile-phone" && grip === "both") return "phone-from-behind";
  return name;
}

export const sizeInHand = (name: string, scale: number, { child }: Look) =>
  (HOLDING[unpainted(name)]?.size ?? 64) * scale * (child ? 0.84 : 1);

/** Both hands take a thing at its sides, however wide it is. */
export function handsAround(name: string, size: number, { near, far }: Pose): Pick<Pose, "near" | "far"> {
  if (!near || !far || Array.isArray(near) || Array.isArray(far) || HOLDING[unpainted(name)]?.played)
    return {};
  const half = Math.max(9, Math.min(44, fitted(name, size * 1.1).right - 3));
  const middle = (near.x + far.x) / 2;
  return { near: { ...near, x: middle + half }, far: { ...far, x: middle - half } };
}

/** Turned around its middle; it stands on the ground as before. */
function turned(thing: Sprite, degrees = 0): Sprite {
  if (!degrees) return thing;
  const angle = (degrees * Math.PI) / 180;
  const [cos, sin] = [Math.abs(Math.cos(angle)), Math.abs(Math.sin(angle))];
  const width = thing.left + thing.right;
  const [wide, high] = [width * cos + thing.top * sin, width * sin + thing.top * cos];
  return {
    svg: `<g transform="translate(0 ${n(-high / 2)}) rotate(${degrees}) translate(0 ${n(thing.top / 2)})">${thing.svg}</g>`,
    left: wide / 2,
    right: wide / 2,
    top: high,
  };
}

/** The thing where the figure holds it. */
export function heldThing(name: string, size: number, figure: Figure, pose: Pose): Sprite {
  const how = HOLDING[unpainted(name)] ?? {};
  const [x, y] = figure.hand;
  const [fx, fy] = figure.farHand;
  if (pose.grip === "sweep" && how.stands) {
    // From the hands down to the floor ahead; a broom is drawn aslant
    const tool = turned(fitted(name, size, true), how.tilt ? 0 : -38);
    return at(tool, x + tool.left * (1 - 2 * (1 + y / tool.top)));
  }
  switch (pose.grip) {
    case "both":
    case "sweep":
      return at(fitted(name, size * 1.1), (x + fx) / 2, (y + fy) / 2 + size * (how.played ? 0.5 : 0.4));
    case "above":
      return at(fitted(name, 110), (x + fx) / 2, figure.head[1] - 42);
    case "ground": {
      const thing = fitted(name, Math.min(300, sizeBesidePerson(name)), true);
      if (pose.with === "rope") return at(thing, x + thing.left + 90);
      // Nobody pushes what is lower than the hands
      const large = Math.max(1, (-y * 1.06) / thing.top);
      return at(thing, x + thing.left * large - 6, 0, large);
    }
    case "behind":
      return at(fitted(name, 96), fx - 18);
    case "low":
      return at(fitted(name, Math.max(96, size)), x + 6, y + 92);
    case "mouth":
      return atMouth(fitted(name, Math.min(size, how.size ?? 46), how.flip), how, figure.mouth);
    case "foot":
      return at(fitted(name, 46), figure.right + 34, -6);
    case "air":
      return at(fitted(name, 50), x + 46, y - 6);
    default:
      // What points to the mouth there points away from it here
      return inFist(turned(fitted(name, size, how.flip && !how.bite), how.tilt), name, how, figure.hand);
  }
}

function atMouth(thing: Sprite, { tip, bite = [0.08, 0.1] }: Holding, [x, y]: Point): Sprite {
  const width = thing.left + thing.right;
  const [dx, dy] = [width * (0.5 - bite[0]), thing.top * (1 - bite[1])];
  const svg = tip ? `<g transform="rotate(${tip} ${n(-dx)} ${n(-dy)})">${thing.svg}</g>` : thing.svg;
  return at({ ...thing, svg }, x + dx, y + dy);
}

function inFist(thing: Sprite, name: string, { stands, served }: Holding, [x, y]: Point): Sprite {
  if (isUmbrella(name)) return at(thing, x - 2, y + 30);
  if (stands) return at(thing, x + 4);
  if (served) return at(thing, x + 6, y - 7);
  if (name.endsWith("-flag")) return at(thing, x + thing.left - 6, y + 10);
  // The fist closes around the lower end of what is narrow, and takes what is wide at its edge
  return thing.left * 2 < thing.top * 0.72
    ? at(thing, x + 1, y + thing.top * 0.3)
    : at(thing, x + Math.max(2, thing.left - 12), y + thing.top * 0.55);
}

/** The fists that close over what is held. */
export const fistsOver = ({ nearFist, farFist }: Figure, { grip }: Pose): string =>
  LOOSE.includes(grip) ? "" : nearFist + (grip === "both" || grip === "sweep" ? farFist : "");

/** Nobody's fist is around these. */
const LOOSE: Pose["grip"][] = ["above", "ground", "behind", "foot", "air", "mount"];
