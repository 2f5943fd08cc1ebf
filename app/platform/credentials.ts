/**
 * Protected store of the scrambled password. "session" is cleared with the session store and belongs to one
 * window, "device" stays. Loaded once before a screen starts, so that reading is a plain call.
 */
export interface CredentialStore {
  load(): Promise<void>;
  get(scope: CredentialScope, name: string): string | null;
  set(scope: CredentialScope, name: string, value: string): void;
  remove(scope: CredentialScope, name: string): void;
  clear(scope: CredentialScope): void;
  /** Everything set so far is kept. Wait for it before leaving the page. */
  settled(): Promise<void>;
}

export type CredentialScope = "session" | "device";

export function memoryCredentials(): CredentialStore {
  const kept = { session: new Map<string, string>(), device: new Map<string, string>() };
  return {
    load: async () => {},
    get: (scope, name) => kept[scope].get(name) ?? null,
    set: (scope, name, value) => void kept[scope].set(name, value),
    remove: (scope, name) => void kept[scope].delete(name),
    clear: (scope) => kept[scope].clear(),
    settled: async () => {},
  };
}
