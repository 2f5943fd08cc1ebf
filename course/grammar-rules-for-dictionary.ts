/*
 * Bundles the Spanish grammar functions into one object and picks the entry for the course's
 * language once, when the module loads. The Spanish modules are imported whatever that language
 * is.
 */
import { courseLanguage } from "./course-language.ts";
import {
  accentedVerbsWithPronouns,
  englishOfVerbWithPronouns,
} from "./spanish/attached-pronoun-translation.ts";
import { possibleBaseForms } from "./spanish/noun-forms.ts";
import { translateIntoEnglish } from "./spanish/sentence-translator/into-english.ts";
import { translateSentence } from "./spanish/sentence-translator/sentence-translator.ts";
import { infinitivePattern } from "./spanish/sentence-translator/word-kinds.ts";
import { lettersKeptInSoundAlikeKey, soundAlikeKeyOf } from "./spanish/sound-alike-key.ts";
import { formsOfVerb } from "./spanish/verb-forms.ts";

/**
 * The fields belong together: a language has all of them or no entry, so one check for undefined
 * covers every rule. Types taken with typeof follow the Spanish functions when their signatures
 * change.
 */
interface GrammarRulesForDictionary {
  infinitivePattern: RegExp;
  possibleBaseForms(word: string): string[];
  soundAlikeKeyOf(word: string): string;
  lettersKeptInSoundAlikeKey: string;
  formsOfVerb: typeof formsOfVerb;
  accentedVerbsWithPronouns: typeof accentedVerbsWithPronouns;
  englishOfVerbWithPronouns: typeof englishOfVerbWithPronouns;
  translateSentence: typeof translateSentence;
  translateIntoEnglish: typeof translateIntoEnglish;
}

/**
 * Partial allows languages without an entry and makes the lookup below possibly undefined for the
 * type checker.
 */
const languages: Partial<Record<typeof courseLanguage, GrammarRulesForDictionary>> = {
  Spanish: {
    infinitivePattern,
    possibleBaseForms,
    soundAlikeKeyOf,
    lettersKeptInSoundAlikeKey,
    formsOfVerb,
    accentedVerbsWithPronouns,
    englishOfVerbWithPronouns,
    translateSentence,
    translateIntoEnglish,
  },
};

/**
 * Rules such as conjugation, with which the dictionary finds more than the listed words. Undefined for languages other
 * than Spanish.
 */
export const grammarRulesForDictionary = languages[courseLanguage];
