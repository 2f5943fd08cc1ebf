import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "blue",
  sections: [
    {
      title: ["Mejor que", "Better than"],
      examples: [
        ["Pablo cocina *mejor* ahora *que* antes.", "Pablo cooks *better* now *than* before.", "pablo:cook emma:clap | kitchen", { exercise: { foreign: "Pablo cocina *mejor* ahora _que_ antes." } }],
        ["Carmen baila *mejor que* yo.", "Carmen dances *better than* I do.", "carmen:dance mateo:sad | party", { exercise: { foreign: "Carmen baila *mejor* _que_ yo." } }],
        ["El libro es *mejor que* la película.", "The book is *better than* the movie.", "woman:love+book television", { exercise: { foreign: "El libro es *mejor* _que_ la película." } }],
        ["El plan de Ana es *mejor que* el mío.", "Ana's plan is *better than* mine.", "ana:think>light-bulb luis:like", { exercise: { foreign: "El plan de Ana es *mejor* _que_ el mío." } }],
      ],
    },
    {
      title: ["Peor que", "Worse than"],
      examples: [
        ["Esta cama es *peor que* el piso.", "This bed is *worse than* the floor.", "man:backache bed.broken", { exercise: { foreign: "Esta cama es *peor* _que_ el piso." } }],
        ["El tráfico de hoy es *peor que* el de ayer.", "Today's traffic is *worse than* yesterday's.", "3 car | street", { exercise: { foreign: "El tráfico de hoy es *peor* _que_ el de ayer." } }],
        ["Mi resfriado es *peor que* el tuyo.", "My cold is *worse than* yours.", "luis:sneeze ana:sneeze", { exercise: { foreign: "Mi resfriado es *peor* _que_ el tuyo." } }],
        ["Canto *peor* en público *que* en la ducha.", "I sing *worse* in public *than* in the shower.", "man:shower!musical-notes | bathroom", { exercise: { foreign: "Canto *peor* en público _que_ en la ducha." } }],
      ],
    },
  ],
});
