import { sharedField } from "../progress/account-fields.ts";
import { changeKept, entriesOf, readKept, type StoredList } from "../progress/list.ts";
import type { KeyedTexts } from "./learner.ts";

// Names the server fields whose newest value no reply has confirmed. A stamp tells which value that is, so that a
// reply to an older one, or to another window's, doesn't count for it.

type Stamps = Readonly<Record<string, string>>;

const unsentFields: StoredList<Stamps> = {
  key: "unsentSTORE",
  parse: (text) => Object.fromEntries(entriesOf(text).map((entry) => entry.split("|"))),
  format: (stamps) =>
    Object.entries(stamps)
      .map(([field, stamp]) => `${field}|${stamp}`)
      .join(":") || null,
};

export function noteUnsent(kept: KeyedTexts, field: string, stamp: string): void {
  // Others aren't progress: a login counts itself, and rights are the administrator's.
  const shared = sharedField(field);
  if (shared) changeKept({ kept }, unsentFields, (stamps) => ({ ...stamps, [shared.name]: stamp }));
}

export function confirmSent(kept: KeyedTexts, field: string, stamp: string): void {
  const name = sharedField(field)?.name ?? field;
  changeKept({ kept }, unsentFields, (stamps) => {
    const { [name]: listed, ...others } = stamps;
    return listed === stamp ? others : stamps;
  });
}

export function unsentNames(kept: KeyedTexts): string[] {
  return Object.keys(readKept({ kept }, unsentFields));
}
