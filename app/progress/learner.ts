import { memoryStore, type TextStore } from "../platform/text-store.ts";
import type { RequestFieldName } from "./learner-record-fields.ts";

/** The logged-in learner. */
export interface Learner {
  readonly userEmail: string;
  /** The prefix of all keys under which the device stores this learner's data. */
  readonly storeKeyPrefix: string;
  /** The learner's part of the device's store. Its keys don't include `storeKeyPrefix`. */
  readonly kept: KeyedTexts;
  /** Sends a field to the account server. Store the value on the device first. */
  updateDatabase(fieldToUpdate: RequestFieldName, infoToUpdate: string): void;
}

export type KeyedTexts = Omit<TextStore, "clear">;

/** Adds a prefix to all keys of a store, so that each learner has a part of it. */
export function storeWithPrefix(prefix: string, store: TextStore, onFull = () => {}): KeyedTexts {
  return {
    get: (key) => store.get(prefix + key),
    set(key, value) {
      const isKept = store.set(prefix + key, value);
      if (!isKept) onFull();
      return isKept;
    },
    remove: (key) => store.remove(prefix + key),
  };
}

/** A learner for tests. `sent` lists the updates, oldest first. */
export function fakeLearner(store: TextStore = memoryStore()) {
  const sent: [field: string, value: string][] = [];
  const storeKeyPrefix = "SPana@example.org";
  return {
    userEmail: "ana@example.org",
    storeKeyPrefix,
    kept: storeWithPrefix(storeKeyPrefix, store),
    sent,
    updateDatabase: (field: string, value: string) => void sent.push([field, value]),
  } satisfies Learner & { sent: [string, string][] };
}
