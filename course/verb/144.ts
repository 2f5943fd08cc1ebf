import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["*Yo* te *estoy mostrando* mi nuevo invento.", "*I'm showing* you my new invention.", "pablo:point robot emma:surprise | garage-room", { voice: "man" }],
    ["Creo que *te estás equivocando*: ese es el botón rojo.", "I think *you're wrong*. That's the red button.", "pablo:shake-head red-circle emma:surprise | garage-room"],
    ["*El gato está probando* la máquina.", "*The cat is testing* the machine.", "cat on robot | garage-room"],
    ["¡Rápido! *Estamos salvando* al gato.", "Quick! *We're saving* the cat.", "pablo:run+cat emma:run | garage-room"],
    ["¿*Ustedes están incrementando* la velocidad?", "*Are you increasing* the speed?", "carmen:ask robot pablo:press | garage-room"],
    ["Nos *están faltando* algunos tornillos.", "*A few screws are missing*.", "pablo:think robot nut-and-bolt question | garage-room"],
  ],
});
