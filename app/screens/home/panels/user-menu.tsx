import { buildSpecificFunctions } from "../../../account/build-specific-functions.ts";
import { config } from "../../../config.ts";
import { Icon, type IconName } from "../../../ui/icon.tsx";
import { ModalPanel } from "../../../ui/modal-panel.tsx";
import type { HomeState } from "../home-state.ts";
import "./user-menu.css";

export function UserMenu({ home }: { home: HomeState }) {
  const { storedTexts } = home.learner;
  const isAdmin = storedTexts.get("adminSTORE") === "yes";
  const openAccountPage = (page: string) => {
    const account = encodeURIComponent(home.learner.userEmail);
    buildSpecificFunctions.openInBrowser(
      home.platform,
      `${config.accountServerBase}/${page}/?account=${account}`,
    );
  };
  return (
    <ModalPanel id="userWrap" title="Your account" onClose={() => home.togglePanel("user")}>
      <div class="user-entries">
        <Entry
          id="userTitle"
          icon="logout"
          name={storedTexts.get("nameSTORE") ?? ""}
          text="- Log out"
          onClick={home.opener.logOut}
        />
        {isAdmin && (
          <>
            <Entry
              id="userTitle2"
              icon="user"
              text="See All Users"
              note="(Admin Only)"
              onClick={() => home.togglePanel("users")}
            />
            <Entry
              id="userTitle4"
              icon="book"
              text="Teacher Interface"
              note="(Web)"
              onClick={() => openAccountPage("teach")}
            />
          </>
        )}
        <Entry id="userTitle3" icon="trophy" text="Progress Overview" onClick={home.openProgressScreen} />
        {isAdmin && (
          <Entry
            id="userTitle5"
            icon="settings"
            text="Account Information"
            onClick={() => openAccountPage("login")}
          />
        )}
      </div>
    </ModalPanel>
  );
}

interface EntryProps {
  id: string;
  icon: IconName;
  name?: string;
  text: string;
  note?: string;
  onClick(): void;
}

function Entry({ id, icon, name, text, note, onClick }: EntryProps) {
  return (
    <button id={id} type="button" onClick={onClick}>
      <Icon name={icon} />
      <span>
        {name && <strong>{name} </strong>}
        {text}
      </span>
      {note && <small>{note}</small>}
    </button>
  );
}
