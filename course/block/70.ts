import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "green",
  title: ["Los verbos: El infinitivo", "Verbs: The infinitive"],
  sections: [
    {
      title: ["El infinitivo", "The infinitive"],
      narration: "The infinitive is the name of a verb: [hablar] = to speak, or speaking. It often follows [me gusta], which means I like.",
      skipsHeading: true,
      examples: [
        ["Me gusta *cocinar*.", "I like *cooking*.", "luis:cook | kitchen"],
        ["¿Quieres *hablar* español?", "Do you want *to speak* Spanish?", "ana:talk!'¡Hola!' emma:listen"],
        ["Él necesita *dormir*.", "He needs *to sleep*.", "luis:tired>bed"],
        ["Nosotros queremos *comer* pizza.", "We want *to eat* pizza.", "sofia:belly>pizza mateo:belly>pizza"],
        ["No me gusta *lavar* los platos.", "I don't like *washing* the dishes.", "pablo:sad 3 plate.dirty"],
        ["Es muy tarde para *cantar*.", "It's too late *to sing*.", "ramon:sing clock:12 | bedroom night"],
      ],
    },
  ],
});
