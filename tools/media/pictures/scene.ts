import { BACKGROUND_CIRCLE_GEOMETRY, backgroundOfPlace, backgroundWithoutPlace } from "./background.ts";
import type { Figure, ThingFigure } from "./figure.ts";
import { figuresSprite, nothingStandsOnGround } from "./figure-layout.ts";
import { standsOnGround } from "./figure-row.ts";
import { type Area, splitOffHangingThings } from "./hanging-things.ts";
import { PEOPLE } from "./people/cast.ts";
import { POSES, type Pose } from "./people/poses.ts";
import { PICTURE_FORMATS, type PictureFormat } from "./picture-formats.ts";
import { interpretFigure, interpretSetting } from "./picture-line-interpreter.ts";
import { parsePictureLine } from "./picture-line-parser.ts";
import { isFree } from "./places/free-spot.ts";
import type { Place } from "./places/place.ts";
import { PLACES } from "./places/places.ts";
import { quantityPicture } from "./quantity-picture.ts";
import { sceneModifierLayers } from "./scene-modifiers.ts";
import { type Extent, mirroredSprite, movedSprite, type Sprite } from "./sprite.ts";
import { move, SCENE_HEIGHT, SCENE_WIDTH } from "./svg.ts";
import { nameWithoutColor } from "./things/drawings.ts";
import { tableFor } from "./things/tabletop-things.ts";
import { PLACE_PREFIX, thingSprite } from "./things/thing-sprite.ts";
import { WATER_HEIGHT } from "./water.ts";

/**
 * Returns the picture of an author's line as SVG. The same line must always give the same SVG, because the name of
 * the image file is a hash of it.
 */
export function drawScene(line: string, pictureFormat: PictureFormat = PICTURE_FORMATS.lesson): string {
  if (pictureFormat.portrait) return portrait(line, pictureFormat);
  const parsed = parsePictureLine(line);
  const figures = parsed.figures.map(interpretFigure);
  const { place: placeAfterBar, modifiers } = interpretSetting(parsed);
  const place = placeAfterBar ?? takePlaceFromPosition(figures);
  for (const figure of place ? figures : []) {
    if (figure.kind === "person") figure.pose = adaptedPose(figure.pose, place!);
    else if (figure.kind === "thing" && place!.foreground) figure.raised = FOREGROUND_HEIGHT;
    else if (figure.kind === "thing" && !place!.isOutdoors)
      figure.raised = ON_THE_WALL[nameWithoutColor(figure.name)];
  }

  const hasPeople = figures.some((figure) => figure.kind === "person");
  for (const figure of place || hasPeople ? figures : []) {
    // Beside people, windows and pictures hang on a wall even if there is no place. Doors stand.
    if (!place && figure.kind === "thing" && !figure.position) {
      const height = ON_THE_WALL[nameWithoutColor(figure.name)] ?? 0;
      if (height > DOORSTEP) figure.raised = height * 0.7;
    }
    if (figure.kind === "thing" && !figure.raised && !liesOnFloor(figure))
      figure.onTable = tableFor(
        figure.name,
        place?.table ?? "wooden",
        !!place?.isOutdoors && place.table !== "wooden",
      );
  }

  // A narrow picture shows the middle of the scene, at full height.
  const width = (SCENE_HEIGHT * pictureFormat.width) / pictureFormat.height;
  const left = (SCENE_WIDTH - width) / 2;
  const seed = seedOf(line);
  const figuresWidth = Math.min(width, pictureFormat.figuresWidth ?? width);
  const distantNames = place?.distantThings?.things.split(" ") ?? [];
  const isDistant = (figure: Figure) =>
    figure.kind === "thing" &&
    (distantNames.includes(figure.name) || (figure.name === "rainbow" && !!place?.isOutdoors));
  const { others, hanging, free } = splitOffHangingThings(figures, place, {
    left: (SCENE_WIDTH - figuresWidth) / 2,
    right: (SCENE_WIDTH + figuresWidth) / 2,
    top: 20,
  });
  const standing = others.filter((figure) => !isDistant(figure));
  const isCloseUp = modifiers.some(({ closeUp }) => closeUp);
  const { svg: figuresSvg, foot, extents } = placedFigures(standing, place, seed, free, isCloseUp);
  const distant = distantThings(figures.filter(isDistant), place);
  const background = place
    ? backgroundOfPlace(place, modifiers, [...extents, ...distant, ...hanging], {
        furniture: figures.some(bringsFurniture),
        blackboard: figures.some(bringsBlackboard),
      }) + (standing.some(standsOnGround) ? (place.shore?.() ?? "") : "")
    : backgroundWithoutPlace(seed, figuresSvg, foot, extents, hasPeople);
  const names = figures.map(({ name }) => name);
  const layers = modifiers.map((modifier) =>
    sceneModifierLayers(modifier, place?.isOutdoors ?? !place, names),
  );
  const badges = layers.flatMap(({ badge }) => (badge ? [badge] : []));
  // A badge at the upper left, unless it would hide somebody's face.
  const places = [left + 16, left + width - 212, left + width / 2 - 98];
  const badgeX = places.find((x) => isFree([...extents, ...hanging], x + 98, BADGE)) ?? places[0]!;
  const svg =
    `<svg xmlns="http://www.w3.org/2000/svg" width="${pictureFormat.width}" height="${pictureFormat.height}" viewBox="${left} 0 ${width} ${SCENE_HEIGHT}">` +
    SHADOWS_AND_FILTERS +
    background +
    (place && !place.isDark && figures.length ? LIGHT : "") +
    layers.map((layer) => layer.behind).join("") +
    distant.map(({ svg }) => svg).join("") +
    figuresSvg +
    (place?.foreground?.() ?? "") +
    hanging.map(({ svg }) => svg).join("") +
    layers.map((layer) => layer.front).join("") +
    badges.map((badge, i) => `<g filter="url(#soft)">${move(badgeX, 14 + i * 96, badge)}</g>`).join("") +
    (pictureFormat.faded ? PALE_VEIL : "") +
    "</svg>";
  const paint = place?.paints?.[seed % place.paints.length] ?? {};
  return Object.entries(paint).reduce((painted, [from, to]) => painted.replaceAll(from, to), svg);
}

/**
 * What a portrait shows, as heights above the feet. They are the same for everybody, so that a child looks smaller.
 */
const PORTRAIT = { top: 336, bottom: 92 };

function portrait(line: string, { width, height, portrait }: PictureFormat): string {
  const figure = interpretFigure(parsePictureLine(line).figures[0]!);
  // Close an open mouth, which would look like speaking.
  if (figure.kind === "person" && figure.pose.face === "open") figure.face ??= "smile";
  const person = figuresSprite([figure], { hasRealProportions: true, seed: seedOf(line) });
  const { svg, overlay = "" } = portrait === "left" ? mirroredSprite(person) : person;
  const tall = PORTRAIT.top - PORTRAIT.bottom;
  const wide = (tall * width) / height;
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" ` +
    `viewBox="${-wide / 2} ${-PORTRAIT.top} ${wide} ${tall}">${svg}${overlay}</svg>`
  );
}

const seedOf = (line: string) =>
  [...line].reduce((seed, letter) => (seed * 31 + letter.charCodeAt(0)) >>> 0, 7);

/** Fades a background picture, so that text on it is readable. */
const PALE_VEIL = `<rect width="${SCENE_WIDTH}" height="${SCENE_HEIGHT}" fill="#f6f3ec" opacity=".62"/>`;

/** Light from the upper right. It makes a place paler than the people in front of it. */
const LIGHT =
  '<linearGradient id="light" x1=".9" y1="0" x2=".2" y2="1"><stop offset="0" stop-color="#fffdf4" stop-opacity=".36"/>' +
  '<stop offset=".6" stop-color="#f7f8fb" stop-opacity=".18"/><stop offset="1" stop-color="#dfe6f2" stop-opacity=".12"/></linearGradient>' +
  `<rect width="${SCENE_WIDTH}" height="${SCENE_HEIGHT}" fill="url(#light)"/>`;

const SHADOWS_AND_FILTERS =
  '<defs><radialGradient id="shadow"><stop offset=".3" stop-color="#1d2540" stop-opacity=".34"/>' +
  '<stop offset="1" stop-color="#1d2540" stop-opacity="0"/></radialGradient><filter id="soft" x="-30%" y="-30%" width="160%" height="160%">' +
  '<feDropShadow dx="0" dy="3" stdDeviation="4" flood-color="#22304a" flood-opacity=".35"/></filter>' +
  `<filter id="pale" color-interpolation-filters="sRGB"><feComponentTransfer>${["R", "G", "B"]
    .map((channel) => `<feFunc${channel} type="linear" slope=".42" intercept=".54"/>`)
    .join("")}</feComponentTransfer></filter></defs>`;

/**
 * Lets "emma in kitchen" draw the same as "emma | kitchen": removes the kitchen from the figures and returns it as the
 * place.
 */
function takePlaceFromPosition(figures: Figure[]): Place | undefined {
  for (const figure of figures) {
    const around = figure.position?.figures[0]?.name;
    if (!around?.startsWith(PLACE_PREFIX) || !["in", "at", "on"].includes(figure.position!.word)) continue;
    figure.position = undefined;
    return PLACES[around.slice(PLACE_PREFIX.length)];
  }
  return undefined;
}

/** A room is seen slightly from above, so doors in its back wall begin this far above people's feet. */
const DOORSTEP = 74;
/**
 * Some places have a table or dashboard in front of the people. Things are drawn this high there, so that they seem
 * to stand on it.
 */
const FOREGROUND_HEIGHT = 100;
const ON_THE_WALL: Record<string, number> = {
  door: DOORSTEP,
  "open-door": DOORSTEP,
  "closed-door": DOORSTEP,
  window: 130,
  "open-window": 130,
  "framed-picture": 170,
};

/** Adapts a pose to the place. Where there is no bed, for example, people sleep on a chair. */
function adaptedPose(pose: Pose, place: Place): Pose {
  if (pose.object === "board" && !place.hasBlackboard) return { ...pose, object: undefined };
  if (pose.object === "bed" && !place.hasBed) {
    return adaptedPose(
      { ...POSES.sit!, face: pose.face, symbolAboveHead: pose.symbolAboveHead, bow: 14 },
      place,
    );
  }
  if (pose.object?.includes("door") && !place.isOutdoors) return { ...pose, doorstep: DOORSTEP };
  if (pose.object === "sink" && place.table === "counter") return { ...pose, object: "kitchen-sink" };
  if (pose.object === "chair" && place.seatColor) return { ...pose, object: "seat" };
  if (pose.object === "sofa" && place.seatColor) return { ...pose, object: "seat" };
  if (pose.object === "chair" && place.table === "cloth") return { ...pose, object: "chair-at-table" };
  return pose;
}

/** Things that fall, move or are broken lie on the floor. */
const liesOnFloor = ({ action, effects, position }: ThingFigure) =>
  !!action || !!position || effects.includes("broken");

const FURNITURE = new Set(
  "sofa couch-and-lamp bed high-bed double-bed table desk stove fridge sink bathtub blackboard armchair wardrobe".split(
    " ",
  ),
);

const bringsBlackboard = (figure: Figure) =>
  figure.name === "blackboard" || (figure.kind === "person" && figure.pose.object === "board");

const bringsFurniture = (figure: Figure): boolean =>
  (figure.kind === "person" && !!figure.pose.object) ||
  FURNITURE.has(figure.name) ||
  !!figure.position?.figures.some(bringsFurniture);

const RAINBOW = { foot: 380, width: 640 };

function distantThings(figures: Figure[], place: Place | undefined): Sprite[] {
  return figures.map((figure, i) => {
    const { foot, width } = figure.name === "rainbow" ? RAINBOW : place!.distantThings!;
    return movedSprite(
      thingSprite(figure.name, width),
      SCENE_WIDTH / 2 - 30 + (i - (figures.length - 1) / 2) * width,
      foot,
    );
  });
}

/** In most places at the water, this is where it meets the land behind it. The swimmers' own water hides that land. */
const FAR_SHORE = 380;

const BADGE = { width: 196, foot: 98 };

function placedFigures(
  figures: Figure[],
  place: Place | undefined,
  seed: number,
  { left, right, top }: Area,
  isCloseUp: boolean,
): { svg: string; foot?: number; extents: Extent[] } {
  const width = right - left;
  const [first] = figures;
  const lowest = place ? 480 : 452;
  if (!first) return { svg: "", foot: lowest, extents: [] };
  if (first.kind === "thing" && figures.length === 1 && first.count > 1 && !place) {
    return { svg: quantityPicture(first.count, first.name), foot: lowest, extents: [] };
  }
  const hasPeople = figures.some((figure) => figure.kind === "person");
  const hasRealProportions =
    !!place ||
    hasPeople ||
    figures.some((figure) => figure.position || (figure.kind === "thing" && figure.action));
  const hasAdults = figures.some(({ kind, name }) => kind === "person" && !PEOPLE[name]!.looks[0]!.child);
  const fillsPicture = !!place || hasPeople;
  const scaleOf = (row: Sprite) =>
    Math.min(
      hasPeople ? (place ? 1.28 : 1.42) * (hasAdults ? 1 : 1.2) : place ? 1.28 : 6,
      (width * (fillsPicture ? 0.92 : 0.8)) / (row.left + row.right),
      (lowest - (fillsPicture ? top : 60)) / row.top,
    );
  const options = { hasRealProportions, seed, fadesOthers: !place };
  let whole = figuresSprite(figures, options);
  if (hasPeople && figures.some(({ bubbles }) => bubbles.length)) {
    const other = figuresSprite(figures, { ...options, bubblesBehindHeads: true });
    if (scaleOf(other) > scaleOf(whole)) whole = other;
  }
  const scale = scaleOf(whole);
  if (isCloseUp) {
    // Enlarges people so that the picture ends at their waist.
    const closer = Math.min(scale * 1.9, (width * 0.94) / (whole.left + whole.right));
    const foot = 26 + whole.top * closer;
    const placed = movedSprite(
      whole,
      SCENE_WIDTH / 2 - ((whole.right - whole.left) / 2) * closer,
      foot,
      closer,
    );
    return { svg: placed.svg + placed.overlay, foot, extents: placed.parts! };
  }
  if (!place && nothingStandsOnGround(figures)) {
    const smaller = Math.min(scale, (BACKGROUND_CIRCLE_GEOMETRY.r * 1.7) / whole.top);
    const middle = movedSprite(
      whole,
      SCENE_WIDTH / 2,
      BACKGROUND_CIRCLE_GEOMETRY.y + (whole.top * smaller) / 2,
      smaller,
    );
    return { svg: middle.svg + middle.overlay, extents: middle.parts! };
  }
  const foot = place
    ? Math.min(lowest, whole.inWater ? FAR_SHORE + WATER_HEIGHT * scale : lowest)
    : Math.min(lowest, 296 + whole.top * scale * 0.46);
  const halfWidth = ((whole.left + whole.right) / 2) * scale;
  const middle = Math.max(left + halfWidth + 16, Math.min(SCENE_WIDTH / 2, right - halfWidth - 16));
  const placed = movedSprite(whole, middle - ((whole.right - whole.left) / 2) * scale, foot, scale);
  return {
    svg: `<g color="${place?.seatColor ?? "#2f6fde"}">${placed.svg}</g>${placed.overlay}`,
    foot,
    extents: placed.parts!,
  };
}
