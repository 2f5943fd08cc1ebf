/*
 * Gathers the Spanish grammar functions under one interface and selects them by lesson language
 * once, when the module loads. The Spanish modules are imported whatever that language is.
 */
import { lessonLanguage } from "./config.ts";
import { englishOfVerbWithPronouns } from "./spanish/attached-pronouns.ts";
import { possibleBaseForms } from "./spanish/noun-forms.ts";
import { translateSentence } from "./spanish/sentence-translator/sentence-translator.ts";
import { infinitivePattern, lettersWithOneSound, soundOf } from "./spanish/sentence-translator/word-kinds.ts";
import { formsOfVerb } from "./spanish/verb-forms.ts";

interface DictionaryGrammar {
  infinitivePattern: RegExp;
  possibleBaseForms(word: string): string[];
  soundOf(word: string): string;
  lettersWithOneSound: string;
  /**
   * With `typeof`, the Spanish functions set the signature, so an entry for another language has
   * to match it.
   */
  formsOfVerb: typeof formsOfVerb;
  englishOfVerbWithPronouns: typeof englishOfVerbWithPronouns;
  translateSentence: typeof translateSentence;
}

/**
 * `Partial` lets a language lack an entry.
 */
const languages: Partial<Record<typeof lessonLanguage, DictionaryGrammar>> = {
  Spanish: {
    infinitivePattern,
    possibleBaseForms,
    soundOf,
    lettersWithOneSound,
    formsOfVerb,
    englishOfVerbWithPronouns,
    translateSentence,
  },
};

/** Undefined for languages without a dictionary of their own. */
export const dictionaryGrammar = languages[lessonLanguage];
