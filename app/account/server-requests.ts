import type { Platform } from "../platform/platform.ts";
import { type Endpoint, endpointAddress } from "./endpoint-address.ts";

type ServerAnswer =
  | { kind: "text"; text: string }
  /** No usable answer came in time: the server is slow, broken or unreachable. */
  | { kind: "silence" }
  | { kind: "too many tries" }
  /** The device is offline. */
  | { kind: "unsendable" };

export async function postToServer(
  { requests, scope }: Pick<Platform, "requests" | "scope">,
  endpoint: Endpoint,
  fields: Record<string, string>,
  timeoutMs: number,
): Promise<ServerAnswer> {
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

/**
 * The longest message that learners can send, in characters. The server accepts forms up to 20 kB, and an encoded
 * character takes up to nine bytes.
 */
export const maxMessageLength = 2000;

export const tooManyTriesText = "Too many tries. Please wait a quarter of an hour.";

/** The length of the shortest answer that contains data. Refusals are shorter. */
const shortestAnswer = { getContent: 501, getContent2: 501, findUsers: 11 };

export function dataOfAnswer(endpoint: keyof typeof shortestAnswer, text: string): string | null {
  return text === "false" || isPage(text) || text.length < shortestAnswer[endpoint] ? null : text;
}

function isPage(text: string): boolean {
  return text.trimStart().startsWith("<");
}

export function passwordResetOutcome(
  answer: ServerAnswer,
): "done" | "not found" | Exclude<ServerAnswer["kind"], "text"> {
  if (answer.kind !== "text") return answer.kind;
  if (isPage(answer.text)) return "silence";
  // The answer begins with 0 if the server found no such account or code.
  return Number(answer.text.split(",")[0]) === 0 ? "not found" : "done";
}

export const connectionFailureText =
  "Couldn't connect to the server. Please try again when a connection is available.";
