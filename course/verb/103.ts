import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Mis zapatos nuevos no son fáciles de *atar*.", "My new shoes aren't easy *to tie*.", "mateo:tie | hallway"],
    ["*Atamos* la puerta del refrigerador para salvar el pastel.", "*We're tying* the refrigerator door shut to save the cake.", "ana:pull fridge luis:applaud | kitchen"],
    ["*Los niños* nos *ataron* a una silla.", "*The kids tied* us to a chair.", "luis:sit ana:sit rope mateo:laugh | living-room"],
    ["*Mateo ataba* su última cuerda detrás de la silla.", "*Mateo was tying* his last rope behind the chair.", "mateo:pull luis:sit | living-room"],
    ["La próxima vez, *yo ataré* el pastel al techo.", "Next time, *I'll tie* the cake to the ceiling.", "ana:angry rope birthday-cake | kitchen", { voice: "woman" }],
    ["Por un pedazo de pastel, *mis hijos atarían* hasta a la policía.", "For a piece of cake, *my kids would* even *tie* up the police.", "mateo:laugh rope police:sit sofia:eat+cake | living-room"],
  ],
  puzzle: "mateo:laugh luis:sit rope sofia:laugh | living-room",
});
