import { vocabularyLesson } from "../forms.ts";

export default vocabularyLesson({
  heading: ["La familia", "Family", "family"],
  words: [
    ["La madre", "Mother", "mother"],
    ["El padre", "Father", "father"],
    ["La hija", "Daughter", "daughter"],
    ["El hijo", "Son", "son"],
    ["La hermana", "Sister", "sister"],
    ["El hermano", "Brother", "brother"],
    ["La abuela", "Grandmother", "grandmother"],
    ["El abuelo", "Grandfather", "grandfather"],
    ["La nieta", "Granddaughter", "granddaughter"],
    ["El nieto", "Grandson", "grandson"],
    ["La esposa", "Wife", "wife"],
    ["El esposo", "Husband", "husband"],
    ["Los padres", "Parents", "parents", { asked: false }],
    ["Los hijos", "Children", "ana luis *sofia *mateo", { asked: false }],
    ["La tía", "Aunt", "aunt"],
    ["El tío", "Uncle", "uncle"],
    ["La sobrina", "Niece", "niece"],
    ["El sobrino", "Nephew", "nephew"],
    ["El primo", "Cousin", "cousin"],
    ["Las gemelas", "Twins", "twins"],
    ["La suegra", "Mother-in-law", "mother-in-law"],
    ["La cuñada", "Sister-in-law", "sister-in-law"],
  ],
});
