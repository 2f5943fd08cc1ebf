// What the combined practices of the modules share. Each draws its questions from many lessons.

export const mostAsked = 30;
const fewestDrawn = 7;

/** Why a practice can't be opened. */
export function refusalOf(drawn: number): string | undefined {
  return drawn < fewestDrawn ? "Please take more exercises before loading this." : undefined;
}

/** The lessons that an address names, "2-3-13", without those that have nothing to ask. */
export function lessonsNamed(lessons: string, asking: object): number[] {
  return lessons
    .split("-")
    .filter((number) => /^[1-9]\d*$/.test(number) && number in asking)
    .map(Number);
}

export const ofCategory =
  "This quiz will allow you to practice up to 30 questions from the lessons in the category! Take this quiz whenever you want more practice.";
