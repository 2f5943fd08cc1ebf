import { otherGenderOfPerson, pluralOfWord } from "../noun-forms.ts";

const notVerbs =
  "anteayer|ayer|cualquier|escolar|familiar|hogar|irregular|mar|militar|mujer|nuclear|particular|popular|primer|regular|similar";
export const infinitivePattern = new RegExp(`^(?!(?:${notVerbs})(?: |$))\\S*[aeií]r(?:se)?(?: |$)`);

const estarAdjectives = new Set(
  `abierto asustado borracho caliente cansado casado cerrado contento delicioso despierto disponible dormido embarazada
  enfermo enojado feliz frío limpio listo lleno mojado muerto nervioso ocupado perdido preocupado sucio
  triste vacío`.split(/\s+/),
);
/** Adjectives that stand before their noun: "el próximo tren", "una buena idea". */
const earlyAdjectives =
  /^(?:(?:buen|cuart|mal|mism|primer|próxim|quint|segund|tercer|últim)[oa]?s?|mejor(?:es)?)$/;
export const standsBeforeNoun = (word: string) => earlyAdjectives.test(word);
const serAdjectives = new Set(
  `alto amable amarillo americano antiguo azul bajo barato blanco bonito bueno caro corto difícil duro español fácil
  famoso favorito feo francés fuerte grande gris hermoso importante inglés inteligente interesante italiano joven
  largo lento malo mayor menor mexicano moderno negro nuevo peligroso pequeño pesado pobre rápido rico rojo ruidoso simpático
  tímido tranquilo útil vegetariano verde viejo`.split(/\s+/),
);
/** Adjectives that follow a noun. After "to be" they may need "ser" or "estar": "la sopa está salada". */
const otherAdjectives = new Set(
  `aburrido amargo ancho argentino brasileño chino claro colombiano cuadrado cubano curioso delgado diferente
  divertido dulce estrecho exacto extranjero extraño falso fresco gordo gracioso gratis increíble japonés libre ligero lluvioso local
  loco marrón medio mojado morado nacional necesario normal nublado oscuro perfecto peruano picante posible principal privado profundo
  público redondo romántico rosado roto rubio ruso salado salvaje seco sincero soleado típico`.split(/\s+/),
);
export const isSerOrEstarAdjective = (word: string) => estarAdjectives.has(word) || serAdjectives.has(word);
export const isAdjective = (word: string) =>
  isSerOrEstarAdjective(word) || otherAdjectives.has(word) || standsBeforeNoun(word);
export const takesEstar = (quality: string) => estarAdjectives.has(quality.replace("más ", ""));

export const isBodyPart = (noun: string) =>
  /\b(?:boca|brazo|cabeza|cara|codo|cuello|dedo|diente|espalda|estómago|garganta|hombro|mano|muela|nariz|oído|ojo|oreja|pecho|pelo|pie|pierna|rodilla|tobillo)s?$/.test(
    noun,
  );

export const isSchoolSubject = (noun: string) =>
  /^(?:el|la|las) (?:arte|biología|ciencias?|educación física|física|geografía|historia|matemáticas|música|química)$/.test(
    noun,
  );

/** Nouns without an article in English: "tengo dinero" is "I have money", but "tengo lápiz" is "I have a pencil". */
export const isUncountable = (noun: string) =>
  /^(?:agua|arroz|azúcar|ayuda|café|carne|cerveza|chocolate|comida|dinero|fruta|fútbol|gente|hielo|invierno|jugo|leche|mantequilla|miel|música|pan|pescado|pizza|pollo|queso|ropa|sal|sopa|té|tiempo|trabajo|verano|vino)$/.test(
    noun,
  );

export const isLanguage = (word: string) =>
  /^(?:alemán|árabe|chino|español|francés|inglés|italiano|japonés|portugués|ruso)$/.test(word);

/** Whether the subject of a verb is a thing, although English has a person there: "I care" is "me importa". */
export const isSaidOfThings = (infinitive: string) =>
  /^(?:costar|doler|encantar|faltar|gustar|importar|ocurrir|pasar|picar|sobrar)$/.test(infinitive);

/** Whether a noun is a person, but not a job. Only jobs lose their article: "es un amigo", but "es maestro". */
export const isPersonButNoJob = (noun: string) => personButNoJob.test(noun);
const personButNoJob =
  /^(?:el|la|los|las) (?:mejor(?:es)? )?(?:abuel|amig|bebé|chic|espos|famili|gente|herman|hij|hombre|madre|mamá|marido|muchach|mujer|niñ|novi|padre|papá|persona|policía|señor|tí[ao]s?$)/;
export function isPerson(noun: string): boolean {
  // "Los primos" and "los doctores" are people, like "el primo" and "el doctor".
  const one = noun.replace(/^los /, "el ").replace(/^las /, "la ");
  const singulars = one === noun ? [noun] : [one.replace(/s$/, ""), one.replace(/es$/, "")];
  return personButNoJob.test(noun) || singulars.some((person) => otherGenderOfPerson(person).length > 0);
}
/** Whether a noun is a pet. As objects pets take "a", like people: "veo al perro". */
export const isPet = (noun: string) => /^(?:el|la|los|las) (?:gat|perr)[ao]s?\b/.test(noun);
export const isUnitOfTime = (noun: string) =>
  /^(?:el|la|los|las) (?:año|día|hora|mañana|mes|minuto|momento|noche|semana|tarde|vez|veces)(?:e?s)?\b/.test(
    noun,
  );

/** Whether a noun is an event. Events take "ser" with a place: "la fiesta es en mi casa". */
export const isEvent = (noun: string) =>
  /^(?:el|la|los|las) (?:boda|cena|cita|clase|concierto|entierro|examen|fiesta|partido|película|reunión)/.test(
    noun,
  );

export function agreeingForm(word: string, isFeminine: boolean, isPlural: boolean): string {
  if (/^est?e$/.test(word))
    return word.replace(/e$/, isFeminine ? "a" : isPlural ? "o" : "e") + (isPlural ? "s" : "");
  const feminine = word
    .replace(/o$/, "a")
    .replace(/(?<=español)$/, "a")
    .replace(/és$/, "esa");
  const one = isFeminine ? feminine : word;
  return isPlural ? pluralOfWord(one) : one;
}
