import { expect, test, vi } from "vitest";
import { networkOf, RateLimit } from "./rate-limits.ts";

test.each([
  ["an IPv4 address", "203.0.113.7", "203.0.113.7"],
  ["an IPv4 address on a server that listens on IPv6", "::ffff:203.0.113.7", "203.0.113.7"],
  ["an IPv4 address in hexadecimal", "::FFFF:cb00:7107", "203.0.113.7"],
  ["an IPv6 address", "2001:db8:1:2:aaaa:bbbb:cccc:dddd", "2001:db8:1::/48"],
  ["an IPv6 address with capitals and zeros", "2001:0DB8:0001:0002::1", "2001:db8:1::/48"],
  ["an IPv6 address without the zeros of its network", "2001:db8::1", "2001:db8:0::/48"],
  ["an IPv6 address without the zeros after its network", "2001:db8:1::", "2001:db8:1::/48"],
  ["an IPv6 address without the zeros at its beginning", "::1:2:3:4:5:6", "0:0:1::/48"],
  ["the address of the server's own computer", "::1", "0:0:0::/48"],
  ["an IPv6 address with the name of a network card", "fe80::1%eth0", "fe80:0:0::/48"],
  ["an address that the proxy doesn't know", "unknown", "unknown"],
])("the network of %s", (_, ip, sender) => expect(networkOf({ ip })).toBe(sender));

test("a limit ends on time even if the system clock is set back", () => {
  vi.useFakeTimers({ toFake: ["Date", "performance"] });
  const limit = new RateLimit(1, 15);
  limit.count("ana", "guess");
  expect(limit.isReached("ana")).toBe(true);
  vi.setSystemTime(Date.now() - 86_400_000);
  vi.advanceTimersByTime(15 * 60_000);
  expect(limit.isReached("ana")).toBe(false);
  vi.useRealTimers();
});
