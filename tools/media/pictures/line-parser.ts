// The grammar of a picture line:  figures | place time weather marks
//   figure = [*][count ]name[.like][:doing][+held][>thought][!said][~face], "no" before it crosses it out,
//   and a word such as "on" or "under" puts it somewhere.
import { READY_MADE_LINES } from "./ready-made-lines.ts";

/** A line that cannot be drawn; the message is written for the author. */
export class LineFault extends Error {}

/** A drawing by its name, or words written as they stand when the author quotes them. */
export type Content = { name: string } | { words: string };

export interface Figure {
  count: number;
  name: string;
  /** "big", "red", "old" ... */
  looks: string[];
  /** What a person does, or what a sign says: woman:write, colour:red. */
  doing?: string;
  held?: Content;
  thought?: Content;
  said?: Content;
  face?: string;
  /** Marked with * as the one that is meant. */
  pointedAt: boolean;
  /** Crossed out. */
  crossedOut: boolean;
  position?: { word: string; figures: Figure[] };
}

export interface PictureLine {
  figures: Figure[];
  /** Everything after the bar: place, time, weather, marks. */
  setting: string[];
}

const POSITIONS: Record<string, string> = {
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
};

const CONTENTS = { "+": "held", ">": "thought", "!": "said" } as const;

export const parseLine = (line: string): PictureLine => parseWords(line, true);

function parseWords(line: string, allowsReadyMade = false): PictureLine {
  const words = split(line);
  const bar = words.indexOf("|");
  const setting = (bar < 0 ? [] : words.slice(bar + 1)).map((word) => word.toLowerCase());
  if (setting.includes("|")) throw new LineFault("a line has one bar: figures | place time weather");
  const written = bar < 0 ? words : words.slice(0, bar);
  const idea =
    allowsReadyMade && written.length === 1 ? READY_MADE_LINES[written[0]!.toLowerCase()] : undefined;
  if (idea) {
    const ready = parseWords(idea);
    return { figures: ready.figures, setting: [...ready.setting, ...setting] };
  }
  const figures = parseFigures(written);
  if (!figures.length && !setting.length) throw new LineFault("the line is empty");
  return { figures, setting };
}

/** Words are parted by blanks; a text in quotes keeps its own. */
function split(line: string): string[] {
  return line.replace(/\|/g, " | ").match(/(?:'[^']*'|"[^"]*"|[^\s'"]|['"])+/g) ?? [];
}

function parseFigures(words: string[]): Figure[] {
  const figures: Figure[] = [];
  let count = 1;
  let crossedOut = false;
  let position: Figure["position"];
  for (const [index, word] of words.entries()) {
    const positionWord = POSITIONS[word.toLowerCase()];
    if (/^\d+$/.test(word) && !/^(\d+)?$/.test(words[index + 1] ?? "")) {
      count = Number(word);
    } else if (word === "no" || word === "not") {
      crossedOut = true;
    } else if (positionWord) {
      const owner = figures.at(-1);
      if (!owner) throw new LineFault(`"${word}" needs something before it: cat ${word} table`);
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
    throw new LineFault("a word such as on or under needs something after it");
  return figures;
}

function parseFigure(word: string): Figure {
  const pointedAt = word.startsWith("*");
  const parts =
    (pointedAt ? word.slice(1) : word).match(/^[^:+>!~]+|[:+>!~](?:'[^']*'|"[^"]*"|[^:+>!~])*/g) ?? [];
  const [head = "", ...rest] = parts;
  if (!head || /^[:+>!~]/.test(head)) throw new LineFault(`"${word}" has no name before "${word[0]}"`);
  // A dot parts looks from the name, but not in clock8.30
  const [name = "", ...looks] = /\d\.\d/.test(head) ? [head] : head.split(".");
  if (!name) throw new LineFault(`"${word}" has no name`);
  const figure: Figure = { count: 1, name: name.toLowerCase(), looks, pointedAt, crossedOut: false };
  for (const part of rest) {
    const mark = part[0]!;
    const quoted = /^(['"])(.*)\1$/.exec(part.slice(1))?.[2];
    const value = quoted ?? part.slice(1);
    if (!value) throw new LineFault(`"${word}" has nothing after "${mark}"`);
    if (mark === ":") figure.doing = figure.doing ? `${figure.doing}:${value}` : value;
    else if (mark === "~") figure.face = value.toLowerCase();
    else {
      const content = quoted === undefined ? { name: value.toLowerCase() } : { words: quoted };
      figure[CONTENTS[mark as keyof typeof CONTENTS]] = content;
    }
  }
  return figure;
}
