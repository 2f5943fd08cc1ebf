/** Keeps the passwords of learners encrypted. Wait for `load` before calling `get`. */
export interface CredentialStore {
  load(): Promise<void>;
  get(scope: CredentialScope, name: string): string | null;
  set(scope: CredentialScope, name: string, value: string): void;
  setHash(name: string, secret: string): void;
  matchesStoredHash(name: string, secret: string): Promise<boolean>;
  remove(scope: CredentialScope, name: string): void;
  clear(scope: CredentialScope): void;
  clearOtherSessions(): void;
  /** Waits until all changes are written. Returns false if the device's storage was full. */
  settled(): Promise<boolean>;
}

type CredentialScope = "session" | "device";

export function fakeCredentialStore(): CredentialStore {
  const stored = { session: new Map<string, string>(), device: new Map<string, string>() };
  return {
    load: async () => {},
    get: (scope, name) => stored[scope].get(name) ?? null,
    set: (scope, name, value) => void stored[scope].set(name, value),
    setHash: (name, secret) => void stored.device.set(name, `test of ${secret}`),
    matchesStoredHash: async (name, secret) => stored.device.get(name) === `test of ${secret}`,
    remove: (scope, name) => void stored[scope].delete(name),
    clear: (scope) => stored[scope].clear(),
    clearOtherSessions: () => {},
    settled: async () => true,
  };
}
