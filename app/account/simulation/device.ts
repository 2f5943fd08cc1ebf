import type { Place } from "../../addresses.ts";
import { memoryCredentials } from "../../platform/credentials.ts";
import { type FakeClock, fakePlatform } from "../../platform/fake.ts";
import type { Platform } from "../../platform/platform.ts";
import type { Reply, Requests } from "../../platform/requests.ts";
import { memoryStore } from "../../platform/stores.ts";
import { Scope } from "../../platform/time.ts";
import { createEntrance, type Entrance } from "../entrance.ts";
import type { Learner } from "../learner.ts";
import { openLearner } from "../open-learner.ts";
import { learner } from "./server.ts";

export interface World {
  clock: FakeClock;
  random(below: number): number;
  /** Now and then an answer gets lost on its way back, with the change made. */
  losesAnswers: boolean;
  /** Null while the server is down. */
  handle(device: SimulatedDevice, address: string, fields: Record<string, string>): Reply | null;
}

/** What a request takes at most each way. */
const slowestMs = 1500;

/** A phone with the app on it: one page after the other, over a connection that comes and goes. */
export class SimulatedDevice {
  hasConnection = true;
  learner: Learner | null = null;
  /** When the record was read that this device took over last: it can't know of anything later. */
  knowsUntil = 0;
  entrance: Entrance | null = null;
  private readonly store = memoryStore();
  private readonly session = memoryStore();
  private readonly credentials = memoryCredentials();
  private page = new SimulatedPage();

  constructor(
    readonly name: string,
    private readonly world: World,
  ) {}

  kept(key: string): string {
    return this.store.get(`SP${learner.email}${key}`) ?? "";
  }

  closeApp(): void {
    this.leavePage();
    this.session.clear();
    this.credentials.clear("session");
  }

  private leavePage(): void {
    this.page.close(this.world.random);
    this.learner = null;
    this.entrance = null;
  }

  /** Opens a page; the login covers it when the session needs one. */
  open(place: Place, password = learner.password): void {
    this.leavePage();
    this.page = new SimulatedPage(new Scope(this.world.clock));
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
    if (this.learner) return;
    this.entrance = createEntrance(platform, "lesson" in place ? "lesson" : "home", (opened) => {
      this.learner = opened;
      this.entrance = null;
    });
    this.entrance.login.email.value = learner.email;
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

interface Flight {
  arrive(): void;
}

/** One document: its timers and answers end with it, requests on their way may still arrive. */
class SimulatedPage {
  private readonly flights = new Set<Flight>();
  private isOpen = true;

  constructor(readonly scope: Scope = new Scope()) {}

  close(random: World["random"]): void {
    this.isOpen = false;
    this.scope.end();
    for (const flight of this.flights) if (random(2)) flight.arrive();
    this.flights.clear();
  }

  requests(device: SimulatedDevice, world: World): Requests {
    const { clock, random, handle } = world;
    return {
      read: async () => null,
      post: (address, fields) => {
        if (!device.hasConnection) return { reply: Promise.resolve({ kind: "unsendable" }), abort() {} };
        let answer: (reply: Reply) => void = () => {};
        const reply = new Promise<Reply>((resolve) => {
          answer = (given) => this.isOpen && resolve(given);
        });
        const flight = { arrive: () => void handle(device, address, fields) };
        this.flights.add(flight);
        clock.set(() => {
          if (!this.flights.delete(flight)) return;
          const given = device.hasConnection ? handle(device, address, fields) : null;
          const isLost = !given || !device.hasConnection || (world.losesAnswers && random(20) === 0);
          const readAt = clock.now();
          clock.set(() => {
            answer(isLost ? { kind: "failed", aborted: false } : given);
            if (!isLost && this.isOpen && !isAborted && isOwnRecord(address, given))
              device.knowsUntil = readAt;
          }, random(slowestMs));
        }, random(slowestMs));
        let isAborted = false;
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

function isOwnRecord(address: string, reply: Reply): boolean {
  return address.includes("getContent") && reply.kind === "answered" && reply.text.includes(learner.name);
}
