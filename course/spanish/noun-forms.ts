import { removeAccents } from "../accent-removal.ts";

const irregular: Record<string, string> = {
  álbum: "álbumes",
  carácter: "caracteres",
  crimen: "crímenes",
  desorden: "desórdenes",
  examen: "exámenes",
  imagen: "imágenes",
  joven: "jóvenes",
  orden: "órdenes",
  origen: "orígenes",
  país: "países",
  polen: "pólenes",
  resumen: "resúmenes",
  volumen: "volúmenes",
  // Not nouns, but words before a noun: "los primeros pisos", "los recién nacidos".
  primer: "primeros",
  recién: "recién",

  caries: "caries",
  más: "más",
  paraguas: "paraguas",
  trabalenguas: "trabalenguas",
  varios: "varios",
  clóset: "clósets",
  ferry: "ferris",
  hacker: "hackers",
  hámster: "hámsters",
  muffin: "muffins",
  récord: "récords",
  router: "routers",
  tour: "tours",
  whisky: "whiskies",
};

export function pluralOfWord(word: string): string {
  if (Object.hasOwn(irregular, word)) return irregular[word]!;
  if (/[aeiouáéíóúbcfgkmptvw]$/.test(word)) return `${word}s`;
  // Words in -s or -x with an unstressed last syllable don't change: "lunes".
  const isUnstressed = /[áéíóú].*[aeiou]s$|[aeiou][^aeiou]+[aeiou]s$/.test(word);
  if (/[sx]$/.test(word) && isUnstressed) return word;
  const stem = word.replace(/[áéíóú](?=[ns]$)/, removeAccents);
  return `${stem.replace(/z$/, "c")}es`;
}

const articles: Record<string, string> = { el: "los", la: "las" };
export const feminineWithElPattern =
  /^el (?:acta|agua|águila|ala|alga|alma|ama|ancla|área|aria|arma|arpa|asma|asta|aula|ave|hacha|hada|hambre)(?!\p{L})/iu;

/** Nouns that don't change after another noun: "las fechas límite". */
const unchangedAfterNoun = new Set("cama fuente límite pico restaurante sorpresa tapiz web".split(" "));

export function pluralOfNounPhrase(text: string): string {
  const [, phrase = "", after = ""] = /^(.+?)((?: (?:al?|con|de|del|en|para|por|que|sin|sobre|y) .+)?)$/.exec(
    text,
  )!;
  const words = phrase
    .replace(feminineWithElPattern, (noun) => noun.replace(/^el/, "la").replace(/^El/, "La"))
    .split(" ")
    .map((word, index) => {
      if (index > 1 && unchangedAfterNoun.has(word)) return word;
      // Abbreviations don't change: "Las memorias USB".
      if (/^\p{Lu}{2,}$/u.test(word)) return word;
      const small = word.toLowerCase();
      const plural = articles[small] ?? pluralOfWord(small);
      return word === small ? plural : plural[0]!.toUpperCase() + plural.slice(1);
    });
  // The verb after "que" also changes: "las narices que moquean".
  return words.join(" ") + after.replace(/^ que \S+[ae]$/, "$&n");
}

const masculinePeople = `
abogado alumno amigo anciano arquitecto autor bibliotecario bombero cajero campesino carnicero carpintero cartero científico
cocinero compañero conductor cuñado director doctor empleado enfermero esclavo escritor escultor fotógrafo instructor invitado
inventor jardinero jugador ladrón lector maestro mago mecánico médico mesero músico obrero odontólogo panadero pasajero
pastelero peluquero pescador pintor plomero preso primo prisionero profesor reportero sobrino trabajador tutor vampiro
vendedor vecino veterinario villano`;

const irregularWomen = { cliente: "clienta", jefe: "jefa", juez: "jueza", presidente: "presidenta" };

const sameForBothGenders = new Set(
  `adolescente agente albañil asistente auxiliar chef chofer cliente colega dentista electricista estilista estudiante joven juez
militar músico oficial paciente periodista piloto policía presidente profe sobrecargo soldado taxista testigo`.split(
    /\s/,
  ),
);

const feminineOf = new Map([
  ...masculinePeople
    .trim()
    .split(/\s+/)
    .map((man): [string, string] => [
      man,
      man.replace(/o$/, "a").replace(/or$/, "ora").replace(/ón$/, "ona"),
    ]),
  ...Object.entries(irregularWomen),
]);
const masculineOf = new Map([...feminineOf].map(([man, woman]) => [woman, man]));

/** These feminine forms usually don't mean a woman: "la música" is music, not a musician. */
const notPeople = /^la (?:cartera|música|policía)$/i;

export function feminineOfPerson(text: string): string | null {
  const [, article, man = "", after = ""] = /^([Ee]l) (\S+)( de .+)?$/.exec(text) ?? [];
  const woman = article && feminineOf.get(man);
  const phrase = `${article === "El" ? "La" : "la"} ${woman}${after}`;
  return woman && !notPeople.test(phrase) ? phrase : null;
}

/**
 * Returns the words for the same person in the other gender: "la clienta" and "la cliente" for "El cliente". Returns
 * none for things.
 */
export function otherGenderOfPerson(text: string): string[] {
  const person = text.toLowerCase();
  const [, article = "", noun = "", after = ""] = /^(el|la) (\S+)( de .+)?$/.exec(person) ?? [];
  if (notPeople.test(person)) return [];
  const [other, names] = article === "el" ? ["la", feminineOf] : ["el", masculineOf];
  return [names.get(noun), sameForBothGenders.has(noun) ? noun : undefined]
    .filter((name) => name !== undefined)
    .map((name) => `${other} ${name}${after}`);
}

/**
 * Possible base forms of a word: "cansado" for "cansadas", "luz" for "luces", "inglés" for "inglesa", "perro" for
 * "perrito". "Me llamas" has none: it is a verb.
 */
export const possibleBaseForms = (word: string): string[] =>
  [
    word.replace(/(?:as?|os)$/, "o"),
    word.replace(/s$/, ""),
    word.replace(/es$/, ""),
    word.replace(/ces$/, "z"),
    word.replace(/es(?:es|as?)$/, "és"),
    word.replace(/ones$/, "ón"),
    word.replace(/it([oa])s?$/, "$1"),
    // The short forms of "dar", "decir" and "ir" before pronouns: "da" for "dáselo".
    word.replace(/^(d[aáií]|ir)(?:(?:me|te|se|nos)(?:l[ao]s?)?|les?|l[ao]s?)$/, "$1"),
  ].filter(
    (form) =>
      form !== word &&
      // Leaves out other short forms, such as "lo" for "los".
      /^(?:d[aáií]|ir|.{3,})$/.test(form) &&
      !/^(?:me|nos|se|te) /.test(word),
  );
