import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Para mí, es un placer *pagar* la cena de todos.", "For me, it's a pleasure *to pay* for everyone's dinner.", "carmen:pay waiter | restaurant"],
    ["¡Otra vez! *La abuela paga* la cuenta mientras discutimos.", "Not again! *Grandma is paying* the bill while we argue.", "carmen:pay waiter luis:argue | restaurant"],
    ["*Yo pagué* veinte dólares por una sola papa.", "*I paid* twenty dollars for a single potato.", "man:sad potato price:20 | restaurant", { voice: "man" }],
    ["Cuando éramos estudiantes, *tú* siempre *pagabas* con monedas.", "When we were students, *you were* always *paying* with coins.", "pablo:pay+coin waiter | restaurant past"],
    ["*Nosotros pagaremos* esta cena por tres años.", "*We'll be paying* for this dinner for three years.", "ana:worry luis:read+receipt | restaurant"],
    ["*Pagaría* cualquier cosa por otro plato de esta sopa.", "*I would pay* anything for another bowl of this soup.", "man:happy+soup | restaurant"],
  ],
  puzzle: "waiter:give+receipt ana luis:pay | restaurant",
});
