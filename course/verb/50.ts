import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["La gata quiere *salir*, y son las cuatro de la mañana.", "The cat wants *to go out*, and it's four in the morning.", "open-door cat:run clock:4 | night"],
    ["Gata, *tú sales* y entras toda la noche.", "Cat, *you're going* in and *out* all night long.", "open-door cat:walk ana:tired | hallway night"],
    ["*Salimos* de la casa en pijama para buscar a la gata.", "*We went out* of the house in our pajamas to look for the cat.", "ana.pajamas:search cat luis.pajamas:search | street night"],
    ["*La gata salía* de nuestra cama cuando volvimos.", "*The cat was getting out* of our bed when we came back.", "cat in bed luis:surprise ana:surprise | bedroom night"],
    ["Los hombres tienen sueño. *Nosotras saldremos* a desayunar.", "The men are sleepy. *We'll go out* for breakfast.", "ana:exit carmen:exit luis:tired | hallway morning", { voice: "woman" }],
    ["*Mi abuela* nunca *saldría* en pijama.", "*My grandma would* never *go out* in her pajamas.", "carmen.elegant:proud pajamas luis:shy | street"],
  ],
  puzzle: "ana:exit luis:exit | street night",
});
