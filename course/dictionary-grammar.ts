import { lessonLanguage } from "./config.ts";
import { possibleBaseForms } from "./spanish/noun-forms.ts";
import { translateSentence } from "./spanish/sentence-translator/sentence-translator.ts";
import { infinitivePattern, lettersWithOneSound, soundOf } from "./spanish/sentence-translator/word-kinds.ts";
import { formsOfVerb } from "./spanish/verb-forms.ts";

/** Grammar of a course language that the dictionary needs beside its word lists. */
interface DictionaryGrammar {
  /** Matches the infinitive of a verb. */
  infinitivePattern: RegExp;
  /** Possible base forms of a word: "luz" for "luces", "cansado" for "cansada". */
  possibleBaseForms(word: string): string[];
  /** Spells a word by its sound, so that "desalluno" finds "desayuno". */
  soundOf(word: string): string;
  /** Letters that `soundOf` never changes. */
  lettersWithOneSound: string;
  formsOfVerb: typeof formsOfVerb;
  /** Translates a simple English sentence that is in no word list. Null if the translation isn't sure. */
  translateSentence: typeof translateSentence;
}

const languages: Partial<Record<typeof lessonLanguage, DictionaryGrammar>> = {
  Spanish: {
    infinitivePattern,
    possibleBaseForms,
    soundOf,
    lettersWithOneSound,
    formsOfVerb,
    translateSentence,
  },
};

/** The dictionary's grammar for the course language. Undefined if the language has no dictionary of its own. */
export const dictionaryGrammar = languages[lessonLanguage];
