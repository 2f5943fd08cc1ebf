import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "purple",
  title: ["Los verbos: El futuro inmediato", "Verbs: The immediate future"],
  intro: [
    "Say what is going to happen with [ir] in the present, [a] and an infinitive: [Voy a comer]. The [a] is easy to forget: [Voy comer] is wrong.",
    "It works just like *to be going to*, and you'll hear it more often than the future tense.",
  ],
  sections: [
    {
      title: ["Ir a", "To be going to"],
      heading: { english: "to be going to" },
      skipsHeading: true,
      examples: [
        ["*Ir a*", "*to be going to*", "luis:walk>beach"],
        ["Mañana *yo voy a cocinar* para veinte personas.", "Tomorrow *I'm going to cook* for twenty people.", "diego:cook 20 | kitchen tomorrow"],
        ["*Tú vas a hablar* con los vecinos antes de la fiesta.", "*You're going to talk* to the neighbors before the party.", "ana:point luis:sad>neighbor"],
        ["*Él va a dormir* en la bañera. No hay más camas.", "*He's going to sleep* in the bathtub. There are no more beds.", "pablo:bathe~asleep | bathroom night"],
        ["*Nosotros vamos a comer* en el jardín, si no llueve.", "*We're going to eat* in the yard if it doesn't rain.", "ana:eat cloud-with-rain luis:eat | garden"],
        ["*Ustedes van a lavar* los platos. Lo decidimos ayer.", "*You're going to wash* the dishes. We decided that yesterday.", "carmen:point sofia:surprised mateo:surprised 3 plate"],
        ["*Ellos van a cantar* sus propias canciones. ¡Qué miedo!", "*They're going to sing* their own songs. How scary!", "ramon:sing carmen:sing emma:afraid"],
      ],
    },
  ],
});
