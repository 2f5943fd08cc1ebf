import type { CredentialScope, CredentialStore } from "./credentials.ts";
import { noSiteData, stopWith } from "./obstacle.ts";
import { fitsHash, saltedHash } from "./salted-hash.ts";
import type { TextStore } from "./stores.ts";
import { openVault, type Vault } from "./vault.ts";

// Values are encrypted with a key that can't be exported, and stand in IndexedDB. All windows share IndexedDB,
// so the session's values stand under a random name that only this window's session store knows.

const windowNameKey = "credentialWindow";
/** Session values that a closed window left behind. */
const abandonedAfterMs = 7 * 24 * 60 * 60 * 1000;

export function protectedCredentials(session: TextStore): CredentialStore {
  const values = new Map<string, string>();
  let vault: Vault | null = null;
  let writes: Promise<unknown> = Promise.resolve();

  const fullName = (scope: CredentialScope, name: string) => {
    if (scope === "device") return `device/${name}`;
    let window = session.get(windowNameKey);
    if (!window) {
      window = crypto.randomUUID();
      session.set(windowNameKey, window);
    }
    return `session/${window}/${name}`;
  };
  const write = (work: (vault: Vault) => Promise<void>) => {
    writes = writes.then(() => vault && work(vault)).catch(() => {});
  };
  const remove = (key: string) => {
    values.delete(key);
    write((open) => open.remove(key));
  };

  return {
    async load() {
      vault = await openVault().catch(() => stopWith(noSiteData));
      const own = fullName("session", "");
      for (const [key, secret] of await vault.all()) {
        if (key.startsWith("device/") || key.startsWith(own)) {
          const value = await vault.open(secret).catch(() => null);
          if (value !== null) values.set(key, value);
        } else if (Date.now() - secret.at > abandonedAfterMs) {
          await vault.remove(key);
        }
      }
    },
    get: (scope, name) => values.get(fullName(scope, name)) ?? null,
    set(scope, name, value) {
      const key = fullName(scope, name);
      values.set(key, value);
      write((open) => open.put(key, value));
    },
    setTest(name, secret) {
      const key = fullName("device", name);
      write(async (open) => {
        const test = await saltedHash(secret);
        values.set(key, test);
        await open.put(key, test);
      });
    },
    async passesTest(name, secret) {
      await writes;
      const test = values.get(fullName("device", name));
      return test !== undefined && fitsHash(secret, test);
    },
    remove: (scope, name) => remove(fullName(scope, name)),
    clear(scope) {
      const start = fullName(scope, "");
      for (const key of [...values.keys()]) if (key.startsWith(start)) remove(key);
    },
    clearOtherSessions() {
      const own = fullName("session", "");
      write(async (open) => {
        for (const [key] of await open.all()) {
          if (key.startsWith("session/") && !key.startsWith(own)) await open.remove(key);
        }
      });
    },
    settled: () => writes.then(() => {}),
  };
}
