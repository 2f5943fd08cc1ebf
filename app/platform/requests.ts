import { connectionTimeoutMs } from "./connection-timeout.ts";
import { loadFile } from "./file-loader.ts";

export type Reply =
  | { kind: "answered"; status: number; text: string }
  | { kind: "unsendable" }
  | { kind: "failed"; aborted: boolean };

export interface PendingReply {
  reply: Promise<Reply>;
  abort(): void;
}

export interface Requests {
  /** Sends the fields as a form. The request goes on after the page closes, if the browser allows it. */
  post(address: string, fields: Record<string, string>): PendingReply;
  /** Returns null if the file can't be loaded, or if no new data comes for `timeoutMs`. */
  read<Content>(address: string, timeoutMs?: number): Promise<Content | null>;
  readBytes(address: string): Promise<Uint8Array | null>;
}

/**
 * How long `read` waits for new data by default. Long, because without the file, such as a lesson's content, the screen
 * has nothing to show.
 */
const dataTimeoutMs = 30_000;

/** The most bytes that all `keepalive` requests in flight may contain together. Browsers refuse any further ones. */
const keepaliveLimit = 64 * 1024;
let keepaliveBytes = 0;

export const browserRequests: Requests = {
  post(address, fields) {
    if (!navigator.onLine && !isOnThisMachine(address))
      return { reply: Promise.resolve({ kind: "unsendable" }), abort() {} };
    const controller = new AbortController();
    return { reply: send(address, fields, controller.signal), abort: () => controller.abort() };
  },
  async read(address, timeoutMs = dataTimeoutMs) {
    const file = await loadFile(address, { timeoutMs });
    try {
      return file && JSON.parse(await file.text());
    } catch {
      return null;
    }
  },
  async readBytes(address) {
    const file = await loadFile(address, { timeoutMs: connectionTimeoutMs });
    return file && new Uint8Array(await file.arrayBuffer());
  },
};

/** Requests to the same machine are sent even without a network, because the desktop app has its server there. */
const isOnThisMachine = (address: string) =>
  /^(localhost|127\..*|\[::1\])$/.test(new URL(address, location.href).hostname);

async function send(address: string, fields: Record<string, string>, signal: AbortSignal): Promise<Reply> {
  const body = new URLSearchParams(fields).toString();
  const keepalive = keepaliveBytes + body.length <= keepaliveLimit;
  if (keepalive) keepaliveBytes += body.length;
  try {
    const reply = await fetch(address, {
      method: "POST",
      headers: { "Content-Type": "application/x-www-form-urlencoded" },
      body,
      signal,
      keepalive,
    });
    return { kind: "answered", status: reply.status, text: await reply.text() };
  } catch {
    if (!navigator.onLine && !signal.aborted) return { kind: "unsendable" };
    return { kind: "failed", aborted: signal.aborted };
  } finally {
    if (keepalive) keepaliveBytes -= body.length;
  }
}
