import { verbLesson } from "../forms.ts";

export default verbLesson({
  sentences: [
    ["Es hora de *cerrar* la tienda.", "It's time *to close* the store.", "woman:close clock:8 | furniture-shop"],
    ["Señor, *nosotras cerramos* en un minuto.", "Sir, *we're closing* in one minute.", "woman:point man:lie-down | furniture-shop", { voice: "woman" }],
    ["*El gerente cerró* la puerta con un cliente adentro.", "*The manager closed* the door with a customer inside.", "boss:close man:sleep | furniture-shop night"],
    ["Mientras *usted cerraba* las ventanas, yo dormía en una cama nueva.", "While *you were closing* the windows, I was sleeping in a new bed.", "boss:surprise window man:sleep | furniture-shop night"],
    ["Mañana *mi jefa cerrará* la tienda ella misma.", "Tomorrow *my boss will close* the store herself.", "businesswoman:show+key | furniture-shop tomorrow"],
    ["Con tantas camas, *yo cerraría* los ojos todo el día.", "With so many beds, *I would close* my eyes all day.", "pablo:tired bed bed | furniture-shop"],
  ],
  puzzle: "man:sleep cat:sleep | furniture-shop night",
});
