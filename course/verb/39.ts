import { verbLesson } from "../forms.ts";

export default verbLesson({
  sentences: [
    ["Me gusta *soñar* con las vacaciones.", "I like *to dream* about vacation.", "man:sit>beach | office"],
    ["Cada vez que ceno pizza, *yo sueño* con dragones.", "Every time I have pizza for dinner, *I dream* about dragons.", "woman:sleep>dragon pizza", { voice: "woman" }],
    ["Anoche *yo soñé* que mi perro hablaba español.", "Last night *I dreamed* that my dog spoke Spanish.", "emma:sleep dog!'¡Hola!' | bedroom", { voice: "woman" }],
    ["Mientras *Sofía soñaba* con la playa, la maestra dijo su nombre.", "While *Sofía was dreaming* about the beach, the teacher said her name.", "teacher:talk!'¿Sofía?' sofia>beach | classroom"],
    ["Cuando pruebes este pastel, *soñarás* con él.", "When you try this cake, *you will dream* about it. (informal)", "diego:give+cake girl:happy"],
    ["Si durmieran en mi sofá, *ustedes soñarían* con piedras.", "If you slept on my couch, *you would dream* about rocks. (plural)", "man:sleep>rock woman:sleep>rock"],
  ],
  puzzle: "mateo:sleep>rocket | bedroom",
});
