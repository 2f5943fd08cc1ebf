// Where verbs of many lessons are asked together, nobody is told which one is meant: "entender" is as right there as
// "comprender".

/** By lesson, or by some of its sentences, "46/1-2,4-6": verbs that say the same there. */
const alsoRight: Record<string, string> = {
  "8/1-2": "recibir",
  13: "desear",
  14: "desear",
  15: "desear",
  "19/2-14": "deber",
  20: "deber",
  21: "deber",
  22: "tener_que",
  25: "responder",
  "25/1-2": "atender",
  28: "traer",
  31: "agarrar capturar",
  32: "elegir seleccionar",
  40: "tomar",
  41: "conducir",
  43: "ingresar",
  "44/1": "caer",
  45: "hallar",
  "46/1-2,4-6": "acabar finalizar",
  52: "descender",
  55: "detestar",
  57: "tener_que",
  58: "escuchar",
  59: "brincar",
  64: "marchar",
  "67/1,5-6": "oír",
  "69/1,2,4-6": "ver observar",
  71: "fascinar",
  "72/1,3,5": "preparar",
  73: "reunir ver juntar topar",
  79: "rehusar",
  81: "rentar arrendar",
  82: "arreglar componer",
  83: "reposar",
  "85/1,5-6": "contar",
  93: "comenzar",
  "93/1,5": "iniciar",
  "96/1-2,4-6": "detenerse",
  "96/3": "detener",
  "98/1-3,5-6": "agarrar coger",
  "98/4": "sacar",
  "99/1-5": "platicar conversar charlar",
  102: "tirar arrojar aventar",
  103: "amarrar",
  106: "entender",
  107: "usar",
  108: "aguardar",
  "109/1": "despertar",
  110: "andar",
  112: "usar ponerse",
  "112/2,4": "traer",
  "141/5": "cargar",
  "142/1": "conversar platicar hablar",
  "142/2": "verse lucir",
  "142/5": "echar",
  "142/6": "sacudir",
  "143/1": "contestar",
  "144/1": "enseñar",
  "144/2": "confundir",
  "144/4": "rescatar",
  "144/5": "aumentar",
  "145/2": "checar chequear verificar",
  "145/3": "pelear combatir",
  "145/5": "sacar retirar remover",
  "146/1": "empezar iniciar",
  "146/4": "pedir encargar",
  "146/6": "halar",
  "147/2": "sostener sujetar",
  "147/3": "servir",
  "147/6": "mostrar",
  "148/4": "mandar",
  "148/5": "obligar",
  "151/5": "alcanzar conseguir cumplir realizar",
  "152/4": "averiguar",
  "152/6": "solucionar",
  "153/1": "quebrar",
  "154/2": "esconder",
  "154/3": "disculpar",
  "154/6": "respaldar",
  "155/2": "llevar",
  "155/6": "bajar disminuir",
  "156/2": "añadir echar poner",
  "156/4": "valorar",
  "156/6": "festejar",
  "157/1": "comenzar iniciar",
  "157/2": "averiguar",
  "157/4": "comer",
  "157/6": "escapar escaparse fugarse",
  "159/1": "rasurar",
  "159/2": "reparar componer",
  "159/3": "beber",
  "159/5": "adelantar",
  "159/6": "clarificar",
  "160/2": "regresar",
  "161/1": "terminar finalizar",
  "161/5": "seguir",
  "162/1": "escoger seleccionar",
  "162/4": "alistar",
  "162/5": "cuidar",
  "163/1": "recomendar",
  "163/4": "atravesar",
  "163/6": "volver",
  "164/1": "reconocer aceptar",
  "164/2": "conseguir",
  "164/3": "levantar juntar",
  "165/4": "tomar",
  "165/6": "hacer",
  "166/3": "dejar",
  "166/4": "tratar_de",
  "166/6": "alzar",
};

/** What the English of a verb means besides, where it stands alone: "to fail". */
const aloneAlsoRight: Record<string, string> = {
  "142/5": "colocar meter",
  "144/3": "intentar",
  "145/1": "acercarse",
  "146/2": "fallar fracasar",
  "146/4": "mandar",
  "146/6": "tirar",
  "148/6": "morirse fallecer",
  "150/1": "suscribirse",
  "151/3": "suponer",
  "151/6": "separarse",
  "159/1": "afeitarse rasurarse",
  "160/1": "dejar",
  "160/2": "devolver",
  "162/2": "pegar",
  "165/1": "irse salir partir",
  "165/5": "imaginarse",
  "166/4": "tratar probar",
};

/** Infinitives that are as right as the verb of a lesson's sentence, counted from 1. */
export const verbsOfSameMeaning = (lesson: number, sentence: number): string[] => named(alsoRight, lesson, sentence);

/** The same where an express lesson asks for the verb alone. */
export const infinitivesOfSameMeaning = (lesson: number, sentence: number): string[] => [...named(alsoRight, lesson, sentence), ...named(aloneAlsoRight, lesson, sentence)];

/** Verbs that are right in some of a lesson's sentences: its author has thought of them. */
export const isDecided = (lesson: number, verb: string): boolean => Object.entries({ ...alsoRight, ...aloneAlsoRight }).some(([place, verbs]) => Number(place.split("/")[0]) === lesson && verbs.split(" ").includes(verb));

const named = (table: Record<string, string>, lesson: number, sentence: number) =>
  Object.entries(table).flatMap(([place, verbs]) => (names(place, lesson, sentence) ? verbs.split(" ").map((verb) => verb.replace("_", " ")) : []));

function names(place: string, lesson: number, sentence: number): boolean {
  const [named, ranges] = place.split("/");
  if (Number(named) !== lesson) return false;
  return (ranges?.split(",") ?? ["1-99"]).some((range) => {
    const [first, last = first] = range.split("-").map(Number);
    return sentence >= first! && sentence <= last!;
  });
}
