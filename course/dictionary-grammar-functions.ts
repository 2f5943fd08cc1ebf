import { courseLanguage } from "./config.ts";
import { englishOfVerbWithPronouns } from "./spanish/attached-pronouns.ts";
import { possibleBaseForms } from "./spanish/noun-forms.ts";
import { lettersKeptInPhoneticSpelling, phoneticSpellingOf } from "./spanish/phonetic-spelling.ts";
import { translateSentence } from "./spanish/sentence-translator/sentence-translator.ts";
import { infinitivePattern } from "./spanish/sentence-translator/word-kinds.ts";
import { formsOfVerb } from "./spanish/verb-forms.ts";

interface DictionaryGrammarFunctions {
  infinitivePattern: RegExp;
  possibleBaseForms(word: string): string[];
  phoneticSpellingOf(word: string): string;
  lettersKeptInPhoneticSpelling: string;
  formsOfVerb: typeof formsOfVerb;
  englishOfVerbWithPronouns: typeof englishOfVerbWithPronouns;
  translateSentence: typeof translateSentence;
}

const languages: Partial<Record<typeof courseLanguage, DictionaryGrammarFunctions>> = {
  Spanish: {
    infinitivePattern,
    possibleBaseForms,
    phoneticSpellingOf,
    lettersKeptInPhoneticSpelling,
    formsOfVerb,
    englishOfVerbWithPronouns,
    translateSentence,
  },
};

/**
 * The grammar functions that the dictionary needs, such as conjugation. Only Spanish has them. For other languages this
 * is undefined, and the dictionary knows only listed words.
 */
export const dictionaryGrammarFunctions = languages[courseLanguage];
