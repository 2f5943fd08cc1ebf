/*
 * Maps the name of a sign, such as clock or price, to a function that turns the text after the
 * colon into a sprite. Each `draw` gets the value as text and, where its form matters, checks it
 * and throws a PictureLineError that tells the author what is wrong. What passes goes to a drawing
 * helper here, in calendar.ts or in family-tree.ts. Drawings made here stand on y = 0 around x =
 * 0, so heights are negative.
 */
import {
  DAYS,
  dateCalendarSheet,
  MONTHS,
  weekWithMarkedDays,
  yearNumberSheet,
  yearWithMarkedMonth,
} from "./calendar.ts";
import { COLORS } from "./colors.ts";
import { FAMILY_TREES, familyTreeSprite } from "./family-tree.ts";
import { PictureLineError } from "./picture-line-parser.ts";
import { layeredSprites, movedSprite, type Sprite } from "./sprite.ts";
import { circle, filledPath, rect, repeat, round, shade, strokedPath, text } from "./svg.ts";

interface Sign {
  synonyms?: string;
  example: string;
  /** Draws the sign, about 300 high. `value` is what it shows: "red" in color:red, "8.30" in clock8.30. */
  draw: (value: string, color?: string) => Sprite;
}

/**
 * Nothing measures the SVG, so the caller must state the size that it really drew, or neighbors in
 * a row would overlap.
 */
const sprite = (width: number, height: number, svg: string): Sprite => ({
  svg,
  left: width / 2,
  right: width / 2,
  top: height,
});

/**
 * Puts a comma wherever the digits that follow make whole groups of three: 1500 gives 1,500 and
 * 999 stays. `\B` keeps a comma from the front of 123456.
 */
const withThousandsCommas = (digits: string) => digits.replace(/\B(?=(\d{3})+(?!\d))/g, ",");

/**
 * Angles start at the top and grow clockwise, hence sine for x and minus cosine for y. `inside`
 * lies on the face but beneath marks and hands. The hour hand moves with the minutes: 8.30 gives
 * 8.5 * 30 = 255 degrees. Hours 12 and 24 both become 0.
 */
function clock(x: number, y: number, r: number, hour: number, minute: number, inside = ""): string {
  const hand = (angle: number, length: number, width: number, color: string) =>
    strokedPath(
      `M${round(x)} ${round(y)}L${round(x + Math.sin(angle) * length)} ${round(y - Math.cos(angle) * length)}`,
      color,
      width,
    );
  const marks = repeat(12, (i) => {
    const angle = (i * Math.PI) / 6;
    return circle(
      x + Math.sin(angle) * r * 0.78,
      y - Math.cos(angle) * r * 0.78,
      i % 3 ? r * 0.04 : r * 0.075,
      "#33415c",
    );
  });
  return (
    circle(x, y, r, "#33415c") +
    circle(x, y, r * 0.9, "#fffdf5") +
    inside +
    marks +
    hand(((hour % 12) + minute / 60) * (Math.PI / 6), r * 0.46, r * 0.11, "#33415c") +
    hand((minute / 60) * 2 * Math.PI, r * 0.68, r * 0.075, "#e4572e") +
    circle(x, y, r * 0.08, "#33415c")
  );
}

function parseTime(value: string): [hour: number, minute: number] {
  const found = /^(\d{1,2})(?:[.:h](\d{2}))?$/.exec(value);
  const [hour, minute] = [Number(found?.[1]), Number(found?.[2] ?? 0)];
  // Without a match the hour is NaN, which no comparison catches, so `!found` has to be tested
  // too.
  if (!found || hour > 24 || minute > 59)
    throw new PictureLineError(`"${value}" is no time: write clock:8 or clock:8.30`);
  return [hour, minute];
}

/**
 * Hands the value back unchanged, so that a check can stand inside the expression that uses it.
 * Patterns need ^ and $, or a fitting piece would let the whole value through.
 */
const checkedValue = (value: string, pattern: RegExp, message: string) => {
  if (!pattern.test(value)) throw new PictureLineError(`"${value}" ${message}`);
  return value;
};

const CARD_COLORS = ["#f08a24", "#d9487d", "#2f7fd1", "#2b9a5b", "#7d55c7"];

/**
 * Works for up to 20 dots, ten in a row; a third row would land below the ground. For 13, the
 * upper row holds ten and the lower one three, at x = -40, 0 and 40.
 */
function dots(count: number, color: string): Sprite {
  const rows = count > 10 ? 2 : 1;
  const svg = repeat(count, (i) => {
    const [row, column] = [Math.floor(i / 10), i % 10];
    const inRow = row === rows - 1 ? count - 10 * row : 10;
    return circle((column - (inRow - 1) / 2) * 40, -24 - (rows - 1 - row) * 40, 15, color);
  });
  return sprite(Math.min(count, 10) * 40, 40 * rows, svg);
}

/**
 * Counts each character as 0.62 of the font size wide. Long words shrink to take at most 620, and
 * the card at most 710: `999,999,999` gets size 620 / 6.82 = 91 instead of 190.
 */
function card(words: string, color = "#ff9f1c"): Sprite {
  const size = Math.min(190, 620 / Math.max(2, words.length * 0.62));
  const width = Math.max(260, words.length * size * 0.62 + 90);
  return sprite(
    width,
    270,
    rect(-width / 2, -270, width, 260, color, 60) + text(words, 0, -140, size, "#ffffff"),
  );
}

export const SIGNS_WITH_VALUES: Record<string, Sign> = {
  clock: {
    synonyms: "time hour",
    example: "clock:8.30",
    draw: (value) => sprite(340, 340, clock(0, -170, 170, ...parseTime(value))),
  },
  number: {
    example: "number:1500",
    draw: (value) => {
      const number = Number(
        checkedValue(value.replace(/[,_]/g, ""), /^\d{1,9}$/, "is no number from 0 to 999999999"),
      );
      const color = CARD_COLORS[number % CARD_COLORS.length]!;
      const digits = card(withThousandsCommas(String(number)), color);
      // The card is lifted to make room for one or two rows of dots. Zero and numbers above 20 get
      // the card alone.
      return number >= 1 && number <= 20
        ? layeredSprites([movedSprite(digits, 0, number > 10 ? -92 : -52), dots(number, color)])
        : digits;
    },
  },
  letter: {
    example: "letter:ñ",
    draw: (value) =>
      card(
        checkedValue(value, /^\p{L}{1,2}$/u, "is no letter").toUpperCase() + value.toLowerCase(),
        "#457b9d",
      ),
  },
  color: {
    synonyms: "colour",
    example: "color:red",
    draw: (value) => {
      const name = value.toLowerCase();
      const color = Object.hasOwn(COLORS, name) && COLORS[name];
      if (!color) throw new PictureLineError(`"${value}" is no color: ${Object.keys(COLORS).join(", ")}`);
      const blot =
        "M-30 -300C60 -330 150 -270 160 -200C220 -180 210 -80 140 -60C110 10 20 10 -20 -20C-90 10 -170 -30 -160 -100C-220 -140 -180 -230 -120 -230C-110 -270 -70 -300 -30 -300Z";
      // The darker blot at the back peeks out below and to the right, because the front one is
      // shifted by -4 and -10.
      return sprite(
        400,
        320,
        `${filledPath(blot, shade(color, 0.86))}<g transform="translate(-4 -10)">${filledPath(blot, color)}</g>`,
      );
    },
  },
  sign: {
    synonyms: "text word",
    example: "sign:'SALIDA'",
    draw: (value, color = "#1f6fb5") => {
      const width = Math.max(220, value.length * 40 + 60);
      return sprite(
        width,
        300,
        rect(-8, -180, 16, 180, "#7b8ba3", 4) +
          rect(-width / 2, -300, width, 130, "#ffffff", 18) +
          rect(-width / 2 + 8, -292, width - 16, 114, color, 12) +
          text(value, 0, -235, 64, "#ffffff"),
      );
    },
  },
  day: {
    synonyms: "weekday",
    example: "day:monday",
    draw: (value) => {
      // Takes abbreviations such as mon. The length test refuses a single letter, and also an
      // empty value, with which every name would start.
      const day = DAYS.findIndex((name) => value.length > 1 && name.startsWith(value.toLowerCase()));
      if (day < 0) throw new PictureLineError(`"${value}" is no day: ${DAYS.join(", ")}`);
      return sprite(620, 240, weekWithMarkedDays([day]));
    },
  },
  often: {
    synonyms: "days-a-week",
    example: "often:3",
    draw: (value) => {
      const days = Number(checkedValue(value, /^[0-7]$/, "is no number of days from 0 to 7"));
      // The order spreads the marked days over the week: 3 marks the days 0, 2 and 4, and the gaps
      // fill up only from the fifth day on.
      return sprite(620, 240, weekWithMarkedDays([0, 2, 4, 6, 5, 1, 3].slice(0, days)));
    },
  },
  span: {
    synonyms: "minutes",
    example: "span:15",
    draw: (value) =>
      sprite(
        340,
        340,
        minutesClock(
          Number(checkedValue(value, /^([1-9]|[1-5]\d|60)$/, "is no number of minutes from 1 to 60")),
        ),
      ),
  },
  month: {
    example: "month:april",
    draw: (value) => {
      const month = MONTHS.findIndex((name) => value.length > 2 && name.startsWith(value.toLowerCase()));
      if (month < 0) throw new PictureLineError(`"${value}" is no month: ${MONTHS.join(", ")}`);
      return sprite(460, 340, yearWithMarkedMonth(month));
    },
  },
  date: {
    example: "date:24.12",
    draw: (value) => {
      const [day = 0, month = 0] = value.split(/[./-]/).map(Number);
      // Written as a negated condition because comparisons with NaN are false, so words end here
      // too, as does a missing month, which is 0.
      if (!(day >= 1 && day <= 31 && month >= 1 && month <= 12)) {
        throw new PictureLineError(`"${value}" is no date: write day and month, date:24.12`);
      }
      return sprite(320, 350, dateCalendarSheet(day, month - 1));
    },
  },
  year: {
    example: "year:1990",
    draw: (value) => sprite(440, 320, yearNumberSheet(checkedValue(value, /^\d{3,4}$/, "is no year"))),
  },
  ordinal: {
    synonyms: "place-in-line",
    example: "ordinal:3",
    draw: (value) => {
      // `parseInt` stops at the first character that is no digit, so 3rd counts as 3, while third
      // gives NaN and is refused.
      const position = Number.parseInt(value, 10);
      if (!(position >= 1)) throw new PictureLineError(`"${value}" is no ordinal such as 3`);
      return sprite(680, 200, queueWithMarkedPerson(position));
    },
  },
  fraction: {
    example: "fraction:3/4",
    draw: (value) => {
      const [parts = 0, whole = 0] = value.split("/").map(Number);
      if (!(parts >= 1 && whole >= parts && (whole <= 12 || whole === 100)))
        throw new PictureLineError(`"${value}" is no fraction such as 3/4`);
      return sprite(520, 320, pie(parts, whole));
    },
  },
  percent: {
    example: "percent:50",
    draw: (value) =>
      card(`${checkedValue(value.replace("%", ""), /^\d{1,3}$/, "is no percentage")}%`, "#38a04a"),
  },
  price: {
    synonyms: "cost",
    example: "price:25",
    draw: (value) =>
      card(`$${checkedValue(value.replace("$", ""), /^\d+([.,]\d\d)?$/, "is no price")}`, "#2b9a5b"),
  },
  relative: {
    example: "relative:aunt",
    draw: (value) => {
      const tree = Object.hasOwn(FAMILY_TREES, value) && FAMILY_TREES[value];
      if (!tree)
        throw new PictureLineError(
          `"${value}" is none of these relatives: ${Object.keys(FAMILY_TREES).join(", ")}`,
        );
      return familyTreeSprite(tree);
    },
  },
  temperature: {
    synonyms: "degrees",
    example: "temperature:30",
    draw: (value) => {
      const degrees = Number(checkedValue(value, /^-?\d{1,2}$/, "is no temperature"));
      // The column is lowest at -15 and full at 40: 30 degrees give 45 / 55 = 0.82, a rise of 180.
      // Its extra 20 at the bottom reach into the bulb, so no gap shows.
      const level = Math.max(0, Math.min(1, (degrees + 15) / 55));
      const color = degrees >= 25 ? "#e5383b" : degrees <= 8 ? "#2f6fde" : "#ff9f1c";
      return sprite(
        420,
        320,
        rect(-190, -316, 76, 250, "#ffffff", 38) +
          circle(-152, -54, 52, "#ffffff") +
          circle(-152, -54, 40, color) +
          rect(-166, -66 - 220 * level, 28, 220 * level + 20, color, 14) +
          text(`${degrees}°`, 60, -170, 150, color),
      );
    },
  },
};

function pie(parts: number, whole: number): string {
  const number = (size: number) =>
    `${text(String(parts), 160, -230, size, "#33415c")}${rect(105, -168, 110, 12, "#33415c", 6)}${text(String(whole), 160, -96, size, "#33415c")}`;
  // Draw hundredths as squares, because a hundred slices of a pie would be too thin to see.
  if (whole === 100) return hundredSquares(parts) + number(90);
  const edge = (i: number) => {
    const angle = (i / whole) * 2 * Math.PI;
    return `${round(-110 + Math.sin(angle) * 140)} ${round(-160 - Math.cos(angle) * 140)}`;
  };
  // An arc from a point to itself draws nothing, so one whole needs a circle. From two slices on,
  // none is larger than half, and the short arc (flag 0) is right.
  const slices = repeat(whole, (i) =>
    whole === 1
      ? circle(-110, -160, 140, "#ef476f")
      : `<path d="M-110 -160L${edge(i)}A140 140 0 0 1 ${edge(i + 1)}Z" fill="${i < parts ? "#ef476f" : "#ffffff"}" stroke="#33415c" stroke-width="6" stroke-linejoin="round"/>`,
  );
  return slices + number(110);
}

const hundredSquares = (marked: number) =>
  rect(-252, -302, 284, 284, "#33415c", 8) +
  repeat(100, (i) => {
    const [x, y] = [-248 + (i % 10) * 28, -298 + Math.floor(i / 10) * 28];
    return rect(x, y, 24, 24, i < marked ? "#ef476f" : "#ffffff");
  });

/**
 * 15 minutes end at 90 degrees with the short arc; above 30 the large-arc flag must be 1, or the
 * slice would bulge the wrong way.
 */
function minutesClock(minutes: number): string {
  const angle = (minutes / 60) * 2 * Math.PI;
  const slice =
    minutes === 60
      ? circle(0, -170, 146, "#ffb3c1")
      : `<path d="M0 -170V-316A146 146 0 ${minutes > 30 ? 1 : 0} 1 ${round(Math.sin(angle) * 146)} ${round(-170 - Math.cos(angle) * 146)}Z" fill="#ffb3c1"/>`;
  // `% 60` matters for the hour hand, which 60 minutes would move on to 1 o'clock.
  return clock(0, -170, 170, 12, minutes % 60, slice);
}

/**
 * Draws a queue in which one person is marked, for ordinals such as "third". Of a long queue, only the end is
 * visible.
 */
function queueWithMarkedPerson(position: number): string {
  // For 25, six places are drawn and 19 stay unseen: the first place becomes three dots, and the
  // others show 21 to 25.
  const count = position > 10 ? 6 : Math.max(5, position);
  const unseen = Math.max(0, position - count);
  const gap = 660 / count;
  const size = Math.min(1, gap / 92);
  return repeat(count, (i) => {
    const on = i + unseen === position - 1;
    const color = on ? "#ef476f" : "#c3ccd8";
    const x = -330 + gap * (i + 0.5);
    if (unseen && !i) return [-26, 0, 26].map((dot) => circle(x + dot, -14, 8, color)).join("");
    return (
      `<g transform="translate(${x} 0) scale(${size * (on ? 1.25 : 1)})">` +
      `${circle(0, -128, 30, color)}<path d="M-38 0V-44Q-38 -92 0 -92T38 -44V0Z" fill="${color}"/>${text(String(i + unseen + 1), 0, -40, position > 99 ? 36 : 46, "#ffffff")}</g>`
    );
  });
}
