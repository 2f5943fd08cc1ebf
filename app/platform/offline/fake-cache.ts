export class FakeCache {
  private readonly files = new Map<string, Response>();

  constructor(private readonly takeRoom: () => void) {}

  private key = (request: string | { url: string }) =>
    new URL(typeof request === "string" ? request : request.url, location.href).href;

  match = async (request: string | { url: string }) => this.files.get(this.key(request))?.clone();
  async put(request: string | { url: string }, file: Response): Promise<void> {
    this.takeRoom();
    this.files.set(this.key(request), file);
  }
  keys = async () => [...this.files.keys()].map((url) => ({ url }));
  delete = async (request: string | { url: string }) => void this.files.delete(this.key(request));
}

export class FakeCaches {
  private readonly caches = new Map<string, FakeCache>();
  /** How many more files the device can store. */
  room = Number.POSITIVE_INFINITY;

  async open(name: string): Promise<FakeCache> {
    const cache = this.caches.get(name) ?? new FakeCache(() => this.takeRoom());
    this.caches.set(name, cache);
    return cache;
  }
  keys = async () => [...this.caches.keys()];
  delete = async (name: string) => this.caches.delete(name);
  async match(address: string): Promise<Response | undefined> {
    for (const cache of this.caches.values()) {
      const file = await cache.match(address);
      if (file) return file;
    }
  }

  private takeRoom(): void {
    if (this.room === 0) throw new DOMException("full", "QuotaExceededError");
    this.room--;
  }
}
