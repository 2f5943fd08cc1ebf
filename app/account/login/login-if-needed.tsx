import { render } from "preact";
import type { Platform } from "../../platform/platform.ts";
import type { Learner } from "../../progress/learner.ts";
import { continueSession } from "../logged-in-learner.ts";
import { createLoginFlow } from "./login-flow.ts";
import type { LoginPageKind } from "./login-texts-and-timeouts.ts";
import { LoginView } from "./login-view.tsx";

export async function logInIfNeeded(platform: Platform, pageKind: LoginPageKind): Promise<Learner> {
  await platform.credentials.load();
  const learner = continueSession(platform);
  if (learner) return learner;
  const layer = document.body.appendChild(document.createElement("div"));
  return new Promise((resolve) => {
    const loginFlow = createLoginFlow(platform, pageKind, (learner) => {
      render(null, layer);
      layer.remove();
      resolve(learner);
    });
    loginFlow.start();
    render(<LoginView loginFlow={loginFlow} />, layer);
  });
}
