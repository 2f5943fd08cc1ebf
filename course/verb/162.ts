import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["*Elegiré* un lugar lejos del río.", "*I'll choose* a place far from the river.", "luis:point tent | river", { voice: "man" }],
    ["*Tú golpearás* los clavos, no mis dedos.", "*You'll hit* the nails, not my fingers.", "pablo:hammer nail luis:shout | forest"],
    ["*El tío Pablo* nos *cortará* la leña.", "*Uncle Pablo will cut* the firewood for us.", "pablo:build+axe wood | forest"],
    ["*Nos prepararemos* para la lluvia.", "*We'll get ready* for the rain.", "luis+umbrella tent ana+umbrella | forest cloudy"],
    ["*Ustedes vigilarán* la comida. ¡Hay un oso!", "*You'll watch over* the food. There's a bear!", "sofia:look mateo:look basket bear | forest"],
    ["Después de la tormenta, *los osos llenarán* nuestra carpa.", "After the storm, *the bears will fill* our tent.", "bear in tent bear luis:surprise | forest"],
  ],
});
