/*
 * Draws parts of a car as SVG strings, looked up by name in one table. Each entry joins shapes
 * from the helpers in svg.ts, and since SVG paints in document order, the order of the joined
 * strings decides what covers what. The shapes are mostly centred on x 0 and stand above y 0, with
 * negative y pointing up. Two entries borrow finished pictures: the seat belt puts a person from
 * the cast in the seat, and the stereo places musical notes. Nothing is drawn until an entry's
 * draw function is called.
 */
import { PEOPLE } from "../people/cast.ts";
import { drawPerson } from "../people/draw-person.ts";
import { circle, filledPath, oval, rect, repeat, strokedPath, text } from "../svg.ts";
import { placedDrawing } from "./drawings.ts";
import type { OwnDrawings } from "./own-drawings.ts";

/**
 * Keys are the main names; synonyms hold further names in one string, separated by spaces, which
 * is why a name of several words is written with hyphens.
 */
export const CAR_PARTS: OwnDrawings = {
  "steering-wheel": {
    // The spokes end under the rim's thick stroke, and the hub is painted last to cover the point
    // where they meet.
    draw: () =>
      `<circle cx="0" cy="-48" r="42" fill="none" stroke="#2d3748" stroke-width="12"/>${strokedPath("M-36 -52H36M0 -48V-12", "#4a5568", 13)}${circle(0, -48, 14, "#8b9bb0")}`,
  },
  engine: {
    synonyms: "motor",
    // The two feet reach down to y 0, so the block itself hangs 14 above the ground. The four ribs
    // are painted on the block and must follow it.
    draw: () =>
      rect(-40, -60, 80, 46, "#7f8ea1", 6) +
      rect(-30, -76, 60, 18, "#e5383b", 4) +
      rect(-56, -50, 18, 26, "#5b6b80", 4) +
      circle(50, -34, 15, "#5b6b80") +
      circle(50, -34, 6, "#c9d5e0") +
      repeat(4, (i) => rect(-32 + i * 18, -52, 8, 30, "#5b6b80", 2)) +
      rect(-32, -14, 16, 14, "#37475a") +
      rect(16, -14, 16, 14, "#37475a"),
  },
  brake: {
    synonyms: "brakes brake-pedal",
    // The ridges are slanted strokes, 16 apart, that lean the same way as the sides of the pedal.
    draw: () =>
      strokedPath("M18 -100L-6 -44", "#7f8ea1", 10) +
      filledPath("M-40 -44H26L14 -8H-50Z", "#37475a") +
      repeat(4, (i) => strokedPath(`M${-38 + i * 16} -36l-8 20`, "#c9d5e0", 4)),
  },
  "seat-belt": {
    synonyms: "seatbelt safety-belt",
    visibleArea: { x: -56, y: -122, width: 112, height: 122 },
    // The person is scaled to .56 and lowered by 62, so everything below about y -111 of the
    // person falls under y 0 and is clipped off, which makes the figure look seated. The clip is
    // on the outer group and thus in the picture's own units. The belt is painted after the person
    // and the buckle after the belt. The exclamation marks are no runtime checks: a cast without
    // this entry, or an entry without looks, would throw here.
    draw: () =>
      rect(-24, -122, 48, 34, "#4a5a72", 12) +
      filledPath("M-50 0L-44 -78Q-42 -92 -28 -92H28Q42 -92 44 -78L50 0Z", "#5f7290") +
      `<clipPath id="belted"><path d="M-60 -130H60V0H-60Z"/></clipPath><g clip-path="url(#belted)"><g transform="translate(0 62) scale(.56)">${drawPerson(PEOPLE.ana!.looks[0]!, { far: [14, 6], near: [14, 6] }).svg}</g></g>` +
      strokedPath("M-19 -52L17 -9M-20 -9H17", "#1b2330", 7) +
      strokedPath("M-19 -52L-34 -80", "#1b2330", 6) +
      rect(11, -18, 16, 14, "#e5383b", 3),
  },
  headlight: {
    synonyms: "headlights car-light",
    // The beams are translucent and lie over the body, reaching down to y 26 and out to x 112 on
    // both sides. The lamps are painted after them, so they stay bright where the beams begin.
    draw: () =>
      filledPath("M-44 -62L-32 -92H32L44 -62Z", "#2d3b52") +
      filledPath("M-38 -64L-28 -86H28L38 -64Z", "#a9defa") +
      rect(-50, -12, 18, 16, "#222b38", 4) +
      rect(32, -12, 18, 16, "#222b38", 4) +
      filledPath(
        "M-60 -8V-46Q-60 -66 -40 -66H40Q60 -66 60 -46V-8Q60 -4 54 -4H-54Q-60 -4 -60 -8Z",
        "#2f6fde",
      ) +
      rect(-20, -36, 40, 16, "#1d3f80", 5) +
      `<g opacity=".72">${filledPath("M-57 -42L-112 26H-32L-27 -34ZM57 -42L112 26H32L27 -34Z", "#ffe45e")}</g>` +
      [-42, 42].map((x) => circle(x, -38, 17, "#ffffff") + circle(x, -38, 13, "#ffd23f")).join(""),
  },
  windshield: {
    synonyms: "windscreen",
    // The glass is a smaller copy of the dark shape beneath it, and the difference between the two
    // is the visible frame.
    draw: () =>
      filledPath("M-58 -10L-40 -64H40L58 -10Z", "#37475a") +
      filledPath("M-50 -14L-35 -58H35L50 -14Z", "#bfe6ff") +
      strokedPath("M-20 -14L6 -46M16 -14L40 -40", "#37475a", 4),
  },
  "car-trunk": {
    synonyms: "trunk car-boot",
    // The luggage is painted after the dark opening and ends at y -42, a little below the
    // opening's edge at -46, so it overlaps the rear panel.
    draw: () =>
      filledPath("M-48 -62L-30 -100H30L48 -62Z", "#c1121f") +
      filledPath("M-56 -20V-54H56V-20Q56 -10 46 -10H-46Q-56 -10 -56 -20Z", "#e5383b") +
      rect(-44, -64, 88, 18, "#2d3748") +
      rect(-30, -60, 26, 18, "#b97f4f", 3) +
      rect(4, -62, 22, 20, "#4d9de0", 3) +
      rect(-16, -32, 32, 12, "#ffffff", 2) +
      circle(-38, -4, 9, "#222b38") +
      circle(38, -4, 9, "#222b38"),
  },
  "license-plate": {
    synonyms: "licence-plate number-plate",
    // The white plate is inset by 5 on all sides, which leaves an even blue border.
    draw: () =>
      rect(-62, -42, 124, 40, "#2f6fde", 6) +
      rect(-57, -37, 114, 30, "#ffffff", 3) +
      text("CJX 482", 0, -22, 24, "#1b2b4b"),
  },
  "car-tire": {
    synonyms: "car-wheel",
    // The spokes are 28 long and stay inside the pale disc of radius 32. The small hub comes last
    // and hides where they join.
    draw: () =>
      circle(0, -50, 50, "#222b38") +
      circle(0, -50, 32, "#c9d5e0") +
      repeat(5, (i) => {
        // Five spokes, 72 degrees apart. Subtracting a quarter turn makes the first one point
        // straight up, because y grows downwards in SVG.
        const angle = (i * 2 * Math.PI) / 5 - Math.PI / 2;
        // The end point is relative to the wheel's centre and rounded to one decimal, which keeps
        // the path short: spoke 0 becomes 0.0 -28.0 and spoke 1 becomes 26.6 -8.7.
        return strokedPath(
          `M0 -50l${(28 * Math.cos(angle)).toFixed(1)} ${(28 * Math.sin(angle)).toFixed(1)}`,
          "#7f8ea1",
          9,
        );
      }) +
      circle(0, -50, 9, "#5b6b80"),
  },
  "car-door": {
    draw: () =>
      filledPath("M-50 -4V-50L-20 -104H46V-4Z", "#e5383b") +
      filledPath("M-38 -54L-14 -96H38V-54Z", "#bfe6ff") +
      rect(18, -42, 20, 6, "#37475a", 3),
  },
  "car-battery": {
    // The terminals come first, so the lid hides their lower ends. Plus and minus are at x -29 and
    // 29, straight below the middle of the red and the dark terminal; move them together.
    draw: () =>
      rect(-38, -82, 18, 16, "#e5383b", 3) +
      rect(20, -82, 18, 16, "#1b2330", 3) +
      rect(-56, -72, 112, 18, "#5b6b80", 4) +
      rect(-52, -58, 104, 58, "#37475a", 5) +
      text("+", -29, -30, 38, "#ffffff") +
      text("–", 29, -30, 38, "#ffffff"),
  },
  "rear-view-mirror": {
    // The glass is inset by 7 on all sides. The road ends at y -39, exactly the lower edge of the
    // glass, and the little red car is painted on top of it.
    draw: () =>
      strokedPath("M0 -106V-78", "#37475a", 8) +
      rect(-64, -82, 128, 50, "#37475a", 22) +
      rect(-57, -75, 114, 36, "#bfe6ff", 16) +
      filledPath("M-34 -39L-5 -62H5L34 -39Z", "#7f8ea1") +
      rect(-11, -60, 22, 13, "#e5383b", 4),
  },
  "windshield-wiper": {
    synonyms: "windshield-wipers wiper",
    draw: () => {
      // Draws one wiper with its pivot at x, -10. The other points are offsets from x, so both
      // wipers stay identical. The pale swept fan comes first, then the arm, whose end at x + 16,
      // -34 nearly meets the middle of the blade.
      const wiper = (x: number) =>
        filledPath(`M${x} -10L${x - 34} -38A44 44 0 0 1 ${x + 32} -40Z`, "#e9f8ff") +
        strokedPath(`M${x} -10L${x + 16} -34`, "#1b2330", 4) +
        strokedPath(`M${x + 3} -25L${x + 31} -46`, "#1b2330", 7);
      // The rain is painted after the glass but before the wipers, so the fans wipe away the drops
      // beneath them. Remainders scatter the 13 drops the same way each time: drop 5 is at x 35, y
      // -59.
      return (
        filledPath("M-88 4L-66 -76Q-62 -90 -48 -90H48Q62 -90 66 -76L88 4Z", "#e5383b") +
        filledPath("M-72 -8L-56 -70Q-54 -78 -46 -78H46Q54 -78 56 -70L72 -8Z", "#8fc7ec") +
        repeat(13, (i) =>
          filledPath(`M${-50 + ((i * 37) % 100)} ${-74 + ((i * 11) % 20)}q5 8 0 10q-5 -2 0 -10Z`, "#2f7fd1"),
        ) +
        wiper(-28) +
        wiper(28) +
        rect(-80, -8, 160, 12, "#b5202a", 4)
      );
    },
  },
  "car-hood": {
    synonyms: "open-hood car-bonnet",
    // Painted from back to front: raised hood, engine bay, engine, then the front of the car,
    // whose top edge at y -50 hides the bottom of the bay.
    draw: () =>
      filledPath("M-46 -56L-36 -104H36L46 -56Z", "#1d4fae") +
      rect(-42, -66, 84, 20, "#2d3748") +
      rect(-24, -76, 48, 26, "#7f8ea1", 4) +
      rect(-14, -82, 28, 8, "#e5383b", 3) +
      filledPath("M-58 -18V-50H58V-18Q58 -10 48 -10H-48Q-58 -10 -58 -18Z", "#2f6fde") +
      circle(-42, -34, 9, "#ffe066") +
      circle(42, -34, 9, "#ffe066") +
      rect(-24, -38, 48, 12, "#1b2330", 3) +
      circle(-38, -4, 9, "#222b38") +
      circle(38, -4, 9, "#222b38"),
  },
  "exhaust-pipe": {
    synonyms: "exhaust tailpipe",
    // Only the rear of the car is drawn; its outline ends in a straight cut at x -96. The three
    // puffs grow from radius 10 to 18, rise and get paler as they move away from the pipe.
    draw: () =>
      filledPath("M-96 -66V-106H-66Q-50 -104 -34 -66Z", "#e5383b") +
      filledPath("M-96 -68V-98H-68Q-56 -96 -46 -68Z", "#bfe6ff") +
      filledPath("M-96 -18V-68H-16Q2 -66 4 -48V-18Z", "#e5383b") +
      rect(-12, -56, 16, 15, "#ffd166", 4) +
      rect(-30, -30, 38, 12, "#c9d5e0", 5) +
      circle(-62, -18, 22, "#222b38") +
      circle(-62, -18, 10, "#c9d5e0") +
      strokedPath("M-30 -9H18", "#6b7a8f", 13) +
      oval(23, -9, 4, 7, "#1b2330") +
      circle(42, -14, 10, "#8d99a8") +
      circle(58, -26, 14, "#a5b1bf") +
      circle(78, -46, 18, "#bcc7d3"),
  },
  "fuel-tank": {
    synonyms: "gas-tank fuel-gauge",
    // The fuel's wavy surface lies around y -36 in a window that runs from -58 to -8, so the tank
    // looks a little over half full. The nozzle is painted last, over the filler neck and the
    // hose.
    draw: () =>
      rect(-56, -66, 112, 66, "#8d99a8", 18) +
      rect(-48, -58, 96, 50, "#eef3f8", 12) +
      filledPath("M-48 -36Q-24 -44 0 -36T48 -36V-20Q48 -8 36 -8H-36Q-48 -8 -48 -20Z", "#ff9f1c") +
      strokedPath("M40 -62V-84L54 -96", "#8d99a8", 13) +
      strokedPath("M58 -100L72 -112Q92 -122 92 -96V-30", "#33415c", 7) +
      filledPath("M50 -106L62 -92L78 -106L66 -122Z", "#e5383b"),
  },
  "car-stereo": {
    synonyms: "car-radio",
    // Pairs of slots and knobs are mapped from two x values, so left and right match. The six
    // buttons are 13 wide and 16 apart, which fits them between the knobs, and the third one is
    // red. The notes are placed last, at the top edge of the radio, so that they seem to come out
    // of it.
    draw: () =>
      rect(-100, -112, 200, 112, "#4a5266", 16) +
      [-50, 50]
        .map(
          (x) =>
            rect(x - 38, -104, 76, 24, "#232a38", 6) +
            strokedPath(`M${x - 32} -96h64M${x - 32} -88h64`, "#59637a", 3),
        )
        .join("") +
      rect(-92, -72, 184, 62, "#171c27", 7) +
      rect(-48, -66, 96, 30, "#0b4a5a", 4) +
      text("FM 98.5", 0, -52, 22, "#7df3ff") +
      [-70, 70]
        .map(
          (x) =>
            circle(x, -46, 16, "#8b9bb0") +
            circle(x, -46, 12, "#dfe5ec") +
            strokedPath(`M${x} -47l5 -7`, "#33415c", 3),
        )
        .join("") +
      repeat(6, (i) => rect(-47 + i * 16, -29, 13, 11, i === 2 ? "#ef476f" : "#59637a", 2)) +
      placedDrawing("musical-notes", 34, -112, 50) +
      placedDrawing("musical-note", -34, -116, 34),
  },
  dashboard: {
    synonyms: "car-dashboard instrument-panel",
    // The index in the gauge loop only turns the needles: the left one leans left, the right one
    // leans right. The steering wheel is painted last and centred at x -44, midway between the
    // gauges at -64 and -24, so that its rim passes in front of both.
    draw: () =>
      filledPath("M-84 -112H84L100 -66H-100Z", "#bfe6f7") +
      filledPath("M-100 -66Q0 -82 100 -66V-18Q100 -10 92 -10H-92Q-100 -10 -100 -18Z", "#e5383b") +
      filledPath("M-94 -61Q0 -76 94 -61V-21Q94 -16 88 -16H-88Q-94 -16 -94 -21Z", "#3b4252") +
      [-64, -24]
        .map(
          (x, i) =>
            circle(x, -42, 17, "#f4f8fc") +
            circle(x, -42, 14, "#1d2433") +
            strokedPath(`M${x} -42l${i ? 8 : -7} -8`, "#ff5a36", 3) +
            strokedPath(
              `M${x - 10} -36l3 -1M${x - 9} -48l3 2M${x} -53v3M${x + 9} -48l-3 2M${x + 10} -36l-3 -1`,
              "#ffffff",
              1.6,
            ),
        )
        .join("") +
      rect(12, -54, 44, 25, "#8ecae6", 3) +
      rect(66, -54, 20, 9, "#7b8ba3", 2) +
      rect(66, -41, 20, 9, "#7b8ba3", 2) +
      strokedPath("M-44 -8L-74 -12M-44 -8L-14 -12M-44 -8V24", "#1d1d1f", 8) +
      `<circle cx="-44" cy="-8" r="36" fill="none" stroke="#1d1d1f" stroke-width="9"/>` +
      circle(-44, -8, 10, "#3b4252"),
  },
  "remote-key": {
    synonyms: "car-key",
    // The ring and the metal blade come before the fob, which covers the ends of both: the blade
    // starts at x 4, while the fob reaches to 10.
    draw: () =>
      `<circle cx="-64" cy="-34" r="15" fill="none" stroke="#8b9bb0" stroke-width="6"/>` +
      filledPath("M4 -42H62L72 -33L62 -24H56L52 -18L46 -24L40 -18L34 -24L28 -18L22 -24H4Z", "#9fb0c3") +
      strokedPath("M8 -35H60", "#d5dee8", 3) +
      rect(-52, -58, 62, 48, "#2d3748", 18) +
      circle(-32, -34, 8, "#e5383b") +
      circle(-10, -34, 8, "#38a04a"),
  },
};
