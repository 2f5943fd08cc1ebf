/** Colors of `ui/tokens.css` by their names. */
export type ColorName = "green" | "orange" | "ochre" | "red" | "blue" | "purple" | "indigo" | "teal" | "gray";

/** The lessons of a module by the color that was chosen for them, so that neighbors in a menu can be told apart. */
export type ChosenColors = Readonly<Partial<Record<ColorName, readonly number[]>>>;

export const colorNamed = (name: ColorName) => `var(--${name})`;

export function colorIn(chosen: ChosenColors, lesson: number): string | undefined {
  const name = (Object.keys(chosen) as ColorName[]).find((color) => chosen[color]!.includes(lesson));
  return name && colorNamed(name);
}
