import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "red",
  title: ["Los verbos: El imperfecto", "Verbs: Past imperfect"],
  intro: [
    "The imperfect is the past tense that describes: what was going on, or what somebody used to do. It doesn't say when it ended.",
    "Often it is the English *was -ing*: [yo comía], I was eating. One word is enough, so don't say [yo era comiendo].",
  ],
  sections: [
    {
      title: ["El imperfecto", "Past continuous"],
      skipsHeading: true,
      examples: [
        ["*Yo cocinaba* cuando se fue la luz.", "*I was cooking* when the power went out.", "emma:cook | kitchen night"],
        ["*Tú hablabas* de fantasmas.", "*You were talking* about ghosts.", "pablo:talk!ghost emma:afraid | night"],
        ["*Él dormía* y no se dio cuenta de nada.", "*He was sleeping* and didn't notice a thing.", "ramon:sleep on sofa | living-room night"],
        ["*Nosotros comíamos* sin ver los platos.", "*We were eating* without seeing our plates.", "ana:eat candle luis:eat | night"],
        ["*Ustedes lavaban* las ollas con una linterna en la mano.", "*You were washing* the pots with a flashlight in one hand.", "sofia+flashlight mateo:wash+pot | kitchen night"],
        ["*Ellos cantaban* para no tener miedo.", "*They were singing* to keep from getting scared.", "carmen:sing candle ramon:sing | night"],
      ],
    },
    {
      title: ["El imperfecto", "Used to"],
      narration: "[El imperfecto] = used to + infinitive = what used to happen.",
      skipsHeading: true,
      examples: [
        ["*Yo cocinaba* con mi abuela cada domingo.", "*I used to cook* with my grandma every Sunday.", "girl:cook carmen:cook day:sunday"],
        ["Antes *tú hablabas* con las plantas.", "(Before) *you used to talk* to plants.", "luis:talk potted-plant"],
        ["*Él dormía* con la luz encendida.", "*He used to sleep* with the light on.", "boy:sleep lamp | bedroom night"],
        ["*Nosotros comíamos* helado en el desayuno.", "*We used to eat* ice cream for breakfast.", "boy:eat+ice-cream girl:eat+ice-cream | kitchen morning"],
        ["*Ustedes jugaban* en la calle hasta la noche.", "*You used to play* in the street until dark.", "boy:kick girl:run | street night"],
        ["*Ellos cantaban* en una banda de rock.", "*They used to sing* in a rock band.", "carmen:sing ramon:guitar | theater"],
      ],
    },
  ],
});
