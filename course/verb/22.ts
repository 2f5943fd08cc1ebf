import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["*Yo debería* comer menos azúcar.", "*I should* eat less sugar.", "man:weigh>cake", { voice: "man" }],
    ["*Deberías* llevar un paraguas.", "*You should* take an umbrella. (informal)", "carmen:give+umbrella pablo:take | home rain", { voice: "woman" }],
    ["*Valeria debería* escuchar sus propios consejos.", "*Valeria should* listen to her own advice.", "valeria:drink+coffee no coffee | hospital"],
    ["La próxima vez *deberíamos* salir más temprano.", "Next time *we should* leave earlier.", "ana:tired luis:run train | station"],
    ["*Ustedes deberían* ver esta película.", "*You should* see this movie.", "pablo:like ana:listen luis:think | cinema", { voice: "man" }],
    ["*Los niños* no *deberían* ver tanta televisión.", "*Children shouldn't* watch so much television.", "sofia:watch-tv mateo:watch-tv"],
  ],
  more: [
    ["*Tú deberías* pedirle perdón a tu hermana.", "*You should* apologize to your sister.", "ana:point mateo:shy sofia:cry"],
    ["*La farmacia debería* estar abierta a esta hora.", "*The pharmacy should* be open at this hour.", "woman:headache sign:'CERRADO' | pharmacy", { voice: "woman" }],
    ["*Ustedes deberían* reservar una mesa. Siempre está lleno.", "*You should* reserve a table. It's always full.", "waiter:refuse man:surprise woman:sad | restaurant", { voice: "man" }],
    ["*Yo debería* llamar a mi abuela más seguido.", "*I should* call my grandmother more often.", "man:think>grandma mobile-phone"],
  ],
  puzzle: "ana:rest luis:rest | garden",
});
