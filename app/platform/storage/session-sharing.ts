// Copies a login from a window with the app to the login pages of the account server, because each window has its own
// `sessionStorage`.

const channelName = "session";
/**
 * How long to wait until another window sends its login. Long, because browsers slow down windows in the background.
 */
const timeoutMs = 3000;

type Session = Record<string, string>;

export function shareSession(): void {
  const channel = new BroadcastChannel(channelName);
  channel.onmessage = ({ data }: MessageEvent<Session | "ask">) => {
    if (data === "ask" && sessionStorage.getItem("LOGGEDIN")) channel.postMessage({ ...sessionStorage });
  };
}

export async function copySessionFromOtherWindow(): Promise<void> {
  const channel = new BroadcastChannel(channelName);
  const session = await new Promise<Session>((resolve) => {
    setTimeout(() => resolve({}), timeoutMs);
    channel.onmessage = ({ data }: MessageEvent<Session | "ask">) => data !== "ask" && resolve(data);
    channel.postMessage("ask");
  });
  channel.close();
  for (const [key, value] of Object.entries(session)) sessionStorage.setItem(key, value);
}
