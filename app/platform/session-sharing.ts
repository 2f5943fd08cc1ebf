// Each window has a session store of its own. The teacher's page takes over that of a window with the app.

const channelName = "session";
/** A window behind others may be slow to answer. */
const patienceMs = 3000;

type Session = Record<string, string>;

/** Sends this window's session to windows that ask for one. Without a login in it another window has to answer. */
export function shareSession(): void {
  const channel = new BroadcastChannel(channelName);
  channel.onmessage = ({ data }: MessageEvent<Session | "ask">) => {
    if (data === "ask" && sessionStorage.getItem("LOGGEDIN")) channel.postMessage({ ...sessionStorage });
  };
}

/** Copies the session of another window. Does nothing when none answers. */
export async function takeOverSession(): Promise<void> {
  const channel = new BroadcastChannel(channelName);
  const session = await new Promise<Session>((resolve) => {
    setTimeout(() => resolve({}), patienceMs);
    channel.onmessage = ({ data }: MessageEvent<Session | "ask">) => data !== "ask" && resolve(data);
    channel.postMessage("ask");
  });
  channel.close();
  for (const [key, value] of Object.entries(session)) sessionStorage.setItem(key, value);
}
