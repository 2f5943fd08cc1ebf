import { courseLanguage } from "../../../course/course-language.ts";
import type { VerbFacts } from "../../../course/lesson-content.ts";
import { type HelpText, verbHelpTexts } from "../../../course/verb-help-texts.ts";
import { verbLessonSettings } from "../../../course/verb-lesson-settings.ts";

const unexplained = "This verb has an irregular conjugation pattern, please take more time to learn it.";

export function verbKindExplanation({ regularity, verbClass, irregularity }: VerbFacts): HelpText {
  const { verbKinds } = verbHelpTexts;
  const title = `${[regularity, verbClass].filter(Boolean).join(" ")} verb`;
  const lines = verbKinds?.[regularity] ??
    kinds[regularity]?.(verbClass) ?? [regularRule, irregularity ?? unexplained];
  if (verbKinds) return { title, lines };
  const [first, second, third] = verbLessonSettings.verbClasses;
  const three = `${courseLanguage} has three main types of verbs: ${first}, ${second} and ${third}, after the end of their infinitive.`;
  return { title, lines: [three, ...lines] };
}

const regularRule =
  "Regular verbs follow the regular rules of conjugation. They share the endings of their type.";

const kinds: Record<string, (verbClass: string) => string[]> = {
  Regular: (verbClass) => [
    "Regular verbs follow the regular rules of conjugation.",
    `The endings are the same for every regular ${verbClass} verb.`,
    "Learn these endings, and you can conjugate hundreds of verbs.",
  ],
  "Highly Irregular": () => [
    "Highly irregular verbs are the hardest ones.",
    "They follow no regular rules, and little of their stem stays the same.",
    "You have to learn them form by form, but there are very few.",
    "This course covers most of them.",
  ],
};

export function verbStemExplanation({ stem }: VerbFacts): HelpText {
  return {
    title: "What is the stem of a verb?",
    lines: [
      "The stem is the part of the verb that never changes in the conjugation.",
      "With the regular endings, the stem is all you need to conjugate a verb.",
      ...(stem === "(none)"
        ? ["This verb is one of the very few without a repeating stem."]
        : ["In the conjugation the stem is blue.", "The endings are <strong>red</strong>."]),
    ],
  };
}
