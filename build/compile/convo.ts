import { conversationCatalogue } from "../../course/convo/catalogue.ts";
import { englishPrompts, firstOfStory } from "../../course/convo/prompts.ts";
import type { Conversation, Line, Speaker } from "../../course/forms.ts";
import { lessonAt } from "../../course/map.ts";
import {
  convoLineMedia,
  linePicture,
  speakerOfLine,
  speakerPicture,
  talkingPicture,
} from "../../course/media-names.ts";
import type { ConvoLessonContent } from "../../course/records.ts";
import { voiceOfFigure } from "../media/pictures/speaker.ts";
import type { Voice } from "../media/wish.ts";
import { btnColor, type CompiledLesson, LessonMedia } from "./lesson.ts";
import { spoken } from "./text.ts";

export function compileConversation(
  number: number,
  conversation: Conversation,
): CompiledLesson<"convo", ConvoLessonContent> {
  const { lines } = conversation;
  const { notAsked, onlyOffered, replies } = conversationCatalogue[number]!;
  const prompts = promptsOf(lines);
  const content: ConvoLessonContent = {
    lessonNumber: number,
    lessonTitle: titleOf(number, conversation.title),
    forExamples: lines.map(([foreign]) => foreign),
    engExamples: lines.map(([, english]) => english),
    btnColor,
    quizConvoArray: lines
      .map((_, index) => index + 1)
      .filter((line) => !notAsked.includes(line) && !onlyOffered.includes(line)),
    numToRemove: notAsked,
    quizQuestions: prompts,
    person1Answers: wrongReplies(1, lines, prompts, replies[0]),
    person2Answers: wrongReplies(2, lines, prompts, replies[1]),
  };
  return { content, media: conversationMedia(number, conversation).files };
}

/** As the menu has it. */
const englishTitle = (number: number) => lessonAt(`convo${number}`).caption[0];

function titleOf(number: number, title: string | undefined): string {
  const english = englishTitle(number);
  return number < firstOfStory ? `${title} (${english})` : `Travel Story: ${english.replace(" ", " - ")}`;
}

/** Numbers of the lines that want a reply; the next line gives it. */
const promptsOf = (lines: Line[]): number[] =>
  lines.slice(0, -1).flatMap(([foreign, , options], index) => {
    const wantsReply = options?.wantsReply ?? foreign.includes("?");
    return wantsReply ? [index + 1] : [];
  });

/**
 * Replies to choose from for the lines of one speaker, as places in the list of lines. The very first line is no
 * reply. Replies to other questions are the best wrong ones, so they come first where not all are wanted.
 */
function wrongReplies(to: 1 | 2, lines: Line[], prompts: number[], howMany: number): number[] {
  const places = lines.flatMap(([, , options], place) =>
    place > 0 && speakerOfLine(place) === to && options?.offered !== false ? [place] : [],
  );
  const isReply = (place: number) => prompts.includes(place);
  const best = [...places.filter(isReply), ...places.filter((place) => !isReply(place))];
  return best.slice(0, howMany).sort((one, other) => one - other);
}

function conversationMedia(number: number, { title, speakers, picture, lines }: Conversation): LessonMedia {
  const media = new LessonMedia("convo", number);
  media.thumbnail(picture);
  media.picture("images/cover.jpg", picture);
  media.picture("images/background.png", placeOf(picture), "place");
  const people = new Map(
    speakers.flatMap((speaker, index) =>
      figuresOf(speaker).map((figure, change) => [
        `images/person${index + 1}${["", "b", "c"][change]}.png`,
        figure,
      ]),
    ),
  );
  for (const [name, figure] of people) {
    const use = name.startsWith("images/person1") ? "speaker1" : "speaker2";
    media.picture(name, figure, use);
    media.picture(talkingPicture(name), talking(figure), use);
  }
  for (const [index, speaker] of speakers.entries()) {
    const line = `${talking(figuresOf(speaker)[0]!)} ${placeOf(picture)}`;
    media.shared(`convo/${linePicture(number, index === 0 ? 1 : 2)}`, {
      kind: "picture",
      line,
      use: "lesson",
    });
  }
  const [first] = figuresOf(speakers[0]);
  const english = englishTitle(number).replace("#", "");
  media.shared(`convo/audio/title${number}.mp3`, {
    kind: "speech",
    ...spoken(title ? `[${title}]. ${english}.` : `Travel Story. ${english}.`, "en"),
    voice: "woman",
    speed: "fast",
  });
  for (const [index, [foreign, english, options]] of lines.entries()) {
    const speaker = speakerOfLine(index + 1);
    const figure = people.get(speakerPicture(number, speaker, index + 1)) ?? first!;
    const voice = speaker === 1 ? voiceOfFigure(figure) : voiceBeside(figure, first!);
    const { fast, slow } = convoLineMedia(index + 1);
    const said = spoken(options?.say ?? foreign);
    media.sound(fast, said, voice);
    media.sound(slow, said, voice, "slow");
    const prompt = englishPrompts[number]![index];
    media.shared(`convo/audio/${prompt}.mp3`, {
      kind: "speech",
      ...spoken(english, "en"),
      voice,
      speed: "fast",
    });
  }
  return media;
}

const talking = (figure: string) => figure.replace(/^[\w-]+/, "$&.talking");

/** Where a picture line plays, without its people: they stand before it. */
export const placeOf = (line: string): string => `|${line.split("|")[1] ?? ""}`;

export const figuresOf = (speaker: Speaker): string[] => (typeof speaker === "string" ? [speaker] : speaker);

/** Two women or two men who talk to each other must not sound alike. */
function voiceBeside(figure: string, other: string): Voice {
  const voice = voiceOfFigure(figure);
  if (voice !== voiceOfFigure(other) || voice === "child") return voice;
  return voice === "man" ? "secondMan" : "secondWoman";
}
