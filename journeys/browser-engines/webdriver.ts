// A small client for WebDriver, the standard for controlling browsers. The few commands needed here don't justify a
// package.

import { once } from "node:events";
import { connect } from "node:net";

export interface BrowserWindow {
  open(address: string): Promise<void>;
  run<Answer>(script: string): Promise<Answer>;
  click(x: number, y: number): Promise<void>;
  back(): Promise<void>;
  /** "\n" presses the Enter key. */
  type(text: string): Promise<void>;
  close(): Promise<void>;
}

/**
 * The commands that both protocols have in common. Each connect function translates these names
 * into its own and returns a reply's bare value, so webDriverWindow needn't know which one it
 * uses.
 */
type Send = (command: "open" | "run" | "act" | "back", parameters: object) => Promise<unknown>;

export async function connectToDriver(address: string, capabilities: object): Promise<Send> {
  // Replies wrap their content in `value`, also on failure, when it holds an error code and a
  // message. The code stands in when the message is empty.
  const ask = async <Value>(path: string, body: object): Promise<Value> => {
    const answer = await fetch(address + path, { method: "POST", body: JSON.stringify(body) });
    const { value } = (await answer.json()) as { value: Value };
    if (answer.ok) return value;
    const { error, message } = value as { error: string; message: string };
    throw new Error(message || error);
  };
  const wanted = { capabilities: { alwaysMatch: capabilities } };
  const { sessionId } = await ask<{ sessionId: string }>("/session", wanted);
  const paths = { open: "url", run: "execute/sync", act: "actions", back: "back" };
  return (command, parameters) => ask(`/session/${sessionId}/${paths[command]}`, parameters);
}

/**
 * Connects to a running Firefox directly, because Firefox needs no driver program. Each message begins with its length,
 * and replies arrive in the order of the requests.
 */
export async function connectToFirefox(port: number): Promise<Send> {
  const socket = connect(port, "127.0.0.1");
  // Bytes that no message has used yet. One chunk may hold part of a message or several messages.
  let received = Buffer.alloc(0);
  socket.on("data", (data) => {
    received = Buffer.concat([received, data]);
  });
  const nextMessage = async () => {
    for (;;) {
      // For `13:[1,1,null,{}]`, start is 3 and end is 16. Without a colon start is 0, so the loop
      // waits for more data.
      const start = received.indexOf(":") + 1;
      const end = start + Number(received.toString("utf8", 0, start - 1));
      if (start > 0 && received.length >= end) {
        const message = JSON.parse(received.toString("utf8", start, end));
        received = received.subarray(end);
        return message;
      }
      // The listener above was added first, so the chunk is already in the buffer when this wait
      // ends.
      await once(socket, "data");
    }
  };
  const ask = async (command: string, parameters: object) => {
    const message = JSON.stringify([0, 0, `WebDriver:${command}`, parameters]);
    // Counts bytes, not characters: é counts as two.
    socket.write(`${Buffer.byteLength(message)}:${message}`);
    const [, , error, answer] = await nextMessage();
    if (error) throw new Error(error.message);
    return answer;
  };
  // Firefox greets each new connection. Left unread, the greeting would be taken for the reply to
  // NewSession.
  await nextMessage();
  await ask("NewSession", {});
  const names = { open: "Navigate", run: "ExecuteScript", act: "PerformActions", back: "Back" };
  return async (command, parameters) => (await ask(names[command], parameters)).value;
}

const enterKey = "\uE007";

export function webDriverWindow(send: Send, close: () => Promise<void>): BrowserWindow {
  // The type also serves as the id of the input device.
  const act = async (type: string, actions: object[]) =>
    void (await send("act", { actions: [{ type, id: type, actions }] }));
  return {
    open: async (url) => void (await send("open", { url })),
    run: <Answer>(script: string) => send("run", { script, args: [] }) as Promise<Answer>,
    click: (x, y) =>
      act("pointer", [
        { type: "pointerMove", x, y },
        { type: "pointerDown", button: 0 },
        { type: "pointerUp", button: 0 },
      ]),
    back: async () => void (await send("back", {})),
    type: (text) => {
      // Spreading splits the text by code points, so an emoji stays one key.
      const keys = [...text.replace("\n", enterKey)];
      return act(
        "key",
        keys.flatMap((value) => [
          { type: "keyDown", value },
          { type: "keyUp", value },
        ]),
      );
    },
    close,
  };
}
