import { lessonGroups, modules } from "../../../../course/modules.ts";
import { buildSpecificFunctions } from "../../../account/build-specific-functions.ts";
import { config } from "../../../config.ts";
import type { IconName } from "../../../ui/icon.tsx";
import { ModalPanel } from "../../../ui/modal-panel.tsx";
import { PictureWithPlaceholder } from "../../../ui/picture-with-placeholder.tsx";
import type { HomeState } from "../home-state.ts";
import "../../../ui/long-panel.css";
import "./tutorials-panel.css";

interface Tutorial {
  id: string;
  title: string;
  icon: IconName;
  accent: `--${string}`;
  text: string;
}

const tutorials: readonly Tutorial[] = [
  {
    ...modules.block,
    id: "tutBlock",
    text: "Listen to each sentence and look at the word that stands out: it is what the lesson teaches. When you know all lessons of a row, take the category exercise at its end.",
  },
  {
    ...modules.vocab,
    id: "tutVocab",
    text: "Say every word aloud after the speaker. Four exercises follow, from easy to hard: a good result in a hard one counts for the easier ones, too.",
  },
  {
    ...modules.convo,
    id: "tutConvo",
    text: "Follow two people line by line, first with the English, then without. The audio course plays the same conversations while your hands are busy.",
  },
  {
    id: "tutPronun",
    title: "Pronunciation",
    icon: "microphone",
    accent: "--pronun",
    text: "Hear a sound, record yourself and compare. A few sounds a day are enough.",
  },
  {
    ...modules.verb,
    id: "tutVerb",
    title: modules.verb.shortTitle,
    text: "Begin with the key verbs: you need them every day. The table beside each sentence shows the form that you hear.",
  },
  {
    ...lessonGroups.Endings,
    id: "tutEndings",
    text: "Learn the endings of a tense once, and you can conjugate every regular verb.",
  },
];

const webPages = [
  { id: "siteTips", title: "Tips", text: "Short advice for learning a language", page: "tips", icon: "hint" },
  {
    id: "siteGuide",
    title: "Guide",
    text: "How the course is built and where to begin",
    page: "guide",
    icon: "flag",
  },
] as const;

export function TutorialsPanel({ home }: { home: HomeState }) {
  return (
    <ModalPanel id="tutorialMenu" title="Tutorials" onClose={() => home.togglePanel("tutorials")}>
      <div class="tutorial-links">
        {webPages.map(({ id, title, text, page, icon }) => (
          <button
            key={id}
            id={id}
            type="button"
            onClick={() =>
              buildSpecificFunctions.openInBrowser(home.platform, `${config.accountServerBase}/${page}/`)
            }
          >
            <PictureWithPlaceholder path={`common/${id}.jpg`} placeholder={icon} lazy />
            <span>
              <strong>{title}</strong>
              {text}
            </span>
          </button>
        ))}
      </div>
      {tutorials.map(({ id, title, icon, accent, text }) => (
        <section key={id} class="tutWrap" style={`--accent: var(${accent})`}>
          <div id={id}>
            <PictureWithPlaceholder path={`common/${id}.jpg`} placeholder={icon} lazy />
          </div>
          <h3>{title}</h3>
          <p>{text}</p>
        </section>
      ))}
    </ModalPanel>
  );
}
