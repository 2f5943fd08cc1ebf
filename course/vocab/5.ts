import { vocabularyLesson } from "../lesson-format.ts";
import { groupDigits, vocabularyLineOfNumber } from "../number-vocabulary.ts";

const tensAndUnits = Array.from({ length: 80 }, (_, index) => 20 + index);
const hundreds = Array.from({ length: 9 }, (_, index) => 100 * (index + 1));
const thousands = [1000, 1500, 2000, 5000, 10_000, 20_000, 50_000, 100_000, 200_000, 500_000];

export default vocabularyLesson({
  color: "blue",
  inCombinedPractice: false,
  recordedOnce: true,
  note: "From thirty to ninety-nine, all numbers are made the same way: *treinta y uno* is thirty and one. Once that is clear, tap a number in the list to go straight there: 40, 50, 100, 1000.",
  topic: ["Los números del veinte al millón", "Numbers from twenty to a million", "20 1000", { button: "20 to 1 000 000" }],
  words: [...tensAndUnits, ...hundreds, ...thousands, 1_000_000].map((number) => vocabularyLineOfNumber(number, { button: groupDigits(number) })),
});
