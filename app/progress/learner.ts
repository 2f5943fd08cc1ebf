import { fakeStore, type TextStore } from "../platform/storage/text-store.ts";
import type { RequestFieldName } from "./learner-record-fields.ts";

export interface Learner {
  readonly userEmail: string;
  readonly storeKeyPrefix: string;
  /**
   * The texts that the device stores for this learner. Use keys such as "goalsSTORE": `storeKeyPrefix` is added
   * automatically.
   */
  readonly storedTexts: StoredTexts;
  /**
   * Sends a field to the account server. Store the value on the device first: if the request must be repeated,
   * the value is read from there.
   */
  sendField(name: RequestFieldName, value: string): void;
}

export type StoredTexts = Omit<TextStore, "clear">;

export function prefixedStore(prefix: string, store: TextStore, onFull = () => {}): StoredTexts {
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

export function fakeLearner(store: TextStore = fakeStore()) {
  const sent: [field: string, value: string][] = [];
  const storeKeyPrefix = "SPana@example.org";
  return {
    userEmail: "ana@example.org",
    storeKeyPrefix,
    storedTexts: prefixedStore(storeKeyPrefix, store),
    sent,
    sendField: (field: string, value: string) => void sent.push([field, value]),
  } satisfies Learner & { sent: [string, string][] };
}
