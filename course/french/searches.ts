import type { CourseLanguage } from "../language.ts";

// What learners type, and the lessons any of which should come first. `npm run searches` tries them.
export const searches: CourseLanguage["searches"] = [
  // Forms of verbs
  ["je suis", "verb1"],
  ["j'ai", "verb4"],
  ["il va", "verb7 verb147"],
  ["mangé", "verb39"],
  ["je me suis couché", "verb52"],
  ["ils viennent", "verb31"],
  ["pouvais", "verb10"],
  ["will go", "verb7"],
  ["would like", "verb13 vocab41"],
  ["subjunctive", "verb141 block89"],
  // Words
  ["pommes", "vocab12"],
  ["bread", "vocab16 vocab15"],
  ["merci", "vocab1"],
  ["eau", "vocab11"],
  ["chien", "vocab17"],
  ["lundi", "vocab26"],
  ["red", "vocab7"],
  ["gare", "vocab55 convo29"],
  // Grammar and situations
  ["parce que", "block5"],
  ["gender", "block1"],
  ["negation", "block58"],
  ["restaurant", "vocab41 convo8"],
  ["hotel", "convo5"],
  ["doctor", "convo20 vocab44"],
  ["passé composé", "block81"],
];
