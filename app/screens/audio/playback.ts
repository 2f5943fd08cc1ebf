import { signal } from "@preact/signals";
import type { BackgroundPlayer } from "../../platform/background-player.ts";
import type { Platform } from "../../platform/platform.ts";
import type { Scope } from "../../platform/timers.ts";
import { type JoinedSound, joinRecordings, silence } from "./mp3-concatenation.ts";
import type { Passage } from "./passages.ts";
import { RecordingCache } from "./recording-cache.ts";

/** With so many passages a conversation can begin; others come while they play. */
const minPassages = 2;
/** Mostly a whole conversation is there within this time. */
const maxWaitMs = 1000;
const retryMs = 5000;
const waitingSoundMs = 60_000;

const nothing: JoinedSound = { pieces: [], passages: [] };

interface Conversation {
  passages: readonly Passage[];
  /** What is heard afterwards: it is fetched ahead. */
  following: readonly Passage[];
  ended(): void;
  /** Recordings are missing, and can't be had. */
  recordingsMissing(): void;
}

/** Plays a conversation as one sound, so that nothing has to happen on a locked phone while it lasts. */
export class Playback {
  /** The passage that is heard. */
  readonly passage = signal(0);
  /** Recordings are being fetched or made. */
  readonly isWaiting = signal(false);
  private readonly recordings;
  private sound: JoinedSound = nothing;
  /** The passage that the sound begins with. */
  private first = 0;
  /** The time of what is heard now. A stop and a jump end it, and with it all that would have followed. */
  private playScope;

  constructor(
    private readonly platform: Platform,
    private readonly player: BackgroundPlayer,
  ) {
    this.recordings = new RecordingCache(platform.requests);
    this.playScope = platform.scope.child();
  }

  /** Fetches a conversation, so that it can begin at a tap. */
  prepare(passages: readonly Passage[]): void {
    void this.recordings.fetch(passages, this.begin());
  }

  private begin(): Scope {
    this.playScope.end();
    this.playScope = this.platform.scope.child();
    return this.playScope;
  }

  /** Where recordings are still being made, those that are there play meanwhile. */
  async play(conversation: Conversation, from: number): Promise<void> {
    const { recordings, player } = this;
    const playScope = this.begin();
    this.passage.value = from;
    this.sound = nothing;
    this.isWaiting.value = false;
    const rest = conversation.passages.slice(from);
    if (!rest.slice(0, minPassages).every((passage) => recordings.has(passage))) {
      const isLoaded = await this.waitFor(rest, playScope);
      if (playScope.ended) return;
      if (!isLoaded) return conversation.recordingsMissing();
    }
    const missing = rest.findIndex((passage) => !recordings.has(passage));
    const isWhole = missing < 0;
    this.sound = joinRecordings(isWhole ? rest : rest.slice(0, missing), recordings.kept);
    this.first = from;
    player.play(this.sound.pieces, {
      progress: (position) => {
        const heard = this.sound.passages.findLastIndex(({ begins }) => begins <= position);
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

  /** Nothing but silence is left of the passage. */
  get isSpeechOver(): boolean {
    const heard = this.sound.passages[this.passage.value - this.first];
    return heard !== undefined && this.player.position >= heard.speechEnds;
  }

  private async waitFor(rest: readonly Passage[], playScope: Scope): Promise<boolean> {
    this.isWaiting.value = true;
    // Phones let go on what a tap began, and let nothing begin by itself.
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
    // Without a connection it is tried again: there is time until the end of what plays.
    const all = [...rest, ...following];
    while (!playScope.ended && !(await this.recordings.fetch(all, playScope))) await wait(retryMs, playScope);
  }
}

const wait = (ms: number, playScope: Scope) => new Promise<void>((done) => playScope.after("wait", ms, done));
