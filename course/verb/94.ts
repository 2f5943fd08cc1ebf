import { verbLesson } from "../forms.ts";

export default verbLesson({
  sentences: [
    ["¿Quieren *quedarse* a cenar?", "Do you want *to stay* for dinner? (plural)", "carmen+soup emma pablo | dining-room"],
    ["*Mis tías se quedan* con nosotros todos los veranos.", "*My aunts stay* with us every summer.", "woman+suitcase woman+suitcase sofia:hug | home sunny"],
    ["Llovía tanto que *nos quedamos* en casa.", "It was raining so hard that *we stayed* home.", "ana:read luis:read | home rain"],
    ["De niño, *tú te quedabas* horas en el agua.", "As a child, *you used to stay* in the water for hours. (informal)", "boy:swim | pool past"],
    ["*Mi hermana se quedará* con los niños esta noche.", "*My sister will stay* with the children tonight.", "lucia:read sofia mateo | bedroom night"],
    ["*Me quedaría* un día más, pero mi vuelo sale hoy.", "*I would stay* one more day, but my flight leaves today.", "emma:sad+suitcase>plane | beach"],
  ],
  puzzle: "ana:hug mateo cat | living-room rain",
});
