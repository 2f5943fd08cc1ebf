import { connectionTimeoutMs } from "./connection-timeout.ts";
import { loadFile } from "./file-loader.ts";

export type Reply =
  | { kind: "answered"; status: number; text: string }
  | { kind: "unsendable" }
  /** No answer came: the connection broke, or the request was aborted. */
  | { kind: "failed"; aborted: boolean };

export interface PendingReply {
  reply: Promise<Reply>;
  abort(): void;
}

export interface Requests {
  /** Sends a form. The request continues after the page closes, as far as the browser allows. */
  post(address: string, fields: Record<string, string>): PendingReply;
  /** Reads a data file of the app, such as a lesson's record. Returns null if it can't be loaded. */
  read<Content>(address: string): Promise<Content | null>;
  /**
   * Reads a picture or recording, and waits while the server generates it. Returns null if it can't be
   * loaded.
   */
  readBytes(address: string): Promise<Uint8Array | null>;
}

/** How long to wait for a data file. It is long, because a screen has nothing to show without its file. */
const dataTimeoutMs = 30_000;

// How many bytes all running `keepalive` requests may send together. Browsers refuse more.
const keepaliveLimit = 64 * 1024;
let keepaliveBytes = 0;

export const browserRequests: Requests = {
  post(address, fields) {
    if (!navigator.onLine && !isOnThisMachine(address))
      return { reply: Promise.resolve({ kind: "unsendable" }), abort() {} };
    const controller = new AbortController();
    return { reply: send(address, fields, controller.signal), abort: () => controller.abort() };
  },
  async read(address) {
    const file = await loadFile(address, { timeoutMs: dataTimeoutMs });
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

/** Whether the server runs on the same machine, as in the desktop app. It answers without a network. */
const isOnThisMachine = (address: string) =>
  /^(localhost|127\..*|\[::1\])$/.test(new URL(address, location.href).hostname);

async function send(address: string, fields: Record<string, string>, signal: AbortSignal): Promise<Reply> {
  const body = new URLSearchParams(fields).toString();
  const keepalive = keepaliveBytes + body.length <= keepaliveLimit;
  if (keepalive) keepaliveBytes += body.length;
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
    if (keepalive) keepaliveBytes -= body.length;
  }
}
