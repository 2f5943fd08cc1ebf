import { recordingsOf, type Speed } from "../../progress/playback-order.ts";
import { type AudioOptions, playbackModeOf } from "./options.ts";

/** One recording of a line, and the silence after it. */
interface LineStep {
  recording: Speed | "inEnglish";
  pauseMs: number;
}

/** All that is heard of a line, in its order. */
export function lineSteps({ interval, playback, english }: Omit<AudioOptions, "whenDone">): LineStep[] {
  const pauseMs = Number.parseInt(interval, 10) * 1000;
  const steps = recordingsOf(playbackModeOf(playback)).map((recording): LineStep => ({ recording, pauseMs }));
  if (english === "Play before") return [{ recording: "inEnglish", pauseMs: 500 }, ...steps];
  if (english === "Play after") return [...steps, { recording: "inEnglish", pauseMs: 1000 }];
  return steps;
}
