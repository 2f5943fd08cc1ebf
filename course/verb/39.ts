import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Es bonito *soñar* con el mar.", "It's nice *to dream* about the ocean.", "emma:dream>sea | bedroom night"],
    ["Cuando como queso de noche, *sueño* con ratones.", "When I eat cheese at night, *I dream* about mice.", "luis:sleep>mouse cheese-wedge | bedroom night", { voice: "man" }],
    ["Anoche *soñé* que la gata manejaba mi carro.", "Last night *I dreamed* that the cat was driving my car.", "luis:sleep>cat automobile | bedroom night"],
    ["*La gata soñaba* con tu carro y movía las patas.", "*The cat was dreaming* about your car and moving her paws.", "cat:sleep>automobile | living-room"],
    ["Come este queso, y *soñarás* en colores.", "Eat this cheese, and *you'll dream* in color. (informal)", "luis:give+cheese-wedge ana:take rainbow | kitchen night"],
    ["En una cama como esta, ¿con qué *soñarían* ustedes?", "In a bed like this, what *would you dream* about?", "woman:ask ana:think luis:think double-bed | furniture-shop"],
  ],
  puzzle: "mateo:sleep>rocket | bedroom",
});
