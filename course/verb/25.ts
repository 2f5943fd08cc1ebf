import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["¿Puedes *contestar* el teléfono? ¡Estoy en la ducha!", "Can you *answer* the phone? I'm in the shower!", "ana:phone man:shower"],
    ["*El loro contesta* el teléfono con la voz de mi mamá.", "*The parrot answers* the phone in my mom's voice.", "telephone parrot:talk ana:surprise | living-room"],
    ["*Mis tías contestaron* todas las preguntas del loro.", "*My aunts answered* all of the parrot's questions.", "grandma:phone parrot:talk grandma:phone"],
    ["Le mandé muchos mensajes, señora. ¿*Usted* los *contestaba*, o era el loro?", "I sent you many messages, ma'am. *Were you answering* them, or was it the parrot?", "woman:ask parrot carmen:text | hallway"],
    ["Señor loro, *contestaré* su pregunta mañana.", "Mr. Parrot, *I'll answer* your question tomorrow.", "ana:talk parrot:talk | living-room night", { voice: "woman" }],
    ["¿*Tú* le *contestarías* a un loro?", "*Would you answer* a parrot?", "ana:ask parrot:talk pablo:think | living-room"],
  ],
  puzzle: "parrot:talk telephone ana:laugh | living-room",
});
