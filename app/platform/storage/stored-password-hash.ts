/**
 * How often the secret is hashed. Many rounds make it slow to guess from its hash, which may stay on a device for
 * years.
 */
const rounds = 200_000;

export async function saltedHash(secret: string): Promise<string> {
  const salt = crypto.getRandomValues(new Uint8Array(16));
  return `${hex(salt)}:${await derive(secret, salt)}`;
}

export async function matchesHash(secret: string, storedHash: string): Promise<boolean> {
  const [salt = "", hash] = storedHash.split(":");
  const bytes = Uint8Array.from(salt.match(/../g) ?? [], (pair) => Number.parseInt(pair, 16));
  return (await derive(secret, bytes)) === hash;
}

async function derive(secret: string, salt: Uint8Array<ArrayBuffer>): Promise<string> {
  const key = await crypto.subtle.importKey("raw", new TextEncoder().encode(secret), "PBKDF2", false, [
    "deriveBits",
  ]);
  const algorithm = { name: "PBKDF2", hash: "SHA-256", salt, iterations: rounds };
  return hex(new Uint8Array(await crypto.subtle.deriveBits(algorithm, key, 256)));
}

function hex(bytes: Uint8Array): string {
  return Array.from(bytes, (byte) => byte.toString(16).padStart(2, "0")).join("");
}
