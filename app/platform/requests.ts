import { connectionTimeoutMs } from "./connection-timeout.ts";
import { loadFile } from "./file-loader.ts";

export type Reply =
  | { kind: "answered"; status: number; text: string }
  /** The device knew that it has no connection: nothing was sent. */
  | { kind: "unsendable" }
  /** No answer: the connection broke, or the request was aborted. */
  | { kind: "failed"; aborted: boolean };

export interface PendingReply {
  reply: Promise<Reply>;
  abort(): void;
}

export interface Requests {
  /** Sends a form-encoded body. It goes on when the page closes, as far as the browser allows. */
  post(address: string, fields: Record<string, string>): PendingReply;
  /** Reads one of the app's own data files, such as a lesson's record; null when it can't be had. */
  read<Content>(address: string): Promise<Content | null>;
  /** Reads a picture or recording, and waits while it is being made; null when it can't be had. */
  readBytes(address: string): Promise<Uint8Array | null>;
}

/** Without its data file a screen has nothing to show: it waits for a slow server, too. */
const dataPatienceMs = 30_000;

// Browsers refuse requests that outlive the page once their bodies under way exceed 64 KiB together.
const outlivingLimit = 64 * 1024;
let outlivingBytes = 0;

export const browserRequests: Requests = {
  post(address, fields) {
    if (!navigator.onLine && !isOnThisMachine(address))
      return { reply: Promise.resolve({ kind: "unsendable" }), abort() {} };
    const controller = new AbortController();
    return { reply: send(address, fields, controller.signal), abort: () => controller.abort() };
  },
  async read(address) {
    const file = await loadFile(address, { patienceMs: dataPatienceMs });
    try {
      return file && JSON.parse(await file.text());
    } catch {
      return null;
    }
  },
  async readBytes(address) {
    const file = await loadFile(address, { patienceMs: connectionTimeoutMs });
    return file && new Uint8Array(await file.arrayBuffer());
  },
};

/** The window on computers has its server beside it: that answers without any network. */
const isOnThisMachine = (address: string) =>
  /^(localhost|127\..*|\[::1\])$/.test(new URL(address, location.href).hostname);

async function send(address: string, fields: Record<string, string>, signal: AbortSignal): Promise<Reply> {
  const body = new URLSearchParams(fields).toString();
  const keepalive = outlivingBytes + body.length <= outlivingLimit;
  if (keepalive) outlivingBytes += body.length;
  try {
    const answer = await fetch(address, {
      method: "POST",
      headers: { "Content-Type": "application/x-www-form-urlencoded" },
      body,
      signal,
      keepalive,
    });
    return { kind: "answered", status: answer.status, text: await answer.text() };
  } catch {
    if (!navigator.onLine && !signal.aborted) return { kind: "unsendable" };
    return { kind: "failed", aborted: signal.aborted };
  } finally {
    if (keepalive) outlivingBytes -= body.length;
  }
}
