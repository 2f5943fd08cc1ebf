import { fileURLToPath } from "node:url";

const root = fileURLToPath(new URL("..", import.meta.url));

/** What a deployment chooses, from the environment. The defaults run the whole system on this machine. */
export interface Settings {
  port: number;
  /** The name or address to listen on. */
  host: string;
  /** Everything that must survive a new version: the database, mail not sent, made media. */
  dataDir: string;
  /** Where the built app stands. */
  builtApp: string;
  /** Opens the pages for trying things out: unsent mail and faults on demand. Never on a public server. */
  development: boolean;
  /** For example smtps://user:password@mail.example.org. Empty: mail goes into the folder "outbox". */
  smtpUrl: string;
  mailFrom: string;
  /** Address of the dictionary's translation service. Empty: the dictionary answers from the course. */
  translationUrl: string;
  translationKey: string;
}

export function settingsFrom(environment: Record<string, string | undefined>): Settings {
  const port = Number(environment.PORT || 8080);
  if (!Number.isInteger(port) || port < 0 || port > 65535) throw new Error("PORT must be a port number.");
  return {
    port,
    host: environment.HOST || "localhost",
    dataDir: environment.DATA_DIR || `${root}data`,
    builtApp: environment.BUILT_APP || `${root}dist`,
    development: environment.NODE_ENV !== "production",
    smtpUrl: environment.SMTP_URL || "",
    mailFrom: environment.MAIL_FROM || "Tavlo <no-reply@localhost>",
    translationUrl: environment.TRANSLATION_URL || "",
    translationKey: environment.TRANSLATION_KEY || "",
  };
}
