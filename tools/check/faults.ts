/**
 * Collects the faults of one lesson as finished lines, in the order in which they are added, each
 * starting with the lesson's name. Checks share one instance and write to it; its creator reads
 * the lines at the end.
 */
export class Faults {
  readonly lines: string[] = [];

  constructor(private readonly lesson: string) {}

  add(where: string, advice: string): void {
    this.lines.push(`${this.lesson}${where && `, ${where}`}: ${advice}`);
  }

  expect(where: string, what: string, found: unknown, expected: unknown): void {
    // Compares content, not identity, so two separate arrays with equal items match. The order of
    // items and keys counts.
    if (JSON.stringify(found) !== JSON.stringify(expected)) {
      this.add(where, `${what} must be ${formatValue(expected)}, not ${formatValue(found)}`);
    }
  }
}

export function formatValue(value: unknown): string {
  // Nested values are formatted too: ["a", 2] gives "a", 2 with the quotes kept, and an empty list
  // gives none.
  if (Array.isArray(value)) return value.length ? value.map(formatValue).join(", ") : "none";
  return typeof value === "string" ? `"${value}"` : String(value ?? "left out");
}
