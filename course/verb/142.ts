import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["*Charlo* con Diego toda la mañana.", "*I chat* with Diego all morning.", "emma:talk diego:talk | restaurant morning"],
    ["Hoy *tú pareces* muy cansado, Diego.", "*You seem* very tired today, Diego.", "emma:point diego:tired | restaurant"],
    ["¿*Importa* si traigo a mi perro?", "*Does it matter* if I bring my dog?", "lucia:ask dog diego:think | restaurant"],
    ["*Recomendamos* el jugo de la casa.", "*We recommend* the house juice.", "diego:show+orange-juice waitress:like | restaurant"],
    ["¿*Ustedes* le *ponen* chile al jugo?", "*Do you put* chili in the juice?", "diego:show+hot-pepper orange-juice emma:surprise | restaurant"],
    ["*Los meseros agitan* el jugo y también las caderas.", "*The waiters shake* the juice, and their hips, too.", "waiter:dance+orange-juice diego:dance+orange-juice | restaurant"],
  ],
});
