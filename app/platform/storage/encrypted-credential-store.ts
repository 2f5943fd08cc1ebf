// Stores passwords encrypted, for the session or for good. Those for the session are in `sessionStorage`, so that
// learners can log in even if the device's storage is full.

import { deleteStartedLessons } from "../offline/service-worker-client.ts";
import { deviceFullText, siteDataBlockedText, stopWithErrorPage } from "../startup-error.ts";
import type { CredentialStore } from "./credential-store.ts";
import { type EncryptedStore, openEncryptedStore } from "./encrypted-store.ts";
import { matchesHash, saltedHash } from "./stored-password-hash.ts";
import type { TextStore } from "./text-store.ts";

const sessionStorageKey = "credentials";
/**
 * Each log-out stores a new id under this key. Other windows then ignore passwords in their `sessionStorage` that were
 * saved with an older id.
 */
const loginTermKey = "credentialTerm";
const devicePrefix = "device/";

export function createEncryptedCredentialStore(session: TextStore, store: TextStore): CredentialStore {
  const values = { session: new Map<string, string>(), device: new Map<string, string>() };
  let opening: Promise<EncryptedStore> | undefined;
  let changes: Promise<unknown> = Promise.resolve();
  let hadRoom = true;

  const change = (work: (encryptedStore: EncryptedStore) => Promise<void>) => {
    const attempt = async () => work(await open());
    changes = changes
      .then(() => retryWithRoom(attempt))
      .catch(() => {
        hadRoom = false;
      });
  };
  const storeSession = () =>
    change(async (encryptedStore) => {
      const stored: SealedSession = { term: store.get(loginTermKey), values: [...values.session] };
      if (stored.values.length === 0) session.remove(sessionStorageKey);
      else session.set(sessionStorageKey, await encryptedStore.seal(JSON.stringify(stored)));
    });

  const open = () => {
    opening ??= loadValues().catch((reason: unknown) =>
      stopWithErrorPage(isFull(reason) ? deviceFullText : siteDataBlockedText),
    );
    return opening;
  };
  const loadValues = async () => {
    const encryptedStore = await retryWithRoom(openEncryptedStore);
    for (const [name, value] of await encryptedStore.all()) {
      if (name.startsWith(devicePrefix)) values.device.set(name.slice(devicePrefix.length), value);
    }
    const sealed = session.get(sessionStorageKey);
    const text = sealed && (await encryptedStore.open(sealed).catch(() => null));
    const stored: SealedSession | null = text ? JSON.parse(text) : null;
    if (stored?.term === store.get(loginTermKey))
      for (const [name, value] of stored.values) values.session.set(name, value);
    return encryptedStore;
  };

  return {
    load: async () => void (await open()),
    get: (scope, name) => values[scope].get(name) ?? null,
    set(scope, name, value) {
      values[scope].set(name, value);
      if (scope === "session") storeSession();
      else change((encryptedStore) => encryptedStore.put(devicePrefix + name, value));
    },
    setHash(name, secret) {
      change(async (encryptedStore) => {
        const hash = await saltedHash(secret);
        values.device.set(name, hash);
        await encryptedStore.put(devicePrefix + name, hash);
      });
    },
    async matchesStoredHash(name, secret) {
      await changes;
      const hash = values.device.get(name);
      return hash !== undefined && matchesHash(secret, hash);
    },
    remove(scope, name) {
      values[scope].delete(name);
      if (scope === "session") storeSession();
      else change((encryptedStore) => encryptedStore.remove(devicePrefix + name));
    },
    clear(scope) {
      for (const name of [...values[scope].keys()]) this.remove(scope, name);
    },
    clearOtherSessions() {
      if (!store.set(loginTermKey, crypto.randomUUID())) store.remove(loginTermKey);
      storeSession();
    },
    async settled() {
      await changes;
      return hadRoom;
    },
  };
}

interface SealedSession {
  term: string | null;
  values: [name: string, value: string][];
}

const isFull = (reason: unknown) => reason instanceof DOMException && reason.name === "QuotaExceededError";

/** If the device is full, deletes the lessons that the service worker has downloaded, and tries again. */
function retryWithRoom<Result>(work: () => Promise<Result>): Promise<Result> {
  return work().catch(async (reason: unknown) => {
    if (!isFull(reason)) throw reason;
    await deleteStartedLessons();
    return work();
  });
}
