import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Diego promete *llegar* a tiempo.", "Diego promises *to arrive* on time.", "diego:walk+bouquet sofia:greet clock:6 | home"],
    ["Siempre *llegas* cuando ya no hay comida.", "*You* always *arrive* when the food is gone. (informal)", "diego:surprise plate ana:laugh | dining-room"],
    ["*Diego llegó* después de la película.", "*Diego arrived* after the movie.", "diego:run ana:wait luis:wait | cinema"],
    ["De niño, *Diego llegaba* tarde hasta a su cumpleaños.", "As a child, *Diego was* always *arriving* late, even to his own birthday.", "boy:run birthday-cake girl:wait | party"],
    ["Diego cree que la cena es a las seis. *Llegaremos* a las siete.", "Diego thinks that dinner is at six. *We'll arrive* at seven.", "ana:whisper luis:laugh clock:7 | street"],
    ["Hasta con tres relojes, *yo llegaría* tarde.", "Even with three watches, *I would arrive* late.", "diego:shrug 3 watch", { voice: "man" }],
  ],
  puzzle: "diego:run ana:laugh luis:laugh | street",
});
