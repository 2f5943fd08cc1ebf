import { createHmac, randomBytes } from "node:crypto";
import type { FastifyReply, FastifyRequest } from "fastify";
import { findCookie, formatCookie } from "../../app/platform/storage/cookies.ts";
import type { Account } from "./accounts.ts";

const cookieName = "tavlo-device";
const maxAccountsPerDevice = 30;

/**
 * Recognizes devices on which an account has logged in with its present password, by a signed cookie. Somebody who only
 * knew an earlier password is a stranger again.
 */
export class KnownDevices {
  constructor(private readonly key: string) {}

  deviceOf({ headers }: Pick<FastifyRequest, "headers">, account: Account): string | undefined {
    const [device, ...signatures] = tokenIn(headers.cookie);
    return device && signatures.includes(this.signature(device, account)) ? device : undefined;
  }

  remember(reply: FastifyReply, account: Account): void {
    const { request } = reply;
    if (this.deviceOf(request, account)) return;
    const [device = randomBytes(9).toString("base64url"), ...signatures] = tokenIn(request.headers.cookie);
    const token = [device, this.signature(device, account), ...signatures.slice(0, maxAccountsPerDevice - 1)];
    const secure = request.protocol === "https" ? "; Secure" : "";
    reply.header("Set-Cookie", `${formatCookie(cookieName, token.join("."))}; HttpOnly${secure}`);
  }

  private signature(device: string, account: Account): string {
    return signFor(account, device, this.key);
  }
}

/** Only the server can make this signature. It changes with the account's password, whose hash has a random salt. */
export function signFor({ passwordHash }: Account, text: string, key: string): string {
  return createHmac("sha256", key).update(`${text} ${passwordHash}`).digest("base64url").slice(0, 16);
}

function tokenIn(cookies = ""): string[] {
  const token = findCookie(cookies, cookieName) ?? "";
  return /^[\w-]{12}(\.[\w-]{16})+$/.test(token) ? token.split(".") : [];
}
