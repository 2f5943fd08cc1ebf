// Keeps secrets in IndexedDB, encrypted with a key that scripts can't export.

const databaseName = "credentials";

interface Secret {
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
}

export interface EncryptedStore {
  all(): Promise<Map<string, string>>;
  put(name: string, value: string): Promise<void>;
  remove(name: string): Promise<void>;
  seal(value: string): Promise<string>;
  open(sealed: string): Promise<string>;
}

const ivLength = 12;

export async function openEncryptedStore(): Promise<EncryptedStore> {
  const opening = indexedDB.open(databaseName, 1);
  opening.onupgradeneeded = () => {
    opening.result.createObjectStore("keys");
    opening.result.createObjectStore("secrets");
  };
  const database = await resultOf(opening);
  const read = (name: "keys" | "secrets") => database.transaction(name).objectStore(name);
  /**
   * Waits for the end of the transaction. On a full device the request succeeds, and only the transaction
   * fails.
   */
  const change = (name: "keys" | "secrets", work: (store: IDBObjectStore) => void) =>
    new Promise<void>((resolve, reject) => {
      const transaction = database.transaction(name, "readwrite");
      transaction.oncomplete = () => resolve();
      transaction.onabort = () => reject(transaction.error);
      work(transaction.objectStore(name));
    });

  const findKey = (): Promise<CryptoKey | undefined> => resultOf(read("keys").get("main"));
  const createKey = async () => {
    const usages: KeyUsage[] = ["encrypt", "decrypt"];
    const fresh = await crypto.subtle.generateKey({ name: "AES-GCM", length: 256 }, false, usages);
    // If another window has just stored a key, `add` fails. Both windows then use that key.
    const fault = await change("keys", (keys) => keys.add(fresh, "main")).catch((reason: unknown) => reason);
    const key = await findKey();
    if (!key) throw fault;
    return key;
  };
  const key = (await findKey()) ?? (await createKey());

  const encrypt = async (value: string): Promise<Secret> => {
    const iv = crypto.getRandomValues(new Uint8Array(ivLength));
    const data = await crypto.subtle.encrypt({ name: "AES-GCM", iv }, key, new TextEncoder().encode(value));
    return { iv, data };
  };
  const decrypt = async ({ iv, data }: Secret) =>
    new TextDecoder().decode(await crypto.subtle.decrypt({ name: "AES-GCM", iv }, key, data));

  return {
    async all() {
      const secrets = read("secrets");
      const [names, found] = await Promise.all([
        resultOf(secrets.getAllKeys()),
        resultOf<Secret[]>(secrets.getAll()),
      ]);
      const opened = new Map<string, string>();
      for (const [index, name] of names.entries()) {
        const value = await decrypt(found[index]!).catch(() => null);
        if (value !== null) opened.set(String(name), value);
      }
      return opened;
    },
    async put(name, value) {
      const secret = await encrypt(value);
      await change("secrets", (secrets) => secrets.put(secret, name));
    },
    remove: (name) => change("secrets", (secrets) => secrets.delete(name)),
    async seal(value) {
      const { iv, data } = await encrypt(value);
      return btoa(String.fromCharCode(...iv, ...new Uint8Array(data)));
    },
    open(sealed) {
      const bytes = Uint8Array.from(atob(sealed), (letter) => letter.charCodeAt(0));
      return decrypt({ iv: bytes.slice(0, ivLength), data: bytes.slice(ivLength).buffer });
    },
  };
}

function resultOf<Result>(request: IDBRequest<Result>): Promise<Result> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}
