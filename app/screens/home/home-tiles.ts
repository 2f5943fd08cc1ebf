import { courseLanguage } from "../../../course/course-language.ts";
import { lessonGroups, type ModuleKey, modules } from "../../../course/modules.ts";
import type { MenuName } from "../../progress/last-menu.ts";
import type { TileDefinition } from "../../ui/tile.tsx";
import type { HomeState } from "./home-state.ts";

export interface HomeTileDefinition extends TileDefinition {
  open(home: HomeState): void;
}

const openMenu = (menu: MenuName) => (home: HomeState) => home.open(menu);

export const learningPathTexts = {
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

const lessonTiles: Record<ModuleKey, Pick<HomeTileDefinition, "description" | "picture" | "open">> = {
  block: {
    description: `Discover how to create your own ${courseLanguage} sentences by learning structure and grammar.`,
    picture: "common/square1.jpg",
    open: openMenu("blockSection"),
  },
  verb: {
    description: "Learn hundreds of verbs and understand how to conjugate in different tenses & moods.",
    picture: "common/square5.jpg",
    open: (home) => home.verbMenu(),
  },
  vocab: {
    description: `Learn essential ${courseLanguage} words and phrases used extensively in everyday speech.`,
    picture: "common/square2.jpg",
    open: openMenu("vocabSection"),
  },
  convo: {
    description: `Learn ${courseLanguage} expressions and practice your comprehension of native ${courseLanguage} dialogue.`,
    picture: "common/square3.jpg",
    open: openMenu("convoSection"),
  },
};

export const homeTiles: readonly HomeTileDefinition[] = [
  {
    id: "guidedSectionB",
    class: "sectionBtnsB2",
    ...learningPathTexts.tavlo,
    picture: "common/square6.jpg",
    icon: "path",
    accent: "--path",
    open: openMenu("guidedSection"),
  },
  ...(Object.keys(lessonTiles) as ModuleKey[]).map((module) => ({
    ...modules[module],
    ...lessonTiles[module],
    id: `${module}SectionB`,
    class: "sectionBtnsB",
  })),
  {
    id: "pronunSectionB",
    class: "sectionBtnsB",
    title: "Pronunciation",
    description: `Improve your pronunciation by comparing yourself with native ${courseLanguage} speakers.`,
    picture: "common/square4.jpg",
    icon: "microphone",
    accent: "--pronun",
    open: (home) => home.opener.openPronunciation(),
  },
  {
    id: "extraSectionB",
    class: "sectionBtnsB2",
    title: "Extra Language Practice",
    description:
      "Improve your memory and the four essential language skills: reading, speaking, listening and writing.",
    picture: "common/square7.jpg",
    icon: "practice",
    accent: "--extra",
    open: (home) => home.opener.leaveFor({ screen: "extra" }),
  },
  {
    id: "userSectionB",
    class: "sectionBtnsB2",
    title: "Progress and Achievements",
    picture: "common/square8.jpg",
    icon: "trophy",
    accent: "--goals",
    open: (home) => home.openProgressScreen(),
  },
];

export const verbMenuTiles: readonly HomeTileDefinition[] = [
  {
    id: "verbSection5B",
    class: "sectionBtnsB verbB",
    title: "Recommended",
    description: "Follow our recommended order of verb lessons.",
    picture: "common/square5e.jpg",
    icon: "path",
    accent: "--verb",
    open: openMenu("verbSection"),
  },
  {
    ...lessonGroups.Key,
    id: "verbSection2B",
    class: "sectionBtnsB verbB",
    description: "An in-depth look at the most important verbs.",
    picture: "common/square5d.jpg",
    open: openMenu("verbSection2"),
  },
  {
    ...lessonGroups.Endings,
    id: "verbSection4B",
    class: "sectionBtnsB verbB",
    description: `Understand how ${courseLanguage} conjugation truly works. `,
    picture: "common/square5b.jpg",
    open: openMenu("verbSection4"),
  },
  {
    ...lessonGroups.Extra,
    id: "verbSection3B",
    class: "sectionBtnsB verbB",
    description: "Discover verbs through different tenses/moods.",
    picture: "common/square5c.jpg",
    open: openMenu("verbSection5"),
  },
  {
    ...lessonGroups.Indi,
    id: "verbSection1B",
    class: "sectionBtnsB verbB",
    description: "Learn single verbs in multiple tenses/moods.",
    picture: "common/square5.jpg",
    open: openMenu("verbSection1"),
  },
];
