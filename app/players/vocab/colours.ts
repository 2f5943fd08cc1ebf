// Every vocabulary lesson belongs to one of seven colours, so that neighbours in a menu can be told apart.

const lessonsOf: Record<string, number[]> = {
  "#14805a": [
    3, 6, 9, 11, 13, 16, 17, 19, 22, 27, 28, 34, 36, 45, 47, 53, 56, 57, 58, 61, 62, 71, 74, 75, 76, 81, 82,
    94, 98, 99, 105,
  ],
  "#bd5822": [18, 23, 31, 46, 84, 85, 100, 104],
  "#b5332f": [
    0, 1, 2, 7, 8, 10, 12, 14, 15, 20, 29, 30, 32, 35, 38, 40, 41, 49, 51, 52, 65, 66, 68, 69, 77, 78, 80, 83,
    102,
  ],
  "#0f6a9f": [
    4, 5, 21, 25, 33, 42, 48, 50, 54, 55, 59, 60, 64, 70, 72, 73, 86, 87, 88, 89, 90, 91, 92, 93, 95, 96, 97,
    106, 107, 108, 109,
  ],
  "#34539b": [24, 37, 63, 79, 101, 103],
  "#1f7388": [26, 39, 44],
  "#525c61": [43, 67],
};

export function colourOf(lesson: number): string {
  return Object.keys(lessonsOf).find((colour) => lessonsOf[colour]!.includes(lesson))!;
}
