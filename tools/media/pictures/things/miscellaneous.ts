/*
 * Draws assorted scenes as SVG strings, many of them built around pictures fetched by name through
 * placedDrawing. Own shapes go before and after the fetched ones, so a picture can sit inside an
 * envelope or in a beam of light. Repeated figures come from small tables mapped to markup and
 * joined, where the order of the table is also the painting order. The clock helper serves the
 * scene that compares two times of day.
 */
import { circle, filledPath, move, oval, rect, repeat, strokedPath, text } from "../svg.ts";
import { placedDrawing } from "./drawings.ts";
import type { OwnDrawings } from "./own-drawings.ts";

const miniClock = (x: number, y: number, hour: number) => {
  // An hour is 30 degrees, measured clockwise from the top. For 8 the hand's tip is at about
  // (-7.8, +4.5) from the center, down to the left; 12 gives a full turn and points up. The other
  // hand stays upright, so whole hours are what this clock can show.
  const angle = (hour * Math.PI) / 6;
  return (
    circle(x, y, 19, "#33415c") +
    circle(x, y, 16, "#fffdf5") +
    strokedPath(`M${x} ${y}l${9 * Math.sin(angle)} ${-9 * Math.cos(angle)}`, "#33415c", 4) +
    strokedPath(`M${x} ${y}v-13`, "#e4572e", 3)
  );
};

export const MISCELLANEOUS: OwnDrawings = {
  "party-invitation": {
    synonyms: "invitation invitation-card",
    // Back of the envelope, card, pictures, then the front. The front's edge is at about -42 where
    // the card's sides are, so it hides the lower corners at -28 and the card seems to stick out.
    draw: () =>
      filledPath("M-66 -52L0 -92L66 -52V0H-66Z", "#e0aa1e") +
      rect(-48, -112, 96, 84, "#ffffff", 4) +
      placedDrawing("party-popper", -20, -58, 44) +
      placedDrawing("balloon", 22, -54, 50) +
      filledPath("M-66 -52L0 -14L66 -52V0H-66Z", "#ffd166") +
      strokedPath("M-66 0L-8 -20M66 0L8 -20", "#e0aa1e", 3),
  },
  "sugar-skull": {
    synonyms: "day-of-the-dead calavera",
    // Eye rings and flowers use fixed positions that fit the skull at size 124. Resizing it means
    // moving them as well.
    draw: () =>
      placedDrawing("skull", 0, 0, 124) +
      [-21, 21]
        .map((x) =>
          repeat(8, (i) => {
            // Eight dots, 45 degrees apart at a distance of 18, alternate between orange and pink.
            // An even count is needed for the colors to alternate all the way round.
            const angle = (i * Math.PI) / 4;
            return circle(
              x + Math.cos(angle) * 18,
              -56 + Math.sin(angle) * 18,
              4,
              i % 2 ? "#ef476f" : "#ff9f1c",
            );
          }),
        )
        .join("") +
      placedDrawing("hibiscus", -26, -86, 42) +
      placedDrawing("sunflower", 2, -92, 40) +
      placedDrawing("hibiscus", 30, -84, 40),
  },
  potion: {
    synonyms: "magic-potion",
    // The neck is painted after the liquid and the cork after the neck, so each covers the upper
    // end of what lies below.
    draw: () =>
      circle(0, -42, 42, "#e5d4fa") +
      filledPath("M-40 -50Q-20 -58 0 -50T40 -50Q44 -2 0 0Q-44 -2 -40 -50Z", "#9d4edd") +
      rect(-12, -104, 24, 28, "#e5d4fa") +
      rect(-14, -116, 28, 16, "#a9713f", 4) +
      rect(-17, -98, 34, 6, "#c9b3e6", 3) +
      circle(-14, -26, 6, "#d8b4fe") +
      circle(12, -34, 4.5, "#d8b4fe") +
      circle(6, -16, 3.5, "#d8b4fe") +
      placedDrawing("sparkles", 44, -88, 36),
  },
  "protest-sign": {
    synonyms: "demonstration-sign",
    draw: () =>
      rect(-4, -70, 8, 70, "#a9713f", 2) +
      rect(-44, -124, 88, 60, "#ffffff", 4) +
      text("!!!", 0, -94, 52, "#e5383b"),
  },
  podium: {
    synonyms: "winners-podium competition",
    // The winner is last in the table so that the raised arms, which reach beyond the 52-wide
    // step, lie over the neighbors. Everything about a person is measured from -tall: on the step
    // of 56 the head is centered at -112, on the step of 26 at -82. Steps are centered 52 apart,
    // so they touch without a gap. Changing `tall` moves person, medal and number together.
    draw: () =>
      [
        { x: -52, tall: 38, place: 2, top: "#38a04a", medal: "2nd-place-medal" },
        { x: 52, tall: 26, place: 3, top: "#8a4fcf", medal: "3rd-place-medal" },
        { x: 0, tall: 56, place: 1, top: "#ef476f", medal: "1st-place-medal" },
      ]
        .map(
          ({ x, tall, place, top, medal }) =>
            strokedPath(
              `M${x - 16} ${-tall - 36}L${x - 28} ${-tall - 62}M${x + 16} ${-tall - 36}L${x + 28} ${-tall - 62}`,
              top,
              9,
            ) +
            filledPath(
              `M${x - 15} ${-tall}V${-tall - 30}Q${x} ${-tall - 50} ${x + 15} ${-tall - 30}V${-tall}Z`,
              top,
            ) +
            circle(x, -tall - 56, 15, "#f2c199") +
            filledPath(
              `M${x - 15} ${-tall - 58}Q${x - 14} ${-tall - 74} ${x} ${-tall - 74}T${x + 15} ${-tall - 58}Q${x} ${-tall - 68} ${x - 15} ${-tall - 58}Z`,
              "#4a2e20",
            ) +
            strokedPath(`M${x - 5} ${-tall - 51}q5 5 10 0`, "#9a3b3b", 2.6) +
            placedDrawing(medal, x, -tall - 8, 26) +
            rect(x - 26, -tall, 52, tall, place === 1 ? "#ffb703" : "#dfe5ec") +
            text(String(place), x, -tall / 2, 24, "#33415c"),
        )
        .join(""),
  },
  "filling-balloon": {
    draw: () =>
      filledPath("M-50 -38L-26 -34V-26L-50 -22Z", "#b5202a") +
      oval(14, -30, 42, 30, "#e5383b") +
      oval(26, -43, 11, 5, "#ff8f8f"),
  },
  "still-asleep": {
    synonyms: "sleeps-on",
    draw: () =>
      [8, 12]
        .map((hour, i) => {
          // Gives -58 and 58. Panels 100 wide then leave a gap of 16 in the middle, and the arrow
          // is drawn there last, over their edges.
          const x = -58 + i * 116;
          // The sun climbs from -52 to -78 and the background changes, while the cat is the same
          // in both panels: that is what tells the story.
          return (
            rect(x - 50, -112, 100, 112, i ? "#fff0b8" : "#ffd9c2", 12) +
            miniClock(x - 24, -86, hour) +
            placedDrawing("sun", x + 22, i ? -78 : -52, 38) +
            move(x, -6, placedDrawing("sleeping-cat", 0, 0, 78))
          );
        })
        .join("") + strokedPath("M-9 -56H9M2 -64L10 -56L2 -48", "#ef476f", 6),
  },
  "light-beam": {
    synonyms: "flashlight-beam lit-up",
    // The beam widens from 20 at the lamp to 106 at the far end. It has to come after the dark
    // background and before the cat, which would otherwise be covered by the light.
    draw: () =>
      rect(-108, -124, 216, 124, "#1b2342", 14) +
      [
        [-70, -100],
        [-20, -110],
      ]
        .map(([x, y]) => oval(x! - 6, y!, 4, 5, "#ffd23f") + oval(x! + 6, y!, 4, 5, "#ffd23f"))
        .join("") +
      filledPath("M-54 -46L100 -112Q104 -60 100 -6L-54 -26Z", "#ffe98a") +
      placedDrawing("cat", 58, -10, 74) +
      placedDrawing("flashlight", -74, -14, 44, true),
  },
  "carrot-on-a-stick": {
    synonyms: "donkey-and-carrot incentive",
    draw: () =>
      placedDrawing("donkey", 26, 0, 130) +
      strokedPath("M10 -96L-84 -124", "#a9713f", 5) +
      strokedPath("M-84 -124V-84", "#5b6b80", 2) +
      placedDrawing("carrot", -84, -48, 40),
  },
};
