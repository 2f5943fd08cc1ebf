// What follows the place in a line: the time, the weather and marks on the whole picture.

import { circle, HEIGHT, rect, repeat, stroke, WIDTH } from "./svg.ts";
import { put } from "./things/drawings.ts";

export interface Setting {
  also?: string;
  /** Laid over the place, behind the figures. */
  behind?: () => string;
  /** Laid over everything. */
  front?: () => string;
  /** Changes the colours of the sky. */
  grey?: boolean;
  /** A small sign in the upper left corner. */
  badge?: () => string;
}

const drops = () => repeat(70, (i) => stroke(`M${(i * 137) % 830} ${(i * 89) % 480}l-7 24`, "#4a90d9", 4));

const flakes = () => repeat(60, (i) => circle((i * 151) % 800, (i * 97) % 480, 3 + (i % 3), "#ffffff"));

/** Three calendar sheets, the one meant is red: yesterday, today, tomorrow. */
const days = (day: -1 | 0 | 1) => () =>
  rect(0, 0, 196, 84, "#ffffff", 14) +
  [-1, 0, 1]
    .map((sheet, i) => {
      const [paper, edge, ink] =
        sheet === day ? ["#ef476f", "#b5203f", "#ffffff"] : ["#dfe5ec", "#b9c4d0", "#8796a8"];
      const x = 10 + i * 60;
      const sign =
        sheet === 0
          ? circle(x + 26, 51, 8, ink!)
          : `<path d="M${x + 26 + sheet * 10} 51l${-sheet * 14} -10v20z" fill="${ink}"/>`;
      return rect(x, 14, 52, 58, paper!, 8) + rect(x, 14, 52, 16, edge!, 6) + sign;
    })
    .join("");

export const SETTINGS: Record<string, Setting> = {
  yesterday: { also: "past ago", badge: days(-1) },
  today: { also: "now", badge: days(0) },
  tomorrow: { also: "future soon", badge: days(1) },
  night: {
    also: "midnight dark",
    behind: () =>
      `<rect width="${WIDTH}" height="${HEIGHT}" fill="#0b1d4d" opacity=".55"/>${put("crescent-moon", 690, 140, 90)}`,
  },
  rain: { also: "rainy raining", grey: true, front: drops },
  snowing: { also: "snowy", grey: true, front: flakes },
};
