import { isIP } from "node:net";
import { fileURLToPath } from "node:url";
import { featuresByBuildKind } from "../app/build-kinds.ts";
import { languageNames } from "../course/language-basics.ts";
import {
  isTranslationServiceFormat,
  type TranslationServiceFormat,
} from "./app-requests/translation-proxy.ts";
import { OperatorError } from "./operator-errors.ts";

const root = fileURLToPath(new URL("..", import.meta.url));

export interface Settings {
  port: number;
  host: string;
  /** Folder for everything that stays when a new version is installed: the database, unsent mail and media. */
  dataDir: string;
  builtApp: string;
  forAuthors: boolean;
  /** Whether to serve the page with unsent mail and simulated failures. Never use this on a public server. */
  development: boolean;
  /**
   * Addresses of the proxies in front of this server, joined by ",". Only they are believed when they say from
   * which address a request came.
   */
  trustedProxy: string;
  /**
   * Address of the mail server, for example smtps://user:password@mail.example.org. If empty, mail is stored in the
   * folder "outbox".
   */
  smtpUrl: string;
  mailFrom: string;
  messagesTo: string;
  /**
   * Address of the service that translates for the dictionary. If empty, the dictionary uses only the course's
   * own texts.
   */
  translationUrl: string;
  translationKey: string;
  translationFormat: TranslationServiceFormat;
}

function isProxyAddress(text: string): boolean {
  if (["loopback", "linklocal", "uniquelocal"].includes(text)) return true;
  const [address = "", network] = text.split("/");
  const kind = isIP(address);
  if (network === undefined || kind === 0) return kind > 0;
  return isIP(network) === 4 || (Number(network) > 0 && Number(network) <= (kind === 4 ? 32 : 128));
}

const isUrl = (text: string, beginning: RegExp) => beginning.test(text) && URL.canParse(text);
const isWebAddress = (text: string) => isUrl(text, /^https?:\/\/./);
const webAddress = "an address that begins with https://";
/** Also accepts addresses that open another app, such as an app store. */
const isLink = (text: string) => isUrl(text, /^[a-z][a-z\d-]*:\/\/./i);
const isOneOf = (names: readonly string[]) => (text: string) => names.includes(text);
const buildKinds = Object.keys(featuresByBuildKind);

/**
 * Settings whose format is checked when the server starts. Otherwise a mistake would only be noticed when a learner
 * needs the setting.
 */
const settingFormats: [setting: string, isRight: (text: string) => boolean, needed: string][] = [
  [
    "TRUSTED_PROXY",
    (text) => text.split(",").every((part) => isProxyAddress(part.trim())),
    'an address like 127.0.0.1, or several joined by ","',
  ],
  [
    "SMTP_URL",
    (text) => isUrl(text, /^smtps?:\/\/./),
    'like smtps://user:password@mail.example.org, with "%23" for "#" and "%2F" for "/" in the password',
  ],
  ["MAIL_FROM", (text) => text.includes("@"), "like course@example.org, or Our course <course@example.org>"],
  ["TRANSLATION_URL", isWebAddress, webAddress],
  ["TAVLO_LANGUAGE", isOneOf(languageNames), `one of ${languageNames.join(", ")}`],
  ["TAVLO_OS_TYPE", isOneOf(buildKinds), `one of ${buildKinds.join(", ")}`],
  ["TAVLO_ACCOUNT_SERVER", isWebAddress, webAddress],
  ["TAVLO_WEB_APP_BASE", (text) => text.startsWith("/") || isWebAddress(text), `"/" or ${webAddress}`],
  ["TAVLO_REVIEW_PAGE", isLink, webAddress],
  ["TAVLO_PHONE_APP", isLink, webAddress],
];

export function readSettings(environment: Record<string, string | undefined>): Settings {
  for (const [setting, isRight, needed] of settingFormats)
    if (environment[setting] && !isRight(environment[setting]))
      throw new OperatorError(`${setting} must be ${needed}.`);
  const port = Number(environment.PORT || 8080);
  if (!Number.isInteger(port) || port < 0 || port > 65535)
    throw new OperatorError("PORT must be a port number.");
  const translationFormat = environment.TRANSLATION_FORM || "flat";
  if (!isTranslationServiceFormat(translationFormat))
    throw new OperatorError('TRANSLATION_FORM must be "flat" or "nested".');
  return {
    port,
    host: environment.HOST || "localhost",
    dataDir: environment.DATA_DIR || `${root}data`,
    builtApp: environment.BUILT_APP || `${root}dist`,
    forAuthors: environment.NODE_ENV !== "production",
    development: environment.DEVELOPMENT === "open",
    trustedProxy: environment.TRUSTED_PROXY || "",
    smtpUrl: environment.SMTP_URL || "",
    mailFrom: environment.MAIL_FROM || "Tavlo <no-reply@localhost>",
    messagesTo: environment.MESSAGES_TO || "",
    translationUrl: environment.TRANSLATION_URL || "",
    translationKey: environment.TRANSLATION_KEY || "",
    translationFormat,
  };
}
