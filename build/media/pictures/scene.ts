// The whole picture: ground, figures, weather, marks.
import { FRAMES, type Frame } from "./frame.ts";
import { parseLine } from "./line.ts";
import type { Place } from "./places/place.ts";
import { PLACES } from "./places/places.ts";
import { at } from "./sprite.ts";
import { stage } from "./stage.ts";
import { circle, HEIGHT, move, oval, rect, text, WIDTH } from "./svg.ts";
import { fitted, POSTCARD } from "./things/thing.ts";
import { type Part, understandFigure, understandSetting } from "./understand.ts";

/**
 * Turns one line into svg text. The line is parsed, each figure and the setting are understood,
 * and the parts are split into wall clocks, things at the rear and actors; then each group is
 * drawn and the layers are joined. A line that cannot be drawn throws, which checkPictureLine
 * relies on to report a LineFault.
 */
export function scene(line: string, frame: Frame = FRAMES.lesson): string {
  // The whole height is always seen; a narrower picture shows the middle
  const seen = (HEIGHT * frame.width) / frame.height;
  // A frame may ask for a narrower stage than is seen, never for a wider one. It limits the size
  // of the figures but not the ground.
  const stageWidth = Math.min(seen, frame.stage ?? seen);
  // The cut is taken equally from both sides. Badges and wall clocks are measured from this edge,
  // otherwise they would fall outside a narrow picture.
  const leftEdge = (WIDTH - seen) / 2;
  const parsed = parseLine(line);
  const parts = parsed.figures.map(understandFigure);
  const { place: written, settings } = understandSetting(parsed);
  // A place written in the line wins. Otherwise placeAround may find one and then clears the
  // position of that part, so this has to run before the positions are looked at below.
  const place = written ?? placeAround(parts);
  if (place && !place.board) parts.forEach(withoutBoard);
  const furnished = parts.some(bringsFurniture);
  const seed = seedOf(line);

  // A clock beside other parts hangs on the wall, given a place or a person. A clock that is the
  // one part of the line stays an actor and is drawn large, even in a kitchen.
  const clocks =
    place || parts.some((part) => part.kind === "person")
      ? parts.filter((part) => parts.length > 1 && part.kind === "sign" && part.name === "clock")
      : [];
  const rear = parts.filter(
    (part) => part.kind === "thing" && place?.rear?.things.split(" ").includes(part.name),
  );
  // What is left keeps the order of the line. It can be empty, for instance when two clocks are
  // named in a kitchen, and then no figures are drawn.
  const actors = parts.filter((part) => !clocks.includes(part) && !rear.includes(part));
  const [first] = actors;
  const onlyThings = actors.every(
    (part) => part.kind !== "person" && !part.position && !(part.kind === "thing" && part.doing),
  );

  // Furniture of the place is left out when the line brings its own. The extras for an empty place
  // depend on all parts, so even a wall clock keeps them away.
  let ground = place
    ? place.draw() +
      (furnished ? "" : (place.furniture?.() ?? "")) +
      (parts.length ? "" : (place.alone?.() ?? ""))
    : plainGround(seed);
  for (const { sky, sun } of settings) {
    if (sky) ground = underSky(ground, sky);
    if (sky || sun) ground = ground.replace(/<g class="sun">.*?<\/g>/, sun ?? "");
  }
  let figures = "";
  if (first?.kind === "thing" && actors.length === 1 && first.count > 1 && !place) {
    // This picture has its own full-size background, which covers the plain ground.
    figures = quantity(first.count, first.name);
  } else if (first) {
    const whole = stage(actors, !!place || !onlyThings, seed);
    const foot = place ? 480 : 452;
    const peopled = actors.some((part) => part.kind === "person");
    const largest = place ? 1.28 : peopled ? 1.42 : 6;
    // The tightest of three limits counts: the largest size allowed, the width of the stage, the
    // height above the foot. In a place with a stage 800 wide, a group 600 wide and 400 high gets
    // the least of 1.28, 1.27 and 1.165, so its height decides.
    const scale = Math.min(
      largest,
      (stageWidth * (place || peopled ? 0.95 : 0.8)) / (whole.left + whole.right),
      (foot - (peopled || place ? 14 : 60)) / whole.top,
    );
    // A group may reach further to one side of its origin than to the other. With 100 to the left,
    // 300 to the right and scale 1, the origin moves 100 left of the middle, and the group spans
    // 200 either way.
    const placed = at(whole, WIDTH / 2 - ((whole.right - whole.left) / 2) * scale, foot, scale);
    figures = placed.svg + placed.over;
  }
  const distant = rear.map((part, i) => {
    // Parts get into rear only when the place has this field, so it is present here.
    const { foot, width } = place!.rear!;
    return at(fitted(part.name, width), WIDTH / 2 + (i - (rear.length - 1) / 2) * width - 30, foot).svg;
  });
  const behind = settings.map((setting) => setting.behind?.(place?.open ?? !place) ?? "").join("");
  const front = settings.map((setting) => setting.front?.() ?? "").join("");
  // Badges stack downwards, at 14, 110 and so on; a calendar badge is 84 high, which leaves 12
  // between two.
  const badges = settings
    .flatMap((setting) => (setting.badge ? [setting.badge()] : []))
    .map((badge, i) => `<g filter="url(#soft)">${move(leftEdge + 16, 14 + i * 96, badge)}</g>`);
  // At half size a clock is 170 high, so steps of 186 keep two of them apart.
  const wallClocks = clocks.map((part, i) =>
    part.kind === "sign" ? at(part.sprite, leftEdge + seen - 104, 190 + i * 186, 0.5).svg : "",
  );
  // Later strings are painted over earlier ones, so this order decides what hides what: rear
  // things behind the figures, weather in front of them, badges above the weather.
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" width="${frame.width}" height="${frame.height}" viewBox="${leftEdge} 0 ${seen} ${HEIGHT}">` +
    SOFT_SHADOW +
    ground +
    behind +
    distant.join("") +
    figures +
    wallClocks.join("") +
    front +
    badges.join("") +
    (frame.calm ? CALM : "") +
    "</svg>"
  );
}

/** The paper of the pages, over everything. */
const CALM = `<rect width="${WIDTH}" height="${HEIGHT}" fill="#f6f3ec" opacity=".62"/>`;

/** "emma in kitchen" is emma | kitchen. */
function placeAround(parts: Part[]): Place | undefined {
  for (const part of parts) {
    const around = part.position?.parts[0]?.name;
    if (!around?.startsWith(POSTCARD) || !["in", "at", "on"].includes(part.position!.word)) continue;
    // The place becomes the ground, so it must not be drawn a second time as something the figure
    // stands in.
    part.position = undefined;
    return PLACES[around.slice(POSTCARD.length)];
  }
  return undefined;
}

/**
 * Compared as whole names after splitting at spaces. Things in a position count too: a cat on a
 * sofa makes the place give up its furniture.
 */
const LARGE =
  "sofa couch-and-lamp bed double-bed table desk stove fridge sink bathtub blackboard armchair wardrobe";

/** Furniture of the place makes room for what the line names. */
const bringsFurniture = (part: Part): boolean =>
  (part.kind === "person" && !!part.pose.with) ||
  LARGE.split(" ").includes(part.name) ||
  !!part.position?.parts.some(bringsFurniture);

/** A teacher brings the board only where there is none, and never into a kitchen. */
function withoutBoard(part: Part): void {
  if (part.kind === "person" && part.pose.with === "board") part.pose = { ...part.pose, with: undefined };
}

const SOFT_SHADOW =
  '<defs><filter id="soft" x="-30%" y="-30%" width="160%" height="160%">' +
  '<feDropShadow dx="0" dy="3" stdDeviation="4" flood-color="#22304a" flood-opacity=".35"/></filter></defs>';

/**
 * The same line gives the same seed and so the same picture. The shift keeps it a whole number
 * from 0 to 4294967295. The line "a" gives 7 * 31 + 97 = 314, and 314 % 5 = 4 picks the last of
 * the grounds.
 */
const seedOf = (line: string) =>
  [...line].reduce((seed, letter) => (seed * 31 + letter.charCodeAt(0)) >>> 0, 7);

/**
 * Wall, spot and floor, in the order plainGround unpacks them.
 */
const GROUNDS = [
  ["#fff3d6", "#ffe0a3", "#f7c873"],
  ["#dff4ff", "#b8e3fb", "#8ecdf0"],
  ["#e6f7e1", "#c2eab8", "#99d68b"],
  ["#ffe6e3", "#ffc9c2", "#f5a79d"],
  ["#efe7ff", "#d8c8fb", "#bda5f0"],
] as const;

/** The ground for what is shown on its own. */
function plainGround(seed: number): string {
  const [wall, spot, floor] = GROUNDS[seed % GROUNDS.length]!;
  return rect(0, 0, WIDTH, HEIGHT, wall) + circle(400, 236, 212, spot) + oval(400, 450, 260, 24, floor);
}

/** The same place under another sky, also in its windows. */
const underSky = (ground: string, [top, bottom]: [string, string]) =>
  ground
    .replace(/(id="sky".*?stop-color=")[^"]+(".*?stop-color=")[^"]+/, `$1${top}$2${bottom}`)
    .replace(/(<g class="view">.*?fill=")[^"]+/g, `$1${bottom}`);

/** The numeral and that many things. */
function quantity(count: number, name: string): string {
  // Up to 5 stand in one row, up to 24 in rows of at most 6, more in a block somewhat wider than
  // high. 7 gives two rows, so 4 in a row; 25 gives 6.
  const perRow =
    count <= 5
      ? count
      : count <= 24
        ? Math.ceil(count / Math.ceil(count / 6))
        : Math.ceil(Math.sqrt(count * 1.3));
  const lines = Math.ceil(count / perRow);
  // A cell must fit both the width and the height left beside the numeral: for 7 things, 490 / 4 =
  // 122.5 is less than 380 / 2 and less than 150.
  const cell = Math.min(150, 490 / perRow, 380 / lines);
  let things = "";
  for (let i = 0; i < count; i++) {
    const line = Math.floor(i / perRow);
    // The last row may be shorter and is centred by its own length: with 7 things it holds 3,
    // placed one cell left of 530, at 530 and one cell right.
    const inLine = line === lines - 1 ? count - perRow * line : perRow;
    const x = 530 + ((i % perRow) - (inLine - 1) / 2) * cell;
    things += at(fitted(name, cell * 0.84), x, 250 + (line - lines / 2 + 0.92) * cell).svg;
  }
  return (
    rect(0, 0, WIDTH, HEIGHT, "#fff3d6") +
    circle(146, 250, 112, "#ff9f1c") +
    text(String(count), 146, 250, 130, "#ffffff") +
    things
  );
}
