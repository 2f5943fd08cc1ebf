import { type Signal, signal } from "@preact/signals";
import { courseLanguage } from "../../course/course-language.ts";
import type { Platform } from "../platform/platform.ts";
import { IconButton } from "../ui/icon-button.tsx";
import { browserOffersInstallation } from "./download-and-install-support.ts";
import "../ui/offer-bar.css";
import "./install-offer.css";

interface Offer extends Event {
  prompt(): Promise<{ outcome: "accepted" | "dismissed" }>;
}

const refusedInstall = `${courseLanguage}refusedInstall`;
const installedApp = `${courseLanguage}installedApp`;
const offerDelayMs = 5000;

export class InstallOffer {
  private readonly deferredPrompt: Signal<Offer | null> = signal(null);
  private readonly isRefused;

  constructor(private readonly platform: Pick<Platform, "store" | "scope">) {
    const { store, scope } = platform;
    this.isRefused = signal(store.get(refusedInstall) !== null);
    const isInstalled = matchMedia("(display-mode: standalone)").matches;
    if (isInstalled || !browserOffersInstallation(navigator.userAgent)) return;
    addEventListener("beforeinstallprompt", (event) => {
      event.preventDefault();
      // Browsers send this event only if the app isn't installed. So a learner who had installed it has removed it, and
      // gets no new offer until the next visit.
      if (store.get(installedApp) !== null) return store.remove(installedApp);
      scope.after("offer installation", offerDelayMs, () => {
        this.deferredPrompt.value = event as Offer;
      });
    });
    addEventListener("appinstalled", () => {
      store.set(installedApp, "true");
      this.deferredPrompt.value = null;
    });
  }

  private installApp = async (): Promise<void> => {
    const offer = this.deferredPrompt.value;
    // The browser's prompt can be used only once.
    this.deferredPrompt.value = null;
    await offer?.prompt();
  };

  private refuse = (): void => {
    this.platform.store.set(refusedInstall, "true");
    this.isRefused.value = true;
  };

  InstallButton = () =>
    this.deferredPrompt.value && (
      <IconButton
        icon="install"
        id="install_button2"
        class="smallIcon"
        title="ADD WEB APP TO HOME SCREEN"
        label="Add web app to home screen"
        onClick={this.installApp}
      />
    );

  InstallBar = () =>
    this.deferredPrompt.value &&
    !this.isRefused.value && (
      <aside id="install_bar" class="offer-bar">
        <img src="/icon.svg" alt="" width="40" height="40" />
        <p>ADD APP TO HOME SCREEN?</p>
        <button type="button" id="install_no" class="quiet-button" onClick={this.refuse}>
          NO
        </button>
        <button type="button" id="install_button" class="button" onClick={this.installApp}>
          ADD
        </button>
      </aside>
    );
}
