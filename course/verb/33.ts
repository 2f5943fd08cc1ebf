import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Es hora de *cerrar* la tienda.", "It's time *to close* the store.", "businesswoman:close clock:8 | furniture-shop"],
    ["Señor, *nosotras cerramos* en un minuto.", "Sir, *we're closing* in one minute.", "businesswoman:point pablo:lie-down | furniture-shop", { voice: "woman" }],
    ["*El gerente cerró* la puerta con un cliente adentro.", "*The manager closed* the door with a customer inside.", "boss:close pablo:sleep | furniture-shop night"],
    ["Mientras *usted cerraba* las ventanas, yo dormía en una cama nueva.", "While *you were closing* the windows, I was sleeping in a new bed.", "boss:surprise pablo:sleep | furniture-shop night", { voice: "man" }],
    ["Mañana *mi jefa cerrará* la tienda ella misma.", "Tomorrow *my boss will close* the store herself.", "businesswoman:show+key | furniture-shop tomorrow"],
    ["Con tantas camas, *yo cerraría* los ojos un rato.", "With so many beds, *I would close* my eyes for a while.", "pablo:tired bed bed | furniture-shop", { voice: "man" }],
  ],
  puzzle: "pablo:sleep cat:sleep | furniture-shop night",
});
