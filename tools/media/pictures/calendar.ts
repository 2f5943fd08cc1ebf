/*
 * Draws calendar sheets as svg text. The exported drawing functions pass their content to a common
 * sheet, whose origin is the middle of its lower edge, so content lies at negative y. Marked
 * weekdays and months count from 0, in the order of DAYS and MONTHS.
 */
import { circle, rect, repeat, text } from "./svg.ts";

const RED = "#ef476f";
export const DAYS = ["monday", "tuesday", "wednesday", "thursday", "friday", "saturday", "sunday"];
export const MONTHS = [
  "january",
  "february",
  "march",
  "april",
  "may",
  "june",
  "july",
  "august",
  "september",
  "october",
  "november",
  "december",
];

/**
 * The square strip covers the lower round corners of the red header, so that only its upper
 * corners look round.
 */
const sheet = (width: number, height: number, content: string) =>
  rect(-width / 2, -height, width, height, "#ffffff", 20) +
  rect(-width / 2, -height, width, 58, RED, 20) +
  rect(-width / 2, -height + 34, width, 24, RED) +
  [-0.25, 0.25].map((part) => rect(width * part - 7, -height - 16, 14, 36, "#33415c", 7)).join("") +
  content;

export const weekWithMarkedDays = (marked: number[]) =>
  sheet(
    620,
    220,
    ["L", "M", "M", "J", "V", "S", "D"]
      .map((letter, i) => {
        // Indexes 5 and 6, the weekend, are a little darker when unmarked.
        const on = marked.includes(i);
        const x = -258 + i * 86;
        return (
          rect(x - 38, -140, 76, 112, on ? RED : i > 4 ? "#dde6ef" : "#eef2f6", 14) +
          text(letter, x, -84, 52, on ? "#ffffff" : "#7f8ea1")
        );
      })
      .join(""),
  );

export const yearWithMarkedMonth = (marked: number) =>
  sheet(
    460,
    320,
    repeat(12, (i) => {
      // Four columns and three rows: July, i = 6, is at x = 54, y = -136.
      const [x, y] = [-164 + (i % 4) * 109, -216 + Math.floor(i / 4) * 80];
      const on = i === marked;
      return (
        rect(x - 47, y - 34, 94, 70, on ? RED : "#eef2f6", 12) +
        text("EFMAMJJASOND"[i]!, x + 14, y, 46, on ? "#ffffff" : "#7f8ea1") +
        text(String(i + 1), x - 24, y - 12, 25, on ? "#ffffff" : "#a9b5c3")
      );
    }),
  );

/**
 * The day is printed as given, but month counts from 0.
 */
export const dateCalendarSheet = (day: number, month: number) =>
  sheet(
    320,
    330,
    text(String(day), 0, -170, 150, "#33415c") +
      repeat(12, (i) => circle(-132 + i * 24, -48, i === month ? 12 : 7, i === month ? RED : "#c9d5e0")),
  );

export const yearNumberSheet = (digits: string) => sheet(440, 300, text(digits, 0, -130, 150, "#33415c"));
