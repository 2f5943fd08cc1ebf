/*
 * Checks three things: which device a kind of build counts as in a given browser, that unknown
 * kinds are refused, and that a slash at the end of the server address isn't doubled.
 */
import { expect, test, vi } from "vitest";
import { buildFeaturesOf, featuresByBuildKind } from "./build-kinds.ts";
import { deviceKindOf } from "./config.ts";

const iPhone =
  "Mozilla/5.0 (iPhone; CPU iPhone OS 18_0 like Mac OS X) AppleWebKit/605.1.15 Version/18.0 Mobile/15E148";
const laptop =
  "Mozilla/5.0 (Windows NT 10.0; Win64; x64) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/140.0.0.0";

// The first two rows pair a kind with the other device's browser, so they show that a fixed device
// wins over the user agent.
test.each([
  ["androidOFFLINE", laptop, "phone"],
  ["windows", iPhone, "computer"],
  ["pwa", iPhone, "phone"],
  ["pwa", laptop, "computer"],
  // If the browser is unknown, as on the server, a computer is assumed.
  ["pwa", undefined, "computer"],
])("%s in %s is %s", (kind, userAgent, device) => {
  expect(deviceKindOf(buildFeaturesOf(kind), userAgent)).toBe(device);
});

test("an unknown kind of build is refused, and the error lists all kinds", () => {
  expect(() => buildFeaturesOf("window")).toThrow(Object.keys(featuresByBuildKind).join(", "));
  // Plain objects inherit "constructor", so a lookup without the check for own keys would return a
  // function instead of throwing.
  expect(() => buildFeaturesOf("constructor")).toThrow();
});

test("the address of the account server may end with a slash", async () => {
  vi.stubEnv("TAVLO_ACCOUNT_SERVER", "https://accounts.example.org/");
  // Makes the import below evaluate the module afresh, so that it can see the stubbed address even
  // if it reads it while loading.
  vi.resetModules();
  const { endpointAddress } = await import("./account/endpoint-address.ts");
  expect(endpointAddress("update")).toBe("https://accounts.example.org/php/update.php");
  vi.unstubAllEnvs();
});
