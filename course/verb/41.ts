import { verbLesson } from "../forms.ts";

export default verbLesson({
  sentences: [
    ["Estoy aprendiendo a *manejar*, y mi papá tiene miedo.", "I'm learning *to drive*, and my dad is scared.", "woman:drive man:afraid | street", { voice: "woman" }],
    ["*Usted maneja* muy bien, pero vamos en la dirección equivocada.", "*You drive* very well, but we're going the wrong way. (formal)", "taxi-driver:drive tom+map | street"],
    ["Ayer *la abuela manejó* seis horas para vernos.", "Yesterday *Grandma drove* six hours to see us.", "carmen:drive clock:6 | mountains"],
    ["Mientras *nosotras manejábamos* por las montañas, vimos un oso.", "While *we were driving* through the mountains, we saw a bear.", "woman:drive bear | mountains", { voice: "woman" }],
    ["Cuando te canses, *yo manejaré*.", "When you get tired, *I will drive*.", "man~tired:drive | night"],
    ["Si tuvieras un carro nuevo, ¿*manejarías* con más cuidado?", "If you had a new car, *would you drive* more carefully? (informal)", "woman:angry man:shy car.broken"],
  ],
  puzzle: "luis:drive dog | beach sunny",
});
