// Tips on lesson pages: how the screens work, and how to study. "(language)" stands for the course language.

import type { ModuleKey } from "./modules.ts";

/** These tips are shown and spoken before the first lesson of a kind. */
export const lessonIntroTips: Record<number, string> = {
  1: "Hear it. Say it in the pause. Then win a medal with it.",
  2: "Choose an English line to hear that word.",
  3: "Blue is masculine, red is feminine, black has no gender.",
  4: "Too fast? Too slow? Change it in the settings at the top.",
  5: "One verb at a time. New to verb endings? Take the lessons on them first.",
  6: "Is the verb regular? What is its stem? The book on the picture tells you.",
  7: "Each tab has a whole conjugation, then one form of it in a sentence.",
  8: "Choose a sentence to hear it again, or the turtle to hear it slowly.",
  9: "Too fast? Too slow? Change it in the settings at the top.",
  10: "Each button teaches a word, or a few. Choose one to go there.",
  11: "First a short explanation, then examples. Say each one in the pause.",
  12: "The word you are learning is shown in red.",
  13: "These circles are the examples. Choose one to go there.",
  14: "Too fast? Too slow? Change it in the settings at the top.",
  15: "Listen and follow. Too easy? Hide the text in the settings at the top.",
  16: "Choose any line to hear it, or use the arrows.",
};

interface LaterTip {
  text: string;
  /** The tip appears only after this lesson, which teaches what it is about. */
  after: { module: ModuleKey; lesson: number };
}

export const learningTips: Readonly<Record<string, readonly (string | LaterTip)[]>> = {
  "Every day": [
    "Ten minutes every day beats two hours on Sunday. Small and often is how a language stays.",
    "Come back to a lesson after a day, after a week and after a month. That is when it moves in for good.",
    "Tired today? Repeat an old lesson instead of a new one. It still counts.",
    "Half an hour in one go is enough. Then let it rest: the brain goes on without you.",
    "Keep the cards of a lesson that felt hard. Five of them with your morning coffee is plenty.",
    "Mistakes show where you are learning. A day without any was too easy.",
    "Take Tavlo's lessons in their order when you are unsure what comes next. Each one uses what came before.",
    "Five medals say less than one conversation. Use what you learned with Tavlo on a real person this week.",
  ],
  Listening: [
    "Listen first with the text hidden, then with it. You will hear more than you think.",
    "Play the slow recording, repeat it, then try to keep up with the fast one.",
    "Take a walk with the audio course in your ears, and answer before the speaker does.",
    "Watch a movie you already love in (language). You know the story, so your ears are free for the words.",
    "Turn on the subtitles, but in (language). You see what you hear, and you hear what you see.",
    "Choose one series, and follow it. The same voices week after week become easy to understand.",
    "You will understand long before you can speak. That is no sign of failure. It is the order of things.",
  ],
  Speaking: [
    "Say every sentence out loud. Your mouth has to learn (language) too.",
    "The vowels hardly ever change their sound. Learn them once, and you can read any word aloud.",
    "Read aloud for five minutes. Slowly and clearly is better than fast.",
    "Describe what you do while you do it: I open the window, I make coffee, I look for my keys.",
    "Sing along. A chorus you know by heart is grammar you never have to study.",
    "When you don't know a word, describe it. That is how fluent people do it too.",
    "Find a friend who speaks (language), and agree on one minute in which English is not allowed. Next week make it two.",
    "Ask native speakers to correct you, but only one thing at a time.",
    "Nobody minds your accent. People like to hear that somebody made the effort.",
  ],
  Words: [
    "Don't translate word by word. Learn whole phrases, and use them as they are.",
    "When you meet a new word, make a sentence with it about yourself. You remember what concerns you.",
    {
      text: "Learn a noun together with its article. The article is part of the word.",
      after: { module: "block", lesson: 2 },
    },
    "Put name tags on the things at home: the door, the fridge, the mirror. You will read each of them ten times a day.",
    "Set your phone to (language). You know where everything is anyway.",
    "Write your shopping list in (language). It costs nothing, and you practice twice: at home and in the store.",
    "Write three words about your day before you go to sleep. In a month they will be sentences.",
    "Make up a story around five words from a lesson. English may fill the gaps, and the sillier it is, the better it sticks.",
    "Read one headline a day in (language). You know the news already, so you can guess the rest.",
  ],
};
