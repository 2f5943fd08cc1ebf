import type { AudioCourseContent } from "../../../course/lesson-content.ts";
import { commonSoundAddress } from "../../platform/sound/common-sounds.ts";
import { type RecordingSpeed, speedsInOrder } from "../../progress/playback-order.ts";
import { type AudioOptions, playbackOrderOfLabel } from "./audio-options.ts";

interface RecordingWithPause {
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
  const order = recordingsOfEachLine(options);
  return [
    [{ path: titleRecording, pauseMs: afterTitleMs }],
    ...lines.map((line) => order.map(({ recording, pauseMs }) => ({ path: line[recording], pauseMs }))),
    [{ path: commonSoundAddress("endSound"), pauseMs: 0 }],
  ];
}

interface LineRecording {
  recording: RecordingSpeed | "inEnglish";
  pauseMs: number;
}

function recordingsOfEachLine({ interval, playback, english }: AudioOptions): LineRecording[] {
  const pauseMs = Number.parseInt(interval, 10) * 1000;
  const foreign = speedsInOrder(playbackOrderOfLabel(playback)).map(
    (recording): LineRecording => ({ recording, pauseMs }),
  );
  if (english === "Play before") return [{ recording: "inEnglish", pauseMs: 500 }, ...foreign];
  if (english === "Play after") return [...foreign, { recording: "inEnglish", pauseMs: 1000 }];
  return foreign;
}
