import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Las películas de perros me hacen *llorar*.", "Movies about dogs make me *cry*.", "luis:cry television dog | living-room"],
    ["*Sofía está llorando* porque el perro de la película se perdió.", "*Sofía is crying* because the dog in the movie got lost.", "sofia:cry dog:walk television | living-room"],
    ["*Lloré* cuando el perro volvió a casa.", "*I cried* when the dog came home.", "luis:cry television dog | living-room"],
    ["¿Por qué *llorabas* durante los anuncios?", "Why *were you crying* during the commercials? (informal)", "sofia:ask television luis:cry | living-room"],
    ["*Ustedes llorarán* con la segunda parte: ¡hay dos perros!", "*You'll cry* at the sequel. There are two dogs!", "ana:show 2 dog luis:cry | living-room"],
    ["Sin palomitas, *yo lloraría* más.", "Without popcorn, *I would cry* more.", "luis:eat+popcorn | cinema", { voice: "man" }],
  ],
  puzzle: "luis:cry sofia:laugh dog popcorn | living-room",
});
