import { expect, test } from "vitest";
import { networkAddressOf } from "./rate-limits.ts";

test.each([
  ["an IPv4 address stands for itself", "203.0.113.7", "203.0.113.7"],
  ["also where the server listens on IPv6", "::ffff:203.0.113.7", "203.0.113.7"],
  ["and in hexadecimal", "::FFFF:cb00:7107", "203.0.113.7"],
  ["an IPv6 address for its network", "2001:db8:1:2:aaaa:bbbb:cccc:dddd", "2001:db8:1::/48"],
  ["however it is written", "2001:0DB8:0001:0002::1", "2001:db8:1::/48"],
  ["with zeros left out in its network", "2001:db8::1", "2001:db8:0::/48"],
  ["or behind it", "2001:db8:1::", "2001:db8:1::/48"],
  ["or before it", "::1:2:3:4:5:6", "0:0:1::/48"],
  ["of one's own machine", "::1", "0:0:0::/48"],
  ["with the name of a network card", "fe80::1%eth0", "fe80:0:0::/48"],
  ["what a proxy doesn't know", "unknown", "unknown"],
])("%s", (_, ip, sender) => expect(networkAddressOf({ ip })).toBe(sender));
