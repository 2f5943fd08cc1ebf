import { loadFile } from "../file-loader.ts";
import { appVolume } from "./app-volume.ts";
import { onNextTap } from "./next-tap.ts";
import type { MusicChannel } from "./sound.ts";
import { waitForSoundDownloads } from "./sound-preloader.ts";

const fadeInSeconds = 0.8;
const fadeOutSeconds = 0.3;

interface Playback {
  source: AudioBufferSourceNode;
  level: GainNode;
  startedAt: number;
}

/** Plays a tune in a loop. An `<audio>` element would leave a gap at each repetition. */
export class MusicPlayer implements MusicChannel {
  private address = "";
  private playing = false;
  private ownVolume = 1;
  private output: { context: AudioContext; volume: GainNode } | null = null;
  /** The last tune. It stays here when the music stops, because learners often switch it on again. */
  private decoded: { address: string; sound: Promise<AudioBuffer> } | null = null;
  private sound: AudioBuffer | null = null;
  private playback: Playback | null = null;
  private pausedAt = 0;

  constructor() {
    appVolume.subscribe(() => {
      this.volume = this.ownVolume;
    });
  }

  load(address: string): void {
    this.stop();
    this.address = address;
    if (this.decoded?.address !== address) this.decoded = { address, sound: this.decode(address) };
    this.decoded.sound
      .then((sound) => {
        if (this.address !== address) return;
        this.sound = sound;
        if (this.playing) this.begin();
      })
      .catch(() => {
        this.decoded = null; // ignored: a lesson works without music, and the next `load` tries again
      });
  }

  play(): void {
    if (this.address === "" || this.playing) return;
    this.playing = true;
    this.begin();
  }

  pause(): void {
    this.playing = false;
    if (!this.playback) return;
    const { context } = this.openOutput();
    const { source, level, startedAt } = this.playback;
    this.pausedAt = (context.currentTime - startedAt) % source.buffer!.duration;
    this.playback = null;
    fade(level.gain, 0, context, fadeOutSeconds);
    source.stop(context.currentTime + fadeOutSeconds);
    source.onended = () => {
      level.disconnect();
      if (!this.playback) context.suspend();
    };
  }

  stop(): void {
    this.pause();
    this.pausedAt = 0;
    this.address = "";
    this.sound = null;
  }

  get volume(): number {
    return this.ownVolume;
  }
  set volume(volume: number) {
    this.ownVolume = Math.min(1, Math.max(0, volume));
    if (this.output) fade(this.output.volume.gain, this.gain, this.output.context, fadeOutSeconds);
  }

  private get gain(): number {
    return this.ownVolume * appVolume.peek();
  }

  private async decode(address: string): Promise<AudioBuffer> {
    // Waits for spoken sentences that are being downloaded, because they are more urgent than music.
    await waitForSoundDownloads();
    const file = await loadFile(address);
    if (!file) throw new Error(`${address} can't be downloaded`);
    return this.openOutput().context.decodeAudioData(await file.arrayBuffer());
  }

  private begin(): void {
    if (!this.sound || this.playback) return;
    const { context, volume } = this.openOutput();
    const source = new AudioBufferSourceNode(context, { buffer: this.sound, loop: true });
    const level = new GainNode(context, { gain: 0 });
    source.connect(level).connect(volume);
    source.start(0, this.pausedAt);
    fade(level.gain, 1, context, fadeInSeconds);
    this.playback = { source, level, startedAt: context.currentTime - this.pausedAt };
    context.resume();
    // Browsers refuse to play sound before the first tap on a page, so the music starts at the next tap.
    if (context.state !== "running") onNextTap(() => this.playing && context.resume());
  }

  private openOutput() {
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
