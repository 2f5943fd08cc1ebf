// The pictures of the app's own screens, and the picture lines from which they are drawn.

import type { PictureRecipe } from "../media-recipe.ts";

const recipes = (use: PictureRecipe["use"], lines: Record<string, string>): [string, PictureRecipe][] =>
  Object.entries(lines).map(([path, line]) => [path, { kind: "picture", line, use }]);

/**
 * The pictures beside the tips that explain how lessons work. Those for narrow screens leave out the person who points.
 */
const INTRO_TIPS: Record<number, { wide: string; narrow: string }> = {
  1: { wide: "emma:listen emma:talk emma:win", narrow: "emma:listen emma:talk emma:win" },
  2: { wide: "emma:point screen-words", narrow: "screen-words" },
  3: { wide: "carmen:point screen-genders", narrow: "screen-genders" },
  4: { wide: "luis:point screen-settings", narrow: "screen-settings" },
  5: { wide: "pablo:point screen-tabs", narrow: "screen-tabs" },
  6: { wide: "ana:point screen-stem", narrow: "screen-stem" },
  7: { wide: "pablo:point screen-tabs", narrow: "screen-tabs" },
  8: { wide: "carmen:listen screen-slow", narrow: "screen-slow" },
  9: { wide: "diego:point screen-settings", narrow: "screen-settings" },
  10: { wide: "emma:point screen-sections", narrow: "screen-sections" },
  11: { wide: "diego:point screen-explained", narrow: "screen-explained" },
  12: { wide: "sofia:point screen-marked", narrow: "screen-marked" },
  13: { wide: "mateo:point screen-circles", narrow: "screen-circles" },
  14: { wide: "lucia:point screen-settings", narrow: "screen-settings" },
  15: { wide: "ana:point screen-settings", narrow: "screen-settings" },
  16: { wide: "pablo:point screen-lines", narrow: "screen-lines" },
};

const introTips = (form: "wide" | "narrow", ending: string) =>
  Object.fromEntries(
    Object.entries(INTRO_TIPS).map(([number, pictures]) => [
      `common/slide${number}${ending}.png`,
      pictures[form],
    ]),
  );

export const commonPictures: ReadonlyMap<string, PictureRecipe> = new Map([
  ...recipes("tile", {
    // Home screen: modules of the course
    "common/square1.jpg": "sofia:kneel blocks mateo:kneel | home",
    "common/square2.jpg": "apple cat house",
    "common/square3.jpg": "ana:talk!'¡Hola!' diego:listen!'¿Qué tal?' | restaurant",
    "common/square4.jpg": "sofia:sing | theatre",
    "common/square5.jpg": "pablo:run | park",
    "common/square6.jpg": "emma:travel sign | road",
    "common/square7.jpg": "luis:read | living-room",
    "common/square8.jpg": "sofia:win | stadium",
    // Home screen: kinds of verb lessons
    "common/square5b.jpg": "carmen:teach | classroom",
    "common/square5c.jpg": "train | station",
    "common/square5d.jpg": "emma:show+key",
    "common/square5e.jpg": "emma:go-up trophy",
    // Progress screen: the tiles that open its views
    "common/goal1.jpg": "emma:go-up",
    "common/goal2.jpg": "mateo:win | theatre",
    "common/goal3.jpg": "ana:show+calendar",
    // Practice outside the lessons
    "common/extraReading.jpg": "carmen:read | living-room",
    "common/extraStories1.jpg": "mateo:read | bedroom",
    "common/extraStories2.jpg": "luis:read | beach",
    "common/extraStories3.jpg": "carmen:read | forest evening",
    "common/extraSpeaking.jpg": "ana:listen emma:talk!'¡Hola!'",
    "common/extraListening.jpg": "pablo+headphones",
    "common/extraWriting.jpg": "sofia:write | study",
    "common/extraMemory.jpg": "mateo:think>apple",
    "common/extraLevel1.jpg": "book headphones",
    "common/extraLevel2.jpg": "book",
    "common/extraLevel3.jpg": "headphones",
    // Home screen: combined exercises, which ask random questions from many lessons
    "screens/vocab0.jpg": "apple cat house",
    "screens/verb0.jpg": "pablo:run emma:jump | park",
    // The game that starts a learner's second day
    "common/recall.jpg": "pablo:win | home",
    // Notes and links that a teacher adds to a lesson plan
    "common/note.jpg": "notebook pencil",
    "common/link.jpg": "globe laptop",
    // Home screen: explanations of the course
    "common/siteTips.jpg": "idea",
    "common/siteGuide.jpg": "map",
    "common/tutBlock.jpg": "sofia:write | study",
    "common/tutVocab.jpg": "cat dog",
    "common/tutConvo.jpg": "ana:talk!'¿Qué tal?' diego:listen | park",
    "common/tutPronun.jpg": "sofia:sing",
    "common/tutVerb.jpg": "luis:swim",
    "common/tutEndings.jpg": "screen-stem",
  }),
  // Signs for the three classes of verbs, in lessons on verb endings
  ...recipes("lesson", {
    "common/puzzGreen.jpg": "sign.green:'-AR'",
    "common/puzzBlue.jpg": "sign.blue:'-ER'",
    "common/puzzRed.jpg": "sign.red:'-IR'",
  }),
  ...recipes("background", {
    "common/background.jpg": "| mountains",
    "goals/images/background1.jpg": "| park",
    "goals/images/background2.jpg": "| mountains morning",
    "goals/images/background3.jpg": "| beach",
    "extra/images/background0.jpg": "| forest",
    "extra/images/background1a.jpg": "| park morning",
    "extra/images/background1b.jpg": "| lake",
    "extra/images/background1c.jpg": "| mountains evening",
    "extra/images/background3.jpg": "| beach morning",
    "extra/images/background4.jpg": "| road",
    "pronun/images/pronunBack1.png": "| beach",
    "pronun/images/pronunBack2.png": "| mountains evening",
    "pronun/images/pronunBack3.png": "| forest",
    "pronun/images/pronunBack4.png": "| lake morning",
  }),
  // Tips that fill the screen after the first logins
  ...recipes("fullScreen", {
    "common/tips2.png": "emma:travel | road",
    "common/tips3.png": "pablo+magnifying-glass-tilted-left | study",
    "common/tips4.png": "emma:show+book | study",
    "common/tips6.png": "luis:read | living-room",
    "common/tips7.png": "ana:win | stadium",
    "common/tips8.png": "ana:show+calendar | kitchen",
    "common/tips9.png": "emma:listen | park",
    "common/tips10.png": "pablo:walk | beach",
  }),
  // Pictures of the two native speakers in the pronunciation trainer
  ...recipes("speaker1", { "pronun/images/nativeMasc.png": "luis" }),
  ...recipes("speaker2", { "pronun/images/nativeFem.png": "ana" }),
  ...recipes("slide", { "common/verbType1.png": "carmen:teach | classroom", ...introTips("wide", "") }),
  ...recipes("narrowSlide", introTips("narrow", "b")),
]);
