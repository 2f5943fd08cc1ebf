import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Los niños quieren *llamar* a su abuela.", "The kids want *to call* their grandma.", "sofia:phone>carmen mateo:listen | living-room"],
    ["¡Silencio! *Estoy llamando* a la abuela.", "Quiet! *I'm calling* Grandma.", "ana:phone>carmen mateo:shout | living-room", { voice: "woman" }],
    ["*Los bomberos* nos *llamaron*: la abuela está en un árbol.", "*The firefighters called* us. Grandma is in a tree.", "firefighter:phone carmen in tree | park"],
    ["Mientras *llamábamos* a nuestro tío, la abuela bajó sola.", "While *we were calling* our uncle, Grandma came down by herself.", "ana:phone>pablo sofia:surprise carmen:proud | park", { voice: "woman" }],
    [
      "Mañana *ustedes llamarán* a la abuela durante el desayuno, antes de que suba a otro árbol.",
      "Tomorrow *you'll call* Grandma during breakfast, before she climbs another tree.",
      "sofia:phone mateo:eat+bread ana:point | kitchen tomorrow",
    ],
    ["Desde un árbol, ¿a quién *llamarías*?", "From a tree, who *would you call*? (informal)", "carmen:phone in tree | park"],
  ],
  puzzle: "carmen:climb tree firefighter:laugh | park",
});
