import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["¿Quieren *quedarse* a cenar?", "Do you want *to stay* for dinner? (plural)", "carmen+soup emma:sit pablo:sit | dining-room"],
    ["*Mis tías se quedan* con nosotros todos los veranos.", "*My aunts stay* with us every summer.", "woman+suitcase woman+suitcase mateo:hug | home sunny"],
    ["Llovía tanto que *nos quedamos* también a desayunar.", "It was raining so hard that *we stayed* for breakfast, too.", "emma:eat+bread pablo:eat+bread | dining-room rain"],
    ["De niño, *tú te quedabas* debajo de la mesa.", "As a child, *you used to stay* under the table.", "boy:happy under table | dining-room past"],
    ["*La abuela se quedará* hasta que no haya más flan.", "*Grandma will stay* until there's no more flan.", "carmen:eat+flan | dining-room"],
    ["*Yo* también *me quedaría*, pero ya no hay camas.", "*I would stay*, too, but there are no beds left.", "emma:shrug ramon:sleep in bed | bedroom", { voice: "woman" }],
  ],
  puzzle: "ana:hug mateo cat | living-room rain",
});
