import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "blue",
  intro: [
    "[A] is a very short word with many jobs. In this lesson it means to or at.",
    "It tells where you are going: [Voy a casa], I'm going home.",
    "It links two verbs: [Voy a comer], I'm going to eat. Don't say [Voy comer].",
    "[A] and [el] always join: [al]. But [a la] stays as it is.",
  ],
  sections: [
    {
      title: ["A", "To"],
      narration: "[A] means to: to a place, to a person, or to do something.",
      examples: [
        ["Mañana vamos *a* la playa.", "Tomorrow we're going *to* the beach.", "ana:walk luis:walk | beach tomorrow"],
        ["Le escribí una carta *a* mi abuela.", "I wrote a letter *to* my grandma.", "mateo:write>old-woman"],
        ["Voy *a* pedir la cuenta.", "I'm going *to* ask for the check.", "ana:raise-hand waiter | restaurant"],
        ["¿Me enseñas *a* bailar?", "Will you teach me *to* dance?", "diego:dance emma:dance2"],
      ],
      borrows: ["verb/29/1", "verb/10/9", "vocab/90/14", "convo/16/9", "convo/56/1", "vocab/94/3", "convo/18/3"],
    },
    {
      title: ["A", "At (Time)"],
      narration: "With a time of day or an age, [a] means at.",
      skipsHeading: true,
      examples: [
        ["Nosotros cenamos *a* las nueve.", "We have dinner *at* nine.", "ana:dine luis:dine clock:9"],
        ["¿*A* qué hora sale el último autobús?", "*At* what time does the last bus leave?", "pablo:ask>clock bus | street night"],
        ["Mi abuela terminó la universidad *a* los setenta años.", "My grandma finished college *at* seventy.", "carmen:proud graduation-cap 70"],
      ],
      borrows: ["vocab/90/10", "convo/12/19", "verb/6/2", "verb/53/2", "convo/2/14"],
    },
    {
      title: ["Al", "To the"],
      narration: "[A] and [el] join into one word: [al]. It means to the.",
      examples: [
        ["¿Este autobús va *al* aeropuerto?", "Does this bus go *to the* airport?", "man:ask>airplane bus"],
        ["El gato no quiere ir *al* veterinario.", "The cat doesn't want to go *to the* vet.", "ana:carry+cat lucia+stethoscope"],
        ["Le dimos las gracias *al* chofer.", "We said thank you *to the* driver.", "luis:thank taxi-driver:wave taxi"],
      ],
      borrows: ["verb/11/5", "block/6/3", "vocab/40/9"],
    },
  ],
});
