import type { ServerResponse } from "node:http";
import type { Socket } from "node:net";
import type { FastifyInstance, FastifyReply } from "fastify";

// Answers that nobody reads and forms that never end stay in memory: whoever asks for more of them at a time than any
// browser does is refused, before everybody suffers.

/** Browsers and proxies send one request after the other, and a device its lists in a row. */
const mostOnConnection = 50;

const answersOn = new WeakMap<Socket, Set<ServerResponse>>();

/** The answers that are under way on a connection. Each hears "close" when it is out, or the connection gone. */
function openAnswersOn(socket: Socket): Set<ServerResponse> {
  const known = answersOn.get(socket);
  if (known) return known;
  const answers = new Set<ServerResponse>();
  answersOn.set(socket, answers);
  socket.once("close", () => {
    // Node tells only the first one: those that wait behind it would keep their files open for ever.
    for (const answer of answers) answer.emit("close");
  });
  return answers;
}

export function limitConnections(server: FastifyInstance): void {
  server.addHook("onRequest", ({ headers, raw: { socket } }, reply, goOn) => {
    const answers = openAnswersOn(socket);
    if (socket.destroyed || answers.size >= mostOnConnection) {
      socket.destroy();
      reply.hijack();
      return;
    }
    answers.add(reply.raw);
    reply.raw.once("close", () => answers.delete(reply.raw));
    // Browsers and proxies tell how long a form is. One in chunks may have chunks of a byte, which take long to read.
    if (headers["transfer-encoding"])
      reply.code(411).header("Connection", "close").type("text/plain").send("The form lacks its length.");
    else goOn();
  });
}

/** Room that requests take while they are under way. One sender, or one learner, gets a part of it. */
export class Quota {
  private taken = 0;
  private readonly takenBy = new Map<string, number>();

  constructor(
    private readonly forOne: number,
    private readonly forAll = Number.POSITIVE_INFINITY,
  ) {}

  /** False when there is not enough left. */
  reserve(who: string, size: number, reply: FastifyReply): boolean {
    if (this.taken + size > this.forAll || (this.takenBy.get(who) ?? 0) + size > this.forOne) return false;
    // Whoever is gone takes none.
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
