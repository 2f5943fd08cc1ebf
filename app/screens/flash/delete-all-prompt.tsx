import { ModalPanel } from "../../ui/modal-panel.tsx";
import { cardFilters } from "./card-filters.ts";
import type { FlashScreen } from "./flash-screen.ts";

export function DeleteAllPrompt({ screen }: { screen: FlashScreen }) {
  const { deletes } = cardFilters[screen.filter.value];
  return (
    <ModalPanel id="sprompt" kind="box" title="Delete all your flash cards?" onClose={screen.closePanel}>
      <p>Deleted cards can't be brought back.</p>
      <button
        type="button"
        id="spromptYes"
        class="button"
        style="--accent: var(--wrong)"
        onClick={() => screen.deleteCards("all")}
      >
        Yes, Delete All
      </button>
      <button
        type="button"
        id="spromptYes2"
        class="quiet-button"
        onClick={() => screen.deleteCards("category")}
      >
        {deletes.label}
      </button>
      <button type="button" id="spromptNo" class="quiet-button" onClick={screen.closePanel}>
        No, Keep Them
      </button>
    </ModalPanel>
  );
}
