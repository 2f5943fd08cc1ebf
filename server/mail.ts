import { chmod, mkdir, readdir, readFile, writeFile } from "node:fs/promises";
import { join } from "node:path";
import { createTransport } from "nodemailer";
import type { Settings } from "./settings.ts";

export interface Mail {
  to: string;
  subject: string;
  text: string;
  /** Whom an answer goes to, if not the sender. */
  replyTo?: string;
}

/** Hands mail over to a mail server; without one, or without an address to go to, it stays in the outbox. */
export type SendMail = (mail: Mail) => Promise<void>;

export function mailBy({ smtpUrl, mailFrom, dataDir }: Settings): SendMail {
  if (!smtpUrl) return (mail) => putInOutbox(dataDir, mail);
  const transport = createTransport(smtpUrl, { from: mailFrom });
  return async (mail) => {
    if (mail.to) await transport.sendMail(mail);
    else await putInOutbox(dataDir, mail);
  };
}

async function putInOutbox(dataDir: string, { to, subject, text, replyTo }: Mail): Promise<void> {
  const folder = join(dataDir, "outbox");
  await mkdir(folder, { recursive: true });
  await chmod(folder, 0o700);
  const name = `${new Date().toISOString().replaceAll(":", "-")}-${Math.random().toString(36).slice(2, 8)}.txt`;
  await writeFile(
    join(folder, name),
    `To: ${to}\n${replyTo ? `Reply-To: ${replyTo}\n` : ""}Subject: ${subject}\n\n${text}\n`,
    {
      mode: 0o600,
    },
  );
}

/** The mail that was not sent, newest first. */
export async function readOutbox(dataDir: string): Promise<string[]> {
  const folder = join(dataDir, "outbox");
  const names = await readdir(folder).catch(() => []);
  const newest = names.sort().reverse().slice(0, 50);
  return Promise.all(newest.map((name) => readFile(join(folder, name), "utf8")));
}
