import { describe, expect, it } from "vitest";
import { removeAccents } from "../../../course/accent-removal.ts";
import { languageBasics } from "../../../course/language-basics.ts";
import { accentKeysFor, sharedAccentKeys } from "./accent-keys.ts";
import { createAnswerBlanks } from "./answer-blanks.ts";
import {
  acceptedForms,
  countWrongLetters,
  judgeSpelling,
  rightWordIndexes,
} from "./answer-spelling-check.ts";

const grammar = { nearMissShare: 0.8, acceptsSynonyms: true };

describe("a typed answer", () => {
  it.each([
    ["después", "DESPUÉS", "right"],
    ["después", " des pués. ", "right"],
    ["¿Qué?", "qué", "right"],
    ["vice-versa", "viceversa", "right"],
    ["Él dijo: «Sí…»", "él dijo sí", "right"],
    ["después", "despue\u0301s", "right"],
    ["después", "luego", "right"],
    ["luego", "despues", "right"],
    ["entre", "en medio de", "right"],
    ["después", "despues", "accents"],
    ["después", "luegó", "accents"],
    ["entre", "antre", "spelling"],
    ["entre", "entres", "spelling"],
    ["entre", "etre", "spelling"],
    ["entre", "entretenido", "wrong"],
    ["este", "esta", "wrong"],
    ["entre", "tr", "wrong"],
    ["", "algo", "wrong"],
    ["Canadá", "Canada", "accents"],
    ["Canadá", "Cañada", "wrong"],
    ["semana", "semaña", "spelling"],
  ])("%j answered %j is %s", (answer, typed, kind) => {
    expect(judgeSpelling(answer, typed, grammar).kind).toBe(kind);
  });

  it.each([
    ["treinta y dos", "treinta y tres", "wrong"],
    ["treinta y dos", "treinta y do", "spelling"],
    ["está muy cerca", "es muy cerca", "wrong"],
    ["tarjeta de crédito", "tarjeta de débito", "wrong"],
    ["buenos días", "buenos diaz", "spelling"],
    ["tarjeta de crédito", "tarjta de credito", "spelling"],
    ["habló", "hablo", "accents"],
    ["habló", "hable", "wrong"],
    ["fresa", "fresa'", "right"],
    ["fresa", "fersa'", "wrong"],
    ["d’accord", "daccord", "spelling"],
    ["es", "está", "right"],
    ["cuáles", "cuál es", "wrong"],
    ["cuáles", "cuál  ES", "wrong"],
    ["cuáles", "cuá les", "right"],
  ])("%j answered %j is %s in a lesson that teaches similar words", (answer, typed, kind) => {
    const others = ["Treinta y tres", "hablo", "hable", "está", "cuál es"];
    expect(judgeSpelling(answer, typed, { nearMissShare: 0.7, fits: ["está"], others }).kind).toBe(kind);
  });

  it.each([
    ["Disculpe", "disculpe", "right", "Disculpe"],
    ["Disculpe", "perdon", "accents", "Perdón"],
    ["Disculpe", "perdón", "right", "Perdón"],
    ["luego", "despues", "right", "después"],
  ])("%j answered %j is %s and means %j", (answer, typed, kind, wording) => {
    expect(judgeSpelling(answer, typed, { ...grammar, fits: ["Perdón"] })).toMatchObject({ kind, wording });
  });

  it("is wrong, not misspelled, if it is another word of the lesson", () => {
    const verdicts = ["camión", "camion", "camimo"].map(
      (typed) => judgeSpelling("camino", typed, { nearMissShare: 0.6, others: ["camión"] }).kind,
    );
    expect(verdicts).toEqual(["wrong", "wrong", "spelling"]);
  });

  it("is a near miss only if enough letters are right", () => {
    const answers = [null, 0.7, 0.8, 1].map(
      (nearMissShare) => judgeSpelling("gato", "gto", { nearMissShare }).kind,
    );
    expect(answers).toEqual(["wrong", "spelling", "wrong", "wrong"]);
    expect(judgeSpelling("llamo", "lamo", { nearMissShare: 1 }).kind).toBe("spelling");
    expect(judgeSpelling("entre", "en medio de", { nearMissShare: 0.8 }).kind).toBe("wrong");
  });

  it.each([
    ["llamo", "lamo", 0],
    ["perro", "perrro", 0],
    ["perro", "xperro", 0],
    ["gato", "gto", 1],
    ["aceptamos", "aceptas", 2],
    ["aceptamos", "cetamos", 2],
    ["pass", "pa", 2],
    ["passss", "pass", 1],
    ["perro", "perrosos", 2],
  ])("%j typed as %j has %i wrong letters", (expected, typed, wrong) => {
    expect(countWrongLetters(expected, typed)).toBe(wrong);
  });

  it.each([
    ["¿Dónde está el baño?", "donde esta el baño", "óá"],
    ["¿Dónde está el baño?", "dónde está el bano", "ñ"],
    ["¿Dónde está el baño?", "dóde está el bano", "nñ"],
    ["¿Cómo se dice en español?", "como se dise en español", "óc"],
    ["gracias", "graicas", "ci"],
    ["perro", "pero", "r"],
    ["entonces", "entoncess", "s"],
    ["perro", "xperro", "p"],
    ["después", "luegó", "o"],
  ])("%j typed as %j has these wrong letters: %j", (answer, typed, marked) => {
    const verdict = judgeSpelling(answer, typed, { ...grammar, nearMissShare: 0.7 });
    const written = "wording" in verdict ? verdict.wording : answer;
    const letters = createAnswerBlanks(written, () => 0).letters;
    expect("wrongLetters" in verdict && verdict.wrongLetters.map((index) => letters[index]).join("")).toBe(
      marked,
    );
  });

  it.each([
    ["¿Podría repetir eso, por favor?", "repeter por favor", [3, 4]],
    ["¿Podría repetir eso, por favor?", "PODRIA repetir", [0, 1]],
    ["mensaje de texto", "texto de mensaje", [0, 1, 2]],
    ["perro", "el perro", []],
    ["buenos días", "buenas tardes", []],
  ])("%j typed as %j has these right words: %j", (answer, typed, words) => {
    expect(rightWordIndexes(answer, typed)).toEqual(words);
  });

  it("accepts both forms of a French word that is shortened before a vowel", () => {
    expect(acceptedForms("que", languageBasics.French)).toContain("qu’");
    expect(acceptedForms("lorsqu'", languageBasics.French)).toContain("lorsque");
    expect(acceptedForms("calle", languageBasics.Spanish)).toEqual(["calle"]);
  });
});

describe("accents", () => {
  it("fold to plain letters", () => {
    expect(removeAccents("¿Años, ÜBER, Ærø, Straße?")).toBe("¿Anos, UBER, Æro, Strasse?");
  });

  it.each([
    [["el perro"], "áéíñóú"],
    [["El avión", "pingüino"], "áéíóúü"],
    [["Álvaro está aquí"], "áéíñóú"],
  ])("of %j get the keys %s", (texts, keys) => {
    expect(sharedAccentKeys(texts)?.join("")).toBe(keys);
  });

  it("get keys per answer when there are too many", () => {
    expect(sharedAccentKeys(["áéíóúñ", "É"])).toBeNull();
    expect(accentKeysFor("pingüino").join("")).toBe("áéíóúü");
  });
});
