// Lists of six forms are in the order io, tu, lui, noi, voi, loro.

interface IrregularForms {
  /**
   * Six forms separated by single spaces; irregularFormsOf relies on those spaces to put a prefix
   * before each form.
   */
  present?: string;
  /**
   * The masculine singular, such as "fatto". Participles that follow a group pattern come from
   * irregularParticipleOf instead.
   */
  participle?: string;
  /** The stem of the imperfect and the gerund: "fac" for "facevo" and "facendo". */
  imperfectStem?: string;
  /**
   * What stands before the ending of the future and the conditional: "sar" for "sarò" and "sarei".
   */
  futureStem?: string;
  /**
   * Also the form for tu and lui, which Italian doesn't distinguish here: "sia".
   */
  subjunctiveOfIo?: string;
  /**
   * May end in an apostrophe, as "di'" does.
   */
  imperativeOfTu?: string;
  /**
   * Given only where the imperative differs from the present: "siate" beside "siete".
   */
  imperativeOfVoi?: string;
  /**
   * Present or absent, never false. It is the only field that isn't text, so irregularFormsOf
   * handles it separately.
   */
  hasOnlyThirdPerson?: true;
}

/** The present of these verbs has no "isc": "dormo", not "dormisco". */
const verbsWithoutIsc =
  "aprire avvertire bollire coprire convertire cucire divertire dormire fuggire investire mentire offrire partire pentire scoprire seguire inseguire sentire servire soffrire vestire applaudire";
/**
 * Compares the whole infinitive, so a compound needs its own entry, as "inseguire" has beside
 * "seguire". False doesn't prove that a verb has "isc": "salire" isn't listed because its present
 * is in the patterns below.
 */
export const conjugatesWithoutIsc = (verb: string) => verbsWithoutIsc.split(" ").includes(verb);

/** Verbs with an irregular participle, and the ending of that participle: "aprire" has "aperto". */
const participles: [verbs: string, participleEnding: string][] = [
  ["aprire coprire offrire soffrire scoprire", "erto"],
  [
    "chiudere decidere ridere uccidere dividere condividere deludere includere concludere escludere evadere invadere",
    "so",
  ],
  [
    "prendere scendere spendere accendere difendere dipendere rendere offendere attendere tendere appendere",
    "so",
  ],
  ["mordere perdere ardere", "so"],
  ["correre", "so"],
  ["rispondere nascondere", "sto"],
  [
    "piangere dipingere fingere spingere vincere giungere aggiungere raggiungere stringere convincere cingere porgere accorgere sorgere ungere pungere tingere spargere",
    "to",
  ],
  ["leggere proteggere correggere eleggere reggere friggere", "tto"],
  ["scrivere iscrivere descrivere", "tto"],
];

/**
 * Builds the participle from the group's ending and a shortened infinitive: "aprire" gives "ap" +
 * "erto". Returns undefined for verbs outside the groups, even when the patterns below hold an
 * irregular participle, as for "mettere".
 */
export function irregularParticipleOf(verb: string): string | undefined {
  // Matching by the end covers compounds too: "comprendere" ends in "prendere" and becomes
  // "compreso". The first group that matches decides.
  const ending = participles.find(([verbs]) => verbs.split(" ").some((one) => verb.endsWith(one)))?.[1];
  if (!ending) return undefined;
  // Takes off the infinitive ending with the consonant before it, then a "g" that is left of a
  // double one: "leggere" becomes "leg", then "le", which gives "letto".
  const stem = verb.replace(/(?:rire|[dg]ere|cere|vere|rere)$/, "").replace(/g$/, "");
  // An "n" disappears before "so" and "sto" but stays before "to": "prendere" gives "preso" and
  // "rispondere" gives "risposto", while "piangere" gives "pianto".
  return (ending === "so" || ending === "sto" ? stem.replace(/n$/, "") : stem) + ending;
}

/**
 * Keys are infinitives or, like "durre", just the common end of several. An entry holds only some
 * of the forms, so code that reads it must cope with absent fields.
 */
const patterns: Record<string, IrregularForms> = {
  essere: {
    present: "sono sei è siamo siete sono",
    participle: "stato",
    futureStem: "sar",
    subjunctiveOfIo: "sia",
    imperativeOfTu: "sii",
    imperativeOfVoi: "siate",
  },
  avere: {
    present: "ho hai ha abbiamo avete hanno",
    futureStem: "avr",
    subjunctiveOfIo: "abbia",
    imperativeOfTu: "abbi",
    imperativeOfVoi: "abbiate",
  },
  andare: {
    present: "vado vai va andiamo andate vanno",
    futureStem: "andr",
    subjunctiveOfIo: "vada",
    imperativeOfTu: "vai",
  },
  dare: {
    present: "do dai dà diamo date danno",
    futureStem: "dar",
    subjunctiveOfIo: "dia",
    imperativeOfTu: "dai",
  },
  stare: {
    present: "sto stai sta stiamo state stanno",
    futureStem: "star",
    subjunctiveOfIo: "stia",
    imperativeOfTu: "stai",
  },
  fare: {
    present: "faccio fai fa facciamo fate fanno",
    participle: "fatto",
    imperfectStem: "fac",
    futureStem: "far",
    imperativeOfTu: "fai",
  },
  dire: {
    present: "dico dici dice diciamo dite dicono",
    participle: "detto",
    imperfectStem: "dic",
    imperativeOfTu: "di'",
  },
  bere: {
    present: "bevo bevi beve beviamo bevete bevono",
    participle: "bevuto",
    imperfectStem: "bev",
    futureStem: "berr",
  },
  durre: {
    present: "duco duci duce duciamo ducete ducono",
    participle: "dotto",
    imperfectStem: "duc",
    futureStem: "durr",
  },
  trarre: {
    present: "traggo trai trae traiamo traete traggono",
    participle: "tratto",
    imperfectStem: "tra",
    futureStem: "trarr",
  },
  porre: {
    present: "pongo poni pone poniamo ponete pongono",
    participle: "posto",
    imperfectStem: "pon",
    futureStem: "porr",
  },
  potere: { present: "posso puoi può possiamo potete possono", futureStem: "potr", subjunctiveOfIo: "possa" },
  volere: {
    present: "voglio vuoi vuole vogliamo volete vogliono",
    futureStem: "vorr",
    subjunctiveOfIo: "voglia",
  },
  dovere: { present: "devo devi deve dobbiamo dovete devono", futureStem: "dovr", subjunctiveOfIo: "debba" },
  sapere: {
    present: "so sai sa sappiamo sapete sanno",
    futureStem: "sapr",
    subjunctiveOfIo: "sappia",
    imperativeOfTu: "sappi",
    imperativeOfVoi: "sappiate",
  },
  vedere: { participle: "visto", futureStem: "vedr" },
  vivere: { participle: "vissuto", futureStem: "vivr" },
  cadere: { futureStem: "cadr" },
  venire: { present: "vengo vieni viene veniamo venite vengono", participle: "venuto", futureStem: "verr" },
  tenere: { present: "tengo tieni tiene teniamo tenete tengono", futureStem: "terr" },
  rimanere: {
    present: "rimango rimani rimane rimaniamo rimanete rimangono",
    participle: "rimasto",
    futureStem: "rimarr",
  },
  salire: { present: "salgo sali sale saliamo salite salgono" },
  inviare: { present: "invio invii invia inviamo inviate inviano", subjunctiveOfIo: "invii" },
  uscire: { present: "esco esci esce usciamo uscite escono" },
  morire: { present: "muoio muori muore moriamo morite muoiono", participle: "morto" },
  sedere: { present: "siedo siedi siede sediamo sedete siedono" },
  scegliere: { present: "scelgo scegli sceglie scegliamo scegliete scelgono", participle: "scelto" },
  togliere: { present: "tolgo togli toglie togliamo togliete tolgono", participle: "tolto" },
  raccogliere: {
    present: "raccolgo raccogli raccoglie raccogliamo raccogliete raccolgono",
    participle: "raccolto",
  },
  spegnere: { present: "spengo spegni spegne spegniamo spegnete spengono", participle: "spento" },
  piacere: { present: "piaccio piaci piace piacciamo piacete piacciono", participle: "piaciuto" },
  riempire: { present: "riempio riempi riempie riempiamo riempite riempiono" },
  apparire: { present: "appaio appari appare appariamo apparite appaiono", participle: "apparso" },
  nascere: { participle: "nato" },
  conoscere: { participle: "conosciuto" },
  crescere: { participle: "cresciuto" },
  chiedere: { participle: "chiesto" },
  mettere: { participle: "messo" },
  discutere: { participle: "discusso" },
  rompere: { participle: "rotto" },
  cuocere: { present: "cuocio cuoci cuoce cuociamo cuocete cuociono", participle: "cotto" },
  muovere: { participle: "mosso" },
  scuotere: { participle: "scosso" },
  risolvere: { participle: "risolto" },
  esistere: { participle: "esistito" },
  insistere: { participle: "insistito" },
  piovere: { hasOnlyThirdPerson: true },
  nevicare: { hasOnlyThirdPerson: true },
};

/**
 * Finds the pattern that a verb follows and puts the verb's prefix before every form: "produrre"
 * uses "durre", so "duco" becomes "produco" and "dotto" becomes "prodotto".
 */
export function irregularFormsOf(verb: string): IrregularForms {
  // "andare", "dare" and "stare" count only as whole verbs. Otherwise "mandare" would pass as
  // "man" + "dare" and "costare" as "co" + "stare", though both are regular. Sorting by length
  // lets the most specific key win if several match.
  const base = Object.keys(patterns)
    .filter(
      (one) =>
        verb === one ||
        (!["andare", "dare", "stare"].includes(one) && verb.endsWith(one) && hasPrefix(verb, one)),
    )
    .sort((one, other) => other.length - one.length)[0];
  // An empty object means that no pattern applies, so callers can read fields without a null
  // check.
  if (!base) return {};
  const before = verb.slice(0, -base.length);
  // The flag must come out first, because the next step calls replace on every value and true has
  // no such method.
  const { hasOnlyThirdPerson, ...forms } = patterns[base]!;
  // Inserts the prefix at the start and after each space, so lists of six and single forms work
  // alike. For an exact match the prefix is empty and the text stays as it is.
  const whole = Object.entries(forms).map(([name, text]) => [name, text.replace(/(^| )/g, `$1${before}`)]);
  // Spreading undefined adds nothing, so the flag is missing, not false, for other verbs.
  return { ...Object.fromEntries(whole), ...(hasOnlyThirdPerson && { hasOnlyThirdPerson }) };
}

/**
 * What precedes the base must be exactly one of these prefixes. "spedire" ends in "dire", but
 * "spe" isn't listed, so it stays regular. Spellings with a doubled consonant have their own
 * entries: "op" for "opporre". An empty rest fails, which is why irregularFormsOf tests for
 * equality itself.
 */
const hasPrefix = (verb: string, base: string) =>
  /^(?:a[dpst]?|am|at|com?|con|de|di|e|in|intro|man|mante|otte|o[tp]|per|pro|ri|ra|ric|sor|sotto|sup?|su|s|soprav|soste|tra|appar|appart|ap|pre|es|dis|ree|ricono|ac)$/.test(
    verb.slice(0, -base.length),
  );
