import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Mi jefa me _pide_ *que organice* la fiesta de la oficina.", "My boss is _asking_ *me to organize* the office party.", "businesswoman:point ana:write | office", { voice: "woman" }],
    ["Te _aconsejo_ *que* le *traigas* flores a la jefa.", "I _advise_ you *to bring* the boss flowers.", "ana:whisper man:give+bouquet businesswoman | office"],
    ["Los vecinos _sugieren_ *que Ana practique* la trompeta en el parque.", "The neighbors _suggest_ *that Ana practice* the trumpet in the park.", "ana:play-trumpet man:headache woman:point | hallway"],
    ["La jefa _prohíbe_ *que gastemos* más de diez dólares.", "The boss _forbids_ *us to spend* more than ten dollars.", "businesswoman:refuse ana:surprise price:10 | office"],
    ["Les _ruego_ *que firmen* la tarjeta de cumpleaños.", "I _beg_ you *to sign* the birthday card.", "pablo:give+envelope luis:take woman:write | office"],
    ["La policía _pide_ *que los músicos reduzcan* el volumen.", "The police are _asking_ *the musicians to reduce* the volume.", "police:stop ana:play-trumpet luis:guitar | office night"],
  ],
});
