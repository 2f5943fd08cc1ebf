import { signal } from "@preact/signals";
import type { Platform } from "../platform/platform.ts";
import type { Learner } from "../progress/learner.ts";
import {
  knowledgeLevelOfLesson,
  lessonKnowledgeLevels,
  withKnowledgeLevel,
} from "../progress/lesson-knowledge-levels.ts";
import {
  formatModuleOptions,
  type ModuleOptions,
  readModuleOptions,
  storeModuleOptions,
  switchMusicOnOrOff,
} from "../progress/presentation-options.ts";
import { changeAndSend, readStored } from "../progress/stored-list.ts";
import { BackgroundMusic } from "./background-music.ts";
import type { LessonDefinition } from "./lesson-definition.ts";

const doubleTapMs = 1000;

export class LessonSettings {
  readonly options;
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
    this.options = signal(readModuleOptions(learner, lesson.module));
    this.storedMusic = this.options.value.music;
    this.isProgressShown = signal(learner.storedTexts.get("progTimer") !== "off");
    this.knowledgeLevel = signal(
      knowledgeLevelOfLesson(readStored(learner, lessonKnowledgeLevels(lesson.module)), lesson.lessonNumber),
    );
  }

  setOption<Name extends keyof ModuleOptions>(name: Name, value: ModuleOptions[Name]): void {
    this.options.value = { ...this.options.value, [name]: value };
    if (name === "music") {
      this.playMusic();
      // The open settings panel has muted the music. Unmutes it, so that the learner hears the change.
      this.muteMusic(false);
    } else this.keepOptions({ [name]: value });
  }

  keepOptions(changes: Partial<ModuleOptions>): void {
    const { module } = this.lesson;
    storeModuleOptions(this.learner, module, changes);
    const stored = readModuleOptions(this.learner, module);
    this.learner.sendField(`${module}Options`, formatModuleOptions({ ...stored, ...changes }));
  }

  /** Plays the music if it is switched on. Reads this setting again, because another window may have changed it. */
  playMusic(tune?: "lesson" | "exercises"): void {
    const stored = readModuleOptions(this.learner, this.lesson.module).music;
    if (stored !== this.storedMusic) this.options.value = { ...this.options.value, music: stored };
    const { music } = this.options.value;
    switchMusicOnOrOff(this.learner, music);
    // Reads the setting again: if the device's storage is full, it is still the old one. Otherwise the next call
    // would think that another window has changed it.
    this.storedMusic = readModuleOptions(this.learner, this.lesson.module).music;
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
