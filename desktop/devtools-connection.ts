// Talks to a browser over its debugging protocol. Each message ends with a zero byte.

import type { Readable, Writable } from "node:stream";

export interface DevToolsMessage {
  id?: number;
  method?: string;
  params?: Record<string, unknown>;
  result?: Record<string, unknown>;
  error?: { message: string };
  sessionId?: string;
}

export class DevTools {
  private lastId = 0;
  private rest = "";
  private readonly waiting = new Map<number, (reply: DevToolsMessage) => void>();

  constructor(
    private readonly toBrowser: Writable,
    fromBrowser: Readable,
    private readonly onEvent: (event: DevToolsMessage) => void,
  ) {
    fromBrowser.setEncoding("utf8");
    fromBrowser.on("data", (text: string) => this.read(text));
    // Ignores errors, because the browser may close while a message is being written.
    toBrowser.on("error", () => {});
  }

  send(method: string, params: object = {}, sessionId?: string): Promise<Record<string, unknown>> {
    const id = ++this.lastId;
    return new Promise((resolve, reject) => {
      this.waiting.set(id, ({ result, error }) =>
        error ? reject(new Error(`${method}: ${error.message}`)) : resolve(result ?? {}),
      );
      this.toBrowser.write(`${JSON.stringify({ id, method, params, sessionId })}\0`);
    });
  }

  private read(text: string): void {
    const messages = (this.rest + text).split("\0");
    this.rest = messages.pop()!;
    for (const message of messages) {
      const reply: DevToolsMessage = JSON.parse(message);
      if (reply.id === undefined) this.onEvent(reply);
      else {
        this.waiting.get(reply.id)?.(reply);
        this.waiting.delete(reply.id);
      }
    }
  }
}
