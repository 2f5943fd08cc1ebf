import { signal } from "@preact/signals";
import type { BackgroundPlayer } from "../../platform/background-player.ts";
import type { Platform } from "../../platform/platform.ts";
import type { Scope } from "../../platform/timers.ts";
import { type JoinedSound, joinRecordings, silence } from "./mp3-concatenation.ts";
import type { Passage } from "./passages.ts";
import { RecordingCache } from "./recording-cache.ts";

/** Playback starts once this many passages have loaded. The others load meanwhile. */
const minPassages = 2;
/** Waits this long for the whole conversation, which usually loads in time. */
const maxWaitMs = 1000;
const retryMs = 5000;
const waitingSoundMs = 60_000;

const noSound: JoinedSound = { pieces: [], passages: [] };

interface Conversation {
  passages: readonly Passage[];
  /** What will be played afterwards. It is loaded ahead. */
  following: readonly Passage[];
  ended(): void;
  /** Called when recordings are missing and can't be loaded. */
  recordingsMissing(): void;
}

/** Plays a conversation as one continuous sound, because a locked phone doesn't start new sounds. */
export class Playback {
  /** Index of the passage that is playing. */
  readonly passage = signal(0);
  /** Whether playback waits for recordings to load. */
  readonly isWaiting = signal(false);
  private readonly recordings;
  private sound: JoinedSound = noSound;
  /** Index of the passage with which the current sound begins. */
  private first = 0;
  /**
   * Timers and callbacks of the current playback. Ends when the learner stops it or jumps to another line.
   */
  private playScope;

  constructor(
    private readonly platform: Platform,
    private readonly player: BackgroundPlayer,
  ) {
    this.recordings = new RecordingCache(platform.requests);
    this.playScope = platform.scope.child();
  }

  preload(passages: readonly Passage[]): void {
    void this.recordings.fetch(passages, this.newPlayScope());
  }

  private newPlayScope(): Scope {
    this.playScope.end();
    this.playScope = this.platform.scope.child();
    return this.playScope;
  }

  /**
   * Plays a conversation from a passage on. If recordings are missing, plays up to the first missing one,
   * then continues.
   */
  async play(conversation: Conversation, from: number): Promise<void> {
    const { recordings, player } = this;
    const playScope = this.newPlayScope();
    this.passage.value = from;
    this.sound = noSound;
    this.isWaiting.value = false;
    const rest = conversation.passages.slice(from);
    if (!rest.slice(0, minPassages).every((passage) => recordings.has(passage))) {
      const isLoaded = await this.waitFor(rest, playScope);
      if (playScope.ended) return;
      if (!isLoaded) return conversation.recordingsMissing();
    }
    const missing = rest.findIndex((passage) => !recordings.has(passage));
    const isWhole = missing < 0;
    this.sound = joinRecordings(isWhole ? rest : rest.slice(0, missing), recordings.loaded);
    this.first = from;
    player.play(this.sound.pieces, {
      progress: (position) => {
        const heard = this.sound.passages.findLastIndex(({ startsAt }) => startsAt <= position);
        this.passage.value = from + Math.max(0, heard);
      },
      ended: () => (isWhole ? conversation.ended() : void this.play(conversation, from + missing)),
    });
    void this.prefetch(conversation, rest, playScope);
  }

  stop(): void {
    this.playScope.end();
    this.isWaiting.value = false;
    this.player.stop();
  }

  /** Whether only the pause at the end of the passage is left. */
  get isSpeechOver(): boolean {
    const heard = this.sound.passages[this.passage.value - this.first];
    return heard !== undefined && this.player.position >= heard.speechEndsAt;
  }

  private async waitFor(rest: readonly Passage[], playScope: Scope): Promise<boolean> {
    this.isWaiting.value = true;
    // Phones continue a sound that was started by a tap, but don't start one by themselves. So silence plays
    // until the recordings have loaded.
    const playSilence = () => this.player.play([silence(waitingSoundMs)], { ended: playSilence });
    playSilence();
    const whole = this.recordings.fetch(rest, playScope);
    const isLoaded = await this.recordings.fetch(rest.slice(0, minPassages), playScope);
    if (isLoaded) await Promise.race([whole, wait(maxWaitMs, playScope)]);
    if (!playScope.ended) this.isWaiting.value = false;
    return isLoaded;
  }

  private async prefetch(
    { passages, following }: Conversation,
    rest: readonly Passage[],
    playScope: Scope,
  ): Promise<void> {
    this.recordings.keepOnly([...passages, ...following]);
    // Retries when the connection fails. There is time until the current sound ends.
    const all = [...rest, ...following];
    while (!playScope.ended && !(await this.recordings.fetch(all, playScope))) await wait(retryMs, playScope);
  }
}

const wait = (ms: number, playScope: Scope) => new Promise<void>((done) => playScope.after("wait", ms, done));
