import { randomBytes, scrypt, timingSafeEqual } from "node:crypto";

// Passwords and reset codes are kept as "salt:hash", so that whoever reads the database can use neither.

export async function hashSecret(secret: string): Promise<string> {
  const salt = randomBytes(16);
  return `${salt.toString("hex")}:${(await derive(secret, salt)).toString("hex")}`;
}

export async function isSecret(secret: string, kept: string): Promise<boolean> {
  const [salt = "", hash = ""] = kept.split(":").map((part) => Buffer.from(part, "hex"));
  return timingSafeEqual(await derive(secret, Buffer.from(salt)), Buffer.from(hash));
}

/** Files are read by the same few threads: with more hashes at once every page would wait for them. */
const hashesAtOnce = 2;
let running = 0;
const waiting: (() => void)[] = [];

async function derive(secret: string, salt: Buffer): Promise<Buffer> {
  if (running >= hashesAtOnce) await new Promise<void>((begin) => waiting.push(begin));
  else running++;
  try {
    return await new Promise((resolve, reject) => {
      scrypt(secret, salt, 32, (error, key) => (error ? reject(error) : resolve(key)));
    });
  } finally {
    const next = waiting.shift();
    if (next) next();
    else running--;
  }
}
