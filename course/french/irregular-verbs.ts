// Lists of six forms are in the order je, tu, il, nous, vous, ils.

export interface IrregularForms {
  /**
   * Six forms with one space between them, because they are split there and picked by position. A
   * "-" holds the place of a person without a form. Other tenses draw on this list, too: "buvons"
   * without "-ons" gives "buvais" in the imperfect.
   */
  present?: string;
  /**
   * The whole word, not a stem. Without it the participle comes from the infinitive: "partir"
   * gives "parti", and "battre" gives "battu".
   */
  participle?: string;
  /**
   * Needed where the "nous" form of the present gives no stem: "sommes" doesn't end in "-ons", and
   * "falloir" has only a "-" there.
   */
  imperfectStem?: string;
  /**
   * Serves the conditional as well, which adds the endings of the imperfect: "ser" gives "serai"
   * and "serais". Without it, verbs in -ir and -re use the infinitive minus a final "e", and verbs
   * in -er add "r" to the "je" form of the present.
   */
  futureStem?: string;
  /** The stem of the subjunctive, or all six forms. */
  subjunctive?: string;
  /** Whether the subjunctive is regular for "nous" and "vous": "que j'aille", but "que nous allions". */
  isSubjunctiveMixed?: true;
  /** The imperative for tu, nous and vous: "sois soyons soyez". */
  imperatives?: string;
  /**
   * Makes formsIn return two forms instead of six, those for "il" and "ils", except in the
   * imperative.
   */
  hasOnlyThirdPerson?: true;
}

/** Irregular forms by infinitive. Verbs with a prefix use them, too: "revenir" is conjugated like "venir". */
const patterns: Record<string, IrregularForms> = {
  aller: {
    present: "vais vas va allons allez vont",
    futureStem: "ir",
    subjunctive: "aill",
    isSubjunctiveMixed: true,
  },
  avoir: {
    present: "ai as a avons avez ont",
    participle: "eu",
    futureStem: "aur",
    subjunctive: "aie aies ait ayons ayez aient",
    imperatives: "aie ayons ayez",
  },
  être: {
    present: "suis es est sommes êtes sont",
    participle: "été",
    imperfectStem: "ét",
    futureStem: "ser",
    subjunctive: "sois sois soit soyons soyez soient",
    imperatives: "sois soyons soyez",
  },
  faire: {
    present: "fais fais fait faisons faites font",
    participle: "fait",
    futureStem: "fer",
    subjunctive: "fass",
  },
  pouvoir: {
    present: "peux peux peut pouvons pouvez peuvent",
    participle: "pu",
    futureStem: "pourr",
    subjunctive: "puiss",
  },
  vouloir: {
    present: "veux veux veut voulons voulez veulent",
    participle: "voulu",
    futureStem: "voudr",
    subjunctive: "veuill",
    isSubjunctiveMixed: true,
    imperatives: "veuille veuillons veuillez",
  },
  devoir: { present: "dois dois doit devons devez doivent", participle: "dû", futureStem: "devr" },
  savoir: {
    present: "sais sais sait savons savez savent",
    participle: "su",
    futureStem: "saur",
    subjunctive: "sach",
    imperatives: "sache sachons sachez",
  },
  voir: { present: "vois vois voit voyons voyez voient", participle: "vu", futureStem: "verr" },
  prévoir: { present: "prévois prévois prévoit prévoyons prévoyez prévoient", participle: "prévu" },
  falloir: {
    present: "- - faut - - -",
    participle: "fallu",
    imperfectStem: "fall",
    futureStem: "faudr",
    subjunctive: "faill",
    hasOnlyThirdPerson: true,
  },
  valoir: {
    present: "vaux vaux vaut valons valez valent",
    participle: "valu",
    futureStem: "vaudr",
    subjunctive: "vaill",
    isSubjunctiveMixed: true,
  },
  pleuvoir: {
    present: "- - pleut pleuvons pleuvez pleuvent",
    participle: "plu",
    futureStem: "pleuvr",
    hasOnlyThirdPerson: true,
  },
  venir: { present: "viens viens vient venons venez viennent", participle: "venu", futureStem: "viendr" },
  tenir: { present: "tiens tiens tient tenons tenez tiennent", participle: "tenu", futureStem: "tiendr" },
  acquérir: {
    present: "acquiers acquiers acquiert acquérons acquérez acquièrent",
    participle: "acquis",
    futureStem: "acquerr",
  },
  partir: { present: "pars pars part partons partez partent" },
  sortir: { present: "sors sors sort sortons sortez sortent" },
  dormir: { present: "dors dors dort dormons dormez dorment" },
  sentir: { present: "sens sens sent sentons sentez sentent" },
  mentir: { present: "mens mens ment mentons mentez mentent" },
  servir: { present: "sers sers sert servons servez servent" },
  fuir: { present: "fuis fuis fuit fuyons fuyez fuient" },
  courir: { present: "cours cours court courons courez courent", participle: "couru", futureStem: "courr" },
  mourir: { present: "meurs meurs meurt mourons mourez meurent", participle: "mort", futureStem: "mourr" },
  envoyer: { futureStem: "enverr" },
  haïr: { present: "hais hais hait haïssons haïssez haïssent", participle: "haï" },
  vêtir: { present: "vêts vêts vêt vêtons vêtez vêtent", participle: "vêtu" },
  bouillir: { present: "bous bous bout bouillons bouillez bouillent" },
  couvrir: { present: "couvre couvres couvre couvrons couvrez couvrent", participle: "couvert" },
  ouvrir: { present: "ouvre ouvres ouvre ouvrons ouvrez ouvrent", participle: "ouvert" },
  offrir: { present: "offre offres offre offrons offrez offrent", participle: "offert" },
  souffrir: { present: "souffre souffres souffre souffrons souffrez souffrent", participle: "souffert" },
  cueillir: { present: "cueille cueilles cueille cueillons cueillez cueillent", futureStem: "cueiller" },
  prendre: { present: "prends prends prend prenons prenez prennent", participle: "pris" },
  mettre: { present: "mets mets met mettons mettez mettent", participle: "mis" },
  battre: { present: "bats bats bat battons battez battent" },
  rompre: { present: "romps romps rompt rompons rompez rompent" },
  dire: { present: "dis dis dit disons dites disent", participle: "dit" },
  interdire: {
    present: "interdis interdis interdit interdisons interdisez interdisent",
    participle: "interdit",
  },
  lire: { present: "lis lis lit lisons lisez lisent", participle: "lu" },
  élire: { present: "élis élis élit élisons élisez élisent", participle: "élu" },
  rire: { present: "ris ris rit rions riez rient", participle: "ri" },
  écrire: { present: "écris écris écrit écrivons écrivez écrivent", participle: "écrit" },
  crire: { present: "cris cris crit crivons crivez crivent", participle: "crit" },
  suivre: { present: "suis suis suit suivons suivez suivent", participle: "suivi" },
  vivre: { present: "vis vis vit vivons vivez vivent", participle: "vécu" },
  boire: { present: "bois bois boit buvons buvez boivent", participle: "bu" },
  croire: { present: "crois crois croit croyons croyez croient", participle: "cru" },
  connaître: { present: "connais connais connaît connaissons connaissez connaissent", participle: "connu" },
  paraître: { present: "parais parais paraît paraissons paraissez paraissent", participle: "paru" },
  naître: { present: "nais nais naît naissons naissez naissent", participle: "né" },
  plaire: { present: "plais plais plaît plaisons plaisez plaisent", participle: "plu" },
  taire: { present: "tais tais tait taisons taisez taisent", participle: "tu" },
  asseoir: {
    present: "assieds assieds assied asseyons asseyez asseyent",
    participle: "assis",
    futureStem: "assiér",
  },
  suffire: { present: "suffis suffis suffit suffisons suffisez suffisent", participle: "suffi" },
  vaincre: { present: "vaincs vaincs vainc vainquons vainquez vainquent", participle: "vaincu" },
  résoudre: { present: "résous résous résout résolvons résolvez résolvent", participle: "résolu" },
};

/** Patterns for all verbs with the same ending, such as "conduire" and "peindre". */
const endingPatterns: [ending: RegExp, make: (stem: string) => IrregularForms][] = [
  [
    /cevoir$/,
    (stem) => ({
      present: `${stem}çois ${stem}çois ${stem}çoit ${stem}cevons ${stem}cevez ${stem}çoivent`,
      participle: `${stem}çu`,
      futureStem: `${stem}cevr`,
    }),
  ],
  [
    /clure$/,
    (stem) => ({
      present: `${stem}clus ${stem}clus ${stem}clut ${stem}cluons ${stem}cluez ${stem}cluent`,
      participle: `${stem}clu${stem === "in" ? "s" : ""}`,
    }),
  ],
  [
    /uire$/,
    (stem) => ({
      present: `${stem}uis ${stem}uis ${stem}uit ${stem}uisons ${stem}uisez ${stem}uisent`,
      participle: `${stem}uit`,
    }),
  ],
  [
    /indre$/,
    (stem) => ({
      present: `${stem}ins ${stem}ins ${stem}int ${stem}ignons ${stem}ignez ${stem}ignent`,
      participle: `${stem}int`,
    }),
  ],
];

/**
 * Must match everything that stands before the base verb. This keeps "installer" regular: it ends
 * in "aller", but "inst" is not in the list. "Ins" is there for "inscrire", which is built on
 * "crire".
 */
const prefixes =
  /^(?:re|en|pour|sur|r|dé|de|ap|par|com|per|pro|ad|sur|sou|sous|inter|entre|ob|con|main|dis|ac|é|in|ins|des|pré|recon|ap|dispa|ré|con)$/;

/**
 * Looks for the verb itself, then for a productive ending, then for a known verb behind a prefix.
 * Expects a bare infinitive in lower case, as parseInfinitive delivers it. The result may be the
 * entry of the table itself, so callers must not change it.
 */
export function irregularFormsOf(verb: string): IrregularForms {
  // Comes first so that an entry of its own wins over a prefix. Otherwise "prévoir" would follow
  // "voir" and get the future stem "préverr", and "interdire" would get "interdites" from "dire".
  if (patterns[verb]) return patterns[verb];
  // The ending is cut off and the rest becomes the stem: "peindre" leaves "pe", which gives
  // "peins", "peignons" and "peint".
  for (const [ending, make] of endingPatterns) if (ending.test(verb)) return make(verb.replace(ending, ""));
  // The longest match wins. "Reconnaître" fits both "connaître" after "re" and "naître" after
  // "recon"; the shorter one would make its participle "reconné" instead of "reconnu".
  const base = Object.keys(patterns)
    .filter((one) => verb.endsWith(one) && prefixes.test(verb.slice(0, -one.length)))
    .sort((one, other) => other.length - one.length)[0];
  // An empty object means a regular verb, such as "parler": callers fall back to the regular rule
  // for each field that is absent.
  if (!base) return {};
  const before = verb.slice(0, -base.length);
  // Both flags are taken out, because the step below calls replace on each value and would fail on
  // true. The limit to the third person is not passed on to verbs with a prefix.
  const { hasOnlyThirdPerson: _, isSubjunctiveMixed, ...forms } = patterns[base]!;
  // Puts the prefix before each word, not just the first: for "revenir", "viens viens vient"
  // becomes "reviens reviens revient", and the single stem "viendr" becomes "reviendr".
  const whole = Object.entries(forms).map(([name, text]) => [
    name,
    text.replace(/(^| )(?=\S)/g, `$1${before}`),
  ]);
  // Puts the flag back only if the base verb has it: "revaloir" gets "revaille", but "revalions".
  // Fields that the base lacks stay absent, so "repartir" still forms its participle "reparti" by
  // the regular rule.
  return { ...Object.fromEntries(whole), ...(isSubjunctiveMixed && { isSubjunctiveMixed }) };
}
