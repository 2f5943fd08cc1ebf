import { plannedForm, verbPlans } from "./catalogue.ts";

// Where verbs of many lessons are asked together, nobody is told which one is meant: "entender" is as right there as
// "comprender".

/** What may stand for the verb of a lesson, or of some of its sentences: "46/1-2". */
const alsoRight = Object.entries({
  Acabar: "46/1-2 46/4-6",
  Agarrar: "31",
  Amarrar: "103",
  Arreglar: "82",
  Aumentar: "144/5",
  Añadir: "156/2",
  Bajar: "155/6",
  Beber: "159/3",
  Brincar: "59",
  Comenzar: "93 157/1",
  Conducir: "41",
  Conseguir: "164/2",
  Contestar: "143/1",
  Conversar: "142/1",
  Cuidar: "162/5",
  Deber: "19/2-14 20/4-6 21",
  Elegir: "32",
  Empezar: "146/1",
  Enseñar: "144/1",
  Entender: "106",
  Escoger: "162/1",
  Esconder: "154/2",
  Escuchar: "58",
  Mandar: "148/4",
  Obligar: "148/5",
  Oír: "67/1 67/5-6",
  Pedir: "146/4",
  Pelear: "145/3",
  Platicar: "142/1",
  Regresar: "160/2",
  Rentar: "81",
  Reparar: "159/2",
  Rescatar: "144/4",
  Responder: "25",
  Sacar: "98/4",
  Seguir: "161/5",
  Sostener: "147/2",
  "Tener que": "22 57",
  Terminar: "161/1",
  Tirar: "102",
  Tomar: "40 165/4",
  Traer: "28",
  Usar: "107 112",
  Ver: "69/1-2 69/4-6",
  Volver: "163/6",
});

/** The forms that are as right as that of a lesson's sentence, counted from 1. */
export function formsOfSameMeaning(lesson: number, sentence: number): string[] {
  const plan = verbPlans.get(lesson)?.sentences[sentence - 1];
  if (!plan) return [];
  return alsoRight.flatMap(([infinitive, places]) => {
    if (!names(places, lesson, sentence)) return [];
    const form = plannedForm({ ...plan, infinitive });
    // "Están aumentando": the auxiliary stands in the sentence.
    return infinitive === "Tener que" ? form : form.split(" ").at(-1)!;
  });
}

const names = (places: string, lesson: number, sentence: number) =>
  places.split(" ").some((place) => {
    const [named, range] = place.split("/");
    if (Number(named) !== lesson) return false;
    const [first, last = first] = range?.split("-").map(Number) ?? [sentence];
    return sentence >= first! && sentence <= last!;
  });
