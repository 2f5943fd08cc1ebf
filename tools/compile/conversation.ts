/*
 * Compiles one conversation into a lesson, made of its content and the media files that the
 * content needs. A single collector goes through all steps: each step registers pictures or
 * recordings with it, and its file list goes into the result beside the content. Who stands left
 * and right is worked out first for each line, because faces and voices both depend on it. Lines
 * alternate strictly between the two speakers, so a line's position alone decides who says it.
 */
import { defaultColorOfLesson } from "../../course/lesson-color.ts";
import type { ConvoItem, ConvoLessonContent, SpeakerFace } from "../../course/lesson-content.ts";
import type { Conversation, ConversationLine, PictureFigure } from "../../course/lesson-format.ts";
import { lessonWithKey } from "../../course/lessons.ts";
import { travelStoryRowTitle } from "../../course/map/course-map-format.ts";
import type { Voice } from "../media/media-recipe.ts";
import { speakerOfFigure } from "../media/pictures/speaker-of-figure.ts";
import { voicesInConversation } from "../media/speech/voices.ts";
import { type CompiledLesson, LessonMediaCollector } from "./lesson-media-collector.ts";
import { spokenText } from "./source-markup.ts";

/**
 * Exercises ask for the translation of lines with at least this many characters, unless the author decides otherwise.
 * Most shorter lines are greetings or thanks.
 */
const minLengthToTranslate = 20;

export function compileConversation(
  number: number,
  conversation: Conversation,
  englishRecordingNames: readonly string[],
): CompiledLesson<"convo", ConvoLessonContent> {
  const { title, picture, lines, color } = conversation;
  const media = new LessonMediaCollector("convo", number);
  media.addThumbnail(picture);
  const background = media.addPicture("images/background.png", backgroundOf(picture), "fullScreen");
  const speakerPairs = speakerPairsByLine(conversation);
  // Index 0 holds the left faces and index 1 the right ones. Both maps come from the same pairs
  // that the items read below, so each look-up by figure finds an entry.
  const faces = ([1, 2] as const).map((side) => facesOf(media, speakerPairs, side));
  for (const side of [1, 2] as const) {
    // Joins a figure and a background into one picture line: "ana" and "| park" become
    // "ana.talking | park". It takes the figures that open the conversation, so changes within
    // later lines don't show here.
    const line = `${talking(conversation.speakers[side - 1]!)} ${backgroundOf(picture)}`;
    media.add(speakerPicturePath(number, side), { kind: "picture", line, use: "lesson" });
  }
  const heardTitle = audioCourseTitle(number, conversation);
  const spokenTitle = title ? `[${title}]. ${heardTitle}` : heardTitle;
  const titleRecording = englishRecording(media, `title${number}`, spokenTitle, "narrator");

  const items = lines.map(([foreign, english, options = {}], index): ConvoItem => {
    const speaker = speakerOfLine(index + 1);
    const [left, right] = speakerPairs[index]!;
    // The voices follow the figures of this line, so a figure that changes midway can also change
    // the voice.
    const voice = voicesInConversation(speakerOfFigure(left), speakerOfFigure(right))[speaker - 1]!;
    // A different wording to say affects only the two recordings. The item still shows the
    // original text.
    const said = spokenText(options.say ?? foreign);
    const recordingNumber = Math.ceil((index + 1) / 2);
    const { asked = foreign.length >= minLengthToTranslate } = options;
    // Flags appear only where they differ from the usual case, because spreading `false` adds
    // nothing. The first line is never offered as a reply, since no line precedes it.
    return {
      kind: "sentence",
      foreign,
      english,
      picture: background,
      fast: media.addRecording(`sounds/${speaker}fast${recordingNumber}`, said, voice),
      slow: media.addRecording(`sounds/${speaker}slow${recordingNumber}`, said, voice, "slow"),
      card: media.flashCard(index + 1),
      speaker,
      inEnglish: englishRecording(media, englishRecordingNames[index]!, english, voice),
      faces: [faces[0]!.get(left)!, faces[1]!.get(right)!],
      ...(asked !== true && { asked: false }),
      ...(asked === false && { offered: false }),
      ...(wantsReply(lines, index) && { wantsReply: true }),
      ...(index > 0 && options.offeredAsReply !== false && { offeredAsReply: true }),
      ...(options.alsoAnsweredBy && { alsoAnsweredBy: options.alsoAnsweredBy }),
      ...(options.alone === false && { alone: false }),
    };
  });
  // Unlike the background, the cover keeps the people of the picture line.
  const cover = media.addPicture("images/cover.jpg", picture);
  return {
    content: {
      lessonNumber: number,
      lessonTitle: titleOf(number, title),
      cover,
      color: color ?? defaultColorOfLesson(number),
      titleRecording,
      items,
    },
    media: media.files,
  };
}

const speakerOfLine = (line: number): 1 | 2 => (line % 2 === 1 ? 1 : 2);

export const isTravelStoryEpisode = (number: number): boolean =>
  lessonWithKey(`convo${number}`).row === travelStoryRowTitle;

const englishTitle = (number: number) => lessonWithKey(`convo${number}`).caption[0];

/**
 * Replaces only the first space, the one after the episode number: "#3 At the lake" becomes
 * "Travel Story: #3 - At the lake".
 */
const titleOf = (number: number, title: string | undefined): string =>
  isTravelStoryEpisode(number)
    ? `Travel Story: ${englishTitle(number).replace(" ", " - ")}`
    : `${title} (${englishTitle(number)})`;

/**
 * Returns the English title from the menu, with a remark such as "(formal)" from the Spanish title. Episodes of
 * the travel story are called "Travel Story - Episode 3".
 */
export function audioCourseTitle(number: number, { title = "" }: Conversation): string {
  const [, episode] = /^#(\d+)/.exec(englishTitle(number)) ?? [];
  // The match includes the space before the parenthesis, so it can be appended directly. Without a
  // remark it is empty.
  const [register = ""] = / \(.*\)$/.exec(title) ?? [];
  return episode ? `Travel Story - Episode ${episode}` : englishTitle(number) + register;
}

/**
 * Returns whether an exercise asks for the reply to this line. If the author doesn't say it, only questions want a
 * reply.
 */
function wantsReply(lines: readonly ConversationLine[], index: number): boolean {
  const [foreign, , options] = lines[index]!;
  // The last line never wants a reply, even if the author asks for one, because nothing follows
  // it.
  return index < lines.length - 1 && (options?.wantsReply ?? foreign.includes("?"));
}

export function speakerPairsByLine({
  speakers,
  lines,
}: Conversation): [left: PictureFigure, right: PictureFigure][] {
  let [left, right] = speakers;
  return lines.map(([, , options]) => {
    left = options?.left ?? left;
    right = options?.right ?? right;
    return [left, right];
  });
}

function facesOf(
  media: LessonMediaCollector,
  speakerPairs: readonly [left: PictureFigure, right: PictureFigure][],
  side: 1 | 2,
): Map<PictureFigure, SpeakerFace> {
  // A figure that returns later is listed once, at its first appearance, and so reuses its
  // pictures.
  const figures = new Set(speakerPairs.map((figures) => figures[side - 1]!));
  const use = side === 1 ? "speaker1" : "speaker2";
  return new Map(
    [...figures].map((figure, change) => {
      // The first figure gets no letter and the second gets "b": "person1", then "person1b". The
      // letters last for eight figures on a side.
      const name = `images/person${side}${change ? "abcdefgh"[change] : ""}`;
      return [
        figure,
        {
          picture: media.addPicture(`${name}.png`, figure, use),
          talking: media.addPicture(`${name}talks.png`, talking(figure), use),
        },
      ];
    }),
  );
}

/** Returns the path of a speaker's picture. Grammar lessons that borrow a line from the conversation show it. */
export const speakerPicturePath = (lesson: number, speaker: 1 | 2): string =>
  `convo/images/convo${lesson}${speaker === 1 ? "A" : "B"}.jpg`;

const englishRecording = (media: LessonMediaCollector, name: string, text: string, voice: Voice) =>
  media.add(`convo/audio/${name}.mp3`, { kind: "speech", ...spokenText(text, "en"), voice, speed: "fast" });

/**
 * Marks only the first word, so in "ana luis" only "ana" talks.
 */
const talking = (figure: string) => figure.replace(/^[\w-]+/, "$&.talking");

/** Returns the picture line of the background: "| park" for "ana luis | park". The people are drawn separately. */
const backgroundOf = (line: string): string => `|${line.split("|")[1] ?? ""}`;
