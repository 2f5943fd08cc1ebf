import type { CredentialStore } from "./credentials.ts";
import { makeRoom } from "./files-on-board.ts";
import { noRoom, noSiteData, stopWith } from "./obstacle.ts";
import { fitsHash, saltedHash } from "./salted-hash.ts";
import type { TextStore } from "./stores.ts";
import { openVault, type Vault } from "./vault.ts";

// The vault keeps what belongs to the device. It only seals what belongs to the session: that stands in the session
// store, which takes no room on the device and goes with its window, so that a full device keeps nobody out.

const sealedSession = "credentials";
/** A log-out begins another term: what any window still holds of an earlier one counts no more. */
const currentTerm = "credentialTerm";
const ofDevice = "device/";

export function protectedCredentials(session: TextStore, store: TextStore): CredentialStore {
  const values = { session: new Map<string, string>(), device: new Map<string, string>() };
  let vault: Vault | null = null;
  let hasRoom = true;
  let changes: Promise<unknown> = Promise.resolve();

  const change = (work: (vault: Vault) => Promise<void>) => {
    changes = changes.then(async () => {
      const open = vault;
      if (open)
        await inRoom(() => work(open)).catch(() => {
          hasRoom = false;
        });
    });
  };
  const keepSession = () =>
    change(async (open) => {
      const kept: SealedSession = { term: store.get(currentTerm), values: [...values.session] };
      if (kept.values.length === 0) session.remove(sealedSession);
      else session.set(sealedSession, await open.seal(JSON.stringify(kept)));
    });
  const openSession = async (open: Vault) => {
    const sealed = session.get(sealedSession);
    const text = sealed && (await open.open(sealed).catch(() => null));
    const kept: SealedSession | null = text ? JSON.parse(text) : null;
    return kept?.term === store.get(currentTerm) ? kept.values : [];
  };

  return {
    async load() {
      vault = await inRoom(openVault).catch((reason: unknown) =>
        stopWith(isFull(reason) ? noRoom : noSiteData),
      );
      for (const [name, value] of await vault.all()) {
        if (name.startsWith(ofDevice)) values.device.set(name.slice(ofDevice.length), value);
        // Sessions once stood here, too.
        else change((open) => open.remove(name));
      }
      for (const [name, value] of await openSession(vault)) values.session.set(name, value);
    },
    get: (scope, name) => values[scope].get(name) ?? null,
    set(scope, name, value) {
      values[scope].set(name, value);
      if (scope === "session") keepSession();
      else change((open) => open.put(ofDevice + name, value));
    },
    setTest(name, secret) {
      change(async (open) => {
        const test = await saltedHash(secret);
        values.device.set(name, test);
        await open.put(ofDevice + name, test);
      });
    },
    async passesTest(name, secret) {
      await changes;
      const test = values.device.get(name);
      return test !== undefined && fitsHash(secret, test);
    },
    remove(scope, name) {
      values[scope].delete(name);
      if (scope === "session") keepSession();
      else change((open) => open.remove(ofDevice + name));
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
      return hasRoom;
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
    await makeRoom();
    return work();
  });
}
