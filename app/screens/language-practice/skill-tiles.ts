import { storyOrder } from "../../../course/map/story-levels.ts";
import type { CountedSkill } from "../../progress/language-practice-scores.ts";
import type { TileDefinition } from "../../ui/tile.tsx";
import type { LanguagePracticeScreen } from "./language-practice-screen.ts";
import { storyLevelTexts } from "./reading/story-level-texts.ts";

export interface SkillTileDefinition extends TileDefinition {
  open(screen: LanguagePracticeScreen): void;
}

export const skillTiles: readonly SkillTileDefinition[] = [
  {
    id: "act2",
    class: "acts",
    title: "Reading Practice",
    description: `Read one of ${storyOrder.length} original short stories written specifically for language learning. Reading is incredibly helpful.`,
    picture: "common/extraReading.jpg",
    icon: "book",
    accent: "--block",
    open: (screen) => screen.chooseReading(),
  },
  {
    id: "act1",
    class: "acts",
    title: "Speaking (Pronunciation) Practice",
    description:
      "Record a given sentence and compare your voice with a native speaker. This allows you to practice your pronunciation.",
    picture: "common/extraSpeaking.jpg",
    icon: "microphone",
    accent: "--pronun",
    open: (screen) => screen.chooseSpeaking(),
  },
  {
    id: "act3",
    class: "acts",
    title: "Listening Practice",
    description:
      "Hear a given sentence and place the words in the correct order. This will help you practice your listening skills.",
    picture: "common/extraListening.jpg",
    icon: "headphones",
    accent: "--verb",
    open: (screen) => screen.chooseSkill("3"),
  },
  {
    id: "act4",
    class: "acts",
    title: "Writing Practice",
    description:
      "Hear a given sentence and try to type what you hear, this difficult exercise will help you practice your writing skills.",
    picture: "common/extraWriting.jpg",
    icon: "pencil",
    accent: "--vocab",
    open: (screen) => screen.chooseSkill("4"),
  },
  {
    id: "act5",
    class: "acts",
    title: "Memory Practice (Flash Cards)",
    description:
      "Review words and sentences you've manually added to your review list through a simple <b>Flash Card</b> interface.",
    picture: "common/extraMemory.jpg",
    icon: "cards",
    accent: "--convo",
    open: (screen) => screen.openFlashCards(),
  },
];

export const speakingLevelTiles: readonly SkillTileDefinition[] = [
  {
    id: "proAct1",
    class: "proActs",
    title: "Level 1: Reading & Hearing",
    description:
      "Repeat after the native speaker and compare your pronunciation. You can use the written form of the sentence to help you.",
    picture: "common/extraLevel1.jpg",
    icon: "speech",
    accent: "--block",
    open: (screen) => screen.chooseSkill("1.1"),
  },
  {
    id: "proAct2",
    class: "proActs",
    title: "Level 2: Reading Only",
    description:
      "Practice from written material by reading the sentence. Try to have the correct pronunciation without hearing it first.",
    picture: "common/extraLevel2.jpg",
    icon: "book",
    accent: "--verb",
    open: (screen) => screen.chooseSkill("1.2"),
  },
  {
    id: "proAct3",
    class: "proActs",
    title: "Level 3: Hearing Only",
    description:
      "Repeat after the native speaker and compare your pronunciation without the written form. You'll have to listen carefully.",
    picture: "common/extraLevel3.jpg",
    icon: "headphones",
    accent: "--pronun",
    open: (screen) => screen.chooseSkill("1.3"),
  },
];

const storyLevels = [
  { level: 1, accent: "--block" },
  { level: 2, accent: "--verb" },
  { level: 3, accent: "--convo" },
] as const;

export const storyLevelTiles: readonly SkillTileDefinition[] = storyLevels.map(({ level, accent }) => ({
  id: `stoAct${level}`,
  title: `Level ${level}: ${storyLevelTexts[level].name}`,
  description: storyLevelTexts[level].description,
  picture: `common/extraStories${level}.jpg`,
  icon: "book",
  accent,
  open: (screen) => screen.reading.chooseLevel(level),
}));

export const conversationSkillTiles = skillTiles.filter(({ id }) => ["act1", "act3", "act4"].includes(id));

export const skillColors: Record<CountedSkill, `--${string}`> = {
  "1.1": "--pronun",
  "1.2": "--pronun",
  "1.3": "--pronun",
  3: "--verb",
  4: "--vocab",
};

export const isSpeakingSkill = (skill: CountedSkill): boolean => skill.startsWith("1.");
