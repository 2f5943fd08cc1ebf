import { mkdir, readdir, readFile, writeFile } from "node:fs/promises";
import { join } from "node:path";
import { createTransport } from "nodemailer";
import type { Settings } from "./settings.ts";

export interface Mail {
  to: string;
  subject: string;
  text: string;
}

/** Hands mail over to a mail server; without one it stays in the outbox. */
export type SendMail = (mail: Mail) => Promise<void>;

export function mailBy({ smtpUrl, mailFrom, dataDir }: Settings): SendMail {
  if (!smtpUrl) return (mail) => putInOutbox(dataDir, mail);
  const transport = createTransport(smtpUrl, { from: mailFrom });
  return async (mail) => void (await transport.sendMail(mail));
}

async function putInOutbox(dataDir: string, { to, subject, text }: Mail): Promise<void> {
  const folder = join(dataDir, "outbox");
  await mkdir(folder, { recursive: true });
  const name = `${new Date().toISOString().replaceAll(":", "-")}-${Math.random().toString(36).slice(2, 8)}.txt`;
  await writeFile(join(folder, name), `To: ${to}\nSubject: ${subject}\n\n${text}\n`);
}

/** The mail that was not sent, newest first. */
export async function readOutbox(dataDir: string): Promise<string[]> {
  const folder = join(dataDir, "outbox");
  const names = await readdir(folder).catch(() => []);
  const newest = names.sort().reverse().slice(0, 50);
  return Promise.all(newest.map((name) => readFile(join(folder, name), "utf8")));
}
