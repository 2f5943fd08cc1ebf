import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["*Yo tendré* listo su carro el lunes.", "*I'll have* your car ready on Monday.", "day:monday mechanic:repair car", { voice: "man" }],
    ["En la casa nueva *tú tendrás* tu propio cuarto.", "In the new house, *you'll have* your own room.", "luis:point mateo:happy | bedroom", { voice: "man" }],
    ["*Ustedes tendrán* una hora para el examen.", "*You'll have* one hour for the exam.", "span:60 teacher:talk 2 student:write", { voice: "woman" }],
    ["Si la puerta fuera más grande, *yo tendría* un piano.", "If the door were bigger, *I would have* a piano.", "luis:sad piano door", { voice: "man" }],
    ["Con menos fiestas *tendrías* más dinero.", "With fewer parties *you would have* more money. (informal)", "luis:scold pablo:shrug no money"],
    ["En el campo, *ustedes tendrían* más espacio para los perros.", "In the country *you would have* more room for the dogs.", "woman>farm 3 dogs | living-room"],
  ],
  more: [
    ["El viernes *ustedes tendrán* mi respuesta.", "On Friday *you'll have* my answer.", "day:friday woman:shake man", { voice: "woman" }],
    ["Algún día *tendrás* hijos y me entenderás.", "Someday *you'll have* children and you'll understand me. (informal)", "carmen:laugh ana:tired>baby"],
    ["En tu lugar, *yo tendría* tres despertadores.", "If I were you, *I would have* three alarm clocks.", "diego:late 3 alarm-clocks", { voice: "woman" }],
    ["Con mejor café, *ustedes tendrían* más clientes.", "With better coffee *you would have* more customers.", "woman:refuse+coffee waiter:sad | restaurant"],
  ],
  puzzle: "luis:play-piano sofia:dance | living-room",
});
