/*
 * Holds a table of body poses as plain data: each word an author may write leads to arm and leg
 * angles, a face and what comes along. Positions are in the figure's own units, with 0, 0 between
 * the feet and y growing downwards, so a hand at head height has a y near -250. Nothing is
 * computed here; a figure is drawn from these values elsewhere, and scene.ts reads the furniture
 * of a pose to decide whether the place keeps its own.
 */
import type { Face } from "./look.ts";

/** Angles of upper arm and forearm (0 hangs down, 90 is level outwards), or the point the hand touches. */
export type Arm = [upper: number, fore: number] | { x: number; y: number; elbow?: "up" };

/**
 * Where the near hand ends up on the other person: "hand" for shake, give, take and pay, "body"
 * for examine, "hug" for hug. Such poses still carry angles for the near arm.
 */
export type Meeting = "hand" | "body" | "hug";

/**
 * Every field may be left out, and an empty pose is valid: stand sets nothing but its other words,
 * and body.ts passes an empty object for parts that need no pose. A new field should therefore
 * also be optional, or each entry below has to name it.
 */
export interface Pose {
  /**
   * The arm on the left of the picture, as cry shows with its hand at x -18. Angles open outwards
   * on either side, so equal pairs give a mirrored figure: happy has 140, 160 twice. A negative
   * forearm turns back towards the body, as in angry with 38, -42, where the hands come to the
   * hips.
   */
  far?: Arm;
  /**
   * The arm on the right, the side on which another person is met. Both angles count from hanging
   * down, not from each other: wave has 138, 172, an upper arm well above level and a forearm
   * almost upright. Beyond 180 the forearm tips over inwards, as with 184 for umbrella.
   */
  near?: Arm;
  /** Left thigh and shin, right thigh and shin; positive goes to the right. */
  legs?: [number, number, number, number];
  /**
   * Left out where the pose says nothing about a mood, as in walk or carry.
   */
  face?: Face;
  /** Whole body tilted, in degrees; lifted off the ground; head bowed; eyes lowered. */
  lean?: number;
  /**
   * Positive raises the body, negative lowers it. jump has 40. kneel has -52, because its left
   * shin lies almost flat at -84 and no longer holds the body up; without the drop the knee would
   * hang in the air.
   */
  lift?: number;
  /**
   * Goes with a sinking mood or courtesy: 8 for sad, 10 for tired and thank.
   */
  bow?: number;
  /**
   * Moves the gaze without the head; read, write and work use 3 so that the eyes rest on what the
   * hands do.
   */
  down?: number;
  /** 4 looks ahead, 12 to the side. */
  turn?: number;
  /** Where the far arm lies; "table" keeps both arms for drawing them over a table. */
  arms?: "front" | "table";
  /** Seen from behind. */
  behind?: boolean;
  /**
   * Set by sit, whose thighs at 70 and 78 are nearly level while the shins at 4 and 6 hang down.
   */
  seated?: boolean;
  /**
   * Set by write and work, which stand behind a table and give no leg angles.
   */
  legless?: boolean;
  /** What comes with the pose. */
  with?: "chair" | "table" | "bed";
  /** The near hand touches the person in front. */
  meets?: Meeting;
  /** Held in front of the body with both hands. */
  both?: boolean;
  /** Other words for the same pose. */
  also?: string;
}

/**
 * One object shared by thank and me, so moving the point changes both.
 */
const chest = { x: 14, y: -170 };
/**
 * A little below the lips, which body.ts finds at y -241, so that food in the hand does not cover
 * them.
 */
const mouth = { x: 20, y: -232 };
/**
 * Beside the head rather than on it, at x 42. Shared by listen and phone.
 */
const ear = { x: 42, y: -246 };

/**
 * The key is the main word of a pose; further words stand in "also", parted by spaces, with a
 * hyphen inside one of several words such as look-for. Legs read as left thigh, left shin, right
 * thigh, right shin: walk has -24, -34, 24, 10, so the left leg trails and the right one steps
 * forward. Crossed arms come from swapping sides: in wait the far hand is at x 20 and the near one
 * at -18.
 */
export const POSES: Record<string, Pose> = {
  stand: { also: "be" },
  // Towards somebody else
  wave: { far: [14, 8], near: [138, 172], face: "open", also: "hello goodbye bye" },
  greet: { far: [10, 4], near: [62, 108], face: "open", also: "welcome" },
  shake: { far: [10, 4], near: [46, 88], meets: "hand", also: "shake-hands meet" },
  hug: { far: [80, 100], near: [70, 110], face: "love", meets: "hug", also: "embrace" },
  give: { far: [10, 4], near: [40, 82], meets: "hand", also: "hand offer pass lend bring serve sell" },
  take: { far: [10, 4], near: [40, 82], meets: "hand", also: "receive get accept borrow" },
  pay: { far: [10, 4], near: [44, 86], meets: "hand" },
  talk: { far: [16, 40], near: [30, 118], face: "open", turn: 9, also: "speak say tell explain chat answer" },
  argue: { far: [36, -38], near: [62, 100], face: "angry", turn: 10, lean: 3, also: "fight scold" },
  listen: { far: [10, 4], near: ear, turn: 9, lean: 4, face: "calm", also: "hear" },
  whisper: { far: [10, 4], near: { x: 34, y: -232 }, turn: 12, lean: 6, face: "calm" },
  shout: {
    far: { x: -26, y: -226 },
    near: { x: 36, y: -226 },
    arms: "front",
    turn: 10,
    face: "open",
    also: "call yell",
  },
  point: { far: [12, 6], near: [84, 88], turn: 10, also: "show there" },
  teach: { far: [20, -50], near: [96, 122], face: "open", also: "present" },
  ask: { far: [12, 6], near: [112, 172], face: "open", also: "raise-hand question" },
  examine: { far: [14, 8], near: [66, 82], lean: 4, face: "calm", meets: "body", also: "touch check heal" },
  applaud: { far: { x: 6, y: -186 }, near: { x: 16, y: -184 }, arms: "front", face: "open", also: "clap" },
  refuse: { far: [12, 6], near: [60, 168], face: "angry", turn: 0, also: "stop no" },
  thank: { far: [12, 6], near: chest, bow: 10, face: "love", also: "thanks" },
  // With a thing in the hand
  hold: { far: [12, 6], near: [28, 100], also: "have" },
  carry: {
    far: { x: 2, y: -150 },
    near: { x: 34, y: -150 },
    arms: "front",
    both: true,
    also: "lift bring-along",
  },
  lift: { far: [150, 172], near: [150, 172], both: true, also: "raise" },
  eat: { far: [18, 10], near: mouth, face: "open", also: "taste bite" },
  drink: { far: [12, 6], near: { x: 26, y: -226 }, face: "calm" },
  phone: { far: [14, 8], near: ear, face: "open", also: "call-by-phone telephone" },
  sing: { far: [50, 110], near: { x: 24, y: -222 }, face: "open" },
  umbrella: { far: [26, 14], near: [30, 184], legs: [-20, -30, 20, 8] },
  cook: { far: [14, 8], near: [34, 84] },
  read: {
    far: { x: -14, y: -164 },
    near: { x: 20, y: -164 },
    arms: "front",
    both: true,
    down: 3,
    face: "calm",
  },
  photograph: {
    far: { x: -12, y: -240 },
    near: { x: 20, y: -240 },
    arms: "front",
    both: true,
    also: "photo take-photo",
  },
  throw: { far: [60, 90], near: [150, 200], legs: [-20, -24, 26, 6], lean: -6, face: "open" },
  catch: { far: [100, 130], near: [84, 118], face: "open", lean: 4 },
  // Feelings
  happy: { far: [140, 160], near: [140, 160], face: "open", also: "celebrate win glad" },
  love: { far: { x: -8, y: -180 }, near: { x: 14, y: -180 }, arms: "front", face: "love" },
  laugh: { far: { x: -8, y: -146 }, near: { x: 20, y: -146 }, arms: "front", face: "laugh" },
  sad: { bow: 8, far: [4, 0], near: [4, 0], face: "sad", down: 3 },
  cry: { far: { x: -18, y: -234 }, near: { x: 24, y: -234 }, arms: "front", face: "sad" },
  angry: { far: [38, -42], near: [38, -42], arms: "front", face: "angry" },
  afraid: {
    far: { x: -24, y: -214 },
    near: { x: 30, y: -214 },
    arms: "front",
    face: "afraid",
    lean: -5,
    also: "scared fear",
  },
  surprise: { far: [48, 140], near: [48, 140], face: "surprise", also: "surprised" },
  shrug: { far: [32, 112], near: [32, 112], face: "calm", also: "not-know doubt" },
  think: {
    far: [24, -72],
    near: { x: 22, y: -218 },
    face: "calm",
    arms: "front",
    also: "wonder remember believe",
  },
  belly: { far: [30, -62], near: [30, -62], arms: "front", face: "sad", also: "hungry stomach-ache" },
  headache: { far: { x: -34, y: -270 }, near: { x: 36, y: -270 }, face: "pain" },
  cold: { far: { x: 22, y: -176 }, near: { x: -16, y: -170 }, arms: "front", face: "afraid", also: "freeze" },
  hot: { far: [16, 8], near: { x: 26, y: -278 }, face: "tired", also: "sweat" },
  tired: { bow: 10, lean: 4, far: [2, -4], near: [2, 8], face: "tired", also: "exhausted" },
  wait: {
    far: { x: 20, y: -162 },
    near: { x: -18, y: -164 },
    arms: "front",
    face: "bored",
    also: "cross-arms",
  },
  me: { far: [12, 6], near: chest, also: "i myself" },
  // Moving
  walk: { far: [26, 14], near: [26, 50], legs: [-24, -34, 24, 10], turn: 9, also: "go come leave arrive" },
  run: {
    far: [50, 120],
    near: [-28, 60],
    legs: [-30, -96, 52, 6],
    lean: 8,
    face: "open",
    turn: 9,
    also: "hurry",
  },
  push: { far: [70, 92], near: [66, 92], legs: [-34, -40, 18, 6], lean: 10, turn: 10 },
  pull: { far: [66, 60], near: [76, 80], legs: [-8, -20, 40, 16], lean: -12, turn: 10, face: "pain" },
  dance: { far: [120, 168], near: [66, 20], legs: [-10, -4, 34, -16], lean: -5, face: "open" },
  dance2: { far: [64, 12], near: [128, 172], legs: [-32, 14, 12, 4], lean: 6, face: "open" },
  jump: { far: [138, 160], near: [138, 160], legs: [-34, -70, 34, 70], lift: 40, face: "open" },
  kneel: { far: [16, 8], near: [40, 70], legs: [0, -84, 72, 0], lift: -52 },
  look: { far: [12, 6], near: { x: 30, y: -272, elbow: "up" }, turn: 12, also: "see watch search look-for" },
  // Sitting, lying, working
  sit: {
    far: [16, -30],
    near: [16, 60],
    legs: [70, 4, 78, 6],
    seated: true,
    with: "chair",
    also: "rest relax",
  },
  write: {
    far: [40, -24],
    near: [30, -20],
    arms: "table",
    legless: true,
    with: "table",
    face: "calm",
    down: 3,
    also: "sign study draw",
  },
  work: {
    far: [30, -30],
    near: [30, -30],
    arms: "table",
    legless: true,
    with: "table",
    face: "calm",
    down: 3,
    also: "type compute",
  },
  sleep: { far: [8, 4], near: [8, 4], face: "asleep", with: "bed", also: "lie" },
};
