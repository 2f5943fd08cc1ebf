// Finds the pose for a person on, in or at a thing. People on a chair sit, and people in a car drive.

import { POSES, type Pose } from "./poses.ts";

interface PoseAtThing {
  words: string;
  things: string;
  pose: string;
  isRidden?: boolean;
  /** The thing is drawn as well. Otherwise the pose brings it, as "drive" brings the car. */
  keepsThing?: boolean;
}

const POSES_AT_THINGS: PoseAtThing[] = [
  { words: "on in", things: "chair seat bench armchair", pose: "sit" },
  { words: "on in", things: "sofa couch-and-lamp", pose: "watch-tv" },
  { words: "on in", things: "bed double-bed mattress", pose: "lie-down" },
  {
    words: "in",
    things: "automobile taxi sport-utility-vehicle racing-car police-car pickup-truck",
    pose: "drive",
  },
  {
    words: "on",
    things: "bicycle motorcycle motor-scooter horse donkey elephant camel",
    pose: "ride",
    isRidden: true,
  },
  { words: "in on", things: "motor-boat canoe sailboat speedboat", pose: "row" },
  { words: "in", things: "bathtub", pose: "bathe" },
  { words: "in under", things: "shower", pose: "shower" },
  {
    words: "in",
    things: "swimming-pool pond water water-wave place:sea place:pool place:lake place:river",
    pose: "swim",
  },
  { words: "on", things: "ladder", pose: "climb" },
  { words: "on", things: "stairs", pose: "go-up" },
  { words: "on", things: "skateboard", pose: "skate" },
  {
    words: "under",
    things: "table tablecloth desk coffee-table high-bed double-bed sofa armchair bench automobile piano",
    pose: "crawl",
    keepsThing: true,
  },
  { words: "under", things: "umbrella", pose: "under-umbrella" },
  { words: "at", things: "table tablecloth", pose: "dine" },
  { words: "at", things: "desk laptop desktop-computer", pose: "work" },
];

export function poseAtThing(
  word: string,
  thing: string,
  own: Pose | undefined,
): { pose: Pose; held?: string; keepsThing?: boolean } | undefined {
  const thingPose = POSES_AT_THINGS.find(
    ({ words, things }) => words.split(" ").includes(word) && things.split(" ").includes(thing),
  );
  if (own?.object === "chair" && word === "on" && (!thingPose || thingPose.pose === "lie-down"))
    return { pose: { ...own, object: undefined }, keepsThing: true };
  if (!thingPose) return undefined;
  const pose = POSES[thingPose.pose]!;
  if (thingPose.keepsThing) {
    const { face, symbolAboveHead, holdsByDefault } = own ?? {};
    return { pose: { ...pose, face, symbolAboveHead }, held: holdsByDefault, keepsThing: true };
  }
  if (own?.object === "bed" && pose.object === "sofa")
    return { pose: { ...own, legless: false, object: "long-sofa" } };
  // Whoever jumps or dances on a bed stands on it.
  if (own && !own.object && !own.seated && (own.legs || own.lift)) return undefined;
  if (!own)
    return {
      pose,
      held: thingPose.isRidden ? thing : pose.object === "sofa" ? undefined : pose.holdsByDefault,
    };
  // Combine both poses: to read on a sofa, the arms read and the legs sit.
  const sitting = thingPose.pose === "lie-down" ? POSES["wake-up"]! : pose;
  const { legs, seated, legless, object } = sitting;
  return (own.object && own.object !== "chair") || !(seated || legless) || thingPose.isRidden
    ? { pose: own }
    : { pose: { ...own, legs, seated, legless, object } };
}
