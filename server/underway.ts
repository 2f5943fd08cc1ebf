import type { ServerResponse } from "node:http";
import type { Socket } from "node:net";
import type { FastifyInstance, FastifyReply } from "fastify";

// Answers that nobody reads and forms that never end stay in memory: whoever asks for more of them at a time than any
// browser does is refused, before everybody suffers.

/** Browsers and proxies send one request after the other, and a device its lists in a row. */
const mostOnConnection = 50;

/** What ends with each connection. */
const ends = new WeakMap<Socket, Set<() => void>>();

function endsOf(socket: Socket): Set<() => void> {
  const known = ends.get(socket);
  if (known) return known;
  const all = new Set<() => void>();
  ends.set(socket, all);
  socket.once("close", () => {
    for (const end of all) end();
    all.clear();
  });
  return all;
}

/** Calls `end` when the answer is out, or its connection gone: one that waits behind others hears nothing of that. */
function whenOver(reply: ServerResponse, end: () => void): void {
  const { socket } = reply.req;
  if (socket.destroyed) {
    end();
    return;
  }
  const all = endsOf(socket);
  all.add(end);
  reply.once("close", () => {
    if (all.delete(end)) end();
  });
}

export function limitConnections(server: FastifyInstance): void {
  server.addHook("onRequest", ({ raw: { socket } }, reply, goOn) => {
    if (!socket.destroyed && endsOf(socket).size < mostOnConnection) {
      // An answer that waits behind others would keep its file open for ever.
      whenOver(reply.raw, () => reply.raw.destroyed || reply.raw.emit("close"));
      goOn();
    } else {
      socket.destroy();
      reply.hijack();
    }
  });
}

/** Room that requests take while they are under way. One sender, or one learner, gets a part of it. */
export class Room {
  private taken = 0;
  private readonly takenBy = new Map<string, number>();

  constructor(
    private readonly forOne: number,
    private readonly forAll = Number.POSITIVE_INFINITY,
  ) {}

  /** False when there is not enough left. */
  take(who: string, size: number, reply: FastifyReply): boolean {
    if (this.taken + size > this.forAll || (this.takenBy.get(who) ?? 0) + size > this.forOne) return false;
    this.add(who, size);
    whenOver(reply.raw, () => this.add(who, -size));
    return true;
  }

  private add(who: string, size: number): void {
    this.taken += size;
    const now = (this.takenBy.get(who) ?? 0) + size;
    if (now > 0) this.takenBy.set(who, now);
    else this.takenBy.delete(who);
  }
}

export function refuseForNow(reply: FastifyReply): FastifyReply {
  return reply.code(503).type("text/plain; charset=utf-8").send("Too much at a time.");
}
