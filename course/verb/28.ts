import { verbLesson } from "../forms.ts";

export default verbLesson({
  sentences: [
    ["¿Tengo que *llevar* algo a la fiesta?", "Do I have *to bring* anything to the party?", "man:phone>gift"],
    ["*Yo* siempre *llevo* un suéter al cine, porque ahí hace frío.", "*I* always *bring* a sweater to the movies, because it's cold in there.", "woman+sweater:cold | cinema", { voice: "woman" }],
    ["Ayer *una niña llevó* su tortuga a la escuela.", "Yesterday *a girl brought* her turtle to school.", "girl:carry+turtle | classroom"],
    ["El pastel se cayó mientras *mi tío* lo *llevaba* a la mesa.", "The cake fell while *my uncle was bringing* it to the table.", "man:surprised cake:fall table"],
    ["Cuando vayamos a tu casa, *nosotros llevaremos* el postre.", "When we come to your house, *we will bring* dessert.", "ana+cake luis to house"],
    ["Si supiera cocinar, *yo llevaría* algo mejor que papas fritas.", "If I knew how to cook, *I would bring* something better than french fries.", "man:shy+french-fries woman+cake | party", { voice: "man" }],
  ],
  puzzle: "luis:carry+cake sofia:happy mateo:happy | party",
});
