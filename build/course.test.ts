import { expect, test } from "vitest";
import grammarLesson from "../course/block/10.ts";
import type { BlockPresentation, ConvoLessonContent, VocabLessonContent } from "../course/records.ts";
import { compileExercisePage } from "./compile/block.ts";
import { blockPages, blockTitle } from "./compile/block-pages.ts";
import { allMedia, compiledLesson, englishSounds, lessonContent, wishOf } from "./course.ts";
import { writtenLessons } from "./written.ts";

test("titles and exercise pages follow from a lesson's number", () => {
  const pages = [1, 7, 8, 10, 13, 17, 20, 21, 25, 29, 30, 56].map((number) => {
    const page = blockPages.get(number)!;
    return `${number} ${page.kind} ${page.exercisePage} ${blockTitle(page)}`;
  });
  expect(pages).toEqual([
    "1 both 1 El género (The gender)",
    "7 lesson 8 Conectores básicos IV (Basic connection words)",
    "8 quiz 8 Conectores básicos I (Basic connection words)",
    "10 lesson 13 Conectores básicos VI (Basic connection words)",
    "13 quiz 13 Conectores básicos II (Basic connection words)",
    "17 quiz 17 Conectores intermedios I (Intermediate connection words)",
    "20 lesson 21 Conectores intermedios VI (Intermediate connection words)",
    "21 quiz 21 Conectores intermedios II (Intermediate connection words)",
    "25 quiz 25 Conectores complejos (Complex connection words)",
    "29 lesson 30 Los pronombres personales IV (Subject personal pronouns)",
    "30 quiz 30 Los pronombres personales (Subject personal pronouns)",
    "56 noQuiz 56 La pregunta sí/no (The yes/no question)",
  ]);
});

test("a grammar lesson marks the taught words and pads the lists that readers expect", async () => {
  const content = (await lessonContent("block", 10)) as BlockPresentation;
  expect(content).toMatchObject({ quizLessonBoth: "lesson", exampleNums: [4, 4, 4, 4], quesToRemove: [] });
  expect(content.narration).toHaveLength(5);
  expect(content.narration.at(-1)).toBe("");
  expect(content.forExamples[10]).toMatch(/^%De \+ El = Del%.*<strong>después de<\/strong>l /);
  expect(content.engExamples[10]).toMatch(/<em>after<\/em>/);
});

test("an exercise page asks the lessons' sentences without notes and as reworded", () => {
  const { content } = compileExercisePage(13, blockPages.get(13)!, [grammarLesson, grammarLesson]);
  const { forExamples1, forExamples2 } = content as unknown as Record<string, string[]>;
  expect(forExamples2).toEqual(forExamples1);
  expect(forExamples1).toHaveLength(16);
  expect(forExamples1![10]).not.toContain("%");
  expect(forExamples1![14]).toContain("<strong>detrás de</strong>l ");
});

test("every media address of a lesson tells what it holds", async () => {
  const media = (await compiledLesson("block", 10))!.media;
  const names = [...media.keys()].map((path) => path.split("/").at(-1)!.replace(/\d+/, "#"));
  const counts = Object.fromEntries(
    [...new Set(names)].map((name) => [name, names.filter((other) => other === name).length]),
  );
  expect(counts).toEqual({
    "background.png": 1,
    "block#.jpg": 1,
    "pic#.jpg": 16,
    "sound#.mp3": 32,
    "title#.mp3": 9,
    "narra#.mp3": 4,
  });
  expect(await wishOf("block/10/sounds/sound21.mp3")).toMatchObject({
    kind: "speech",
    speed: "fast",
    language: "es",
  });
  expect(await wishOf("block/10/sounds/sound22.mp3")).toMatchObject({ speed: "slow" });
  expect(await wishOf("block/10/sounds/narra1.mp3")).toMatchObject({
    language: "en",
    text: "[Antes de] means before.",
  });
  expect(await wishOf("screens/block10.jpg")).toMatchObject({ kind: "picture", use: "thumbnail" });
  for (const unknown of [
    "block/10/sounds/sound33.mp3",
    "block/99/images/pic1.jpg",
    "screens/other.jpg",
    "x",
  ]) {
    expect(await wishOf(unknown)).toBeNull();
  }
  expect((await allMedia()).get("vocab/10/sounds/femsound3.mp3")).toMatchObject({ text: "La cena" });
});

test("adjectives are shown in both forms and asked in one", async () => {
  const content = (await lessonContent("vocab", 7)) as VocabLessonContent;
  expect(content).toMatchObject({ lessonTitle: "Vocabulary: Los colores", lessonType: "sentenceTitle" });
  expect(content.forExamples[1]).toBe("Rojo<em> / </em><strong>Roja</strong>");
  expect(content.quizExamples[1]).toBe("Rojo / Roja");
  expect(content.fillQuestions[0]).toBe("Quiero la manzana ________.");
  expect(content.fillAnswers[0]).toBe("Quiero la manzana roja.");
  expect(await wishOf("vocab/7/sounds/sound3.mp3")).toMatchObject({ text: "Rojo, Roja" });
  expect(await wishOf("vocab/7/sounds/soundB3.mp3")).toMatchObject({ text: "Rojo" });
  expect(await wishOf("vocab/7/images/pic2b.jpg")).toMatchObject({ line: "colour:red" });
  expect(await wishOf("vocab/7/images/quiz14.jpg")).not.toBeNull();
});

test("a conversation tells its exercises what to ask, and gives each speaker a voice", async () => {
  const content = (await lessonContent("convo", 1)) as ConvoLessonContent;
  expect(content.lessonTitle).toBe("Conocer a alguien (Meeting Someone)");
  expect(content.numToRemove).toEqual([1, 4, 6, 7, 13, 24]);
  expect(content.quizConvoArray).toHaveLength(20);
  expect(content.quizQuestions).toEqual([3, 4, 6, 8, 10, 11, 17, 19]);
  // Places of the other one's lines; never the greeting that opens the conversation.
  expect(content.person1Answers).toHaveLength(8);
  expect(content.person1Answers.every((place) => place % 2 === 1)).toBe(true);
  expect(content.person2Answers).toHaveLength(9);
  expect(content.person2Answers.every((place) => place % 2 === 0 && place > 0)).toBe(true);
  expect(await wishOf("convo/1/sounds/1slow2.mp3")).toMatchObject({
    text: "Gracias. ¿Cómo te llamas?",
    voice: "woman",
    speed: "slow",
  });
  expect(await wishOf("convo/1/sounds/2fast13.mp3")).toMatchObject({ voice: "secondWoman" });
  expect(await wishOf("convo/1/images/person2.png")).toMatchObject({ line: "ana", use: "speaker2" });
});

test("what lessons borrow from others is there", async () => {
  for (const [module, number] of writtenLessons()) {
    const content = (await lessonContent(module, number))! as unknown as Record<string, string[]>;
    for (const [field, paths] of Object.entries(content)) {
      const ending = /^imageExtra/.test(field) ? "" : /^(fast|slow)Extra/.test(field) ? ".mp3" : null;
      if (ending === null) continue;
      for (const path of paths) {
        expect(
          await wishOf(path.replace("../../", "") + ending),
          `${module}/${number} ${path}`,
        ).not.toBeNull();
      }
    }
  }
});

test("the audio course goes through the conversations in their order", () => {
  const numbers = Object.keys(englishSounds()).map((name) => Number(name.replace("engSounds", "")));
  expect(numbers.slice(0, 12)).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12]);
});
