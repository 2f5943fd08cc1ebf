import { config } from "../config.ts";
import type { Platform } from "../platform/platform.ts";

// How the app talks to the account server: one form-encoded request per question or change.

export type Endpoint =
  | "getContent"
  | "update"
  | "updateGroup"
  | "findUsers"
  | "getContent2"
  | "update2"
  | "sendReset"
  | "sendReset2"
  | "resetCode"
  | "prompt";

export function endpointAddress(endpoint: Endpoint): string {
  return `${config.accountServerBase}/php/${endpoint}.php`;
}

export type Answer =
  | { kind: "text"; text: string }
  /** No usable answer in time: the server is slow, broken or out of reach. */
  | { kind: "silence" }
  /** The device knew that it has no connection. */
  | { kind: "unsendable" };

/** Asks the server and waits for its answer, but not for ever. Only status 200 counts as one. */
export async function ask(
  { requests, scope }: Pick<Platform, "requests" | "scope">,
  endpoint: Endpoint,
  fields: Record<string, string>,
  patienceMs: number,
): Promise<Answer> {
  const pending = requests.post(endpointAddress(endpoint), fields);
  const patience = scope.child();
  patience.after("give up", patienceMs, () => pending.abort());
  const reply = await pending.reply;
  patience.end();
  if (reply.kind === "unsendable") return reply;
  if (reply.kind === "answered" && reply.status === 200) return { kind: "text", text: reply.text };
  return { kind: "silence" };
}

/** An answer that carries data is longer than this many characters; a refusal is not. */
const shortestAnswer = { getContent: 501, getContent2: 501, findUsers: 11 };

/** The data of an answer; null when the server refused, or when something else (an error page) answered for it. */
export function dataIn(endpoint: keyof typeof shortestAnswer, text: string): string | null {
  const isPage = text.trimStart().startsWith("<");
  return text === "false" || isPage || text.length < shortestAnswer[endpoint] ? null : text;
}

/** Whether the server did what a reset request asked for. It answers with a number first; 0 is "not found". */
export function isDone(resetReply: string): boolean {
  return Number(resetReply.split(",")[0]) !== 0;
}

/** An empty entry of a list travels as "0". */
export function fillEmptyEntries(value: string): string {
  if (!value.includes(":")) return value;
  return value
    .split(":")
    .map((entry) => entry || "0")
    .join(":");
}
