import { render } from "preact";
import type { Platform } from "../platform/platform.ts";
import type { Learner } from "../progress/learner.ts";
import { loggedInLearner } from "./logged-in-learner.ts";
import { LoginCover } from "./login-cover.tsx";
import { createLoginFlow } from "./login-flow.ts";
import type { LoginPlace } from "./login-variants.ts";

export async function requireLogin(platform: Platform, place: LoginPlace): Promise<Learner> {
  await platform.credentials.load();
  const learner = loggedInLearner(platform);
  if (learner) return learner;
  const layer = document.body.appendChild(document.createElement("div"));
  return new Promise((resolve) => {
    const loginFlow = createLoginFlow(platform, place, (learner) => {
      render(null, layer);
      layer.remove();
      resolve(learner);
    });
    loginFlow.start();
    render(<LoginCover loginFlow={loginFlow} />, layer);
  });
}
