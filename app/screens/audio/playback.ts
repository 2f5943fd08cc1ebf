import { signal } from "@preact/signals";
import type { Platform } from "../../platform/platform.ts";
import type { LockScreenPlayer } from "../../platform/sound/lock-screen-player.ts";
import type { TimerScope } from "../../platform/timers.ts";
import type { Passage } from "./conversation-passages.ts";
import { type JoinedSound, joinRecordings, silence } from "./mp3-concatenation.ts";
import { RecordingCache } from "./recording-cache.ts";

const passagesBeforeStart = 2;
/**
 * Once the first recordings have loaded, playback waits at most this long for the rest, then starts without
 * them.
 */
const maxWaitMs = 1000;
const retryMs = 5000;
const waitingSoundMs = 60_000;

const noSound: JoinedSound = { pieces: [], passageTimes: [] };

interface Conversation {
  passages: readonly Passage[];
  upcomingPassages: readonly Passage[];
  ended(): void;
  recordingsMissing(): void;
}

/** Plays a conversation as one continuous sound, because a locked phone doesn't start new sounds. */
export class Playback {
  readonly currentPassage = signal(0);
  readonly isLoading = signal(false);
  private readonly recordings;
  private sound: JoinedSound = noSound;
  private firstPassageOfSound = 0;
  private playScope;

  constructor(
    private readonly platform: Platform,
    private readonly player: LockScreenPlayer,
  ) {
    this.recordings = new RecordingCache(platform.requests);
    this.playScope = platform.scope.child();
  }

  preload(passages: readonly Passage[]): void {
    void this.recordings.fetch(passages, this.newPlayScope());
  }

  private newPlayScope(): TimerScope {
    this.playScope.end();
    this.playScope = this.platform.scope.child();
    return this.playScope;
  }

  /**
   * Plays a conversation from passage `from` to its end. If a later recording hasn't loaded yet, plays up to
   * there, waits for it, and goes on.
   */
  async play(conversation: Conversation, from: number): Promise<void> {
    const { recordings, player } = this;
    const playScope = this.newPlayScope();
    this.currentPassage.value = from;
    this.sound = noSound;
    this.isLoading.value = false;
    const rest = conversation.passages.slice(from);
    if (!rest.slice(0, passagesBeforeStart).every((passage) => recordings.has(passage))) {
      const isLoaded = await this.waitFor(rest, playScope);
      if (playScope.ended) return;
      if (!isLoaded) return conversation.recordingsMissing();
    }
    const missing = rest.findIndex((passage) => !recordings.has(passage));
    const isWhole = missing < 0;
    this.sound = joinRecordings(isWhole ? rest : rest.slice(0, missing), recordings.loaded);
    this.firstPassageOfSound = from;
    player.play(this.sound.pieces, {
      progress: (position) => {
        const heard = this.sound.passageTimes.findLastIndex(({ startSeconds }) => startSeconds <= position);
        this.currentPassage.value = from + Math.max(0, heard);
      },
      ended: () => (isWhole ? conversation.ended() : void this.play(conversation, from + missing)),
    });
    void this.prefetch(conversation, rest, playScope);
  }

  stop(): void {
    this.playScope.end();
    this.isLoading.value = false;
    this.player.stop();
  }

  /** Whether only the pause at the end of the current passage is left. */
  get isSpeechOver(): boolean {
    const heard = this.sound.passageTimes[this.currentPassage.value - this.firstPassageOfSound];
    return heard !== undefined && this.player.position >= heard.speechEndSeconds;
  }

  private async waitFor(rest: readonly Passage[], playScope: TimerScope): Promise<boolean> {
    this.isLoading.value = true;
    // Plays silence until the recordings have loaded. Phones let an app continue a sound that began with a
    // tap, but not start one later.
    const playSilence = () => this.player.play([silence(waitingSoundMs)], { ended: playSilence });
    playSilence();
    const whole = this.recordings.fetch(rest, playScope);
    const isLoaded = await this.recordings.fetch(rest.slice(0, passagesBeforeStart), playScope);
    if (isLoaded) await Promise.race([whole, wait(maxWaitMs, playScope)]);
    if (!playScope.ended) this.isLoading.value = false;
    return isLoaded;
  }

  private async prefetch(
    { passages, upcomingPassages }: Conversation,
    rest: readonly Passage[],
    playScope: TimerScope,
  ): Promise<void> {
    this.recordings.keepOnly([...passages, ...upcomingPassages]);
    const all = [...rest, ...upcomingPassages];
    while (!playScope.ended && !(await this.recordings.fetch(all, playScope))) await wait(retryMs, playScope);
  }
}

const wait = (ms: number, playScope: TimerScope) =>
  new Promise<void>((done) => playScope.after("wait", ms, done));
