import { signal } from "@preact/signals";
import type { BackgroundPlayer } from "../../platform/background-player.ts";
import type { Platform } from "../../platform/platform.ts";
import type { Scope } from "../../platform/timers.ts";
import type { Passage } from "./conversation-passages.ts";
import { type JoinedSound, joinRecordings, silence } from "./mp3-concatenation.ts";
import { RecordingCache } from "./recording-cache.ts";

/** Playback starts once this many passages have loaded. The remaining passages load during playback. */
const minPassages = 2;
/** How long playback waits for the whole conversation to load, before it starts with the first passages. */
const maxWaitMs = 1000;
const retryMs = 5000;
const waitingSoundMs = 60_000;

const noSound: JoinedSound = { pieces: [], passages: [] };

interface Conversation {
  passages: readonly Passage[];
  /** Passages of the next conversations, which are loaded ahead. */
  following: readonly Passage[];
  ended(): void;
  /** Called when playback stops because recordings can't be loaded. */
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
   * Timers and callbacks of the current playback. The scope ends when the learner stops playback or jumps
   * to another line.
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
   * Plays a conversation, starting with passage `from`. If a recording is missing, plays everything before
   * it, then tries again from there.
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

  /**
   * Whether everything in the current passage has been spoken, so that only the pause at its end is left.
   */
  get isSpeechOver(): boolean {
    const heard = this.sound.passages[this.passage.value - this.first];
    return heard !== undefined && this.player.position >= heard.speechEndsAt;
  }

  private async waitFor(rest: readonly Passage[], playScope: Scope): Promise<boolean> {
    this.isWaiting.value = true;
    // Plays silence until the recordings have loaded. Phones let an app continue a sound that began with a
    // tap, but not start one later.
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
    // Loads the rest of this conversation, then the next ones. Retries if the connection fails.
    const all = [...rest, ...following];
    while (!playScope.ended && !(await this.recordings.fetch(all, playScope))) await wait(retryMs, playScope);
  }
}

const wait = (ms: number, playScope: Scope) => new Promise<void>((done) => playScope.after("wait", ms, done));
