import { useEffect, useRef } from "preact/hooks";
import { courseLanguage, courseLanguageCode } from "../../../course/course-language.ts";
import { languageFlag } from "../../../course/language-flag.ts";
import englishFlag from "../../ui/flag-english.svg";
import { Icon } from "../../ui/icon.tsx";
import { IconButton } from "../../ui/icon-button.tsx";
import { noAutocorrection } from "../../ui/no-autocorrection.ts";
import { type DictScreen, noConnectionTexts, type TranslationResult } from "./dict-screen.ts";
import "../../ui/loading-notice.css";
import "./dict-view.css";

const directions = {
  foreign: {
    placeholder: `Translate English into ${courseLanguage}...`,
    label: `English to ${courseLanguage}`,
    flags: [englishFlag, languageFlag],
  },
  english: {
    placeholder: `Translate ${courseLanguage} into English...`,
    label: `${courseLanguage} to English`,
    flags: [languageFlag, englishFlag],
  },
};

export function DictView({ screen }: { screen: DictScreen }) {
  const { placeholder, label, flags } = directions[screen.targetLanguage.value];
  const result = screen.result.value;
  const isWaiting = screen.translationsInFlight.value > 0;
  const field = useRef<HTMLInputElement>(null);
  useEffect(() => field.current!.focus(), []);
  return (
    <main class="dictionary">
      <h1 class="unseen">Translator</h1>
      <form
        onSubmit={(event) => {
          event.preventDefault();
          screen.translate(field.current!.value);
          // On a computer, the next word replaces this one. On a phone, the keyboard would cover the result.
          if (matchMedia("(hover: hover)").matches) field.current!.select();
          else field.current!.blur();
        }}
      >
        <input
          id="searchBox"
          ref={field}
          type="search"
          placeholder={placeholder}
          aria-label={placeholder}
          autocomplete="off"
          {...noAutocorrection}
          enterkeyhint="go"
        />
        <IconButton icon="search" type="submit" label="Translate" />
      </form>
      <button
        type="button"
        data-switch
        class="mode"
        title="Change direction"
        onClick={screen.switchDirection}
      >
        <img src={flags[0]} alt="" width="28" height="21" />
        <Icon name="next" size={18} />
        <img src={flags[1]} alt="" width="28" height="21" />
        <span>{label}</span>
      </button>
      {/* Always on the page, because screen readers ignore text that appears together with its live region. */}
      <section class={result || isWaiting ? "result" : "invitation"} aria-live="polite" aria-busy={isWaiting}>
        {result ? (
          <Translation result={result} />
        ) : isWaiting ? (
          <span class="loader" role="img" aria-label="Looking it up" />
        ) : (
          <>
            <Icon name="translate" size={40} />
            Which word do you need?
          </>
        )}
      </section>
    </main>
  );
}

function Translation({ result }: { result: TranslationResult }) {
  const { translation, lang, text, dictionaryResult, isOffline } = result;
  const { parts = [], similarWords = [], sentences = [] } = dictionaryResult ?? {};
  const phrases = [...parts, ...similarWords, ...sentences];
  return (
    <>
      <p class="translation" lang={lang}>
        {translation}
      </p>
      <p class="translated">{text}</p>
      {phrases.length > 0 && (
        <ul>
          {phrases.map(([foreign, english]) => (
            <li key={`${foreign} ${english}`}>
              <b lang={courseLanguageCode}>{foreign}</b>
              <span>{english}</span>
            </li>
          ))}
        </ul>
      )}
      {(dictionaryResult || !isOffline) && (
        <p class="result2">{sourceNote(dictionaryResult, phrases.length)}</p>
      )}
      {isOffline && translation !== noConnectionTexts.translation && (
        <p class="result2">
          <span>{noConnectionTexts.translation}</span> <span>{noConnectionTexts.text}</span>
        </p>
      )}
    </>
  );
}

function sourceNote(dictionaryResult: TranslationResult["dictionaryResult"], phrases: number): string {
  if (!dictionaryResult) return "Translated by a machine, which can be wrong.";
  if (dictionaryResult.isComposed) return "Put together word by word, which can be wrong.";
  const isKnown = phrases || dictionaryResult.translations.length;
  return isKnown ? "From the course's own dictionary." : "The dictionary knows everyday words.";
}
