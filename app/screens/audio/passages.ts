import type { AudioCourseContent } from "../../../course/records.ts";
import { commonSound } from "../../platform/common-sounds.ts";
import { lineSteps } from "./line-recordings.ts";
import type { AudioOptions } from "./options.ts";

/** A recording, and the silence after it. */
export interface Piece {
  path: string;
  pauseMs: number;
}

/** What belongs together: the title, a line in all its recordings, or the sound at the end. */
export type Passage = readonly Piece[];

const afterTitleMs = 1500;

/** All that is heard of a conversation, in its order. Line 1 is passage 1: the title comes before it. */
export function passagesOf(
  { titleRecording, lines }: AudioCourseContent[number],
  options: AudioOptions,
): Passage[] {
  const steps = lineSteps(options);
  return [
    [{ path: titleRecording, pauseMs: afterTitleMs }],
    ...lines.map((line) => steps.map(({ recording, pauseMs }) => ({ path: line[recording], pauseMs }))),
    [{ path: commonSound("endSound"), pauseMs: 0 }],
  ];
}
