import { verbLesson } from "../forms.ts";

export default verbLesson({
  sentences: [
    ["Olvidé *dar*le las llaves a Pablo.", "I forgot *to give* Pablo the keys.", "luis:surprise+keys pablo:wait door"],
    ["*Mateo* le *está dando* su brócoli al perro.", "*Mateo is giving* his broccoli to the dog.", "mateo:give+broccoli dog | dining-room"],
    ["*La doctora* le *dio* una pastilla a mi abuelo.", "*The doctor gave* my grandfather a pill.", "valeria:give+pill ramon | hospital"],
    ["¡*Usted* le *daba* dulces al niño cuando yo no miraba!", "*You were giving* the boy candy when I wasn't looking! (formal)", "carmen:give+candy mateo ana:angry"],
    ["No está, pero *yo* le *daré* su mensaje.", "He's not in, but *I will give* him your message.", "secretary:phone+envelope | office"],
    ["¿*Tú* le *darías* otra oportunidad?", "*Would you give* him another chance? (informal)", "man:sad+flowers woman:think woman:ask"],
  ],
  puzzle: "luis:give+gift ana | party",
});
