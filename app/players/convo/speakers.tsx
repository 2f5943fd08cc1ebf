import type { ComponentChildren, HTMLAttributes } from "preact";
import type { ConvoLine } from "../../../course/records.ts";
import type { LessonPage } from "../../lesson/player.ts";
import "./speakers.css";

/** The scene of a conversation: a picture of the place, with the speakers in front of it. */
export function ConversationScene({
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
  /** The current line of the conversation, spoken by this speaker or by the other one. */
  line: ConvoLine;
  speaker: 1 | 2;
  /** Prefix of the element's id. The speaker's number follows. */
  id?: string;
}

/**
 * One of the two speakers. The mouth moves while the speaker's own line plays. During the other speaker's lines, this
 * one stays in the background.
 */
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
