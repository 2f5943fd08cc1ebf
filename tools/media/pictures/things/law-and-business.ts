/*
 * Returns SVG markup as strings for pictures such as a gavel, a tax form and a warehouse. An
 * entry's draw function joins shapes with +, and later text is painted on top, so the order of the
 * terms matters. Coordinates put x = 0 at the middle and y = 0 at the ground, with negative y
 * going up. The helpers above the table are shared: the tax form shrinks the capitol onto a sheet
 * of paper, and the law book reuses the gavel at another angle.
 */
import { circle, fill, oval, rect, repeat, stroke, text } from "../svg.ts";
import { placedDrawing } from "./drawings.ts";
import type { OwnDrawings } from "./own-drawings.ts";

/**
 * Scaling applies before the shift, so x and foot are in the caller's units. With foot -72 and
 * scale 0.34, the flagpole's tip at -122 lands at -72 - 41.5 = -113.5, just inside a sheet whose
 * top is -118.
 */
const capitol = (x: number, foot: number, scale: number) =>
  `<g transform="translate(${x} ${foot}) scale(${scale})">` +
  rect(-72, -8, 144, 8, "#c3cedb") +
  rect(-66, -44, 132, 36, "#eef3f8") +
  repeat(9, (i) => rect(-60 + i * 14, -40, 6, 32, "#b3c1d1")) +
  fill("M-30 -44L0 -60L30 -44Z", "#dbe4ee") +
  rect(-22, -66, 44, 14, "#dbe4ee") +
  fill("M-24 -66Q-22 -96 0 -98Q22 -96 24 -66Z", "#9db4cc") +
  stroke("M0 -98V-122", "#5b6b80", 3) +
  `${fill("M1 -122L26 -116L1 -108Z", "#e5383b")}</g>`;

/**
 * The content goes last, over sheet and outline. Nothing clips it, so its own numbers must keep it
 * within x -44 to 44 and y -118 to 0.
 */
const paper = (inside: string) =>
  rect(-44, -118, 88, 118, "#ffffff", 5) +
  `<rect x="-44" y="-118" width="88" height="118" rx="5" fill="none" stroke="#c3cedb" stroke-width="2"/>${inside}`;

/**
 * Drawn lying flat, with the handle to the right. Both users rotate it around (44, -46), where
 * handle and head overlap, so moving these shapes means moving that pivot too.
 */
const gavel = `${rect(40, -50, 66, 9, "#a9713f", 4)}${rect(22, -66, 26, 42, "#8a5a3b", 5)}${rect(19, -62, 32, 6, "#e0aa1e")}${rect(19, -34, 32, 6, "#e0aa1e")}`;

export const LAW_AND_BUSINESS: OwnDrawings = {
  gavel: { synonyms: "judges-hammer", draw: () => `<g transform="rotate(45 44 -46)">${gavel}</g>` },
  capitol: { synonyms: "parliament congress government-building", draw: () => capitol(0, 0, 1) },
  "law-book": {
    synonyms: "legal-book",
    draw: () =>
      rect(-70, -92, 66, 92, "#7a1f2b", 6) +
      rect(-62, -10, 58, 7, "#f4f1e6") +
      text("§", -36, -54, 52, "#ffd166") +
      rect(14, -14, 60, 14, "#8a5a3b", 5) +
      `<g transform="rotate(-28 44 -46)">${gavel}</g>`,
  },
  "tax-form": {
    synonyms: "taxes tax-return",
    draw: () =>
      paper(
        capitol(0, -72, 0.34) +
          stroke("M-34 -60H34M-34 -50H34M-34 -40H14", "#b9c3d3", 3.2) +
          text("- 20%", 0, -18, 25, "#e5383b"),
      ) +
      placedDrawing("coin", 66, 0, 42) +
      placedDrawing("coin", 66, -16, 42),
  },
  "boom-barrier": {
    synonyms: "barrier border-gate",
    draw: () =>
      rect(-60, -56, 18, 56, "#5b6b80", 4) +
      rect(-66, -50, 138, 13, "#ffffff", 6) +
      repeat(5, (i) => fill(`M${-44 + i * 24} -50h12l-6 13h-12Z`, "#e5383b")) +
      rect(58, -38, 7, 38, "#8d99a8") +
      circle(-51, -62, 8, "#ffb703"),
  },
  "progress-bar": {
    synonyms: "loading-bar",
    // Top and height change together, so the bars keep their feet at 0 while growing through 50,
    // 72, 94 and 116. The fourth stays pale as the part not yet done.
    draw: () =>
      repeat(4, (i) =>
        rect(-72 + i * 38, -50 - i * 22 + 0, 30, 50 + i * 22, i < 3 ? "#38a04a" : "#dbe4ee", 4),
      ) +
      stroke("M-72 -78L30 -138", "#e5383b", 7) +
      fill("M44 -146L18 -144L32 -122Z", "#e5383b"),
  },
  "flag-on-mountain": {
    synonyms: "summit peak",
    draw: () =>
      fill("M-86 0L-8 -96L14 -72L34 -84L88 0Z", "#7b8ba3") +
      fill("M-8 -96L-30 -69L-16 -62L-6 -70L8 -58L14 -72Z", "#ffffff") +
      stroke("M-8 -94V-136", "#5b4636", 4.5) +
      fill("M-6 -136L32 -124L-6 -112Z", "#e5383b") +
      `<path d="M-62 -8Q-20 -14 -34 -32Q-44 -46 -6 -50Q16 -56 -4 -84" fill="none" stroke="#ffd166" stroke-width="4" stroke-dasharray="2 9" stroke-linecap="round"/>`,
  },
  "carrot-on-a-stick": {
    synonyms: "donkey-and-carrot incentive",
    draw: () =>
      placedDrawing("donkey", 26, 0, 130) +
      stroke("M10 -96L-84 -124", "#a9713f", 5) +
      stroke("M-84 -124V-84", "#5b6b80", 2) +
      placedDrawing("carrot", -84, -48, 40),
  },
  "bar-code": {
    synonyms: "labelled-product packaged-product",
    // Bars 0, 3 and 6 are 3.4 wide and the others 2. The join is needed because adding an array to
    // a string would put commas between the shapes.
    draw: () =>
      fill("M-44 -88L-30 -106H58L44 -88Z", "#9fd0ff") +
      fill("M44 -88L58 -106V-18L44 0Z", "#2f7fd1") +
      rect(-44, -88, 88, 88, "#4fa3f0") +
      placedDrawing("star", -18, -42, 40) +
      rect(-6, -36, 44, 28, "#ffffff", 2) +
      [0, 5, 9, 15, 18, 24, 28, 33].map((x, i) => rect(-2 + x, -33, i % 3 ? 2 : 3.4, 22, "#1d1d1f")).join(""),
  },
  resume: {
    synonyms: "cv curriculum",
    draw: () =>
      paper(
        rect(-36, -110, 30, 36, "#bfe3f7", 3) +
          circle(-21, -95, 8, "#f2c199") +
          fill("M-34 -74Q-33 -86 -21 -86T-8 -74Z", "#3f8efc") +
          stroke("M2 -104H34M2 -94H28M2 -84H32M-34 -62H-6M-34 -34H-6", "#33415c", 3.6) +
          stroke("M-34 -53H34M-34 -45H26M-34 -25H34M-34 -17H34M-34 -9H12", "#b9c3d3", 3),
      ),
  },
  report: {
    synonyms: "written-report",
    // A column starts at -42 - tall, so the four share the foot line -42, which is painted last
    // over their lower ends. Heights and colors pair up by index: a fifth height needs a fifth
    // color.
    draw: () =>
      paper(
        stroke("M-34 -106H20M-34 -28H34M-34 -19H34M-34 -10H16", "#b9c3d3", 3.4) +
          [18, 30, 24, 44]
            .map((tall, i) =>
              rect(-30 + i * 16, -42 - tall, 11, tall, ["#e5383b", "#ffb703", "#2f7fd1", "#38a04a"][i]!),
            )
            .join("") +
          stroke("M-34 -42H34", "#33415c", 2.4),
      ),
  },
  warehouse: {
    synonyms: "storehouse storage-rack",
    draw: () =>
      fill("M-104 -92L0 -128L104 -92V0H-104Z", "#c3cedb") +
      fill("M-110 -90L0 -129L110 -90L106 -82L0 -119L-106 -82Z", "#5b6b80") +
      rect(-84, -78, 168, 78, "#33415c") +
      [0, 1, 2].map((row) => rect(-84, -54 + row * 27, 168, 3, "#ff9f1c")).join("") +
      repeat(18, (i) => {
        // Six boxes to a row. A box is 20 high from -74, so it ends at -54, exactly where the
        // shelf of that row is drawn; both step by 27.
        const [x, y] = [-80 + (i % 6) * 27, -74 + Math.floor(i / 6) * 27];
        // Leaves out boxes 4 and 11, so the rack has two gaps, in the top and the middle row.
        return i % 7 === 4 ? "" : rect(x, y, 23, 20, "#d9a05f", 2) + rect(x + 9, y, 5, 20, "#f0d3a4");
      }),
  },
  billboard: {
    synonyms: "advertising-board",
    draw: () =>
      stroke("M-44 0V-40M44 0V-40", "#5b6b80", 7) +
      rect(-80, -112, 160, 78, "#ffffff", 5) +
      rect(-74, -106, 148, 66, "#ef476f", 3) +
      placedDrawing("hamburger", -36, -46, 52) +
      text("¡2x1!", 34, -74, 32, "#ffffff") +
      oval(-60, -116, 9, 4, "#ffd166") +
      oval(60, -116, 9, 4, "#ffd166"),
  },
};
