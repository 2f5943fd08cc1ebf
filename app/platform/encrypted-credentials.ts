import type { CredentialStore } from "./credential-store.ts";
import { type EncryptedStore, openEncryptedStore } from "./encrypted-store.ts";
import { deleteLessonMedia } from "./offline-files.ts";
import { matchesHash, saltedHash } from "./salted-hash.ts";
import { noRoom, noSiteData, stopWithMessage } from "./startup-error.ts";
import type { TextStore } from "./text-store.ts";

// Device values are kept in the encrypted store. Session values are only encrypted with its key, and kept in
// the session store: that takes no room on the device, so that learners can log in even when it is full.

const sealedSession = "credentials";
/**
 * Key of an id that changes with every log-out. Session values with an older id are ignored, whichever window
 * still has them.
 */
const currentTerm = "credentialTerm";
const ofDevice = "device/";

export function protectedCredentials(session: TextStore, store: TextStore): CredentialStore {
  const values = { session: new Map<string, string>(), device: new Map<string, string>() };
  let opened: Promise<EncryptedStore> | undefined;
  let changes: Promise<unknown> = Promise.resolve();
  let hadRoom = true;

  const change = (work: (vault: EncryptedStore) => Promise<void>) => {
    const attempt = async () => work(await open());
    changes = changes
      .then(() => retryWithRoom(attempt))
      .catch(() => {
        hadRoom = false;
      });
  };
  const keepSession = () =>
    change(async (vault) => {
      const kept: SealedSession = { term: store.get(currentTerm), values: [...values.session] };
      if (kept.values.length === 0) session.remove(sealedSession);
      else session.set(sealedSession, await vault.seal(JSON.stringify(kept)));
    });

  /** Opens the encrypted store on first use, and reads all its values into memory. */
  const open = () => {
    opened ??= readVault().catch((reason: unknown) => stopWithMessage(isFull(reason) ? noRoom : noSiteData));
    return opened;
  };
  const readVault = async () => {
    const vault = await retryWithRoom(openEncryptedStore);
    for (const [name, value] of await vault.all()) {
      if (name.startsWith(ofDevice)) values.device.set(name.slice(ofDevice.length), value);
      // Earlier versions stored session values here, too.
      else change((vault) => vault.remove(name));
    }
    const sealed = session.get(sealedSession);
    const text = sealed && (await vault.open(sealed).catch(() => null));
    const kept: SealedSession | null = text ? JSON.parse(text) : null;
    if (kept?.term === store.get(currentTerm))
      for (const [name, value] of kept.values) values.session.set(name, value);
    return vault;
  };

  return {
    load: async () => void (await open()),
    get: (scope, name) => values[scope].get(name) ?? null,
    set(scope, name, value) {
      values[scope].set(name, value);
      if (scope === "session") keepSession();
      else change((vault) => vault.put(ofDevice + name, value));
    },
    setHash(name, secret) {
      change(async (vault) => {
        const test = await saltedHash(secret);
        values.device.set(name, test);
        await vault.put(ofDevice + name, test);
      });
    },
    async matchesStoredHash(name, secret) {
      await changes;
      const test = values.device.get(name);
      return test !== undefined && matchesHash(secret, test);
    },
    remove(scope, name) {
      values[scope].delete(name);
      if (scope === "session") keepSession();
      else change((vault) => vault.remove(ofDevice + name));
    },
    clear(scope) {
      for (const name of [...values[scope].keys()]) this.remove(scope, name);
    },
    clearOtherSessions() {
      if (!store.set(currentTerm, crypto.randomUUID())) store.remove(currentTerm);
      keepSession();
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

/** If the device is full, deletes the cached media of opened lessons and tries again. */
function retryWithRoom<Result>(work: () => Promise<Result>): Promise<Result> {
  return work().catch(async (reason: unknown) => {
    if (!isFull(reason)) throw reason;
    await deleteLessonMedia();
    return work();
  });
}
