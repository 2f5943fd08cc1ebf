// Finds the pose for a person on, in or at a thing. People on a chair sit, and people in a car drive.

import { POSES, type Pose } from "./poses.ts";

interface PoseAtThing {
  words: string;
  things: string;
  pose: string;
  isRidden?: boolean;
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
  { words: "at", things: "table tablecloth", pose: "dine" },
  { words: "at", things: "desk laptop desktop-computer", pose: "work" },
];

export function poseAtThing(
  word: string,
  thing: string,
  own: Pose | undefined,
): { pose: Pose; held?: string } | undefined {
  const thingPose = POSES_AT_THINGS.find(
    ({ words, things }) => words.split(" ").includes(word) && things.split(" ").includes(thing),
  );
  if (!thingPose) return undefined;
  const pose = POSES[thingPose.pose]!;
  if (!own)
    return {
      pose,
      held: thingPose.isRidden ? thing : pose.object === "sofa" ? undefined : pose.holdsByDefault,
    };
  // Combine both poses: to read on a sofa, the arms read and the legs sit.
  return own.object || !pose.seated || thingPose.isRidden
    ? { pose: own }
    : { pose: { ...own, legs: pose.legs, seated: true, object: pose.object } };
}
