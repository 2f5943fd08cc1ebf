import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Cancelaron el vuelo y *tuve que* dormir en el aeropuerto.", "They canceled the flight, and *I had to* sleep at the airport.", "tom:sleep | airport night", { voice: "man" }],
    ["El mes pasado *él tuvo que* vender su motocicleta.", "Last month *he had to* sell his motorcycle.", "man:sad motorcycle woman:pay | street"],
    ["Perdón, ¿*tuviste que* esperar mucho?", "Sorry, *did you have to* wait long? (informal)", "diego:run emma:wait | park", { voice: "man" }],
    ["*Yo tenía que* llamarte ayer, pero se me olvidó.", "*I was supposed to* call you yesterday, but I forgot.", "man:forget+mobile-phone woman:angry"],
    ["*Diego tenía que* llegar a las ocho, y ya son las nueve.", "*Diego was supposed to* arrive at eight, and it's already nine.", "clock:9 emma:wait>diego | restaurant"],
    ["¡*Tú tenías que* traer el pastel!", "*You were supposed to* bring the cake!", "ana:angry>cake luis:forget | party", { voice: "woman" }],
  ],
  more: [
    ["A mitad del vuelo, *el piloto tuvo que* regresar por la tormenta.", "Halfway through the flight, *the pilot had to* turn back because of the storm.", "pilot airplane | storm"],
    ["Anoche *tuve que* cenar sola.", "Last night *I had to* have dinner alone.", "woman:dine~sad | restaurant night", { voice: "woman" }],
    ["*El tren tenía que* salir a las siete.", "*The train was supposed to* leave at seven.", "clock:7.40 train man:wait | station"],
    ["*Tenías que* doblar a la izquierda, no a la derecha.", "*You were supposed to* turn left, not right. (informal)", "arrow-left woman:angry man:drive", { voice: "woman" }],
  ],
  puzzle: "diego:run+cake emma:laugh | street",
});
