/*
 * Runs whole picture lines through the drawing code and checks the fault message, the SVG text or
 * the finished pixels. Tests of accepted and refused lines use `pictureLineFault`, which draws the
 * scene and gives null if that worked. It throws on whatever isn't a `PictureLineError`, so a
 * crash while drawing fails the test and can't pass for an author's mistake.
 */
import { readFileSync } from "node:fs";
import sharp from "sharp";
import { expect, test } from "vitest";
import { backgroundWithoutPlace } from "./background.ts";
import { catalogue, searchCatalogue } from "./catalogue.ts";
import { drawImageFile, pictureLineFault } from "./image-file.ts";
import { PEOPLE } from "./people/cast.ts";
import { POSES } from "./people/poses.ts";
import { PLACES } from "./places/places.ts";
import { drawScene } from "./scene.ts";
import { WOOD } from "./things/tables.ts";

test.each([
  "cat",
  "| kitchen",
  "7 apples",
  "woman:waving man:waves | park",
  "man:belly>hamburger | kitchen",
  "ana:give+gift sofia | home yesterday",
  "woman:talk!'¡Hola, Luis!' luis:listen~happy | street rain",
  "train clock8.30 | station",
  "*elephant mouse",
  "no cigarette",
  "cat under table",
  "ball between cat dog",
  "2 man dog | park",
  "1500",
  "clock:12.45",
  "color:red",
  "letter:ñ",
  "car.red.big shirt.dirty | home",
  "woman.old.blue:ride+horse",
  "heavy",
  "dog:eat+bone",
  "sofia:sit:read+magazine",
  "luis in car | street",
  "emma in kitchen",
  "balloon.red",
  "swim",
  "father | park evening",
])("draws %s", (line) => {
  expect(pictureLineFault(line)).toBeNull();
});

// "constructor" is a property that every plain object inherits. A lookup that doesn't ask for own
// names would find it in any table and accept the word.
test.each([
  ["elefant", /no drawing is called "elefant"; near it: elephant/],
  ["constructor", /no drawing is called "constructor"/],
  ["color:constructor", /no color/],
  ["cat constructor table", /no drawing is called "constructor"/],
  ["woman:wawe", /no action is called "wawe"; near it: wave/],
  ["woman~hapy", /no face is called "hapy"; near it: happy/],
  ["man | kitchn", /no place, time or weather is called "kitchn"; near it: kitchen/],
  ["man | park kitchen", /one place/],
  ["cat:juggle", /no action of a cat is called "juggle"; known: run/],
  ["clock:25.10", /no time/],
  ["color:loud", /no color.*red/],
  ["ana:think>man.red", /only things can have a color/],
  ["beach.red", /only things can have a color/],
  ["under table", /"under" needs something before it/],
  ["cat under", /needs something after it/],
  ["0 apples", /"0" draws nothing/],
  ["car.redd", /no adjective is called "redd"; near it: red/],
  ["day:moonday", /no day: monday/],
  ["woman:", /nothing after ":"/],
  ["a | b | c", /one bar/],
  ["", /empty/],
])("refuses %s and says why", (line, message) => {
  expect(pictureLineFault(line)).toMatch(message);
});

test("every example in the authors' guide can be drawn", () => {
  const guide = readFileSync(new URL("README.md", import.meta.url), "utf8");
  const examples = guide
    .split("\n")
    .filter((row) => row.startsWith("| "))
    .flatMap((row) => [...row.matchAll(/`([^`]+)`/g)].map(([, line]) => line!.replaceAll("\\|", "|")))
    .filter((line) => !line.startsWith("..."));
  // Without this, a change to the guide's table layout could leave no examples, and the check
  // below would pass on an empty list.
  expect(examples.length).toBeGreaterThan(50);
  // `flatMap` drops the empty arrays that stand for null, so only messages remain, and a failure
  // shows them all.
  expect(examples.flatMap((line) => pictureLineFault(line) ?? [])).toEqual([]);
});

test("every name in the catalogue can be drawn", () => {
  const faults = catalogue().flatMap(({ exampleLine: line }) => pictureLineFault(line) ?? []);
  expect(faults).toEqual([]);
});

test("every pose can be drawn, with different people and places", () => {
  const places = Object.keys(PLACES);
  const people = Object.keys(PEOPLE);
  const faults = Object.keys(POSES).flatMap((pose, i) => {
    // The remainder starts the list again when there are more poses than places.
    const place = places[i % places.length];
    // The two indexes advance at different speeds, so the pairs vary: pose 0 takes people 0 and 3,
    // pose 1 takes 1 and 10, before the remainder wraps them.
    const [one, other] = [people[i % people.length], people[(i * 7 + 3) % people.length]];
    return pictureLineFault(`${one}:${pose}+book ${other}:${pose} dog | ${place}`) ?? [];
  });
  expect(faults).toEqual([]);
});

test("the same line gives the same bytes, whatever was drawn before", async () => {
  const line = "woman:write+envelope man!'Hola' | study rain";
  const first = await drawImageFile(line, "thumbnail");
  // A different picture in between would expose state that one drawing leaves behind for the next.
  await drawImageFile("2 woman:dance | party", "thumbnail");
  expect((await drawImageFile(line, "thumbnail")).equals(first)).toBe(true);
});

test.each([
  ["parchment", "#ffdea7", "#ffe0a3"],
  ["a pink shirt", "#ffc2bb", "#ffc9c2"],
  ["a glass", "#bfe6ff", "#b8e3fb"],
])("the background behind %s has another color", (_, color, ground) => {
  // The path stands in for a drawing that has this color; five seeds give the choice of background
  // several chances to hit the similar ground.
  const grounds = [0, 1, 2, 3, 4].map((seed) => backgroundWithoutPlace(seed, `<path fill="${color}"/>`, 452));
  expect(grounds.filter((svg) => svg.includes(ground))).toEqual([]);
  // At least three different backgrounds must remain, so avoiding a color may not end in one fixed
  // choice.
  expect(new Set(grounds).size).toBeGreaterThan(2);
});

test.each(["*cat in house", "*cat under table"])("%s: the arrow is above the cat", async (line) => {
  const { data, info } = await sharp(await drawImageFile(line, "lesson"))
    .raw()
    .toBuffer({ resolveWithObject: true });
  // Accepts strong red with green and blue less than 16 away from 71 and 111; (239, 71, 111)
  // passes. The tolerance allows for small shifts in rendering.
  const isArrow = (i: number) =>
    data[i]! > 220 && Math.abs(data[i + 1]! - 71) < 16 && Math.abs(data[i + 2]! - 111) < 16;
  // Pixels have three bytes each and run row by row from the top, so the first match lies in the
  // arrow's highest row.
  const first = Array.from({ length: data.length / 3 }, (_, i) => i).find((i) => isArrow(i * 3))!;
  // Dividing by the width gives the row: pixel 160400 in a picture 800 wide is in row 200. If no
  // pixel matched, this is NaN and the test fails too.
  expect(Math.floor(first / info.width)).toBeGreaterThan(info.height * 0.25);
});

test.each([
  ["thumbs-up", false],
  ["bald-head", false],
  ["ninja", false],
  ["lion", true],
  ["thumbs-up dog", true],
])("hands and heads never stand on a floor: %s", (line, hasFloor) => {
  // The floor is recognized by an ellipse centered on x = 400. The last case shows that one figure
  // that needs a floor is enough.
  expect(/<ellipse cx="400"/.test(drawScene(line))).toBe(hasFloor);
});

test.each([
  ["man soup", true],
  ["soup | kitchen", true],
  ["man ice-cream:fall", false],
  ["man dog", false],
  ["man apple | garden", false],
  ["man apple | market", true],
])("food stands on a table, unless it falls or grows outdoors: %s", (line, hasTable) => {
  expect(drawScene(line).includes(WOOD)).toBe(hasTable);
});

test("a search finds names by synonyms and despite typos", () => {
  // Only the exact name must come first; the searches below just need the name somewhere among the
  // results.
  expect(searchCatalogue("owl")[0]?.name).toBe("owl");
  expect(searchCatalogue("sofa").map(({ name }) => name)).toContain("couch-and-lamp");
  expect(searchCatalogue("elefant").map(({ name }) => name)).toContain("elephant");
});
