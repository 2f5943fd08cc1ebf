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

function derive(secret: string, salt: Buffer): Promise<Buffer> {
  return new Promise((resolve, reject) => {
    scrypt(secret, salt, 32, (error, key) => (error ? reject(error) : resolve(key)));
  });
}
