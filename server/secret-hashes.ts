// Hashes passwords and reset codes. Each hash is stored as "salt:hash", and computing it is slow on purpose.

import { randomBytes, scrypt, timingSafeEqual } from "node:crypto";
import { FairQueue, type QueueEntry } from "./fair-queue.ts";

/**
 * Computes at most two hashes at a time. Hashes use the same few threads as file access, so more of them would
 * delay every page.
 */
const hashes = new FairQueue(2);
const serverEntry: QueueEntry = { sender: "this server" };

export async function hashSecret(secret: string): Promise<string> {
  const salt = randomBytes(16);
  return `${salt.toString("hex")}:${(await derive(secret, salt, serverEntry)).toString("hex")}`;
}

export async function matchesHash(secret: string, stored: string, entry = serverEntry): Promise<boolean> {
  const [salt = "", hash = ""] = stored.split(":").map((part) => Buffer.from(part, "hex"));
  return timingSafeEqual(await derive(secret, Buffer.from(salt), entry), Buffer.from(hash));
}

function derive(secret: string, salt: Buffer, entry: QueueEntry): Promise<Buffer> {
  return hashes.run(
    entry,
    () =>
      new Promise((resolve, reject) => {
        scrypt(secret, salt, 32, (error, key) => (error ? reject(error) : resolve(key)));
      }),
  );
}
