// Copies the session of one window to another. Each window has its own session store, so the teacher's page
// takes over the session of a window in which the app is open.

const channelName = "session";
/** How long to wait for the session of another window. Windows in the background may answer late. */
const timeoutMs = 3000;

type Session = Record<string, string>;

/**
 * Sends this window's session to windows that ask for one. Stays silent if nobody is logged in here, so that
 * another window can answer.
 */
export function shareSession(): void {
  const channel = new BroadcastChannel(channelName);
  channel.onmessage = ({ data }: MessageEvent<Session | "ask">) => {
    if (data === "ask" && sessionStorage.getItem("LOGGEDIN")) channel.postMessage({ ...sessionStorage });
  };
}

/** Copies the session of another window. Does nothing if no window answers. */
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
