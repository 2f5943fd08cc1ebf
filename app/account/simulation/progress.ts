import { moduleKeys } from "../../addresses.ts";
import { sharedField } from "../../progress/account-fields.ts";
import { cards, withCards } from "../../progress/cards.ts";
import { countedActivities, extraScores, sentenceLengths, withCounter } from "../../progress/extra-scores.ts";
import { goals, withDayOfUse } from "../../progress/goals.ts";
import { changeAndSend, type SentList } from "../../progress/list.ts";
import { pronun, withCompleted } from "../../progress/pronun.ts";
import { scores, withResult } from "../../progress/scores.ts";
import { slides, withSlideSeen } from "../../progress/slides.ts";
import { stars, starsOf, withStars } from "../../progress/stars.ts";
import type { Learner } from "../learner.ts";

/** Everything that a person achieved in a list, as names with a number that only grows. */
export type Achievements = Map<string, number>;

interface KindOfProgress {
  key: string;
  field: string;
  /** Of a list that is replaced as a whole, the last send holds; the server joins the others. */
  isReplaced: boolean;
  achievements(text: string): Achievements;
  learn(learner: Learner, random: (below: number) => number, now: Date): void;
}

function kind<Value>(
  list: SentList<Value>,
  achieved: (value: Value) => Iterable<readonly [name: string | number, amount: number]>,
  achieve: (value: Value, random: (below: number) => number, now: Date) => Value,
): KindOfProgress {
  const { name: field, join } = sharedField(list.field)!;
  return {
    key: list.key,
    field,
    isReplaced: !join,
    achievements: (text) =>
      new Map(
        [...achieved(list.parse(text))].flatMap(([name, amount]) =>
          amount > 0 ? [[`${field} ${name}`, amount]] : [],
        ),
      ),
    learn: (learner, random, now) =>
      void changeAndSend(learner, list, (value) => achieve(value, random, now)),
  };
}

/** Few enough that both devices often work on the same ones. */
const lessons = 12;

export const kindsOfProgress: readonly KindOfProgress[] = [
  ...moduleKeys.flatMap((module) => [
    kind(
      scores(module),
      (all) => all.flatMap((best, lesson) => best.map((part, slot) => [`${lesson}|${slot}`, part] as const)),
      (all, random) => withResult(all, 1 + random(lessons), 1 + random(4), 1 + random(100)),
    ),
    kind(
      stars(module),
      (levels) => levels.entries(),
      (levels, random) => {
        const lesson = 1 + random(lessons);
        return withStars(levels, lesson, Math.min(4, starsOf(levels, lesson) + 1));
      },
    ),
  ]),
  kind(
    cards,
    (deck) => deck.map(({ lesson, item, category }) => [`${lesson}|${item}|${category}`, 1]),
    (deck, random) => withCards(deck, { lesson: 1 + random(lessons), item: 1 + random(9), category: "c" }),
  ),
  kind(
    goals,
    (days) => days.map(({ key }) => [key, 1]),
    (days, _, now) => withDayOfUse(days, now),
  ),
  kind(
    slides,
    (seen) => seen.map((one, slide) => [slide, Number(one)]),
    (seen, random) => withSlideSeen(seen, 1 + random(20)),
  ),
  kind(
    pronun,
    (items) => items.map((item, sound) => [sound, Number(item)] as const),
    (items, random) => withCompleted(items, 1 + random(48), true),
  ),
  kind(
    extraScores,
    ({ counters, storySteps }) => [
      ...Object.entries(counters),
      ...storySteps.map((step, story) => [`story ${story}`, step] as const),
    ],
    (all, random) => {
      if (random(2)) {
        const story = random(60);
        return { ...all, storySteps: all.storySteps.map((step, one) => (one === story ? step + 1 : step)) };
      }
      const name = `${countedActivities[random(5)]!}${sentenceLengths[random(3)]!}` as const;
      return withCounter(all, name, all.counters[name] + 1);
    },
  ),
];
