/*
 * Draws the furniture, vehicles and tools that belong to poses, as SVG fragments around a person
 * who stands at the origin and faces right. The ground is at y = 0 and heights are negative. Each
 * builder gets the look of the person and the surroundings, and returns layers that `personSprite`
 * paints before or after the body, an offset for the person and the space that the drawing takes.
 * Shared helpers supply tables, beds, doors and stairs. Where a child's size matters, the builder
 * picks other numbers or scales the drawing.
 */
import { circle, filledPath, move, oval, rect, repeat, shade, strokedPath } from "../svg.ts";
import { chessBoard } from "../things/chess.ts";
import { placedDrawing } from "../things/drawings.ts";
import { TABLES } from "../things/tables.ts";
import { water } from "../water.ts";
import type { Look } from "./look.ts";

/**
 * Members left out count as nothing or 0 in `personSprite`. An object on which people lie, such as
 * "bed", has to set `left`, `right` and `top`, because they are read there without a fallback.
 */
interface PoseObject {
  behindPerson?: string;
  inFrontOfPerson?: string;
  /** Drawn on top of the person's hands, such as the lid of a laptop. */
  inFrontOfHands?: string;
  /**
   * Moves the person, not the object. A negative `personY` lifts them, for example onto a
   * skateboard, and a positive one sinks them, for example into a bathtub.
   */
  personX?: number;
  personY?: number;
  /**
   * Positive distances from the origin, also for `left` and `top`. For people who don't lie, the
   * larger one of object and person counts, so an object only needs them where it sticks out.
   */
  left?: number;
  right?: number;
  top?: number;
}

/** Whether somebody else uses the same furniture, behind the person's back or in front of them. */
export interface Neighbors {
  /**
   * Concerns the left end, since people are drawn facing right. `ahead` concerns the right end.
   */
  behind: boolean;
  ahead: boolean;
}

/**
 * Without `neighbors`, furniture gets both of its ends, as for somebody who sits alone.
 */
interface Surroundings {
  neighbors?: Neighbors;
  held?: string;
}

const WOOD = "#c4895a";
const DARK_WOOD = "#8a5a3b";

/**
 * At a table the legs are drawn here, together with the chair, and the table top then covers the
 * lap. For a child, scaling by .8 and moving up by 22 keeps the lap at the same height: -112 * .8
 * - 22 is about -112. The feet then hang 22 above the ground.
 */
const chairAndLegs = ({ bottom, skin, skirt, shorts, child }: Look): string => {
  const leg = (x: number) =>
    rect(x - 11, -78, 22, 74, skirt || shorts ? skin : bottom, 8) +
    filledPath(`M${x - 13} 0q0 -17 13 -17t13 17z`, "#4a3b3b");
  const chair =
    [-42, 34].map((x) => rect(x, -70, 9, 70, "#744a30", 3)).join("") + rect(-46, -80, 92, 14, "#a9713f", 5);
  const legs = leg(-17) + leg(17) + rect(-33, -112, 66, 46, shade(bottom, 0.94), 14);
  return chair + (child ? `<g transform="translate(0 -22) scale(.8)">${legs}</g>` : legs);
};

/** How far people are apart at a long table or on a sofa. Each of them brings a part of it. */
export const SEAT_DISTANCES = { table: 188, sofa: 150 };
/** The parts overlap by this much, so that no gap is seen between them. */
const SEAM = 4;

/**
 * Draws one person's part of a table. With a neighbor, that end stops at 188 / 2 + 4 = 98, just
 * past the midpoint between both people, and has neither a slant nor a leg. A free end slants from
 * 150 at the back to 184 at the front. `things` are painted last and so stand on the table top.
 */
const table = (look: Look, things: string, { neighbors }: Surroundings): PoseObject => {
  const middle = SEAT_DISTANCES.table / 2 + SEAM;
  const [left, backLeft] = neighbors?.behind ? [-middle, -middle] : [-184, -150];
  const [right, backRight] = neighbors?.ahead ? [middle, middle] : [184, 150];
  return {
    behindPerson: chairAndLegs(look),
    personY: look.child ? -22 : 0,
    inFrontOfPerson:
      filledPath(`M${backLeft} -146H${backRight}L${right} -112H${left}Z`, WOOD) +
      rect(left, -112, right - left, 14, "#a9713f", 3) +
      (neighbors?.behind ? "" : rect(-168, -100, 15, 100, DARK_WOOD)) +
      (neighbors?.ahead ? "" : rect(153, -100, 15, 100, DARK_WOOD)) +
      things,
    left: 186,
    right: 186,
  };
};

/** Six steps up to the right, with a banister. The third one begins at 0. */
const staircase =
  filledPath(`M-174 0${repeat(6, () => "v-32h64")}V0Z`, "#d9a877") +
  repeat(6, (i) => rect(-178 + i * 64, -36 - i * 32, 70, 8, "#b97a48", 2)) +
  repeat(5, (i) => strokedPath(`M${-142 + i * 64} ${-34 - i * 32}v-96`, "#c98f5f", 6)) +
  strokedPath("M-158 -122L178 -290", "#8a5a3b", 10);

/**
 * The high end and the pillow are on the left, because people who lie are turned with their head
 * to the left. The pillow comes after the mattress so that it lies on top.
 */
const bedFrame = () =>
  rect(-190, -150, 16, 150, "#6d4f94", 6) +
  rect(174, -96, 14, 96, "#6d4f94", 6) +
  rect(-180, -76, 360, 40, "#ffffff", 10) +
  rect(-180, -46, 360, 26, "#7b5ea7", 6) +
  rect(-168, -100, 92, 30, "#ffffff", 14);

/**
 * `x` is the middle of the frame, which reaches 66 to both sides. An open door swings out to the
 * right, up to x + 92, so callers have to leave more room on that side than for a closed one.
 */
const door = (x: number, open: boolean) =>
  rect(x - 66, -330, 132, 330, "#8a5a3b", 4) +
  rect(x - 54, -318, 108, 318, open ? "#cdeeff" : "#c98f5f") +
  (open
    ? filledPath(`M${x + 54} -318L${x + 92} -300V14L${x + 54} 0Z`, "#c98f5f") +
      circle(x + 84, -150, 6, "#ffd166")
    : rect(x - 40, -300, 80, 120, "#b97a48", 4) +
      rect(x - 40, -160, 80, 130, "#b97a48", 4) +
      circle(x - 40, -150, 7, "#ffd166"));

/**
 * Scatters the drops without randomness, so the same picture comes out each time. The remainders
 * keep them in a field 96 wide and 260 high: drop 4 lands at 124 % 96 = 28 from the left and 212
 * below the upper edge of -300.
 */
const droplets = (left: number, count: number) =>
  repeat(count, (i) => strokedPath(`M${left + ((i * 31) % 96)} ${-300 + ((i * 53) % 260)}v16`, "#4db8f0", 5));

const chair = ({ child }: Look): PoseObject => ({
  behindPerson: `<g transform="scale(${child ? 0.74 : 1})">${rect(-46, -172, 11, 168, DARK_WOOD, 5)}${rect(-46, -78, 84, 13, "#a9713f", 5)}${rect(24, -72, 10, 68, DARK_WOOD, 4)}</g>`,
});

/** How far the middle of a table in a restaurant is from the guest. */
const DISTANCE_FROM_TABLE = 112;

/**
 * `satisfies` checks each builder but keeps the exact keys, from which `PoseObjectName` is made.
 * Some keys have a meaning in `personSprite`: "bed" and "long-sofa" turn the person, "table" adds
 * a pen, and those in `IN_WATER` mark the sprite as being in water.
 */
export const POSE_OBJECTS = {
  chair,
  // Replaces the chair in restaurants. Two guests who face each other share their table.
  "chair-at-table": (look: Look): PoseObject => ({
    ...chair(look),
    inFrontOfPerson: move(DISTANCE_FROM_TABLE, 0, TABLES.cloth.draw(56)),
    right: DISTANCE_FROM_TABLE + 60,
  }),
  // Replaces the chair in places with a `seatColor`, such as a bus or a plane. `currentColor` is this color.
  seat: (): PoseObject => ({
    behindPerson:
      rect(-66, -200, 84, 160, "currentColor", 20) +
      rect(-54, -210, 60, 34, "#ffffff", 12) +
      rect(-62, -80, 112, 32, "currentColor", 12) +
      rect(-40, -50, 14, 50, "#37404a") +
      rect(18, -50, 14, 50, "#37404a"),
    left: 70,
  }),
  // Like a table, a sofa is put together from one part for each person, and an armrest is only
  // drawn at an end without a neighbor.
  sofa: ({ child }: Look, { neighbors }: Surroundings): PoseObject => {
    const middle = SEAT_DISTANCES.sofa / 2 + SEAM;
    const armrest = (x: number, footX: number) =>
      rect(x, -130, 46, 116, "#3f6fa6", 20) + rect(footX, -16, 14, 16, DARK_WOOD);
    // `left` and `right` are the free ends of this layer. A neighbor replaces them with 79 on that
    // side, so the back of the sofa runs from -140 to 130 for one person and from -79 to 130 with
    // somebody behind.
    const part = (y: number, height: number, left: number, right: number, color: string, corner: number) => {
      const [from, to] = [neighbors?.behind ? -middle : left, neighbors?.ahead ? middle : right];
      return rect(from, y, to - from, height, color, corner);
    };
    return {
      personY: child ? -20 : 0,
      behindPerson:
        part(-184, 140, -140, 130, "#4d7fb8", 28) +
        part(-86, 40, -128, 118, "#6fa0d8", 12) +
        (neighbors?.behind ? "" : armrest(-160, -140)) +
        (neighbors?.ahead ? "" : armrest(104, 116)) +
        part(-50, 36, -150, 140, "#3f6fa6", 8),
      left: 162,
      right: 152,
    };
  },
  // For somebody who sleeps on a sofa.
  "long-sofa": ({ child }: Look): PoseObject => ({
    behindPerson:
      rect(-180, -160, 360, 130, "#4d7fb8", 28) +
      rect(-168, -78, 336, 40, "#6fa0d8", 12) +
      rect(-200, -118, 46, 106, "#3f6fa6", 20) +
      rect(154, -118, 46, 106, "#3f6fa6", 20) +
      rect(-190, -44, 380, 32, "#3f6fa6", 8) +
      [-184, 170].map((x) => rect(x, -14, 14, 14, DARK_WOOD)).join(""),
    personX: child ? 90 : 136,
    personY: child ? -96 : -110,
    left: 204,
    right: 204,
    top: 176,
  }),
  table: (look: Look, around: Surroundings): PoseObject =>
    table(look, placedDrawing("paper", 4, -118, 94), around),
  // The lid is painted after the hands, so that it hides the fingers on the keyboard.
  desk: (look: Look, around: Surroundings): PoseObject => ({
    ...table(look, "", around),
    inFrontOfHands:
      filledPath("M-54 -176H54Q60 -176 60 -170L64 -114H-64L-60 -170Q-60 -176 -54 -176Z", "#c3ccd8") +
      rect(-70, -117, 140, 8, "#8b9bb0", 4) +
      circle(0, -146, 8, "#f4f7fa"),
  }),
  // The order stacks the meal: the plate, then the food on it, then the glass beside it. Children
  // get juice instead of wine.
  dinner: (look: Look, around: Surroundings): PoseObject =>
    table(
      look,
      oval(0, -126, 50, 12, "#dbe5ee") +
        oval(0, -128, 50, 12, "#ffffff") +
        oval(0, -129, 34, 7, "#e8eef4") +
        filledPath("M-30 -130Q-26 -150 0 -152Q26 -150 30 -130Q0 -122 -30 -130Z", "#f2c14e") +
        strokedPath("M-20 -134q8 -10 18 -3t20 -3M-10 -143q10 -5 18 1", "#d99a2b", 3) +
        filledPath("M-14 -146Q0 -160 14 -146Q0 -140 -14 -146Z", "#d62839") +
        placedDrawing(look.child ? "orange-juice" : "red-wine", 74, -118, 62),
      around,
    ),
  // The person is turned around their feet, so `personX` says where the feet lie. Children are
  // shorter and their feet lie further left, which brings both heads onto the pillow between -168
  // and -76: a face at height -250 comes to 140 - 250 = -110, and a child's at -194 to 60 - 194 =
  // -134. The blanket has an outline for each size and starts at about -72, so it leaves the face
  // free.
  bed: ({ child }: Look): PoseObject => ({
    behindPerson: bedFrame(),
    inFrontOfPerson:
      (child
        ? filledPath(
            "M-72 -136Q-30 -142 10 -128Q30 -122 48 -134Q66 -140 74 -106Q130 -98 178 -92V-44H-84Q-92 -96 -72 -136Z",
            "#8ecae6",
          )
        : filledPath(
            "M-72 -146Q-20 -152 60 -134Q108 -126 128 -146Q152 -156 162 -108L178 -96V-44H-84Q-92 -100 -72 -146Z",
            "#8ecae6",
          )) +
      filledPath(
        child
          ? "M-72 -136Q-60 -140 -46 -140Q-60 -90 -54 -44H-84Q-92 -96 -72 -136Z"
          : "M-72 -146Q-60 -149 -46 -149Q-60 -96 -54 -44H-84Q-92 -100 -72 -146Z",
        "#ffffff",
      ),
    personX: child ? 60 : 140,
    personY: -100,
    left: 192,
    right: 190,
    top: 170,
  }),
  "bed-sitting": (): PoseObject => ({
    behindPerson: bedFrame(),
    inFrontOfPerson: filledPath(
      "M-60 -112Q-10 -140 60 -126Q150 -122 178 -104V-44H-70Q-78 -84 -60 -112Z",
      "#8ecae6",
    ),
    personX: -36,
    personY: 20,
    left: 192,
    right: 190,
  }),
  // The sticks have their own coordinates for a child, whose hands are lower. They have to change
  // together with the size of the drum.
  drums: ({ child }: Look): PoseObject => ({
    inFrontOfPerson:
      placedDrawing("drum", 66, 4, child ? 104 : 128) +
      strokedPath(
        child ? "M26 -112L52 -84M56 -108L74 -84" : "M34 -150L60 -112M76 -146L92 -112",
        "#c98f5f",
        5,
      ),
    right: 134,
  }),
  // Whoever holds up something else sells no food.
  counter: (_: Look, { held }: Surroundings): PoseObject => ({
    inFrontOfPerson:
      rect(-120, -130, 250, 16, DARK_WOOD, 4) +
      rect(-112, -114, 234, 114, "#e9a15b", 4) +
      repeat(5, (i) => rect(-112 + i * 48, -114, 22, 114, "#f6c58f")) +
      (held
        ? ""
        : placedDrawing("red-apple", -84, -128, 40) +
          placedDrawing("banana", -44, -128, 42) +
          placedDrawing("bread", 92, -128, 50)),
    left: 122,
    right: 132,
  }),
  stove: (): PoseObject => ({
    inFrontOfPerson:
      rect(44, -112, 120, 112, "#dfe5ec", 6) +
      rect(56, -76, 96, 62, "#37475a", 6) +
      rect(40, -118, 128, 10, "#8b9bb0", 3) +
      placedDrawing("pot", 104, -116, 84) +
      strokedPath("M84 -190q-8 -12 0 -24M108 -194q-8 -12 0 -24", "#c3ccd8", 5),
    right: 172,
  }),
  sink: (): PoseObject => ({
    inFrontOfPerson:
      placedDrawing("sink", 74, 0, 150) +
      circle(58, -116, 9, "#ffffff") +
      circle(74, -122, 7, "#e3f5ff") +
      circle(44, -110, 6, "#ffffff"),
    right: 160,
  }),
  // Replaces the sink in kitchens.
  "kitchen-sink": (): PoseObject => ({
    inFrontOfPerson:
      strokedPath("M112 -112V-168Q112 -184 96 -184Q82 -184 82 -168", "#8b9bb0", 9) +
      strokedPath("M82 -160V-124", "#7fd0fb", 7) +
      rect(30, -106, 150, 106, "#4d9a93", 3) +
      [38, 109].map((x) => rect(x, -86, 63, 76, "#5fb0a8", 4)).join("") +
      rect(24, -116, 162, 13, "#c48a5c", 3) +
      oval(82, -114, 44, 7, "#c9d5e0") +
      [
        [58, -118, 10],
        [76, -123, 8],
        [96, -119, 9],
      ]
        .map(([x, y, r]) => circle(x!, y!, r!, "#ffffff"))
        .join("") +
      placedDrawing("plate", 154, -112, 46),
    right: 190,
  }),
  // The pale band in front covers the body from -206 to -66, or from -152 to -42 for a child. The
  // drops come after it and fall in front of the person.
  shower: ({ child }: Look): PoseObject => ({
    behindPerson:
      rect(-86, -380, 172, 380, "#d4eef7", 10) +
      strokedPath("M70 0V-356H20", "#8b9bb0", 8) +
      filledPath("M-14 -350H40L54 -334H-28Z", "#8b9bb0"),
    inFrontOfPerson:
      rect(-86, child ? -152 : -206, 172, child ? 110 : 140, "#eef9fd", 4) +
      droplets(-44, 16) +
      rect(-90, -14, 180, 14, "#ffffff", 6),
    left: 92,
    right: 92,
    top: 384,
  }),
  // The foam is painted before the tub, so that the tub hides its lower half and it seems to float
  // inside. The person sinks by 26 behind the rim.
  bathtub: (): PoseObject => ({
    behindPerson: strokedPath("M150 -110V-160Q150 -176 130 -176H118", "#8b9bb0", 9),
    inFrontOfPerson:
      [
        [-110, -120, 22],
        [-74, -130, 26],
        [-30, -122, 22],
        [20, -130, 27],
        [70, -124, 24],
        [110, -118, 20],
      ]
        .map(([x, y, r]) => circle(x!, y!, r!, "#ffffff"))
        .join("") +
      filledPath("M-166 -112H166Q160 -22 110 -20H-110Q-160 -22 -166 -112Z", "#ffffff") +
      rect(-174, -120, 348, 16, "#dbe5ee", 8) +
      rect(-110, -22, 22, 22, "#c9d5e0", 6) +
      rect(88, -22, 22, 22, "#c9d5e0", 6),
    personY: 26,
    left: 176,
    right: 176,
  }),
  mirror: (): PoseObject => ({
    inFrontOfPerson: `<ellipse cx="118" cy="-190" rx="44" ry="112" fill="#8a5a3b"/>${oval(118, -190, 35, 102, "#d4eef7")}${strokedPath("M102 -190L132 -250M110 -150L140 -210", "#ffffff", 7)}${strokedPath("M118 -78V-4M88 0H148", DARK_WOOD, 10)}`,
    right: 166,
  }),
  board: (): PoseObject => ({
    behindPerson:
      rect(52, -300, 220, 150, "#a9713f", 6) +
      rect(62, -290, 200, 130, "#2f6b55", 3) +
      strokedPath("M90 -252h90m18 0h36M90 -218h50m16 0h70M90 -184h80", "#f3f7ee", 6),
    right: 276,
  }),
  // Scaling starts from the ground, so a child's bar is also lower: 288 * .74 is about 213. `top`
  // follows the weights, which reach 332, or about 246 for a child.
  barbell: ({ child }: Look): PoseObject => ({
    behindPerson: `<g transform="scale(${child ? 0.74 : 1})">${
      strokedPath("M-130 -288H130", "#5b6b80", 8) +
      [-1, 1]
        .map(
          (side) =>
            rect(side * 112 - 9, -332, 18, 88, "#2d3748", 5) +
            rect(side * 132 - 8, -318, 16, 60, "#e5383b", 5),
        )
        .join("")
    }</g>`,
    left: 142,
    right: 142,
    top: child ? 250 : 336,
  }),
  // The second step is at -64, so a `personY` of -60 brings the feet to about its height.
  // "stairs-down" mirrors the same staircase, and therefore its `left` and `right` are swapped.
  stairs: (): PoseObject => ({
    behindPerson: staircase,
    personX: -34,
    personY: -60,
    left: 180,
    right: 216,
    top: 300,
  }),
  "stairs-down": (): PoseObject => ({
    behindPerson: `<g transform="scale(-1 1)">${staircase}</g>`,
    personX: -10,
    personY: -92,
    left: 216,
    right: 180,
    top: 300,
  }),
  // The rungs are 39 apart, from -24 up to -24 - 9 * 39 = -375, which stays below the ends of the
  // rails at -390.
  ladder: (): PoseObject => ({
    behindPerson:
      strokedPath("M-44 0V-390M44 0V-390", "#c98f5f", 11) +
      repeat(10, (i) => strokedPath(`M-44 ${-24 - i * 39}H44`, "#a9713f", 9)),
    top: 394,
  }),
  // The open door reaches 110 + 92 = 202 to the right, which `right` has to cover.
  door: (): PoseObject => ({ behindPerson: door(110, true), right: 208, top: 336 }),
  "door-behind": (): PoseObject => ({ behindPerson: door(-96, true), left: 170, top: 336 }),
  "closed-door": (): PoseObject => ({ behindPerson: door(130, false), right: 200, top: 336 }),
  "long-nose": ({ skin, child }: Look): PoseObject => {
    // The height has to stay between the middle of the head and the mouth as `drawPerson` places
    // them, so a change to the face there may need new numbers here.
    const nose = (color: string, width: number) =>
      strokedPath(`M8 ${child ? -194 : -250}l64 -1`, color, width);
    // The wider, darker stroke lies under the narrower one and shows as an outline of (14.4 - 11)
    // / 2 = 1.7 on both sides.
    return { inFrontOfPerson: nose(shade(skin, 0.84), 14.4) + nose(skin, 11), right: 84 };
  },
  // The splashes stay behind the person, while the water is painted over the body, so that the
  // person seems to be in it.
  water: (): PoseObject => ({
    behindPerson: strokedPath("M-110 -90l-14 -20M-90 -96l-4 -24M-70 -92l8 -20", "#8fd6fa", 6),
    inFrontOfPerson: water(),
    left: 150,
    right: 150,
  }),
  // The body of the car hides the lower part of the driver, so only the seat back is drawn behind
  // them. The wheels come last, over the body of the car.
  car: (): PoseObject => ({
    behindPerson: rect(-76, -150, 40, 70, "#2d3748", 12),
    inFrontOfPerson:
      filledPath(
        "M-190 -96Q-186 -116 -150 -118H70L100 -118Q180 -112 196 -74Q200 -34 186 -30H-186Q-196 -60 -190 -96Z",
        "#e5383b",
      ) +
      filledPath("M60 -118L92 -178H100L84 -118Z", "#8fc4dc") +
      strokedPath("M52 -124L64 -158", "#2d3748", 8) +
      strokedPath("M-50 -108V-42M58 -108V-42M-34 -92h18", "#b5202a", 4) +
      circle(182, -72, 9, "#ffe066") +
      [-118, 122].map((x) => circle(x, -32, 34, "#2d3748") + circle(x, -32, 16, "#c9d5e0")).join(""),
    personX: -10,
    personY: 8,
    left: 198,
    right: 200,
  }),
  // The board is painted after the hands, in the layer where a desk has its laptop.
  chess: (look: Look, around: Surroundings): PoseObject => ({
    ...table(look, "", around),
    inFrontOfHands: chessBoard(),
  }),
  house: (): PoseObject => ({ behindPerson: placedDrawing("house", -150, 0, 250), left: 280 }),
  ironing: (): PoseObject => ({
    inFrontOfPerson:
      filledPath("M30 -124H190Q214 -118 190 -110H30Z", "#8ecae6") +
      strokedPath("M60 -110L150 0M160 -110L70 0", "#8b9bb0", 7) +
      filledPath("M44 -126Q48 -158 92 -156L98 -126Z", "#ef476f") +
      strokedPath("M56 -156Q72 -170 90 -158", "#8f1d3c", 7) +
      filledPath("M118 -124L128 -136H178L184 -124Z", "#ffd166"),
    right: 210,
  }),
  vacuum: (): PoseObject => ({
    inFrontOfPerson:
      strokedPath("M50 -146L130 -16", "#5b6b80", 9) +
      rect(104, -18, 70, 18, "#37475a", 6) +
      circle(190, -34, 34, "#e5383b") +
      circle(190, -34, 13, "#ffffff") +
      strokedPath("M60 -136Q120 -190 186 -66", "#8b9bb0", 7),
    right: 226,
  }),
  // The rows mix numbers and strings, so `Number` and `String` only settle the types. `top` covers
  // the highest balls, which reach 330 + 15 = 345.
  balls: (): PoseObject => ({
    inFrontOfPerson: [
      [-70, -260, "#ef476f"],
      [-40, -330, "#ffd166"],
      [40, -330, "#2f9be8"],
      [74, -262, "#38a04a"],
    ]
      .map(([x, y, color]) => circle(Number(x), Number(y), 15, String(color)))
      .join(""),
    top: 350,
  }),
  skis: (): PoseObject => ({
    inFrontOfPerson:
      strokedPath("M-96 -4H96Q112 -4 116 -16M-76 6H112Q128 6 132 -6", "#e5383b", 8) +
      strokedPath("M-62 -130L-120 4M66 -130L20 4", "#5b6b80", 5),
    left: 124,
    right: 136,
  }),
  // The board's upper side is at -20, and `personY` lifts the feet by the same amount.
  skateboard: (): PoseObject => ({
    inFrontOfPerson:
      rect(-72, -20, 144, 9, "#2f6fde", 5) + circle(-44, -6, 9, "#37475a") + circle(44, -6, 9, "#37475a"),
    personY: -20,
    left: 76,
    right: 76,
  }),
  // The wave is 100 wide and repeated 18 times, so the sea runs from -900 to 900. `left` and
  // `right` only cover the board and its spray, and the sea goes on beyond them. It is painted
  // after the board, which therefore dips into it.
  surfboard: (): PoseObject => ({
    behindPerson: "",
    inFrontOfPerson:
      filledPath("M-130 -34Q0 -64 140 -46Q20 -20 -130 -34Z", "#ffb703") +
      filledPath(`M-900 -24${"q25 -16 50 0t50 0".repeat(18)}V90H-900Z`, "#4db8f0") +
      strokedPath("M-150 -30q-20 -30 -50 -20M-130 -20q-30 -14 -60 4", "#e3f5ff", 9),
    personY: -36,
    left: 150,
    right: 150,
  }),
  // The sea comes last and covers the bottom of the hull and most of the oar's blade. The person
  // sinks by 20, so that the hull hides their legs.
  boat: (): PoseObject => ({
    inFrontOfPerson:
      filledPath("M-160 -96H170L130 -34H-120Z", "#b5653a") +
      rect(-164, -104, 338, 13, "#8a4a28", 5) +
      strokedPath("M60 -150L150 -10", "#dba873", 9) +
      filledPath("M140 -26L164 10L150 18L126 -18Z", "#dba873") +
      filledPath(`M-900 -40${"q25 -16 50 0t50 0".repeat(18)}V90H-900Z`, "#4db8f0"),
    personY: 20,
    left: 176,
    right: 186,
  }),
  // The line hangs straight down from the tip of the rod at x = 150, so the fish has to be moved
  // to the same x.
  rod: (): PoseObject => ({
    inFrontOfPerson:
      strokedPath("M36 -129L150 -300", "#8a5a3b", 7) +
      strokedPath("M150 -300V-96", "#5b6b80", 2.5) +
      move(150, -30, placedDrawing("fish", 0, 0, 64)),
    right: 186,
    top: 306,
  }),
  // The end lies on the ground, behind the thing that is pulled.
  rope: ({ child }: Look): PoseObject => {
    // Drawn twice along one path, so that the darker stroke leaves an edge of 2 on both sides. It
    // starts lower for a child, at the height of the hand.
    const rope = `M${child ? "46 -117" : "62 -158"}L164 -42Q186 -10 246 -6`;
    return { inFrontOfPerson: strokedPath(rope, "#9a6b40", 9) + strokedPath(rope, "#d9ab72", 5), right: 180 };
  },
  "ballot-box": (): PoseObject => ({
    inFrontOfPerson:
      rect(62, -104, 104, 12, WOOD, 4) +
      [72, 146].map((x) => rect(x, -94, 10, 94, DARK_WOOD)).join("") +
      placedDrawing("ballot-box-with-ballot", 112, -98, 110),
    right: 172,
  }),
  scale: (): PoseObject => ({
    inFrontOfPerson: placedDrawing("bathroom-scale", 0, 12, 110),
    personY: -20,
    left: 60,
    right: 60,
  }),
  // The stool is behind the person and the piano in front, so that the keys, which begin at x =
  // 40, cover the knees.
  piano: (): PoseObject => ({
    behindPerson:
      rect(-44, -78, 90, 13, "#2d2a32", 5) +
      rect(-36, -70, 10, 70, "#2d2a32") +
      rect(28, -70, 10, 70, "#2d2a32"),
    inFrontOfPerson:
      rect(76, -184, 130, 184, "#2d2a32", 6) +
      rect(40, -108, 60, 14, "#ffffff") +
      strokedPath("M52 -108v8M64 -108v8M76 -108v8", "#222222", 4) +
      rect(40, -94, 60, 14, "#2d2a32"),
    right: 212,
  }),
} satisfies Record<string, (look: Look, around: Surroundings) => PoseObject>;

export type PoseObjectName = keyof typeof POSE_OBJECTS;
