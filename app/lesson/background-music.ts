import type { Platform } from "../platform/platform.ts";
import { commonSoundAddress } from "../platform/sound/common-sounds.ts";

const lessonTunes = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 12, 13, 14, 17, 18, 19, 21, 22, 23, 24];
const exerciseTunes = [1, 2, 3, 4];
const quiet = 0.4;

export class BackgroundMusic {
  private readonly tunes: Record<"lesson" | "exercises", string>;
  private playing: "lesson" | "exercises" = "lesson";
  private volume = quiet;

  constructor(private readonly platform: Platform) {
    const pick = (tunes: number[]) => tunes[Math.floor(platform.random() * tunes.length)];
    this.tunes = { lesson: `musicLesson${pick(lessonTunes)}`, exercises: `musicQuiz${pick(exerciseTunes)}` };
  }

  start(isOn: boolean, tune = this.playing): void {
    const { music } = this.platform.sound;
    this.playing = tune;
    music.stop();
    if (!isOn) return;
    music.load(commonSoundAddress(this.tunes[tune]));
    music.volume = this.volume;
    music.play();
  }

  set muted(muted: boolean) {
    this.volume = muted ? 0 : quiet;
    this.platform.sound.music.volume = this.volume;
  }
}
