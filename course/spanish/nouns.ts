// Plurals and feminines of nouns and adjectives.

const vowels: Record<string, string> = { á: "a", é: "e", í: "i", ó: "o", ú: "u" };

const irregular: Record<string, string> = {
  // The stress moves, or has to be written.
  carácter: "caracteres",
  crimen: "crímenes",
  examen: "exámenes",
  imagen: "imágenes",
  joven: "jóvenes",
  orden: "órdenes",
  país: "países",
  polen: "pólenes",
  volumen: "volúmenes",
  // The noun decides: "los primeros pisos", "los recién nacidos".
  primer: "primeros",
  recién: "recién",
  // Several of them are called the same.
  caries: "caries",
  más: "más",
  paraguas: "paraguas",
  trabalenguas: "trabalenguas",
  varios: "varios",
  // Words of other languages keep their shape.
  clóset: "clósets",
  ferry: "ferris",
  hacker: "hackers",
  hámster: "hámsters",
  récord: "récords",
  router: "routers",
  tour: "tours",
  whisky: "whiskies",
};

/** "luz": "luces", "avión": "aviones", "lunes": "lunes". */
export function pluralOf(word: string): string {
  if (Object.hasOwn(irregular, word)) return irregular[word]!;
  if (/[aeiouáéíóúbcfgkmptvw]$/.test(word)) return `${word}s`;
  // The last syllable is not the stressed one.
  const isUnstressed = /[áéíóú].*[aeiou]s$|[aeiou][^aeiou]+[aeiou]s$/.test(word);
  if (/[sx]$/.test(word) && isUnstressed) return word;
  const stem = word.replace(/[áéíóú](?=[ns]$)/, (vowel) => vowels[vowel]!);
  return `${stem.replace(/z$/, "c")}es`;
}

const articles: Record<string, string> = { el: "los", la: "las" };
/** They say "el", but are feminine: "el agua", "las aguas". */
export const feminineWithEl =
  /^el (?:acta|agua|águila|ala|alga|alma|ama|ancla|área|arma|arpa|asma|aula|ave|hacha|hada|hambre)(?!\p{L})/iu;

export const isFeminineWithEl = (noun: string) => feminineWithEl.test(noun);

/** "El oso polar" gives "Los osos polares", "La estación de tren" gives "Las estaciones de tren". */
export function inPlural(text: string): string {
  const [, phrase = "", after = ""] = /^(.+?)((?: (?:al?|con|de|del|en|para|por|que|sin|sobre|y) .+)?)$/.exec(
    text,
  )!;
  const words = phrase
    .replace(feminineWithEl, (noun) => noun.replace(/^el/, "la").replace(/^El/, "La"))
    .split(" ")
    .map((word) => {
      // "Las memorias USB"
      if (/^\p{Lu}{2,}$/u.test(word)) return word;
      const small = word.toLowerCase();
      const plural = articles[small] ?? pluralOf(small);
      return word === small ? plural : plural[0]!.toUpperCase() + plural.slice(1);
    });
  return words.join(" ") + after;
}

/** Men whose names make those of women. */
const masculinePeople = `
abogado alumno amigo anciano arquitecto autor bibliotecario bombero cajero campesino carnicero carpintero cartero científico
cocinero compañero cuñado director doctor empleado enfermero escritor escultor fotógrafo instructor invitado inventor
jardinero jugador ladrón lector maestro mago mecánico médico mesero músico obrero odontólogo panadero pasajero pastelero
peluquero pescador pintor plomero preso primo prisionero profesor reportero sobrino trabajador vampiro vendedor vecino
veterinario`;

const irregularWomen = { cliente: "clienta", jefe: "jefa", juez: "jueza", presidente: "presidenta" };

/** People who are called the same, men or women. */
const sameForBothGenders = new Set(
  `adolescente agente albañil asistente auxiliar chef cliente colega dentista electricista estilista estudiante joven juez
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

/** "El maestro" gives "La maestra", "El compañero de clase" gives "La compañera de clase". */
export function inFeminine(text: string): string | null {
  const [, article, man = "", after = ""] = /^([Ee]l) (\S+)( de .+)?$/.exec(text) ?? [];
  const woman = article && feminineOf.get(man);
  return woman ? `${article === "El" ? "La" : "la"} ${woman}${after}` : null;
}

/** They are no woman first of all, but a wallet, music and the police. */
const notPeople = /^la (?:cartera|música|policía)$/;

/** The same person, were it a woman or a man: "la clienta" and "la cliente" for "El cliente". Nothing for things. */
export function ofOtherGender(text: string): string[] {
  const person = text.toLowerCase();
  const [, article = "", noun = "", after = ""] = /^(el|la) (\S+)( de .+)?$/.exec(person) ?? [];
  if (notPeople.test(person)) return [];
  const [other, names] = article === "el" ? ["la", feminineOf] : ["el", masculineOf];
  return [names.get(noun), sameForBothGenders.has(noun) ? noun : undefined]
    .filter((name) => name !== undefined)
    .map((name) => `${other} ${name}${after}`);
}

/** "Cansadas" may be of "cansado", "luces" of "luz" and "perrito" of "perro". */
export const possibleBaseForms = (word: string): string[] =>
  [
    word.replace(/(?:as?|os)$/, "o"),
    word.replace(/s$/, ""),
    word.replace(/es$/, ""),
    word.replace(/ces$/, "z"),
    word.replace(/it([oa])s?$/, "$1"),
  ].filter((form) => form !== word);
