import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["No es fácil *trabajar* con un gato en el teclado.", "It's not easy *to work* with a cat on the keyboard.", "ana:work cat on laptop | study"],
    ["¿*Ustedes trabajan* con el gato o para el gato?", "*Do you work* with the cat or for the cat?", "businesswoman:ask ana:shrug cat pablo:work | office"],
    ["Ayer *trabajamos* hasta la medianoche.", "Yesterday *we worked* until midnight.", "ana:work pablo:work clock:12 | office night"],
    ["*El gato trabajaba* en mi oficina, y escribió “miau” cien veces.", "*The cat was working* in my office, and he wrote “meow” a hundred times.", "cat on keyboard ana:surprise | study", { voice: "woman" }],
    ["A partir de mañana, *los gatos trabajarán* para mí.", "Starting tomorrow, *the cats will work* for me.", "ana:proud laptop cat cat | study"],
    ["Sin café, ¿*tú trabajarías* los lunes?", "Without coffee, *would you work* on Mondays? (informal)", "ana:ask pablo:tired day:monday | office"],
  ],
  puzzle: "ana:laugh cat on laptop | study",
});
