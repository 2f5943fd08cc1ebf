import { randomBytes } from "node:crypto";
import { isIPv6 } from "node:net";

export class TooManyTries extends Error {}

/**
 * Whom limits count a request for: an IPv4 address, or the IPv6 network that providers give to one customer.
 */
export function senderOf({ ip }: { ip: string | undefined }): string {
  // Whoever is gone has no address any more.
  const [address = ""] = (ip ?? "").split("%");
  if (!isIPv6(address)) return address;
  // Written in one way, whatever a proxy makes of it.
  const [start = "", end] = new URL(`http://[${address}]`).hostname.slice(1, -1).split("::");
  const [first, last] = [start, end ?? ""].map((groups) => groups.split(":").filter(Boolean));
  const groups = [...first!, ...Array(8 - first!.length - last!.length).fill("0"), ...last!];
  // A server that listens on both kinds of address sees IPv4 ones in this form.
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
 * Counts what somebody tries within a stretch of time. The same try repeated counts once. Time is the server's own: a
 * clock that is set back would lock people out until it has caught up.
 */
export class RateLimit {
  private readonly tries = new Map<string, { since: number; seen: Set<string> }>();

  constructor(
    private readonly most: number,
    private readonly minutes: number,
    private readonly now: () => number = () => performance.now(),
  ) {}

  isReached(who: string, most = this.most): boolean {
    return (this.current(who)?.seen.size ?? 0) >= most;
  }

  hasSeen(who: string, attempt: string): boolean {
    return this.current(who)?.seen.has(attempt) ?? false;
  }

  /** Without a name each try is one of its own. */
  count(who: string, attempt = randomBytes(8).toString("hex")): void {
    const known = this.current(who);
    if (known) {
      if (known.seen.size < this.most) known.seen.add(attempt);
    } else {
      this.deleteExpired();
      this.tries.set(who, { since: this.now(), seen: new Set([attempt]) });
    }
  }

  forget(who: string): void {
    this.tries.delete(who);
  }

  private current(who: string) {
    const known = this.tries.get(who);
    return known && this.now() - known.since < this.minutes * 60_000 ? known : undefined;
  }

  /** Entries stand in the order of their age: the old ones come first. */
  private deleteExpired(): void {
    for (const who of this.tries.keys()) {
      if (this.current(who) && this.tries.size < 100_000) return;
      this.tries.delete(who);
    }
  }
}
