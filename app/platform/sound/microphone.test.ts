import { expect, test, vi } from "vitest";
import { createBrowserMicrophone } from "./microphone.ts";

vi.mock("../phone-app-bridge.ts", () => ({
  phoneAppBridge: { askForMicrophone: () => Promise.reject(new DOMException("", "NotAllowedError")) },
}));

test("a learner who refuses the phone app the microphone is told so", async () => {
  expect(await createBrowserMicrophone().record()).toBe("refused");
});
