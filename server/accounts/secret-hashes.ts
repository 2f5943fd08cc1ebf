// Hashes passwords and reset codes. Each hash is stored as "salt:hash", and computing it is slow on purpose.

import { randomBytes, scrypt, timingSafeEqual } from "node:crypto";
import { setTimeout as pause } from "node:timers/promises";
import { FairQueue, type QueueEntry } from "../limits/fair-queue.ts";

/**
 * Computes at most two hashes at a time. Hashes use the same few threads as file access, so more of them would
 * delay every page.
 */
const hashes = new FairQueue(2);
const serverEntry: QueueEntry = { sender: "this server" };
let lastHashMs = 50;

export async function hashSecret(secret: string): Promise<string> {
  const salt = randomBytes(16);
  return `${salt.toString("hex")}:${(await derive(secret, salt, serverEntry)).toString("hex")}`;
}

/**
 * Without a stored hash, waits as long as a comparison takes. So the time of a reply doesn't tell who has an account, and
 * invented accounts don't delay real logins.
 */
export async function matchesHash(
  secret: string,
  stored: string | undefined,
  entry = serverEntry,
): Promise<boolean> {
  if (!stored) return pause(lastHashMs, false);
  const [salt = "", hash = ""] = stored.split(":").map((part) => Buffer.from(part, "hex"));
  return timingSafeEqual(await derive(secret, Buffer.from(salt), entry), Buffer.from(hash));
}

function derive(secret: string, salt: Buffer, entry: QueueEntry): Promise<Buffer> {
  return hashes.run(
    entry,
    () =>
      new Promise((resolve, reject) => {
        const began = performance.now();
        scrypt(secret, salt, 32, (error, key) => {
          lastHashMs = performance.now() - began;
          if (error) reject(error);
          else resolve(key);
        });
      }),
  );
}
