import { lessonLanguage } from "../../../course/config.ts";
import type { TileContent } from "../../ui/tile.tsx";
import type { Home } from "./home.ts";
import type { Opener } from "./lesson-menus.ts";

export interface Tile extends TileContent {
  tap(home: Home): void;
}

const opens = (opener: Opener) => (home: Home) => home.open(opener);

export const pathTexts = {
  tavlo: {
    title: "Recommended Learning Path",
    description:
      "Although Tavlo teaches using a free-style approach, you can choose this option if you prefer to be guided through a recommended order of lessons.",
  },
  teach: {
    title: "Teacher Learning Path",
    description:
      "This learning path is custom-made by your teacher. It follows an order of lessons that your teacher handpicked to help you succeed.",
  },
};

export const moduleTiles: readonly Tile[] = [
  {
    id: "blockSectionB",
    title: "Building Blocks",
    description: `Discover how to create your own ${lessonLanguage} sentences by learning structure and grammar.`,
    picture: "common/square1.jpg",
    icon: "book",
    accent: "--block",
    tap: opens("blockSection"),
  },
  {
    id: "verbSectionB",
    title: "Verbs & Conjugation",
    description: "Learn hundreds of verbs and understand how to conjugate in different tenses & moods.",
    picture: "common/square5.jpg",
    icon: "practice",
    accent: "--verb",
    tap: (home) => home.verbMenu(),
  },
  {
    id: "vocabSectionB",
    title: "Vocabulary",
    description: `Learn essential ${lessonLanguage} words and phrases used extensively in everyday speech.`,
    picture: "common/square2.jpg",
    icon: "cards",
    accent: "--vocab",
    tap: opens("vocabSection"),
  },
  {
    id: "convoSectionB",
    title: "Conversations",
    description: `Learn ${lessonLanguage} expressions and practice your comprehension of native ${lessonLanguage} dialogue.`,
    picture: "common/square3.jpg",
    icon: "headphones",
    accent: "--convo",
    tap: opens("convoSection"),
  },
  {
    id: "pronunSectionB",
    title: "Pronunciation",
    description: `Improve your pronunciation by comparing yourself with native ${lessonLanguage} speakers.`,
    picture: "common/square4.jpg",
    icon: "microphone",
    accent: "--pronun",
    tap: (home) => home.waysOut.pronunSection(),
  },
  {
    id: "guidedSectionB",
    ...pathTexts.tavlo,
    picture: "common/square6.jpg",
    icon: "path",
    accent: "--path",
    tap: opens("guidedSection"),
  },
  {
    id: "extraSectionB",
    title: "Extra Language Practice",
    description:
      "Improve your memory and the four essential language skills: reading, speaking, listening and writing.",
    picture: "common/square7.jpg",
    icon: "star",
    accent: "--extra",
    tap: (home) => home.waysOut.leaveFor({ screen: "extra" }),
  },
  {
    id: "userSectionB",
    title: "Progress and Achievements",
    picture: "common/square8.jpg",
    icon: "trophy",
    accent: "--goals",
    tap: (home) => home.waysOut.leaveFor({ screen: "goals" }),
  },
];

export const verbTiles: readonly Tile[] = [
  {
    id: "verbSection5B",
    title: "Recommended",
    description: "Follow our recommended order of verb lessons.",
    picture: "common/square5e.jpg",
    icon: "path",
    accent: "--verb",
    tap: opens("verbSection"),
  },
  {
    id: "verbSection2B",
    title: "Key Verbs",
    description: "An in-depth look at the most important verbs.",
    picture: "common/square5d.jpg",
    icon: "star",
    accent: "--verb",
    tap: opens("verbSection2"),
  },
  {
    id: "verbSection4B",
    title: "Verb Endings",
    description: `Understand how ${lessonLanguage} conjugation truly works. `,
    picture: "common/square5b.jpg",
    icon: "settings",
    accent: "--verb",
    tap: opens("verbSection4"),
  },
  {
    id: "verbSection3B",
    title: "Express Verbs",
    description: "Discover verbs through different tenses/moods.",
    picture: "common/square5c.jpg",
    icon: "clock",
    accent: "--verb",
    tap: opens("verbSection5"),
  },
  {
    id: "verbSection1B",
    title: "Individual Verbs",
    description: "Learn single verbs in multiple tenses/moods.",
    picture: "common/square5a.jpg",
    icon: "book",
    accent: "--verb",
    tap: opens("verbSection1"),
  },
];
