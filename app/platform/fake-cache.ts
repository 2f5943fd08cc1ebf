export class FakeCache {
  private readonly files = new Map<string, Response>();
  private key = (request: string | { url: string }) =>
    new URL(typeof request === "string" ? request : request.url, location.href).href;

  match = async (request: string | { url: string }) => this.files.get(this.key(request))?.clone();
  put = async (request: string, file: Response) => void this.files.set(this.key(request), file);
  keys = async () => [...this.files.keys()].map((url) => ({ url }));
  async delete(request: string | { url: string }, { ignoreSearch = false } = {}): Promise<void> {
    const pathOf = (url: string) => (ignoreSearch ? url.split("?")[0] : url);
    for (const url of this.files.keys())
      if (pathOf(url) === pathOf(this.key(request))) this.files.delete(url);
  }
}
