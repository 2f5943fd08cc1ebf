import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["¿Quieres *mirar* la luna con mi telescopio?", "Do you want *to look* at the moon through my telescope?", "mateo:point telescope emma:look | mountains night"],
    ["*Mateo está mirando* una luz verde en el cielo.", "*Mateo is looking* at a green light in the sky.", "mateo:look>green-circle | mountains night"],
    [
      "Nosotros vimos una luz, pero *ellas miraron* mejor: ¡era un avión!",
      "We saw a light, but *they looked* more carefully. It was a plane!",
      "sofia:point airplane.tiny:fly ana:look | mountains night",
      { voice: "man" },
    ],
    ["Mientras *tú mirabas* el cielo, el perro se comió tu sándwich.", "While *you were looking* at the sky, the dog ate your sandwich.", "luis:look dog:eat+sandwich | mountains night"],
    ["Mañana *ustedes mirarán* las estrellas sin comida en la mano.", "Tomorrow *you'll look* at the stars without food in your hands.", "luis:look star mateo:look | mountains night tomorrow"],
    ["Con un telescopio más grande, *yo miraría* la luna toda la noche.", "With a bigger telescope, *I would look* at the moon all night.", "sofia:happy telescope full-moon | mountains night"],
  ],
  puzzle: "sofia:look telescope mateo:point | mountains night",
});
