/**
 * Protected store of the scrambled password. "session" is cleared with the session store and belongs to one
 * window, "device" stays. Loaded once before a screen starts, so that reading is a plain call.
 */
export interface CredentialStore {
  load(): Promise<void>;
  get(scope: CredentialScope, name: string): string | null;
  set(scope: CredentialScope, name: string, value: string): void;
  /** Keeps on the device just enough to tell later whether a secret is this one. */
  setHash(name: string, secret: string): void;
  matchesStoredHash(name: string, secret: string): Promise<boolean>;
  remove(scope: CredentialScope, name: string): void;
  clear(scope: CredentialScope): void;
  /** What other windows hold for their session. */
  clearOtherSessions(): void;
  /** Everything set so far is kept. Wait for it before leaving the page. False: the device had no room for all. */
  settled(): Promise<boolean>;
}

export type CredentialScope = "session" | "device";

export function memoryCredentials(): CredentialStore {
  const kept = { session: new Map<string, string>(), device: new Map<string, string>() };
  return {
    load: async () => {},
    get: (scope, name) => kept[scope].get(name) ?? null,
    set: (scope, name, value) => void kept[scope].set(name, value),
    setHash: (name, secret) => void kept.device.set(name, `test of ${secret}`),
    matchesStoredHash: async (name, secret) => kept.device.get(name) === `test of ${secret}`,
    remove: (scope, name) => void kept[scope].delete(name),
    clear: (scope) => kept[scope].clear(),
    clearOtherSessions: () => {},
    settled: async () => true,
  };
}
