// Finds the pose that follows from where people are: on a chair they sit, in a car they drive.

import { POSES, type Pose } from "./poses.ts";

interface ThingPose {
  words: string;
  things: string;
  /** The name of the pose that people have on, in or at these things. */
  doing: string;
  /** Whether the person holds the thing itself, as a rider holds the horse. */
  held?: boolean;
}

const THING_POSES: ThingPose[] = [
  { words: "on in", things: "chair seat bench armchair", doing: "sit" },
  { words: "on in", things: "sofa couch-and-lamp", doing: "watch-tv" },
  { words: "on in", things: "bed double-bed mattress", doing: "lie-down" },
  {
    words: "in",
    things: "automobile taxi sport-utility-vehicle racing-car police-car pickup-truck",
    doing: "drive",
  },
  {
    words: "on",
    things: "bicycle motorcycle motor-scooter horse donkey elephant camel",
    doing: "ride",
    held: true,
  },
  { words: "in on", things: "motor-boat canoe sailboat speedboat", doing: "row" },
  { words: "in", things: "bathtub", doing: "bathe" },
  { words: "in under", things: "shower", doing: "shower" },
  {
    words: "in",
    things: "swimming-pool pond water water-wave place:sea place:pool place:lake place:river",
    doing: "swim",
  },
  { words: "on", things: "ladder", doing: "climb" },
  { words: "on", things: "stairs", doing: "go-up" },
  { words: "on", things: "skateboard", doing: "skate" },
  { words: "at", things: "table tablecloth", doing: "dine" },
  { words: "at", things: "desk laptop desktop-computer", doing: "work" },
];

/** Returns the pose for a person on, in or at a thing, or undefined if people just stand there. */
export function poseForThing(
  word: string,
  thing: string,
  own: Pose | undefined,
): { pose: Pose; held?: string } | undefined {
  const thingPose = THING_POSES.find(
    ({ words, things }) => words.split(" ").includes(word) && things.split(" ").includes(thing),
  );
  if (!thingPose) return undefined;
  const pose = POSES[thingPose.doing]!;
  if (!own)
    return { pose, held: thingPose.held ? thing : pose.prop === "sofa" ? undefined : pose.holdsByDefault };
  // Combine the pose of the person with that of the thing: to read on a sofa, the arms read and the legs sit.
  return own.prop || !pose.seated || thingPose.held
    ? { pose: own }
    : { pose: { ...own, legs: pose.legs, seated: true, prop: pose.prop } };
}
