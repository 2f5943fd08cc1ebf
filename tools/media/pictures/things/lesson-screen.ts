// Draws the screen of a lesson with one part in color, for the tips that explain how lessons work.

import { circle, filledPath, polyline, rect, repeat, text } from "../svg.ts";
import type { OwnDrawings } from "./own-drawings.ts";

const PALE = "#dfe5ee";
const FADED = "#a8b3c6";
const BLUE = "#2a62c9";
const RED = "#c22f3d";
const INK = "#1c2340";
const LIT = "#ff9f1c";

type Kind = "words" | "grammar" | "verb" | "dialogue";
type Part = "settings" | "tabs" | "facts" | "picture" | "card" | "list" | "circles";

/**
 * `part` must be something that `kind` draws, or nothing lights up, and the types don't check
 * this: tabs need grammar or verb, facts need verb, circles need grammar, list needs words or
 * dialogue. Pieces of `card` carry their own x, measured from the middle of the screen, and their
 * color shows only when the card is the lit part.
 */
interface LessonScreen {
  kind: Kind;
  part: Part;
  card?: [words: string, x: number, color: string][];
}

const screenDefinitions: Record<string, LessonScreen> = {
  words: { kind: "words", part: "list" },
  genders: {
    kind: "words",
    part: "card",
    card: [
      ["gato", -42, BLUE],
      ["casa", 0, RED],
      ["hola", 41, INK],
    ],
  },
  settings: { kind: "words", part: "settings" },
  sections: { kind: "grammar", part: "tabs" },
  explained: { kind: "grammar", part: "picture" },
  marked: {
    kind: "grammar",
    part: "card",
    card: [
      ["Yo", -42, RED],
      ["soy Emma.", 12, BLUE],
    ],
  },
  circles: { kind: "grammar", part: "circles" },
  stem: { kind: "verb", part: "facts" },
  tabs: { kind: "verb", part: "tabs" },
  slow: { kind: "verb", part: "card", card: [["Yo hablo.", -10, BLUE]] },
  lines: { kind: "dialogue", part: "list" },
};

const WIDTH = 136;
const LEFT = -WIDTH / 2;

/**
 * Without `card` the sentence is a plain greeting. It appears faded, since the definitions that
 * light the card bring their own words.
 */
function screen({ kind, part, card = [["¡Hola!", 0, BLUE]] }: LessonScreen): string {
  const isLit = (name: Part) => name === part;
  const tone = (name: Part, color: string) => (isLit(name) ? color : PALE);
  // The lit part gets an orange plate behind it that sticks out 4 on each side. That makes it 144
  // wide, which still fits the white area of 148.
  const place = (name: Part, top: number, height: number, color: string) =>
    (isLit(name) ? rect(LEFT - 4, top - 4, WIDTH + 8, height + 8, LIT, 9) : "") +
    rect(LEFT, top, WIDTH, height, color, 6);
  const label = (name: Part, words: string, x: number, y: number, size: number, color: string) =>
    text(words, x, y, size, isLit(name) ? color : FADED);

  const tabs = kind === "verb" ? ["yo", "tú", "ella"] : ["Yo", "Tú"];
  // Shares the width after taking out gaps of 5: three verb tabs get (136 - 10) / 3 = 42 each, two
  // tabs get 65.5.
  const tabWidth = (WIDTH - 5 * (tabs.length - 1)) / tabs.length;
  const top =
    kind === "grammar" || kind === "verb"
      ? place("tabs", -164, 17, "#ffffff") +
        repeat(tabs.length, (i) => {
          const x = LEFT + i * (tabWidth + 5);
          const color = i === 0 ? "#ffffff" : BLUE;
          return (
            rect(x, -164, tabWidth, 17, isLit("tabs") && i === 0 ? BLUE : PALE, 5) +
            label("tabs", tabs[i]!, x + tabWidth / 2, -155.5, 12, color)
          );
        })
      : "";
  // An empty `top` means there is no tab row, so the picture moves up into that space. With tabs
  // ending at -147, starting at -141 leaves a gap of 6.
  const pictureTop = top ? -141 : -164;
  // Has to move together with cardTop: -78 and -70 for verbs, -92 and -84 otherwise, which keeps 8
  // between picture and card. Verbs can sit lower because they have no row at the foot.
  const pictureFoot = kind === "verb" ? -78 : -92;
  // The face is smaller than the hair circle and 2 lower, so the hair shows mainly as a rim on
  // top.
  const person = (x: number, shirt: string, hair: string) =>
    filledPath(
      `M${x - 13} ${pictureFoot}V-104Q${x} -120 ${x + 13} -104V${pictureFoot}Z`,
      tone("picture", shirt),
    ) +
    circle(x, -121, 10, isLit("picture") ? hair : "#ffffff") +
    circle(x, -119, 7.5, isLit("picture") ? "#f3c9a5" : "#ffffff");
  const picture =
    place("picture", pictureTop, pictureFoot - pictureTop, isLit("picture") ? "#dff1ff" : "#edf1f6") +
    person(-24, "#3b8cff", "#b06a2b") +
    person(24, "#ff7d55", "#2d2117");
  const facts = kind === "verb" ? bookSign(isLit("facts")) : "";
  const cardTop = kind === "verb" ? -70 : -84;
  const turtle =
    kind === "verb"
      ? filledPath(`M40 ${cardTop + 23}a9 9 0 0 1 18 0Z`, tone("card", "#14805a")) +
        circle(61, cardTop + 20, 3, tone("card", "#14805a"))
      : "";
  // An unlit card gets a gray box over the white one. Words and turtle come after it, or it would
  // cover them.
  const sentence =
    place("card", cardTop, 32, "#ffffff") +
    (isLit("card") ? "" : rect(LEFT, cardTop, WIDTH, 32, "#f4f6fa", 6)) +
    card.map(([words, x, color]) => label("card", words, x, cardTop + 16, 17, color)).join("") +
    turtle;
  const rows = ["Hello", "Thank you"];
  const foot =
    kind === "grammar"
      ? place("circles", -43, 25, "#ffffff") +
        repeat(5, (i) => {
          const x = -52 + i * 26;
          return (
            circle(x, -30.5, 10, tone("circles", BLUE)) +
            label("circles", String(i + 1), x, -30.5, 12, "#ffffff")
          );
        })
      : kind === "verb"
        ? ""
        : place("list", -46, 34, "#ffffff") +
          repeat(2, (i) => {
            // In a dialogue the rows are 110 wide and the second is shifted by 26, so it ends at
            // the right edge like an answer from the other speaker. Word lists use the full 136
            // for both.
            const aside = kind === "dialogue" && i === 1 ? 26 : 0;
            const width = kind === "dialogue" ? WIDTH - 26 : WIDTH;
            return (
              rect(LEFT + aside, -46 + i * 18, width, 16, isLit("list") && i === 0 ? BLUE : PALE, 4) +
              label("list", rows[i]!, LEFT + aside + width / 2, -38 + i * 18, 12, i === 0 ? "#ffffff" : BLUE)
            );
          });
  // Painted from back to front: the dark case, the white screen, then the parts. The book sign has
  // to follow the picture, because it lies on the picture's corner.
  return (
    rect(-80, -196, 160, 196, INK, 16) +
    rect(-74, -190, 148, 184, "#ffffff", 11) +
    top +
    picture +
    facts +
    sentence +
    foot +
    settingsSign(isLit("settings"))
  );
}

function bookSign(isLit: boolean): string {
  // `side` flips only the horizontal steps, so 1 and -1 give two mirrored pages that meet at the
  // spine, x = 54.
  const page = (side: 1 | -1) =>
    filledPath(
      `M54 -131q${side * 5} -4 ${side * 10} -2v13q${side * -5} -2 ${side * -10} 2Z`,
      isLit ? INK : FADED,
    );
  return (isLit ? circle(54, -124, 17, LIT) : circle(54, -124, 11, "#ffffff")) + page(1) + page(-1);
}

function settingsSign(isLit: boolean): string {
  const color = isLit ? INK : PALE;
  const slider = (y: number, knob: number) =>
    polyline(
      [
        [48, y],
        [66, y],
      ],
      2.4,
      color,
    ) + circle(knob, y, 3.2, color);
  return (isLit ? circle(57, -177, 16, LIT) : "") + slider(-181, 61) + slider(-173, 53);
}

/**
 * The prefix becomes part of the picture's name, so the entry `slow` is found as `screen-slow`.
 * The screen is built when draw is called.
 */
export const LESSON_SCREENS: OwnDrawings = Object.fromEntries(
  Object.entries(screenDefinitions).map(([name, part]) => [`screen-${name}`, { draw: () => screen(part) }]),
);
