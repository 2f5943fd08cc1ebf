import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["*Deja* mi sombrero en la silla.", "*Leave* my hat on the chair. (tú)", "womans-hat.blue on chair"],
    ["*Baja* la música, por los vecinos.", "*Turn down* the music, for the neighbors' sake. (tú)", "ana:point speaker-low-volume man:headache | living-room night"],
    ["*No crees* más problemas, porque ya tenemos uno.", "*Don't create* more problems, because we already have one. (no tú)", "ana:stop pablo+trumpet | living-room night"],
    ["*Ocupe* un lugar en el sofá, con las otras abuelas.", "*Take* a seat on the couch with the other grandmas. (usted)", "pablo:point carmen on sofa grandma on sofa | living-room"],
    ["*Imaginemos* una fiesta sin música.", "*Let's imagine* a party without music. (nosotros)", "pablo:think>party ana:bored no musical-notes | living-room"],
    ["*Formen* una fila para bailar con la abuela.", "*Form* a line to dance with Grandma. (ustedes)", "carmen:dance man:wait pablo:wait luis:wait | party"],
  ],
});
