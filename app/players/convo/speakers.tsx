/*
 * Draws the scene of a conversation and the speakers in it. A speaker's look follows from two
 * things: whose line it is, and whether speech is playing.
 */
import type { ComponentChildren, HTMLAttributes } from "preact";
import type { ConvoItem } from "../../../course/lesson-content.ts";
import type { LessonPage } from "../../lesson/lesson-definition.ts";
import "./speakers.css";

export function ConversationScene({
  background,
  children,
  ...attributes
}: { background: string; children: ComponentChildren } & HTMLAttributes<HTMLDivElement>) {
  // Attributes come after the class, so a `class` passed in would replace "stage".
  return (
    <div class="stage" {...attributes}>
      <img src={background} alt="" draggable={false} />
      {children}
    </div>
  );
}

interface SpeakerProps {
  page: LessonPage;
  /** The line that is being said, by either speaker. */
  line: ConvoItem;
  speaker: 1 | 2;
  /**
   * Begins the element's id: "person" gives person1 and person2. Another prefix avoids duplicate
   * ids if speakers appear twice.
   */
  idPrefix?: string;
}

export function Speaker({ page, line, speaker, idPrefix = "person" }: SpeakerProps) {
  const { picture, talking } = line.faces[speaker - 1]!;
  const isTheirLine = line.speaker === speaker;
  // Speech alone is not enough, or both mouths would move.
  const isTalking = isTheirLine && page.platform.sound.speech.playing;
  return (
    <div
      id={`${idPrefix}${speaker}`}
      class={`speaker ${isTheirLine ? "" : "personOff"} ${isTalking ? "talking" : ""}`}
    >
      <img src={picture} alt="" draggable={false} />
      <img class="open-mouth" src={talking} alt="" draggable={false} />
    </div>
  );
}
