export interface TextStore {
  get(key: string): string | null;
  /** Returns false if the storage is full. The old text then stays. */
  set(key: string, value: string): boolean;
  remove(key: string): void;
  clear(): void;
}

/**
 * Returns a store in the browser's `localStorage` or `sessionStorage`. It ignores errors, because a lesson must go on
 * when the storage is full or forbidden.
 */
export function createBrowserStore(area: () => Storage): TextStore {
  const attempt = <Result>(work: (storage: Storage) => Result, otherwise: Result): Result => {
    try {
      return work(area());
    } catch {
      return otherwise;
    }
  };
  return {
    get: (key) => attempt((storage) => storage.getItem(key), null),
    set: (key, value) =>
      attempt((storage) => {
        storage.setItem(key, value);
        return true;
      }, false),
    remove: (key) => attempt((storage) => storage.removeItem(key), undefined),
    clear: () => attempt((storage) => storage.clear(), undefined),
  };
}

export function fakeStore(start: Record<string, string> = {}): TextStore {
  const values = new Map(Object.entries(start));
  return {
    get: (key) => values.get(key) ?? null,
    set: (key, value) => values.set(key, value).size > 0,
    remove: (key) => void values.delete(key),
    clear: () => values.clear(),
  };
}
