/** The server makes a picture or recording at its first request, and replies with this status until it is ready. */
const statusGenerating = 202;

export interface DownloadOptions {
  /** How long a download may go without new data. A slow download may take longer as a whole. */
  timeoutMs?: number;
  cache?: RequestCache;
  onProgress?(): void;
}

/** Returns the reply when the whole file has arrived. */
export async function fetchWhole(
  address: string,
  { timeoutMs, cache, onProgress }: DownloadOptions = {},
): Promise<Response> {
  const controller = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const restartTimer = () => {
    clearTimeout(timer);
    if (timeoutMs) timer = setTimeout(() => controller.abort(), timeoutMs);
  };
  try {
    for (;;) {
      restartTimer();
      const reply = await fetch(address, { signal: controller.signal, cache });
      const file = await readBody(reply, () => {
        restartTimer();
        onProgress?.();
      });
      if (reply.status !== statusGenerating) return new Response(file, reply);
    }
  } finally {
    clearTimeout(timer);
  }
}

async function readBody(reply: Response, onProgress: () => void): Promise<Blob> {
  const parts: BlobPart[] = [];
  const reader = reply.body?.getReader();
  for (;;) {
    onProgress();
    const part = await reader?.read();
    if (!part?.value) return new Blob(parts, { type: reply.headers.get("Content-Type") ?? "" });
    parts.push(part.value);
  }
}
