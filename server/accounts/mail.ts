import { createTransport } from "nodemailer";
import { OperatorError } from "../operator-errors.ts";
import type { Settings } from "../settings.ts";
import { storeMailAsTextFile } from "./unsent-mail.ts";

export interface Mail {
  to: string;
  subject: string;
  text: string;
  replyTo?: string;
}

/** Sends a mail. If there is no mail server or no recipient, stores the mail in the folder "outbox". */
export type SendMail = (mail: Mail) => Promise<void>;

export function createMailer({ smtpUrl, mailFrom, dataDir }: Settings): SendMail {
  if (!smtpUrl) return async (mail) => storeMailAsTextFile(dataDir, mail);
  const transport = createTransport(smtpUrl, { from: mailFrom });
  return async (mail) => {
    if (!mail.to) return storeMailAsTextFile(dataDir, mail);
    try {
      await transport.sendMail(mail);
    } catch (error) {
      throw new OperatorError(
        `Mail can't be sent. Check SMTP_URL and MAIL_FROM: ${(error as Error).message}`,
      );
    }
  };
}
