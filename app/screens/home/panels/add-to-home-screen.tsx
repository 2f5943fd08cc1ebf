import { useEffect, useState } from "preact/hooks";
import type { Platform } from "../../../platform/platform.ts";
import "../../../ui/offer-bar.css";

const shownKey = "homeScreenAdvice";
const showAfterMs = 5000;

/**
 * Advises learners to put the app on their device's home screen. Otherwise Safari deletes its data after a
 * week without a visit.
 */
export function AddToHomeScreen({ platform: { store, scope } }: { platform: Platform }) {
  const [isOpen, setOpen] = useState(false);
  useEffect(() => {
    if (store.get(shownKey) !== null) return;
    const advice = "advise the home screen";
    scope.after(advice, showAfterMs, () => {
      store.set(shownKey, "true");
      setOpen(true);
    });
    return () => scope.cancel(advice);
  }, [store, scope]);
  if (!isOpen) return null;
  return (
    <aside id="homeScreenAdvice" class="offer-bar">
      <p>
        <strong>Put Tavlo on your home screen:</strong> tap Share, then “Add to Home Screen”. Safari forgets
        your login and your lessons after a week away.
      </p>
      <button type="button" class="quiet-button" onClick={() => setOpen(false)}>
        OK
      </button>
    </aside>
  );
}
