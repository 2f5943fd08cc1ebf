import type { IconName } from "../../ui/icon.tsx";
import { capitalizedTapOrClick, tapOrClick } from "../../ui/tap-or-click.ts";

interface Tip {
  icon: IconName;
  title: string;
  text: string;
}

/** The keys are numbers of logins: the first tip is shown after the second login. */
const tips: Readonly<Record<number, Tip>> = {
  2: {
    icon: "path",
    title: "Not sure what comes next?",
    text: "Follow the “Recommended Learning Path”: lessons in an order that builds up step by step.",
  },
  3: {
    icon: "search",
    title: "Where was that?",
    text: `${capitalizedTapOrClick} the magnifying glass at the top and type a word, such as “coffee” or “numbers”. It finds the lesson.`,
  },
  4: {
    icon: "addCard",
    title: "Keep what is hard",
    text: `Turn an example into a flash card with one ${tapOrClick}. Your cards wait in “Extra Language Practice”.`,
  },
  6: {
    icon: "flag",
    title: "Stop whenever you like",
    text: "A lesson remembers the sentence you were at. Open it again and choose “Continue”.",
  },
  7: {
    icon: "star",
    title: "How well do you know it?",
    text: "Give a lesson up to four stars. Your menus then show at a glance what to go over again.",
  },
  8: {
    icon: "calendar",
    title: "Little and often",
    text: "“Progress and Achievements” keeps a calendar of your days. Ten minutes a day beats two hours on Sunday.",
  },
  9: {
    icon: "speech",
    title: "Speak, listen, read, write",
    text: "“Extra Language Practice” draws on the lessons and trains each of the four skills.",
  },
  10: {
    icon: "next",
    title: "Swipe through a lesson",
    text: "Swipe the picture to go on, or back to the sentence before.",
  },
};

const teachersPath: Tip = {
  icon: "path",
  title: "Not sure what comes next?",
  text: "Follow the “Teacher Learning Path”: your teacher has chosen its lessons, one after the other.",
};

export function tipForLoginNumber(loginCount: number, followsTeacher: boolean): Tip {
  const tip = tips[loginCount]!;
  return followsTeacher && tip.icon === "path" ? teachersPath : tip;
}

export function hasTipForLoginNumber(loginCount: number): boolean {
  return loginCount in tips;
}
