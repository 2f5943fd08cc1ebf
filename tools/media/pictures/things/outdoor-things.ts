/*
 * Holds the drawings of things found outside, from plants and garden tools to vehicles, signs and
 * buildings, as functions that return SVG markup. The strings are joined from back to front, so
 * their order decides what hides what, and many parts overlap by a few units to leave no gap.
 * Repeated parts get their positions from an index, by fixed formulas without randomness, so a
 * drawing comes out the same on each call. Some scenes also place other drawings by name through
 * placedDrawing, which runs only when draw is called and not while the module loads.
 */
import { circle, filledPath, oval, rect, repeat, strokedPath, text } from "../svg.ts";
import { placedDrawing } from "./drawings.ts";
import type { OwnDrawings } from "./own-drawings.ts";

const GREEN = "#5aa84a";
/**
 * The pole reaches up to -60 and the sign is painted over it. A sign must therefore come down
 * below -60 to look attached: the parking board ends at -52, the round bus sign at -54.
 */
const post = (sign: string) => rect(-4, -60, 8, 60, "#8b9bb0") + sign;

export const OUTDOOR_THINGS: OwnDrawings = {
  parasol: {
    synonyms: "beach-umbrella",
    // The pale panels repeat points of the red canopy's scalloped edge, such as -34 -62 and 9 -69.
    // Move a scallop in both paths, or the panels will no longer end at the edge. The pole comes
    // first so that the canopy covers its top.
    draw: () =>
      strokedPath("M-3 -96L12 0", "#b98755", 4) +
      filledPath(
        "M-52 -62Q-44 -112 -4 -112Q42 -116 48 -76Q36 -84 30 -72Q18 -82 9 -69Q-4 -78 -14 -65Q-26 -74 -34 -62Q-44 -68 -52 -62Z",
        "#ef476f",
      ) +
      filledPath(
        "M-34 -62Q-32 -100 -4 -112Q-14 -90 -14 -65Q-26 -74 -34 -62ZM9 -69Q10 -96 -4 -112Q26 -100 30 -72Q18 -82 9 -69Z",
        "#fff6e5",
      ),
  },
  train: {
    // The windows start at -94 and repeat every 22, so the second ends at -58 and the third begins
    // at -50. The thin door line at -54 fits in that gap, and the fifth window ends at 8, short of
    // the front pane at 20.
    draw: () =>
      filledPath("M-100 -34H18Q40 -33 50 -14Q53 -6 46 -6H-100Z", "#f7f9fc") +
      filledPath("M-100 -13H51Q52 -6 46 -6H-100Z", "#e63946") +
      filledPath("M20 -28Q34 -26 41 -15H22Z", "#35608a") +
      repeat(5, (i) => rect(-94 + i * 22, -27, 14, 10, "#bfe9ff", 1)) +
      strokedPath("M-54 -34v28", "#c3ccd8", 1.4) +
      circle(45, -10, 2, "#ffd166") +
      rect(-98, -6, 142, 3, "#3b4556") +
      [-88, -70, -40, -22, 12, 30].map((x) => circle(x, -3, 4, "#3b4556")).join(""),
  },
  grass: {
    synonyms: "lawn",
    draw: () =>
      repeat(15, (i) => {
        // The remainders spread heights over 44 to 72 and bends over -12 to 12 without an obvious
        // pattern. For i = 3, x is -32, the height is 44 + 1 * 7 = 51 and the bend is 1 * 4 - 12 =
        // -8, so the tip lies at -40, -51.
        const [x, tall, bend] = [-56 + i * 8, 44 + ((i * 7) % 5) * 7, ((i * 5) % 7) * 4 - 12];
        // A blade is 12 wide at its foot but the next one starts 8 further on, so neighbors
        // overlap and need the two alternating greens to stay distinct. The strip drawn afterwards
        // hides their feet.
        return filledPath(
          `M${x - 6} 0Q${x - 4} ${-tall * 0.6} ${x + bend} ${-tall}Q${x + 5} ${-tall * 0.5} ${x + 6} 0Z`,
          i % 2 ? GREEN : "#84cc6f",
        );
      }) + rect(-64, -7, 128, 7, "#4b9a45", 3),
  },
  tent: {
    synonyms: "camping",
    // The order matters here: the shaded side lies on the full triangle, the dark opening on both,
    // and the light flap covers the left part of the opening.
    draw: () =>
      filledPath("M-60 0L-6 -78L56 0Z", "#3f9a6b") +
      filledPath("M-6 -78L24 0H56Z", "#2f7d55") +
      filledPath("M-24 0L-6 -62L8 0Z", "#234b3a") +
      filledPath("M-6 -62L2 -24Q-8 -12 -24 0Z", "#6cc294") +
      strokedPath("M-6 -78L-2 -90M-60 0l-10 4M56 0l10 4", "#8a5a3b", 4),
  },
  rainbow: {
    draw: () =>
      ["#e5383b", "#ff9f1c", "#ffd21f", "#4fb35b", "#2f8fe0", "#8a5fcf"]
        .map((color, i) => {
          // The radii run from 76 down to 36 in steps of 8. The stroke is 8.4 wide, slightly more
          // than the step, so no background shows between the bands.
          const r = 76 - i * 8;
          return `<path d="M${-r} 0A${r} ${r} 0 0 1 ${r} 0" fill="none" stroke="${color}" stroke-width="8.4"/>`;
        })
        .join("") +
      [-56, 56].map((x) => oval(x, -6, 30, 12, "#ffffff") + oval(x + 8, -14, 17, 12, "#ffffff")).join(""),
  },
  bush: {
    synonyms: "shrub hedge",
    // The rounded bar fills the notch that the two lower circles leave at the ground. The flowers
    // come last because the leaves would otherwise cover them.
    draw: () =>
      circle(-28, -26, 26, GREEN) +
      circle(26, -26, 27, GREEN) +
      circle(0, -44, 30, "#6dbb5c") +
      rect(-46, -20, 92, 20, GREEN, 10) +
      [
        [-24, -34],
        [10, -50],
        [26, -26],
        [-6, -22],
      ]
        .map(([x, y]) => circle(x!, y!, 4, "#ff85b3"))
        .join(""),
  },
  hose: {
    synonyms: "garden-hose",
    // The loose end starts at 36, -20, a point on the outer ring, so it seems to uncoil from it.
    // If the ring's center or radius changes, that start has to move too.
    draw: () =>
      [44, 30]
        .map(
          (r) =>
            `<ellipse cx="-6" cy="-28" rx="${r}" ry="${r * 0.55}" fill="none" stroke="#38a04a" stroke-width="9"/>`,
        )
        .join("") +
      strokedPath("M36 -20Q58 -30 52 -56", "#38a04a", 9) +
      rect(44, -76, 16, 20, "#ffb703", 4) +
      strokedPath("M50 -84l-4 -14M56 -84v-18M62 -82l8 -12", "#4db8f0", 4),
  },
  lawnmower: {
    synonyms: "lawn-mower",
    draw: () =>
      strokedPath("M18 -34L62 -90H74", "#37475a", 7) +
      filledPath("M-52 -36H26L36 -12H-52Z", "#e5383b") +
      rect(-34, -54, 44, 20, "#37475a", 6) +
      circle(-38, -10, 13, "#2d3748") +
      circle(24, -10, 13, "#2d3748") +
      circle(-38, -10, 5, "#c9d5e0") +
      circle(24, -10, 5, "#c9d5e0"),
  },
  rake: {
    draw: () =>
      strokedPath("M0 -28V-108", "#b97f4f", 7) +
      strokedPath("M-32 0L0 -32L32 0M-20 0L0 -32L20 0M-7 0L0 -32L7 0", "#38a04a", 5),
  },
  shovel: {
    synonyms: "spade",
    draw: () =>
      strokedPath("M0 -38V-100", "#b97f4f", 8) +
      strokedPath("M-14 -104H14", "#8a5a3b", 9) +
      filledPath("M-20 -44H20V-18Q20 -2 0 4Q-20 -2 -20 -18Z", "#9aa9ba"),
  },
  bench: {
    draw: () =>
      rect(-62, -62, 124, 10, "#c98f5f", 3) +
      rect(-62, -48, 124, 10, "#c98f5f", 3) +
      rect(-66, -32, 132, 10, "#dba873", 3) +
      rect(-54, -64, 7, 64, "#37475a") +
      rect(47, -64, 7, 64, "#37475a"),
  },
  "swimming-pool": {
    synonyms: "pool",
    // In the wave paths, each t mirrors the previous control point, so crests and troughs
    // alternate without further numbers. The ladder's rails begin at -34 and -32, inside the
    // water, which makes them look sunk in it.
    draw: () =>
      filledPath("M-70 0L-44 -44H44L70 0Z", "#dbe5ee") +
      filledPath("M-56 -6L-36 -38H36L56 -6Z", "#4db8f0") +
      strokedPath("M-30 -28q8 -6 16 0t16 0t16 0M-38 -14q9 -6 18 0t18 0t18 0t18 0", "#ffffff", 3) +
      strokedPath("M30 -34V-60Q30 -68 38 -68M44 -32V-60Q44 -68 52 -68M30 -50H44", "#8b9bb0", 4),
  },
  barbecue: {
    synonyms: "grill bbq",
    // T mirrors the control point 40, -30 to -40, -30, which makes the bowl symmetrical. The legs
    // are drawn first so that the bowl hides where they start.
    draw: () =>
      strokedPath("M-20 -40L-32 0M20 -40L32 0", "#37475a", 6) +
      filledPath("M-46 -62H46Q40 -30 0 -30T-46 -62Z", "#2d3748") +
      rect(-50, -66, 100, 6, "#8b9bb0", 3) +
      strokedPath("M-30 -72H-8", "#b5482c", 11) +
      rect(4, -80, 30, 12, "#8a4b2a", 5) +
      strokedPath("M-20 -88q-6 -8 0 -16M10 -92q-6 -8 0 -16", "#c3ccd8", 4),
  },
  swing: {
    draw: () =>
      strokedPath("M-54 0L-36 -104H36L54 0M-36 -104L-18 0M36 -104L18 0", "#e5383b", 7) +
      strokedPath("M-14 -104V-32M14 -104V-32", "#8b9bb0", 4) +
      rect(-20, -34, 40, 8, "#ffb703", 3),
  },
  hammock: {
    // The cloth lies between two curves that share their ends. At the middle they pass through -35
    // and -27, so it is 8 thick there and tapers to a point at the posts.
    draw: () =>
      rect(-66, -78, 9, 78, "#8a5a3b") +
      rect(57, -78, 9, 78, "#8a5a3b") +
      filledPath("M-58 -64Q0 -6 58 -64Q0 10 -58 -64Z", "#ff9f1c") +
      strokedPath("M-40 -44Q0 -8 40 -44", "#fff3d6", 5),
  },
  pond: {
    synonyms: "small-lake",
    // The reeds start inside the water, and their brown heads are drawn after the stalks to cover
    // the tops.
    draw: () =>
      filledPath("M-60 -16Q-50 -40 0 -38T60 -16Q56 2 0 2T-60 -16Z", "#4db8f0") +
      oval(-20, -20, 13, 5, GREEN) +
      oval(24, -12, 11, 4, GREEN) +
      circle(-20, -25, 5, "#ff85b3") +
      strokedPath("M42 -26V-62M50 -24V-54", "#6b8f3a", 4) +
      rect(39, -70, 7, 20, "#8a5a3b", 3) +
      rect(47, -62, 7, 18, "#8a5a3b", 3),
  },
  "watering-can": {
    draw: () =>
      filledPath("M-30 -56H26L30 0H-34Z", "#38a04a") +
      strokedPath("M-32 -16L-60 -56", "#38a04a", 11) +
      strokedPath("M-72 -50L-52 -66", "#2b7a38", 8) +
      strokedPath("M20 -56Q56 -70 44 -34T28 -18M-22 -56Q0 -88 18 -56", "#2b7a38", 7),
  },
  wheelbarrow: {
    draw: () =>
      filledPath("M-44 -54H40L20 -18H-26Z", "#38a04a") +
      strokedPath("M16 -20L66 -40", "#b97f4f", 7) +
      strokedPath("M18 -18L24 0", "#37475a", 6) +
      circle(-32, -12, 13, "#2d3748") +
      circle(-32, -12, 5, "#c9d5e0") +
      filledPath("M-36 -54Q-4 -78 30 -54Z", "#8b6b4f"),
  },
  sandcastle: {
    synonyms: "sand",
    // The towers begin at -34 and 14 and are 20 wide, so their outer sides are flush with the
    // wall. On each, two battlements of 8 with a gap of 4 fill the width exactly. The flagpole at
    // -24 is the middle of the left tower.
    draw: () =>
      filledPath("M-60 0Q-40 -22 0 -20T60 0Z", "#f2d9a0") +
      rect(-34, -52, 68, 42, "#e9c46a") +
      [-34, 14]
        .map(
          (x) => rect(x, -74, 20, 62, "#e0b450") + repeat(2, (i) => rect(x + i * 12, -80, 8, 8, "#e0b450")),
        )
        .join("") +
      filledPath("M-8 -10V-26Q0 -36 8 -26V-10Z", "#a8741a") +
      strokedPath("M-24 -80V-100", "#8a5a3b", 3) +
      filledPath("M-24 -100L-6 -93L-24 -86Z", "#ef476f"),
  },
  "traffic-light": {
    synonyms: "traffic-lights",
    // The lamps are 23 apart with a radius of 10, which leaves 3 between them, and the yellow one
    // sits at the middle of the housing.
    draw: () =>
      rect(-4, -40, 8, 40, "#5b6b80") +
      rect(-18, -112, 36, 76, "#2d3748", 8) +
      circle(0, -97, 10, "#e5383b") +
      circle(0, -74, 10, "#ffd21f") +
      circle(0, -51, 10, "#38c05a"),
  },
  crosswalk: {
    synonyms: "pedestrian-crossing zebra-crossing",
    // Stripes are 12 wide and 23 apart at the near edge, but 8 wide and 15 apart at the far one,
    // which gives the perspective. The first goes from -52 to -34 on its left side and the fifth
    // mirrors it, so a different number of stripes needs new starting points.
    draw: () =>
      filledPath("M-66 0L-40 -56H40L66 0Z", "#59636f") +
      repeat(5, (i) =>
        filledPath(`M${-52 + i * 23} -3L${-34 + i * 15} -53h8L${-40 + i * 23} -3Z`, "#ffffff"),
      ),
  },
  streetlight: {
    synonyms: "street-lamp lamppost",
    draw: () =>
      strokedPath("M0 0V-96Q0 -112 18 -112H30", "#5b6b80", 6) +
      filledPath("M20 -112H48L42 -100H26Z", "#37475a") +
      filledPath("M26 -100H42L56 -56H12Z", "#ffe98a") +
      rect(-9, -8, 18, 8, "#37475a"),
  },
  roundabout: {
    // The arrows follow a radius of 34, about halfway between the island's 19 and the outer 48.
    // The sweep flag 1 turns them clockwise, and the heads are separate triangles that must match
    // the ends of the arcs.
    draw: () =>
      circle(0, -48, 48, "#59636f") +
      circle(0, -48, 19, GREEN) +
      strokedPath(
        "M-32 -58A34 34 0 0 1 8 -81M33 -56A34 34 0 0 1 6 -15M-12 -16A34 34 0 0 1 -34 -44",
        "#ffffff",
        5,
      ) +
      filledPath("M6 -90L20 -78L4 -72ZM14 -6L-2 -10L10 -22ZM-44 -50L-32 -60L-26 -44Z", "#ffffff"),
  },
  parking: {
    synonyms: "parking-lot car-park",
    draw: () => post(rect(-30, -112, 60, 60, "#2f6fde", 8) + text("P", 0, -82, 46, "#ffffff")),
  },
  "bus-stop": {
    draw: () =>
      post(
        circle(0, -84, 30, "#ffd21f") +
          rect(-18, -98, 36, 24, "#2f6fde", 5) +
          rect(-14, -94, 12, 9, "#dff4ff") +
          rect(2, -94, 12, 9, "#dff4ff") +
          circle(-9, -72, 4.5, "#2d3748") +
          circle(9, -72, 4.5, "#2d3748"),
      ),
  },
  sign: {
    synonyms: "road-sign signpost",
    // The boards mirror each other, one pointing right and the other left. Both span the pole's
    // full width, so it appears to run behind them.
    draw: () =>
      rect(-4, -104, 8, 104, "#8b9bb0") +
      filledPath("M-4 -100H46L60 -87L46 -74H-4Z", "#38a04a") +
      filledPath("M4 -68H-46L-60 -55L-46 -42H4Z", "#2f6fde"),
  },
  corner: {
    synonyms: "street-corner",
    draw: () =>
      filledPath("M-60 0V-70H-14V-30H60V0Z", "#59636f") +
      filledPath("M-10 -74H60V-34H-10Z", "#c98368") +
      strokedPath("M-38 -64V-18H54", "#ffe8a3", 4),
  },
  bridge: {
    // The lower edge of the stonework curves up three times, and the water drawn before it shows
    // through those arches. The rail comes last to cover the tops of its posts.
    draw: () =>
      rect(-66, -18, 132, 18, "#4db8f0") +
      filledPath("M-66 -44H66V-32H-66Z", "#c98368") +
      filledPath("M-66 -32H66V-14H52Q40 -32 24 -14H10Q0 -32 -10 -14H-24Q-40 -32 -52 -14H-66Z", "#b5654a") +
      repeat(8, (i) => rect(-62 + i * 17, -56, 4, 12, "#8f4a34")) +
      rect(-66, -60, 132, 5, "#8f4a34"),
  },
  "gas-pump": {
    synonyms: "fuel",
    draw: () =>
      rect(-30, -98, 54, 98, "#e5383b", 6) +
      rect(-22, -88, 38, 24, "#dff4ff", 3) +
      strokedPath("M24 -60H36V-20Q36 -8 46 -12V-74L34 -88", "#2d3748", 5) +
      rect(-36, -6, 66, 6, "#37475a"),
  },
  footpath: {
    synonyms: "path trail",
    draw: () =>
      filledPath("M-90 0V-52Q-40 -76 0 -58T90 -60V0Z", "#8fd06a") +
      filledPath("M-34 0Q-52 -22 -2 -32Q30 -40 8 -60L16 -61Q56 -42 26 -28Q6 -18 22 0Z", "#d9a566") +
      placedDrawing("deciduous-tree", -58, -30, 46) +
      placedDrawing("evergreen-tree", 62, -26, 42),
  },
  "road-stop-sign": {
    synonyms: "alto-sign",
    // The red octagon lies inside a white one, whose uncovered rim forms the border. The text is
    // placed at -99, halfway between the outer top of -138 and bottom of -60.
    draw: () =>
      rect(-4, -66, 8, 66, "#8d99a8") +
      filledPath("M-16 -138H16L39 -115V-83L16 -60H-16L-39 -83V-115Z", "#ffffff") +
      filledPath("M-14.5 -134H14.5L35 -113.5V-84.5L14.5 -64H-14.5L-35 -84.5V-113.5Z", "#e5383b") +
      text("ALTO", 0, -99, 25, "#ffffff"),
  },
  "boom-barrier": {
    synonyms: "barrier border-gate",
    // A stripe is 12 wide and the step is 24, so red and white take equal shares. It slants 6 to
    // the left over 13 down, which is exactly the height of the boom.
    draw: () =>
      rect(-60, -56, 18, 56, "#5b6b80", 4) +
      rect(-66, -50, 138, 13, "#ffffff", 6) +
      repeat(5, (i) => filledPath(`M${-44 + i * 24} -50h12l-6 13h-12Z`, "#e5383b")) +
      rect(58, -38, 7, 38, "#8d99a8") +
      circle(-51, -62, 8, "#ffb703"),
  },
  "flag-on-mountain": {
    synonyms: "summit peak",
    // The snow shares the summit and the notch at 14 -72 with the mountain, so those points must
    // move together. On the trail, round caps add 2 to both ends of a 2 long dash, which turns the
    // dashes into short dots.
    draw: () =>
      filledPath("M-86 0L-8 -96L14 -72L34 -84L88 0Z", "#7b8ba3") +
      filledPath("M-8 -96L-30 -69L-16 -62L-6 -70L8 -58L14 -72Z", "#ffffff") +
      strokedPath("M-8 -94V-136", "#5b4636", 4.5) +
      filledPath("M-6 -136L32 -124L-6 -112Z", "#e5383b") +
      `<path d="M-62 -8Q-20 -14 -34 -32Q-44 -46 -6 -50Q16 -56 -4 -84" fill="none" stroke="#ffd166" stroke-width="4" stroke-dasharray="2 9" stroke-linecap="round"/>`,
  },
  billboard: {
    synonyms: "advertising-board",
    draw: () =>
      strokedPath("M-44 0V-40M44 0V-40", "#5b6b80", 7) +
      rect(-80, -112, 160, 78, "#ffffff", 5) +
      rect(-74, -106, 148, 66, "#ef476f", 3) +
      placedDrawing("hamburger", -36, -46, 52) +
      text("¡2x1!", 34, -74, 32, "#ffffff") +
      oval(-60, -116, 9, 4, "#ffd166") +
      oval(60, -116, 9, 4, "#ffd166"),
  },
  mansion: {
    synonyms: "villa big-house",
    // The middle block is drawn over the long roof and the wings, then gets its own gable, columns
    // and door. Each step of the window loops adds one window per wing: i = 0 gives -88 and 41, i
    // = 2 gives -52 and 77, so the outer margins are equal on both sides.
    draw: () =>
      rect(-96, -64, 192, 60, "#fff1d6") +
      filledPath("M-104 -62L-88 -92H88L104 -62Z", "#a8443a") +
      rect(-34, -78, 68, 74, "#ffe3b0") +
      filledPath("M-42 -76L0 -108L42 -76Z", "#c8553d") +
      repeat(4, (i) => rect(-31 + i * 19, -74, 6, 70, "#ffffff", 2)) +
      rect(-8, -36, 16, 32, "#7a4a30", 2) +
      repeat(
        3,
        (i) => rect(-88 + i * 18, -54, 11, 16, "#8ecae6") + rect(41 + i * 18, -54, 11, 16, "#8ecae6"),
      ) +
      repeat(
        3,
        (i) => rect(-88 + i * 18, -29, 11, 16, "#8ecae6") + rect(41 + i * 18, -29, 11, 16, "#8ecae6"),
      ) +
      rect(-110, -5, 220, 5, "#6fbf5a") +
      placedDrawing("evergreen-tree", -106, -2, 38) +
      placedDrawing("evergreen-tree", 106, -2, 38),
  },
  rock: {
    synonyms: "stone boulder",
    // The light top and the dark side reuse corners of the gray outline and meet at -18 -42.
    // Change a shared corner in all the paths that contain it, or gaps appear between the faces.
    draw: () =>
      filledPath(
        "M-50 0Q-60 -4 -56 -24L-42 -56Q-36 -66 -22 -70L6 -76Q22 -78 32 -64L52 -34Q62 -6 50 0Z",
        "#9aa4b0",
      ) +
      filledPath("M-42 -56Q-36 -66 -22 -70L6 -76Q22 -78 32 -64L8 -46L-18 -42Z", "#c3cbd4") +
      filledPath("M-50 0Q-60 -4 -56 -24L-42 -56L-18 -42L-28 0Z", "#7f8a97"),
  },
  "opened-house": {
    synonyms: "cutaway-house",
    // The chimney comes first so that the thick roof line hides its lower end. The fire must
    // follow the dark fireplace opening, whose middle is -46 and whose bottom is -7, the same
    // point at which the fire is placed.
    draw: () =>
      rect(42, -150, 18, 40, "#b5533c") +
      rect(-78, -92, 156, 92, "#ffffff") +
      rect(-71, -90, 142, 85, "#ffe3a8") +
      filledPath("M-71 -90L0 -138L71 -90Z", "#ffe3a8") +
      strokedPath("M-92 -80L0 -144L92 -80", "#d3453b", 13) +
      rect(-78, -7, 156, 7, "#a9713f") +
      strokedPath("M34 -112V-98", "#8a5a3b", 2) +
      filledPath("M23 -88Q24 -99 34 -99T45 -88Z", "#2a9d8f") +
      rect(-64, -40, 36, 33, "#b5533c", 2) +
      rect(-67, -45, 42, 6, "#8a5a3b", 2) +
      rect(-57, -32, 22, 25, "#3a2c2c", 2) +
      placedDrawing("fire", -46, -7, 20) +
      rect(34, -66, 28, 28, "#ffffff", 2) +
      rect(37, -63, 22, 22, "#8ecae6"),
  },
  "third-floor": {
    synonyms: "floor-of-a-building storey",
    // Rows are 27 high and counted from the top, so the red band at -86 marks row 1, the third
    // storey when the ground floor is the first. The door is drawn last and hides the middle
    // window of the bottom row.
    draw: () =>
      rect(-36, -112, 72, 112, "#e9c79b", 3) +
      rect(-36, -86, 72, 27, "#ef476f") +
      repeat(4, (i) => repeat(3, (j) => rect(-28 + j * 22, -106 + i * 27, 13, 15, "#dff4ff", 2))) +
      rect(-8, -25, 16, 25, "#8a5a3b") +
      strokedPath("M82 -72H48M60 -84L46 -72L60 -60", "#ef476f", 7),
  },
  warehouse: {
    synonyms: "storehouse storage-rack",
    draw: () =>
      filledPath("M-104 -92L0 -128L104 -92V0H-104Z", "#c3cedb") +
      filledPath("M-110 -90L0 -129L110 -90L106 -82L0 -119L-106 -82Z", "#5b6b80") +
      rect(-84, -78, 168, 78, "#33415c") +
      [0, 1, 2].map((row) => rect(-84, -54 + row * 27, 168, 3, "#ff9f1c")).join("") +
      repeat(18, (i) => {
        // Six boxes per row, three rows. The boxes are 20 high, so those of the first row end at
        // -54, right where the first shelf is drawn. For i = 8 the box is in column 2 of row 1, at
        // -26, -47.
        const [x, y] = [-80 + (i % 6) * 27, -74 + Math.floor(i / 6) * 27];
        // Leaves out boxes 4 and 11, the fifth place of the top shelf and the last of the middle
        // one, so the rack isn't completely full.
        return i % 7 === 4 ? "" : rect(x, y, 23, 20, "#d9a05f", 2) + rect(x + 9, y, 5, 20, "#f0d3a4");
      }),
  },
};
