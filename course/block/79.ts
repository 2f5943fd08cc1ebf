import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "red",
  title: ["Los verbos: El pretérito perfecto compuesto", "Verbs: Present perfect"],
  intro: [
    "The present perfect tells what has happened up to now: *I have eaten*, *she has slept*. But in much of Latin America people ask [¿Ya comiste?] where English says *have you eaten*.",
    "It is made of [haber], *to have*, and the past participle: [He comido], I have eaten.",
    "The participle comes from the infinitive: *-ar* becomes *-ado*, *-er* and *-ir* become *-ido*. Some verbs have a form of their own: [hacer] gives [hecho], and [ver] gives [visto].",
    "To have is [tener] when you own something, but never here: don't say [Tengo comido].",
    "You'll find more examples in the express verb lessons.",
  ],
  sections: [
    {
      title: ["en: Present", "Perfect"],
      heading: { say: "en: Present perfect" },
      skipsHeading: true,
      examples: [
        ["(Yo) *he cocinado* para tres presidentes y un circo.", "*I have cooked* for three presidents and a circus.", "carmen:cook businessman clown-face"],
        ["(Tú) *has hablado* toda la noche, y no te creo nada.", "*You have talked* all night, and I don't believe a word.", "luis:bored ana:talk clock:2 | night"],
        ["*Él ha dormido* durante toda la película.", "*He has slept* through the whole movie.", "ramon:nap carmen:laugh | cinema"],
        ["(Nosotros) ya *hemos comido* tu pastel. ¡Estaba buenísimo!", "*We have* already *eaten* your cake. It was delicious!", "pablo:belly mateo:belly plate ana:surprised"],
        ["(Ustedes) *han lavado* mi suéter de lana con agua caliente.", "*You have washed* my wool sweater in hot water.", "ana:angry sweater.small luis:sad"],
        ["(Ellos) *han cantado* la misma canción diez veces.", "*They have sung* the same song ten times.", "ramon:sing dog:lie carmen:sing"],
      ],
    },
  ],
});
