/*
 * Builds SVG markup for devices with screens and a few related things, as strings put together
 * from small shape helpers. An entry's draw function runs only when called, so the people and the
 * placed drawings are looked up then and not while the module loads. The pieces are concatenated
 * in painting order: what is added later covers what came before. Heights are negative, because y
 * grows downwards in SVG and things stand on or near y = 0. Both television entries go through
 * onTelevision, which adds the set and a person between the background and foreground they pass
 * in.
 */
import { PEOPLE } from "../people/cast.ts";
import { drawPerson } from "../people/draw-person.ts";
import { circle, filledPath, oval, rect, repeat, strokedPath, text } from "../svg.ts";
import { placedDrawing } from "./drawings.ts";
import type { OwnDrawings } from "./own-drawings.ts";

const DARK = "#37475a";
const SKIN = "#f2c199";
const SKIN_EDGE = "#cf9a73";

/**
 * The side mirrors the hand by its sign on x. A finger runs from its tip to a foot at x * 0.6 +
 * 12, so feet lie closer together than tips: the first goes from (10, -20) to (18, 2), or from
 * (-10, -20) to (-18, 2) for side -1.
 */
const typingHand = (side: 1 | -1) => {
  const fingers = [
    [10, -20, -2],
    [20, -26, 0],
    [30, -27, 1],
    [40, -22, 3],
  ].map(([x, y, foot]) => `M${side * x!} ${y}L${side * (x! * 0.6 + 12)} ${foot! + 4}`);
  const thumb = `M${side * 18} 8L${side * 6} -4`;
  const lines = (color: string, width: number) => strokedPath([...fingers, thumb].join(""), color, width);
  // The edge-coloured arm, fingers and palm must all come before the skin-coloured ones. Pairing
  // them part by part would leave outlines inside the hand. The outline is the difference in
  // width: 10.4 against 7.8 shows 1.3 on either side of a finger.
  return (
    strokedPath(`M${side * 30} 10L${side * 46} 40`, SKIN_EDGE, 22) +
    lines(SKIN_EDGE, 10.4) +
    oval(side * 28, 8, 17, 14, SKIN_EDGE) +
    strokedPath(`M${side * 30} 10L${side * 46} 40`, SKIN, 19) +
    lines(SKIN, 7.8) +
    oval(side * 28, 8, 15.4, 12.6, SKIN) +
    strokedPath(`M${side * 42} 32L${side * 52} 52`, "#3f8efc", 27)
  );
};

/**
 * Left, top and width repeat the casing in onTelevision, so change them together.
 */
const TV_SCREEN = { x: -72, y: -106, width: 144, height: 108 };

/**
 * The clip leaves a frame of 7 on all four sides of the casing. It sits on the outer group, so the
 * person's scaling doesn't affect it. A person's y becomes 66 + y / 2, so everything below y =
 * -170 falls under the picture's edge at -19 and is cut off.
 */
const onTelevision = (who: string, behind: string, front: string) =>
  strokedPath("M-26 0H26M0 0V-14", "#33415c", 7) +
  rect(-72, -106, 144, 94, "#33415c", 8) +
  `<clipPath id="tv-${who}"><rect x="-65" y="-99" width="130" height="80"/></clipPath><g clip-path="url(#tv-${who})">${behind}` +
  `<g transform="translate(0 66) scale(.5)">${drawPerson(PEOPLE[who]!.looks[0]!, {}, "open").svg}</g>${front}</g>`;

export const SCREENS_AND_DEVICES: OwnDrawings = {
  "usb-stick": {
    synonyms: "usb",
    draw: () =>
      rect(-18, -66, 36, 66, "#e5383b", 6) +
      rect(-12, -90, 24, 26, "#c9d5e0") +
      rect(-7, -84, 5, 8, DARK) +
      rect(2, -84, 5, 8, DARK),
  },
  tablet: {
    draw: () =>
      rect(-38, -104, 76, 104, DARK, 8) +
      rect(-32, -96, 64, 86, "#8ecae6", 2) +
      repeat(6, (i) =>
        rect(
          -22 + (i % 3) * 16,
          -84 + Math.floor(i / 3) * 18,
          12,
          12,
          ["#ff9f1c", "#38a04a", "#ef476f"][i % 3]!,
          3,
        ),
      ),
  },
  website: {
    synonyms: "web-page",
    draw: () =>
      rect(-58, -84, 116, 84, "#ffffff", 6) +
      rect(-58, -84, 116, 16, "#5b6b80", 6) +
      ["#e5383b", "#ffd166", "#38a04a"].map((c, i) => circle(-48 + i * 11, -76, 3.6, c)).join("") +
      rect(-16, -80, 66, 8, "#dfe5ec", 4) +
      rect(-48, -58, 44, 46, "#8ecae6", 3) +
      strokedPath("M6 -52H48M6 -40H40M6 -28H48M6 -16H30", "#b4c1cf", 4),
  },
  "computer-screen": {
    draw: () =>
      rect(-64, -104, 128, 82, "#37475a", 7) +
      rect(-57, -97, 114, 66, "#4db8f0", 3) +
      filledPath("M-57 -97H10L-57 -48Z", "#8fd6fa") +
      rect(-8, -22, 16, 16, "#7f8ea1") +
      rect(-32, -8, 64, 8, "#7f8ea1", 4),
  },
  typing: {
    synonyms: "typing-hands hands-on-keyboard",
    // Key 32 is the last, at x = -78 + 10 * 14.4 = 66 and y = -13. The text cursor at x = 44 is
    // placed by hand and doesn't follow the text.
    draw: () =>
      rect(-72, -134, 144, 84, "#33415c", 7) +
      rect(-65, -127, 130, 70, "#ffffff", 3) +
      text("¡Hola, ma", -8, -92, 25, "#2b3a55") +
      rect(44, -107, 4, 30, "#ef476f") +
      rect(-84, -44, 168, 56, "#c3ccd8", 8) +
      repeat(33, (i) => rect(-78 + (i % 11) * 14.4, -39 + Math.floor(i / 11) * 13, 12, 10.6, "#ffffff", 2)) +
      rect(-38, 0, 76, 8, "#ffffff", 2) +
      typingHand(-1) +
      typingHand(1),
  },
  "phone-from-behind": {
    draw: () =>
      rect(-27, -100, 54, 100, "#3d4a63", 12) +
      rect(-20, -93, 22, 22, "#26324d", 7) +
      circle(-13, -86, 3.6, "#9fc5e8") +
      circle(-5, -78, 3.6, "#9fc5e8"),
  },
  "push-button": {
    synonyms: "red-button",
    draw: () =>
      rect(-58, -34, 116, 34, "#5b6b80", 10) +
      oval(0, -34, 44, 13, "#33415c") +
      filledPath("M-34 -38V-52Q-34 -66 0 -66T34 -52V-38Q34 -28 0 -28T-34 -38Z", "#c1121f") +
      oval(0, -54, 34, 12, "#f0525a") +
      placedDrawing("backhand-index-pointing-down", 0, -62, 46),
  },
  "tv-show": {
    synonyms: "tv-program",
    visibleArea: TV_SCREEN,
    draw: () =>
      onTelevision(
        "singer",
        rect(-65, -99, 130, 80, "#5a189a") +
          filledPath("M-50 -99L-70 -19H-30ZM50 -99L70 -19H30Z", "#ffd166") +
          placedDrawing("musical-notes", -42, -50, 30) +
          placedDrawing("star", 42, -52, 28),
        placedDrawing("microphone", 18, -18, 26),
      ),
  },
  "tv-news": {
    synonyms: "news-program newscast",
    visibleArea: TV_SCREEN,
    // The red band goes in front, so it covers the presenter, and ends exactly at the clip's lower
    // edge: -36 + 17 = -19.
    draw: () =>
      onTelevision(
        "businesswoman",
        rect(-65, -99, 130, 80, "#2f7fd1") +
          placedDrawing("globe-showing-americas", -40, -46, 38) +
          placedDrawing("cloud-with-rain", 42, -54, 32),
        rect(-65, -36, 130, 17, "#e5383b") + strokedPath("M-56 -28H54", "#ffffff", 4),
      ),
  },
};
