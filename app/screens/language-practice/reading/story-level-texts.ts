import type { StoryLevel } from "../../../../course/lesson-content.ts";

export const storyLevelTexts: Record<StoryLevel, { name: string; className: string; description: string }> = {
  1: {
    name: "Beginner",
    className: "sho",
    description:
      "Very short stories with simple ideas. Serves as an introduction to reading in a new language. Uses a mix of styles and moods.",
  },
  2: {
    name: "Intermediate",
    className: "med",
    description:
      "Longer stories with intermediate vocabulary written in an anecdotal style. This is where it truly starts to be fun! First-person narrative. Mostly present tense.",
  },
  3: {
    name: "Advanced",
    className: "adv",
    description:
      "Complex stories with advanced vocabulary and syntax written in the style of fiction novels. Third-person narrative. Mostly past tense.",
  },
};
