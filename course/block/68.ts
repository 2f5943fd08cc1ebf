import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "red",
  intro: ["The tallEST, the fastEST: Spanish has no ending for this either.", "In many cases you say *the most*: [el más], [la más], [los más] or [las más]. *In the city* is then [de la ciudad], not [en la ciudad]."],
  sections: [
    {
      title: ["El más +", "The most"],
      heading: { foreign: "El más\nLa más\nLos más\nLas más" },
      examples: [
        ["De todos los relojes, este es *el más* caro.", "Of all the watches, this one is *the most* expensive.", "watch watch *watch.expensive"],
        ["Esta playa es *la más* bonita del país.", "This beach is *the prettiest* (the most pretty) in the country.", "emma:happy | beach sunny"],
        ["Ana trabaja en *el* edificio *más* alto de la ciudad.", "Ana works in *the tallest* (the most tall) building in the city.", "ana:point office-building.big", { voice: "woman" }],
      ],
    },
    {
      title: ["El menos +", "The least"],
      heading: { foreign: "El menos\nLa menos\nLos menos\nLas menos" },
      examples: [
        ["Este hotel es *el menos* caro.", "This hotel is *the least* expensive.", "tourist:point hotel.cheap"],
        ["Pablo compró *los* zapatos *menos* feos.", "Pablo bought *the least* ugly shoes.", "pablo:shrug+shoe | shoe-shop"],
        ["Estas sillas son *las menos* cómodas de la casa.", "These chairs are *the least* comfortable in the house.", "man:backache 2 chair"],
      ],
    },
    {
      title: ["El mejor +", "The best"],
      heading: { foreign: "El mejor\nLa mejor\nLos mejores\nLas mejores" },
      examples: [
        ["Diego hace *el mejor* café de la ciudad.", "Diego makes *the best* coffee in the city.", "diego:give+coffee emma:love | restaurant"],
        ["Sofía y Mateo son *los mejores* jugadores de su equipo.", "Sofía and Mateo are *the best* players on their team.", "sofia:kick trophy mateo:jump | park"],
        ["*La mejor* parte del día es la siesta.", "*The best* part of the day is the nap.", "ramon:sleep | bedroom sunny"],
      ],
    },
    {
      title: ["El peor +", "The worst"],
      heading: { foreign: "El peor\nLa peor\nLos peores\nLas peores" },
      examples: [
        ["Fue *el peor* viaje de mi vida.", "It was *the worst* trip of my life.", "emma:sad+luggage | rain"],
        ["Los lunes son *los peores* días.", "Mondays are *the worst* days.", "pablo:tired day:monday"],
        ["Cortarme el pelo yo solo fue *la peor* idea.", "Cutting my own hair was *the worst* idea.", "man.bald:comb+scissors~sad", { voice: "man" }],
      ],
    },
  ],
});
