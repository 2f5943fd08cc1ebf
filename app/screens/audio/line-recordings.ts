import { allRecordings, type Speed } from "../../progress/recording-order.ts";
import { type AudioOptions, playbackModeOf } from "./audio-options.ts";

interface LineRecording {
  recording: Speed | "inEnglish";
  pauseMs: number;
}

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
