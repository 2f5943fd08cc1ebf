/** For tests: what a browser keeps under a name, by address. */
export class FakeCache {
  private readonly files = new Map<string, Response>();
  private key = (asked: string | { url: string }) =>
    new URL(typeof asked === "string" ? asked : asked.url, location.href).href;

  match = async (asked: string | { url: string }) => this.files.get(this.key(asked))?.clone();
  put = async (asked: string, file: Response) => void this.files.set(this.key(asked), file);
  keys = async () => [...this.files.keys()].map((url) => ({ url }));
  async delete(asked: string | { url: string }, { ignoreSearch = false } = {}): Promise<void> {
    const place = (url: string) => (ignoreSearch ? url.split("?")[0] : url);
    for (const url of this.files.keys()) if (place(url) === place(this.key(asked))) this.files.delete(url);
  }
}
