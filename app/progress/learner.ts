import { memoryStore, type TextStore } from "../platform/text-store.ts";
import type { SentName } from "./record-fields.ts";

/** The logged-in learner, as every screen but the login sees them. */
export interface Learner {
  readonly userEmail: string;
  /** Begins the key of everything that the device keeps for this learner. */
  readonly storeInfo: string;
  /** The learner's own part of the device store: keys stand here without `storeInfo`. */
  readonly kept: KeyedTexts;
  /** Sends one progress field to the account server. The value must already be kept on the device. */
  updateDatabase(fieldToUpdate: SentName, infoToUpdate: string): void;
}

export type KeyedTexts = Omit<TextStore, "clear">;

/** The part of a store whose keys begin with a prefix. It can't be cleared as a whole. */
export function storeUnder(prefix: string, store: TextStore, onFull = () => {}): KeyedTexts {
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

/** For tests: keeps what was sent, oldest first. */
export function fakeLearner(store: TextStore = memoryStore()) {
  const sent: [field: string, value: string][] = [];
  const storeInfo = "SPana@example.org";
  return {
    userEmail: "ana@example.org",
    storeInfo,
    kept: storeUnder(storeInfo, store),
    sent,
    updateDatabase: (field: string, value: string) => void sent.push([field, value]),
  } satisfies Learner & { sent: [string, string][] };
}
