import { signal } from "@preact/signals";
import type { Platform } from "../platform/platform.ts";
import type { Learner } from "../progress/learner.ts";
import {
  knowledgeLevelOfLesson,
  lessonKnowledgeLevels,
  withKnowledgeLevel,
} from "../progress/lesson-knowledge-levels.ts";
import {
  formatModuleSettings,
  type ModuleSettings,
  readModuleSettings,
  storeModuleSettings,
  switchMusicOnOrOff,
} from "../progress/module-settings.ts";
import { changeAndSend, readStored } from "../progress/stored-list.ts";
import { BackgroundMusic } from "./background-music.ts";
import type { LessonDefinition } from "./lesson-definition.ts";

const doubleTapMs = 1000;

export class LessonSettings {
  readonly moduleSettings;
  readonly isProgressShown;
  readonly knowledgeLevel;
  private readonly music: BackgroundMusic;
  private storedMusic;

  constructor(
    private readonly platform: Platform,
    private readonly learner: Learner,
    private readonly lesson: LessonDefinition,
  ) {
    this.music = new BackgroundMusic(platform);
    this.moduleSettings = signal(readModuleSettings(learner, lesson.module));
    this.storedMusic = this.moduleSettings.value.music;
    this.isProgressShown = signal(learner.storedTexts.get("progTimer") !== "off");
    this.knowledgeLevel = signal(
      knowledgeLevelOfLesson(readStored(learner, lessonKnowledgeLevels(lesson.module)), lesson.lessonNumber),
    );
  }

  changeSetting<Name extends keyof ModuleSettings>(name: Name, value: ModuleSettings[Name]): void {
    this.moduleSettings.value = { ...this.moduleSettings.value, [name]: value };
    if (name === "music") {
      this.playMusic();
      // The open settings panel has muted the music. Unmutes it, so that the learner hears the change.
      this.muteMusic(false);
    } else this.storeSettings({ [name]: value });
  }

  storeSettings(changes: Partial<ModuleSettings>): void {
    const { module } = this.lesson;
    storeModuleSettings(this.learner, module, changes);
    const stored = readModuleSettings(this.learner, module);
    this.learner.sendField(`${module}Options`, formatModuleSettings({ ...stored, ...changes }));
  }

  /** Plays the music if it is switched on. Reads this setting again, because another window may have changed it. */
  playMusic(tune?: "lesson" | "exercises"): void {
    const stored = readModuleSettings(this.learner, this.lesson.module).music;
    if (stored !== this.storedMusic)
      this.moduleSettings.value = { ...this.moduleSettings.value, music: stored };
    const { music } = this.moduleSettings.value;
    switchMusicOnOrOff(this.learner, music);
    // Reads the setting again: if the device's storage is full, it is still the old one. Otherwise the next call
    // would think that another window has changed it.
    this.storedMusic = readModuleSettings(this.learner, this.lesson.module).music;
    this.music.start(music === "on", tune);
  }

  muteMusic(muted: boolean): void {
    this.music.muted = muted;
  }

  /** Shows or hides the progress bar at a double tap. A single tap may be an accident. */
  tapProgressBar = (): void => {
    const { scope } = this.platform;
    if (!scope.pending("progress bar")) {
      scope.after("progress bar", doubleTapMs, () => {});
      return;
    }
    this.isProgressShown.value = !this.isProgressShown.value;
    this.learner.storedTexts.set("progTimer", this.isProgressShown.value ? "on" : "off");
  };

  /** Sets how well the learner thinks they know the lesson. Isn't stored for a combined practice (lesson 0). */
  setKnowledgeLevel(level: number): void {
    const { module, lessonNumber } = this.lesson;
    this.knowledgeLevel.value = level;
    if (lessonNumber === 0) return;
    changeAndSend(this.learner, lessonKnowledgeLevels(module), (levels) =>
      withKnowledgeLevel(levels, lessonNumber, level),
    );
  }
}
