import { expect, test } from "vitest";
import { fakePlatform } from "../fake-platform.ts";
import { playSoundEffect } from "./common-sounds.ts";

test.each([
  [500, true],
  [3000, false],
])("a sound effect that has loaded after %i ms plays: %s", (ms, plays) => {
  const platform = fakePlatform();
  const { effects } = platform.sound;
  let finishLoading = () => {};
  effects.load = (address, events) => {
    effects.address = address;
    finishLoading = () => events?.ready?.();
  };
  playSoundEffect(platform, "quizGood");
  platform.clock.advance(ms);
  finishLoading();
  expect(effects.playing).toBe(plays);
});
