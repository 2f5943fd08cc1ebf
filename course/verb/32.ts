import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Tenemos que *escoger* un nombre para el perro.", "We have *to choose* a name for the dog.", "ana:talk!'¿Sol?' dog sofia:talk!'¿Luna?' | living-room"],
    ["*Sofía escoge* un nombre muy largo.", "*Sofía is choosing* a very long name.", "sofia:write dog | living-room"],
    ["*Yo escogí* “Rey”, pero el perro se fue.", "*I chose* “King,” but the dog walked away.", "luis:shrug crown dog:walk | living-room", { voice: "man" }],
    ["Mientras *escogíamos* el nombre, el perro se comió la lista.", "While *we were choosing* the name, the dog ate the list.", "dog:eat+paper ana:surprise luis:surprise | living-room"],
    ["*Las niñas escogerán* el nombre del gato.", "*The girls will choose* the cat's name.", "sofia:think cat girl:think | living-room"],
    ["*Yo escogería* un perro que ya tuviera nombre.", "*I would choose* a dog that already has a name.", "pablo:laugh dog label | living-room"],
  ],
  puzzle: "sofia:hug dog luis:laugh | living-room",
});
