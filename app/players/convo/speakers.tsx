import type { ComponentChildren, HTMLAttributes } from "preact";
import { speakerOfLine, speakerPicture, talkingPicture } from "../../../course/media-names.ts";
import type { LessonPage } from "../../lesson/player.ts";
import "./speakers.css";

/** The place where they talk; who stands there looks over its lower edge. */
export function Stage({
  children,
  ...drag
}: { children: ComponentChildren } & HTMLAttributes<HTMLDivElement>) {
  return (
    <div class="stage" {...drag}>
      <img src="images/background.png" alt="" draggable={false} />
      {children}
    </div>
  );
}

interface SpeakerProps {
  page: LessonPage;
  /** The line that is said, from 1, by this speaker or the other one. */
  line: number;
  speaker: 1 | 2;
}

/** One of the two: talks while their line is heard, and waits in the background while the other one does. */
export function Speaker({ page, line, speaker }: SpeakerProps) {
  const picture = speakerPicture(page.player.lessonNumber, speaker, line);
  const isTheirLine = speakerOfLine(line) === speaker;
  const isTalking = isTheirLine && page.platform.sound.speech.playing;
  return (
    <div
      id={`person${speaker}`}
      class={`speaker ${isTheirLine ? "" : "personOff"} ${isTalking ? "talking" : ""}`}
    >
      <img src={picture} alt="" draggable={false} />
      <img class="open-mouth" src={talkingPicture(picture)} alt="" draggable={false} />
    </div>
  );
}
