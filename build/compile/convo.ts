/*
 * Turns a conversation of two speakers into one item per line, with its picture, recordings, faces
 * and flags for exercises, and collects the media they need. Lines count from 1, and that number
 * decides who speaks, which figure a speaker shows and how the recordings are named. Prompts are
 * found first, wrong replies are chosen with their help, and the items then carry both as flags.
 * Registering a file with LessonMedia also gives back the value that the item stores for it.
 */
import { audioTitle } from "../../course/convo/audio-titles.ts";
import { conversationCatalogue } from "../../course/convo/catalogue.ts";
import { englishPrompts, firstOfStory } from "../../course/convo/prompts.ts";
import { figureAt, speakerOfLine } from "../../course/convo/speakers.ts";
import type { Conversation, Line, Speaker } from "../../course/forms.ts";
import { lessonAt } from "../../course/map.ts";
import type { ConvoLessonContent, ConvoLine, Face } from "../../course/records.ts";
import { speakerOfFigure } from "../media/pictures/speaker.ts";
import { voicesOf } from "../media/speech/voices.ts";
import type { Voice } from "../media/wish.ts";
import { type CompiledLesson, LessonMedia } from "./lesson.ts";
import { spoken } from "./text.ts";

export function compileConversation(
  number: number,
  { title, speakers, picture, lines }: Conversation,
): CompiledLesson<"convo", ConvoLessonContent> {
  const media = new LessonMedia("convo", number);
  media.thumbnail(picture);
  const place = media.picture("images/background.png", placeOf(picture), "place");
  const faces = speakers.map((speaker, index) => facesOf(media, speaker, index));
  for (const speaker of [1, 2] as const) {
    const line = `${talking(figuresOf(speakers[speaker - 1]!)[0]!)} ${placeOf(picture)}`;
    media.shared(scenePicture(number, speaker), { kind: "picture", line, use: "lesson" });
  }
  const titled = title ? `[${title}]. ${audioTitle(number)}` : audioTitle(number);
  const titleRecording = inEnglish(media, `title${number}`, titled, "narrator");

  const { notAsked, onlyOffered, replies } = conversationCatalogue[number]!;
  const prompts = promptsOf(lines);
  const wrongReplies = [1, 2].flatMap((speaker) =>
    wrongRepliesTo(speaker as 1 | 2, lines, prompts, replies[speaker - 1]!),
  );
  const items = lines.map(([foreign, english, options], index): ConvoLine => {
    const line = index + 1;
    const speaker = speakerOfLine(line);
    // Figures and faces of a speaker are lists of the same length, so one index fits both; an
    // index past the end falls back to the first.
    const now = <Of>(figures: Of[], of: 1 | 2) => figures[figureAt(number, of, line)] ?? figures[0]!;
    const people = ([1, 2] as const).map((of) => speakerOfFigure(now(figuresOf(speakers[of - 1]!), of)));
    // The voices are chosen for the pair as it looks at this line, and the speaker picks one of
    // the two.
    const voice = voicesOf(people[0]!, people[1]!)[speaker - 1]!;
    const said = spoken(options?.say ?? foreign);
    const turn = Math.ceil(line / 2);
    // Flags appear where a line departs from the usual and are absent otherwise. A line in
    // notAsked is neither asked nor offered, while one that is just in onlyOffered loses the
    // asking alone.
    return {
      kind: "sentence",
      foreign,
      english,
      picture: place,
      fast: media.sound(`sounds/${speaker}fast${turn}`, said, voice),
      slow: media.sound(`sounds/${speaker}slow${turn}`, said, voice, "slow"),
      card: { lesson: number, item: line, category: "d" },
      speaker,
      inEnglish: inEnglish(media, englishPrompts[number]![index]!, english, voice),
      faces: [now(faces[0]!, 1), now(faces[1]!, 2)],
      ...((notAsked.includes(line) || onlyOffered.includes(line)) && { asked: false }),
      ...(notAsked.includes(line) && { offered: false }),
      ...(prompts.includes(line) && { wantsReply: true }),
      ...(wrongReplies.includes(line) && { isReply: true }),
      ...(options?.alsoAnsweredBy && { alsoAnsweredBy: options.alsoAnsweredBy }),
    };
  });
  const cover = media.picture("images/cover.jpg", picture);
  return {
    content: { lessonNumber: number, lessonTitle: titleOf(number, title), cover, titleRecording, items },
    media: media.files,
  };
}

/** As the menu has it. */
const englishTitle = (number: number) => lessonAt(`convo${number}`).caption[0];

function titleOf(number: number, title: string | undefined): string {
  const english = englishTitle(number);
  // In a story only the first space becomes a dash: a caption "Lima Day Two" gives "Lima - Day
  // Two".
  return number < firstOfStory ? `${title} (${english})` : `Travel Story: ${english.replace(" ", " - ")}`;
}

/** The lines that want a reply; the next line gives it. */
const promptsOf = (lines: Line[]): number[] =>
  lines.slice(0, -1).flatMap(([foreign, , options], index) => {
    // The author's choice beats the question mark: wantsReply false keeps a question from being a
    // prompt. The last line is cut off beforehand, as no line follows to answer it.
    const wantsReply = options?.wantsReply ?? foreign.includes("?");
    return wantsReply ? [index + 1] : [];
  });

/**
 * Lines to choose from as replies to those of one speaker. The very first line is no reply. Replies to other
 * questions are the best wrong ones, so they come first where not all are wanted.
 */
function wrongRepliesTo(speaker: 1 | 2, lines: Line[], prompts: number[], howMany: number): number[] {
  const others = lines.flatMap(([, , options], index) =>
    index > 0 && speakerOfLine(index) === speaker && options?.offered !== false ? [index + 1] : [],
  );
  const isReply = (line: number) => prompts.includes(line - 1);
  // With others 2, 4 and 6, prompts [3] and two wanted, the result is [4, 2].
  return [...others.filter(isReply), ...others.filter((line) => !isReply(line))].slice(0, howMany);
}

function facesOf(media: LessonMedia, speaker: Speaker, index: number): Face[] {
  const use = index === 0 ? "speaker1" : "speaker2";
  return figuresOf(speaker).map((figure, change) => {
    const name = `images/person${index + 1}${["", "b", "c"][change]}`;
    return {
      picture: media.picture(`${name}.png`, figure, use),
      talking: media.picture(`${name}talks.png`, talking(figure), use),
    };
  });
}

/** In the folder that all conversations share: one of the speakers, beside a line that another lesson borrows. */
export const scenePicture = (lesson: number, speaker: 1 | 2): string =>
  `convo/images/convo${lesson}${speaker === 1 ? "A" : "B"}.jpg`;

/** What the audio course says in English. */
const inEnglish = (media: LessonMedia, name: string, text: string, voice: Voice) =>
  media.shared(`convo/audio/${name}.mp3`, { kind: "speech", ...spoken(text, "en"), voice, speed: "fast" });

/**
 * "ana smiling" becomes "ana.talking smiling"; a line that doesn't start with a word stays as it
 * is.
 */
const talking = (figure: string) => figure.replace(/^[\w-]+/, "$&.talking");

/** Where a picture line plays, without its people: they stand before it. */
const placeOf = (line: string): string => `|${line.split("|")[1] ?? ""}`;

export const figuresOf = (speaker: Speaker): string[] => (typeof speaker === "string" ? [speaker] : speaker);
