import { vocabularyLesson } from "../lesson-format.ts";
import { vocabularyLineOfNumber } from "../number-vocabulary.ts";

export default vocabularyLesson({
  color: "blue",
  topic: ["Los números del cero al veinte", "Numbers from zero to twenty", "1 2 3"],
  words: Array.from({ length: 21 }, (_, number) => vocabularyLineOfNumber(number)),
});
