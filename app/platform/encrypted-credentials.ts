import type { CredentialStore } from "./credential-store.ts";
import { type EncryptedStore, openEncryptedStore } from "./encrypted-store.ts";
import { deleteLessonMedia } from "./offline-files.ts";
import { matchesHash, saltedHash } from "./salted-hash.ts";
import { noRoom, noSiteData, stopWithMessage } from "./startup-error.ts";
import type { TextStore } from "./text-store.ts";

// The vault keeps what belongs to the device. It only seals what belongs to the session: that stands in the session
// store, which takes no room on the device and goes with its window, so that a full device keeps nobody out.

const sealedSession = "credentials";
/** A log-out begins another term: what any window still holds of an earlier one counts no more. */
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
      .then(() => inRoom(attempt))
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

  /** With its first use, everything that it knows is at hand. */
  const open = () => {
    opened ??= readVault().catch((reason: unknown) => stopWithMessage(isFull(reason) ? noRoom : noSiteData));
    return opened;
  };
  const readVault = async () => {
    const vault = await inRoom(openEncryptedStore);
    for (const [name, value] of await vault.all()) {
      if (name.startsWith(ofDevice)) values.device.set(name.slice(ofDevice.length), value);
      // Sessions once stood here, too.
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

/** On a full device, opened lessons give back the room that they take. */
function inRoom<Result>(work: () => Promise<Result>): Promise<Result> {
  return work().catch(async (reason: unknown) => {
    if (!isFull(reason)) throw reason;
    await deleteLessonMedia();
    return work();
  });
}
