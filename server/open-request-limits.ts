// Limits how many requests can be open. Otherwise an attacker could fill the memory with requests that never end.

import type { ServerResponse } from "node:http";
import type { Socket } from "node:net";
import type { FastifyInstance, FastifyReply } from "fastify";

/**
 * A connection with this many unanswered requests is closed. Browsers and proxies wait for each reply, so they never
 * reach the limit.
 */
const maxRequestsPerConnection = 50;

const repliesOn = new WeakMap<Socket, Set<ServerResponse>>();

function openRepliesOn(socket: Socket): Set<ServerResponse> {
  const known = repliesOn.get(socket);
  if (known) return known;
  const replies = new Set<ServerResponse>();
  repliesOn.set(socket, replies);
  socket.once("close", () => {
    // Node tells only the first of these replies that the connection is closed. The others must know it, too,
    // to release their files and memory.
    for (const reply of replies) reply.emit("close");
  });
  return replies;
}

export function limitOpenRequests(server: FastifyInstance): void {
  server.addHook("onRequest", ({ raw: { socket } }, reply, next) => {
    const replies = openRepliesOn(socket);
    if (socket.destroyed || replies.size >= maxRequestsPerConnection) {
      socket.destroy();
      reply.hijack();
      return;
    }
    replies.add(reply.raw);
    reply.raw.once("close", () => replies.delete(reply.raw));
    next();
  });
  server.addHook("onRequest", ({ headers }, reply, next) => {
    // Without a length, a form could arrive in chunks of one byte, which take long to read. Browsers and
    // proxies always send the length.
    if (headers["transfer-encoding"])
      reply.code(411).header("Connection", "close").type("text/plain").send("The form lacks its length.");
    else next();
  });
}

/** Limits a resource that open requests use, such as memory: in total, and for each sender. */
export class ResourceQuota {
  private taken = 0;
  private readonly takenBy = new Map<string, number>();

  constructor(
    private readonly forOne: number,
    private readonly forAll = Number.POSITIVE_INFINITY,
  ) {}

  /** Reserves a part of the quota until the request ends. Returns false if too little is left. */
  reserve(who: string, size: number, reply: FastifyReply): boolean {
    if (this.taken + size > this.forAll || (this.takenBy.get(who) ?? 0) + size > this.forOne) return false;
    // Reserves nothing if the connection is closed already, because nothing would release the part again.
    if (reply.raw.req.socket.destroyed) return true;
    this.add(who, size);
    reply.raw.once("close", () => this.add(who, -size));
    return true;
  }

  private add(who: string, size: number): void {
    this.taken += size;
    const now = (this.takenBy.get(who) ?? 0) + size;
    if (now > 0) this.takenBy.set(who, now);
    else this.takenBy.delete(who);
  }
}

export function sendOverloaded(reply: FastifyReply): FastifyReply {
  return reply.code(503).type("text/plain; charset=utf-8").send("Too much at a time.");
}
