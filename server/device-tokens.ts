import { createHmac, randomBytes } from "node:crypto";
import type { FastifyReply, FastifyRequest } from "fastify";
import { cookieIn, cookieText } from "../app/platform/cookies.ts";

const cookieName = "tavlo-device";
/** Maximum number of accounts that a device remembers. A classroom's computer is used by many learners. */
const mostAccounts = 30;

/**
 * Recognises devices on which an account has logged in before. They have a cookie with the device's random name, and
 * with a signature for each of these accounts.
 */
export class DeviceTokens {
  constructor(private readonly key: string) {}

  /** Returns the name of the device that sends a request, or undefined if this account has not logged in on it. */
  deviceOf({ headers }: Pick<FastifyRequest, "headers">, accountId: number): string | undefined {
    const [device, ...signatures] = tokenIn(headers.cookie);
    return device && signatures.includes(this.signature(device, accountId)) ? device : undefined;
  }

  /** Adds an account to the device's cookie after a login. */
  remember(reply: FastifyReply, accountId: number): void {
    const { request } = reply;
    if (this.deviceOf(request, accountId)) return;
    const [device = randomBytes(9).toString("base64url"), ...signatures] = tokenIn(request.headers.cookie);
    const token = [device, this.signature(device, accountId), ...signatures.slice(0, mostAccounts - 1)];
    const secure = request.protocol === "https" ? "; Secure" : "";
    reply.header("Set-Cookie", `${cookieText(cookieName, token.join("."))}; HttpOnly${secure}`);
  }

  private signature(device: string, accountId: number): string {
    const signature = createHmac("sha256", this.key).update(`${device} ${accountId}`);
    return signature.digest("base64url").slice(0, 16);
  }
}

function tokenIn(cookies = ""): string[] {
  const token = cookieIn(cookies, cookieName) ?? "";
  return /^[\w-]{12}(\.[\w-]{16})+$/.test(token) ? token.split(".") : [];
}
