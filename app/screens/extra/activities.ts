import type { CountedActivity } from "../../progress/extra-scores.ts";
import type { TileContent } from "../../ui/tile.tsx";
import type { ExtraScreen } from "./extra-screen.ts";

export interface ActivityTile extends TileContent {
  open(screen: ExtraScreen): void;
}

/** What can be practised, in the order of the menu. */
export const activityTiles: readonly ActivityTile[] = [
  {
    id: "act3",
    title: "Listening Practice",
    description:
      "Hear a given sentence and place the words in the correct order. This will help you practice your listening skills.",
    picture: "common/extraListening.jpg",
    icon: "headphones",
    accent: "--verb",
    open: (screen) => screen.choose("3"),
  },
  {
    id: "act4",
    title: "Writing Practice",
    description:
      "Hear a given sentence and try to type what you hear, this difficult exercise will help you practice your writing skills.",
    picture: "common/extraWriting.jpg",
    icon: "pencil",
    accent: "--vocab",
    open: (screen) => screen.choose("4"),
  },
  {
    id: "act5",
    title: "Memory Practice (Flash Cards)",
    description:
      "Review words and sentences you've manually added to your review list through a simple Flash Card interface.",
    picture: "common/extraMemory.jpg",
    icon: "cards",
    accent: "--convo",
    open: (screen) => screen.openFlashCards(),
  },
];

export const accentOf: Record<CountedActivity, `--${string}`> = {
  "1.1": "--pronun",
  "1.2": "--pronun",
  "1.3": "--pronun",
  3: "--verb",
  4: "--vocab",
};

export const isSpeaking = (activity: CountedActivity): boolean => activity.startsWith("1.");
