import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Mateo quiere *escribir*les una carta a los dinosaurios.", "Mateo wants *to write* a letter to the dinosaurs.", "mateo:write>t-rex | bedroom"],
    ["*Sofía está escribiendo* la respuesta de los dinosaurios.", "*Sofía is writing* the dinosaurs' answer.", "sofia:write | bedroom night"],
    ["*Escribimos* la dirección con barro, para que pareciera real.", "*We wrote* the address in mud, to make it look real.", "sofia:show+envelope carmen:laugh | kitchen", { voice: "woman" }],
    ["*Tú escribías* tan despacio que se secó el barro.", "*You were writing* so slowly that the mud dried.", "carmen:write sofia:bored clock:5 | kitchen"],
    ["*Yo* les *escribiré* a los dinosaurios todas las semanas.", "*I'll write* to the dinosaurs every week.", "mateo:happy+envelope t-rex | bedroom", { voice: "man" }],
    ["*Un dinosaurio* nunca *escribiría* con tantos errores.", "*A dinosaur would* never *write* with so many mistakes.", "mateo:think+letter sofia:shy | bedroom"],
  ],
  puzzle: "mateo:happy+envelope t-rex sauropod | park",
});
