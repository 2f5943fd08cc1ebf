import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Ramón quiere *viajar* en tren por toda América.", "Ramón wants *to travel* all over the Americas by train.", "ramon:travel train | station"],
    ["*Mis abuelos viajan* con una gallina.", "*My grandparents travel* with a hen.", "ramon:sit carmen:sit chicken luggage | train-inside"],
    ["¿*Ustedes viajaron* sin maletas?", "*Did you travel* without suitcases?", "woman:ask ramon:laugh carmen+chicken | station"],
    ["*Viajábamos* con nuestra gallina cuando puso un huevo.", "*We were traveling* with our hen when she laid an egg.", "ramon:surprise chicken egg carmen:happy | train-inside"],
    ["La próxima vez, *el abuelo viajará* con una sartén.", "Next time, *Grandpa will travel* with a frying pan.", "ramon+pan chicken | station"],
    ["Con un desayuno así, *yo viajaría* todos los días.", "With a breakfast like that, *I would travel* every day.", "emma:eat+egg chicken | train-inside", { voice: "woman" }],
  ],
  puzzle: "ramon:happy carmen:happy chicken | train-inside",
});
