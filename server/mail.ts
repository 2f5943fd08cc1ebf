import { createTransport } from "nodemailer";
import { putInOutbox } from "./outbox.ts";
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
  if (!smtpUrl) return async (mail) => putInOutbox(dataDir, mail);
  const transport = createTransport(smtpUrl, { from: mailFrom });
  return async (mail) => {
    if (mail.to) await transport.sendMail(mail);
    else putInOutbox(dataDir, mail);
  };
}
