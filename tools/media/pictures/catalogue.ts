// All names that authors can use in picture lines.

import { similarWords } from "./name-lookup.ts";
import { PEOPLE } from "./people/cast.ts";
import { POSES } from "./people/poses.ts";
import { PICTURE_PRESETS } from "./picture-presets.ts";
import { PLACES } from "./places/places.ts";
import { SCENE_MODIFIERS } from "./scene-modifiers.ts";
import { SIGNS_WITH_VALUES } from "./signs-with-values.ts";
import { iconNames } from "./things/drawings.ts";
import { OWN_DRAWINGS } from "./things/own-drawings.ts";
import { THING_SYNONYMS } from "./things/thing-synonyms.ts";

export interface CatalogueEntry {
  kind: "preset" | "place" | "person" | "action" | "thing" | "sign" | "modifier";
  name: string;
  /**
   * Separated by blanks. For the people of the stories, a description comes first, so that a search finds "journalist".
   */
  synonyms: string;
  /**
   * A complete picture line that shows the name in use, so actions and modifiers get a person as
   * well.
   */
  exampleLine: string;
}

/**
 * Builds the list anew at each call, so a caller that needs it repeatedly should keep the result.
 */
export function catalogue(): CatalogueEntry[] {
  const synonymsOfDrawing = new Map<string, string[]>();
  // Turns the table around: it leads from a synonym to its drawing, but an entry needs all
  // synonyms of one drawing.
  for (const [synonym, drawing] of Object.entries(THING_SYNONYMS))
    synonymsOfDrawing.set(drawing, [...(synonymsOfDrawing.get(drawing) ?? []), synonym]);
  // Serves the tables whose entries have at most a synonyms field to copy. People, presets and
  // things are mapped separately below, because their synonyms come from elsewhere or are empty.
  const entries = <T extends { synonyms?: string }>(
    kind: CatalogueEntry["kind"],
    table: Record<string, T>,
    line: (name: string, entry: T) => string,
  ): CatalogueEntry[] =>
    Object.entries(table).map(([name, entry]) => ({
      kind,
      name,
      synonyms: entry.synonyms ?? "",
      exampleLine: line(name, entry),
    }));
  // Searches keep this order of kinds. Things come last, sorted, and the set lists a name once
  // even if it is both an own drawing and an icon.
  return [
    ...entries("place", PLACES, (name) => `| ${name}`),
    ...Object.entries(PEOPLE).map(
      ([name, { synonyms = "", note }]): CatalogueEntry => ({
        kind: "person",
        name,
        synonyms: [note, synonyms].filter(Boolean).join(" "),
        exampleLine: name,
      }),
    ),
    ...entries("action", POSES, (name, pose) => (pose.touches ? `woman:${name} man` : `woman:${name}`)),
    ...Object.entries(PICTURE_PRESETS).map(
      ([name, line]): CatalogueEntry => ({ kind: "preset", name, synonyms: "", exampleLine: line }),
    ),
    ...entries("sign", SIGNS_WITH_VALUES, (_, sign) => sign.example),
    ...entries("modifier", SCENE_MODIFIERS, (name) => `woman:walk | street ${name}`),
    ...[...new Set([...Object.keys(OWN_DRAWINGS), ...iconNames()])].sort().map(
      (name): CatalogueEntry => ({
        kind: "thing",
        name,
        synonyms: synonymsOfDrawing.get(name)?.join(" ") ?? "",
        exampleLine: name,
      }),
    ),
  ];
}

/**
 * Returns the entries that contain the word: "owl" first, then "bowl". If there are none, returns those with a similar
 * name.
 */
export function searchCatalogue(word: string): CatalogueEntry[] {
  const all = catalogue();
  const wanted = word.toLowerCase();
  // The blanks at both ends let the whole word check find the first and last word too: " bowl "
  // contains "owl" but not " owl ".
  const textOf = ({ name, synonyms }: CatalogueEntry) => ` ${name} ${synonyms} `.toLowerCase();
  const matches = all.filter((entry) => textOf(entry).includes(wanted));
  const isWholeWord = (entry: CatalogueEntry) => textOf(entry).includes(` ${wanted} `);
  // An empty word is part of each text, so it returns the entire catalogue.
  if (matches.length)
    return [...matches.filter(isWholeWord), ...matches.filter((entry) => !isWholeWord(entry))];
  // Synonyms are split into single words here and compared the same way below, so a similar
  // synonym leads back to its entry.
  const similar = new Set(
    similarWords(
      wanted,
      all.flatMap(({ name, synonyms }) => [name, ...synonyms.split(" ")]),
    ),
  );
  // Keeps the order of the catalogue, not the degree of similarity.
  return all.filter(
    ({ name, synonyms }) => similar.has(name) || synonyms.split(" ").some((other) => similar.has(other)),
  );
}
