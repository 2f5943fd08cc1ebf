import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["*Acabaré* la tarea cuando el perro me la devuelva.", "*I'll finish* my homework when the dog gives it back.", "mateo:write dog:eat+paper | living-room"],
    ["*Tú secarás* al perro antes de entrar.", "*You'll dry* the dog before coming in.", "mateo:help+towel dog | garden rain"],
    ["*Sofía* te *ayudará* con las toallas.", "*Sofía will help* you with the towels.", "sofia:give+towel mateo:take dog | living-room"],
    ["*Borraremos* las huellas de la sala.", "*We'll erase* the paw prints in the living room.", "sofia:sweep paw-prints mateo:sweep | living-room"],
    ["¿*Ustedes continuarán* con la tarea o con el perro?", "*Will you continue* with your homework or with the dog?", "ana:ask sofia:write mateo:hug dog | living-room"],
    ["Al final, *mis padres adoptarán* al perro.", "In the end, *my parents will adopt* the dog.", "ana:hug+dog luis:happy | living-room"],
  ],
});
