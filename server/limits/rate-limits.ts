import { isIPv6 } from "node:net";

export class TooManyTriesError extends Error {}

/**
 * Returns an IPv4 address, or the first 48 bits of an IPv6 address, which belong to one customer's network.
 */
export function networkOf({ ip }: { ip: string | undefined }): string {
  // An IPv6 address may end with the name of a network card: "fe80::1%eth0".
  const [address = ""] = (ip ?? "").split("%");
  if (!isIPv6(address)) return address;
  // `URL` shortens an IPv6 address: "::" stands for groups of zeros.
  const [start = "", end] = new URL(`http://[${address}]`).hostname.slice(1, -1).split("::");
  const [first, last] = [start, end ?? ""].map((groups) => groups.split(":").filter(Boolean));
  const groups = [...first!, ...Array(8 - first!.length - last!.length).fill("0"), ...last!];
  // A server that listens on IPv6 sees IPv4 addresses as "::ffff:203.0.113.7".
  const isIPv4 = groups.slice(0, 6).join(":") === "0:0:0:0:0:ffff";
  return isIPv4 ? ipv4Of(groups[6], groups[7]) : `${groups.slice(0, 3).join(":")}::/48`;
}

function ipv4Of(...groups: string[]): string {
  return groups
    .map((group) => Number.parseInt(group, 16))
    .flatMap((number) => [number >> 8, number & 255])
    .join(".");
}

/**
 * Limits attempts within a period. Uses a monotonic clock: if the system clock were set back, people would
 * stay locked out.
 */
export class RateLimit {
  private readonly tries = new Map<string, { since: number; seen: Set<string | symbol> }>();

  constructor(
    private readonly most: number,
    private readonly minutes: number,
  ) {}

  isReached(who: string, most = this.most): boolean {
    return (this.currentEntry(who)?.seen.size ?? 0) >= most;
  }

  hasSeen(who: string, attempt: string): boolean {
    return this.currentEntry(who)?.seen.has(attempt) ?? false;
  }

  /**
   * Counts an attempt, and returns true if it was the last one allowed. Repeats of the same `attempt`, for example of the
   * same wrong password, count only once.
   */
  count(who: string, attempt: string | symbol = Symbol()): boolean {
    const { seen } = this.currentEntry(who) ?? this.newEntry(who);
    if (seen.size >= this.most) return false;
    return seen.add(attempt).size === this.most;
  }

  forget(who: string): void {
    this.tries.delete(who);
  }

  private newEntry(who: string) {
    this.deleteExpired();
    const entry = { since: performance.now(), seen: new Set<string | symbol>() };
    this.tries.set(who, entry);
    return entry;
  }

  private currentEntry(who: string) {
    const known = this.tries.get(who);
    return known && performance.now() - known.since < this.minutes * 60_000 ? known : undefined;
  }

  /**
   * Deletes expired entries, and the oldest ones if there are 100,000. The map is sorted by age, so the search
   * ends at the first entry that stays.
   */
  private deleteExpired(): void {
    for (const who of this.tries.keys()) {
      if (this.currentEntry(who) && this.tries.size < 100_000) return;
      this.tries.delete(who);
    }
  }
}
