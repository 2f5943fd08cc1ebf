import { beforeEach, describe, expect, it } from "vitest";
import { dictionaryPartFile } from "../../../course/course-wide-file-paths.ts";
import { type DictionarySide, normalizeForDictionary } from "../../../course/dictionary-normalization.ts";
import { englishSpanishEntries } from "../../../course/spanish/english-spanish-dictionary.ts";
import { spanishEnglishEntries } from "../../../course/spanish/spanish-english-dictionary.ts";
import { formsOfVerb } from "../../../course/spanish/verb-forms.ts";
import { compileDictionary } from "../../../tools/compile/dictionary.ts";
import type { DictionaryMaterial } from "../../../tools/compile/dictionary-material.ts";
import { fakePlatform } from "../../platform/fake-platform.ts";
import type { Reply } from "../../platform/requests.ts";
import { DictScreen } from "./dict-screen.ts";

const work = { infinitive: "trabajar", english: "work" };
/**
 * The verb "subir" with five translations. The dictionary shows only some of them for "sube", and the command
 * "climb!" isn't among these.
 */
const ascend = ["climb", "go up", "get on", "get in", "upload"].map((english) => ({
  infinitive: "subir",
  english,
}));
/** "Lucir" comes first here, but "mirar" is the common translation of "look". */
const looksAndBreaks = [
  ["lucir", "look"],
  ["mirar", "look"],
  ["romperse", "break"],
  ["romper", "break"],
].map(([infinitive = "", english = ""]) => ({ infinitive, english }));
const agree = { infinitive: "estar de acuerdo", english: "agree" };
const withForms = (verb: typeof work) => ({ ...verb, forms: formsOfVerb(verb) });
const phrases: DictionaryMaterial = {
  commonLookups: {
    english: [
      ["light", "la luz (lamp) / ligero (weight) / encender (a fire)"],
      ["mom / mum", "la mamá"],
      ["please", "por favor"],
      ["of", "de"],
      ["glass", "el vaso (to drink) / el vidrio (material)"],
      ["milk", "la leche"],
      ["brown", "café / marrón"],
      ["strong", "fuerte"],
      ["saw", "vi (I saw) / la sierra (tool)"],
      ["color", "el color"],
      ["where is the …", "¿dónde está(n) el …?"],
      ["I would like a …", "quisiera un …"],
      ["where is the light", "¿dónde está la luz?"],
      ["tomorrow", "mañana"],
      ["late", "tarde"],
      ["down", "abajo"],
      ["be late", "llegar tarde"],
      ["look", "mirar"],
    ],
    foreign: [
      ["estación", "station / season"],
      ["usted", "you (polite)"],
    ],
  },
  words: [
    ["limpio / limpia", "clean"],
    ["limpios / limpias", "clean"],
    ["el perro", "dog"],
    ["decir", "to say / tell"],
    ["si", "if"],
    ["sí", "yes"],
    ["soy", "I am"],
    ["estoy", "I am"],
    ["¿Cómo está usted?", "How are you? (formal)"],
    ["la papa", "potato"],
    ["el papá", "dad"],
    ["el niño", "boy"],
    ["tener hambre", "to be hungry"],
    ["tengo sed", "I'm thirsty"],
    ["fui", "I went"],
    ["me levanté", "I got up"],
    ["levanté", "I got up"],
    ["fue", "he/she/it went / you went (formal)"],
    ["las llaves", "keys"],
    ["durmiendo", "sleeping"],
    ["el limón", "lemon, lime"],
  ],
  verbPhrases: [withForms(agree)],
  verbs: [work, ...ascend, ...looksAndBreaks].map(withForms),
  sentences: [
    ["El perro está muy sucio otra vez.", "The dog is very dirty again."],
    ["¡Perro malo!", "Bad dog!"],
    ["Los perros duermen.", "The dogs are sleeping."],
    ["¿Cuántos años tienes?", "How old are you?"],
    ["Él está durmiendo.", "He is sleeping."],
    ["¿Y él muerde?", "Does the dog bite?"],
  ],
};

const noService: Reply = { kind: "answered", status: 204, text: "" };

const { parts, spelling } = await compileDictionary(phrases);
const files = {
  ...Object.fromEntries(parts.map((part, number) => [dictionaryPartFile(number), part])),
  "/dict/spelling/english.json": spelling.english,
  "/dict/spelling/foreign.json": spelling.foreign,
  "/dict/sentences.json": phrases.sentences,
};

let platform: ReturnType<typeof fakePlatform>;
beforeEach(() => {
  platform = fakePlatform();
  Object.assign(platform.requests.files, files);
});

async function resultOf(text: string, mode: DictionarySide, reply: Reply | string) {
  platform.requests.respond = () => reply;
  const screen = new DictScreen(platform);
  screen.switchTo(mode);
  await screen.translate(text);
  return screen.result.value!;
}

describe("without a translation service", () => {
  it.each<[typed: string, mode: DictionarySide, translation: string]>([
    ["limpia", "english", "clean"],
    ["clean", "foreign", "limpio"],
    ["PERRO", "english", "dog"],
    ["the dog", "foreign", "el perro"],
    ["a dog", "foreign", "un perro"],
    ["I look", "foreign", "miro, luzco"],
    ["I break", "foreign", "me rompo, rompo"],
    ["you would work", "foreign", "trabajarías"],
    ["he agreed", "foreign", "estuvo de acuerdo"],
    ["she doesn't agree", "foreign", "no está de acuerdo"],
    ["el perro está limpio", "english", "the dog is clean"],
    ["tell", "foreign", "decir"],
    ["to say", "foreign", "decir"],
    ["lime", "foreign", "el limón"],
    ["sí", "english", "yes"],
    ["si", "english", "if"],
    ["I am", "foreign", "soy, estoy"],
    ["I'm", "foreign", "soy, estoy"],
    ["I am thirsty", "foreign", "tengo sed"],
    ["she went", "foreign", "fue"],
    ["I got up", "foreign", "me levanté"],
    ["the boy", "foreign", "el niño"],
    ["hungry", "foreign", "tener hambre"],
    ["to be late", "foreign", "llegar tarde"],
    ["light", "foreign", "la luz (lamp), ligero (weight), encender (a fire)"],
    ["to light", "foreign", "encender"],
    ["the light", "foreign", "la luz"],
    ["usted", "english", "you (polite)"],
    ["vaso", "english", "glass"],
    ["vi", "english", "I saw"],
    ["went", "foreign", "fui (I), fue (he/she/it)"],
    ["worked", "foreign", "trabajé (I), trabajó (he/she/it), trabajado"],
    ["work", "foreign", "trabajar"],
    ["mum", "foreign", "la mamá"],
    ["colour", "foreign", "el color"],
    ["How old are you?", "foreign", "¿Cuántos años tienes?"],
    ["Where’s the dog?", "foreign", "¿dónde está el perro?"],
    ["where's the keys, please", "foreign", "¿dónde están las llaves, por favor?"],
    ["I'd like a glass of milk", "foreign", "quisiera un vaso de leche"],
    ["she is sleeping", "foreign", "está durmiendo"],
    ["stronger", "foreign", "más fuerte"],
    ["tomorrow I work", "foreign", "mañana trabajo"],
    ["trabajo de perro", "english", "Word by word"],
    ["dirty", "foreign", "In a sentence"],
    // "papá" and "papa" are different words.
    ["papá", "english", "dad"],
    ["papa", "english", "potato"],
    ["niño", "english", "boy"],
    ["trabájalo", "english", "work him/it!"],
    ["súbelo", "english", "climb him/it!"],
    ["elephant", "foreign", "No translation found."],
    // "constructor" isn't in the dictionary, but every JavaScript object has a property of this name.
    ["constructor", "english", "No translation found."],
  ])("looks up %o into %s", async (typed, mode, translation) => {
    expect(await resultOf(typed, mode, noService)).toMatchObject({ translation, text: typed });
  });

  it.each<[typed: string, mode: DictionarySide, meant: string, translation: string]>([
    ["lihgt", "foreign", "light", "la luz (lamp), ligero (weight), encender (a fire)"],
    ["tommorow", "foreign", "tomorrow", "mañana"],
    ["estasion", "english", "estación", "station, season"],
    ["I am thrsty", "foreign", "i am thirsty", "tengo sed"],
    ["porfavor", "english", "por favor", "please"],
  ])("corrects the typo in %o", async (typed, mode, meant, translation) => {
    expect(await resultOf(typed, mode, noService)).toMatchObject({ translation, text: meant });
  });

  it.each([
    ["Estacion", "estación", "station, season"],
    ["el nino", "el niño", "boy"],
    ["trabajare", "trabajaré", "I will work"],
    ["trabajamelo", "trabájamelo", "work it to me!"],
    ["¿como esta usted?", "cómo está usted", "How are you? (formal)"],
  ])("adds the missing accents of %o: %s", async (typed, accented, translation) => {
    expect(await resultOf(typed, "english", noService)).toMatchObject({ translation, text: accented });
  });

  it("suggests words that look similar to an unknown one", async () => {
    const { translation, dictionaryResult } = await resultOf("stroom", "foreign", noService);
    expect(translation).toBe("No translation found. Did you mean:");
    expect(dictionaryResult?.similarWords).toEqual([["fuerte", "strong"]]);
  });

  it("shows sentences that contain the word and its translation, short ones first", async () => {
    const { dictionaryResult } = await resultOf("dog", "foreign", noService);
    expect(dictionaryResult?.sentences.map(([, english]) => english)).toEqual([
      "Bad dog!",
      "The dog is very dirty again.",
    ]);
  });
});

it.each<[typed: string, mode: DictionarySide, translation: string, mode: DictionarySide]>([
  ["decir", "foreign", "to say, tell", "english"],
  ["perros duermen", "foreign", "The dogs are sleeping.", "english"],
  ["muy sucio", "foreign", "In a sentence", "english"],
  ["decir perro", "foreign", "Word by word", "english"],
  ["clean", "english", "limpio", "foreign"],
  ["malo", "english", "In a sentence", "english"],
  ["si", "english", "if", "english"],
  ["elephant", "english", "No translation found.", "english"],
])("switches the direction if only the other language has %o", async (typed, mode, translation, then) => {
  expect(await resultOf(typed, mode, noService)).toMatchObject({ translation });
  expect(new DictScreen(platform).targetLanguage.value).toBe(then);
});

it("switches the direction if the service returns the text unchanged", async () => {
  platform.requests.respond = (_, { from, text }) => (from === "es" ? "dog" : text);
  const screen = new DictScreen(platform);
  await screen.translate("Perro");
  expect([screen.result.value!.translation, screen.targetLanguage.value]).toEqual(["dog", "english"]);
});

it("translates an unknown sentence word by word, without words whose meaning depends on the others", async () => {
  const { translation, dictionaryResult } = await resultOf("If I say light down, dog!", "foreign", noService);
  expect(translation).toBe("Word by word");
  expect(dictionaryResult?.parts.map(([foreign]) => foreign)).toEqual(["si", "decir", "el perro"]);
});

it("looks up only the beginning of a long text", async () => {
  const { dictionaryResult } = await resultOf("dog ".repeat(20_000), "foreign", noService);
  expect(dictionaryResult?.parts[0]).toEqual(["el perro", "dog"]);
});

it("asks the service in the chosen direction", async () => {
  expect(await resultOf("perro", "english", "dog")).toEqual({
    translation: "dog",
    lang: "en",
    text: "perro",
    dictionaryResult: null,
    isOffline: false,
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
])("uses the course's own dictionary without a connection, and says so: %o", async (reply) => {
  expect(await resultOf("perro", "english", reply)).toMatchObject({ translation: "dog", isOffline: true });
  const { translation, text, dictionaryResult } = await resultOf("perro azul", "english", reply);
  expect([translation, text]).toEqual([
    "Oops. Could not connect to web server.",
    "Please try again when you have a stable internet connection.",
  ]);
  expect(dictionaryResult?.parts).toEqual([["perro", "dog"]]);
  platform.requests.files = {};
  expect(await resultOf("perro", "english", reply)).toMatchObject({ translation });
});

it.each([404, 405, 501])(
  "uses the course's own dictionary if the server can't translate and returns %i",
  async (status) => {
    const reply: Reply = { kind: "answered", status, text: "" };
    expect(await resultOf("perro", "english", reply)).toMatchObject({ translation: "dog" });
  },
);

it("treats a server that doesn't answer like a missing connection", async () => {
  const resultFor = async (text: string) => {
    const screen = new DictScreen(platform);
    const translated = screen.translate(text);
    await new Promise(setImmediate);
    platform.clock.advance(5000);
    await translated;
    return screen.result.value;
  };
  expect(await resultFor("dog")).toMatchObject({ translation: "el perro", isOffline: true });
  // Simulates a dead connection: files of the dictionary never finish loading.
  platform.requests.read = () => new Promise(() => {});
  expect(await resultFor("dog")).toMatchObject({ translation: "Oops. Could not connect to web server." });
});

it("stores the direction on the device, and keeps the result when the direction changes", async () => {
  const screen = new DictScreen(platform);
  platform.requests.respond = () => "perro";
  await screen.translate("dog");
  screen.switchDirection();
  expect(platform.store.get("englishTranslation")).toBe("ON");
  expect(screen.result.value?.translation).toBe("perro");
  const next = new DictScreen(platform);
  expect(next.targetLanguage.value).toBe("english");
  next.switchDirection();
  expect(platform.store.get("englishTranslation")).toBeNull();
});

it("shows the reply that arrives last, even if it belongs to an earlier text", async () => {
  const screen = new DictScreen(platform);
  const both = [screen.translate("one"), screen.translate("two")];
  const [one, two] = platform.requests.sent;
  two!.answer("dos");
  await both[1];
  expect(screen.translationsInFlight.value).toBe(1);
  one!.answer("uno");
  await both[0];
  expect([screen.result.value?.translation, screen.translationsInFlight.value]).toEqual(["uno", 0]);
});

it.each([
  ["english", englishSpanishEntries],
  ["foreign", spanishEnglishEntries],
] as const)("lists no %s text twice with different translations", (side, asked) => {
  const answersTo = new Map<string, string>();
  const lost = asked.flatMap(([texts, answers]) =>
    texts.split(" / ").flatMap((text) => {
      const key = normalizeForDictionary[side](text);
      const before = answersTo.get(key) ?? answers;
      answersTo.set(key, answers);
      return before === answers ? [] : `${text} = ${before}`;
    }),
  );
  expect(lost).toEqual([]);
});
