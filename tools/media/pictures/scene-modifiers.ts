// The words that authors write after the place, as in "| park night rain".

import { snowflakes } from "./places/scenery.ts";
import { circle, filledPath, rect, repeat, SCENE_HEIGHT, SCENE_WIDTH, strokedPath, text } from "./svg.ts";
import { placedDrawing } from "./things/drawings.ts";

/**
 * What a word changes in the scene. sceneModifierLayers turns the drawing functions into layers,
 * while drawScene reads closeUp itself and hands the modifiers on to the background.
 */
export interface SceneModifier {
  /**
   * Separated by spaces, so a synonym of several words needs hyphens, as in "long-ago".
   */
  synonyms?: string;
  /**
   * Lies on the background but below the figures, so a tint here leaves people in their own
   * colors.
   */
  behindFigures?: (isOutdoors: boolean, figureNames: string[]) => string;
  /**
   * Covers the figures and the place's foreground too, but not the corner badges.
   */
  overEverything?: () => string;
  /** The name of the drawing that shows this weather in a room, as a small symbol in the corner of the picture. */
  badgeIndoors?: string;
  skyColors?: [top: string, bottom: string];
  replacementSun?: string;
  closeUp?: boolean;
  /**
   * Drawn from 0, 0, because drawScene moves it into place. Keep it at most 196 wide and less than
   * 96 high: drawScene looks for a free spot of that width, and stacks several badges 96 apart.
   */
  cornerBadge?: () => string;
}

const veil = (color: string, opacity: number) =>
  `<rect width="${SCENE_WIDTH}" height="${SCENE_HEIGHT}" fill="${color}" opacity="${opacity}"/>`;

/** If an author draws one of these, the night has no other moon. */
const IN_NIGHT_SKY = ["full-moon", "crescent-moon", "star"];

const GRAY_SKY: SceneModifier["skyColors"] = ["#7f93a8", "#cfd9e3"];
const sunDisc = (x: number, y: number, r: number, color: string) =>
  circle(x, y, r, "#ffb52e") + circle(x, y, r * 0.8, color);

/**
 * The positions come from the index, not from chance, because the same line must always give the
 * same SVG. Drop 6, for example, starts at x = 12 + 822 % 784 = 50 and y = 534 % 480 = 54.
 */
const raindrops = (opacity: number) =>
  `<g opacity="${opacity}">${repeat(64, (i) => strokedPath(`M${12 + ((i * 137) % 784)} ${(i * 89) % 480}l-7 24`, "#4a90d9", 4))}</g>`;
const gusts = () =>
  [70, 150, 330]
    .map((y, i) =>
      strokedPath(
        `M${60 + i * 190} ${y}h150q36 0 36 -24t-28 -24M${100 + i * 190} ${y + 26}h130`,
        "#ffffff",
        7,
      ),
    )
    .join("") +
  repeat(
    7,
    (i) =>
      `<g transform="translate(${90 + i * 104} ${110 + ((i * 67) % 240)}) rotate(${i * 50})">${filledPath("M-12 0Q0 -12 12 0Q0 12 -12 0Z", i % 2 ? "#e08e2b" : "#7fae4f")}</g>`,
  );

/**
 * Three calendar sheets for the day before, today and the day after, with the chosen one in red.
 * It returns a function, so nothing is drawn until a scene uses the modifier.
 */
const dayBadge = (day: -1 | 0 | 1) => () =>
  rect(0, 0, 196, 84, "#ffffff", 14) +
  [-1, 0, 1]
    .map((sheet, i) => {
      const [paper, edge, ink] =
        sheet === day ? ["#ef476f", "#b5203f", "#ffffff"] : ["#dfe5ec", "#b9c4d0", "#8796a8"];
      const x = 10 + i * 60;
      // Today has a dot. The sign of the sheet turns the triangle: -1 puts its tip on the left, 1
      // on the right.
      const symbol =
        sheet === 0
          ? circle(x + 26, 51, 8, ink!)
          : filledPath(`M${x + 26 + sheet * 10} 51l${-sheet * 14} -10v20z`, ink!);
      return rect(x, 14, 52, 58, paper!, 8) + rect(x, 14, 52, 16, edge!, 6) + symbol;
    })
    .join("");

/**
 * The future's arrow runs clockwise around the clock. For the past, a scale of -1 mirrors it,
 * hands included, about the middle of the badge at x = 58.
 */
const pastOrFutureBadge = (ahead: boolean) => () =>
  rect(0, 0, 116, 84, "#ffffff", 14) +
  `<g transform="translate(58 42) scale(${ahead ? 1 : -1} 1)">${strokedPath("M-22 -12A25 25 0 1 0 2 -25", "#ef476f", 8)}${filledPath("M-2 -40L22 -25L-2 -10Z", "#ef476f")}${strokedPath("M0 -10V4L9 10", "#33415c", 6)}</g>`;

/**
 * A week of seven boxes. The list is the order in which they are filled, so that a few red ones
 * are spread out: a count of 2 fills boxes 0 and 2, and 5 leaves only 1 and 3 gray.
 */
const frequencyBadge = (count: number) => () =>
  rect(0, 0, 196, 60, "#ffffff", 14) +
  repeat(7, (i) =>
    rect(
      10 + i * 25.5,
      14,
      21,
      32,
      [0, 2, 4, 6, 5, 1, 3].slice(0, count).includes(i) ? "#ef476f" : "#dfe5ec",
      6,
    ),
  );

const symbolBadge = (symbol: string, color: string) => () =>
  circle(44, 44, 44, "#ffffff") + circle(44, 44, 37, color) + text(symbol, 44, 43, 54, "#ffffff");

/** Draws a question mark in a speech bubble. In a circle, it would look like a help button. */
const questionBadge = () =>
  rect(0, 0, 96, 74, "#ffffff", 24) +
  filledPath("M20 66L16 92L46 70Z", "#ffffff") +
  text("?", 48, 36, 56, "#2f6fde");

/**
 * drawScene passes true for isOutdoors if there is no place at all, so weather is then drawn in
 * full.
 */
export function sceneModifierLayers(
  modifier: SceneModifier,
  isOutdoors: boolean,
  figureNames: string[],
): { behind: string; front: string; badge?: string } {
  // In a room, the small symbol replaces all other layers, so that it doesn't rain on the
  // furniture. Modifiers without such a symbol, such as "night", draw their layers indoors too.
  if (isOutdoors || !modifier.badgeIndoors) {
    return {
      behind: modifier.behindFigures?.(isOutdoors, figureNames) ?? "",
      front: modifier.overEverything?.() ?? "",
      badge: modifier.cornerBadge?.(),
    };
  }
  const badge = rect(0, 0, 104, 90, "#ffffff", 14) + placedDrawing(modifier.badgeIndoors, 52, 84, 80);
  return { behind: "", front: "", badge };
}

/**
 * Helpers such as dayBadge and sunDisc are called while this table is built, so they must be
 * declared above it.
 */
export const SCENE_MODIFIERS: Record<string, SceneModifier> = {
  yesterday: { synonyms: "last-week", cornerBadge: dayBadge(-1) },
  today: { synonyms: "now", cornerBadge: dayBadge(0) },
  tomorrow: { synonyms: "next-week", cornerBadge: dayBadge(1) },
  past: { synonyms: "ago before long-ago once", cornerBadge: pastOrFutureBadge(false) },
  future: { synonyms: "soon later some-day will", cornerBadge: pastOrFutureBadge(true) },
  always: { synonyms: "every-day daily", cornerBadge: frequencyBadge(7) },
  often: { synonyms: "usually", cornerBadge: frequencyBadge(5) },
  sometimes: { cornerBadge: frequencyBadge(2) },
  never: { cornerBadge: frequencyBadge(0) },

  morning: {
    synonyms: "sunrise dawn early",
    skyColors: ["#ffb199", "#fff0c9"],
    replacementSun: sunDisc(250, 250, 60, "#ffd93b"),
    behindFigures: () => veil("#ffcf7a", 0.1),
  },
  noon: {
    synonyms: "midday",
    skyColors: ["#4fb8f5", "#c9edff"],
    replacementSun: sunDisc(400, 62, 50, "#ffd93b"),
  },
  afternoon: {
    skyColors: ["#8fd3f9", "#fff1cf"],
    replacementSun: sunDisc(620, 150, 52, "#ffc93b"),
    behindFigures: () => veil("#ffd27a", 0.1),
  },
  evening: {
    synonyms: "sunset dusk",
    skyColors: ["#7b4b94", "#ff9a5c"],
    replacementSun: sunDisc(560, 262, 66, "#ff6b3d"),
    behindFigures: () => veil("#b5452d", 0.16),
  },
  night: {
    synonyms: "midnight dark",
    skyColors: ["#16224d", "#3d4f8a"],
    replacementSun: "",
    // A room only gets a slightly weaker veil. Outdoors, the moon and stars come after the veil,
    // so that it doesn't darken them. The remainder by 150 keeps the stars between y = 20 and 169,
    // high in the sky.
    behindFigures: (isOutdoors, figureNames) =>
      veil("#0b1d4d", isOutdoors ? 0.45 : 0.36) +
      (isOutdoors
        ? (figureNames.some((name) => IN_NIGHT_SKY.includes(name))
            ? ""
            : placedDrawing("crescent-moon", 690, 140, 84)) +
          repeat(14, (i) => circle(5 + ((i * 173) % 790), 20 + ((i * 59) % 150), 2.5, "#fff6c8"))
        : ""),
  },

  sunny: { badgeIndoors: "sun", synonyms: "good-weather", replacementSun: sunDisc(690, 84, 62, "#ffd93b") },
  cloudy: {
    badgeIndoors: "cloud",
    synonyms: "overcast clouds",
    skyColors: GRAY_SKY,
    behindFigures: () => placedDrawing("cloud", 190, 176, 160) + placedDrawing("cloud", 570, 206, 190),
  },
  rain: {
    badgeIndoors: "cloud-with-rain",
    synonyms: "rainy raining bad-weather",
    skyColors: GRAY_SKY,
    behindFigures: () => raindrops(0.85),
    // Faint drops at the same positions as those behind, so that rain also falls in front of
    // people without hiding them.
    overEverything: () => raindrops(0.3),
  },
  storm: {
    badgeIndoors: "cloud-with-lightning-and-rain",
    synonyms: "thunderstorm lightning",
    skyColors: GRAY_SKY,
    // The veil comes first, so that it darkens the place but not the cloud and the rain.
    behindFigures: () =>
      veil("#1d2b4d", 0.35) + placedDrawing("cloud-with-lightning", 590, 190, 190) + raindrops(0.8),
  },
  snowing: {
    badgeIndoors: "cloud-with-snow",
    synonyms: "snowfall snowy",
    skyColors: GRAY_SKY,
    behindFigures: () => snowflakes(46),
    overEverything: () => snowflakes(14, 46),
  },
  wind: { badgeIndoors: "wind-face", synonyms: "windy", behindFigures: gusts },
  fog: {
    badgeIndoors: "fog",
    synonyms: "foggy misty",
    // Bands over the figures, with gaps of 34 between them. Every other one is shifted by 100 to
    // the left.
    overEverything: () =>
      [120, 210, 300, 390]
        .map(
          (y, i) =>
            `<rect x="${i % 2 ? -60 : 40}" y="${y}" width="820" height="56" rx="28" fill="#f4f7fa" opacity=".62"/>`,
        )
        .join(""),
  },
  "close-up": { closeUp: true },

  not: {
    synonyms: "no isnt doesnt cannot",
    cornerBadge: () =>
      circle(44, 44, 44, "#ffffff") +
      circle(44, 44, 37, "#e5383b") +
      strokedPath("M30 30L58 58M58 30L30 58", "#ffffff", 10),
  },
  question: { synonyms: "?", cornerBadge: questionBadge },
  important: { synonyms: "! must", cornerBadge: symbolBadge("!", "#ff8c1a") },
  right: {
    synonyms: "correct yes",
    cornerBadge: () =>
      circle(44, 44, 44, "#ffffff") +
      circle(44, 44, 37, "#38a04a") +
      strokedPath("M26 46L39 59L63 31", "#ffffff", 10),
  },
};
