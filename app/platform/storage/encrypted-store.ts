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
  let connection = await connect();
  /** Connects again if the browser has closed the database, for example because the learner deleted the site's data. */
  const openConnection = async () => {
    if (connection.isClosed) connection = await connect();
    return connection;
  };

  const encrypt = async (value: string): Promise<Secret> => {
    const { key } = await openConnection();
    const iv = crypto.getRandomValues(new Uint8Array(ivLength));
    const data = await crypto.subtle.encrypt({ name: "AES-GCM", iv }, key, new TextEncoder().encode(value));
    return { iv, data };
  };
  const decrypt = async ({ iv, data }: Secret) =>
    new TextDecoder().decode(await crypto.subtle.decrypt({ name: "AES-GCM", iv }, connection.key, data));

  return {
    async all() {
      const secrets = connection.database.transaction("secrets").objectStore("secrets");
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
      await change(connection.database, "secrets", (secrets) => secrets.put(secret, name));
    },
    async remove(name) {
      const { database } = await openConnection();
      await change(database, "secrets", (secrets) => secrets.delete(name));
    },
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

interface Connection {
  database: IDBDatabase;
  key: CryptoKey;
  isClosed: boolean;
}

async function connect(): Promise<Connection> {
  const opening = indexedDB.open(databaseName, 1);
  opening.onupgradeneeded = () => {
    opening.result.createObjectStore("keys");
    opening.result.createObjectStore("secrets");
  };
  const database = await resultOf(opening);
  const connection = { database, key: await findOrCreateKey(database), isClosed: false };
  database.onclose = () => {
    connection.isClosed = true;
  };
  return connection;
}

async function findOrCreateKey(database: IDBDatabase): Promise<CryptoKey> {
  const findKey = (): Promise<CryptoKey | undefined> =>
    resultOf(database.transaction("keys").objectStore("keys").get("main"));
  const existing = await findKey();
  if (existing) return existing;
  const usages: KeyUsage[] = ["encrypt", "decrypt"];
  const fresh = await crypto.subtle.generateKey({ name: "AES-GCM", length: 256 }, false, usages);
  // If another window has just stored a key, `add` fails. This window then uses that key.
  const error = await change(database, "keys", (keys) => keys.add(fresh, "main")).catch(
    (reason: unknown) => reason,
  );
  const key = await findKey();
  if (!key) throw error;
  return key;
}

/**
 * Waits for the end of the transaction. If the device's storage is full, the request succeeds, and only the
 * transaction fails.
 */
function change(
  database: IDBDatabase,
  name: "keys" | "secrets",
  work: (store: IDBObjectStore) => void,
): Promise<void> {
  return new Promise((resolve, reject) => {
    const transaction = database.transaction(name, "readwrite");
    transaction.oncomplete = () => resolve();
    transaction.onabort = () => reject(transaction.error);
    work(transaction.objectStore(name));
  });
}

function resultOf<Result>(request: IDBRequest<Result>): Promise<Result> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}
