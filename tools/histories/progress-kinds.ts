/*
 * Turns synced lists of a learner into uniform kinds of progress, so that a simulation can change
 * them at random and compare their copies entry by entry. Texts from a device's storage or from
 * the server's record go through `entries`, which gives names with amounts, while `learn` makes a
 * random change and sends it. `kind` builds these from a list, a reader and a changer. Only the
 * kind for `leftoff` is written out, because it stores and sends in two separate steps.
 * `entriesOfAllKinds` joins the entries of all kinds in one map.
 */
import {
  activityCalendar,
  dayKey,
  externalActivities,
  withActivityTicked,
  withDayOfUse,
} from "../../app/progress/activity-calendar.ts";
import { flashCards, hasCard, withCards, withoutCard } from "../../app/progress/flash-cards.ts";
import {
  countedSkills,
  languagePracticeScores,
  sentenceLengths,
  withPracticeCounter,
} from "../../app/progress/language-practice-scores.ts";
import type { Learner } from "../../app/progress/learner.ts";
import type { RequestFieldName } from "../../app/progress/learner-record-fields.ts";
import { pathPositions } from "../../app/progress/learning-path-position.ts";
import { lessonKnowledgeLevels, withKnowledgeLevel } from "../../app/progress/lesson-knowledge-levels.ts";
import {
  isSoundCompleted,
  pronunciationProgress,
  withSoundCompleted,
} from "../../app/progress/pronunciation-progress.ts";
import { readResumeState, resumePositions, withResumePosition } from "../../app/progress/resume-state.ts";
import { moduleScores, withExerciseResult } from "../../app/progress/scores.ts";
import { seenIntroTips, withTipSeen } from "../../app/progress/seen-intro-tips.ts";
import {
  changeAndSend,
  changeStored,
  parseNumber,
  type SyncedList,
  withItemAt,
} from "../../app/progress/stored-list.ts";
import { findSyncedField } from "../../app/progress/synced-fields.ts";
import { moduleKeys, scoreSlotsOfModule } from "../../course/modules.ts";

/**
 * Names begin with the field or, for positions in lessons, with `left`, so entries of different
 * kinds can share one map. The detector counts a missing name as 0.
 */
export type ProgressEntries = ReadonlyMap<string, number>;

/**
 * Returns a whole number from 0 to `below` - 1, so `1 + random(12)` gives 1 to 12.
 */
type Random = (below: number) => number;

export interface KindOfProgress {
  key: string;
  /**
   * The index of the list's text in the server's record, while `key` finds the same list in a
   * device's storage.
   */
  recordPosition: number;
  field: string;
  /**
   * If true, merging two copies of the list keeps the higher value of each entry. Otherwise the last change wins.
   */
  onlyRises: boolean;
  entries(text: string): ProgressEntries;
  learn(learner: Learner, random: Random, now: Date): void;
}

function kind<Value>(
  list: SyncedList<Value, RequestFieldName>,
  entriesOf: (value: Value) => Iterable<readonly [name: string | number, amount: number]>,
  change: (value: Value, random: Random, now: Date) => Value,
  { onlyRises = false } = {},
): KindOfProgress {
  // The `!` relies on the list's field being a synced one. Without a match, this throws as soon as
  // the module is loaded.
  const { name: field, position: recordPosition } = findSyncedField(list.field)!;
  return {
    key: list.key,
    recordPosition,
    field,
    onlyRises,
    // Leaves out amounts that aren't above 0, so a removed entry looks the same as one that never
    // existed.
    entries: (text) =>
      new Map(
        [...entriesOf(list.parse(text))].flatMap(([name, amount]) =>
          amount > 0 ? [[`${field} ${name}`, amount]] : [],
        ),
      ),
    learn: (learner, random, now) => void changeAndSend(learner, list, (value) => change(value, random, now)),
  };
}

/**
 * Keeps random lessons between 1 and 12, so that devices often change the same entries.
 */
const lessons = 12;

export const kindsOfProgress: readonly KindOfProgress[] = [
  ...moduleKeys.flatMap((module) => [
    kind(
      moduleScores(module),
      (all) => all.flatMap((best, lesson) => best.map((part, slot) => [`${lesson}|${slot}`, part] as const)),
      (all, random) => {
        const slots = scoreSlotsOfModule(module);
        return withExerciseResult(
          module,
          all,
          1 + random(lessons),
          slots[random(slots.length)]!,
          1 + random(100),
        );
      },
      { onlyRises: true },
    ),
    kind(
      lessonKnowledgeLevels(module),
      (levels) => levels.entries(),
      (levels, random) => withKnowledgeLevel(levels, 1 + random(lessons), random(5)),
    ),
  ]),
  kind(
    flashCards,
    (deck) =>
      deck.map(
        ({ lesson, item, category, copies = 1 }) => [`${lesson}|${item}|${category}`, copies] as const,
      ),
    (deck, random) => {
      // Only 3 × 4 = 12 cards can come up. A card that is drawn again while it is in the deck gets
      // removed.
      const card = { lesson: 1 + random(3), item: 1 + random(4), category: "c" } as const;
      return hasCard(deck, card) ? withoutCard(deck, card) : withCards(deck, card);
    },
  ),
  kind(
    activityCalendar,
    (days) =>
      days.flatMap(({ key, ticked, courseUsed }) => [
        [key, Number(courseUsed)] as const,
        ...externalActivities.map((name) => [`${key} ${name}`, Number(ticked[name])] as const),
      ]),
    (days, random, now) =>
      random(3)
        ? withActivityTicked(days, dayKey(now), externalActivities[random(5)]!, random(2) === 0)
        : withDayOfUse(days, now),
  ),
  kind(
    pathPositions,
    (lessons) => lessons.map((lesson, path) => [path, parseNumber(lesson.replace("vocab", ""))] as const),
    (known, random) => withItemAt(known, random(3), `vocab${1 + random(lessons)}`, "0"),
  ),
  {
    key: resumePositions.key,
    field: "leftoff",
    recordPosition: findSyncedField("leftoff")!.position,
    onlyRises: false,
    // Zeros aren't filtered out here, unlike in `kind`. Each lesson has its own entry, such as
    // `left block3`, with the item as its amount.
    entries: (text) =>
      new Map(
        resumePositions.parse(text).map(({ module, lesson, item }) => [`left ${module}${lesson}`, item]),
      ),
    learn(learner, random) {
      const position = { module: "block", lesson: 1 + random(lessons), item: random(5) } as const;
      // Must come before sending, because the state to send is read from the stored texts.
      changeStored(learner, resumePositions, (left) => withResumePosition(left, position, 4));
      learner.sendField("leftoff", readResumeState(learner.storedTexts));
    },
  },
  kind(
    seenIntroTips,
    (seen) => seen.map((one, slide) => [slide, Number(one)]),
    (seen, random) => withTipSeen(seen, 1 + random(20)),
    { onlyRises: true },
  ),
  kind(
    pronunciationProgress,
    (items) => items.map((item, sound) => [sound, Number(item)] as const),
    (items, random) => {
      // Drawing a completed sound again undoes it, so amounts can fall and this kind can't be
      // `onlyRises`.
      const sound = 1 + random(48);
      return withSoundCompleted(items, sound, !isSoundCompleted(items, sound));
    },
  ),
  kind(
    languagePracticeScores,
    ({ counters, storySteps }) => [
      ...Object.entries(counters),
      ...storySteps.map((step, story) => [`story ${story}`, step] as const),
    ],
    (all, random) => {
      if (random(2)) {
        // If the list has no story at this index, nothing changes.
        const story = random(60);
        return { ...all, storySteps: all.storySteps.map((step, one) => (one === story ? step + 1 : step)) };
      }
      const name = `${countedSkills[random(5)]!}${sentenceLengths[random(3)]!}` as const;
      return withPracticeCounter(all, name, all.counters[name] + 1);
    },
    { onlyRises: true },
  ),
];

export const entriesOfAllKinds = (textOf: (kind: KindOfProgress) => string): ProgressEntries =>
  new Map(kindsOfProgress.flatMap((kind) => [...kind.entries(textOf(kind))]));
