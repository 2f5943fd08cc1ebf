import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["El gato no sabe *bajar* del árbol.", "The cat doesn't know how *to come down* from the tree.", "cat on tree down-arrow sofia:come | park"],
    ["¡Miren! *El gato baja* con la cola primero.", "Look! *The cat is coming down* tail first.", "cat on tree sofia:point | park"],
    ["*El bombero* subió y *bajó* sin el gato.", "*The firefighter* went up and *came down* without the cat.", "cat on tree firefighter:shrug | park"],
    ["*Nosotras bajábamos* con una manta cuando el gato saltó.", "*We were going down* with a blanket when the cat jumped.", "ana:go-down+blanket sofia:go-down cat:jump", { voice: "woman" }],
    ["*Los gatos bajarán* solos cuando tengan hambre.", "*Cats will come down* on their own when they're hungry.", "fish cat:want tree | park"],
    ["Si oliera a pescado frito, *yo* también *bajaría* del árbol.", "If it smelled like fried fish, *I would come down* from the tree, too.", "pablo:smell+cooked-fish tree | park"],
  ],
  puzzle: "cat tree sofia:happy firefighter | park",
});
