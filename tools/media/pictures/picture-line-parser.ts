// Parses the lines in which authors describe pictures. Their syntax:
//   figures | place time weather badges
//   figure = [*][count ]name[.adjective][:action][+held][>thought][!said][~face]
// "*" draws an arrow over a figure. The word "no" before a figure crosses it out. A word such as "on" or
// "under" after a figure says where it is. A badge is a small symbol in the corner, such as "yesterday", "not" or
// "question".

import { PICTURE_PRESETS } from "./picture-presets.ts";

/** The message tells the author what to change. */
export class PictureLineError extends Error {}

export type DrawingOrText = { name: string } | { words: string };

export interface ParsedFigure {
  count: number;
  name: string;
  adjectives: string[];
  /** What the figure does ("write" in woman:write), or the value that a sign shows ("red" in color:red). */
  action?: string;
  held?: DrawingOrText;
  thought?: DrawingOrText;
  said?: DrawingOrText;
  face?: string;
  pointedAt: boolean;
  crossedOut: boolean;
  position?: { word: string; figures: ParsedFigure[] };
}

export interface ParsedPictureLine {
  figures: ParsedFigure[];
  /** The words after the bar: place, time, weather and badges. */
  setting: string[];
}

const POSITIONS = new Map(
  Object.entries({
    on: "on",
    onto: "on",
    in: "in",
    inside: "in",
    into: "in",
    under: "under",
    below: "under",
    over: "over",
    above: "over",
    behind: "behind",
    "in-front-of": "front",
    before: "front",
    at: "at",
    beside: "beside",
    by: "beside",
    "next-to": "beside",
    near: "beside",
    "far-from": "far",
    between: "between",
    to: "to",
    towards: "to",
    from: "from",
  }),
);

const CONTENT_MARKS = { "+": "held", ">": "thought", "!": "said" } as const;

export const parsePictureLine = (line: string): ParsedPictureLine => parseLine(line, true);

function parseLine(line: string, allowsPreset = false): ParsedPictureLine {
  const words = splitWords(line);
  const bar = words.indexOf("|");
  const setting = (bar < 0 ? [] : words.slice(bar + 1)).map((word) => word.toLowerCase());
  if (setting.includes("|")) throw new PictureLineError("a line has one bar: figures | place time weather");
  const figureWords = bar < 0 ? words : words.slice(0, bar);
  const onlyWord = figureWords.length === 1 ? figureWords[0]!.toLowerCase() : "";
  const presetLine = allowsPreset && Object.hasOwn(PICTURE_PRESETS, onlyWord) && PICTURE_PRESETS[onlyWord];
  if (presetLine) {
    const preset = parseLine(presetLine);
    return { figures: preset.figures, setting: [...preset.setting, ...setting] };
  }
  const figures = parseFigures(figureWords);
  if (!figures.length && !setting.length) throw new PictureLineError("the line is empty");
  return { figures, setting };
}

function splitWords(line: string): string[] {
  return line.replace(/\|/g, " | ").match(/(?:'[^']*'|"[^"]*"|[^\s'"]|['"])+/g) ?? [];
}

function parseFigures(words: string[]): ParsedFigure[] {
  const figures: ParsedFigure[] = [];
  let count = 1;
  let crossedOut = false;
  let position: ParsedFigure["position"];
  for (const [index, word] of words.entries()) {
    const positionWord = POSITIONS.get(word.toLowerCase());
    if (/^\d+$/.test(word) && !/^(\d+)?$/.test(words[index + 1] ?? "")) {
      count = Number(word);
      if (count === 0)
        throw new PictureLineError(`"${word}" draws nothing: write "no" to cross something out`);
    } else if (word === "no" || word === "not") {
      crossedOut = true;
    } else if (positionWord) {
      const owner = figures.at(-1);
      if (!owner) throw new PictureLineError(`"${word}" needs something before it: cat ${word} table`);
      position = { word: positionWord, figures: [] };
      owner.position = position;
    } else if (word !== "and" && word !== "a" && word !== "the") {
      const figure = { ...parseFigure(word), count, crossedOut };
      if (position) {
        position.figures.push(figure);
        if (position.word !== "between" || position.figures.length === 2) position = undefined;
      } else {
        figures.push(figure);
      }
      count = 1;
      crossedOut = false;
    }
  }
  if (position && !position.figures.length)
    throw new PictureLineError("a word such as on or under needs something after it");
  return figures;
}

function parseFigure(word: string): ParsedFigure {
  const pointedAt = word.startsWith("*");
  const parts =
    (pointedAt ? word.slice(1) : word).match(/^[^:+>!~]+|[:+>!~](?:'[^']*'|"[^"]*"|[^:+>!~])*/g) ?? [];
  const [head = "", ...rest] = parts;
  if (!head || /^[:+>!~]/.test(head)) throw new PictureLineError(`"${word}" has no name before "${word[0]}"`);
  // A dot separates the name from adjectives, but not the minutes in clock8.30.
  const [name = "", ...adjectives] = /\d\.\d/.test(head) ? [head] : head.split(".");
  if (!name) throw new PictureLineError(`"${word}" has no name`);
  const figure: ParsedFigure = {
    count: 1,
    name: name.toLowerCase(),
    adjectives,
    pointedAt,
    crossedOut: false,
  };
  for (const part of rest) {
    const mark = part[0]!;
    const quoted = /^(['"])(.*)\1$/.exec(part.slice(1))?.[2];
    const value = quoted ?? part.slice(1);
    if (!value) throw new PictureLineError(`"${word}" has nothing after "${mark}"`);
    if (mark === ":") figure.action = figure.action ? `${figure.action}:${value}` : value;
    else if (mark === "~") figure.face = value.toLowerCase();
    else {
      const content = quoted === undefined ? { name: value.toLowerCase() } : { words: quoted };
      figure[CONTENT_MARKS[mark as keyof typeof CONTENT_MARKS]] = content;
    }
  }
  return figure;
}
