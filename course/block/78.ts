import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "teal",
  title: ["Los verbos: El presente progresivo", "Verbs: Present progressive"],
  intro: [
    "The present progressive tells what is going on at this moment. It isn't for plans: I'm leaving tomorrow is [Salgo mañana], not [Estoy saliendo mañana].",
    "It is made of [estar], *to be*, and the present participle: [Estoy hablando], I'm speaking.",
    "The participle comes from the infinitive: *-ar* becomes *-ando*, *-er* and *-ir* become *-iendo*. So [hablar] gives [hablando], and [comer] gives [comiendo]. A few verbs change a vowel, too: [dormir] gives [durmiendo].",
    "You'll find more examples in the express verb lessons.",
  ],
  sections: [
    {
      title: ["en: Present", "Progressive"],
      heading: { say: "en: Present progressive" },
      skipsHeading: true,
      examples: [
        ["(Yo) *estoy cocinando*. No puedo abrir la puerta.", "*I'm cooking*. I can't open the door.", "diego:cook closed-door"],
        ["(Tú) *estás hablando* con la boca llena.", "*You're talking* with your mouth full.", "ana:point pablo:eat+hamburger"],
        ["(Él) *está durmiendo*. Por fin hay silencio en esta casa.", "*He's sleeping*. At last it's quiet in this house.", "luis:happy baby:sleep ana:happy"],
        ["(Nosotros) *estamos comiendo*. ¿Puede llamar más tarde?", "*We're eating*. Could you call back later?", "luis:phone sofia:eat mateo:eat | kitchen"],
        ["(Ustedes) *están lavando* el carro, y está lloviendo.", "*You're washing* the car, and it's raining.", "man:paint+sponge car woman:laugh | street rain"],
        ["*Ellos están cantando* otra vez. Cierra la ventana, por favor.", "*They're singing* again. Close the window, please.", "emma:point window ramon:sing carmen:sing"],
      ],
    },
  ],
});
