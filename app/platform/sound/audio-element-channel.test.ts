import { setTimeout } from "node:timers/promises";
import { expect, test, vi } from "vitest";
import { FakeClock } from "../fake-platform.ts";
import { AudioElementChannel } from "./audio-element-channel.ts";

class SlowAudioElement extends EventTarget {
  private abortPlay = () => {};
  src = "";
  load() {
    this.pause();
    if (this.src) this.dispatchEvent(new Event("canplay"));
  }
  play = () =>
    new Promise<void>((_, reject) => {
      this.abortPlay = () => reject(new DOMException("", "AbortError"));
    });
  pause() {
    this.abortPlay();
  }
  removeAttribute() {
    this.src = "";
  }
}

test.each<[string, (channel: AudioElementChannel, load: () => void) => void]>([
  ["loaded again", (_, load) => load()],
  ["paused", (channel) => channel.pause()],
])("a sound that was %s before the browser began to play it isn't cut short", async (_, interrupt) => {
  vi.stubGlobal("fetch", async () => new Response("sound"));
  const clock = new FakeClock();
  const channel = new AudioElementChannel(new SlowAudioElement() as unknown as HTMLAudioElement, clock);
  const ended = vi.fn();
  const load = () => channel.load("/block/1/sounds/sound1.mp3", { ended });
  load();
  channel.play();
  await setTimeout(20);
  interrupt(channel, load);
  channel.play();
  await setTimeout(20);
  clock.advance(3000);
  expect([channel.playing, ended.mock.calls]).toEqual([true, []]);
});
