/*
 * Adds the configured sound type to the fast and slow media names of a line.
 */
import { convoLineMedia } from "../../../course/media-names.ts";
import { config } from "../../config.ts";

/** Of line `line`, counted from 1. */
export function recordingsOf(line: number): { fast: string; slow: string } {
  const { fast, slow } = convoLineMedia(line);
  return { fast: fast + config.soundType, slow: slow + config.soundType };
}
