import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "green",
  title: ["Los verbos: El presente", "Verbs: The present tense"],
  sections: [
    {
      title: ["El presente", "The present"],
      narration: "[El presente] = the simple present = what somebody does. Often it also tells what somebody is doing: [¿Qué haces?], what are you doing?",
      skipsHeading: true,
      examples: [
        ["*Yo cocino* los domingos.", "*I cook* on Sundays.", "emma:cook day:sunday"],
        ["*Tú* siempre *hablas* con ella.", "*You* always *talk* to her.", "luis:point pablo:phone>woman:phone"],
        ["*Él duerme* en el sofá.", "*He sleeps* on the sofa.", "ramon:sleep on sofa | living-room"],
        ["*Nosotros comemos* a las dos.", "*We eat* at two.", "ana:eat luis:eat clock:2"],
        ["*Ustedes lavan* los platos.", "*You wash* the dishes.", "ana:point sofia:wash+plate mateo:wash+plate"],
        ["*Ellos creen* que cantan bien.", "*They think* that they sing well.", "ramon:sing dog:bark carmen:sing"],
      ],
    },
    {
      title: ["Estar + cocinando", "To be + cooking"],
      narration: "[Estar] + present participle = to be + the -ing form = what is happening now.",
      skipsHeading: true,
      examples: [
        ["*Yo estoy cocinando* la sopa.", "*I'm cooking* the soup (now).", "emma:cook soup.hot | kitchen"],
        ["*Tú estás hablando* muy rápido.", "*You're talking* very fast (now).", "emma:afraid ana:talk"],
        ["*Él está durmiendo* otra vez.", "*He's sleeping* again (now).", "ramon:sleep on sofa | living-room"],
        ["*Nosotros estamos comiendo* sin él.", "*We're eating* without him (now).", "ana:eat chair luis:eat | kitchen"],
        ["*Ustedes están lavando* al gato.", "*You're washing* the cat (now).", "sofia:wash+cat mateo:laugh"],
        ["*Ellos están cantando*, y el perro también.", "*They're singing*, and so is the dog (now).", "ramon:sing dog:bark carmen:sing"],
      ],
    },
  ],
});
