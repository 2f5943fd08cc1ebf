import { allRecordings, type Speed } from "../../progress/playback-order.ts";
import { type AudioOptions, playbackModeOf } from "./options.ts";

/** A recording of a line, and the pause after it. */
interface LineRecording {
  recording: Speed | "inEnglish";
  pauseMs: number;
}

/** The recordings of a line in the order in which they are played. */
export function lineRecordings({
  interval,
  playback,
  english,
}: Omit<AudioOptions, "whenDone">): LineRecording[] {
  const pauseMs = Number.parseInt(interval, 10) * 1000;
  const steps = allRecordings(playbackModeOf(playback)).map(
    (recording): LineRecording => ({ recording, pauseMs }),
  );
  if (english === "Play before") return [{ recording: "inEnglish", pauseMs: 500 }, ...steps];
  if (english === "Play after") return [...steps, { recording: "inEnglish", pauseMs: 1000 }];
  return steps;
}
