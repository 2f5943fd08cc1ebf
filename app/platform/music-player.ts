import { loadFile } from "./file-loader.ts";
import { onNextTap } from "./next-tap.ts";
import { soundsLoading } from "./preloaded-sounds.ts";
import { programVolume } from "./program-volume.ts";
import type { Music } from "./sound.ts";

const fadeInSeconds = 0.8;
const fadeOutSeconds = 0.3;

/** A sound that is on; `level` fades it in and out. */
interface Run {
  source: AudioBufferSourceNode;
  level: GainNode;
  /** The context's time at which the sound would have been at its start. */
  zero: number;
}

/**
 * Repeats a sound for as long as it plays. The sound is decoded whole: an audio element would leave a gap at each
 * repetition. It never breaks off but fades, also when the volume changes.
 */
export class MusicPlayer implements Music {
  private path = "";
  private playing = false;
  private wanted = 1;
  private output: { context: AudioContext; volume: GainNode } | null = null;
  /** The last sound stays: music is often switched off and on again. */
  private decoded: { path: string; sound: Promise<AudioBuffer> } | null = null;
  private sound: AudioBuffer | null = null;
  private run: Run | null = null;
  private rest = 0;

  constructor() {
    programVolume.subscribe(() => {
      this.volume = this.wanted;
    });
  }

  load(path: string): void {
    this.stop();
    this.path = path;
    if (this.decoded?.path !== path) this.decoded = { path, sound: this.decode(path) };
    this.decoded.sound
      .then((sound) => {
        if (this.path !== path) return;
        this.sound = sound;
        if (this.playing) this.begin();
      })
      .catch(() => {
        this.decoded = null; // without its music a lesson is still a lesson; the next time may go well
      });
  }

  play(): void {
    if (this.path === "" || this.playing) return;
    this.playing = true;
    this.begin();
  }

  pause(): void {
    this.playing = false;
    if (!this.run) return;
    const { context } = this.opened();
    const { source, level, zero } = this.run;
    this.rest = (context.currentTime - zero) % source.buffer!.duration;
    this.run = null;
    fade(level.gain, 0, context, fadeOutSeconds);
    source.stop(context.currentTime + fadeOutSeconds);
    source.onended = () => {
      level.disconnect();
      if (!this.run) context.suspend();
    };
  }

  stop(): void {
    this.pause();
    this.rest = 0;
    this.path = "";
    this.sound = null;
  }

  get volume(): number {
    return this.wanted;
  }
  set volume(volume: number) {
    this.wanted = Math.min(1, Math.max(0, volume));
    if (this.output) fade(this.output.volume.gain, this.gain, this.output.context, fadeOutSeconds);
  }

  private get gain(): number {
    return this.wanted * programVolume.peek();
  }

  private async decode(path: string): Promise<AudioBuffer> {
    // Nobody waits for music as for a voice.
    await soundsLoading();
    const file = await loadFile(path);
    if (!file) throw new Error(`${path} can't be had`);
    return this.opened().context.decodeAudioData(await file.arrayBuffer());
  }

  private begin(): void {
    if (!this.sound || this.run) return;
    const { context, volume } = this.opened();
    const source = new AudioBufferSourceNode(context, { buffer: this.sound, loop: true });
    const level = new GainNode(context, { gain: 0 });
    source.connect(level).connect(volume);
    source.start(0, this.rest);
    fade(level.gain, 1, context, fadeInSeconds);
    this.run = { source, level, zero: context.currentTime - this.rest };
    context.resume();
    // Before the first tap browsers keep pages silent: the tap makes the music good.
    if (context.state !== "running") onNextTap(() => this.playing && context.resume());
  }

  private opened() {
    if (!this.output) {
      const context = new AudioContext();
      const volume = new GainNode(context, { gain: this.gain });
      volume.connect(context.destination);
      this.output = { context, volume };
    }
    return this.output;
  }
}

function fade(level: AudioParam, to: number, context: AudioContext, seconds: number): void {
  const now = context.currentTime;
  const from = level.value;
  level.cancelScheduledValues(now);
  level.setValueAtTime(from, now);
  level.linearRampToValueAtTime(to, now + seconds);
}
