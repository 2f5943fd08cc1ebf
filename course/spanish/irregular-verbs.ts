// Irregular Spanish verbs. Five forms are in the order yo, tú, él, nosotros, ellos.

export interface IrregularForms {
  /** Vowel change of the stem where it is stressed: "e>ie" makes "pienso". */
  change?: `${string}>${string}`;
  /** The present for "yo": "tengo". The subjunctive is made from it: "tenga". */
  yo?: string;
  /**
   * Lists all five whole forms, separated by spaces. No verb that has this list also has `change`
   * or `yo`, since the list already holds both "tengo" and "tienes".
   */
  present?: string;
  /** An irregular stem ("tuv"), or all five forms. */
  preterite?: string;
  /**
   * All five whole forms, as in "iba ibas iba íbamos iban".
   */
  imperfect?: string;
  /** Stem of the future and the conditional: "tendr". */
  future?: string;
  /**
   * All five whole forms, for verbs whose "yo" can't supply the stem: "sé" doesn't lead to "sepa".
   */
  subjunctive?: string;
  /**
   * The command to one friend, as a whole word: "haz".
   */
  command?: string;
  /** The command for "nosotros": "vamos" for "ir", which has "vayamos" only in the subjunctive. */
  letUs?: string;
  gerund?: string;
  /**
   * A whole word, set either in the verb's own entry or through the `participles` table.
   */
  participle?: string;
}

/**
 * Each key is a vowel change and each value the infinitives that have it, separated by single
 * spaces. A verb belongs in one list only, because the search stops at the first that holds it.
 */
const stemChanges: Record<`${string}>${string}`, string> = {
  "e>ie":
    "acertar advertir alentar apretar arrendar arrepentir ascender atender atravesar aventar calentar cerrar comenzar concertar confesar consentir convertir defender descender desmentir despertar desplegar divertir empezar encender entender enterrar gobernar hervir invertir mentir merendar negar nevar pensar perder preferir quebrar recomendar referir regar requerir reventar sembrar sentar sentir sugerir temblar tender tentar transferir tropezar verter",
  "o>ue":
    "acordar acostar almorzar apostar aprobar colar colgar comprobar consolar contar costar demostrar doler dormir encontrar forzar llover moler morder morir mostrar mover probar promover recordar remover renovar reprobar resolver rodar rogar soler soltar sonar soñar torcer volar volver",
  "e>i":
    "competir conseguir corregir derretir despedir elegir medir pedir perseguir proseguir regir rendir repetir seguir servir vestir",
  "i>ie": "adquirir",
  "u>ue": "jugar",
  "o>hue": "oler",
  // Verbs whose "i" gets an accent when it is stressed: "envío".
  "i>í":
    "ampliar averiar confiar criar desviar enfriar enviar espiar esquiar fotografiar guiar liar prohibir vaciar variar",
  "u>ú": "actuar continuar graduar rehusar reunir",
};

/**
 * For verbs that need no other entry because of it. Verbs built on these share the form:
 * "devolver" gets "devuelto" from "vuelto".
 */
const participles: Record<string, string> = {
  abrir: "abierto",
  cubrir: "cubierto",
  describir: "descrito",
  descubrir: "descubierto",
  escribir: "escrito",
  imprimir: "impreso",
  inscribir: "inscrito",
  morir: "muerto",
  resolver: "resuelto",
  romper: "roto",
  suscribir: "suscrito",
  volver: "vuelto",
};

/**
 * What stands here wins over the two tables above. A preterite without spaces is a stem, such as
 * "tuv"; with spaces it is the five finished forms.
 */
const irregularForms: Record<string, IrregularForms> = {
  andar: { preterite: "anduv" },
  caber: { yo: "quepo", preterite: "cup", future: "cabr" },
  caer: { yo: "caigo" },
  conducir: { preterite: "conduj" },
  dar: { yo: "doy", preterite: "di diste dio dimos dieron", subjunctive: "dé des dé demos den" },
  decir: {
    present: "digo dices dice decimos dicen",
    preterite: "dij",
    future: "dir",
    command: "di",
    gerund: "diciendo",
    participle: "dicho",
  },
  estar: {
    present: "estoy estás está estamos están",
    preterite: "estuv",
    subjunctive: "esté estés esté estemos estén",
  },
  haber: {
    present: "he has ha hemos han",
    preterite: "hub",
    future: "habr",
    subjunctive: "haya hayas haya hayamos hayan",
  },
  hacer: {
    yo: "hago",
    preterite: "hice hiciste hizo hicimos hicieron",
    future: "har",
    command: "haz",
    participle: "hecho",
  },
  // Lists the forms of "huir", because those of one syllable have no accent: "hui".
  huir: { preterite: "hui huiste huyó huimos huyeron" },
  ir: {
    present: "voy vas va vamos van",
    preterite: "fui fuiste fue fuimos fueron",
    imperfect: "iba ibas iba íbamos iban",
    subjunctive: "vaya vayas vaya vayamos vayan",
    command: "ve",
    gerund: "yendo",
    letUs: "vamos",
  },
  oír: { present: "oigo oyes oye oímos oyen" },
  poder: { change: "o>ue", preterite: "pud", future: "podr", gerund: "pudiendo" },
  poner: { yo: "pongo", preterite: "pus", future: "pondr", command: "pon", participle: "puesto" },
  querer: { change: "e>ie", preterite: "quis", future: "querr" },
  reír: {
    present: "río ríes ríe reímos ríen",
    preterite: "reí reíste rio reímos rieron",
    subjunctive: "ría rías ría riamos rían",
    gerund: "riendo",
  },
  saber: {
    yo: "sé",
    preterite: "sup",
    future: "sabr",
    subjunctive: "sepa sepas sepa sepamos sepan",
  },
  valer: { yo: "valgo", future: "valdr" },
  salir: { yo: "salgo", future: "saldr", command: "sal" },
  ser: {
    present: "soy eres es somos son",
    preterite: "fui fuiste fue fuimos fueron",
    imperfect: "era eras era éramos eran",
    subjunctive: "sea seas sea seamos sean",
    command: "sé",
  },
  tener: {
    present: "tengo tienes tiene tenemos tienen",
    preterite: "tuv",
    future: "tendr",
    command: "ten",
  },
  traer: { yo: "traigo", preterite: "traj" },
  deducir: { preterite: "deduj" },
  introducir: { preterite: "introduj" },
  predecir: {
    present: "predigo predices predice predecimos predicen",
    preterite: "predij",
    future: "predir",
    gerund: "prediciendo",
    participle: "predicho",
  },
  prever: {
    present: "preveo prevés prevé prevemos prevén",
    preterite: "preví previste previó previmos previeron",
    imperfect: "preveía preveías preveía preveíamos preveían",
    participle: "previsto",
  },
  producir: { preterite: "produj" },
  traducir: { preterite: "traduj" },
  reducir: { preterite: "reduj" },
  seducir: { preterite: "seduj" },
  venir: {
    present: "vengo vienes viene venimos vienen",
    preterite: "vin",
    future: "vendr",
    command: "ven",
    gerund: "viniendo",
  },
  ver: {
    yo: "veo",
    preterite: "vi viste vio vimos vieron",
    imperfect: "veía veías veía veíamos veían",
    participle: "visto",
  },
};

/**
 * The two parts must spell the infinitive when put together, so the first is not always a real
 * prefix: "f" + "reír". The second must have its own data in the tables above, because it is
 * looked up only once: "descomponer" points to "poner", not to "componer".
 */
const prefixedVerbs: Record<string, [before: string, verb: string]> = {
  atraer: ["a", "traer"],
  componer: ["com", "poner"],
  contener: ["con", "tener"],
  contraer: ["con", "traer"],
  descomponer: ["descom", "poner"],
  deshacer: ["des", "hacer"],
  detener: ["de", "tener"],
  devolver: ["de", "volver"],
  disponer: ["dis", "poner"],
  envolver: ["en", "volver"],
  extraer: ["ex", "traer"],
  exponer: ["ex", "poner"],
  freír: ["f", "reír"],
  imponer: ["im", "poner"],
  intervenir: ["inter", "venir"],
  mantener: ["man", "tener"],
  obtener: ["ob", "tener"],
  prevenir: ["pre", "venir"],
  proponer: ["pro", "poner"],
  provenir: ["pro", "venir"],
  sonreír: ["son", "reír"],
  sostener: ["sos", "tener"],
  suponer: ["su", "poner"],
};

/**
 * Collects what is irregular about a verb, and gives an empty object for a regular one. "Devolver"
 * is split into "de" and "volver", finds "o>ue" and "vuelto", and returns "o>ue" and "devuelto".
 * Names must match exactly, so "acostarse" finds nothing where "acostar" does.
 */
export function irregularFormsOf(infinitive: string): IrregularForms {
  const [before, verb] = prefixedVerbs[infinitive] ?? ["", infinitive];
  // Compares whole words. A search in the unsplit text would find "ver" inside "verter" and give
  // it "e>ie".
  const change = Object.keys(stemChanges).find((one) =>
    stemChanges[one as keyof typeof stemChanges]!.split(" ").includes(verb),
  ) as IrregularForms["change"];
  // The order matters: a later spread replaces an earlier one. A part that isn't found leaves its
  // key out instead of setting it to undefined.
  const found: IrregularForms = {
    ...(change && { change }),
    ...(participles[verb] && { participle: participles[verb] }),
    ...irregularForms[verb],
  };
  // "Reír" must leave here, or the last line would turn its own "rio" into "rió".
  if (!before) return found;
  // Puts the prefix before each form in a list, not just the first: "tengo tienes" becomes
  // "mantengo mantienes". A vowel change is a rule and not a form, so it stays as it is.
  const added = Object.entries(found).map(([name, forms]) => [
    name,
    name === "change" ? forms : forms.replace(/(^| )/g, `$1${before}`),
  ]);
  // Adds the accent that "ten", "pon" and "rio" need after a prefix: "mantén".
  const written = Object.fromEntries(
    added.map(([name, forms]) => [
      name,
      forms!.replace(/^(\S+[tv])en$/, "$1én").replace(/^(\S+p)on$/, "$1ón"),
    ]),
  );
  // In the list for "sonreír" this makes "sonrió" of "sonrio". A stem such as "mantuv" has no "rio
  // " in it and stays the same.
  return { ...written, ...(written.preterite && { preterite: written.preterite.replace("rio ", "rió ") }) };
}
