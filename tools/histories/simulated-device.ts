import { openLearner } from "../../app/account/logged-in-learner.ts";
import { createEntrance, type Entrance } from "../../app/account/login-flow.ts";
import { wasOffline } from "../../app/account/offline-use.ts";
import { goOnline } from "../../app/account/reconnection.ts";
import { memoryCredentials } from "../../app/platform/credential-store.ts";
import { type FakeClock, fakePlatform } from "../../app/platform/fake-platform.ts";
import type { Platform } from "../../app/platform/platform.ts";
import type { Reply, Requests } from "../../app/platform/requests.ts";
import { type Clock, Scope } from "../../app/platform/timers.ts";
import type { Learner } from "../../app/progress/learner.ts";
import type { Place } from "../../app/screen-addresses.ts";
import { DiskStore } from "./disk-store.ts";
import type { Person } from "./simulated-server.ts";

export interface World {
  clock: FakeClock;
  random(below: number): number;
  /** Requests and answers get lost, come late or come twice. */
  isRough: boolean;
  /** How many requests the server has handled. */
  requestCount: number;
  /** Null while the server is down. */
  handle(device: SimulatedDevice, address: string, fields: Record<string, string>): Reply | null;
}

/** What a request mostly takes each way, and what one takes that got stuck. */
const slowMs = 1500;
const stuckMs = 60_000;
const dayMs = 24 * 60 * 60 * 1000;

/** A phone with the app on it: one page after the other, over a connection that comes and goes. */
export class SimulatedDevice {
  hasConnection = true;
  learner: Learner | null = null;
  entrance: Entrance | null = null;
  private readonly store: DiskStore;
  private readonly session: DiskStore;
  private readonly credentials = memoryCredentials();
  private clockErrorMs = 0;
  private page = new SimulatedPage();

  constructor(
    readonly name: string,
    /** Whose it is. */
    readonly person: Person,
    private readonly world: World,
  ) {
    this.store = new DiskStore(world.clock);
    this.session = new DiskStore(world.clock);
  }

  /** The server's count of requests when it read the record that this device took over last. */
  get knowsUntil(): number {
    return Number(this.store.get("knowsUntil"));
  }
  set knowsUntil(requestCount: number) {
    this.store.set("knowsUntil", String(requestCount));
  }

  kept(key: string): string {
    return this.store.get(`SP${this.person.email}${key}`) ?? "";
  }

  closeApp(): void {
    this.leavePage();
    this.session.clear();
    this.credentials.clear("session");
  }

  /** The device begins again with what its disk held at that time. Some browsers restore the session, too. */
  crash(diskTime: number): void {
    this.leavePage();
    this.store.fallBackTo(diskTime);
    this.session.fallBackTo(diskTime);
    // A dead battery may stop the clock, or somebody sets it by hand.
    this.clockErrorMs = this.world.random(4) ? 0 : this.world.random(2 * dayMs) - dayMs;
    if (this.world.random(2)) this.closeApp();
  }

  /** The learner moves to this device with a copy of another one. Both may stay in use. */
  setUpFrom(other: SimulatedDevice): void {
    this.closeApp();
    this.store.copy(other.store);
  }

  private leavePage(): void {
    this.page.close(this.world);
    this.learner = null;
    this.entrance = null;
  }

  /** Opens a page; the login covers it when the session needs one. */
  open(place: Place, password = this.person.password): void {
    this.leavePage();
    const { clock } = this.world;
    const ownClock: Clock = {
      now: () => clock.now() + this.clockErrorMs,
      set: (step, ms) => clock.set(step, ms),
      clear: (handle) => clock.clear(handle),
    };
    this.page = new SimulatedPage(new Scope(ownClock));
    const platform: Platform = {
      ...fakePlatform(place),
      store: this.store,
      session: this.session,
      credentials: this.credentials,
      requests: this.page.requests(this, this.world),
      scope: this.page.scope,
      random: () => this.world.random(1e9) / 1e9,
    };
    this.learner = openLearner(platform);
    if (this.learner) {
      const isDue = wasOffline(this.learner.kept) || this.world.random(2) === 0;
      if ("screen" in place && isDue) void goOnline(platform);
      return;
    }
    this.entrance = createEntrance(platform, "lesson" in place ? "lesson" : "home", (opened) => {
      this.learner = opened;
      this.entrance = null;
    });
    this.entrance.login.email.value = this.person.email;
    this.entrance.login.password.value = password;
    this.entrance.start();
    if (this.entrance.login.waits.value === "no") this.entrance.login.submit();
  }

  /** Answers whatever stands between the login and the course. */
  answerPrompts(): void {
    const view = this.entrance?.view.value;
    if (view?.stage === "offline notice") view.notice.onContinue();
    if (view?.stage !== "prompts") return;
    const { prompts } = view;
    if (prompts.current.value?.kind === "resume") prompts.goBackToLesson(false);
    else if (prompts.current.value) prompts.close();
  }
}

/** One document: its timers and answers end with it, requests on their way may still arrive, also much later. */
class SimulatedPage {
  private readonly flights = new Set<() => void>();
  private isOpen = true;

  constructor(readonly scope: Scope = new Scope()) {}

  close({ clock, random }: World): void {
    this.isOpen = false;
    this.scope.end();
    for (const arrive of this.flights) if (random(2)) clock.set(arrive, random(2) ? 0 : random(stuckMs));
    this.flights.clear();
  }

  requests(device: SimulatedDevice, world: World): Requests {
    const { clock, random } = world;
    const isRarely = () => world.isRough && random(20) === 0;
    return {
      read: async () => null,
      readBytes: async () => null,
      post: (address, fields) => {
        if (!device.hasConnection) return { reply: Promise.resolve({ kind: "unsendable" }), abort() {} };
        let answer: (reply: Reply) => void = () => {};
        let isAborted = false;
        const reply = new Promise<Reply>((resolve) => {
          answer = (given) => this.isOpen && resolve(given);
        });
        const arrive = () => void world.handle(device, address, fields);
        this.flights.add(arrive);
        if (isRarely()) clock.set(arrive, random(stuckMs));
        clock.set(
          () => {
            if (!this.flights.delete(arrive)) return;
            const given = device.hasConnection ? world.handle(device, address, fields) : null;
            const readAt = world.requestCount;
            const isLost = !given || isRarely();
            clock.set(() => {
              if (isLost || !device.hasConnection) return answer({ kind: "failed", aborted: false });
              answer(given);
              if (this.isOpen && !isAborted && isRecordOf(device.person, address, given))
                device.knowsUntil = readAt;
            }, random(slowMs));
          },
          random(isRarely() ? stuckMs : slowMs),
        );
        return {
          reply,
          abort() {
            isAborted = true;
            answer({ kind: "failed", aborted: true });
          },
        };
      },
    };
  }
}

function isRecordOf({ name }: Person, address: string, reply: Reply): boolean {
  return address.includes("getContent") && reply.kind === "answered" && reply.text.includes(`,${name},`);
}
