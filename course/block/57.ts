import { grammarLesson } from "../forms.ts";

export default grammarLesson({
  intro: ["Many questions begin with a question word: when, why, where, how.", "This lesson and the next ones show the question words that you need every day. All of them are written with an accent."],
  sections: [
    {
      title: ["Cuándo", "When"],
      examples: [
        ["¿*Cuándo* es el cumpleaños de Carmen?", "*When* is Carmen's birthday?", "sofia:ask mateo:think>birthday-cake"],
        ["¿*Cuándo* abre el museo?", "*When* does the museum open?", "tourist:ask museum clock"],
        ["¿*Cuándo* vamos a comer?", "*When* are we going to eat?", "mateo:belly>hamburger luis:cook | kitchen"],
        ["¿*Cuándo* regresa Emma de su viaje?", "*When* is Emma coming back from her trip?", "ana:ask luis:think>emma"],
      ],
    },
    {
      title: ["Por qué", "Why"],
      examples: [
        ["¿*Por qué* llora Mateo?", "*Why* is Mateo crying?", "luis:ask mateo:cry"],
        ["¿*Por qué* está cerrada la farmacia?", "*Why* is the pharmacy closed?", "man:ask sign:'CERRADO'"],
        ["Emma, ¿*por qué* estudias español?", "Emma, *why* are you studying Spanish?", "diego:ask emma:read spain"],
        ["¿*Por qué* no me llamaste?", "*Why* didn't you call me?", "woman:angry+mobile-phone man:shrug"],
      ],
    },
    {
      title: ["Dónde", "Where"],
      narration: "[Dónde] means where.",
      examples: [
        ["¿*Dónde* está el baño?", "*Where* is the bathroom?", "man:ask toilet"],
        ["¿*Dónde* vive usted?", "*Where* do you live?", "emma:ask woman:think>house"],
        ["¿*Dónde* compraste esos zapatos?", "*Where* did you buy those shoes?", "woman:ask pablo shoe"],
      ],
    },
    {
      title: ["Adónde", "Where"],
      narration: "[Adónde] means where to.",
      examples: [
        ["¿*Adónde* va este autobús?", "*(To) where* does this bus go?", "emma:ask bus | street"],
        ["¿*Adónde* va Pablo tan temprano?", "*Where* is Pablo going so early?", "ana:ask pablo:walk clock:6"],
        ["¿*Adónde* quieren ir de vacaciones?", "*Where* do you want to go on vacation?", "luis:ask sofia:think>beach mateo:think>mountain"],
      ],
    },
  ],
});
