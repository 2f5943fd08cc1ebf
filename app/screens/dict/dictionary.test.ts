import { beforeEach, describe, expect, it } from "vitest";
import type { PhrasesContent } from "../../../course/records.ts";
import { fakePlatform } from "../../platform/fake.ts";
import type { Reply } from "../../platform/requests.ts";
import { Dictionary, type LangMode } from "./dictionary.ts";

const phrases: PhrasesContent = {
  words: [
    ["Limpio / Limpia", "Clean"],
    ["limpia", "clean"],
    ["El perro", "Dog"],
    ["Decir", "to say / tell"],
    ["si", "if"],
    ["Sí", "Yes"],
    ["soy", "I am"],
    ["estoy", "I am"],
    ["¿Cómo está usted?", "How are you? (formal)"],
    ["La papa", "Potato"],
    ["el papá", "dad"],
    ["El niño", "Boy"],
    ["tener hambre", "to be hungry"],
    ["tengo sed", "I'm thirsty"],
    ["fui", "I went"],
    ["fue", "he/she/it went / you went (formal)"],
  ],
  sentences: [
    ["El perro está muy sucio otra vez.", "The dog is very dirty again."],
    ["¡Perro malo!", "Bad dog!"],
    ["Los perros duermen.", "The dogs are sleeping."],
  ],
};

const noService: Reply = { kind: "answered", status: 204, text: "" };

let platform: ReturnType<typeof fakePlatform>;
beforeEach(() => {
  platform = fakePlatform();
  platform.requests.files["/dict/phrases.json"] = phrases;
});

async function resultOf(text: string, mode: LangMode, reply: Reply | string) {
  platform.requests.respond = () => reply;
  const dictionary = new Dictionary(platform);
  dictionary.switchTo(mode);
  await dictionary.translate(text);
  return dictionary.result.value!;
}

describe("without a translation service", () => {
  it.each<[typed: string, mode: LangMode, translation: string]>([
    ["limpia", "english", "Clean"],
    ["clean", "foreign", "Limpio / Limpia"],
    ["PERRO", "english", "Dog"],
    ["the dog", "foreign", "El perro"],
    ["tell", "foreign", "Decir"],
    ["to say", "foreign", "Decir"],
    ["sí", "english", "Yes"],
    ["si", "english", "if"],
    ["como esta usted", "english", "How are you? (formal)"],
    ["how are you", "foreign", "¿Cómo está usted?"],
    ["I am", "foreign", "soy, estoy"],
    ["I'm", "foreign", "soy, estoy"],
    ["I am thirsty", "foreign", "tengo sed"],
    ["went", "foreign", "fui, fue"],
    ["she went", "foreign", "fue"],
    ["the boy", "foreign", "El niño"],
    ["hungry", "foreign", "tener hambre"],
    // Accents that were typed must be there. Those that were not may be.
    ["papá", "english", "dad"],
    ["papa", "english", "Potato"],
    ["niño", "english", "Boy"],
    ["nino", "english", "Boy"],
    ["pérro", "english", "No translation found."],
    ["elephant", "foreign", "No translation found."],
    ["dirty", "foreign", "In a sentence"],
  ])("looks up %o into %s", async (typed, mode, translation) => {
    expect(await resultOf(typed, mode, noService)).toMatchObject({ translation, text: typed });
  });

  it("shows sentences with the very word, short ones first", async () => {
    const { fromLessons } = await resultOf("dog", "foreign", noService);
    expect(fromLessons?.sentences.map(([, english]) => english)).toEqual([
      "Bad dog!",
      "The dog is very dirty again.",
    ]);
  });
});

it.each<[typed: string, mode: LangMode, translation: string, mode: LangMode]>([
  ["decir", "foreign", "to say, tell", "english"],
  ["perros duermen", "foreign", "In a sentence", "english"],
  ["decir perro", "foreign", "Word by word", "english"],
  ["clean", "english", "Limpio / Limpia", "foreign"],
  ["malo", "english", "In a sentence", "english"],
  // Both languages know it.
  ["si", "english", "if", "english"],
  ["elephant", "english", "No translation found.", "english"],
])("turns round where only the other language has %o", async (typed, mode, translation, then) => {
  expect(await resultOf(typed, mode, noService)).toMatchObject({ translation });
  expect(new Dictionary(platform).langMode.value).toBe(then);
});

it("turns round where a service gives back what it was given", async () => {
  platform.requests.respond = (_, { from, text }) => (from === "es" ? "dog" : text);
  const dictionary = new Dictionary(platform);
  await dictionary.translate("Perro");
  expect([dictionary.result.value!.translation, dictionary.langMode.value]).toEqual(["dog", "english"]);
});

it("tells the words that it knows of a sentence that it doesn't", async () => {
  const { translation, fromLessons } = await resultOf("If I say dog, dog!", "foreign", noService);
  expect(translation).toBe("Word by word");
  expect(fromLessons?.parts.map(([foreign]) => foreign)).toEqual(["si", "Decir", "El perro"]);
});

it("looks up the beginning of a whole page", async () => {
  const { fromLessons } = await resultOf("dog ".repeat(20_000), "foreign", noService);
  expect(fromLessons?.parts).toEqual([["El perro", "Dog"]]);
});

it("asks the service in the chosen direction", async () => {
  expect(await resultOf("perro", "english", "dog")).toEqual({
    translation: "dog",
    lang: "en",
    text: "perro",
    fromLessons: null,
  });
  expect(await resultOf("", "foreign", "")).toBeNull();
  expect(platform.requests.sent.map(({ fields }) => fields)).toEqual([
    { text: "perro", from: "es", to: "en" },
    { text: "", from: "en", to: "es" },
  ]);
});

it.each<Reply>([
  { kind: "unsendable" },
  { kind: "failed", aborted: false },
  { kind: "answered", status: 502, text: "no" },
])("says that it is not connected and helps with the lessons: %o", async (reply) => {
  const { translation, text, fromLessons } = await resultOf("perro", "english", reply);
  expect([translation, text]).toEqual([
    "Oops. Could not connect to web server.",
    "Please try again when you have a stable internet connection.",
  ]);
  expect(fromLessons?.words).toEqual([["El perro", "Dog"]]);
});

it("keeps the direction on the device, and a result through a change of direction", async () => {
  const dictionary = new Dictionary(platform);
  platform.requests.respond = () => "perro";
  await dictionary.translate("dog");
  dictionary.otherDirection();
  expect(platform.store.get("englishTranslation")).toBe("ON");
  expect(dictionary.result.value?.translation).toBe("perro");
  const next = new Dictionary(platform);
  expect(next.langMode.value).toBe("english");
  next.otherDirection();
  expect(platform.store.get("englishTranslation")).toBeNull();
});

it("ends with the answer that comes last", async () => {
  const dictionary = new Dictionary(platform);
  const both = [dictionary.translate("one"), dictionary.translate("two")];
  const [one, two] = platform.requests.sent;
  two!.answer("dos");
  await both[1];
  expect(dictionary.waiting.value).toBe(1);
  one!.answer("uno");
  await both[0];
  expect([dictionary.result.value?.translation, dictionary.waiting.value]).toEqual(["uno", 0]);
});
