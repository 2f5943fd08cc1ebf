/*
 * Holds the explanations of German verbs that learners read, as constants without logic. The texts
 * on verb kinds are plain lists of lines under the name of the kind, while the other texts have a
 * title and lines. Under `tenses`, the keys are the names that the course map and explainedTenses
 * use, so a tense renamed in one place has to be renamed in the others. Lines contain HTML tags,
 * and so does the title of sharedVerbForms, so they have to be inserted as HTML to show their bold
 * parts.
 */
import type { VerbHelpTexts } from "../verb-help-texts.ts";

/**
 * Numbers in the texts depend on each other and on the word lists. "Auxiliary" counts three verbs
 * because it includes "werden" for the future; participleOrAuxiliary counts two, those of the
 * conversational past. The six modal verbs are those from "dürfen" to "wollen" in
 * irregular-verbs.ts. Bold marks just the letters a line is about: in "dachte", the changed vowel
 * and the ending are tagged apart. Both past tenses end with the same two lines, so a change to
 * one probably concerns the other. The curly quotes inside the texts don't end the strings, so
 * they need no escaping.
 */
export const verbHelpTexts: VerbHelpTexts = {
  verbKinds: {
    "Regular (weak)": [
      "Weak verbs follow the regular rules of conjugation.",
      "Their stem never changes.",
      "In the past they have a “t”: ich mach<strong>te</strong>, ich habe gemach<strong>t</strong>.",
      "Learn these endings, and you can conjugate hundreds of verbs.",
    ],
    Auxiliary: [
      "Auxiliary verbs help others to make their tenses.",
      "There are three: haben, sein and werden.",
      "“Haben” and “sein” make the past, “werden” the future.",
      "Each of them also has a meaning of its own.",
      "They follow no rules, so learn them form by form.",
    ],
    Modal: [
      "Modal verbs tell that somebody can, must, may or wants to do something.",
      "What is done stands at the end of the sentence, in the infinitive.",
      "E.g. Ich <strong>kann</strong> gut <strong>schwimmen</strong>. = I <strong>can swim</strong> well.",
      "“Ich” and “er” share one form, without an ending.",
      "Most of them change their vowel in the singular.",
      "There are only six.",
    ],
    "Irregular (mixed)": [
      "Mixed verbs have the endings of weak verbs.",
      "In the past their vowel changes, as in strong verbs.",
      "E.g. denken, ich d<strong>a</strong>ch<strong>te</strong>",
      "There are only a few of them.",
      "You will need them every day.",
    ],
    "Irregular (strong)": [
      "Strong verbs change the vowel of their stem.",
      "Many change it in the present, with “du” and “er”.",
      "E.g. ich fahre, du f<strong>ä</strong>hrst",
      "All change it in the narrative past, where “ich” and “er” have no ending.",
      "E.g. ich f<strong>u</strong>hr, er f<strong>u</strong>hr",
      "Their participle ends in “en”: gefahr<strong>en</strong>.",
      "English has the same verbs: sing, sang, sung.",
    ],
  },
  participleOrAuxiliary: {
    title: "What is an auxiliary verb?",
    lines: [
      "It helps another verb to make a tense, as “have” does in “I <strong>have</strong> eaten”.",
      "In German you need it most of all for the conversational past.",
      "There are two of them: <strong>haben</strong> and <strong>sein</strong>.",
      "Nearly all verbs take “haben”.",
      "“Sein” goes with verbs that tell where one moves or what one becomes.",
      "A few verbs take either.",
      "Learn these two well: you will use them all day.",
    ],
  },
  pronominal: {
    title: "What is a pronominal verb?",
    lines: [
      "You know it by the “sich” before its infinitive.",
      "It needs a reflexive pronoun: mich, dich, sich, uns or euch.",
      "Reflexive means that one does something to oneself.",
      "Many verbs must have the pronoun; with others it is optional.",
      "So whenever an infinitive begins with “sich”, think of the pronoun.",
    ],
  },
  tenses: {
    "Conversational Past": {
      title: "What is the conversational (perfekt) tense?",
      lines: [
        "It is also called the perfect, or “Perfekt”.",
        "People use it when they speak, and in letters and messages.",
        "It has two parts: “haben” or “sein”, and the past participle at the end.",
        "E.g. Ich <strong>habe</strong> es <strong>akzeptiert</strong>. = I <strong>accepted</strong> it.",
        "It stands for several English tenses: I did, I have done, I was doing.",
        "Past tenses do not always translate directly.",
        "You see the closest English one.",
      ],
    },
    "Narrative Past": {
      title: "What is the narrative past (präteritum) tense?",
      lines: [
        "It is also called the simple past, or “Präteritum”.",
        "Books and newspapers tell their stories in it.",
        "When they speak, people use it with “sein”, “haben” and the modal verbs.",
        "It stands for several English tenses: I did, I was doing, I used to do.",
        "Past tenses do not always translate directly.",
        "You see the closest English one.",
      ],
    },
  },
  sharedVerbForms: {
    title: "German Conjugation with <strong>Sie</strong> and <strong>sie</strong>",
    lines: [
      "<strong>Sie</strong>, with a capital, is the formal “you” for one person and for several.",
      "<strong>sie</strong>, with a small letter, means “they”, and also “she”.",
      "The formal “you” takes the form of “they”.",
      "This course repeats that form in a row of its own to make it easier to learn.",
    ],
  },
};
