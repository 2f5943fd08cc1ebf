/*
 * Draws everyday objects and scenes as strings of SVG shapes, standing on y 0 with negative y
 * going up. Nothing is built until an entry's `draw` runs, and the order of its shapes decides
 * what covers what. Many entries put other drawings inside themselves through `placedDrawing`,
 * which finds them by name and throws if there is none. An entry must not place itself, directly
 * or through another entry, because `findDrawing` stores a result only after `draw` has returned,
 * so the calls would never end.
 */
import { PEOPLE } from "../people/cast.ts";
import { drawPerson } from "../people/figure.ts";
import { circle, fill, oval, rect, repeat, stroke, text } from "../svg.ts";
import { placedDrawing } from "./drawings.ts";
import type { OwnDrawings } from "./own-drawings.ts";

/**
 * Only the red needle turns with `angle`, in degrees clockwise from the top; the dial and its N
 * stay upright. All rotations use the dial's middle, (0, -50), as their pivot, so a changed circle
 * centre must be changed there too.
 */
const compass = (angle: number) => {
  const point = (turn: number, colour: string) =>
    `<path d="M0 -50L-9 -59L0 -92L9 -59Z" transform="rotate(${turn} 0 -50)" fill="${colour}"/>`;
  // The pale diagonal points come before the darker main ones, which cover them where they meet
  // near the middle. The small circle comes after the needle to cap the pivot.
  return (
    circle(0, -50, 56, "#e0aa1e") +
    circle(0, -50, 49, "#fffdf5") +
    [45, 135, 225, 315].map((turn) => point(turn, "#e3e8ef")).join("") +
    [0, 90, 180, 270].map((turn) => point(turn, "#8d99a8")).join("") +
    `<path d="M0 -38L-15 -56L0 -96L15 -56Z" transform="rotate(${angle} 0 -50)" fill="#e5383b"/>` +
    circle(0, -50, 6, "#33415c") +
    text("N", 0, -116, 24, "#33415c")
  );
};

/**
 * This has the cabinet's left, top and width, but its height of 108 reaches down to y 2 instead of
 * the cabinet's lower edge at -12, to take in the stand.
 */
const TV_SCREEN = { x: -72, y: -106, width: 144, height: 108 };

/**
 * Layers a scene inside the screen: `behind`, then the person, then `front`, all clipped to a
 * window 7 units inside the cabinet's sides and top. The person is halved in size and moved down
 * by 66, so only the part between -330 and -170 in the figure's own coordinates shows. `who` must
 * be a key of `PEOPLE` with at least one look. It also makes the clip id, which keeps two
 * different shows in one picture apart.
 */
const onTelevision = (who: string, behind: string, front: string) =>
  stroke("M-26 0H26M0 0V-14", "#33415c", 7) +
  rect(-72, -106, 144, 94, "#33415c", 8) +
  `<clipPath id="tv-${who}"><rect x="-65" y="-99" width="130" height="80"/></clipPath><g clip-path="url(#tv-${who})">${behind}` +
  `<g transform="translate(0 66) scale(.5)">${drawPerson(PEOPLE[who]!.looks[0]!, {}, "open").svg}</g>${front}</g>`;

export const EVERYDAY: OwnDrawings = {
  photo: {
    synonyms: "photograph-on-paper snapshot polaroid",
    box: { x: -44, y: -106, width: 88, height: 106 },
    // The clip path cuts both figures to the square picture, leaving a white border of 8 at the
    // sides and top and 26 below. With a scale of .43 and a shift of 44, about -330 to -163 of
    // each figure's own height is visible. The second person overlaps the first.
    draw: () =>
      rect(-44, -106, 88, 106, "#ffffff", 4) +
      `<clipPath id="photo"><rect x="-36" y="-98" width="72" height="72"/></clipPath>${rect(-36, -98, 72, 72, "#bfe3f7")}` +
      `<g clip-path="url(#photo)"><g transform="translate(-17 44) scale(.43)">${drawPerson(PEOPLE.carmen!.looks[0]!, {}).svg}</g><g transform="translate(17 44) scale(.43)">${drawPerson(PEOPLE.ramon!.looks[0]!, {}).svg}</g></g>`,
  },
  "childs-drawing": {
    synonyms: "drawing-of-a-child sketch",
    // The head and the sun are arcs that end .1 beside their starting point, because SVG leaves
    // out an arc whose two ends are the same. They start at the top of the circle, so the sun's
    // middle is 8 below its start, at y -72, where its left ray points.
    draw: () =>
      rect(-58, -92, 116, 92, "#ffffff", 3) +
      stroke("M-40 -14V-44H-4V-14ZM-44 -44L-22 -66L0 -44", "#e5383b", 4) +
      stroke("M-26 -14V-30H-16V-14", "#7a4a30", 3.4) +
      stroke("M24 -14V-36M24 -50a9 9 0 1 0 .1 0M14 -30L24 -34L34 -30M17 -6L24 -16L31 -6", "#2f6fd1", 4) +
      stroke("M44 -80a8 8 0 1 0 .1 0M44 -64v7M32 -72h-6M36 -62l-4 5", "#ffb703", 4) +
      `<g transform="rotate(32 60 -30)">${rect(54, -66, 12, 52, "#2b9a5b", 2)}${fill("M54 -14L60 2L66 -14Z", "#ffe0b0")}</g>`,
  },
  "push-button": {
    synonyms: "red-button",
    // The hand comes last with its lower edge at -62, inside the button's top, which spans -66 to
    // -42, so the finger seems to press it.
    draw: () =>
      rect(-58, -34, 116, 34, "#5b6b80", 10) +
      oval(0, -34, 44, 13, "#33415c") +
      fill("M-34 -38V-52Q-34 -66 0 -66T34 -52V-38Q34 -28 0 -28T-34 -38Z", "#c1121f") +
      oval(0, -54, 34, 12, "#f0525a") +
      placedDrawing("backhand-index-pointing-down", 0, -62, 46),
  },
  "open-cage": {
    synonyms: "bird-leaves-cage empty-cage",
    draw: () =>
      fill("M-70 -6V-58Q-70 -100 -36 -100T-2 -58V-6Z", "#fff6dc") +
      stroke(
        "M-70 -6V-58Q-70 -100 -36 -100T-2 -58V-6M-53 -6V-90M-36 -6V-100M-72 -5H0M-70 -56H-36M-36 -100V-112",
        "#b98a2f",
        4.4,
      ) +
      stroke("M-2 -58L26 -66V-14L-2 -6M12 -62V-10", "#b98a2f", 4) +
      placedDrawing("dove", 62, -66, 56),
  },
  "third-floor": {
    synonyms: "floor-of-a-building storey",
    // The floors are 27 apart and counted from the ground, with the door on the first. The red
    // band from -86 to -59 therefore surrounds the second row of windows from the top, at -79. It
    // has to be drawn before the windows, and the door after them, since it covers the middle
    // window of the lowest row.
    draw: () =>
      rect(-36, -112, 72, 112, "#e9c79b", 3) +
      rect(-36, -86, 72, 27, "#ef476f") +
      repeat(4, (i) => repeat(3, (j) => rect(-28 + j * 22, -106 + i * 27, 13, 15, "#dff4ff", 2))) +
      rect(-8, -25, 16, 25, "#8a5a3b") +
      stroke("M82 -72H48M60 -84L46 -72L60 -60", "#ef476f", 7),
  },
  "protest-sign": {
    synonyms: "demonstration-sign",
    draw: () =>
      rect(-4, -70, 8, 70, "#a9713f", 2) +
      rect(-44, -124, 88, 60, "#ffffff", 4) +
      text("!!!", 0, -94, 52, "#e5383b"),
  },
  ...Object.fromEntries(
    ["north", "east", "south", "west"].map((name, i) => [
      `compass-${name}`,
      { box: { x: -56, y: -130, width: 112, height: 136 }, draw: () => compass(i * 90) },
    ]),
  ),
  footpath: {
    synonyms: "path trail",
    // The trees are placed after the ground so that they stand on it, with their feet at -30 and
    // -26 rather than at 0.
    draw: () =>
      fill("M-90 0V-52Q-40 -76 0 -58T90 -60V0Z", "#8fd06a") +
      fill("M-34 0Q-52 -22 -2 -32Q30 -40 8 -60L16 -61Q56 -42 26 -28Q6 -18 22 0Z", "#d9a566") +
      placedDrawing("deciduous-tree", -58, -30, 46) +
      placedDrawing("evergreen-tree", 62, -26, 42),
  },
  "fishing-pole": {
    synonyms: "fishing-rod",
    // The fish comes last to cover the end of the line: on a square canvas, its width of 46 puts
    // its top at -44, while the line stops at -38.
    draw: () =>
      stroke("M-70 0L-46 -30", "#6d4630", 9) +
      stroke("M-46 -30Q4 -92 62 -104", "#a9653a", 5) +
      stroke("M62 -104V-38", "#5b6b80", 2) +
      circle(-44, -24, 10, "#5b6b80") +
      circle(-44, -24, 4, "#c9d5e0") +
      circle(62, -62, 6, "#ffffff") +
      fill("M56 -62A6 6 0 0 1 68 -62Z", "#e5383b") +
      placedDrawing("fish", 62, 2, 46),
  },
  "mug-of-coffee": {
    // The handle is drawn before the mug, whose left side at -32 hides the handle's open ends at
    // -26 and -24.
    draw: () =>
      `<path d="M-26 -62Q-56 -64 -52 -40Q-48 -18 -24 -22" fill="none" stroke="#c3ccd8" stroke-width="11"/>` +
      fill("M-32 -78H44V-14Q44 0 30 0H-18Q-32 0 -32 -14Z", "#ffffff") +
      fill("M-32 -50H44V-34H-32Z", "#ef476f") +
      oval(6, -78, 38, 9, "#c3ccd8") +
      oval(6, -77, 32, 6, "#6d4534"),
  },
  "filling-balloon": {
    draw: () =>
      fill("M-50 -38L-26 -34V-26L-50 -22Z", "#b5202a") +
      oval(14, -30, 42, 30, "#e5383b") +
      oval(26, -43, 11, 5, "#ff8f8f"),
  },
  airplane: {
    synonyms: "plane aeroplane jet",
    // The wheel struts start at -26, just inside the hull, and are drawn first so that the hull
    // hides their tops. The engine and the near wing follow the hull because they lie in front of
    // it.
    draw: () =>
      fill("M30 -50L56 -92H76L68 -46Z", "#2f6fde") +
      fill("M44 -44L84 -58H96L74 -36Z", "#1d4fae") +
      stroke("M-52 -26V-8M14 -26V-8", "#5b6b80", 5) +
      circle(-52, -6, 7, "#222b38") +
      circle(8, -6, 7, "#222b38") +
      circle(22, -6, 7, "#222b38") +
      fill("M-92 -36Q-86 -60 -54 -62H48Q76 -60 84 -46Q70 -26 34 -24H-58Q-90 -24 -92 -36Z", "#ffffff") +
      fill("M-92 -36Q-90 -24 -58 -24H34Q62 -26 76 -37H-92Z", "#c9d5e0") +
      fill("M-85 -48Q-78 -59 -62 -61V-48Z", "#37475a") +
      repeat(7, (i) => rect(-48 + i * 14, -54, 8, 10, "#4d9de0", 3)) +
      rect(-22, -26, 30, 14, "#8b9bb0", 7) +
      fill("M-14 -36H18L56 -8H36Z", "#2f6fde"),
  },
  "phone-from-behind": {
    draw: () =>
      rect(-27, -100, 54, 100, "#3d4a63", 12) +
      rect(-20, -93, 22, 22, "#26324d", 7) +
      circle(-13, -86, 3.6, "#9fc5e8") +
      circle(-5, -78, 3.6, "#9fc5e8"),
  },
  "tv-show": {
    synonyms: "tv-program",
    box: TV_SCREEN,
    draw: () =>
      onTelevision(
        "singer",
        rect(-65, -99, 130, 80, "#5a189a") +
          fill("M-50 -99L-70 -19H-30ZM50 -99L70 -19H30Z", "#ffd166") +
          placedDrawing("musical-notes", -42, -50, 30) +
          placedDrawing("star", 42, -52, 28),
        placedDrawing("microphone", 18, -18, 26),
      ),
  },
  "tv-news": {
    synonyms: "news-program newscast",
    box: TV_SCREEN,
    draw: () =>
      onTelevision(
        "businesswoman",
        rect(-65, -99, 130, 80, "#2f7fd1") +
          placedDrawing("globe-showing-americas", -40, -46, 38) +
          placedDrawing("cloud-with-rain", 42, -54, 32),
        rect(-65, -36, 130, 17, "#e5383b") + stroke("M-56 -28H54", "#ffffff", 4),
      ),
  },
  "leaning-ladder": {
    synonyms: "ladder-against-wall",
    // The brick joints alternate between x 50 and 40 from row to row. Each rung is 20 higher and
    // 11 further right than the last, which keeps its ends close to both rails; a change to the
    // rails' slope needs a new step here. The ring marks where the ladder meets the wall, whose
    // edge is at x 28.
    draw: () =>
      rect(28, -124, 34, 124, "#d98c5f") +
      repeat(6, (i) =>
        stroke(`M28 ${-104 + i * 20}h34M${i % 2 ? 40 : 50} ${-104 + i * 20}v20`, "#f3c9a8", 2.4),
      ) +
      stroke("M-46 0L12 -112M-26 0L28 -104", "#7a4a30", 6) +
      repeat(5, (i) => stroke(`M${-36 + i * 11} ${-20 - i * 20}l18 1`, "#7a4a30", 5)) +
      `<circle cx="24" cy="-106" r="17" fill="none" stroke="#e5383b" stroke-width="5"/>`,
  },
  "trash-bag": {
    synonyms: "garbage-bag bag-of-trash",
    // The banana and the apple are placed first so that the bag covers their inner edges and they
    // seem to lie behind it.
    draw: () =>
      placedDrawing("banana", 50, 0, 34) +
      placedDrawing("red-apple", -50, 0, 30) +
      fill("M-34 -2Q-52 -34 -10 -68L-20 -84Q0 -76 20 -84L10 -68Q52 -34 34 -2Q0 6 -34 -2Z", "#3b4252") +
      stroke("M-12 -68H12", "#ffb703", 5) +
      stroke("M-16 -42Q-22 -26 -16 -14M10 -50Q20 -36 18 -22", "#5b667d", 4),
  },
  "empty-box": {
    synonyms: "nothing-in-it",
    // The two dark fills make the hollow inside, so they precede the front, which covers their
    // lower edge. The thin pale lines come last, over the opening.
    draw: () =>
      fill("M-60 -66L-36 -92H36L60 -66L44 -50H-44Z", "#8a5a2f") +
      fill("M-44 -50L-26 -78H26L44 -50Z", "#5f3d1f") +
      fill("M-60 -66L-44 -50V0H44V-50L60 -66V-4Q60 2 54 2H-54Q-60 2 -60 -4Z", "#c98f4f") +
      rect(-46, -51, 92, 53, "#d9a05f") +
      fill("M-36 -92L-66 -112L-88 -88L-60 -66ZM36 -92L66 -112L88 -88L60 -66Z", "#e3b27c") +
      stroke("M-22 -76L2 -54M-30 -70L-6 -76M-26 -62Q-16 -64 -12 -76M-34 -64Q-14 -58 -4 -78", "#f4f1e6", 1.6),
  },
  dashboard: {
    synonyms: "car-dashboard instrument-panel",
    // The index `i` only turns the needles: left on the first gauge, right on the second. The
    // steering wheel is centred at x -44, midway between the gauges at -64 and -24, and comes last
    // because it is in front of them.
    draw: () =>
      fill("M-84 -112H84L100 -66H-100Z", "#bfe6f7") +
      fill("M-100 -66Q0 -82 100 -66V-18Q100 -10 92 -10H-92Q-100 -10 -100 -18Z", "#e5383b") +
      fill("M-94 -61Q0 -76 94 -61V-21Q94 -16 88 -16H-88Q-94 -16 -94 -21Z", "#3b4252") +
      [-64, -24]
        .map(
          (x, i) =>
            circle(x, -42, 17, "#f4f8fc") +
            circle(x, -42, 14, "#1d2433") +
            stroke(`M${x} -42l${i ? 8 : -7} -8`, "#ff5a36", 3) +
            stroke(
              `M${x - 10} -36l3 -1M${x - 9} -48l3 2M${x} -53v3M${x + 9} -48l-3 2M${x + 10} -36l-3 -1`,
              "#ffffff",
              1.6,
            ),
        )
        .join("") +
      rect(12, -54, 44, 25, "#8ecae6", 3) +
      rect(66, -54, 20, 9, "#7b8ba3", 2) +
      rect(66, -41, 20, 9, "#7b8ba3", 2) +
      stroke("M-44 -8L-74 -12M-44 -8L-14 -12M-44 -8V24", "#1d1d1f", 8) +
      `<circle cx="-44" cy="-8" r="36" fill="none" stroke="#1d1d1f" stroke-width="9"/>` +
      circle(-44, -8, 10, "#3b4252"),
  },
  "playing-cards": {
    synonyms: "deck-of-cards",
    // The cards turn around (0, 20), which is 24 below their lower edges, so they spread like a
    // fan held from below. Each overlaps the one before, leaving the ace on top. The gray
    // rectangle, 2 larger on each side, is the edge that separates white cards.
    draw: () =>
      [
        ["K", "spade-suit", "#1d1d1f", -26],
        ["Q", "heart-suit", "#e5383b", 0],
        ["A", "club-suit", "#1d1d1f", 26],
      ]
        .map(
          ([value, suit, colour, turn]) =>
            `<g transform="rotate(${turn} 0 20)">${rect(-33, -100, 66, 96, "#b9c4d0", 8)}${rect(-31, -98, 62, 92, "#ffffff", 7)}` +
            `${text(String(value), -20, -84, 22, String(colour))}${placedDrawing(String(suit), 0, -26, 40)}</g>`,
        )
        .join(""),
  },
  podium: {
    synonyms: "winners-podium competition",
    // Everything a winner consists of is measured from `-tall`, the top of the block, so changing
    // `tall` moves the whole figure. The blocks are 52 wide and 52 apart, so they touch without a
    // gap. First place comes last because its raised arms reach x -28 and 28, across those of its
    // neighbours, which end at -24 and 24.
    draw: () =>
      [
        { x: -52, tall: 38, place: 2, top: "#38a04a", medal: "2nd-place-medal" },
        { x: 52, tall: 26, place: 3, top: "#8a4fcf", medal: "3rd-place-medal" },
        { x: 0, tall: 56, place: 1, top: "#ef476f", medal: "1st-place-medal" },
      ]
        .map(
          ({ x, tall, place, top, medal }) =>
            stroke(
              `M${x - 16} ${-tall - 36}L${x - 28} ${-tall - 62}M${x + 16} ${-tall - 36}L${x + 28} ${-tall - 62}`,
              top,
              9,
            ) +
            fill(
              `M${x - 15} ${-tall}V${-tall - 30}Q${x} ${-tall - 50} ${x + 15} ${-tall - 30}V${-tall}Z`,
              top,
            ) +
            circle(x, -tall - 56, 15, "#f2c199") +
            fill(
              `M${x - 15} ${-tall - 58}Q${x - 14} ${-tall - 74} ${x} ${-tall - 74}T${x + 15} ${-tall - 58}Q${x} ${-tall - 68} ${x - 15} ${-tall - 58}Z`,
              "#4a2e20",
            ) +
            stroke(`M${x - 5} ${-tall - 51}q5 5 10 0`, "#9a3b3b", 2.6) +
            placedDrawing(medal, x, -tall - 8, 26) +
            rect(x - 26, -tall, 52, tall, place === 1 ? "#ffb703" : "#dfe5ec") +
            text(String(place), x, -tall / 2, 24, "#33415c"),
        )
        .join(""),
  },
};
