import type { ComponentChildren, HTMLAttributes } from "preact";
import type { ConvoLine } from "../../../course/records.ts";
import type { LessonPage } from "../../lesson/player.ts";
import "./speakers.css";

/** The place where they talk; who stands there looks over its lower edge. */
export function Stage({
  place,
  children,
  ...drag
}: { place: string; children: ComponentChildren } & HTMLAttributes<HTMLDivElement>) {
  return (
    <div class="stage" {...drag}>
      <img src={place} alt="" draggable={false} />
      {children}
    </div>
  );
}

interface SpeakerProps {
  page: LessonPage;
  /** The line that is said, by this speaker or the other one. */
  line: ConvoLine;
  speaker: 1 | 2;
  /** Their number follows. */
  id?: string;
}

/** One of the two: talks while their line is heard, and waits in the background while the other one does. */
export function Speaker({ page, line, speaker, id = "person" }: SpeakerProps) {
  const { picture, talking } = line.faces[speaker - 1]!;
  const isTheirLine = line.speaker === speaker;
  const isTalking = isTheirLine && page.platform.sound.speech.playing;
  return (
    <div
      id={`${id}${speaker}`}
      class={`speaker ${isTheirLine ? "" : "personOff"} ${isTalking ? "talking" : ""}`}
    >
      <img src={picture} alt="" draggable={false} />
      <img class="open-mouth" src={talking} alt="" draggable={false} />
    </div>
  );
}
