import { expect, test } from "vitest";
import {
  englishPronunciationEntries,
  foreignPronunciationEntries,
  pronunciationEntriesPerSound,
  pronunciationRecordingTexts,
  soundDescriptions,
  soundGroups,
} from "./pronunciation.ts";

const sounds = soundGroups.flatMap((group) => group.sounds);

test("48 sounds have a name, five words that show them and a description", () => {
  expect(soundGroups.map((group) => group.sounds.length)).toEqual([25, 4, 6, 12, 1]);
  const lists = [foreignPronunciationEntries, englishPronunciationEntries, pronunciationRecordingTexts].map(
    (list) => list.length,
  );
  expect([pronunciationEntriesPerSound, ...lists]).toEqual([6, 288, 288, 288]);
  expect(foreignPronunciationEntries.filter((word) => !/<strong>/.test(word) || /_/.test(word))).toEqual([]);
  expect(
    [...englishPronunciationEntries, ...pronunciationRecordingTexts].filter(
      (word) => !word || /[_<]/.test(word),
    ),
  ).toEqual([]);
  const lengths = soundDescriptions.map((text) => text.replace(/<.*?>/g, "").length);
  expect(lengths.filter((length) => length < 47 || length > 212)).toEqual([]);
});

test("the marked letters of a word are those of its sound", () => {
  const strayMarks = sounds.flatMap(({ letters, variant, words }) => {
    const spellings = (variant?.includes(",") ? variant.split(", ") : letters.split("/")).map(plain);
    const isSpelling = (marked: string) => spellings.includes(plain(marked));
    return Object.keys(words).filter(
      (word) => !(word.match(/_[^_]+_/g) ?? []).every((run) => isSpelling(run.slice(1, -1))),
    );
  });
  // These words also mark the silent "u" of "gu" and "qu", but their sounds are named "G" and "Q".
  expect(strayMarks).toEqual(["_gu_itarra", "_qu_eso", "_qu_ince", "_qu_erer", "par_qu_e", "bos_qu_e"]);
});

const plain = (text: string) => text.toLowerCase();

test("learners are told which sounds are new to them", () => {
  const isNew = sounds.flatMap((sound, index) => (sound.isNew ? [index + 1] : []));
  const diphthongsAndAccent = Array.from({ length: 13 }, (_, index) => 36 + index);
  expect(isNew).toEqual([5, 8, 9, 10, 11, 16, 19, 22, 25, 28, 29, 31, 32, 34, 35, ...diphthongsAndAccent]);
});
