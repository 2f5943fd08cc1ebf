// Irregular Italian verbs. Six forms are in the order io, tu, lui, noi, voi, loro.

export interface IrregularForms {
  present?: string;
  participle?: string;
  /** Stem of the imperfect and the gerund: "fac" for "facevo" and "facendo". */
  imperfect?: string;
  /** Stem of the future and the conditional: "andr". */
  future?: string;
  /** The subjunctive for io, tu and lui: "vada". */
  subjunctive?: string;
  /** The imperative for tu: "sii". */
  command?: string;
  /** The imperative for voi: "abbiate". */
  commands?: string;
  /** A weather verb, which has only the third person. */
  impersonal?: true;
}

/** Verbs in -ire without "isc" in the present: "dormo", not "dormisco". */
const verbsWithoutIsc =
  "aprire avvertire bollire coprire convertire cucire divertire dormire fuggire investire mentire offrire partire pentire scoprire seguire inseguire sentire servire soffrire vestire applaudire";
export const isWithoutIsc = (verb: string) => verbsWithoutIsc.split(" ").includes(verb);

/** Irregular participles by the ending of the infinitive. The longest ending wins. */
const participles: [endings: string, participle: string][] = [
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

export function participleEnding(verb: string): string | undefined {
  const ending = participles.find(([verbs]) => verbs.split(" ").some((one) => verb.endsWith(one)))?.[1];
  if (!ending) return undefined;
  const stem = verb.replace(/(?:rire|[dg]ere|cere|vere|rere)$/, "").replace(/g$/, "");
  return (ending === "so" || ending === "sto" ? stem.replace(/n$/, "") : stem) + ending;
}

const patterns: Record<string, IrregularForms> = {
  essere: {
    present: "sono sei è siamo siete sono",
    participle: "stato",
    future: "sar",
    subjunctive: "sia",
    command: "sii",
    commands: "siate",
  },
  avere: {
    present: "ho hai ha abbiamo avete hanno",
    future: "avr",
    subjunctive: "abbia",
    command: "abbi",
    commands: "abbiate",
  },
  andare: {
    present: "vado vai va andiamo andate vanno",
    future: "andr",
    subjunctive: "vada",
    command: "vai",
  },
  dare: { present: "do dai dà diamo date danno", future: "dar", subjunctive: "dia", command: "dai" },
  stare: {
    present: "sto stai sta stiamo state stanno",
    future: "star",
    subjunctive: "stia",
    command: "stai",
  },
  fare: {
    present: "faccio fai fa facciamo fate fanno",
    participle: "fatto",
    imperfect: "fac",
    future: "far",
    command: "fai",
  },
  dire: {
    present: "dico dici dice diciamo dite dicono",
    participle: "detto",
    imperfect: "dic",
    command: "di'",
  },
  bere: {
    present: "bevo bevi beve beviamo bevete bevono",
    participle: "bevuto",
    imperfect: "bev",
    future: "berr",
  },
  durre: {
    present: "duco duci duce duciamo ducete ducono",
    participle: "dotto",
    imperfect: "duc",
    future: "durr",
  },
  trarre: {
    present: "traggo trai trae traiamo traete traggono",
    participle: "tratto",
    imperfect: "tra",
    future: "trarr",
  },
  porre: {
    present: "pongo poni pone poniamo ponete pongono",
    participle: "posto",
    imperfect: "pon",
    future: "porr",
  },
  potere: { present: "posso puoi può possiamo potete possono", future: "potr", subjunctive: "possa" },
  volere: { present: "voglio vuoi vuole vogliamo volete vogliono", future: "vorr", subjunctive: "voglia" },
  dovere: { present: "devo devi deve dobbiamo dovete devono", future: "dovr", subjunctive: "debba" },
  sapere: {
    present: "so sai sa sappiamo sapete sanno",
    future: "sapr",
    subjunctive: "sappia",
    command: "sappi",
    commands: "sappiate",
  },
  vedere: { participle: "visto", future: "vedr" },
  vivere: { participle: "vissuto", future: "vivr" },
  cadere: { future: "cadr" },
  venire: { present: "vengo vieni viene veniamo venite vengono", participle: "venuto", future: "verr" },
  tenere: { present: "tengo tieni tiene teniamo tenete tengono", future: "terr" },
  rimanere: {
    present: "rimango rimani rimane rimaniamo rimanete rimangono",
    participle: "rimasto",
    future: "rimarr",
  },
  salire: { present: "salgo sali sale saliamo salite salgono" },
  inviare: { present: "invio invii invia inviamo inviate inviano", subjunctive: "invii" },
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
  piovere: { impersonal: true },
  nevicare: { impersonal: true },
};

export function irregularitiesOf(verb: string): IrregularForms {
  const base = Object.keys(patterns)
    .filter(
      (one) =>
        verb === one ||
        (!["andare", "dare", "stare"].includes(one) && verb.endsWith(one) && hasPrefix(verb, one)),
    )
    .sort((one, other) => other.length - one.length)[0];
  if (!base) return {};
  const before = verb.slice(0, -base.length);
  const { impersonal, ...forms } = patterns[base]!;
  const whole = Object.entries(forms).map(([name, text]) => [name, text.replace(/(^| )/g, `$1${before}`)]);
  return { ...Object.fromEntries(whole), ...(impersonal && { impersonal }) };
}

const hasPrefix = (verb: string, base: string) =>
  /^(?:a[dpst]?|am|at|com?|con|de|di|e|in|intro|man|mante|otte|o[tp]|per|pro|ri|ra|ric|sor|sotto|sup?|su|s|soprav|soste|tra|appar|appart|ap|pre|es|dis|ree|ricono|ac)$/.test(
    verb.slice(0, -base.length),
  );
