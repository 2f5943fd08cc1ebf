import type { Translated } from "./records.ts";

/**
 * Every form of many verbs in a small file. Most verbs say the same with their forms ("I was …ing"), and one verb has
 * the same forms whatever it means.
 */
export interface PackedForms {
  /** The forms of each verb, between blanks and bars. */
  forms: string[];
  /** What forms say, a line for each, with numbers in place of the English verb's own forms. */
  sayings: string[];
  /** A verb with one of its meanings: which forms, which sayings, and the forms of the English verb. */
  verbs: [forms: number, saying: number, english: string][];
}

/** `english`: the forms of the English verb that the rows are made with. */
export interface VerbRows {
  rows: readonly Translated[];
  english: readonly string[];
}

export function pack(verbs: readonly VerbRows[]): PackedForms {
  const forms = new Map<string, number>();
  const sayings = new Map<string, number>();
  const placeIn = (list: Map<string, number>, text: string) => {
    if (!list.has(text)) list.set(text, list.size);
    return list.get(text)!;
  };
  const packed = verbs.map(({ rows, english }): PackedForms["verbs"][number] => {
    const longestFirst = [...english].sort((one, other) => other.length - one.length);
    const own = new RegExp(`(?<![\\w'])(?:${longestFirst.join("|")})(?![\\w'])`, "g");
    const saying = rows.map(([, text]) => text.replace(own, (form) => String(english.indexOf(form))));
    return [
      placeIn(forms, rows.map(([form]) => form).join("|")),
      placeIn(sayings, saying.join("|")),
      english.join("|"),
    ];
  });
  return { forms: [...forms.keys()], sayings: [...sayings.keys()], verbs: packed };
}

export const unpack = ({ forms, sayings, verbs }: PackedForms): Translated[] =>
  verbs.flatMap(([form, saying, english]) => {
    const own = english.split("|");
    const texts = sayings[saying]!.replace(/\d/g, (number) => own[Number(number)]!).split("|");
    return forms[form]!.split("|").map((text, place): Translated => [text, texts[place]!]);
  });
