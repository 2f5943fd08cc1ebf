import type { AudioCourseContent } from "../../../course/lesson-records.ts";
import { commonSoundAddress } from "../../platform/common-sounds.ts";
import type { AudioOptions } from "./audio-options.ts";
import { lineRecordings } from "./line-recordings.ts";

export interface RecordingWithPause {
  path: string;
  pauseMs: number;
}

/** A part of a conversation: the title, a line with all its recordings, or the final sound. */
export type Passage = readonly RecordingWithPause[];

const afterTitleMs = 1500;

export function passagesOf(
  { titleRecording, lines }: AudioCourseContent[number],
  options: AudioOptions,
): Passage[] {
  const steps = lineRecordings(options);
  return [
    [{ path: titleRecording, pauseMs: afterTitleMs }],
    ...lines.map((line) => steps.map(({ recording, pauseMs }) => ({ path: line[recording], pauseMs }))),
    [{ path: commonSoundAddress("endSound"), pauseMs: 0 }],
  ];
}
