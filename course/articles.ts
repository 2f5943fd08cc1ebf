import type { BuildConfig } from "../app/config.ts";

/** Of each course language, with the space that parts them from their word. */
export const articles: Record<BuildConfig["lessonLanguage"], string[]> = {
  Spanish: ["El ", "La ", "Los ", "Las ", "Un ", "Unos ", "Una ", "Unas "],
  French: ["Le ", "La ", "L'", "Les ", "Un ", "Une ", "Des ", "Du ", "De la ", "De l'"],
  Italian: ["Il ", "Lo ", "L'", "I ", "Gli ", "Le ", "La ", "Un ", "Uno ", "Una", "Un'"],
  German: ["der ", "das ", "die ", "ein ", "eine ", "Der ", "Das ", "Die ", "Ein ", "Eine "],
  Portuguese: ["O ", "A ", "Os ", "As ", "Um ", "Uma ", "Uns ", "Umas "],
};
