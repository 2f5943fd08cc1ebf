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
  /** Somebody guessed too often at passwords or codes. */
  | { kind: "too many tries" }
  /** The device knew that it has no connection. */
  | { kind: "unsendable" };

/** Asks the server and waits for its answer, but not for ever. Only status 200 counts as one. */
export async function postToServer(
  { requests, scope }: Pick<Platform, "requests" | "scope">,
  endpoint: Endpoint,
  fields: Record<string, string>,
  timeoutMs: number,
): Promise<Answer> {
  const pending = requests.post(endpointAddress(endpoint), fields);
  const timer = scope.child();
  timer.after("give up", timeoutMs, () => pending.abort());
  const reply = await pending.reply;
  timer.end();
  if (reply.kind === "unsendable") return reply;
  if (reply.kind === "answered" && reply.status === 200) return { kind: "text", text: reply.text };
  if (reply.kind === "answered" && reply.status === 429) return { kind: "too many tries" };
  return { kind: "silence" };
}

/** The server takes forms of 20 kB, in which a character has up to nine. */
export const longestMessage = 2000;

export const tooManyTries = "Too many tries. Please wait a quarter of an hour.";

/** An answer that carries data is longer than this many characters; a refusal is not. */
const shortestAnswer = { getContent: 501, getContent2: 501, findUsers: 11 };

/** The data of an answer; null when the server refused, or when something else (an error page) answered for it. */
export function dataIn(endpoint: keyof typeof shortestAnswer, text: string): string | null {
  return text === "false" || isPage(text) || text.length < shortestAnswer[endpoint] ? null : text;
}

function isPage(text: string): boolean {
  return text.trimStart().startsWith("<");
}

/** The answer to a reset request begins with a number, 0 for "not found". */
export function resetOutcome(answer: Answer): "done" | "not found" | Exclude<Answer["kind"], "text"> {
  if (answer.kind !== "text") return answer.kind;
  if (isPage(answer.text)) return "silence";
  return Number(answer.text.split(",")[0]) === 0 ? "not found" : "done";
}

export const connectionFailure =
  "Couldn't connect to the server. Please try again when a connection is available.";

/** An empty entry of a list travels as "0". */
export function fillEmptyEntries(value: string): string {
  if (!value.includes(":")) return value;
  return value
    .split(":")
    .map((entry) => entry || "0")
    .join(":");
}
