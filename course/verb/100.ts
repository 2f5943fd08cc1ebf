import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Mi abuelo me quiere *enseñar* a bailar tango.", "My grandpa wants *to teach* me to dance the tango.", "ramon:dance sofia:dance2 | living-room"],
    ["*Mi abuelo enseña* con mucha paciencia.", "*My grandpa teaches* very patiently.", "ramon:teach sofia:listen | living-room"],
    ["Don Ramón, ¿*usted* les *enseñó* a bailar a todos sus nietos?", "Don Ramón, *did you teach* all your grandchildren to dance?", "emma:ask ramon:proud sofia:dance | living-room"],
    ["Mientras *tú enseñabas* el primer paso, el perro ya bailaba.", "While *you were teaching* the first step, the dog was already dancing.", "ramon:surprise dog:jump sofia:laugh | living-room"],
    ["Mañana *yo* te *enseñaré* el paso más difícil.", "Tomorrow *I'll teach* you the hardest step.", "ramon:dance sofia:look | living-room tomorrow", { voice: "man" }],
    ["*Nosotros* le *enseñaríamos* tango al gato, pero prefiere dormir.", "*We would teach* the cat the tango, but he prefers to sleep.", "ramon:dance cat:sleep sofia:dance | living-room"],
  ],
  puzzle: "ramon:dance carmen:dance dog:jump | party",
});
