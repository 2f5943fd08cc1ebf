import { describe, expect, it } from "vitest";
import { lastLessonNumberByModule } from "../course/map/lesson-numbers.ts";
import {
  addressOf,
  individualVerbsPractice,
  parametersOf,
  placeFromPath,
  resumableAddress,
  storedAddressOf,
} from "./screen-addresses.ts";

describe("addresses", () => {
  it.each([
    ["/", { screen: "index" }],
    ["/home", { screen: "home" }],
    ["/Spanish/home", { screen: "home" }],
    ["goals/index.html", { screen: "goals" }],
    ["/dict/index", { screen: "dict" }],
    ["/block/12/index", { module: "block", lesson: 12 }],
    ["block/0/index", { module: "block", lesson: 0 }],
    ["verb/204/index.html", { module: "verb", lesson: 204 }],
    ["verb/00/index", { module: "verb", lesson: 0, ofIndividualVerbs: true }],
    ["vocab/00/index", null],
    ["convo/0/index", null],
    [`block/${lastLessonNumberByModule.block + 1}/index`, null],
    ["block/012/index", null],
    ["block/12", null],
    ["home/index", null],
    ["common/endSound.mp3", null],
  ])("%s", (path, place) => {
    expect(placeFromPath(path)).toEqual(place);
  });

  it("an address is parsed to the place that it was built from", () => {
    const place = { module: "vocab", lesson: 0 } as const;
    const [path, query] = addressOf(place, { lessons: "4-5-6" }).split("?");
    expect([placeFromPath(path!), parametersOf(query!)]).toEqual([place, { lessons: "4-5-6" }]);
    expect(parametersOf("flash=&lessonsX=1&convo=7")).toEqual({ convo: "7" });
  });

  it.each([
    [storedAddressOf({ module: "block", lesson: 12 }), true],
    [storedAddressOf(individualVerbsPractice), true],
    [storedAddressOf({ screen: "flash" }, { extra: "true" }), true],
    ["audio/index?convo=3", true],
    ["home.html", false],
    ["search/index.html", false],
    ["https://example.org/block/12/index", false],
    ["//example.org/block/12/index", false],
    ["javascript:alert(1)", false],
    ["block/12/index?x=<b>", false],
    ["", false],
    [null, false],
  ])("stored address %s", (stored, admitted) => {
    expect(resumableAddress(stored)).toBe(admitted ? stored : null);
  });
});
