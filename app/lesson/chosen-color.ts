/** The lessons of a module by the color that was chosen for them, so that neighbors in a menu can be told apart. */
export type ChosenColors = Readonly<Record<string, readonly number[]>>;

export const colorIn = (chosen: ChosenColors, lesson: number): string | undefined =>
  Object.keys(chosen).find((color) => chosen[color]!.includes(lesson));
