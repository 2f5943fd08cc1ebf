import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["*Comencé* el examen de manejo con una sonrisa.", "*I began* my driving test with a smile.", "pablo:start~happy automobile | street", { voice: "man" }],
    ["*Tú reprobaste* el mismo examen tres veces.", "*You failed* the same test three times.", "luis:laugh pablo:fail+exam | street"],
    ["*El examinador* me *felicitó* y se bajó temblando.", "*The examiner congratulated* me and got out, trembling.", "man:shake pablo:happy car | street", { voice: "man" }],
    ["*Ordenamos* un pastel para ti, con forma de carro.", "*We ordered* a cake for you, in the shape of a car.", "ana:phone>birthday-cake pablo:happy | living-room"],
    ["*Ustedes* no *mencionaron* el árbol en medio de la calle.", "*You didn't mention* the tree in the middle of the street.", "luis:talk!tree car.broken pablo:shrug | street"],
    ["*Mis hermanos jalaron* el carro con una cuerda.", "*My brothers pulled* the car with a rope.", "luis:pull man:pull car | street"],
  ],
});
