import { vocabularyLesson } from "../forms.ts";

export default vocabularyLesson({
  heading: ["La familia", "Family", "family"],
  words: [
    ["La madre", "Mother", "mother", { fits: ["mamá"] }],
    ["El padre", "Father", "father", { fits: ["papá"] }],
    ["La hija", "Daughter", "daughter"],
    ["El hijo", "Son", "son"],
    ["La hermana", "Sister", "sister"],
    ["El hermano", "Brother", "brother"],
    ["La abuela", "Grandmother", "grandmother", { fits: ["abuelita"] }],
    ["El abuelo", "Grandfather", "grandfather", { fits: ["abuelito"] }],
    ["La nieta", "Granddaughter", "granddaughter"],
    ["El nieto", "Grandson", "grandson"],
    ["La esposa", "Wife", "wife", { fits: ["mujer"] }],
    ["El esposo", "Husband", "husband", { fits: ["marido"] }],
    ["Los padres", "Parents", "parents", { asked: false }],
    ["Los hijos", "Children", "ana luis *sofia *mateo", { asked: false }],
    ["La tía", "Aunt", "aunt"],
    ["El tío", "Uncle", "uncle"],
    ["La sobrina", "Niece", "niece"],
    ["El sobrino", "Nephew", "nephew"],
    ["El primo", "Cousin", "cousin"],
    ["Las gemelas", "Twins", "twins", { fits: ["mellizas", "los {gemelos|mellizos}"] }],
    ["La suegra", "Mother-in-law", "mother-in-law"],
    ["La cuñada", "Sister-in-law", "sister-in-law"],
  ],
});
