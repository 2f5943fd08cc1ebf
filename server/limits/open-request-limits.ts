// Limits what connections take of the server's memory. Otherwise an attacker could fill it with forms that never end,
// and with replies that nobody reads.

import type { Socket } from "node:net";
import type { FastifyInstance, FastifyReply, FastifyRequest } from "fastify";
import { networkOf } from "./rate-limits.ts";

/** A whole school may share a network. When it logs in at once, a thousand requests wait for their turn. */
const mostPerNetwork = 64 * 2 ** 20;
const mostForAll = 2 * mostPerNetwork;
/** A connection counts at least this much, even if nothing is sent on it. */
const bytesPerConnection = 8 * 1024;

interface Connection {
  network: string;
  hasOpenRequest: boolean;
  /** How many bytes the finished requests had. */
  finishedBytes: number;
  /** True if the reply is a file that the server keeps in memory anyway. */
  sendsSharedFile?: boolean;
}

/**
 * Limits all requests. Hooks don't run for those whose address can't be parsed, so these need the returned function: it
 * returns false, and ends the connection, if the request before has no reply yet.
 */
export function limitOpenRequests(
  server: FastifyInstance,
): (request: FastifyRequest, reply: FastifyReply) => boolean {
  /** The connection with the newest request is the last one. */
  const connections = new Map<Socket, Connection>();
  const track = (socket: Socket, network: string): Connection => {
    const connection = connections.get(socket) ?? { network, hasOpenRequest: false, finishedBytes: 0 };
    if (!connections.delete(socket)) socket.once("close", () => connections.delete(socket));
    connections.set(socket, connection);
    return Object.assign(connection, { network });
  };
  server.server.on("connection", (socket) => track(socket, networkOf({ ip: socket.remoteAddress })));

  const acceptRequest = (request: FastifyRequest, reply: FastifyReply): boolean => {
    const { socket } = request.raw;
    // Browsers and proxies wait for the reply before they send another request on the same connection.
    if (socket.destroyed || connections.get(socket)?.hasOpenRequest) {
      socket.destroy();
      reply.hijack();
      return false;
    }
    const connection = track(socket, networkOf(request));
    connection.hasOpenRequest = true;
    reply.raw.once("close", () => {
      connection.hasOpenRequest = false;
      connection.finishedBytes = socket.bytesRead;
    });
    return true;
  };
  server.addHook("onRequest", (request, reply, next) => {
    if (acceptRequest(request, reply)) next();
  });
  server.addHook("onRequest", ({ headers }, reply, next) => {
    // Without a length, a form could arrive in chunks of one byte, which take long to read. Browsers and
    // proxies always send the length.
    if (headers["transfer-encoding"])
      reply.code(411).header("Connection", "close").type("text/plain").send("The form lacks its length.");
    else next();
  });
  server.addHook("onSend", async ({ raw }, _reply, payload) => {
    const connection = connections.get(raw.socket);
    if (connection) connection.sendsSharedFile = Buffer.isBuffer(payload);
  });

  /** Closes the connections whose last request is the oldest, if their network or all together have too much. */
  const closeOldest = () => {
    let taken = 0;
    const takenBy = new Map<string, number>();
    for (const [socket, { network, finishedBytes, sendsSharedFile }] of [...connections].reverse()) {
      const unsent = sendsSharedFile ? 0 : socket.writableLength;
      const size = bytesPerConnection + socket.bytesRead - finishedBytes + unsent;
      const takenByNetwork = (takenBy.get(network) ?? 0) + size;
      takenBy.set(network, takenByNetwork);
      const isOverShare = takenByNetwork > mostPerNetwork;
      if (!isOverShare) taken += size;
      if (isOverShare || taken > mostForAll) socket.destroy();
    }
  };
  const timer = setInterval(closeOldest, 250).unref();
  server.addHook("onClose", async () => clearInterval(timer));
  return acceptRequest;
}
