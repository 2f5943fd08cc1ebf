/*
 * Runs the app's own session, login and sync code on a pretend device, with simulated time,
 * storage and network. Opening a place first leaves the current page, then builds a platform from
 * the device's stores and a new page, and either continues a session or logs in. Posts of that
 * page travel by timers on the simulation's clock to its `handle`, and the replies come back the
 * same way. Stores and clock error belong to the device and outlive its pages, while timers and
 * requests under way belong to one page.
 */
import { continueSession } from "../../app/account/logged-in-learner.ts";
import { createLoginFlow, type LoginFlow } from "../../app/account/login/login-flow.ts";
import { wasUsedOffline } from "../../app/account/sync/offline-state.ts";
import { syncWithServer } from "../../app/account/sync/sync-with-server.ts";
import { type FakeClock, fakePlatform } from "../../app/platform/fake-platform.ts";
import type { Platform } from "../../app/platform/platform.ts";
import type { Reply, Requests } from "../../app/platform/requests.ts";
import { fakeCredentialStore } from "../../app/platform/storage/credential-store.ts";
import { type Clock, TimerScope } from "../../app/platform/timers.ts";
import type { Learner } from "../../app/progress/learner.ts";
import type { Place } from "../../app/screen-addresses.ts";
import { RevertibleStore } from "./revertible-store.ts";
import type { SimulatedLearner } from "./simulated-server.ts";

export interface Simulation {
  clock: FakeClock;
  /**
   * The callers here rely on whole numbers from 0 to `below` - 1: `random(2)` is a coin toss, and
   * `random(20) === 0` is true about once in 20 calls. It is also called detached from the
   * simulation, so it must not use `this`.
   */
  random(below: number): number;
  isUnreliable: boolean;
  /**
   * Read directly after `handle`, as the number of the request that was just handled.
   */
  handledRequests: number;
  /**
   * Null means that no reply comes back. The device then sees a failed request.
   */
  handle(device: SimulatedDevice, address: string, fields: Record<string, string>): Reply | null;
}

/**
 * A request takes up to `slowMs` to reach the server, and rarely up to `stuckMs`. The reply takes up to `slowMs`.
 */
const slowMs = 1500;
const stuckMs = 60_000;
const dayMs = 24 * 60 * 60 * 1000;

/** Runs the real code of the app: opens one page after the other, over an unreliable connection. */
export class SimulatedDevice {
  hasConnection = true;
  learner: Learner | null = null;
  loginFlow: LoginFlow | null = null;
  private readonly store: RevertibleStore;
  private readonly session: RevertibleStore;
  private readonly credentials = fakeCredentialStore();
  /**
   * Shifts only the time of day that the app reads. Timers and elapsed time stay right.
   */
  private clockErrorMs = 0;
  private page = new SimulatedPage();

  constructor(
    readonly name: string,
    readonly person: SimulatedLearner,
    private readonly simulation: Simulation,
  ) {
    this.store = new RevertibleStore(simulation.clock);
    this.session = new RevertibleStore(simulation.clock);
  }

  /**
   * Number of the last request to the server whose changes this device knows. Requests of all devices are counted
   * together.
   */
  get syncedUntilRequest(): number {
    return Number(this.store.get("knowsUntil"));
  }
  set syncedUntilRequest(handledRequests: number) {
    // Lies in the same store as the learner's data, so a crash or a copy to another device takes
    // both along together.
    this.store.set("knowsUntil", String(handledRequests));
  }

  storedText(key: string): string {
    return this.store.get(`SP${this.person.email}${key}`) ?? "";
  }

  /**
   * Unlike a mere change of page, this also ends the session. The lasting store stays as it is.
   */
  closeApp(): void {
    this.leavePage();
    this.session.clear();
    this.credentials.clear("session");
  }

  /**
   * Restarts the device with the data that was on its disk at `diskTime`. Some browsers also restore the
   * session.
   */
  crash(diskTime: number): void {
    this.leavePage();
    this.store.revertTo(diskTime);
    this.session.revertTo(diskTime);
    // About three of four crashes leave the clock right. Otherwise it is wrong by anything from a
    // day behind to almost a day ahead: a draw of 0 gives -24 hours, a draw of 36 hours gives +12.
    this.clockErrorMs = this.simulation.random(4) ? 0 : this.simulation.random(2 * dayMs) - dayMs;
    // Must come after the session was reverted, or else the revert would bring back what is
    // cleared here.
    if (this.simulation.random(2)) this.closeApp();
  }

  /**
   * Copies only the lasting store. Session and credentials were just emptied, and this device
   * keeps its own clock error.
   */
  setUpFrom(other: SimulatedDevice): void {
    this.closeApp();
    this.store.copy(other.store);
  }

  private leavePage(): void {
    this.page.close(this.simulation);
    this.learner = null;
    this.loginFlow = null;
  }

  open(place: Place, password = this.person.password): void {
    this.leavePage();
    const { clock } = this.simulation;
    // Every page gets this clock through its timer scope, and reads a changed `clockErrorMs` at
    // once because `now` adds it at each call.
    const ownClock: Clock = {
      now: () => clock.now() + this.clockErrorMs,
      elapsed: () => clock.elapsed(),
      set: (step, ms) => clock.set(step, ms),
      clear: (handle) => clock.clear(handle),
    };
    this.page = new SimulatedPage(new TimerScope(ownClock));
    const platform: Platform = {
      ...fakePlatform(place),
      store: this.store,
      session: this.session,
      credentials: this.credentials,
      requests: this.page.requests(this, this.simulation),
      scope: this.page.scope,
      random: () => this.simulation.random(1e9) / 1e9,
    };
    this.learner = continueSession(platform);
    if (this.learner) {
      // Data from offline use always makes a sync due. Otherwise chance decides, so that some
      // visits go on with what the device has.
      const isDue = wasUsedOffline(this.learner.storedTexts) || this.simulation.random(2) === 0;
      // Not awaited: the replies need the simulated clock to move on, which happens only after
      // `open` has returned.
      if ("screen" in place && isDue) void syncWithServer(platform);
      return;
    }
    this.loginFlow = createLoginFlow(platform, "lesson" in place ? "lesson" : "home", (opened) => {
      this.learner = opened;
      this.loginFlow = null;
    });
    this.loginFlow.login.email.value = this.person.email;
    this.loginFlow.login.password.value = password;
    this.loginFlow.start();
    // Submits only if starting the flow has left no login pending, so that there are never two at
    // once.
    if (this.loginFlow.login.pending.value === "no") this.loginFlow.login.submit();
  }

  /**
   * Answers at most one prompt, since the view is read once at the start. A prompt that appears in
   * response needs another call. An offer to resume is declined, and other prompts after the login
   * are closed.
   */
  answerPrompts(): void {
    const view = this.loginFlow?.view.value;
    if (view?.stage === "offline notice") view.notice.onContinue();
    if (view?.stage !== "after login") return;
    const { afterLogin } = view;
    if (afterLogin.current.value?.kind === "resume") afterLogin.answerResume(false);
    else if (afterLogin.current.value) afterLogin.close();
  }
}

/**
 * A page of the app. Closing it ends its timers, and drops the replies to its requests. The requests may still reach
 * the server, even much later.
 */
class SimulatedPage {
  /**
   * Requests that have not reached the server yet. Whoever takes one out, its timer or `close`,
   * decides what becomes of it.
   */
  private readonly inFlight = new Set<() => void>();
  private isOpen = true;
  /**
   * Counts the attempts to load the record, even those without a connection. `noteRecord` compares
   * it to notice a newer one.
   */
  private recordRequests = 0;

  constructor(readonly scope: TimerScope = new TimerScope()) {}

  close({ clock, random }: Simulation): void {
    this.isOpen = false;
    this.scope.end();
    // About half of the waiting requests are lost. Of the others, half arrive without delay and
    // half within the next minute. Nobody hears their replies.
    for (const arrive of this.inFlight) if (random(2)) clock.set(arrive, random(2) ? 0 : random(stuckMs));
    // Makes the regular timers of these requests do nothing. Otherwise the server could get them
    // once from there and once from the line above.
    this.inFlight.clear();
  }

  /**
   * Stores that the device now knows all changes up to a request. Does nothing if the app loads the record again at
   * once, which happens if progress was sent meanwhile.
   */
  private async noteRecord(device: SimulatedDevice, readAfterRequest: number): Promise<void> {
    const { recordRequests } = this;
    // Gives the app's promise callbacks ten turns to handle the reply and perhaps ask again. If
    // the count was 1 before and is 2 now, the record is being reloaded and this one is not noted.
    for (let round = 0; round < 10; round++) await null;
    if (this.isOpen && this.recordRequests === recordRequests) device.syncedUntilRequest = readAfterRequest;
  }

  requests(device: SimulatedDevice, simulation: Simulation): Requests {
    const { clock, random } = simulation;
    const happensRarely = () => simulation.isUnreliable && random(20) === 0;
    return {
      read: async () => null,
      readBytes: async () => null,
      post: (address, fields) => {
        if (address.includes("getContent")) this.recordRequests++;
        if (!device.hasConnection) return { reply: Promise.resolve({ kind: "unsendable" }), abort() {} };
        let answer: (reply: Reply) => void = () => {};
        let isAborted = false;
        const reply = new Promise<Reply>((resolve) => {
          // After the page has closed, the promise stays unsettled forever, as for a page that is
          // gone.
          answer = (given) => this.isOpen && resolve(given);
        });
        const arrive = () => void simulation.handle(device, address, fields);
        this.inFlight.add(arrive);
        // Some requests arrive a second time.
        if (happensRarely()) clock.set(arrive, random(stuckMs));
        clock.set(
          () => {
            // Missing if the page was closed meanwhile, as `close` has then dealt with the
            // request.
            if (!this.inFlight.delete(arrive)) return;
            const given = device.hasConnection ? simulation.handle(device, address, fields) : null;
            // Taken now, because other requests may be handled before the reply arrives. The
            // record in the reply knows nothing of those.
            const readAfterRequest = simulation.handledRequests;
            // A reply can get lost although the server has carried out the request, so the app
            // must cope with sending a change again.
            const isLost = !given || happensRarely();
            clock.set(() => {
              // The connection is tested once more, since it may have broken while the reply was
              // under way.
              if (isLost || !device.hasConnection) return answer({ kind: "failed", aborted: false });
              answer(given);
              if (!isAborted && isRecordOf(device.person, address, given))
                void this.noteRecord(device, readAfterRequest);
            }, random(slowMs));
          },
          random(happensRarely() ? stuckMs : slowMs),
        );
        return {
          reply,
          abort() {
            // Aborting settles the reply at once, but the request stays under way and still
            // reaches the server. The later answer has no effect, as a promise settles only once.
            isAborted = true;
            answer({ kind: "failed", aborted: true });
          },
        };
      },
    };
  }
}

/**
 * Tells a record from other replies to the same address, such as "false" for a wrong password. For
 * Ana, the text must contain ",Ana,".
 */
function isRecordOf({ name }: SimulatedLearner, address: string, reply: Reply): boolean {
  return address.includes("getContent") && reply.kind === "answered" && reply.text.includes(`,${name},`);
}
