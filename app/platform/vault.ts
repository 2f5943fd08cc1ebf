// Secrets in IndexedDB, encrypted with a key that can't be exported.

const databaseName = "credentials";

interface Secret {
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
  at: number;
}

export interface Vault {
  all(): Promise<[string, Secret][]>;
  open(secret: Secret): Promise<string>;
  put(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
}

export async function openVault(): Promise<Vault> {
  const opening = indexedDB.open(databaseName, 1);
  opening.onupgradeneeded = () => {
    opening.result.createObjectStore("keys");
    opening.result.createObjectStore("secrets");
  };
  const database = await answerOf(opening);
  const store = (name: "keys" | "secrets", mode: IDBTransactionMode) =>
    database.transaction(name, mode).objectStore(name);

  const fresh = await crypto.subtle.generateKey({ name: "AES-GCM", length: 256 }, false, [
    "encrypt",
    "decrypt",
  ]);
  // Two windows may open the vault for the first time at once: `add` lets the first one win.
  await answerOf(store("keys", "readwrite").add(fresh, "main")).catch(() => {});
  const key: CryptoKey = await answerOf(store("keys", "readonly").get("main"));

  return {
    async all() {
      const secrets = store("secrets", "readonly");
      const [keys, found] = await Promise.all([answerOf(secrets.getAllKeys()), answerOf(secrets.getAll())]);
      return keys.map((name, index) => [String(name), found[index] as Secret]);
    },
    async open({ iv, data }) {
      return new TextDecoder().decode(await crypto.subtle.decrypt({ name: "AES-GCM", iv }, key, data));
    },
    async put(name, value) {
      const iv = crypto.getRandomValues(new Uint8Array(12));
      const data = await crypto.subtle.encrypt({ name: "AES-GCM", iv }, key, new TextEncoder().encode(value));
      const secret: Secret = { iv, data, at: Date.now() };
      await answerOf(store("secrets", "readwrite").put(secret, name));
    },
    async remove(name) {
      await answerOf(store("secrets", "readwrite").delete(name));
    },
  };
}

function answerOf<Result>(request: IDBRequest<Result>): Promise<Result> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = (event) => {
      event.preventDefault();
      reject(request.error);
    };
  });
}
