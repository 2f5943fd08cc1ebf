// Lists of five forms are in the order eu, tu, ele, nós, eles.

interface IrregularForms {
  /** The present for "eu": "faço". The subjunctive is made from it: "faça". */
  presentOfEu?: string;
  present?: string;
  preterite?: string;
  imperfect?: string;
  futureStem?: string;
  subjunctive?: string;
  participle?: string;
  hasOnlyThirdPerson?: true;
}

/** The stem of these verbs in -ir changes for "eu": "sinto", "durmo". */
export const firstPersonVowelChanges = {
  "e>i":
    "advertir competir conferir conseguir digerir despir divertir ferir inserir investir mentir perseguir preferir prosseguir refletir repetir seguir sentir servir sugerir transferir vestir",
  "o>u": "cobrir descobrir dormir engolir tossir",
};
/** The "u" of these verbs becomes "o" for all but "eu" and "nós": "sobes", "sobe", "sobem". */
export const verbsChangingUToO = "consumir cuspir fugir sacudir subir sumir";

const patterns: Record<string, IrregularForms> = {
  ser: {
    present: "sou és é somos são",
    preterite: "fui foste foi fomos foram",
    imperfect: "era eras era éramos eram",
    subjunctive: "seja sejas seja sejamos sejam",
  },
  ir: {
    present: "vou vais vai vamos vão",
    preterite: "fui foste foi fomos foram",
    imperfect: "ia ias ia íamos iam",
    subjunctive: "vá vás vá vamos vão",
  },
  estar: {
    present: "estou estás está estamos estão",
    preterite: "estive estiveste esteve estivemos estiveram",
    subjunctive: "esteja estejas esteja estejamos estejam",
  },
  ter: {
    present: "tenho tens tem temos têm",
    preterite: "tive tiveste teve tivemos tiveram",
    imperfect: "tinha tinhas tinha tínhamos tinham",
  },
  haver: {
    present: "hei hás há havemos hão",
    preterite: "houve houveste houve houvemos houveram",
    subjunctive: "haja hajas haja hajamos hajam",
  },
  dar: {
    present: "dou dás dá damos dão",
    preterite: "dei deste deu demos deram",
    subjunctive: "dê dês dê demos deem",
  },
  fazer: {
    present: "faço fazes faz fazemos fazem",
    preterite: "fiz fizeste fez fizemos fizeram",
    futureStem: "far",
    participle: "feito",
  },
  dizer: {
    present: "digo dizes diz dizemos dizem",
    preterite: "disse disseste disse dissemos disseram",
    futureStem: "dir",
    participle: "dito",
  },
  trazer: {
    present: "trago trazes traz trazemos trazem",
    preterite: "trouxe trouxeste trouxe trouxemos trouxeram",
    futureStem: "trar",
  },
  poder: { presentOfEu: "posso", preterite: "pude pudeste pôde pudemos puderam" },
  querer: {
    present: "quero queres quer queremos querem",
    preterite: "quis quiseste quis quisemos quiseram",
    subjunctive: "queira queiras queira queiramos queiram",
  },
  saber: {
    present: "sei sabes sabe sabemos sabem",
    preterite: "soube soubeste soube soubemos souberam",
    subjunctive: "saiba saibas saiba saibamos saibam",
  },
  ver: {
    present: "vejo vês vê vemos veem",
    preterite: "vi viste viu vimos viram",
    participle: "visto",
  },
  vir: {
    present: "venho vens vem vimos vêm",
    preterite: "vim vieste veio viemos vieram",
    imperfect: "vinha vinhas vinha vínhamos vinham",
    participle: "vindo",
  },
  pôr: {
    present: "ponho pões põe pomos põem",
    preterite: "pus puseste pôs pusemos puseram",
    imperfect: "punha punhas punha púnhamos punham",
    futureStem: "por",
    participle: "posto",
  },
  por: {
    present: "ponho pões põe pomos põem",
    preterite: "pus puseste pôs pusemos puseram",
    imperfect: "punha punhas punha púnhamos punham",
    participle: "posto",
  },
  ler: { present: "leio lês lê lemos leem" },
  crer: { present: "creio crês crê cremos creem" },
  rir: { present: "rio ris ri rimos riem" },
  cair: { present: "caio cais cai caímos caem" },
  sair: { present: "saio sais sai saímos saem" },
  trair: { present: "traio trais trai traímos traem" },
  struir: { present: "struo stróis strói struímos stroem" },
  pedir: { presentOfEu: "peço" },
  medir: { presentOfEu: "meço" },
  ouvir: { presentOfEu: "ouço" },
  perder: { presentOfEu: "perco" },
  valer: { presentOfEu: "valho" },
  odiar: {
    present: "odeio odeias odeia odiamos odeiam",
    subjunctive: "odeie odeies odeie odiemos odeiem",
  },
  duzir: { present: "duzo duzes duz duzimos duzem" },
  proibir: {
    present: "proíbo proíbes proíbe proibimos proíbem",
    subjunctive: "proíba proíbas proíba proibamos proíbam",
  },
  reunir: {
    present: "reúno reúnes reúne reunimos reúnem",
    subjunctive: "reúna reúnas reúna reunamos reúnam",
  },
  abrir: { participle: "aberto" },
  cobrir: { participle: "coberto" },
  escrever: { participle: "escrito" },
  screver: { participle: "scrito" },
  ganhar: { participle: "ganho" },
  gastar: { participle: "gasto" },
  pagar: { participle: "pago" },
  apagar: { participle: "apagado" },
  chover: { hasOnlyThirdPerson: true },
  nevar: { hasOnlyThirdPerson: true },
};

/**
 * Verbs with one of these prefixes are conjugated like the verb without it: "obter", "sorrir", "descobrir".
 */
const prefixes =
  /^(?:a|abs|ad|con|cons|de|des|dis|in|im|man|ob|pro|re|sor|su|sub|tra|atra|supor|com|ex|pre|pres|in|intro|re|pro|se|im)$/;

export function irregularFormsOf(verb: string): IrregularForms {
  const base = Object.keys(patterns)
    .filter((one) => verb === one || (verb.endsWith(one) && prefixes.test(verb.slice(0, -one.length))))
    .filter((one) => verb === one || !["ser", "ir", "ver", "dar", "por"].includes(one) || verb === `su${one}`)
    .sort((one, other) => other.length - one.length)[0];
  if (!base) return {};
  const before = verb.slice(0, -base.length);
  const { hasOnlyThirdPerson, ...forms } = patterns[base]!;
  const whole = Object.entries(forms).map(([name, text]) => [name, text.replace(/(^| )/g, `$1${before}`)]);
  // After a prefix, "tem" needs an accent: "obtém".
  const written = before
    ? whole.map(([name, text]) => [name, text!.replace(/tens\b/, "téns").replace(/tem\b/, "tém")])
    : whole;
  return { ...Object.fromEntries(written), ...(hasOnlyThirdPerson && { hasOnlyThirdPerson }) };
}
