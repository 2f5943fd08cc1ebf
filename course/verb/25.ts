import { verbLesson } from "../forms.ts";

export default verbLesson({
  sentences: [
    ["¿Puedes *contestar* el teléfono? Tengo las manos llenas de masa.", "Can you *answer* the phone? My hands are covered in dough.", "diego:cook telephone:ring | kitchen", { voice: "man" }],
    ["Lo llamo y lo llamo, pero *Pablo* no *contesta*.", "I call and call, but *Pablo doesn't answer*.", "ana:phone mobile-phone:ring pablo:sleep"],
    ["Les escribí ayer, y *mis hermanas contestaron* en un minuto.", "I wrote to them yesterday, and *my sisters answered* within a minute.", "span:1 ana:text lucia:text"],
    ["La llamada se cortó mientras *usted contestaba* mi pregunta.", "The call dropped while *you were answering* my question. (formal)", "woman:phone no telephone"],
    ["Cuando tenga tiempo, *yo contestaré* todos los correos.", "When I have time, *I will answer* all the emails.", "man:tired 6 envelope", { voice: "man" }],
    ["¿Qué *contestarías* si te ofrecieran un trabajo en Chile?", "What *would you answer* if they offered you a job in Chile? (informal)", "businesswoman:talk!chile man:think"],
  ],
  puzzle: "sofia:phone ramon:phone",
});
