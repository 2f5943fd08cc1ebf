import { expect, it } from "vitest";
import { makeFromRecipe } from "../../../tools/media/file-maker.ts";
import type { MediaRecipe } from "../../../tools/media/media-recipe.ts";
import { joinRecordings, silence, withoutLengthFrame } from "./mp3-concatenation.ts";

const said: MediaRecipe = {
  kind: "speech",
  language: "es",
  text: "Buenos días.",
  voice: "woman",
  speed: "fast",
};

it("joins real recordings, whose frames have the same format as the added silence", async () => {
  const [[, fast], [, slow]] = (await makeFromRecipe(said)) as [[MediaRecipe, Buffer], [MediaRecipe, Buffer]];
  const [[, endSound]] = (await makeFromRecipe({ kind: "effect", name: "endSound" })) as [
    [MediaRecipe, Buffer],
  ];
  const [frameStart, frameBytes] = [silence(24).subarray(0, 4), silence(24).length];
  const files = { fast, slow, endSound };
  for (const [name, file] of Object.entries(files)) {
    expect(file.toString("latin1", 13, 17), name).toBe("Info");
    const frames = withoutLengthFrame(file);
    expect(frames.length, name).toBe(file.length - frameBytes);
    for (let at = 0; at < frames.length; at += frameBytes)
      expect([...frames.subarray(at, at + 4)], `${name} at ${at}`).toEqual([...frameStart]);
  }

  const recordings = new Map(Object.entries(files).map(([name, file]) => [name, withoutLengthFrame(file)]));
  const sound = joinRecordings(
    [
      [
        { path: "fast", pauseMs: 4000 },
        { path: "slow", pauseMs: 4000 },
      ],
      [{ path: "endSound", pauseMs: 0 }],
    ],
    recordings,
  );
  const seconds = (bytes: number) => (bytes / frameBytes) * 0.024;
  const ofFiles = fast.length + slow.length - 2 * frameBytes;
  expect(sound.passageTimes[1]!.startSeconds).toBeCloseTo(seconds(ofFiles) + 2 * 0.504 + 2 * 4.008);
});
