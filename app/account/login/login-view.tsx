import { courseLanguageBasics, courseLanguageCode } from "../../../course/course-language.ts";
import { LoginScreenComputerControls } from "../../ui/computer-controls.tsx";
import { LoadingNotice } from "../../ui/loading-notice.tsx";
import { AfterLoginPanels } from "../after-login/after-login-panels.tsx";
import { OfflineNotice } from "../sync/offline-notice.tsx";
import type { LoginFlow } from "./login-flow.ts";
import { LoginForm } from "./login-form.tsx";
import { PasswordResetForms } from "./password-reset-forms.tsx";
import "./login-view.css";

export function LoginView({ loginFlow }: { loginFlow: LoginFlow }) {
  const { login, reset, view } = loginFlow;
  const { stage } = view.value;
  const afterLogin = view.value.stage === "after login" ? view.value.afterLogin : null;
  const isWaiting =
    stage === "nothing" ||
    (stage === "forms" && login.pending.value !== "no") ||
    afterLogin?.current.value === null;
  return (
    <div id="loginCover" class="login-cover">
      <div class="login-face" aria-hidden="true">
        <p lang={courseLanguageCode}>{courseLanguageBasics.hello}</p>
      </div>
      <main class="login-side">
        {stage === "forms" && login.pending.value !== "quietly" && (
          <section id="loginCenter" class="login-box">
            <p class="brand">
              <img src="/icon.svg" alt="" width="48" height="48" />
              Tavlo
            </p>
            {reset.step.value === null ? (
              <LoginForm
                login={login}
                onForgot={login.variant.offersReset ? () => reset.open("request") : undefined}
              />
            ) : (
              <PasswordResetForms reset={reset} />
            )}
          </section>
        )}
      </main>
      <LoginScreenComputerControls />
      {isWaiting && <LoadingNotice />}
      {view.value.stage === "offline notice" && <OfflineNotice {...view.value.notice} />}
      {afterLogin && <AfterLoginPanels afterLogin={afterLogin} />}
    </div>
  );
}
