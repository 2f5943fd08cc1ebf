import { chmodSync, existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { readdir, readFile } from "node:fs/promises";
import { join } from "node:path";
import type { Mail } from "./mail.ts";

/**
 * How many mails are stored. If there are more, the oldest are deleted. Messages can be sent without a login, so they
 * could fill the disk.
 */
const maxMails = 2000;

export function storeMailAsTextFile(dataDir: string, { to, subject, text, replyTo }: Mail): void {
  const name = `${new Date().toISOString()}-${Math.random().toString(36).slice(2, 8)}`;
  const folder = join(dataDir, "outbox");
  mkdirSync(folder, { recursive: true });
  chmodSync(folder, 0o700);
  const file = join(folder, `${name.replaceAll(":", "-")}.txt`);
  const reply = replyTo ? `Reply-To: ${replyTo}\n` : "";
  try {
    writeFileSync(file, `To: ${to}\n${reply}Subject: ${subject}\n\n${text}\n`, { mode: 0o600 });
  } catch (error) {
    // Deletes the empty file that remains if the disk is full.
    rmSync(file, { force: true });
    throw error;
  }
  for (const old of readdirSync(folder).sort().slice(0, -maxMails))
    rmSync(join(folder, old), { force: true });
}

export function deleteUnsentMailOf(dataDir: string, emails: readonly string[]): void {
  const folder = join(dataDir, "outbox");
  if (!existsSync(folder)) return;
  const isTheirs = (line: string) => emails.includes(/^(?:to|reply-to): (.*)$/.exec(line)?.[1] ?? "");
  for (const name of readdirSync(folder)) {
    const file = join(folder, name);
    const [head = ""] = readFileSync(file, "utf8").toLowerCase().split("\n\n");
    if (head.split("\n").some(isTheirs)) rmSync(file);
  }
}

export async function readUnsentMail(dataDir: string): Promise<string[]> {
  const folder = join(dataDir, "outbox");
  const names = await readdir(folder).catch(() => []);
  const newest = names.sort().reverse().slice(0, 50);
  return Promise.all(newest.map((name) => readFile(join(folder, name), "utf8")));
}
