import { layeredSprites, movedSprite, type Sprite, spriteRow } from "./sprite.ts";
import { circle, strokedPath } from "./svg.ts";

/**
 * For "cat on chair": how high the cat is drawn, as a share of the chair's height. On things that aren't listed, it
 * is at the top.
 */
const SURFACE_HEIGHTS: Record<string, number> = {
  chair: 0.52,
  seat: 0.52,
  bench: 0.45,
  bed: 0.5,
  "double-bed": 0.5,
  "high-bed": 0.7,
  sofa: 0.45,
  armchair: 0.45,
  "couch-and-lamp": 0.45,
  wall: 0.42,
  desk: 0.72,
  sink: 0.62,
  carpet: 0.3,
  floor: 0.3,
  paper: 0.3,
  "cutting-board": 0.8,
};

/**
 * For "fish in glass": how high the fish is drawn, as a share of the glass's height. Boxes aren't listed, because they
 * hide the lower part of what is in them.
 */
const CONTENT_HEIGHTS: Record<string, number> = {
  water: 0.1,
  glass: 0.08,
  "full-glass": 0.1,
  bottle: 0.1,
  "water-bottle": 0.1,
  jug: 0.1,
  pond: 0.3,
  "swimming-pool": 0.35,
  drawer: 0.42,
  "open-fridge": 0.35,
  fridge: 0.3,
  shelf: 0.2,
  bookshelf: 0.27,
  "open-wardrobe": 0.04,
  "open-elevator": 0.03,
  "opened-house": 0.05,
  garage: 0.02,
  house: 0.02,
  "house-with-garden": 0.05,
  "open-door": 0.02,
  tree: 0.5,
  "deciduous-tree": 0.55,
  "evergreen-tree": 0.4,
  framed: 0.3,
  "framed-picture": 0.25,
  mirror: 0.3,
  television: 0.3,
  window: 0.2,
  curtain: 0.3,
  bed: 0.4,
  "double-bed": 0.35,
  newspaper: 0.2,
  "open-book": 0.2,
};

/** How high the blanket of somebody in bed is. Their sprite may be higher, with a "zzz" above the head. */
const BLANKET_HEIGHT = 109;

/** The shelf of a fridge is beside the middle of its drawing, and low. Both as a share of the drawing. */
const SHELF_IN_FRIDGE = { x: 0.18, size: 0.3 };

/** For "cat under bed": how much room is below the bed, as a share of its height. Most things have more. */
const ROOM_BELOW: Record<string, number> = { "high-bed": 0.48, "double-bed": 0.3 };

/** What shows people smaller than they are. */
const PICTURES = "framed framed-picture mirror television newspaper open-book".split(" ");

const isLarge = (sprite: Sprite) => sprite.top > 300;

/** Joins "cat on chair" to one sprite. Things and animals shrink to fit, but people keep their size. */
export function spritesJoinedByPreposition(
  main: Sprite,
  preposition: string,
  others: Sprite[],
  nameOfOther: string,
  isPerson: boolean,
): Sprite {
  const [other, second] = others as [Sprite, Sprite | undefined];
  const width = other.left + other.right;
  const shrunkTo = (size: number) =>
    isPerson && !PICTURES.includes(nameOfOther)
      ? main
      : movedSprite(main, 0, 0, Math.min(1, size / Math.max(main.left + main.right, main.top)));
  switch (preposition) {
    case "on": {
      // Under a cat, a book grows, so that the cat needn't become as small as a mouse.
      const growth = isPerson ? 1 : Math.min(1.6, Math.max(1, Math.sqrt((main.left + main.right) / width)));
      const height =
        nameOfOther === "person-in-bed"
          ? BLANKET_HEIGHT
          : other.top * growth * (SURFACE_HEIGHTS[nameOfOther] ?? 0.96);
      // On something flat, such as a book, an animal may be wider than what it sits on.
      const room = width * growth * (other.top < width / 2 ? 1.3 : 0.8);
      return layeredSprites([movedSprite(other, 0, 0, growth), movedSprite(shrunkTo(room), 0, -height)]);
    }
    case "in": {
      if (nameOfOther === "automobile" || nameOfOther === "taxi")
        return layeredSprites([
          other,
          movedSprite(shrunkTo(other.top * 0.24), width * 0.16, -other.top * 0.6),
        ]);
      const contentHeight =
        CONTENT_HEIGHTS[nameOfOther] ??
        (nameOfOther.startsWith("place:") ? 0.14 : isLarge(other) ? 0.02 : undefined);
      if (isPerson && nameOfOther.endsWith("tree"))
        return layeredSprites([other, movedSprite(main, 0, -other.top * 0.4), leavesInFront(other)]);
      const { x, size } = nameOfOther === "open-fridge" ? SHELF_IN_FRIDGE : { x: 0, size: 0.5 };
      if (contentHeight !== undefined)
        return layeredSprites([
          other,
          movedSprite(shrunkTo(Math.min(width, other.top) * size), x * width, -other.top * contentHeight),
        ]);
      // People stand on the floor of a box, and look out. A sleeping cat, with its "zzz", must lie higher to be visible.
      const height = isPerson ? 0.1 : main.overlay ? 0.74 : 0.42;
      return layeredSprites([movedSprite(shrunkTo(width * 0.72), 0, -other.top * height), other]);
    }
    case "under": {
      const room = other.top * (ROOM_BELOW[nameOfOther] ?? 0.84);
      return isPerson
        ? layeredSprites([movedSprite(other, 0, 0, Math.max(1, main.top / room)), main])
        : layeredSprites([
            other,
            movedSprite(shrunkTo(Math.min(width * (isLarge(other) ? 0.8 : 0.5), room * 0.74)), 0, 4),
          ]);
    }
    case "over":
      return layeredSprites([other, movedSprite(main, 0, -other.top - 30)]);
    case "behind":
      // Whoever is tall enough looks over the top.
      if (isPerson && main.top > other.top * 1.4)
        return layeredSprites([movedSprite(main, width * 0.1, -14), other]);
      // In "cat behind box", half of the cat stays visible beside the box, and more if the cat is small.
      return layeredSprites([
        movedSprite(main, main.top < other.top * 0.6 ? width / 2 + main.right * 0.2 : width * 0.42, -14),
        other,
      ]);
    case "front":
      return layeredSprites([movedSprite(other, 0, -26), movedSprite(main, -width * 0.2, 6)]);
    case "between":
      return spriteRow([other, main, second ?? other], 18);
    case "far":
      return spriteRow([main, other], 260);
    case "to":
      return spriteRow([main, arrow(), other], 16);
    case "from":
      return spriteRow([other, arrow(), main], 16);
    default:
      return spriteRow([main, other], 16);
  }
}

/** Covers the legs of somebody who sits in a tree. */
const leavesInFront = ({ top, left, right }: Sprite): Sprite => ({
  svg: [-0.3, 0, 0.3]
    .map((x, i) =>
      circle(
        x * (left + right) * 0.66,
        -top * (0.44 - (i % 2) * 0.05),
        top * 0.13,
        i % 2 ? "#4fa75a" : "#459c50",
      ),
    )
    .join(""),
  left: 0,
  right: 0,
  top: 0,
});

const arrow = (): Sprite => ({
  svg: strokedPath("M-46 -110H40M14 -136L42 -110L14 -84", "#ef476f", 16),
  left: 56,
  right: 56,
  top: 140,
});
