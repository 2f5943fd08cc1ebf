import { signal } from "@preact/signals";
import type { Platform } from "../../platform/platform.ts";
import { commonSoundAddress } from "../../platform/sound/common-sounds.ts";
import type { Learner } from "../../progress/learner.ts";
import { readModuleSettings, switchMusicOnOrOff } from "../../progress/module-settings.ts";

const shareOfSpeechVolume = 0.6;

export class HomeMusic {
  readonly isOn = signal(true);

  constructor(
    private readonly platform: Platform,
    private readonly learner: Learner,
  ) {}

  start(): void {
    this.set(this.isSwitchedOn);
  }

  resume(): void {
    if (this.isOn.value) this.platform.sound.music.play();
  }

  /** Switches the music on or off if another window or device has changed the setting. */
  updateFromSetting(): void {
    const { isSwitchedOn } = this;
    if (isSwitchedOn !== this.isOn.value) this.set(isSwitchedOn);
  }

  private get isSwitchedOn(): boolean {
    // The setting for music is the same in all modules, so any module can be read.
    return readModuleSettings(this.learner, "vocab").music === "on";
  }

  set(isOn: boolean): void {
    const { music, speech } = this.platform.sound;
    this.isOn.value = isOn;
    this.learner.storedTexts.set("musicSTOREprogram", isOn ? "ON" : "OFF");
    music.stop();
    if (!isOn) return;
    music.load(commonSoundAddress("programMusic"));
    music.volume = shareOfSpeechVolume * speech.volume;
    music.play();
  }

  toggle = (): void => {
    const isOn = !this.isOn.value;
    switchMusicOnOrOff(this.learner, isOn ? "on" : "off");
    this.set(isOn);
  };
}
