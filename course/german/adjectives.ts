/*
 * Keeps the set of German adjectives that take endings, and builds those endings for a given
 * adjective. The two parts are separate: inflectedFormsOf doesn't consult the set, so "Rosa" would
 * wrongly become "Rosae" unless the caller checks first. Entries are capitalized, and lookups in
 * the set depend on that.
 */
import { untaughtAdjectives } from "./extra-dictionary-words.ts";

/** Adjectives that change before a noun. "Rosa" and "lila" are missing, because they never change. */
export const adjectivesWithEndings = new Set([
  ...untaughtAdjectives,
  ...`Rot Blau Gelb Grün Weiß Schwarz Grau Braun Golden Hellblau Türkis Sauber Schmutzig Schnell Langsam Voll Leer Hart Weich
Schwer Leicht Groß Klein Lang Kurz Laut Leise Starr Biegsam Glänzend Glatt Rau Rund Quadratisch Dick Dünn Breit Eng Gut
Schlecht Plötzlich Vorsichtig Früh Glücklich Traurig Wütend Verängstigt Überrascht Gelangweilt Müde Besorgt Verlegen Stolz
Eifersüchtig Verliebt Freundlich Schüchtern Großzügig Egoistisch Fleißig Faul Intelligent Mutig Ehrlich Witzig Ernst
Neugierig Stur Kreativ Ungeschickt Gesprächig Streng Romantisch Geduldig Ruhig Treu Schlank Stark Jung Alt
Glatzköpfig Rothaarig Blond Kostenlos Besser Riesig Teuer Billig Sicher Gefährlich Neu Uralt Aktuell Hübsch
Hässlich Erste Letzte Nächste Einzige Reich Arm Berühmt Beliebt Wichtig Besondere Frei Beschäftigt Möglich Unmöglich
Verschieden Ähnlich Gleich Einfach Schwierig Heiß Kalt Lauwarm Frisch Süß Wahr Falsch Richtig Direkt Dumm Effektiv Elegant
Elektrisch Enorm Exakt Extrem Fair Hoch Ideal Illegal Interessant International Klar Legal Logisch Lokal Modern Nervös
Normal Offen Offiziell Perfekt Populär Privat Typisch Warm`.split(/\s+/),
]);

/** Returns the forms before a noun: "Rote / roter / rotes / roten / rotem". */
export function inflectedFormsOf(adjective: string): string {
  // Three stems change before the endings are added: "Teuer" loses an "e" and gives "Teure /
  // teurer", "Hoch" gives "Hohe / hoher", and "Erste" drops its final "e" so that it isn't
  // doubled. Other words in "ch", such as "Weich", stay whole.
  const stem = adjective.replace(/euer$/, "eur").replace(/ch$/, (end) => (adjective === "Hoch" ? "h" : end));
  const withE = stem.replace(/e$/, "");
  return ["e", "er", "es", "en", "em"]
    .map((ending, place) => (place ? withE.toLowerCase() : withE) + ending)
    .join(" / ");
}
