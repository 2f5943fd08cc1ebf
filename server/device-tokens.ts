import { createHmac, randomBytes } from "node:crypto";
import type { FastifyReply, FastifyRequest } from "fastify";
import { cookieIn, cookieText } from "../app/platform/cookies.ts";

const cookieName = "tavlo-device";
/** A classroom's computer sees many. */
const mostAccounts = 30;

/**
 * Recognises the devices on which an account has logged in before. Their cookie holds a random name of the device and a
 * signature of that name for each such account.
 */
export class DeviceTokens {
  constructor(private readonly key: string) {}

  /** The device's name; undefined when this account has not logged in there, or the device keeps no cookies. */
  deviceOf({ headers }: Pick<FastifyRequest, "headers">, accountId: number): string | undefined {
    const [device, ...signatures] = tokenIn(headers.cookie);
    return device && signatures.includes(this.signature(device, accountId)) ? device : undefined;
  }

  /** For an account that has logged in. */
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
