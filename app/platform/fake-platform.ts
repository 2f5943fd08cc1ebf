import type { PageParameters, Place } from "../screen-addresses.ts";
import { FakeAppEvents } from "./app-events.ts";
import { FakeDeviceServices } from "./device-services.ts";
import { FakeNavigation } from "./navigation/navigation.ts";
import type { Platform } from "./platform.ts";
import type { PendingReply, Reply, Requests } from "./requests.ts";
import { FakeMicrophone } from "./sound/microphone.ts";
import { FakeSoundChannel, type SoundChannels } from "./sound/sound.ts";
import { fakeCredentialStore } from "./storage/credential-store.ts";
import { fakeStore } from "./storage/text-store.ts";
import { type Clock, TimerScope } from "./timers.ts";

export class FakeClock implements Clock {
  private time: number;
  private sleptMs = 0;
  private lastHandle = 0;
  private readonly timers = new Map<number, { at: number; callback: () => void }>();

  constructor(start = Date.UTC(2027, 0, 1, 12)) {
    this.time = start;
  }
  now(): number {
    return this.time + this.sleptMs;
  }
  elapsed(): number {
    return this.time;
  }
  /** Lets time pass while all timers rest, as on a sleeping computer. */
  sleep(ms: number): void {
    this.sleptMs += ms;
  }
  set(callback: () => void, ms: number): number {
    this.timers.set(++this.lastHandle, { at: this.time + ms, callback });
    return this.lastHandle;
  }
  clear(handle: number): void {
    this.timers.delete(handle);
  }
  advance(ms: number): void {
    const until = this.time + ms;
    for (;;) {
      let next: { handle: number; at: number; callback: () => void } | null = null;
      for (const [handle, entry] of this.timers) {
        if (entry.at <= until && (!next || entry.at < next.at)) next = { handle, ...entry };
      }
      if (!next) break;
      this.timers.delete(next.handle);
      this.time = Math.max(this.time, next.at);
      next.callback();
    }
    this.time = until;
  }
}

/** Waits until resolved promises have run their callbacks. Advancing the fake clock doesn't do this. */
export const waitForPromises = () => new Promise((done) => setTimeout(done));

interface SentRequest {
  address: string;
  fields: Record<string, string>;
  aborted: boolean;
  answer(reply: Reply | string): void;
}

class FakeRequests implements Requests {
  readonly sent: SentRequest[] = [];
  files: Record<string, unknown> = {};
  respond: ((address: string, fields: Record<string, string>) => Reply | string | undefined) | null = null;

  async read<Content>(address: string): Promise<Content | null> {
    return (this.files[address] as Content) ?? null;
  }

  async readBytes(address: string): Promise<Uint8Array | null> {
    return this.read(address);
  }

  post(address: string, fields: Record<string, string>): PendingReply {
    let resolve: (reply: Reply) => void = () => {};
    const reply = new Promise<Reply>((done) => {
      resolve = done;
    });
    const request: SentRequest = {
      address,
      fields,
      aborted: false,
      answer: (given) =>
        resolve(typeof given === "string" ? { kind: "answered", status: 200, text: given } : given),
    };
    this.sent.push(request);
    const immediate = this.respond?.(address, fields);
    if (immediate !== undefined) request.answer(immediate);
    return {
      reply,
      abort() {
        request.aborted = true;
        resolve({ kind: "failed", aborted: true });
      },
    };
  }
}

export function fakePlatform(place?: Place, parameters?: PageParameters) {
  const clock = new FakeClock();
  const sound = {
    speech: new FakeSoundChannel(),
    music: new FakeSoundChannel(),
    effects: new FakeSoundChannel(),
    prepare: (async () => true) as SoundChannels["prepare"],
  };
  return {
    clock,
    device: new FakeDeviceServices(),
    store: fakeStore(),
    session: fakeStore(),
    credentials: fakeCredentialStore(),
    cookies: fakeStore(),
    requests: new FakeRequests(),
    sound,
    microphone: new FakeMicrophone(),
    appEvents: new FakeAppEvents(),
    navigation: new FakeNavigation(place, parameters),
    scope: new TimerScope(clock),
    random: Math.random as () => number,
  } satisfies Platform & { clock: FakeClock };
}
