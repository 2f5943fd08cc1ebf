import { verbLesson } from "../forms.ts";

export default verbLesson({
  sentences: [
    ["Perdón, vamos a *llegar* un poco tarde.", "Sorry, we're going *to arrive* a little late.", "luis:phone ana:run clock:8.20 | street"],
    ["Siempre *llegas* justo cuando la comida está lista.", "*You* always *arrive* just when the food is ready. (informal)", "diego:serve+soup pablo:enter"],
    ["*El paquete llegó* ayer, pero todo estaba roto.", "*The package arrived* yesterday, but everything was broken.", "woman:angry box.broken"],
    ["Empezó a nevar mientras *el tren llegaba* a la estación.", "It started snowing while *the train was arriving* at the station.", "train | station snowing"],
    ["Con este tráfico, *nosotros llegaremos* cuando termine la boda.", "With this traffic, *we will arrive* when the wedding is over.", "man:drive>bride car car | street"],
    ["Si tuviera una moto, *yo llegaría* en cinco minutos.", "If I had a motorcycle, *I would arrive* in five minutes.", "woman:think>motorcycle span:5", { voice: "woman" }],
  ],
  puzzle: "tom:wave+suitcase emma:wave | airport",
});
