import { computed, signal } from "@preact/signals";
import { gatheredFiles } from "../../../course/gathered-files.ts";
import type { AudioCourseContent } from "../../../course/records.ts";
import { noteAbsence } from "../../account/absence.ts";
import { config } from "../../config.ts";
import { commonSound } from "../../platform/common-sounds.ts";
import type { SideScreen } from "../side-screen.ts";
import { type LineStep, lineSteps } from "./line-steps.ts";
import { type OptionName, readOptions, withNextValue } from "./options.ts";

const beforeRecordingMs = 500;
const afterTitleMs = 1500;
const doubleTapMs = 1000;

/** Plays one conversation after the other to somebody who doesn't look at the screen. */
export class AudioCourse {
  readonly options;
  readonly conversationNumber;
  readonly isPlaying = signal(false);
  /** How much of the conversation has been heard, from 0 to 1. */
  readonly heard = signal(0);
  /** Undefined while it loads; null when it can't be had. */
  private readonly conversations = signal<AudioCourseContent | null | undefined>(undefined);
  /** The line that plays, or that the next start begins with; from 0. */
  private line = 0;
  /** The time of what is heard now. A stop and a jump end it, and with it all that would have followed. */
  private run;

  /** The conversations that can be heard. */
  private readonly numbers = computed(() => numbersIn(this.conversations.value));
  readonly lines = computed(() => this.conversation?.lines.length ?? 0);
  readonly isMissing = computed(() => this.conversations.value === null);
  readonly neighbours = computed(() => ({ previous: this.neighbour(-1), next: this.neighbour(1) }));

  constructor(readonly side: SideScreen) {
    const { learner, platform } = side;
    this.run = platform.scope.child();
    this.options = signal(readOptions(learner));
    const opened = Number.parseInt(platform.pages.parameters.convo ?? "", 10);
    const isConversation = opened >= 1 && opened <= config.numberOfLessons.convo;
    this.conversationNumber = signal(isConversation ? opened : 1);
    if (isConversation) {
      learner.kept.set("savedMenu", platform.session.get("menuType") ?? "home");
      side.keepPage();
    }
    platform.lifeCycle.on("resume", () => platform.device.keepAwake(this.isPlaying.value));
    void this.load();
  }

  load = async (): Promise<void> => {
    this.conversations.value = undefined;
    const { requests } = this.side.platform;
    this.conversations.value = await requests.read<AudioCourseContent>(gatheredFiles.englishSounds);
    const [first] = this.numbers.value;
    if (first && !this.lines.value) this.conversationNumber.value = first;
  };

  private get conversation() {
    return this.conversations.value?.[this.conversationNumber.value];
  }

  private neighbour(step: 1 | -1): number {
    const numbers = this.numbers.value;
    const place = numbers.indexOf(this.conversationNumber.value) + step + numbers.length;
    return numbers[place % numbers.length] ?? this.conversationNumber.value;
  }

  changeOption = (name: OptionName, step: 1 | -1): void => {
    this.options.value = withNextValue(this.options.value, name, step);
    this.side.learner.kept.set(name, this.options.value[name]);
  };

  nextPres = (): void => this.stepTo(this.neighbours.value.next);
  prevPres = (): void => this.stepTo(this.neighbours.value.previous);

  private stepTo(conversation: number): void {
    this.line = 0;
    this.conversationNumber.value = conversation;
  }

  /** Begins with the title, or after a stop with the line that was playing. */
  startAudio = (): void => {
    const { device, sound } = this.side.platform;
    if (!this.lines.value) return;
    device.keepAwake(true);
    // Whoever listens is not away, however long the app is in the background.
    noteAbsence(this.side.platform);
    if (!this.isPlaying.value) {
      // Phones put an app to sleep that is silent between two recordings.
      sound.music.load(commonSound("empty"));
      sound.music.play();
    }
    this.isPlaying.value = true;
    if (this.line === 0) this.playTitle();
    else this.playLine();
  };

  backAudio = (): void => {
    const { device, sound } = this.side.platform;
    // The English after a line ends it: the next start goes on with the following one.
    if (this.run.pending("after the line")) this.line = Math.min(this.line + 1, this.lines.value - 1);
    this.silence();
    sound.music.stop();
    device.keepAwake(false);
    this.isPlaying.value = false;
  };

  /** A tap on the bar: `place` is 0 at its start and 1 at its end. On a phone one tap may be a slip, two are not. */
  jumpToLine = (place: number, isTouch: boolean): void => {
    const { scope } = this.side.platform;
    if (isTouch && !scope.pending("double tap")) {
      scope.after("double tap", doubleTapMs, () => {});
      return;
    }
    this.silence();
    const line = Math.max(0, Math.floor(place * this.lines.value));
    this.line = Math.min(line, this.lines.value - 1);
    if (line < this.lines.value) this.playLine();
    else this.playEnd();
  };

  private silence(): void {
    this.run.end();
    this.run = this.side.platform.scope.child();
    this.side.platform.sound.speech.stop();
  }

  private playTitle(): void {
    this.heard.value = 0;
    this.prepareLine(0);
    this.play(this.conversation!.title, () =>
      this.run.after("after the title", afterTitleMs, () => this.playLine()),
    );
  }

  private playLine(): void {
    this.heard.value = this.line / this.lines.value;
    this.playSteps(lineSteps(this.options.value));
    if (this.line < this.lines.value - 1) this.prepareLine(this.line + 1);
  }

  private playSteps([step, ...others]: readonly LineStep[]): void {
    if (!step) {
      this.nextLine();
      return;
    }
    const isEnd = others.length === 0 && step.recording === "inEnglish";
    this.play(this.pathOf(step.recording, this.line), () =>
      this.run.after(isEnd ? "after the line" : "within the line", step.pauseMs, () =>
        this.playSteps(others),
      ),
    );
  }

  private nextLine(): void {
    if (this.line < this.lines.value - 1) {
      this.line += 1;
      this.playLine();
    } else this.playEnd();
  }

  private playEnd(): void {
    this.heard.value = 1;
    this.play(commonSound("endSound"), () => this.doneSound());
  }

  private doneSound(): void {
    const { whenDone } = this.options.value;
    this.line = 0;
    if (whenDone === "Play next") this.nextPres();
    if (whenDone === "Stop") this.backAudio();
    else this.startAudio();
  }

  private play(path: string, ended: () => void): void {
    const { speech } = this.side.platform.sound;
    speech.load(path, {
      ready: () => this.run.after("start", beforeRecordingMs, () => speech.play()),
      ended,
    });
  }

  private prepareLine(line: number): void {
    const steps = lineSteps(this.options.value);
    this.side.platform.sound.prepare(steps.map(({ recording }) => this.pathOf(recording, line)));
  }

  private pathOf(recording: LineStep["recording"], line: number): string {
    return this.conversation!.lines[line]![recording];
  }

  /** To the lesson of the conversation that shows now. */
  backToLesson = (): void => {
    const { pages } = this.side.platform;
    if (pages.parameters.convo)
      this.side.leaveFor({ module: "convo", lesson: this.conversationNumber.value });
    else this.side.homeMenu();
  };
}

/** Until the list is there, all conversations stand in it. */
function numbersIn(conversations: AudioCourseContent | null | undefined): number[] {
  if (!conversations) return Array.from({ length: config.numberOfLessons.convo }, (_, index) => index + 1);
  return Object.keys(conversations).map(Number);
}
